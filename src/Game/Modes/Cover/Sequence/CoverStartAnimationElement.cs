/*
 * Starts the chase in one of two ways, chosen by the saved checkpoint. Without one, a timeline
 * plays and drives the rest: its signals announce the start and open fire, and its end sets the
 * time manager running and dispatches the finished event. From a checkpoint there is no timeline,
 * so the cry, the time manager and the opening of fire follow in one call, and neither event is
 * dispatched here.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.Sequence;
using Vantors.Game.Presentation.Timelines;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Modes.Cover.Sequence;

/// <summary>Starts a chase: with the helicopter's swing over the town, or, from a checkpoint, at once.</summary>
public sealed class CoverStartAnimationElement : BaseStartAnimationElement
{
    private const float FirstCryDelay = 1;
    private const float LoudCryScale = 1.5f;

    protected override ModePatternController Pattern => CoverPatternController.Current;

    /// <summary>
    /// Looked up at each use, so the delayed cry goes to the agent of the pattern that is current
    /// by then.
    /// </summary>
    private static SceneObject Hostage => CoverPatternController.Current.Agent.Object;

    protected override void StartIntro(ModeGameController game)
    {
        if (GlobalSettings.KillCounterEnabled)
            ScreenManager.Instance.Show(UIScreens.CoverModeKillCounter, showInNotHide: true).Forget();

        // Checkpoints count from 1, so 0 means that none is taken and the chase begins at its
        // start.
        if (SavedRun.Checkpoint == 0)
            StartInitialCameraAnimation(game, Cameras.StartTimeline);
        else
            StartAtCheckpoint(game);
    }

    private static void StartInitialCameraAnimation(ModeGameController game, TimelinePlayer intro)
    {
        // Both handlers are attached before PlayAt, so that no signal or stop can come before
        // someone listens.
        intro.Signals.SignalReceived += (_, signal) => OnSignal(signal, game);
        intro.Stopped += () => Guarded("StartInitialCameraAnimation1;NullRef", OnIntroEnded);
        // The search includes inactive objects, so a camera that is still switched off is aimed at
        // the hostage too.
        intro.Object.GetInChildren<VirtualCamera>(includeInactive: true)?.LookAt = Hostage;
        intro.PlayAt(Hostage.Position, Hostage.Forward);
        // The hostage cries twice in an intro: after 1 second at normal scale, and at the end at
        // 1.5.
        Tween.DelayedCall(FirstCryDelay, () => Guarded("StartInitialCameraAnimation2;NullRef", () => CryForHelp(scale: 1)));
    }

    private static void OnSignal(SignalHandler.Type signal, ModeGameController game)
    {
        if (signal == SignalHandler.Type.CoverStartGame)
            EventBus.Dispatch(new CoverStartAnimationStartTimelineSignalReceived());
        else if (signal == SignalHandler.Type.CoverShowAimMarker)
            game.OpenFire();
    }

    private static void OnIntroEnded()
    {
        CryForHelp(LoudCryScale);
        // Skipped when there is no cover service; the finished event still goes out.
        LevelServices.Cover?.TimeManager.StartRunning();
        EventBus.Dispatch(new CoverStartAnimationFinishedEvent());
    }

    private static void StartAtCheckpoint(ModeGameController game)
    {
        Guarded("CheckpointCameraAnimation;NullRef", () =>
        {
            CryForHelp(scale: 1);
            LevelServices.Cover?.TimeManager.StartRunning();
        });
        // No timeline signal will come to do this on the checkpoint path.
        game.OpenFire();
    }

    private static void CryForHelp(float scale) => Hostage.Get<AgentAnimationsController>()?.ShowHelpBanner(scale);
}

/// <summary>The intro has come to the moment at which the chase begins.</summary>
public sealed record CoverStartAnimationStartTimelineSignalReceived : GameEvent;
