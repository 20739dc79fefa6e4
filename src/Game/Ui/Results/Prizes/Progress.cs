/*
 * Moves the win screen's bar by one step and, when that fills it, runs the offer of the skin. Init
 * picks the behaviour, Advance animates the bar, and then either Finish ends the matter or
 * OfferReward opens the panel. An answer arrives through OnVideoWatched or SkipReward; TryDecide
 * lets just the first one through, and Leave closes the panel and raises Finished. StepUnseen
 * saves a step without any of the display.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Ui.Results.Prizes;

/// <summary>Fills the outfit or helicopter bar by one step, and offers the skin when the bar is full.</summary>
public sealed class Progress : Behaviour
{
    public const string EquippedTrigger = "Checkpoint";

    private const float DelayBeforeProgress = 0.5f;
    private const float RewardProgressTime = 0.25f;
    private const float DelayAfterProgress = 0.3f;
    private const float NoThanksDelayInSeconds = 2;
    private const float DelayAfterGrant = 1;
    private const float TextScaleDuration = 0.15f;
    private const float TextScaleValue = 1.2f;

    private WinScreen _parentScreen = null!;
    private IProgressRewardBehaviour _screenBehaviour = null!;
    /// <summary>
    /// Kept so that TryDecide can cancel it; otherwise an early answer would be followed by a
    /// refusal button. It stays null for a free skin.
    /// </summary>
    private Tween? _noThanksDelayedCall;
    /// <summary>
    /// Set by the first answer and not reset, so one instance serves one offer.
    /// </summary>
    private bool _isDecided;

    public event Action? Finished;

    public required ProgressBar OutfitBar { get; init; }
    public required ProgressBar HelicopterBar { get; init; }

    /// <summary>The animator of the panel that holds the offer.</summary>
    public required Animator RewardPanel { get; init; }

    public required Label RewardTitleText { get; init; }
    public required SceneObject DummyHolder { get; init; }
    public required SceneObject StarsEffect { get; init; }
    public required SimpleRewardedButtonHandler GetButton { get; init; }
    public required Button GetFreeButton { get; init; }
    public required ButtonNoThanks NoThanksButton { get; init; }
    public required Animator Equipped { get; init; }

    /// <summary>Takes the step of a win whose player has left. The last one waits for the next win, as the offer comes with it.</summary>
    public static void StepUnseen()
    {
        var behaviour = ChooseBehaviour();
        // With 5 steps, a stored 3 becomes 4, but a stored 4 stays, so that the next win shown on
        // screen fills the bar and brings the offer.
        var step = behaviour.GetRewardProgressStep() + 1;
        if (behaviour.HasReward() && step < behaviour.GetMaxProgressSteps())
            behaviour.SetRewardProgressStep(step, reward: false);
    }

    public void Init(WinScreen screen)
    {
        // Cleared before the early return below, so the mark goes even when no skin is left.
        Var.OwesProgressStep = false;
        _parentScreen = screen;
        // Chosen once and kept, as the answer changes the saved values that the choice depends on.
        _screenBehaviour = ChooseBehaviour();
        if (!_screenBehaviour.HasReward())
        {
            Finish();
            return;
        }

        HelicopterProgressBehaviour.NoteMissedTurns();
        Advance(_screenBehaviour is HelicopterProgressBehaviour ? HelicopterBar : OutfitBar).Forget(this);
    }

    public void SkipReward()
    {
        // The button and the back key both lead here, so a second press has to be turned away.
        if (!TryDecide())
            return;

        _screenBehaviour.SkipReward();
        Leave();
    }

    private static IProgressRewardBehaviour ChooseBehaviour() =>
        HelicopterProgressBehaviour.IsHelicopter() ? new HelicopterProgressBehaviour() : new NormalProgressBehaviour();

    private async Task Advance(ProgressBar bar)
    {
        // A step count of zero or less from the settings is treated as 1, which keeps the
        // divisions below valid. With 5 steps, a stored 3 fills from 0.6 to 0.8, and a stored 4
        // fills from 0.8 to 1 and completes.
        var (step, steps) = (_screenBehaviour.GetRewardProgressStep(), Math.Max(1, _screenBehaviour.GetMaxProgressSteps()));
        var completes = step + 1 >= steps;

        // Saved before anything moves, so that leaving early keeps the step. The last one is taken with the answer to the offer.
        if (!completes)
            _screenBehaviour.SetRewardProgressStep(step + 1, reward: false);
        bar.Animator.Object.SetActive(true);
        // The stored step can exceed the count if the setting was lowered: 6 of 5 would start at
        // 1.2, so the start is held at 1.
        await Fill(bar, MathF.Min(1, (float)step / steps), completes ? 1 : (step + 1f) / steps);
        await bar.Animator.Disappear(Alive);
        bar.Animator.Object.SetActive(false);
        if (completes)
            await OfferReward();
        else
            Finish();
    }

    private async Task Fill(ProgressBar bar, float from, float to)
    {
        bar.Show(from);
        await Wait.Seconds(DelayBeforeProgress, Alive, Clock.Unscaled);
        AudioManager.Play(Sounds.EnergyFlightAndCounter);
        Tween.Scale(bar.Label.Object, TextScaleValue, TextScaleDuration).SetClock(Clock.Unscaled);
        var filling = Tween.Value(from, to, RewardProgressTime, bar.Show).SetEase(Ease.Linear).SetClock(Clock.Unscaled).BindTo(this);
        // Waits for the tween itself, and the next line then writes the exact end value, whatever
        // the last update showed.
        await Wait.Until(() => !filling.IsActive, Alive);
        bar.Show(to);
        Tween.Scale(bar.Label.Object, 1, TextScaleDuration).SetClock(Clock.Unscaled);
        await Wait.Seconds(DelayAfterProgress, Alive, Clock.Unscaled);
    }

    private async Task OfferReward()
    {
        RewardPanel.Object.SetActive(true);
        RewardTitleText.Text = LocalisedString.GetLocalisedString(_screenBehaviour.GetProgressTitleId());
        // Not awaited, so the buttons appear without waiting for the model to load.
        ShowPreview().Forget(this);
        ShowButtons();
        AudioManager.Play(Sounds.OutfitUnlock);
        LogAnalytics.SlotOnScreen(_screenBehaviour.AdPlace);
        LevelProgressScreen.HideProgress();
        // The buttons already work during this wait, so the answer may come before the panel has
        // settled.
        await RewardPanel.Reaches(PopUpStates.Idle, WhileActive);
        StarsEffect.SetActive(true);
    }

    /// <summary>A task of its own: a preview that fails leaves the offer standing.</summary>
    private async Task ShowPreview() => await _screenBehaviour.ShowReward(DummyHolder);

    private void ShowButtons()
    {
        GetFreeButton.Object.SetActive(_screenBehaviour.IsFree);
        // A click on the free button counts as a watched video, so both kinds of offer share one
        // path to the grant.
        GetFreeButton.Clicked += () => OnVideoWatched(success: true);
        GetButton.Object.SetActive(!_screenBehaviour.IsFree);
        GetButton.Init(_screenBehaviour.AdPlace);
        GetButton.VideoWatched += OnVideoWatched;
        // Only an offer that costs a video gets a way to decline, and only after a pause.
        if (!_screenBehaviour.IsFree)
            _noThanksDelayedCall = this.After(NoThanksDelayInSeconds, ShowNoThanks);
    }

    private void ShowNoThanks()
    {
        // The back key starts to decline together with the button, so it cannot skip the offer
        // before the button is visible.
        _parentScreen.OnBackButtonPressed += SkipReward;
        NoThanksButton.Object.SetActive(true);
        NoThanksButton.SetSmall();
        NoThanksButton.Text = LocalisedString.GetLocalisedString("winscreen_newoutfit_no");
        NoThanksButton.Button.Clicked += SkipReward;
    }

    private void OnVideoWatched(bool success)
    {
        // Success is tested first: a failed video must not reach TryDecide, which would close the
        // offer for good.
        if (!success || !TryDecide())
            return;

        AudioManager.Play(Sounds.OutfitChanged);
        _screenBehaviour.GiveReward();
        Equipped.Object.SetActive(true);
        Equipped.SetTrigger(EquippedTrigger);
        // The skin is already given; the pause only leaves time to see the equipped label.
        this.After(DelayAfterGrant, Leave);
    }

    /// <summary>The offer is taken or declined once: this withdraws every way to do either.</summary>
    private bool TryDecide()
    {
        if (_isDecided)
            return false;

        _isDecided = true;
        // Takes the last step, which Advance left unsaved, for a refusal as well as a grant.
        // Either way the next win starts on a new bar.
        _screenBehaviour.SetRewardProgressStep(_screenBehaviour.GetMaxProgressSteps(), reward: true);
        // Does nothing if ShowNoThanks has not run yet, as removing an absent handler has no
        // effect.
        _parentScreen.OnBackButtonPressed -= SkipReward;
        _noThanksDelayedCall?.Kill();
        NoThanksButton.Object.SetActive(false);
        GetButton.Object.SetActive(false);
        GetFreeButton.Object.SetActive(false);
        return true;
    }

    /// <summary>The panel disappears during the pause before what comes next.</summary>
    private void Leave()
    {
        RewardPanel.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN);
        Finish();
    }

    private void Finish() => Finished?.Invoke();
}
