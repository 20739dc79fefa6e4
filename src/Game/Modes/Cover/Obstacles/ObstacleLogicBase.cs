using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Holds the hostages and the camera until its button is pressed. Pressed in time, it holds nobody.</summary>
public abstract class ObstacleLogicBase : Behaviour
{
    private ObstacleCameraAnimator? _cameraAnimator;
    private SecondaryHostageObstacleLogic? _secondaryHostageObstacleLogic;

    public required ObstacleTrigger Trigger { get; init; }

    public required ButtonActivated Button { get; init; }

    public bool IsFinished { get; private set; }

    /// <summary>True while the hostages wait for the button.</summary>
    public bool IsHolding => _cameraAnimator is not null;

    /// <summary>In the order in which they were stopped.</summary>
    protected List<RunBlocker> Blockers { get; } = [];

    protected CoverPatternController PatternController { get; private set; } = null!;

    protected override void OnStart()
    {
        PatternController = Object.GetInParents<CoverPatternController>()!;
        Trigger.Activated += OnTriggerActivated;
        Button.Activated += OnButtonActivated;
    }

    protected override void OnDestroy() => DisableSecondaryHostageBlockerLogic();

    /// <summary>Lets those who are held go on, and those who are still to come pass.</summary>
    protected abstract void FinishLogic();

    /// <summary>Null if the runner is held already.</summary>
    protected RunBlocker? Hold(RunnerController runner, bool isBlock)
    {
        foreach (var held in Blockers)
        {
            if (held.Controller == runner)
                return null;
        }

        Blockers.Add(runner.Object.Add<RunBlocker>());
        Blockers[^1].Init(isBlock);
        return Blockers[^1];
    }

    private void OnTriggerActivated(RunnerController runner)
    {
        if (IsHolding || runner.Object.Get<SecondaryHostage>() is not null)
            return;

        StopHostageRun(runner);
        _secondaryHostageObstacleLogic = new SecondaryHostageObstacleLogic(PatternController);
        _secondaryHostageObstacleLogic.HostageReachedStopDistance += StopHostageRun;
        StopCamera();
    }

    private void StopCamera()
    {
        PatternController.CameraPathAnimator.Pause(true);
        _cameraAnimator = PatternController.LevelCamera.Object.Add<ObstacleCameraAnimator>();
    }

    /// <summary>The hostage turns to the player, also during a replay, which is taken from elsewhere.</summary>
    private void StopHostageRun(RunnerController runner) =>
        Hold(runner, isBlock: true)?.Face(PatternController.LevelCamera.Object.Position);

    private void OnButtonActivated()
    {
        IsFinished = true;
        Trigger.Activated -= OnTriggerActivated;
        Button.Disable();
        DisableSecondaryHostageBlockerLogic();
        FreeCamera();
        FinishLogic();
    }

    private void FreeCamera()
    {
        if (_cameraAnimator is null)
            return;

        PatternController.CameraPathAnimator.Pause(false);
        _cameraAnimator.StopAnimator();
        _cameraAnimator = null;
    }

    private void DisableSecondaryHostageBlockerLogic()
    {
        _secondaryHostageObstacleLogic?.Deinit();
        _secondaryHostageObstacleLogic = null;
    }
}
