using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>A lesson that starts when the camera has come far enough along its rail.</summary>
public class BossModeTutorial : BaseTutorial
{
    private TrackedDolly _dolly = null!;
    private bool _isReached;

    /// <summary>In metres.</summary>
    public float PathPosition { get; set; }

    protected override BaseTutorialLogic? CreateLogic() => Type switch
    {
        TutorialType.BossModeKillEnemy => new BossModeKillEnemyTutorialLogic(),
        TutorialType.BossModeExplosion => new BossModeExplosionTutorialLogic(),
        TutorialType.BossModeDebris => new BossModeDebrisTutorialLogic(),
        _ => null,
    };

    protected override void OnStart()
    {
        base.OnStart();
        _dolly = Object.GetInParents<BossPatternController>()!.LevelCameraPathTrack.Dolly;
    }

    protected override void OnUpdate()
    {
        if (_isReached || _dolly.PathPosition < PathPosition || !Data.LevelState.GameStarted)
            return;

        _isReached = true;
        if (!IsTutorialComplete)
            Logic?.StartTutorial().Forget(this);
    }
}

/// <summary>The lesson of the debris. The rail stands still during a throw, so it counts some seconds on from its mark.</summary>
public sealed class BossModeDelayTutorial : BossModeTutorial
{
    public required float Delay { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        (Logic as BossModeDebrisTutorialLogic)?.SetDelay(Delay);
    }
}
