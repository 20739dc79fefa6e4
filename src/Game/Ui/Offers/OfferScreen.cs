using Vantors.Engine.Animation;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Offers;

/// <summary>An offer before a level. The way to decline it appears only after a moment, and the first answer is final.</summary>
public abstract class OfferScreen : BaseScreen
{
    private Tween? _noThanksSequence;

    public required ButtonNoThanks NoThanksButton { get; init; }

    /// <summary>Takes the offer without a video.</summary>
    public required Button FreeButton { get; init; }

    public override BackKeyRank? BackRank => BackKeyRank.Dialog;

    public override void Close()
    {
        TrySettle();
        _noThanksSequence?.Kill();
        base.Close();
    }

    protected abstract void Accept();

    protected abstract void Decline();

    protected override void OnCreate()
    {
        FreeButton.Clicked += () => Answer(Take);
        NoThanksButton.Button.Clicked += () => Answer(Decline);
    }

    protected sealed override void OnBack()
    {
        if (CloseOnBack)
            Answer(Decline);
    }

    protected void OfferForVideo(SimpleRewardedButtonHandler button, string place)
    {
        button.Init(place);
        button.VideoWatched -= OnVideoWatched;
        button.VideoWatched += OnVideoWatched;
    }

    /// <summary>What is free cannot be declined; anything else can, by button or back key, after the delay.</summary>
    protected void SetupContinueButton(bool isFree, float delaySeconds)
    {
        _noThanksSequence?.Kill();
        CloseOnBack = false;
        FreeButton.Object.SetActive(isFree);
        NoThanksButton.Object.SetActive(false);
        if (isFree)
            return;

        NoThanksButton.SetTextToNoThanks();
        NoThanksButton.SetSmall();
        _noThanksSequence = this.After(delaySeconds, ShowNoThanks);
    }

    private void ShowNoThanks()
    {
        CloseOnBack = true;
        NoThanksButton.Object.SetActive(true);
        NoThanksButton.Button.Object.Get<Animator>()?.PlayButtonIn();
    }

    private void OnVideoWatched(bool success)
    {
        if (success)
            Answer(Take);
    }

    /// <summary>The way to decline has come while the video was playing, and would be read on the way out.</summary>
    private void Take()
    {
        NoThanksButton.Object.SetActive(false);
        Accept();
    }

    private void Answer(Action answer)
    {
        if (!TrySettle())
            return;

        answer();
        Close();
    }
}
