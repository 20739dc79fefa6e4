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
/// A tutorial of the classic modes. One that asks for a shot lets no other through, so it shows only while that shot can be made, and
/// gives up when it no longer can.
/// </summary>
public abstract class ShootTutorial : BaseTutorial
{
    private TutorialMessage? _message;
    private Func<bool> _canBeFollowed = null!;

    protected static bool IsMessageFree => !ScreenManager.Instance.IsScreenShown(UIScreens.TutorialMessage);

    protected bool IsWaiting => !TutorialStarted && !IsTutorialComplete;

    /// <summary>A first kill is learnt only with the level that teaches it.</summary>
    protected bool WaitsForWin => Type == TutorialType.KillEnemy;

    protected static bool IsInPlainView(IKillable target) => LineOfFire.IsOpen(target.Object, target.Center);

    /// <summary>How far the camera has come through a chunk; null unless that chunk is being played.</summary>
    protected static float? ProgressIn(PatternController? chunk) =>
        chunk is { IsInactivePattern: false, IsFinished: false } && Data.LevelState.GameStarted && GameServices.IsActive
        && GameServices.CurveProgress is { InTransition: false } progress ? progress.PatternPercent : null;

    /// <summary>Freezes the game under a message until an enemy is shot at.</summary>
    protected Task Teach(IKillable enemy, string text) => TeachShot(
        enemy.Center,
        text,
        shot => shot.Object?.IsAtOrBelow(enemy.Object) == true,
        () => enemy.IsAlive && (Replay.IsShown || IsInPlainView(enemy)));

    /// <summary>The same for anything that can be shot.</summary>
    protected async Task TeachShot(
        Vector3 position, string text, Predicate<Hit> isOnTarget, Func<bool> canBeFollowed, bool closeOnClick = false)
    {
        _canBeFollowed = canBeFollowed;
        StartTutorial();
        if (await Open<TutorialMessage>(UIScreens.TutorialMessage) is not { } message)
            return;

        _message = message;
        message.onClose += OnTutorialMessageClosed;
        message.Init(position, text, closeOnClick);
        EventBus.AddListener<PlayerFiredEvent>(shot => OnPlayerFired(message, isOnTarget(shot.Info), position), message.Alive);
    }

    protected override void GiveUp()
    {
        _message?.onClose -= OnTutorialMessageClosed;
        base.GiveUp();
    }

    protected override void OnUpdate()
    {
        if (IsFreezing && !(Data.LevelState.GameStarted && _canBeFollowed()))
            GiveUp();
    }

    private static void OnPlayerFired(TutorialMessage message, bool isOnTarget, Vector3 position)
    {
        if (!message.TakeShot(isOnTarget))
            return;

        message.Close();
        if (isOnTarget)
            EventBus.Dispatch(new ForceNextShot(position));
    }

    private void OnTutorialMessageClosed(BaseScreen _) => CompleteTutorial(restoreTime: true, WaitsForWin);
}
