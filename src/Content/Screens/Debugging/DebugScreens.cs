/*
 * Registers the debug tools' templates and builds the larger of them: the overlay, two kinds of
 * menu, a scrolling page and the camera browser. The catalog gets one config that holds a builder
 * for each piece, with the rows coming from DebugRows. Both menus start from AddFrame, which
 * supplies the canvas, background, header and Close button, and leave an empty area for pages to
 * be put in. The menus sort one step above the overlay and the browser. TabsLayout keeps refitting
 * the tabs while its menu is open.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Game.Debugging;
using Vantors.Game.Debugging.Filming;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Debugging.Overlay;
using Vantors.Game.Debugging.Rows;

namespace Vantors.Content.Screens.Debugging;

/// <summary>The debug tools' overlay, menus and browser of cameras.</summary>
internal static class DebugScreens
{
    /// <summary>Over the game's screens and cards, and beneath the loading overlays.</summary>
    private const int SortOrder = 150;

    /// <summary>
    /// Shared by the header, the wide window's tab strip and the top inset of the pages, which have
    /// to agree or the pages slide under the header.
    /// </summary>
    private const float HeaderHeight = 120;

    public static void Register(AssetCatalog catalog)
    {
        // An empty builder is enough here, as the template only has to exist under this key and
        // leave its root bare.
        catalog.AddTemplate(LevelJumps.EmptyScene, _ => { });
        // Given as a factory, so the config and its templates are made when the catalog calls it
        // and not during registration.
        catalog.Add(DebugItemsConfig.Key, () => new DebugItemsConfig
        {
            OverlayTemplate = new("DebugOverlay", BuildOverlay),
            MainTemplate = new("PageMenu", BuildPageMenu),
            TabMenuTemplate = new("TabMenu", BuildTabMenu),
            MotionCamerasTemplate = new("MotionCameras", BuildCameraBrowser),
            PageTemplate = new("Page", BuildPage),
            LabelTemplate = new("Label", DebugRows.BuildLabel),
            ButtonTemplate = new("Button", DebugRows.BuildButton),
            CheckboxTemplate = new("Checkbox", DebugRows.BuildCheckbox),
            InputTemplate = new("Input", DebugRows.BuildInput),
            DropdownTemplate = new("Dropdown", DebugRows.BuildDropdown),
        });
    }

    private static void BuildOverlay(SceneObject root)
    {
        root.Add(new Canvas { SortOrder = SortOrder });
        // Starts with no height and switched off, so it stays unseen until both are changed
        // through DebugBannerImage.
        var banner = root.AddImage("Banner", Panels.Box(Palette.Rare.WithAlpha(0.7f)), Placement.BottomStrip(0));
        banner.Object.SetActive(false);
        root.Add(new FpsCounterUi { FpsLabel = AddReadout("Fps", 0) });
        root.Add(new DebugFunctionality
        {
            DifficultyText = AddReadout("Difficulty", 1),
            ChunkNameText = AddReadout("Chunk", 2),
            DebugBannerImage = banner,
            MotionCamerasButton = root.AddIconButton("Motion Cameras", Icons.Video, Palette.Rare, Placement.Right(104, 110, 20)),
        });

        // Lines stack upward from the bottom left: 0, 1 and 2 sit at 72, 120 and 168. A new
        // readout needs a line number of its own.
        Label AddReadout(string name, int line) =>
            root.AddText(name, "", Lettering.White(38) with { Tracking = 0.07f }, Placement.BottomLeft(680, 48, 20, 72 + 48 * line))
                .Aligned(TextAlign.Left);
    }

    private static void BuildPageMenu(SceneObject root)
    {
        // Comes first, so that the sheet lies behind whatever is added later. The title's inset of
        // 130 clears the buttons at both ends, which reach 20 + 88 = 108 inward.
        var (header, close) = AddFrame(root);
        root.Add(new DDMMain
        {
            Header = header.AddText("Title", "", Lettering.White(60), Placement.Inset(130, 0, 130, 0)),
            BackButton = header.AddIconButton("Back", Icons.ArrowLeft, Palette.Plain, Placement.Left(88, 92, 20)),
            CloseButton = close,
            PagesParent = root.AddArea("Pages", Placement.Inset(0, HeaderHeight, 0, 0)),
        });
    }

    private static void BuildTabMenu(SceneObject root)
    {
        // Holds three of the grid's rows, 3 * 72 = 216, which is nine tabs at three to a row. A
        // tenth would need a fourth row and more height here.
        const float TallTabsHeight = 226;

        var (header, close) = AddFrame(root);
        // A wide window puts the tabs over the header itself; a tall one gives them a strip of
        // their own beneath it, and the pages start lower to match.
        var tabs = root.AddArea("Tabs", Placement.TopStrip(HeaderHeight), Placement.TopStrip(TallTabsHeight, HeaderHeight + 6));
        tabs.Add<TabsLayout>();
        root.Add(new DebugMenu
        {
            VersionText = header.AddText("Version", "", Lettering.White(34), Placement.Left(130, 60, 16), Placement.Left(560, 60, 30))
                .Aligned(TextAlign.Left),
            CloseButton = close,
            TabsParent = tabs,
            TabTemplate = new("Tab", DebugRows.BuildTab),
            PagesParent = root.AddArea(
                "Pages", Placement.Inset(0, HeaderHeight, 0, 0), Placement.Inset(0, HeaderHeight + TallTabsHeight, 0, 0)),
        });
    }

    /// <summary>
    /// Makes the root a canvas that blocks the pointer, so clicks on a menu do not reach what is
    /// behind it. The header is returned for the caller's own title and buttons.
    /// </summary>
    private static (SceneObject Header, Button Close) AddFrame(SceneObject root)
    {
        root.Add(new Canvas { SortOrder = SortOrder + 1, BlocksPointer = true });
        root.AddImage("Sheet", Panels.Box(Palette.Mist.Lit(0.5f)), Placement.Fill);
        var header = root.AddImage("Header", Panels.Box(Palette.Navy), Placement.TopStrip(HeaderHeight)).Object;
        return (header, header.AddIconButton("Close", Icons.Close, Palette.Title, Placement.Right(88, 92, 20)));
    }

    private static void BuildPage(SceneObject root)
    {
        // The scroll area has to exist before its thumb, which is tied to it on construction.
        var scroll = root.Place(Placement.Fill).AddWidget("Scroll", new ScrollArea(), Placement.Fill);
        root.AddWidget("Thumb", new ScrollThumb(scroll, Palette.Slate), Placement.Inset(0, 14, 8, 14));
        root.Add(new DDMPage { Scroll = scroll });
    }

    private static void BuildCameraBrowser(SceneObject root)
    {
        root.Add(new Canvas { SortOrder = SortOrder });
        var card = root.AddCard("Card", Placement.Right(380, 560, 30, y: -120));
        // The 140 left free at the bottom holds the two arrow buttons, which reach up to 36 + 92 =
        // 128.
        var list = card.AddColumn("List", 10, Placement.Inset(24, 40, 24, 140));
        root.Add(new MotionCamerasUI
        {
            CloseButton = card.AddCloseButton(),
            PreviousCameraButton = card.AddIconButton("Previous", Icons.ArrowLeft, Palette.Plain, Placement.Bottom(150, 92, 36, -86)),
            NextCameraButton = card.AddIconButton("Next", Icons.ArrowRight, Palette.Plain, Placement.Bottom(150, 92, 36, 86)),
            ListContent = list,
            ListItemPrototype = new("Camera", BuildCameraItem),
        });
    }

    private static void BuildCameraItem(SceneObject root)
    {
        root.Add(new Image { Artwork = Panels.Box(Color.White, 16, outline: 3) }).Place(Placement.Center(320, 64));
        root.AddText("Text", "", Lettering.White(38), Placement.Inset(10, 0, 10, 0));
        root.Add(new Button { GreysOut = false });
    }

    /// <summary>One row in a wide window's header, and rows of three below a tall one's.</summary>
    private sealed class TabsLayout : Behaviour
    {
        private GridLayout _grid = null!;

        protected override void OnCreate() => _grid = Object.Add(new GridLayout { Pitch = Vector2.One });

        protected override void OnUpdate()
        {
            // Counts an empty strip as one tab, so that Columns is never zero and the division
            // below has a divisor.
            var count = Math.Max(1, Object.Children.Count);
            _grid.Columns = Canvas.IsWide ? count : 3;
            // In a wide window the tabs share what is left after 280 for the header's ends, up to
            // 222 each. With an extent of 1280, four tabs would get 250 and are held to 222, while
            // eight get 125.
            _grid.Pitch = Canvas.IsWide ? new(MathF.Min(222, (Canvas.Extent.X - 280) / count), HeaderHeight) : new(217, 72);
        }
    }
}
