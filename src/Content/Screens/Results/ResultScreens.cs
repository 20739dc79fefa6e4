/*
 * Registers the builders of the win, lose and gears tutorial screens in the asset catalog, each
 * under its own key.
 */
namespace Vantors.Content.Screens.Results;

/// <summary>The screens that follow a level.</summary>
internal static class ResultScreens
{
    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Screens/WinScreen", WinScreenLook.Build);
        catalog.AddTemplate("Screens/LoseScreen", LoseScreenLook.Build);
        catalog.AddTemplate("Screens/GearsTutorialScreen", ShopLook.BuildGearsTutorial);
    }
}
