using Vantors.Engine.Collision;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Shooting.Aiming;

namespace Vantors.Game.Modes.Cover.Shooting;

/// <summary>Also fires by itself, at the runner nearest to the hostage, unless a hostage is anywhere on that line.</summary>
public sealed class CoverShootComponentAuto : CoverShootComponentNormal
{
    public CoverShootComponentAuto(IGameController gameController) : base(gameController) => AutoTrigger = new AutoTrigger(Aim);

    private static Hit? Aim()
    {
        var chunk = CoverPatternController.Current;
        if (NearestTo(chunk.Agent.Object.Position, chunk.ReachLogic.Enemies) is not { } target)
            return null;

        var middle = target.Object.Position + Vector3.Up * (target.NavMeshAgent.Height / 2);
        return AutoTrigger.ClearShot(chunk.LevelCamera.Object.Position, middle);
    }

    private static EnemyRunnerController? NearestTo(Vector3 point, IReadOnlyList<EnemyRunnerController> enemies)
    {
        (EnemyRunnerController? Enemy, float Gap) nearest = (null, float.PositiveInfinity);
        foreach (var enemy in enemies)
        {
            var gap = Vector3.DistanceSquared(enemy.Object.Position, point);
            if (gap < nearest.Gap)
                nearest = (enemy, gap);
        }

        return nearest.Enemy;
    }
}
