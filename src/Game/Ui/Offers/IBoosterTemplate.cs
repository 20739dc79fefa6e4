namespace Vantors.Game.Ui.Offers;

/// <summary>Sits on the root of what the booster offer shows, and grants that booster.</summary>
public interface IBoosterTemplate
{
    /// <summary>The name of the offer in analytics.</summary>
    const string ScreenName = "booster_screen";

    void OnVideoSuccess();

    void OnCanceled();

    /// <summary>Only then is there a count for a purchase, and a product.</summary>
    bool CanBePurchased();

    int GetCountForAds() => throw new NotSupportedException();

    int GetCountForPurchase() => throw new NotSupportedException();

    string GetPurchaseId() => throw new NotSupportedException();

    /// <summary>Only then is there a count for the video.</summary>
    bool HasCount();
}
