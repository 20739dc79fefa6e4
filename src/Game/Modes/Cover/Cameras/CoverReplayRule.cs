using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Cameras;

/// <summary>A cover level replays one shot at most, in the middle of its run: a blast in a crowd, or five chasers on one line.</summary>
internal sealed class CoverReplayRule
{
    private const float EarliestProgress = 0.35f;
    private const float LatestProgress = 0.85f;
    private const int CrowdInBlast = 8;
    private const int RowOfVictims = 5;

    /// <summary>From a hostage to the nearest chaser: whoever is closer could catch it before the player can shoot again.</summary>
    private const float SafeGap = 6;

    private readonly Hit[] _hits = new Hit[5];
    private readonly HashSet<IEnemy> _victims = [];

    private static bool IsDue => Data.LevelState is { CountKillEnemyCameras: 0, LevelNumber: not 1 }
        && Data.Cover is { } run && run.CurrentPathTime / run.FullPathTime is >= EarliestProgress and <= LatestProgress;

    /// <summary>Where the replay of a shot along this line would end, or null for a shot that earns none.</summary>
    public Hit? CheckCover(Ray line, float distance, int damage)
    {
        // A minion would fly on during the replay, in which nobody can shoot it.
        if (!IsDue || Scene.FindFirst<IDebris>() is not null || IsHostageInDanger())
            return null;

        var (nearest, caught) = ((Hit?)null, 0);
        foreach (var hit in Cast(line, distance, LayerMaskCustom.Explosive))
        {
            if (hit.Object!.GetInParents<Explosive>() is not { IsDestroyed: false } explosive)
                continue;

            nearest ??= hit;
            caught += CountRunnersNear(explosive);
        }

        return caught >= CrowdInBlast ? nearest : CheckRow(line, nearest?.Distance ?? distance, damage);
    }

    private static bool IsHostageInDanger()
    {
        var chase = CoverPatternController.Current.ReachLogic;
        foreach (var chaser in chase.Enemies)
        {
            if (chaser is { Exists: true, Enemy.IsAlive: true } && chase.GetDistanceToClosestAgent(chaser) < SafeGap)
                return true;
        }

        return false;
    }

    private static int CountRunnersNear(Explosive explosive)
    {
        var count = 0;
        foreach (var runner in BookingManager.Instance.Enemies)
            count += Vector3.Distance(runner.Object.Position, explosive.Object.Position) < explosive.ExplosionRadius ? 1 : 0;
        return count;
    }

    private Hit? CheckRow(Ray line, float distance, int damage)
    {
        Hit? nearest = null;
        foreach (var hit in Cast(line, distance, LayerMaskCustom.Enemy))
        {
            if (hit.Object!.GetInParents<IEnemy>() is { IsAlive: true } enemy && enemy.CanKill(damage) && _victims.Add(enemy))
                nearest ??= hit;
        }

        var isRow = _victims.Count >= RowOfVictims;
        _victims.Clear();
        return isRow ? nearest : null;
    }

    private Span<Hit> Cast(Ray line, float distance, int mask) => _hits.AsSpan(0, Physics.RaycastAll(line, _hits, distance, mask));
}
