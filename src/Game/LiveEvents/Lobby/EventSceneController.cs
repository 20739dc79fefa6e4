using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.LiveEvents.Lobby;

/// <summary>
/// The player's home between the levels of an event. The wave's levels are the last steps of a path through a town: the helicopter
/// flies to the next one, after the figures of the one just won have blown up.
/// </summary>
public sealed class EventSceneController : SceneController
{
    public const int CountAnimationSteps = 10;

    private const float ExplosionDelay = 1.5f;
    private const float TickDelay = 3;
    private const float FlightDelay = 3.5f;
    private const float FireworkSeconds = 2;

    private string _skin = "";
    private int _pathIndex;

    public required EventAnimatorController Animator { get; init; }

    public required IReadOnlyList<TerroristDummyPath> DummyPaths { get; init; }

    public required Template TerroristDummyTemplate { get; init; }

    private static ScreenManager Screens => ScreenManager.Instance;

    private static int CurrentStep => CountAnimationSteps - EventUtils.GetCountLevelsInWave() + EventUtils.GetCurrentLevelInWave();

    private TerroristDummyPath Path => DummyPaths[_pathIndex];

    protected override async Task BringUp()
    {
        Data.SceneLinks.Init(GameMode.AroundTower);
        StartServices(isGameplay: false);
        OrvaneWrapper.HideBanner();

        // The menu still takes a press on the boss event's banner in the first moment of the fade that leads here.
        Data.Session.IsBossEventStarted = false;

        // The window may have been closed between the last prize and the event's end.
        if (EventUtils.IsRunningEvent() && EventUtils.GetCurrentWave() > EventUtils.GetCountWaves() && !WavePrize.IsDue)
            EventManager.Instance.WinRunningEvent();

        try
        {
            await (EventUtils.IsRunningEvent() ? Open() : LevelSceneLoader.LoadCurrentLevelInstead());
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Error("The event's lobby cannot open, so the game returns to the main list.", exception);
            await LevelSceneLoader.LoadCurrentLevelInstead();
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Orvane.IsRateAppPopupShown() && GlobalSettings.ShowBanners)
            OrvaneWrapper.ShowBanner();
    }

    private async Task Open()
    {
        if (!Var.EventScreenShown)
        {
            Var.EventScreenShown = true;
            LogAnalytics.LogEventStatus("event_start");
        }

        var looks = EventUtils.GetCurrentLooks();
        _skin = looks.SkinVanilla;
        _pathIndex = (uint)Var.EventPathIndex < DummyPaths.Count ? Var.EventPathIndex : 0;
        Data.LevelState.World = GlobalSettings.Worlds.GetWorldById(looks.WorldCover);
        Animator.JumpTo(_pathIndex, CurrentStep - 1);
        await RunSequence(new InitGameSequence(
            [new DefaultSkyboxElement(), new UpdateBackgroundElement(), new DefaultMusicElement(Sounds.MainTheme)]));
        EventStateUpdater.Start();
        Play().Forget(this);
        await Uncover();
    }

    /// <summary>Lets either of the two overlays go. The fading one begins to listen only once the scene stands.</summary>
    private async Task Uncover()
    {
        await Wait.NextFrame(Alive);
        Data.Session.IsChunkReady = true;
        EventBus.Dispatch(new ChunkReadyEvent());
    }

    private Task Play()
    {
        if (WavePrize.IsDue)
            return WinWave();

        SpawnDummies(CurrentStep);
        return EventUtils.ShouldShowCurrentLevelAnimation() && EventUtils.GetCurrentLevelInWave() != 1 ? WinLevel() : Arrive();
    }

    private async Task Arrive()
    {
        Animator.FlightTo(_pathIndex, CurrentStep);
        await Landing();
        await ShowMenus();
    }

    private async Task WinLevel()
    {
        var progress = ShowWinProgress();
        await BlowUp(CurrentStep - 1);
        Animator.FlightToOnSamePath(CurrentStep);
        await Landing();
        (await progress).GoCurrentDotIn();
        await ShowMenus();

        static async Task<EventProgress> ShowWinProgress()
        {
            var screen = await Screens.Show<EventProgress>(UIScreens.EventProgress);
            screen.StartWinAnimation(TickDelay);
            return screen;
        }
    }

    private async Task WinWave()
    {
        var wave = EventUtils.GetPrevLevelWave();
        var isLast = wave == EventUtils.GetCountWaves();
        await BlowUp(CountAnimationSteps);
        Animator.FlightToOnSamePath(CountAnimationSteps + 1);
        if (isLast)
            Path.PlayLargeFirework();
        else
            Path.PlaySmallFirework();
        await Landing();
        await Wait.Seconds(FireworkSeconds, Alive);

        await PayWave(wave, isLast);
        if (isLast)
        {
            LevelSceneLoader.LoadCurrentLevel();
            return;
        }

        Path.StopFireworks();
        _pathIndex = Var.EventPathIndex;
        Var.NeonCityEventWinAnimationPlayed = true;
        SpawnDummies(CurrentStep);
        await Arrive();
    }

    /// <summary>Ends when the player has left the reward's screen. All is saved as soon as it is shown.</summary>
    private async Task PayWave(int wave, bool isLast)
    {
        var screen = await Screens.Show<EventRewardScreen>(UIScreens.EventReward);
        AudioManager.Play(Sounds.EventWaveEnd);
        screen.Init(wave, isLast).Forget(this);
        if (isLast)
            EventManager.Instance.WinRunningEvent();
        Var.EventPathIndex = (_pathIndex + Rand.Range(1, Math.Max(2, DummyPaths.Count))) % DummyPaths.Count;
        await Wait.Until(() => !screen.Exists, Alive);
    }

    private async Task BlowUp(int step)
    {
        Data.Preferences.Events.CurrentLevelAnimationShown = true;
        SpawnDummies(step);
        Animator.JumpTo(_pathIndex, step);
        await Wait.Seconds(ExplosionDelay, Alive, Clock.Unscaled);
        Path.Explode(step).Forget(this);
        AudioManager.Play(Sounds.EventExplosion);
        await Wait.Seconds(FlightDelay - ExplosionDelay, Alive, Clock.Unscaled);
    }

    private async Task Landing()
    {
        var hasArrived = false;
        EventBus.AddListener<EventAnimationFinished>(OnArrival, Alive);
        await Wait.Until(() => hasArrived, Alive);
        EventBus.RemoveListener<EventAnimationFinished>(OnArrival);

        void OnArrival(EventAnimationFinished _) => hasArrived = true;
    }

    /// <summary>The menu comes last: it may end the event at once, and its popup must then cover the others.</summary>
    private async Task ShowMenus()
    {
        await Screens.Show(UIScreens.EventProgress);
        var bar = await Screens.Show<LevelBar>(UIScreens.LevelBar);
        if (!RemoteConfigWrapper.EventShieldsActive)
            bar.HideShields();
        await Screens.Show(UIScreens.EventMain);
    }

    private void SpawnDummies(int step) => Path.SpawnDummies(step, _skin, TerroristDummyTemplate);
}
