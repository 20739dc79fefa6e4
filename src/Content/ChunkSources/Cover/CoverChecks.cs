using Vantors.Engine.Navigation;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.Modes.Cover.Obstacles;

namespace Vantors.Content.ChunkSources.Cover;

/// <summary>What the game takes for granted of a cover level. <see cref="HostageRun"/> has already walked the route.</summary>
internal sealed class CoverChecks(Route route, HostageRun run, List<SourceNode> nodes, NavMeshData surface)
{
    public void CheckAll(CoverModeExtensionData level, List<WaveSyntax.Wave> waves)
    {
        waves.ForEach(wave => CheckReach(wave.Point, wave.When));
        level.SecondaryHostages.ForEach(hostage => CheckReach(nodes[hostage.Id], DistanceOf(hostage.TriggerId)));
        level.Checkpoints.ForEach(checkpoint => CheckCheckpoint(nodes[checkpoint.Id], waves));
        level.Elevators.ForEach(lift => CheckLoad(nodes[lift.Id], level.SecondaryHostages));
    }

    private float DistanceOf(ushort id) => route.DistanceOf(nodes[id].Object.Position);

    /// <summary>One who waits beyond a lift may set off while the hostage is still on its way there.</summary>
    private void CheckReach(SourceNode node, float when)
    {
        var meetings = route.Lifts.Where(lift => lift.To > when).Select(lift => lift.To + Route.LiftLength).Prepend(when);
        if (meetings.All(distance => surface.WayBetween(node.Object.Position, run.NearestWaypoint(distance)) is null))
            throw node.Place.Error($"nobody can walk from here to the route at {when:0.#} m");
    }

    private void CheckCheckpoint(SourceNode checkpoint, List<WaveSyntax.Wave> waves)
    {
        var distance = DistanceOf(checkpoint.Id);
        CheckReach(checkpoint, distance);
        if (!waves.Exists(wave => wave.When > distance))
            throw checkpoint.Error("has no wave after it, so a restart from there would win by itself");
    }

    private void CheckLoad(SourceNode lift, List<SecondaryHostageData> others)
    {
        var riders = 1 + others.Count(hostage => DistanceOf(hostage.TriggerId) < DistanceOf(lift.Id));
        if (riders > ObstacleLogicElevator.Places)
            throw lift.Error($"gets {riders} hostages, and has room for {ObstacleLogicElevator.Places}");
    }
}
