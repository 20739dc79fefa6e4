/*
 * Presents one booster at a time and passes the player's answer to the template that knows how to
 * grant it. Show announces the screen and hands the current offer, if there is one, to ReInit.
 * ReInit replaces the booster's view and chooses the buttons, and can also be called from outside
 * to change the offer. Accept and Decline then go to the template created last.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Offers;

/// <summary>Offers the level's booster, a gun to try or some shields, for a video.</summary>
public sealed class BuyBoosterScreen : OfferScreen
{
    private IBoosterTemplate? _boosterTemplate;

    public required Label BoosterName { get; init; }
    public required SceneObject BoosterTemplateParent { get; init; }
    public required SimpleRewardedButtonHandler AdsButton { get; init; }

    /// <summary>Stands in for <see cref="AdsButton"/> when the video gives several.</summary>
    public required SimpleRewardedButtonHandler AdsWithNumbersButton { get; init; }

    public required Label AdsCounterText { get; init; }

    public static string GetBoosterName(BoosterDescription booster) => LocalisedString.GetLocalisedString(booster.Name);

    public override UIScreens GetScreenType() => UIScreens.BuyBoosterScreen;

    public override async Task Show()
    {
        await base.Show();
        EventBus.Dispatch(new BoosterScreenShownEvent());
        // Without a current offer the view stays unfilled until someone calls ReInit.
        if (LevelServices.BoosterManager.CurrentBoosterOffer is { } booster)
            ReInit(booster);
    }

    /// <summary>Offers this booster in place of any other.</summary>
    public void ReInit(BoosterDescription booster)
    {
        if (booster.Type == BoosterType.Shield)
            LevelServices.BoosterManager.NoteShieldOffer();

        // The setting frees guns only; shields still cost a video.
        var isFree = RemoteConfigWrapper.FreeTryGun && booster.Type == BoosterType.Weapon;
        BoosterName.Text = GetBoosterName(booster);
        // The earlier view has to go first, or two boosters would lie on top of each other.
        BoosterTemplateParent.RemoveChildren();
        var look = booster.BuyMenuTemplate ?? throw new InvalidOperationException($"The booster {booster.Type} has no template.");
        _boosterTemplate = look.Instantiate(BoosterTemplateParent).Require<IBoosterTemplate>();
        SetupBoosterButton(booster.Type, _boosterTemplate, isFree);
        SetupContinueButton(isFree, RemoteConfigWrapper.DelayContinueBoosters);
    }

    protected override bool ShouldHideOrvaneBanner() => true;

    /// <summary>
    /// Before ReInit has run there is no template, and the answer has no effect.
    /// </summary>
    protected override void Accept() => _boosterTemplate?.OnVideoSuccess();

    protected override void Decline() => _boosterTemplate?.OnCanceled();

    private void SetupBoosterButton(BoosterType type, IBoosterTemplate template, bool isFree)
    {
        var place = type == BoosterType.Shield ? OrvaneApp.AD_VIDEO_MAINMENU_BOOSTER_SHIELD : OrvaneApp.AD_VIDEO_MAINMENU_BOOSTER_WEAPON;
        LogAnalytics.SlotOnScreen(place);

        var hasCount = template.HasCount();
        // At most one of the two video buttons shows, and neither when the booster is free.
        AdsButton.Object.SetActive(!isFree && !hasCount);
        AdsWithNumbersButton.Object.SetActive(!isFree && hasCount);
        // The count may be asked for only after HasCount says yes, because the interface's default
        // throws. A count of 3 reads "+3".
        if (hasCount)
            AdsCounterText.Text = $"+{template.GetCountForAds()}";

        OfferForVideo(hasCount ? AdsWithNumbersButton : AdsButton, place);
    }
}
