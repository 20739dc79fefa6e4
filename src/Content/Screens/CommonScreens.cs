using Vantors.Content.Screens.Kit;
using Vantors.Content.Screens.Loading;
using Vantors.Game.Ui;

namespace Vantors.Content.Screens;

/// <summary>The icons, and the screens that belong to no mode or menu.</summary>
internal static class CommonScreens
{
    public static void Register(AssetCatalog catalog)
    {
        Icons.Register(catalog);
        LoadingScreens.Register(catalog);
        OfferButtons.Register(catalog);
        catalog.AddTemplate(RewardedCard.TemplateKey, RewardedCardLook.Build);
    }
}
