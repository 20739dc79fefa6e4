/*
 * Builds interface sheets by hand, so that panels, icons and buttons can be seen without playing
 * to the point where they appear. Register gives the catalog a builder for each sheet, then lets
 * ResultSamples add its own. The builders fill the root they receive and keep no state, apart from
 * one barrel mesh built once. The keys begin with Folder, the prefix by which ScreenStage.Takes
 * recognises them.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Modelling;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;

namespace Vantors.Workbench.Showing;

/// <summary>Sheets that show the screens' style kit, and screens in states that only a level would bring about.</summary>
internal static class ScreenSamples
{
    public const string Folder = "Samples/";

    private static readonly Mesh Barrel = Mesh.Build(kit =>
    {
        kit.Rod(new(0, 0, 0), new(0, 1.1f, 0), 0.42f, Paint.Gloss(0xF0302E));
        // The band's radius is 0.02 larger than the barrel's, so it lies outside the red surface
        // and is not hidden by it.
        kit.Rod(new(0, 0.42f, 0), new(0, 0.68f, 0), 0.44f, Paint.Gloss(0xFFC531));
    });

    public static void Register(AssetCatalog catalog)
    {
        // This builder also needs the catalog, hence the lambda. KeysOf runs inside it, so the
        // sheet lists the artwork registered by the time it is built.
        catalog.AddTemplate(Folder + "Icons", root => BuildIcons(root, catalog));
        catalog.AddTemplate(Folder + "Reward", BuildReward);
        catalog.AddTemplate(Folder + "Popup", BuildPopup);
        ResultSamples.Register(catalog);
    }

    private static void BuildIcons(SceneObject root, AssetCatalog catalog)
    {
        root.Place(Placement.Fill).AddImage("Ground", Panels.Box(Palette.Plain.Lit(0.2f)), Placement.Fill);
        var grid = root.AddArea("Grid", Placement.TopStrip(0)).Add(new GridLayout { Pitch = new(160, 180), Columns = 14 }).Object;
        foreach (var key in catalog.KeysOf<Artwork>())
        {
            var icon = grid.AddImage(key, Asset.Require<Artwork>(key), Placement.Center(120, 120)).Object;
            // The name fits the 160 column pitch, and its negative offset drops it below the icon,
            // into the 60 units that a row pitch of 180 leaves beside 120 of icon.
            icon.AddText("Name", AssetKey.NameOf(key), Lettering.Dark(30), Placement.Bottom(156, 36, -40));
        }
    }

    private static void BuildReward(SceneObject root)
    {
        root.Place(Placement.Fill).AddDim();
        // Added before the chest and, in the first placement, centred on the same point, so the
        // rays spread from behind it.
        root.AddRays(Placement.Center(1500, 1500, -480, -60), Placement.Center(1100, 1100, 0, 240));
        root.AddConfetti();
        root.AddRibbon("Title", "WELL DONE!", Palette.Title, Placement.Top(900, 160, 56), Placement.Top(520, 130, 130));
        root.AddCounter("Coins", Icons.Coin, Placement.TopRight(230, 62, 36, 36)).Text = "12 830";
        root.AddImage("Chest", Icons.OpenChest, Placement.Center(560, 560, -480, -60), Placement.Center(240, 240, 0, 230));

        var card = root.AddCard("Card", Placement.Center(800, 620, 420, 20), Placement.Center(800, 620, 0, -150).Scaled(0.8f));
        card.AddText("Amount", "<sprite name=coin> +350", Lettering.Gold(130), Placement.TopStrip(150, 36, 40));
        var tile = card.AddImage("Tile", Panels.Tile(Palette.Rare), Placement.Inset(40, 210, 40, 52)).Object;
        tile.AddRays(Placement.Center(350, 350), color: Color.White.WithAlpha(0.3f));
        tile.AddModel("Model", Placement.Inset(20, 24, 20, 90)).Stage.AddMesh(Barrel, Material.Figure);
        tile.AddTag("Tag", "NEW", Palette.Title, Placement.TopLeft(130, 56, 20, 20));
        tile.AddBar("Bar", Palette.Gold, Placement.BottomStrip(42, 28, 40)).FillAmount = 0.8f;

        // The buttons and the gap fill the row exactly: 490 + 36 + 274 = 800. A wider button needs
        // a wider row.
        var row = root.AddRow("Buttons", 36, Placement.Center(800, 150, 420, -420), Placement.Bottom(800, 150, 70).Scaled(0.8f));
        row.AddButton("Claim", Icons.Video, "CLAIM ×3", Palette.Reward, Placement.Center(490, 150));
        row.AddButton("Next", "NEXT", Palette.Plain, Placement.Center(274, 150));
    }

    private static void BuildPopup(SceneObject root)
    {
        var card = root.AddPopup("SETTINGS", height: 980).Card;
        var line = card.AddImage("Sound", Panels.Well, Placement.TopStrip(116, 96, 32)).Object;
        line.AddImage("Icon", Icons.Sound, Placement.Left(72, 72, 24));
        line.AddText("Name", "Sound", Lettering.Dark(50), Placement.Inset(116, 0, 220, 0)).Aligned(TextAlign.Left);
        line.AddSwitch("Switch", Placement.Right(180, 76, 22));

        // The insets keep the grid clear of its neighbours: the sound line ends 96 + 116 = 212
        // from the top, within 230, and the buttons reach 52 + 130 = 182 from the bottom, within
        // 210.
        var cells = card.AddGrid("Grid", new Vector2(190), Placement.Inset(16, 230, 16, 210)).Content.Object;
        foreach (var color in (Color[])[Palette.Plain, Palette.Rare, Palette.Best, Palette.Slate])
        {
            foreach (var icon in (Artwork[])[Icons.Head, Icons.Gun, Icons.Helicopter])
                cells.AddImage("Cell", Panels.Tile(color), Placement.Center(168, 168)).Object.AddImage("Icon", icon, Placement.Inset(24));
        }

        card.AddIconButton("Home", Icons.Home, Palette.Best, Placement.BottomLeft(130, 130, 40, 52)).Content.AddMark();
        card.AddButton("Buy", "<sprite index=0> 120", Palette.Reward, Placement.BottomRight(390, 130, 40, 52)).Interactable = false;
    }
}
