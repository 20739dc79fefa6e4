/*
 * Models a treasure chest in three colourings and supplies its animation. Each colouring builds a
 * box mesh and a lid mesh once, and AddTo hangs them as Body and Body/Lid under a new chest in a
 * view made by AddView. The shared controller moves those two parts by path: a chest drops in,
 * fidgets in a loop, and bursts open when the listener's trigger fires. Part of the way through
 * the burst an event calls the listener that AddTo put on the chest, which is how the reward gets
 * timed to the lid.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Results.Chests;

namespace Vantors.Content.Screens.Results;

/// <summary>A treasure chest with a hinged lid, which drops in, fidgets while it waits, and bursts open. It faces +z.</summary>
internal sealed class ChestModel
{
    private const float Width = 1.1f;
    private const float Depth = 0.76f;
    private const float Height = 0.52f;
    /// <summary>
    /// Body and Lid are paths that the poses use to find the parts. They must match the names and
    /// the nesting that AddTo gives the children.
    /// </summary>
    private const string Body = "Body";
    private const string Lid = "Body/Lid";

    private static readonly Paint Inside = 0x3A2140;
    private static readonly Paint Treasure = Paint.Glow(0xFFD84A);
    /// <summary>
    /// Static fields are set in the order they are written, and the three chests below use Straps,
    /// Inside and Treasure in their mesh builders. These fields must stay above the chests, or they
    /// could be read before they are set.
    /// </summary>
    private static readonly float[] Straps = [-0.4f, 0.4f];
    private static readonly AnimatorController Moves = MakeMoves();

    private readonly Mesh _box;
    private readonly Mesh _lid;

    private ChestModel(Paint wood, Paint metal, Paint jewel)
    {
        _box = Mesh.Build(kit => BuildBox(kit, wood, metal));
        _lid = Mesh.Build(kit => BuildLid(kit, wood, metal, jewel));
    }

    /// <summary>
    /// One shared instance for each colouring, so every chest of that kind uses the same two
    /// meshes.
    /// </summary>
    public static ChestModel Wooden { get; } = new(0x9C5226, Paint.Gloss(0xFFC531), Paint.Gloss(0xF5384A));
    public static ChestModel Blue { get; } = new(0x2E7BFF, Paint.Gloss(0xE4ECFF), Paint.Gloss(0x5CF0FF));
    public static ChestModel Golden { get; } = new(Paint.Gloss(0xFFD21A), Paint.Gloss(0xE87A00), Paint.Gloss(0xB04CFF));

    /// <summary>A view that frames one chest, with room above it for the open lid.</summary>
    public static ModelView AddView(SceneObject parent, Placement place, float headroom = 1.4f)
    {
        var view = parent.AddModel("Chest", place);
        view.Yaw = 162;
        view.Pitch = 18;
        // The box is centred at half the headroom and reaches as far up and down, so 1.4 frames
        // the floor up to 1.4. A closed chest is only about 0.9 high, and the rest is left for the
        // lid to swing into.
        view.Focus = Bounds.Around(new Vector3(0, headroom / 2, 0), new Vector3(Width * 0.52f, headroom / 2, Depth * 0.4f));
        return view;
    }

    public Animator AddTo(ModelView view)
    {
        var chest = view.Stage.AddChild("Chest");
        var body = chest.AddChild(Body);
        body.AddMesh(_box, Material.Figure);
        // The lid hangs from the top back edge, at y = 0.52 and z = -0.38. Its mesh has the hinge
        // as origin, so turning this child about x opens the lid round that edge.
        body.AddChild("Lid", new Vector3(0, Height, -Depth / 2)).AddMesh(_lid, Material.Figure);
        // This comes after the parts are added, so that the body and the lid get the view's layer
        // along with the chest.
        chest.SetLayerRecursively(ModelView.Layer);
        // The unscaled clock keeps the chest moving even while game time is slowed or stopped.
        var animator = chest.Add(new Animator { Controller = Moves, Clock = Clock.Unscaled });
        // The burst's event names a method of this listener, so the listener has to sit on the
        // same object as the animator.
        chest.Add<ChestAnimationEventsListener>();
        return animator;
    }

    private static void BuildBox(MeshKit kit, Paint wood, Paint metal)
    {
        const int Planks = 3;
        // Three planks, each a third of the height, start at 0, 0.173 and 0.347. Only the middle
        // one is darkened, which makes the joints readable.
        for (var i = 0; i < Planks; i++)
            kit.Block(new(0, i * Height / Planks, 0), new(Width, Height / Planks, Depth), wood.Darker(i % 2 * 0.12f), 0.025f);
        kit.Block(new(0, 0, 0), new(Width + 0.08f, 0.1f, Depth + 0.08f), metal, 0.03f);
        kit.Block(new(0, Height - 0.08f, 0), new(Width + 0.08f, 0.09f, Depth + 0.08f), metal, 0.03f);
        kit.Block(new(0, Height, 0), new(Width - 0.1f, 0.016f, Depth - 0.1f), Inside, 0);
        foreach (var x in Straps)
        {
            kit.Block(new(x, 0.02f, 0), new(0.14f, Height - 0.04f, Depth + 0.05f), metal, 0.02f);
            kit.Ball(new(x, Height / 2, Depth / 2 + 0.025f), 0.07f, metal.Darker(0.25f), 8);
            using (kit.At(new(MathF.Sign(x) * (Width / 2 + 0.03f), 0.26f, 0), roll: 90))
                kit.Torus(default, 0.1f, 0.025f, metal);
        }

        kit.Ball(new(0, Height, 0), new Vector3(Width - 0.18f, 0.34f, Depth - 0.18f), Treasure.Darker(0.15f));
        // Eleven coins run from x = -0.36 to 0.36 in steps of 0.072. Height, depth and tilt are
        // worked out from the index and not drawn at random, so the heap looks scattered but comes
        // out the same in every build.
        for (var i = 0; i < 11; i++)
        {
            using (kit.At(new(-0.36f + 0.072f * i, Height + 0.1f + 0.04f * (i % 3), 0.17f * Mathx.Sin(i * 140)), i * 67, 18 + i % 3 * 14))
                kit.Rod(default, new(0, 0.03f, 0), 0.085f, Treasure.Lighter(i % 2 * 0.35f), 10);
        }
    }

    /// <summary>The origin is the hinge.</summary>
    private static void BuildLid(MeshKit kit, Paint wood, Paint metal, Paint jewel)
    {
        // With half the depth as radius and as the z of the centre, the arch spans from 0, the
        // hinge, to the full depth at the front.
        const float Radius = Depth / 2;
        // The turn of 90 degrees lays the prism's length along the chest's width. Inside this
        // block z runs along the width, which is why the straps are shifted by x in the z
        // position.
        using (kit.At(new(0, 0.06f, Radius), yaw: 90))
        {
            kit.Prism(Arch(Radius), Width, wood, 0.03f);
            foreach (var x in Straps)
            {
                using (kit.At(new(0, 0, x)))
                    kit.Prism(Arch(Radius + 0.03f), 0.14f, metal);
            }
        }

        kit.Block(new(0, 0.012f, Radius), new(Width + 0.08f, 0.09f, Depth + 0.08f), metal, 0.03f);
        kit.Block(new(0, 0, Radius), new(Width - 0.1f, 0.02f, Depth - 0.1f), wood.Darker(0.45f), 0);
        kit.Box(new(0, 0, Depth + 0.05f), new(0.27f, 0.31f, 0.08f), metal, 0.035f);
        kit.Ball(new(0, 0, Depth + 0.09f), new Vector3(0.16f, 0.19f, 0.1f), jewel);
    }

    /// <summary>
    /// Ten points at 0, 20 and on to 180 degrees make a half circle, flattened to 0.85 of its
    /// height. A radius of 0.38 gives a lid 0.76 deep and about 0.32 high.
    /// </summary>
    private static Vector2[] Arch(float radius) =>
        [.. Enumerable.Range(0, 10).Select(i => new Vector2(Mathx.Cos(i * 20), Mathx.Sin(i * 20) * 0.85f) * radius)];

    /// <summary>
    /// Makes one key pose for the chest. Width and depth shrink by the root of the stretch, so the
    /// volume stays the same: a stretch of 0.84 widens both by about 1.09, and 0.84 × 1.09 × 1.09
    /// is about 1. The lid angle is negated so that a positive number opens it.
    /// </summary>
    private static Pose At(float lift = 0, float stretch = 1, float roll = 0, float lid = 0) => new Pose()
        .Offset(0, lift, Body)
        .Scale(new Vector3(1 / MathF.Sqrt(stretch), stretch, 1 / MathF.Sqrt(stretch)), Body)
        .Rotation(Quaternion.Euler(0, 0, roll), Body)
        .Rotation(Quaternion.Euler(-lid, 0, 0), Lid);

    private static AnimatorController MakeMoves()
    {
        var drop = new Clip(At(0.4f).Scale(0.01f, Body)).To(At(0.3f, 1.1f), 0.14f, Ease.OutCubic).To(At(stretch: 0.84f), 0.12f, Ease.InQuad)
            .To(At(), 0.25f, Ease.OutBack);
        var fidget = new Clip(At()).Hold(0.5f).To(At(stretch: 0.93f), 0.1f).To(At(0.08f, 1.05f, 4, lid: 9), 0.12f)
            .To(At(0.03f, roll: -3, lid: 3), 0.1f).To(At(), 0.12f).Hold(0.9f).Loop();
        var burst = new Clip(At()).To(At(roll: 6, lid: 4), 0.07f).To(At(roll: -7, lid: 7), 0.09f).To(At(roll: 7, lid: 10), 0.09f)
            .To(At(stretch: 0.8f), 0.15f).To(At(0.16f, 1.12f, lid: 80), 0.13f, Ease.OutCubic);
        // The length is read before the last two steps are added, because To extends the clip
        // itself. It marks the moment the lid has flown to 80 degrees: 0.07 + 0.09 + 0.09 + 0.15 +
        // 0.13 = 0.53 seconds. Reading it after the next line would delay the reward to the end,
        // at 0.92.
        var revealTime = burst.Length;
        burst.To(At(stretch: 0.92f, lid: 118), 0.14f, Ease.InQuad).To(At(lid: 105), 0.25f, Ease.OutBack);

        var controller = new AnimatorController("Chest");
        controller.Base.State("Drop", drop).Then("Wait");
        controller.Base.State("Wait", fidget);
        // The state is entered by the trigger and has no Then, so an opened chest doesn't go back
        // to fidgeting.
        controller.Base.Triggered(ChestAnimationEventsListener.OpenTrigger, burst, 0.05f)
            .Event(revealTime, nameof(ChestAnimationEventsListener.ShowRewardEvent));
        return controller;
    }
}
