using Vantors.Engine.Tweens;
using Vantors.Game.Config;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>
/// A lesson of the modes with a cabin camera: it narrows the view on one target, and lets only a shot at that target through. It waits
/// until that shot can be made, and ends when it no longer can.
/// </summary>
public abstract class BaseShootTutorialLogic(TutorialMessage.Align messageAlign = TutorialMessage.Align.Center) : BaseTutorialLogic
{
    /// <summary>The share of the field of view that is left at the end of the zoom.</summary>
    private const float ZoomedShare = 0.85f;

    /// <summary>A target in this share of the screen is still within reach when the view has narrowed.</summary>
    private const float SafeShare = 0.8f;

    /// <summary>Seconds of game time for which the message outstays a shot that the dragged cursor has fired by itself.</summary>
    private const float LingerTime = 0.5f;

    private const float FarthestSquared = 100_000;

    private ILevelController? _level;
    private CoverModeCameraZoom _zoom = null!;
    private TutorialMessage? _screen;

    protected sealed override bool WaitForWin => true;

    /// <summary>The target is still there to be shot.</summary>
    protected abstract bool CanShowMessage { get; }

    private float NarrowView => _zoom.InitialFoV * ZoomedShare;

    private bool CanShoot => _level?.Game is { CanShoot: true, IsStarted: true };

    /// <summary>The key of the text, and whether a dragged cursor has a text of its own under that key with "_aim".</summary>
    protected abstract (string Key, bool HasAimText) Message { get; }

    public override void Prepare(BaseTutorial tutorial)
    {
        base.Prepare(tutorial);
        _level = Scene.FindFirst<ILevelController>();
        _zoom = Scene.FindFirst<CoverModeCameraZoom>()!;
    }

    public override void Destroy() => LevelServices.Timer?.RemoveUpdateListener(UpdateScreen);

    /// <summary>Shows the lesson for the target that has been chosen. Without one, the kind counts as learnt.</summary>
    public override async Task StartTutorial()
    {
        await Wait.Until(() => !HasTarget() || CanPointAt(GetTutorialTarget()!, GetTutorialTargetPoint()), Tutorial.Alive);
        if (!HasTarget())
            DefaultComplete();
        else if (await CommonTutorialStart() is { } screen)
            Show(screen);
    }

    /// <summary>Of equally near ones the first; none that is some 300 m away.</summary>
    protected static T? Nearest<T>(IEnumerable<T> candidates, Vector3 reference) where T : Behaviour
    {
        return candidates.Where(candidate => candidate.Exists && SquaredGap(candidate) < FarthestSquared).MinBy(SquaredGap);

        float SquaredGap(T candidate) => Vector3.DistanceSquared(candidate.Object.Position, reference);
    }

    /// <summary>The message could go up now for a shot at this target.</summary>
    protected bool CanPointAt(SceneObject target, Vector3 point) => CanShoot && !Replay.IsShown
        && !ScreenManager.Instance.IsScreenShown(UIScreens.TutorialMessage) && LineOfFire.IsOpen(target, point, SafeShare);

    /// <summary>What the shot must hit, or something below it.</summary>
    protected abstract SceneObject? GetTutorialTarget();

    /// <summary>Where the message points, and where the shot goes.</summary>
    protected abstract Vector3 GetTutorialTargetPoint();

    /// <summary>Tells the level that the message is up.</summary>
    protected abstract void Announce();

    protected sealed override string GetTutorialMessage() =>
        LocalisedString.GetLocalisedString(Message.HasAimText && RemoteConfigWrapper.AimAutoshoot ? $"{Message.Key}_aim" : Message.Key);

    protected void DefaultComplete() => Tutorial.CompleteTutorial(restoreTime: false, WaitForWin);

    protected sealed override void OnTutorialMessageClosed(BaseScreen screen)
    {
        base.OnTutorialMessageClosed(screen);
        LevelServices.Timer?.RemoveUpdateListener(UpdateScreen);
        EventBus.RemoveListener<PlayerFiredEvent>(OnPlayerFiredDuringTutorial);
        WidenView();
    }

    private static void CloseAnimationScreen() => ScreenManager.Instance.Hide(UIScreens.TutorialMessage);

    private bool HasTarget() => !Tutorial.IsTutorialComplete && GetTutorialTarget() is { Exists: true } && CanShowMessage;

    private void Show(TutorialMessage screen)
    {
        _screen = screen;
        var magnification = _zoom.MagnificationAt(NarrowView);
        screen.Init(GetTutorialTargetPoint(), GetTutorialMessage(), closeOnClick: false, messageAlign, magnification);
        _zoom.SetFovUpdater(new TutorialFovUpdater(_zoom.FieldOfView, NarrowView, zoomsIn: true));
        LevelServices.Timer?.AddUpdateListener(UpdateScreen);
        EventBus.AddListener<PlayerFiredEvent>(OnPlayerFiredDuringTutorial, Tutorial.Alive);
        Announce();
    }

    /// <summary>The next lesson may narrow the view again before it is wide.</summary>
    private void WidenView()
    {
        var widening = new TutorialFovUpdater(_zoom.InitialFoV, _zoom.FieldOfView, zoomsIn: false);
        _zoom.SetFovUpdater(widening);
        Tween.DelayedCall(TutorialFovUpdater.ZOOM_TIME, OnWidened, Clock.Unscaled).BindTo(Tutorial);

        void OnWidened()
        {
            if (_zoom.FovUpdater == widening)
                _zoom.ResetFovUpdater();
        }
    }

    private void UpdateScreen()
    {
        if (HasTarget() && CanShoot && LineOfFire.IsOpen(GetTutorialTarget()!, GetTutorialTargetPoint()))
            _screen!.SetPosition(GetTutorialTargetPoint());
        else
            EndMessage();
    }

    private void OnPlayerFiredDuringTutorial(PlayerFiredEvent shot)
    {
        if (!_screen!.TakeShot(isOnTarget: shot.InfoBeforeCorrection.Object?.IsAtOrBelow(GetTutorialTarget()!) == true))
            return;

        // A runner is gone from its place by the time that the bullet gets there.
        var lead = shot.Info.Point - shot.InfoBeforeCorrection.Point;
        EndMessage();
        EventBus.Dispatch(new ForceNextShot(GetTutorialTargetPoint() + lead));
    }

    private void EndMessage()
    {
        if (RemoteConfigWrapper.AimAutoshoot)
            LevelServices.Timer?.AddDelayListener(CloseAnimationScreen, LingerTime);
        else
            CloseAnimationScreen();

        ScreenManager.Instance.Hide(UIScreens.FakeTutorialMessage);
    }
}
