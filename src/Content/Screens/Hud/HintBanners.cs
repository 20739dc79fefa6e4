/*
 * Sets up the banners that appear after good shots and gives a scene the collector that shows
 * them. AddHintCollector makes one banner at the scene's own place, one for checkpoints near the
 * top, and hands over a template for small floating ones. All three come from AddBanner; the fixed
 * two share one motion controller and the floating one has its own. The collector also receives
 * StyleOf and the faces, so looks are decided here and timing by its settings. AddPropKillHints
 * separately adds the rules for kills made by props.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Presentation.Hints;
using HintType = Vantors.Game.Presentation.Hints.GameHint.HintType;

namespace Vantors.Content.Screens.Hud;

/// <summary>The banners that praise a shot: their lettering, faces and motions, and the collector that shows them.</summary>
public static class HintBanners
{
    private static readonly AnimatorController Motion = MakeMotion();

    private static readonly AnimatorController FloatingMotion = MakeFloatingMotion();

    /// <summary>
    /// The lift raises the body 70 above the point where the floating banner is placed.
    /// </summary>
    private static readonly Template Floating = new("FloatingHint", root =>
        AddBanner(root.Place(Placement.Center(260, 440)), FloatingMotion, lift: 70));

    /// <summary>
    /// One oval at 0.3 to the right, mirrored to give the other eye.
    /// </summary>
    private static readonly Shape Eyes = Shape.Oval(0.3f, 0.24f, 0.1f, 0.15f).Mirrored();

    /// <summary>
    /// The intersection keeps only the part of the disc that lies in the lower box, which cuts the
    /// top off and leaves an open mouth.
    /// </summary>
    private static readonly Shape Grin = Shape.Disc(0, -0.08f, 0.52f) & Shape.Box(0, -0.7f, 1, 0.54f);

    /// <summary>
    /// Static fields are set in the order they are written, so Eyes and Grin must stay above this
    /// array. The third face has crosses for eyes: one short line repeated four times around a
    /// point, turned by 45 degrees, moved aside and mirrored.
    /// </summary>
    private static readonly Artwork[] Faces =
    [
        Face(Eyes | Grin),
        Face(Shape.Line(0.06f, 0.16f, 0.2f, 0.31f, 0.36f, 0.46f, 0.2f).Mirrored() | Grin),
        Face(Shape.Line(0.055f, 0, 0, 0, 0.2f).Around(4).Turned(45).Moved(0.32f, 0.24f).Mirrored() | Shape.Oval(0, -0.38f, 0.18f, 0.22f)),
    ];

    /// <summary>Puts the collector on a scene's canvas, beneath its screens.</summary>
    public static GameHintCollector AddHintCollector(this SceneObject canvas, BannerPlace place)
    {
        // Index 0 makes this the canvas's first child, and later siblings are drawn over it.
        var root = canvas.AddArea("Hints", Placement.Fill);
        root.SiblingIndex = 0;
        var global = root.AddArea("Global", place.Wide, place.Tall);
        return root.Add(new GameHintCollector
        {
            // In game time, of which little passes in slow motion: a chain is one shot, one blast, or very quick work.
            DoubleKillDelay = 0.35f,
            RampageDelay = 0.6f,
            RampageCount = 3,
            HintTemplate = Floating,
            SingeHintRoot = root.AddArea("Floating", Placement.Fill),
            GlobalHint = AddBanner(global, Motion),
            CheckpointHint = AddBanner(root.AddArea("Checkpoint", Placement.Top(620, 200, 170)), Motion),
            StyleOf = StyleOf,
            SmileFaces = Faces,
        });
    }

    /// <summary>Lets a scene praise the props that kill several at once.</summary>
    public static void AddPropKillHints(this SceneObject root) => root.Add(new KillingObjectsHintLogic
    {
        HintsSettings =
        [
            new(KillingObjectType.Wreckage, MinKillsToShowHint: 2, GameHintType.CoverBuildingKill, RefreshTime: 3),
            new(KillingObjectType.Trap, MinKillsToShowHint: 2, GameHintType.CoverTrapKill, RefreshTime: 3),
            new(KillingObjectType.Loader, MinKillsToShowHint: 2, GameHintType.CoverLoaderKill, RefreshTime: 3),
            new(KillingObjectType.Bridge, MinKillsToShowHint: 2, GameHintType.CoverBridgeKill, RefreshTime: 3),
        ],
    });

    /// <summary>
    /// Sizes run from 72 for a head shot to 156 for a rampage. A type without an arm of its own
    /// falls to the last one, so a new hint still gets a style, the blue one at 120.
    /// </summary>
    private static TextStyle StyleOf(HintType type) => type switch
    {
        HintType.HeadShot => Gradient(72, 0xFFFFFF, 0xFFB4A0),
        HintType.DoubleKill => Gradient(120, 0xFFF27A, 0xFFA412),
        HintType.TripleKill => Gradient(132, 0xFFE04A, 0xFF5A1E),
        HintType.KillingSpree => Gradient(132, 0xFFC8F4, 0xB040FF),
        HintType.Rampage => Gradient(156, 0xFFD84A, 0xF0202E),
        HintType.HostageTutorial or HintType.Checkpoint => Gradient(100, 0xF0FFD0, 0x4CD137),
        HintType.CoverSuperkill => Gradient(132, 0xFFF27A, 0xFFA412),
        HintType.CoverExterminator => Gradient(138, 0xFFD84A, 0xF0202E),
        HintType.CoverDeathAngel => Gradient(150, 0xFFC8F4, 0xB040FF),
        _ => Gradient(120, 0xE0FAFF, 0x2E9BFF),
    };

    private static TextStyle Gradient(float size, int top, int bottom) =>
        new() { Size = size, Top = Color.Hex(top), Bottom = Color.Hex(bottom), Depth = 0.1f };

    /// <summary>
    /// Layers are painted in order, so the features must come after the yellow disc.
    /// </summary>
    private static Artwork Face(Shape features) => new(
        new ShapeLayer(Shape.Disc(0, 0, 0.88f), Color.Hex(0xFFF27A), Palette.Best) { Outline = 0.09f },
        new ShapeLayer(features, Palette.Ink, Palette.Navy));

    private static GameHint AddBanner(SceneObject root, AnimatorController motion, float lift = 0)
    {
        // The root keeps the place and its scale while the motion works on the body. A banner
        // placed at 0.62 therefore stays at that size, and the motion's scales multiply with it.
        var body = root.AddArea("Body", Placement.Fill with { Offset = new Vector2(0, lift) });
        return root.Add(new GameHint
        {
            Animator = body.Animate(motion),
            Text = body.AddWidget("Text", new Label(), Placement.Fill),
            Face = body.AddImage("Face", artwork: null, Placement.Center(130, 130)),
        });
    }

    private static AnimatorController MakeMotion()
    {
        var controller = new AnimatorController("GameHint");

        // Words come down stretched upward, as the longest has no room to its sides in a tall window.
        var raised = At(1, tilt: -8).Scale(new Vector3(1.1f, 2, 1));

        // They shrink away: fading, their dark outline would show through the letters.
        var stamp = new Clip(raised).To(At(0.92f, tilt: 4), 0.11f, Ease.InQuad)
            .To(At(1, tilt: 3), 0.12f, Ease.OutBack).To(At(1.04f, tilt: 3, rise: 16), 0.3f)
            .To(At(0, tilt: 3, rise: 50), 0.16f, Ease.InQuad);
        // The banner reaches full size in the first third, 0.2 seconds, while the tilt swings by
        // up to 7 degrees and dies out: halfway the limit is 3.5. With the slow growth and the
        // shrinking it lasts 1.41 seconds.
        var rattle = Clip.Sampled(0.6f, t => At(Ease.OutBack.At(Mathx.Clamp01(t * 3)), tilt: Mathx.Sin(t * 1440) * 7 * (1 - t)), 60)
            .To(At(1.06f), 0.65f).To(At(0), 0.16f, Ease.InQuad);
        var notice = new Clip(At(0)).To(At(1), 0.25f, Ease.OutBack);
        // The result of To is dropped, so the loop relies on To extending the clip itself. For the
        // same reason, adding to the rattle for one of its two triggers below would change the
        // other as well. Three beats take 1.8 seconds, and the whole notice 2.21.
        for (var beat = 0; beat < 3; beat++)
            notice.To(At(1.06f), 0.3f).To(At(1), 0.3f);

        // The resting state is full size but transparent. The clips end at scale 0 and then come
        // here, so nothing shows between hints.
        controller.Base.State(GameHint.FinishedState, At(1, alpha: 0));
        controller.Base.Triggered(GameHint.ShowTrigger, stamp).Then(GameHint.FinishedState);
        controller.Base.Triggered(GameHint.Show2Trigger, rattle).Then(GameHint.FinishedState);
        controller.Base.Triggered(GameHint.ShowCoverTrigger, rattle).Then(GameHint.FinishedState);
        controller.Base.Triggered(GameHint.ShowHostageTrigger, notice.To(At(0), 0.16f, Ease.InQuad)).Then(GameHint.FinishedState);
        return controller;
    }

    /// <summary>Small, soon gone and climbing all the while, as the next target stands close by.</summary>
    private static AnimatorController MakeFloatingMotion()
    {
        var controller = new AnimatorController("FloatingHint");
        // It rises 14, 90 and then 120 within 0.52 seconds, shrinking from 0.8 to nothing.
        var wisp = new Clip(At(0.8f, tilt: -6)).To(At(0.55f, tilt: 3, rise: 14), 0.08f, Ease.OutQuad)
            .To(At(0.5f, tilt: 3, rise: 90), 0.32f, Ease.Linear).To(At(0, tilt: 3, rise: 120), 0.12f, Ease.InQuad);
        controller.Base.State(GameHint.FinishedState, At(1, alpha: 0));
        // ShowTrigger is the only trigger with a state here, so a hint shown by another one needs
        // the larger banners' controller.
        controller.Base.Triggered(GameHint.ShowTrigger, wisp).Then(GameHint.FinishedState);
        return controller;
    }

    private static Pose At(float scale, float tilt = 0, float rise = 0, float alpha = 1) =>
        new Pose().Scale(scale).Rotation(Quaternion.Euler(0, 0, tilt)).Offset(0, rise).Alpha(alpha);
}
