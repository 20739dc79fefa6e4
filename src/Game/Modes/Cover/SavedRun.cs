using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover;

/// <summary>
/// How far a chase had come at its last checkpoint, from where the next try goes on. Whoever saves, reads or clears a checkpoint does it
/// here; <see cref="Var"/> has its keys.
/// </summary>
public static class SavedRun
{
    /// <summary>How many metres longer a leg of the route may be by way of the checkpoint that lies on it.</summary>
    private const float Detour = 6;

    /// <summary>Counted from 1 along the route; 0 while none is taken.</summary>
    public static int Checkpoint => Var.CurrentCoverCheckpoint;

    /// <summary>The camera's seconds on its rail.</summary>
    public static float CameraTime => Var.CameraPathTime;

    /// <summary>The main hostage's.</summary>
    public static int WaypointIndex => Var.CurrentHostageWaypointIndex;

    /// <summary>Those that are neither strong nor big.</summary>
    public static int Kills => Var.KillsOnCheckpoint;

    public static int StrongKills => Var.StrongKillsOnCheckpoint;

    public static int BigKills => Var.BigKillsOnCheckpoint;

    /// <summary>The giant's, on its path.</summary>
    public static float GiantPosition
    {
        get => Data.Preferences.DestroyBoss.CheckPointBossPosition;
        set => Data.Preferences.DestroyBoss.CheckPointBossPosition = value;
    }

    /// <summary>The share of the giant's health that was left.</summary>
    public static float GiantHealth
    {
        get => Data.Preferences.DestroyBoss.CheckPointBossHealth;
        set => Data.Preferences.DestroyBoss.CheckPointBossHealth = value;
    }

    /// <summary>Whether a hostage from beside the route had joined the run.</summary>
    public static bool HasJoined(int spawnerId) => Var.RunningSecondaryHostagesOnCheckpoint.Contains(spawnerId);

    public static void Save(CoverPatternController chunk, int checkpoint)
    {
        Var.CameraPathTime = chunk.CameraPathAnimator.CurrentTime;
        Var.CurrentCoverCheckpoint = checkpoint;
        Var.CurrentCoverCheckpointChunk = chunk.CheckpointOwner;
        Var.KillsOnCheckpoint = chunk.KilledEnemies;
        Var.StrongKillsOnCheckpoint = chunk.KilledStrongEnemies;
        Var.BigKillsOnCheckpoint = chunk.KilledBigEnemies;
        if (chunk.Agent.Waypoints is { } waypoints)
        {
            Var.CurrentHostageWaypointIndex = waypoints.CurrentWaypointIndex;
            Log.Info($"Set waypoint index to {waypoints.CurrentWaypointIndex}");
        }

        var running = chunk.SecondaryHostages.Where(hostage => hostage.WasMoving);
        Var.RunningSecondaryHostagesOnCheckpoint = [.. running.Select(hostage => hostage.Object.Require<SecondaryHostage>().SpawnerId)];
    }

    /// <summary>A checkpoint that is not one of this chunk's is dropped.</summary>
    public static void KeepOnlyIn(CoverPatternController chunk)
    {
        if (Var.CurrentCoverCheckpointChunk != chunk.CheckpointOwner || chunk.GetLastTakenCheckpoint() is null || !LiesOnRoute(chunk))
            Clear();
    }

    public static void Clear()
    {
        Var.CurrentCoverCheckpoint = 0;
        Var.CurrentCoverCheckpointChunk = "";
        Var.CameraPathTime = 0;
        Var.CurrentHostageWaypointIndex = 0;
        Var.KillsOnCheckpoint = 0;
        Var.StrongKillsOnCheckpoint = 0;
        Var.BigKillsOnCheckpoint = 0;
        GiantPosition = 0;
        GiantHealth = 1;
    }

    /// <summary>Else the helicopter and the hostage would begin far from each other, or the hostage would run back to the crowd.</summary>
    private static bool LiesOnRoute(CoverPatternController chunk) => chunk.CameraPathAnimator.Covers(CameraTime)
        && (chunk.Agent.Waypoints is not { } route || IsRunningOn(chunk, route.Waypoints));

    private static bool IsRunningOn(CoverPatternController chunk, IReadOnlyList<Vector3> waypoints)
    {
        if (WaypointIndex < 0 || WaypointIndex >= waypoints.Count)
            return false;

        var checkpoint = chunk.GetLastTakenCheckpoint()!.Object.Position;
        var (from, to) = (WaypointIndex == 0 ? chunk.Agent.Object.Position : waypoints[WaypointIndex - 1], waypoints[WaypointIndex]);
        return Vector3.Distance(from, checkpoint) + Vector3.Distance(checkpoint, to) <= Vector3.Distance(from, to) + Detour;
    }
}
