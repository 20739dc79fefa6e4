/*
 * Hangs a swaying net under a helicopter and returns its animator with the places where hostages
 * stand. Floor, wall and places are all children of one swing object at the hook, so a single
 * rotation there carries them together. The net starts hidden, in a loop with a low wall; the
 * Boarding.NetExit trigger moves it to a loop with the wall at full height and a wider sway.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Game.Modes.Cover.Endings;

namespace Vantors.Content.Helicopters;

/// <summary>The net below the helicopter, with a place for each hostage but the first. Its rim rises once all are in.</summary>
internal sealed record RescueNet(Animator Animator, SceneObject[] Places)
{
    /// <summary>From the cabin's floor down to the net's.</summary>
    public const float Depth = 3.1f;

    /// <summary>
    /// The animation finds its targets by these paths, counted from the net that holds the
    /// animator. They must match the names given to the children in AddTo.
    /// </summary>
    private const string Swing = "Swing";
    private const string Wall = "Swing/Wall";
    private const float Hook = 0.25f;
    private const float Drop = Depth - Hook;
    private const float Radius = 1.35f;
    private const int Knots = 14;

    private static readonly Paint Rope = 0xF2D9A0;
    private static readonly Paint Float = Paint.Gloss(0xFF8A1E);
    private static readonly Paint Stripe = Paint.Gloss(0xF4F6FF);

    /// <summary>The first to come stand at the front, where the camera sees them.</summary>
    private static readonly Vector2[] Standing =
    [
        new(0.62f, 0.42f), new(0.62f, -0.42f), new(0, 0.88f), new(0, -0.88f),
        new(0, 0), new(-0.62f, 0.5f), new(-0.62f, -0.5f), new(-0.95f, 0),
    ];

    /// <summary>
    /// Static fields are set in the order of the text, so the paints that the builders read have to
    /// stay above the meshes.
    /// </summary>
    private static readonly Mesh Floor = Mesh.Build(BuildFloor);
    private static readonly Mesh Meshes = Mesh.Build(BuildWall);
    private static readonly AnimatorController Moves = MakeMoves();

    public static RescueNet AddTo(SceneObject helicopter)
    {
        var net = helicopter.AddChild("Net", Vector3.Down * Hook).Hidden();
        var swing = net.AddChild(Swing);
        swing.AddMesh(Floor);
        swing.AddChild("Wall", Vector3.Down * Drop).AddMesh(Meshes);
        return new RescueNet(
            net.Add(new Animator { Controller = Moves }),
            [.. Standing.Select(place => swing.AddChild("Place", new(place.X, -Drop, place.Y)))]);
    }

    /// <summary>
    /// Knots are 360 / 14, about 25.7 degrees, apart. Fractions and numbers outside 0 to 13 work
    /// too: knot 14 falls on knot 0.
    /// </summary>
    private static Vector3 Rim(float knot, float radius, float height) =>
        Quaternion.Yaw(360 * knot / Knots) * new Vector3(0, height, radius);

    private static void BuildFloor(MeshKit kit)
    {
        kit.Ball(Vector3.Zero, 0.3f, Airframe.Steel, 8);
        // The drum's top lies exactly at -Drop, the height of the places.
        kit.Drum(Vector3.Down * (Drop + 0.06f), Radius, 0.06f, 0x1F6FE0, Knots);
        for (var knot = 0; knot < Knots; knot++)
            kit.Capsule(Rim(knot, Radius, -Drop), Rim(knot + 1, Radius, -Drop), 0.13f, knot % 2 == 0 ? Float : Stripe, 8);

        // The ropes spread over the hostages' heads.
        kit.Torus(Vector3.Down * 0.62f, Radius * 0.8f, 0.045f, Airframe.Steel, Knots);
        // Four ropes at the half steps: 0.5 * 14 / 4 is knot 1.75, or 45 degrees, and the next
        // follow at 135, 225 and 315.
        for (var rope = 0.5f; rope < 4; rope++)
            kit.Pipe([Vector3.Zero, Rim(rope * Knots / 4, Radius * 0.8f, -0.62f), Rim(rope * Knots / 4, Radius, -Drop)], 0.03f, Rope, 5);
    }

    private static void BuildWall(MeshKit kit)
    {
        const float Height = 0.85f;
        kit.Torus(Vector3.Up * Height, Radius, 0.055f, Float, Knots);
        for (var knot = 0; knot < Knots; knot++)
        {
            // Two ropes leave each knot for the neighbours' tops on either side, and so they cross
            // into a mesh.
            foreach (var lean in MeshKit.Sides)
                kit.Rod(Rim(knot, Radius, 0), Rim(knot + lean, Radius, Height), 0.022f, Rope, 4);
        }
    }

    private static AnimatorController MakeMoves()
    {
        var controller = new AnimatorController("Net");
        // The wall's mesh starts at height 0, so scaling y presses it down onto the floor: 0.85
        // becomes about 0.26.
        controller.Base.State("Open", Clip.Sampled(3, t => Swinging(t, 1).Scale(new Vector3(1, 0.3f, 1), Wall)).Loop());
        controller.Base.Triggered(Boarding.NetExit, Clip.Sampled(3, t => Swinging(t, 5)).Loop(), 0.5f, Ease.OutBack);
        return controller;
    }

    /// <summary>
    /// Pitch follows a sine and roll a cosine of half the size, so the net circles in an ellipse.
    /// With 5 degrees it goes from roll 2.5 at progress 0 to pitch 5 at 0.25, and progress 1 equals
    /// 0, which keeps the loop seamless.
    /// </summary>
    private static Pose Swinging(float progress, float degrees) =>
        new Pose().Rotation(Quaternion.Euler(degrees * Mathx.Sin(360 * progress), 0, degrees / 2 * Mathx.Cos(360 * progress)), Swing);
}
