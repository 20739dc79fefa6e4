using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Bosses;

/// <summary>The boss event on the main menu: a bar that fills with wins, and then the way to the fight.</summary>
public sealed class BossEventBanner : Behaviour
{
    private const float ProgressIncreaseDuration = 1;

    public required Image Icon { get; init; }
    public required Button ButtonShow { get; init; }
    public required Animator ButtonAnimator { get; init; }
    public required Label ProgressLabel { get; init; }
    public required Image ProgressMask { get; init; }

    /// <summary>Runs ahead of the main filling, to show what the latest wins have added.</summary>
    public required Image ProgressMaskPink { get; init; }

    public required SceneObject Progress { get; init; }
    public required SceneObject LastChance { get; init; }

    /// <summary>Whether a press leads to the fight.</summary>
    public bool IsReady => State is BossEventState.Ready or BossEventState.LastChance;

    private static BossEventConfigWrapper BossEvent => LevelServices.BossEventConfigWrapper;

    private BossEventState State { get; set; }

    /// <summary>Shows the event as it stands, or hides the banner.</summary>
    public void Init()
    {
        State = LevelServices.IsActive ? BossEvent.GetState() : BossEventState.Disabled;
        Object.SetActive(State != BossEventState.Disabled);
        if (State == BossEventState.Disabled)
            return;

        Icon.SetArtwork(Data.Configs.EventTypeBossConfig.GetBanner(BossEventConfigWrapper.GetBossId()));
        Progress.SetActive(State != BossEventState.LastChance);
        LastChance.SetActive(State == BossEventState.LastChance);
        ButtonAnimator.SetBool(ButtonParameters.IsPump, IsReady);
        if (IsReady)
            InitReady();
        else
            InitProgress().Forget(this);
    }

    protected override void OnCreate() => ButtonShow.Clicked += OnClicked;

    private static async Task GoToEventScreen() =>
        (await ScreenManager.Instance.Show<BossEventPopup>(UIScreens.BossEventPopup)).Init(BossEventPopupState.Progress);

    private void OnClicked()
    {
        if (IsReady)
            EventPlay.GoToBattle();
        else
            GoToEventScreen().Forget(this);
    }

    private void InitReady()
    {
        ProgressMask.FillAmount = 1;
        ProgressLabel.Text = Orvane.getLocalizedString("giant_event_main_ready");
    }

    private async Task InitProgress()
    {
        var (shown, now, left) = (BossEvent.GetPreviousProgressPercent(), BossEvent.GetProgressPercent(), BossEvent.GetReadyLevelsLeft());
        var before = shown > now ? 0 : shown;
        if (before < now)
        {
            Fill(before, before, left + 1);
            await SceneChange.Gone.WaitAsync(WhileActive);
            Tween.Value(before, now, ProgressIncreaseDuration, fill => ProgressMaskPink.FillAmount = fill).BindTo(this);
            await Wait.Seconds(ProgressIncreaseDuration, WhileActive);
            ButtonAnimator.PlayButtonIn();
        }

        Fill(now, 0, left);
        Data.Preferences.BossEvent.LastMenuProgress = now;
    }

    private void Fill(float main, float gained, int winsLeft)
    {
        ProgressMask.FillAmount = main;
        ProgressMaskPink.FillAmount = gained;
        ProgressLabel.Text = Orvane.getLocalizedString("giant_event_main_left", $"{winsLeft}");
    }
}
