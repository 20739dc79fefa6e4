/*
 * Registers the map's screens and builds the panel they share. AddPanel lays the viewport, title,
 * banners and tap area into a panel, puts the clouds beside it, and hands the parts to a
 * MapGpsScreen. One screen uses that panel as it is, and the other adds buttons for zooming and
 * closing. Children added later lie over earlier ones, so the order of the calls is also the order
 * of the layers.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Map;

namespace Vantors.Content.Screens.Map;

/// <summary>The map's panel, which fills the window, and the two screens that are made of it.</summary>
internal static class MapScreens
{
    private const int PuffsInBank = 9;

    /// <summary>Sets the title off from whatever passes beneath it.</summary>
    private static readonly Artwork Shade = new(new BoxLayer(Palette.Navy.WithAlpha(0.55f), Palette.Navy.WithAlpha(0)));

    public static void Register(AssetCatalog catalog)
    {
        MapTemplates.Register(catalog);
        catalog.AddTemplate("Screens/Map", root => root.Add(new MapMainMenuScreen { MapGps = AddPanel(root.Place(Placement.Fill)) }));
        catalog.AddTemplate("Screens/MapHome", BuildHome);
    }

    public static MapGpsScreen AddPanel(SceneObject screen)
    {
        var panel = screen.AddWidget("Map", new Widget { BlocksPointer = true }, Placement.Fill).Object;
        // Where two placements are given, the first is for a wide window and the second for a tall
        // one.
        var viewport = panel.AddArea("Viewport", Placement.Inset(30, 90, 30, 10), Placement.Inset(0, 150, 0, 150));
        panel.AddImage("Shade", Shade, Placement.TopStrip(220, -4, -4));
        var world = panel.AddRibbon("World", "", Palette.Title, Placement.TopLeft(340, 100, 76, 26));
        var confetti = panel.AddConfetti().Hidden();
        // The initialiser runs from top to bottom, and the helpers called in it add children as
        // they go. The tap area therefore ends up above the banners.
        return panel.Add(new MapGpsScreen
        {
            Animator = panel.Animate(MapMotions.Panel),
            Viewport = viewport.Require<Widget>(),
            MapParent = viewport,
            MapTemplates = MapTemplates.Links,
            LoadingAnimator = AddClouds(screen),
            WorldText = world,
            ConfettiParticles = confetti.Object,
            MapText = AddBanners(panel),
            TapToContinueButton = AddTapArea(panel),
        });
    }

    /// <summary>
    /// The buttons go on the panel itself, after its own children, so they lie above the tap area.
    /// The screen shares the panel's animator.
    /// </summary>
    private static void BuildHome(SceneObject root)
    {
        var map = AddPanel(root.Place(Placement.Fill));
        root.Add(new MapHomeScreen
        {
            Map = map,
            Animator = map.Animator,
            ZoomButton = map.Object.AddIconButton("Zoom", Icons.Magnifier, Palette.Reward, Placement.BottomRight(124, 132, 24, 24)),
            CloseButton = map.Object.AddIconButton("Close", Icons.Close, Palette.Title, Placement.TopRight(100, 108, 24, 26)),
        });
    }

    /// <summary>They lie beside the panel, so that they cover the screen while it fades from one map to the next.</summary>
    private static Animator AddClouds(SceneObject screen)
    {
        var clouds = screen.AddArea("Clouds", Placement.Fill);
        // MapMotions.Clouds moves the banks by these names. The side of -1 or 1 mirrors every
        // position.
        foreach (var (name, side) in (ReadOnlySpan<(string, int)>)[("Left", -1), ("Right", 1)])
        {
            var bank = clouds.AddArea(name, Placement.Fill);
            // Its inner edge is 1420 - 1200 = 220 from the middle, so the two hazes leave a gap of
            // 440 for the puffs to close.
            bank.AddImage("Haze", Panels.Box(Palette.Mist), Placement.Center(2400, 3000, side * 1420));
            for (var i = 0; i < PuffsInBank; i++)
            {
                // Puffs alternate between two distances from the middle and step down by 200, from
                // 880 to -720. The last term sets the banks 100 apart in height, so their puffs do
                // not line up: for i = 1 they lie at (-380, 630) and (380, 730).
                var (x, y) = (side * (i % 2 == 0 ? 120 : 380), 880 - i * 200 + side * 50);
                bank.AddImage("Puff", Icons.Cloud, Placement.Center(1200, 1200, x, y));
            }
        }

        return clouds.Animate(MapMotions.Clouds);
    }

    /// <summary>
    /// The three ribbons fill the same area and share one animator, so they are meant to be shown
    /// one at a time.
    /// </summary>
    private static MapText AddBanners(SceneObject panel)
    {
        var banners = panel.AddArea("Banners", Placement.Center(1100, 170), Placement.Center(570, 116));
        return banners.Add(new MapText
        {
            MapUnlocked = Add("map_unlocked", Palette.Rare),
            DistrictCompleted = Add("map_district_completed", Palette.Reward),
            WorldCompleted = Add("map_world_completed", Palette.Best),
            Animator = banners.Animate(MapMotions.Banner),
        });

        // The key serves as both the object's name and the text's key. AddRibbon returns the text,
        // so its parent is what stands for the whole banner.
        SceneObject Add(string key, Color color) => banners.AddRibbon(key, "", color, Placement.Fill).Localised(key).Object.Parent!;
    }

    private static Button AddTapArea(SceneObject panel)
    {
        var area = panel.AddArea("Tap", Placement.Fill).MakeButton().Hidden();
        // The button covers the whole panel, so it does not react to a press itself. The pulsing
        // pill draws the eye instead.
        area.Reacts = false;
        var pill = area.Object.AddImage("Pill", Panels.Pill, Placement.Bottom(640, 92, 30)).Object;
        pill.AddText("Text", "", Lettering.White(54), Placement.Inset(30, 0, 30, 0)).Localised("map_tap_to_continue");
        pill.Animate(Motions.Pulse);
        return area;
    }
}
