/*
 * Builds the object trees for start-up, scene changes and failed saves, and registers them under
 * keys that the controllers themselves hold. Four of the builders begin with the same title
 * picture, which also makes the root a canvas, and three of those add the same progress bar. Each
 * builder ends by adding a controller to the root, wired to the widgets that it is to drive.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.Ui;

namespace Vantors.Content.Screens.Loading;

/// <summary>The boot scene, the two overlays that cover a change of scene, and the notice of a failed save.</summary>
internal static class LoadingScreens
{
    /// <summary>Above every screen and the rewarded card.</summary>
    private const int OverlayOrder = 200;

    private static readonly Artwork Sky = new(new BoxLayer(Color.Hex(0x1668E0), Color.Hex(0xA8E4FF)));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(InitializationController.SceneKey, BuildBoot);
        catalog.AddTemplate(BotInitializationController.SceneKey, BuildBotBoot);
        // The bare key leads to the data asset whose key has the file ending added, so callers
        // need not know the ending.
        catalog.Add(BotConfig.Key, () => Asset.Require<BotConfig>(BotConfig.Key + DataFile.Ending));
        catalog.AddTemplate(SceneLoaderWithProgress.TemplateKey, BuildProgressOverlay);
        catalog.AddTemplate(SceneLoader.TemplateKey, BuildFadingOverlay);
        catalog.AddTemplate(SaveNotice.TemplateKey, BuildSaveNotice);
    }

    private static void BuildBoot(SceneObject root)
    {
        // Order 0 leaves room above: the boot picture is a scene of its own and not an overlay.
        AddTitlePicture(root, sortOrder: 0);
        var support = root.AddButton("Support", "Support", Palette.Plain, Placement.TopRight(210, 84, 28, 28));
        // Without web pages the button is still built and handed over, but switched off.
        support.Object.SetActive(Orvane.HasWebPages);
        var fill = AddProgressBar(root);
        root.Add(new InitializationController { FillImage = fill, SupportButton = support, SupportButtonText = support.Caption });
    }

    private static void BuildBotBoot(SceneObject root)
    {
        AddTitlePicture(root, sortOrder: 0);
        root.Add(new BotInitializationController { FillImage = AddProgressBar(root) });
    }

    private static void BuildProgressOverlay(SceneObject root)
    {
        AddTitlePicture(root, OverlayOrder);
        root.Add(new SceneLoaderWithProgress { ProgressMask = AddProgressBar(root) });
    }

    private static void BuildFadingOverlay(SceneObject root)
    {
        AddTitlePicture(root, OverlayOrder);

        // Aligned to the left, so that the word holds still while dots come and go.
        var label = root.AddText("Loading", "LOADING", Lettering.White(72), Placement.Bottom(400, 90, 110, x: 60)).Aligned(TextAlign.Left);
        // The group sits on the root, so its alpha fades the picture and the word together.
        root.Add(new SceneLoader { FadeCanvasGroup = root.Add<AlphaGroup>(), LoadingLabel = label });
    }

    private static void BuildSaveNotice(SceneObject root)
    {
        // One step above the overlays, 201 against 200, so a failed save can be read even during a
        // change of scene. This canvas does not ask to block the pointer.
        root.Add(new Canvas { SortOrder = OverlayOrder + 1 });
        var look = Panels.Box(Palette.Title, radius: 36, outline: 6);
        var card = root.AddImage("Card", look, Placement.Top(1100, 170, 190), Placement.Top(680, 230, 250)).Object;
        var text = card.AddText("Text", LocalisedString.GetLocalisedString("save_failed"), Lettering.White(38), Placement.Inset(24));
        text.Wraps = true;
        // Starts at alpha 0, so the card is unseen until its alpha is raised.
        root.Add(new SaveNotice { Fade = root.Add(new AlphaGroup { Alpha = 0 }), Text = text });
    }

    private static void AddTitlePicture(SceneObject root, int sortOrder)
    {
        // Blocks the pointer, so nothing beneath the picture can be clicked while it is up.
        root.Add(new Canvas { SortOrder = sortOrder, BlocksPointer = true });
        // Reaches 2 units past the edges, so that no seam shows there.
        root.AddImage("Sky", Sky, Placement.Inset(-2));
        root.AddRays(Placement.Center(2000, 2000, 0, 140), color: Color.Hex(0xE8F8FF, 0.3f));
        root.AddWidget("Skyline", new Skyline(), Placement.Fill);
        var logo = Placement.Center(Logo.Width, Logo.Height, 0, 190);
        root.AddLogo(logo.Scaled(1.12f), logo.Scaled(0.56f));
    }

    private static Image AddProgressBar(SceneObject root)
    {
        var rim = Panels.Box(Color.White, Panels.Round, outline: 6);
        var frame = root.AddImage("Progress", rim, Placement.Bottom(920, 80, 96), Placement.Bottom(600, 72, 110)).Object;
        var fill = frame.AddBar("Bar", Palette.Gold, Placement.Inset(12));
        // Starts empty. The caller passes the returned image to its controller, which would
        // otherwise have no bar to fill.
        fill.FillAmount = 0;
        return fill;
    }
}
