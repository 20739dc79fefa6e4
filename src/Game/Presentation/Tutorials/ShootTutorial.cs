using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>
/// A tutorial of the classic modes. One that asks for a shot at an enemy lets no other through, so it shows only while that shot
/// can be made, and gives up when it no longer can.
/// </summary>
public abstract class ShootTutorial : BaseTutorial
{
    /// <summary>Real seconds in which no shot closes a message: a finger that is down fires on, and nobody would have read it.</summary>
    private const float ReadingTime = 0.5f;

    private TutorialMessage? _message;
    private IKillable? _targetEnemy;

    protected static bool IsMessageFree => !ScreenManager.Instance.IsScreenShown(UIScreens.TutorialMessage);

    protected bool IsWaiting => !TutorialStarted && !IsTutorialComplete;

    /// <summary>A first kill is learnt only with the level that teaches it.</summary>
    protected bool WaitsForWin => Type == TutorialType.KillEnemy;

    protected static bool IsInPlainView(IKillable target) => LineOfFire.IsOpen(target.Object, target.Center);

    /// <summary>How far the camera has come through a chunk; null unless that chunk is being played.</summary>
    protected static float? ProgressIn(PatternController? chunk) =>
        chunk is { IsInactivePattern: false, IsFinished: false } && Data.LevelState.GameStarted && GameServices.IsActive
        && GameServices.CurveProgress is { InTransition: false } progress ? progress.PatternPercent : null;

    /// <summary>Freezes the game under a message: until the target is shot at or, without one, until a click.</summary>
    protected Task Teach(Vector3 position, string text, IKillable? target)
    {
        _targetEnemy = target;
        return TeachShot(position, text, target is null ? null : shot => shot.Object?.IsAtOrBelow(target.Object) == true);
    }

    /// <summary>The same for anything that stays where it is.</summary>
    protected async Task TeachShot(Vector3 position, string text, Predicate<Hit>? isOnTarget)
    {
        StartTutorial();
        if (await Open<TutorialMessage>(UIScreens.TutorialMessage) is not { } message)
            return;

        _message = message;
        message.onClose += OnTutorialMessageClosed;
        message.Init(position, text, closeOnClick: isOnTarget is null);
        if (isOnTarget is null)
            return;

        var readAt = Time.UnscaledNow + ReadingTime;
        EventBus.AddListener<PlayerFiredEvent>(
            shot => OnPlayerFired(Time.UnscaledNow >= readAt && isOnTarget(shot.Info), position),
            message.Alive);
    }

    protected override void GiveUp()
    {
        _message?.onClose -= OnTutorialMessageClosed;
        base.GiveUp();
    }

    protected override void OnUpdate()
    {
        if (IsFreezing && (!Data.LevelState.GameStarted || IsOutOfReach(_targetEnemy)))
            GiveUp();
    }

    private static bool IsOutOfReach(IKillable? target) =>
        target is not null && (!target.IsAlive || (!Replay.IsShown && !IsInPlainView(target)));

    private void OnPlayerFired(bool isOnTarget, Vector3 position)
    {
        if (!isOnTarget)
        {
            EventBus.Dispatch(new SuppressNextShot());
            return;
        }

        ScreenManager.Instance.Hide(UIScreens.TutorialMessage);
        EventBus.Dispatch(new ForceNextShot(_targetEnemy?.Center ?? position));
    }

    private void OnTutorialMessageClosed(BaseScreen _) => CompleteTutorial(restoreTime: true, WaitsForWin);
}
