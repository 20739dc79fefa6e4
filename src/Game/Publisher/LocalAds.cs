/*
 * Only the rewarded path does work here: ShowRewarded instantiates the template and passes place
 * and callback to the card's Begin. The other members answer false or zero, or do nothing.
 */
using Vantors.Game.Ui;

namespace Vantors.Game.Publisher;

/// <summary>No banner, interstitial or promotion; a rewarded place shows the <see cref="RewardedCard"/>, one at a time.</summary>
public class LocalAds : IAdNetwork
{
    private RewardedCard? _card;

    public float BannerHeight => 0;

    public virtual void SetBannerWanted(bool wanted) { }

    public virtual bool IsInterstitialAvailable(string place, int countdown) => false;

    public virtual bool ShowInterstitial(string place, Action? onClose, int countdown) => false;

    public virtual void PlayPromotion(Action onPrepared, Action onError) { }

    public void StopPromotion() { }

    public void ClickPromotion() { }

    public virtual bool IsRewardedAvailable(string place) => Asset.Exists(RewardedCard.TemplateKey);

    public virtual void ShowRewarded(string place, Action<bool> onClose)
    {
        // A refusal still answers, at once and with false, so the caller is not left waiting. A
        // card that no longer exists does not block the next one, though _card still refers to it.
        if (!IsRewardedAvailable(place) || _card?.Exists == true)
        {
            onClose(false);
            return;
        }

        _card = Asset.Require<Template>(RewardedCard.TemplateKey).Instantiate().Require<RewardedCard>();
        _card.Begin(place, onClose);
    }
}
