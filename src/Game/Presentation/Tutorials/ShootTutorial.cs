using Vantors.Game.Characters;
using Vantors.Game.Config;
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
    private TutorialMessage? _message;
    private IKillable? _target;

    protected static bool IsMessageFree => !ScreenManager.Instance.IsScreenShown(UIScreens.TutorialMessage);

    /// <summary>A first kill is learnt only with the level that teaches it.</summary>
    protected bool WaitsForWin => Type == TutorialType.KillEnemy;

    protected static bool IsInPlainView(IKillable target) => LineOfFire.IsOpen(target.Object, target.Center);

    /// <summary>Freezes the game under a message: until the target is shot at or, without one, until a click.</summary>
    protected async Task Teach(Vector3 position, string text, IKillable? target)
    {
        StartTutorial();
        _target = target;
        if (await Open<TutorialMessage>(UIScreens.TutorialMessage) is not { } message)
            return;

        _message = message;
        message.onClose += OnTutorialMessageClosed;
        message.Init(position, text, closeOnClick: target is null);
        if (RemoteConfigWrapper.AimAutoshoot)
            message.DisableAimTutorial();
        if (target is not null)
            GlobalEventDispatcher.Instance.AddListener<PlayerFiredEvent>(OnPlayerFiredDuringTutorial, message.Alive);
    }

    protected override void GiveUp()
    {
        _message?.onClose -= OnTutorialMessageClosed;
        base.GiveUp();
    }

    protected override void OnUpdate()
    {
        if (IsFreezing && (!Data.LevelState.GameStarted || IsOutOfReach(_target)))
            GiveUp();
    }

    private static bool IsOutOfReach(IKillable? target) =>
        target is not null && (!target.IsAlive || (!LineOfFire.IsReplay && !IsInPlainView(target)));

    private void OnPlayerFiredDuringTutorial(PlayerFiredEvent shot)
    {
        if (shot.Info.Object?.IsAtOrBelow(_target!.Object) != true)
        {
            GlobalEventDispatcher.Instance.Dispatch(new SuppressNextShot());
            return;
        }

        ScreenManager.Instance.Hide(UIScreens.TutorialMessage);
        GlobalEventDispatcher.Instance.Dispatch(new ForceNextShot(_target!.Center));
    }

    private void OnTutorialMessageClosed(BaseScreen screen) => CompleteTutorial(restoreTime: true, WaitsForWin);
}
