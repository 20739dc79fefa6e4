using Vantors.Engine.Animation;
using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>A lift. Its button opens the door; once all running hostages are in, it rides and lets them out one after another.</summary>
public sealed class ObstacleLogicElevator : ObstacleLogicBase
{
    public const int Places = 9;
    public const string OpenTrigger = "Open";
    public const string CloseTrigger = "Close";

    private const float ElevatorSphereRadius = 0.8f;
    private const float HostagesExitDelay = 0.6f;

    private List<Vector3> _possibleElevatorPositions = [];
    private int _aboard;

    /// <summary>The middle of the cabin's floor.</summary>
    public required SceneObject BeginHostageTransform { get; init; }

    /// <summary>Where the hostages step out to.</summary>
    public required SceneObject EndHostageTransform { get; init; }

    /// <summary>The cabin.</summary>
    public required SceneObject StartElevatorTransform { get; init; }

    /// <summary>Where the cabin stops.</summary>
    public required SceneObject StopElevatorTransform { get; init; }

    public Animator? EnterDoorAnimator { get; init; }

    public Animator? ExitDoorAnimator { get; init; }

    /// <summary>The main hostage's waypoint from which the run goes on.</summary>
    public int HostagePathPoint { get; set; }

    public float EnterTime { get; set; }

    public float ElevateTime { get; set; }

    public float ExitTime { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        StopElevatorTransform.SetActive(false);
        PreparePossiblePositions();
    }

    protected override void FinishLogic()
    {
        EnterDoorAnimator?.SetTrigger(OpenTrigger);
        foreach (var blocker in Blockers)
        {
            blocker.Announce(BlockedState.Run);
            StartSingleBlockerEnter(blocker).Forget(this);
        }

        Trigger.Activated += OnTriggerActivatedOnWaiting;
    }

    /// <summary>The first to board stands nearest the exit.</summary>
    private void PreparePossiblePositions() => _possibleElevatorPositions =
    [
        .. Enumerable.Range(0, Places)
            .Select(place => BeginHostageTransform.Position + new Vector3(place % 3 - 1, 0, place / 3 - 1) * ElevatorSphereRadius)
            .OrderBy(place => (place - EndHostageTransform.Position).Flat.LengthSquared()),
    ];

    private void OnTriggerActivatedOnWaiting(RunnerController runner)
    {
        if (Hold(runner, isBlock: false) is { } blocker)
            StartSingleBlockerEnter(blocker).Forget(this);
    }

    private Vector3 GetElevatorPos(int index) =>
        PatternController.RunningHostages == 1 ? BeginHostageTransform.Position : _possibleElevatorPositions[index % Places];

    private async Task StartSingleBlockerEnter(RunBlocker blocker)
    {
        blocker.SetCarried(true);
        if (await blocker.WalkTo(GetElevatorPos(Blockers.IndexOf(blocker)), EnterTime))
            HostageEnteredElevator(blocker);
    }

    /// <summary>The hostages are counted only now, because one may have joined the run since the button was pressed.</summary>
    private void HostageEnteredElevator(RunBlocker blocker)
    {
        blocker.Announce(BlockedState.Wait);
        if (++_aboard < PatternController.RunningHostages)
            return;

        Trigger.Activated -= OnTriggerActivatedOnWaiting;
        EnterDoorAnimator?.SetTrigger(CloseTrigger);
        MoveAnimation().Forget(this);
    }

    private async Task MoveAnimation()
    {
        var homes = Blockers.ConvertAll(blocker => blocker.Object.Parent);
        Blockers.ForEach(blocker => blocker.Object.SetParent(StartElevatorTransform, keepWorldPose: true));
        var ride = Tween.Move(StartElevatorTransform, StopElevatorTransform.Position, ElevateTime).SetEase(Ease.Linear).BindTo(this);
        await Wait.Until(() => !ride.IsActive, Alive);

        foreach (var (blocker, home) in Blockers.Zip(homes))
            blocker.Object.SetParent(home, keepWorldPose: true);
        ExitDoorAnimator?.SetTrigger(OpenTrigger);
        ExitAnimation();
    }

    private void ExitAnimation()
    {
        var leaving = Blockers
            .OrderBy(blocker => blocker.Object.Get<SecondaryHostage>() is not null)
            .ThenBy(blocker => Vector3.DistanceSquared(blocker.Object.Position, EndHostageTransform.Position));
        foreach (var (turn, blocker) in leaving.Index())
            Tween.DelayedCall(HostagesExitDelay * turn, () => StepOut(blocker).Forget(this)).BindTo(this);
        var allOut = HostagesExitDelay * (Blockers.Count - 1) + ExitTime;
        Tween.DelayedCall(allOut, () => ExitDoorAnimator?.SetTrigger(CloseTrigger)).BindTo(this);
    }

    private async Task StepOut(RunBlocker blocker)
    {
        blocker.Announce(BlockedState.Run);
        if (!await blocker.WalkTo(EndHostageTransform.Position, ExitTime))
            return;

        // A secondary hostage's waypoints are the last of the main one's.
        var skipped = PatternController.Agent.Waypoints!.Waypoints.Count - blocker.Controller.Waypoints!.Waypoints.Count;
        blocker.SetCarried(false);
        blocker.Controller.ContinueMoving(Math.Max(0, HostagePathPoint - skipped));
        blocker.Destroy();
    }
}
