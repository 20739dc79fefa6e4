using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Decides which of the player's shots deserve a replay. What it remembers spans levels.</summary>
internal sealed class ReplayJudge
{
    private const float Reach = 40;
    private const float SingleKillChance = 0.125f;

    private readonly Hit[] _enemies = new Hit[5];
    private readonly CoverReplayRule _coverRule = new();

    /// <summary>When the last replay ended, in real time.</summary>
    public float LastActiveTimestamp { get; set; }

    /// <summary>The chunks completed since the last replay began.</summary>
    public int ActiveChunksAgo { get; set; } = 1;

    private bool IsResting => Data.LevelState.Mode != GameMode.Cover
        && RemoteConfigWrapper.KillCamPauseActive && Time.UnscaledNow < LastActiveTimestamp + RemoteConfigWrapper.KillCamPauseSeconds;

    /// <summary>Scatter can take a shot past all that it was aimed at. In a chase it leads a runner, who is not there yet.</summary>
    public static bool WillLand(Ray flight) => Data.LevelState.Mode == GameMode.Cover || MeetsTarget(flight, out _, out _);

    /// <summary>Where the replay of a shot along this line would end, or null for a shot that earns none.</summary>
    public Hit? Judge(Ray line, int damage, int numberInBurst)
    {
        if (IsResting || GameServices.IsBetweenChunks || !GlobalSettings.KillcamEnabled)
            return null;

        if (!MeetsTarget(line, out var first, out var distance))
            return null;

        if (first.Object!.GetInParents<KillCameraTarget>() is not null)
            return first with { Distance = distance };

        return Data.LevelState.Mode switch
        {
            GameMode.DestroyBossMode => null,
            GameMode.Cover => _coverRule.CheckCover(line, distance, damage),
            _ => CheckDefault(line, distance, damage, numberInBurst),
        };
    }

    /// <param name="distance">How far the line is free of solid scenery.</param>
    private static bool MeetsTarget(Ray line, out Hit first, out float distance)
    {
        distance = Physics.Raycast(line, out var wall, Reach, LayerMaskCustom.HardAll, Triggers.Ignore) ? wall.Distance : Reach;
        return Physics.Raycast(line, out first, distance, LayerMaskCustom.Enemy | LayerMaskCustom.Explosive);
    }

    private Hit? CheckDefault(Ray line, float distance, int damage, int numberInBurst)
    {
        (IEnemy Enemy, Hit Hit)? first = null;
        foreach (var hit in _enemies.AsSpan(0, Physics.RaycastAll(line, _enemies, distance, LayerMaskCustom.Enemy)))
        {
            if (hit.Object!.GetInParents<IEnemy>() is not { IsAlive: true } enemy || !enemy.CanKill(damage))
                continue;

            first ??= (enemy, hit);
            if (enemy != first.Value.Enemy)
                return first.Value.Hit;
        }

        var isLucky = first is not null && numberInBurst == 1 && Rand.Value < SingleKillChance;
        return isLucky && ActiveChunksAgo >= RemoteConfigWrapper.KillCamMinChunks ? first!.Value.Hit : null;
    }
}
