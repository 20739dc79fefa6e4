using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Bosses;

/// <summary>Why the boss event's popup is shown.</summary>
public enum BossEventPopupState
{
    Progress = 0,
    Ready = 1,
}

/// <summary>Explains the boss event while wins are lacking, and offers its fight once they are not.</summary>
public sealed class BossEventPopup : PopupScreen
{
    public required Button ButtonClose { get; init; }
    public required Animator ButtonCloseAnimator { get; init; }
    public required Button ContinueButton { get; init; }

    /// <summary>Shows what the fight pays, in the place of its button.</summary>
    public required SceneObject Prizes { get; init; }

    public required Label NameLabel { get; init; }
    public required Label ProgressLabel { get; init; }
    public required Label DescriptionLabel { get; init; }
    public required Image Icon { get; init; }
    public required Image ProgressMask { get; init; }

    private static BossEventConfigWrapper BossEvent => LevelServices.BossEventConfigWrapper;

    public override UIScreens GetScreenType() => UIScreens.BossEventPopup;

    public void Init(BossEventPopupState state)
    {
        GlobalSettings.EventPopupShown = true;
        var (bosses, id) = (Data.Configs.EventTypeBossConfig, BossEventConfigWrapper.GetBossId());
        Icon.SetArtwork(bosses.GetOffer(id));
        NameLabel.Text = Orvane.getLocalizedString(bosses.GetTitle(id));
        ContinueButton.Object.SetActive(state == BossEventPopupState.Ready);
        Prizes.SetActive(state == BossEventPopupState.Progress);
        if (state == BossEventPopupState.Ready)
            OfferFight();
        else
            ExplainRules();
    }

    public override void Close()
    {
        if (TrySettle())
            base.Close();
    }

    protected override void OnCreate()
    {
        ButtonClose.Clicked += Close;
        ContinueButton.Clicked += OnFightClicked;
    }

    private void ExplainRules()
    {
        ProgressMask.FillAmount = BossEvent.GetProgressPercent();
        ProgressLabel.Text = Orvane.getLocalizedString("giant_event_window_left", $"{BossEvent.GetReadyLevelsLeft()}");
        DescriptionLabel.Text = Orvane.getLocalizedString("giant_event_window_rules", $"{Data.Configs.BossEventConfig.GetReadyProgress()}");
    }

    private void OfferFight()
    {
        BossEvent.ShowOffer();
        ProgressMask.FillAmount = 1;
        ProgressLabel.Text = Orvane.getLocalizedString("giant_event_window_ready");
        DescriptionLabel.Text = Orvane.getLocalizedString("giant_event_window_tobattle");
        RevealLater(ButtonClose, ButtonCloseAnimator, RemoteConfigWrapper.BossSecondsBeforeCloseButton);
    }

    private void OnFightClicked()
    {
        if (TrySettle())
            EventPlay.GoToBattle();
    }
}
