using Vantors.Engine.Cameras;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.State;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>
/// Measures how a chase announces its chasers. It lets each come up to a hostage and takes it away a step before the catch, and it
/// presses the buttons that hold the run up.
/// </summary>
internal sealed class ChaserWatch : IOnlooker
{
    private const float LastStep = 0.45f;

    /// <summary>Of the window's shorter side: a smaller figure does not count as seen.</summary>
    private const float LeastShare = 1 / 25f;

    /// <summary>Of an ordinary chaser, in metres.</summary>
    private const float Height = 1.8f;

    private readonly Dictionary<EnemyRunnerController, (Vector3 From, float SecondsSeen)> _chasers = [];

    /// <summary>Where each one who came that far had started, and for how many game seconds it had been seen.</summary>
    public List<(Vector3 From, float SecondsSeen)> Arrivals { get; } = [];

    public void Frame(Run run, Action step)
    {
        step();
        if (!Data.LevelState.GameStarted || Scene.FindFirst<CoverPatternController>() is not { } chunk)
            return;

        foreach (var obstacle in Scene.FindAll<ObstacleLogicBase>().Where(obstacle => obstacle.IsHolding))
            obstacle.Button.Activate();
        foreach (var chaser in chunk.ReachLogic.Enemies.Where(chaser => chaser is { Exists: true, Enemy.IsAlive: true }).ToList())
            Watch(chaser, chunk.ReachLogic.GetDistanceToClosestAgent(chaser));
    }

    private static bool IsLargeEnough(Camera camera, Vector3 feet) => Vector2.Distance(
        camera.WorldToScreen(feet).AsVector2(),
        camera.WorldToScreen(feet + Vector3.Up * Height).AsVector2()) >= LeastShare * Math.Min(Display.Width, Display.Height);

    private void Watch(EnemyRunnerController chaser, float distance)
    {
        var (from, seconds) = _chasers.GetValueOrDefault(chaser, (chaser.Object.Position, 0));
        var isSeen = FightRecord.IsInView(chaser.Enemy) && IsLargeEnough(Data.SceneLinks.MainCamera, chaser.Object.Position);
        _chasers[chaser] = (from, isSeen ? seconds + Time.Delta : seconds);
        if (distance > chaser.KillDistance + LastStep)
            return;

        Arrivals.Add(_chasers[chaser]);
        chaser.Enemy.Annihilate(withPoints: false, DamageCause.Fall);
    }
}
