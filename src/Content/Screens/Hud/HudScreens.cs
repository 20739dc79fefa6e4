/*
 * Registers the templates that lie over a level, and builds two of them here: the level bar and
 * the row of stage points. Register first passes the catalog to Headers and BossScreens, which add
 * their own, then adds the rest under the names they are stored by. The two builders follow one
 * pattern: lay out the parts, then add the component that holds references to them. The last two
 * templates consist of a bare component, without any layout.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Content.Screens.Map;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.Ui.Hud;

namespace Vantors.Content.Screens.Hud;

/// <summary>The screens and headers that lie over a level.</summary>
internal static class HudScreens
{
    public static void Register(AssetCatalog catalog)
    {
        Headers.Register(catalog);
        BossScreens.Register(catalog);
        catalog.AddTemplate("Screens/LevelBar", BuildLevelBar);
        catalog.AddTemplate("Screens/LevelProgress", BuildStageProgress);
        catalog.AddTemplate("Screens/CoverModeKillCounter", KillCounter.Build);
        catalog.AddTemplate("Screens/FakeGameScreen", PointingScreens.BuildGameScreen);
        catalog.AddTemplate("Screens/AimCursor", PointingScreens.BuildAimCursor);
        catalog.AddTemplate("Screens/TutorialAimCursor", PointingScreens.BuildDragHint);
        catalog.AddTemplate("Screens/TutorialMessage", PointingScreens.BuildTutorialMessage);
        catalog.AddTemplate("Screens/FakeTutorialMessage", root => root.Add<FakeTutorialMessage>());
        catalog.AddTemplate("Tutorials/ArmoredTutorial", root => root.Add<ArmoredTutorial>());
    }

    private static void BuildLevelBar(SceneObject root)
    {
        // The bar slides in as a whole, while the floors inside it have a fade of their own on a
        // separate object.
        var bar = root.Place(Placement.Fill).AddArea("Bar", Placement.Fill);
        bar.Animate(Motions.FromAbove);

        var caption = bar.AddText("Level", "", Lettering.White(60), Placement.Top(420, 72, 18), Placement.Top(250, 64, 22));
        var floors = bar.AddFloorRow(Placement.Top(760, 64, 96), Placement.Top(370, 64, 88).Scaled(0.8f));
        floors.Animate(ScreenParts.Fade);

        var button = bar.AddArea("Pause", Placement.TopLeft(104, 112, 32, 28), Placement.TopLeft(92, 100, 22, 22)).MakeButton();
        // Gears and shield share this slot and stack in it, so one moves up when the other is
        // hidden. It starts a row below the money, which has row 0 to itself.
        var lesserHeaders = bar.AddHeaderSlot(row: 1);
        root.Add<HudPart>();
        // The floor row draws its track from the ProgressPoint components among its children, so
        // the template and the parent given here belong together.
        root.Add(new LevelBar
        {
            LevelLabel = caption,
            ProgressPointTemplate = FloorRow.PointTemplate,
            ProgressParent = floors,
            MoneyParent = bar.AddHeaderSlot(row: 0),
            GearsParent = lesserHeaders,
            ShieldParent = lesserHeaders,
            ButtonPause = button,
            IconSettings = AddFace(button, "Settings", Icons.Settings),
            IconPause = AddFace(button, "Pause", Icons.Pause),
        });
    }

    private static void BuildStageProgress(SceneObject root)
    {
        var stage = root.Place(Placement.Fill).AddArea("Stage", Placement.Top(800, 64, 96), Placement.Top(800, 64, 230).Scaled(0.8f));
        // The line is added before the row, so the points lie over it. Its insets leave 64 - 50 =
        // 14 of height, as thick as the groove in the level bar's floor row.
        root.Add(new LevelProgressScreen
        {
            Animator = stage.Animate(Motions.FromAbove),
            LineObject = stage.AddImage("Line", Panels.Track, Placement.Inset(30, 25, 30, 25)).Object,
            ProgressParent = stage.AddRow("Points", Panels.Round, Placement.Fill),
            ProgressPointTemplate = MapPoints.InRow,
        });
    }

    /// <summary>
    /// Both faces fill the same button, so only one should show at a time. The icon is a child and
    /// hides with its face.
    /// </summary>
    private static SceneObject AddFace(Button button, string name, Artwork icon)
    {
        var face = button.Object.AddImage(name, Panels.Button(Palette.Plain, 28), Placement.Fill).Object;
        // The extra inset at the bottom is the button's lip, which centres the icon on the surface
        // above it.
        face.AddImage("Icon", icon, Placement.Inset(20, 18, 20, 18 + Panels.Lip));
        return face;
    }
}
