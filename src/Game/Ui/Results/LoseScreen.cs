using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Ui.Results;

/// <summary>The game-over screen: why the level was lost, how far the player came, and the ways on.</summary>
public sealed class LoseScreen : BaseScreen
{
    private const float DelayBetweenElements = 0.3f;

    private GameOverInfo _gameOverInfo;

    /// <summary>The screen stays up while the next scene is being loaded, and must not ask for another.</summary>
    private bool _isAnswered;

    public event Action? RestartButtonClicked;
    public event Action? SkipButtonVideoSuccess;

    public required LoseScreenHeader NormalState { get; init; }
    public required LoseScreenHeader HostageState { get; init; }
    public required LoseScreenHeader TimeoutState { get; init; }
    public required LoseScreenHeader BossState { get; init; }
    public required Button RestartButton { get; init; }
    public required SimpleRewardedButtonHandler SkipButton { get; init; }
    public required SceneObject ProgressParent { get; init; }
    public required Template ProgressPointTemplate { get; init; }
    public required SceneObject MoneyParent { get; init; }

    private static bool IsSkipOffered =>
        Var.GetGameoversInARowCount() > RemoteConfigWrapper.GamoversBeforeSkipButton && Var.CurrentLevel != 1;

    public override UIScreens GetScreenType() => UIScreens.GameOverScreen;

    public override Task Show()
    {
        var shown = base.Show();
        GetUIComponent(UIComponents.Money)?.Get<ConsumeHeader_Money>()?.Init();
        return shown;
    }

    public void SetGameOverInfo(GameOverInfo info)
    {
        _gameOverInfo = info;
        var header = ChooseHeader(info.Reason);
        header.HeaderInFinished += () => AfterDelay(ShowButtons);
        header.Init();
        AudioManager.Play(Sounds.GameOver);

        var progress = new LevelProgress(ProgressParent, ProgressPointTemplate);
        progress.Setup(info.ProgressPoints);
        progress.SetProgressNoAnimations(info.Progress);
    }

    public override void Close()
    {
        _isAnswered = true;
        base.Close();
    }

    protected override bool ShouldHideOrvaneBanner() => true;

    protected override Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary() => new() { [UIComponents.Money] = MoneyParent };

    protected override void OnBack() => OnRestartButtonClicked();

    private LoseScreenHeader ChooseHeader(GameOverReason reason) => reason switch
    {
        _ when LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel, isPrev: true)
            is LevelType.Boss or LevelType.BossMode or LevelType.DestroyBossMode => BossState,
        GameOverReason.TimeOut => TimeoutState,
        GameOverReason.HostageDown => HostageState,
        GameOverReason.Boss => BossState,
        _ => NormalState,
    };

    private void AfterDelay(Action step) => Tween.DelayedCall(DelayBetweenElements, step, Clock.Unscaled).BindTo(this);

    private void ShowButtons()
    {
        RestartButton.Object.SetActive(true);
        RestartButton.Clicked += OnRestartButtonClicked;
        if (!IsSkipOffered)
            return;

        SkipButton.Init(OrvaneApp.AD_VIDEO_SKIPLEVEL);
        SkipButton.VideoWatched += OnSkipButtonVideoWatched;
        AfterDelay(() => SkipButton.Object.SetActive(true));
        LogAnalytics.SlotOnScreen(OrvaneApp.AD_VIDEO_SKIPLEVEL);
    }

    private void OnRestartButtonClicked()
    {
        if (RestartButtonClicked is null || !TryAnswer())
            return;

        LogAnalytics.LogRestart(_gameOverInfo.Reason);
        OrvaneWrapper.ShowInterstitial(OrvaneApp.AD_INTERSTITIAL_LEVEL_FAILED);
        RestartButtonClicked?.Invoke();
    }

    private void OnSkipButtonVideoWatched(bool success)
    {
        if (success && TryAnswer())
            SkipButtonVideoSuccess?.Invoke();
    }

    private bool TryAnswer()
    {
        if (_isAnswered)
            return false;

        Object.GetOrAdd<AlphaGroup>().TakesPointer = false;
        return _isAnswered = true;
    }

    /// <summary>How many of the level's stage points were done, and what ended it.</summary>
    public readonly record struct GameOverInfo(int Progress, int ProgressPoints, GameOverReason Reason);
}
