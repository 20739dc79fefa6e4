/*
 * Lays out the lose screen with its red backdrop, floor track, buttons and one header for each
 * kind of defeat. Build makes all the headers up front through AddSign, each hidden, and hands
 * them to LoseScreen, which can then show the one that fits. Each header is a sign with a title,
 * an icon and a hint, found by text keys made from its reason. The hints for bosses and hostages
 * also depend on the level's mode, which is read during Build, so the level state must be set
 * before the screen is built.
 */
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Results;

namespace Vantors.Content.Screens.Results;

/// <summary>The lose screen: the world turns red, a sign drops in with the reason, and the buttons follow.</summary>
internal static class LoseScreenLook
{
    private static readonly Artwork RedDim = new(new BoxLayer(Color.Hex(0x8A1540, 0.8f), Color.Hex(0x1D1245, 0.93f)));

    /// <summary>
    /// The sign starts at 1.8 times its size and shrinks into place, so it seems to fall onto the
    /// screen from the front.
    /// </summary>
    private static readonly AnimatorController Slam =
        ScreenParts.Appearing("Slam", new Pose().Scale(1.8f).Alpha(0), seconds: 0.45f, Ease.OutBack, PopUpStates.Idle);

    /// <summary>The two kinds of giant share one sign, but are not beaten in the same way.</summary>
    private static string BossAdvice => Data.LevelState.Mode == GameMode.DestroyBossMode ? "chasing_boss" : "boss";

    /// <summary>A tower's hostage waits in its place, and a chase's runs from a crowd.</summary>
    private static string HostageAdvice => Data.LevelState.Mode == GameMode.Cover ? "chase" : "hostage";

    public static void Build(SceneObject root)
    {
        // The usual dim is added first and then has its artwork replaced, so it keeps whatever
        // else AddDim sets up.
        root.Place(Placement.Fill).AddDim().Artwork = RedDim;
        root.AddRays(Placement.Center(1300, 1300, 0, 170), color: Palette.Title.Lit(0.3f).WithAlpha(0.28f));
        var track = root.AddImage("Track", Panels.Box(Palette.Mist.WithAlpha(0.3f), Panels.Round), Placement.Center(640, 108, 0, -160));
        // Skip and ToTheCity share this place, so only one of them can be offered at a time. It
        // fills -562 to -438, which leaves 24 below the restart button.
        var secondWay = Placement.Center(520, 124, 0, -500);
        var skip = root.AddRewardedButton("Skip", "", Palette.Best, secondWay).Localised("losescreen_skip").Hidden();

        // An event adds its price to this caption, which a label that localises itself would wipe out.
        var caption = LocalisedString.GetLocalisedString("losescreen_restart");
        // The same label is passed on as RestartText. The button is hidden at first, like the
        // other two, so the screen decides when the choices appear.
        var restart = root.AddButton("Restart", Icons.Restart, caption, Palette.Reward, Placement.Center(580, 156, 0, -336)).Hidden();
        restart.Object.Animate(Motions.Button);
        // This fade covers the whole screen. Each header has an animator of its own for the slam,
        // so the sign can drop in separately.
        root.Animate(ScreenParts.Fade);
        root.Add(new LoseScreen
        {
            NormalState = AddHeader(root, "normal", Icons.Skull, Palette.Title),
            HostageState = AddHostageHeader(root),
            TimeoutState = AddHeader(root, "timeout", Icons.Clock, Palette.Best),
            BossState = AddBossHeader(root),
            RestartButton = restart,
            RestartText = restart.Caption,
            ToTheCityButton = root.AddButton("ToTheCity", "", Palette.Plain, secondWay).Localised("losescreen_to_the_city").Hidden(),
            SkipButton = skip,
            ProgressParent = track.Object.AddFloorRow(Placement.Center(580, 64)),
            ProgressPointTemplate = FloorRow.PointTemplate,
            MoneyParent = root.AddHeaderPlace(0),
            EnergyParent = root.AddHeaderPlace(1),
        });
    }

    /// <summary>
    /// The reason serves as object name, title key and hint key at once: "timeout" leads to
    /// losescreen_timeout_title and losescreen_timeout_hint. A new reason needs both texts.
    /// </summary>
    private static BaseLoseScreenHeader AddHeader(SceneObject root, string reason, Artwork icon, Color color)
    {
        var (slam, ribbon, _) = AddSign(root, reason, advice: reason, icon, color);
        return slam.Object.Add(new BaseLoseScreenHeader { Animator = slam, LevelLabel = ribbon.AddLevelTag(Palette.Plain) }).Hidden();
    }

    private static BaseLoseScreenHeader AddHostageHeader(SceneObject root)
    {
        // The ribbon is dropped because this header carries no level tag, so its LevelLabel is
        // left unset, unlike in the other headers.
        var (slam, _, sign) = AddSign(root, "hostage", HostageAdvice, Icons.Hostage, Palette.Title);
        // The cross is a child of the sign, so it bobs along with the hostage icon.
        sign.AddImage("Cross", Icons.Failed, Placement.BottomRight(140, 140, -10, -6));
        return slam.Object.Add(new BaseLoseScreenHeader { Animator = slam }).Hidden();
    }

    private static LoseScreenBossHeader AddBossHeader(SceneObject root)
    {
        var (slam, ribbon, sign) = AddSign(root, "boss", BossAdvice, Icons.Skull, Palette.Rare);
        // The skull from AddSign stays as the fallback when no portrait key is set. Otherwise the
        // portrait takes its place in the same image.
        if (!string.IsNullOrEmpty(BossPortrait.Key))
            sign.Require<Image>().SetArtwork(BossPortrait.Key);
        sign.AddImage("Crown", Icons.Crown, Placement.TopRight(170, 170, -40, -50)).Object.LocalEulerAngles = new Vector3(0, 0, -28);
        return slam.Object.Add(new LoseScreenBossHeader { Animator = slam, LevelLabel = ribbon.AddLevelTag(Palette.Plain) }).Hidden();
    }

    /// <summary>
    /// Builds the part that all headers share and returns what the callers still need: the
    /// animator, the ribbon for a level tag, and the sign for badges. Reason and advice are
    /// separate so that one sign can carry different hints.
    /// </summary>
    private static (Animator Slam, SceneObject Ribbon, SceneObject Sign) AddSign(
        SceneObject root, string reason, string advice, Artwork icon, Color color)
    {
        var header = root.AddArea(reason, Placement.Center(720, 640, 0, 230));
        var title = header.AddRibbon("Title", "", color, Placement.Top(860, 150, 0), Placement.Top(675, 150, 60).Scaled(0.8f));
        // AddRibbon returns the title's label, so the ribbon itself is reached as the label's
        // parent.
        var ribbon = title.Localised($"losescreen_{reason}_title").Object.Parent!;
        var sign = header.AddImage("Sign", icon, Placement.Center(320, 320, 0, -50), Placement.Center(280, 280, 0, -70)).Object;
        // The bobbing runs on the sign and the slam on the header above it, so the two animations
        // don't write to the same object.
        sign.Animate(Motions.Bob);
        var hint = header.AddText("Hint", "", Lettering.White(58), Placement.Bottom(1000, 76, 8), Placement.Bottom(600, 116, -6));
        // In the narrower of the two placements, 600 against 1000, a long hint needs a second
        // line, which is why that one is 116 high and not 76.
        hint.Wraps = true;
        hint.Localised($"losescreen_{advice}_hint");
        return (header.Animate(Slam), ribbon, sign);
    }
}
