using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Game.Presentation.Audio;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Minions;

/// <summary>A tin cyclops with two propellers and a pair of pincers. It sways while it waits, and loops the loop before it dives.</summary>
internal static class DroneLook
{
    private const string Body = "Body";
    private const float LoopSeconds = 0.45f;

    private static readonly Mesh Hull = Mesh.Build(kit =>
    {
        kit.Ball(default, new Vector3(1.1f, 1, 1.05f), Red, 14, 0.85f);
        kit.Torus(Vector3.Down * 0.27f, 0.47f, 0.08f, Gold);
        kit.Disc(new(0, 0.06f, 0.38f), 0.39f, 0.12f, Ink, 14);
        kit.Ball(new(0, 0.06f, 0.48f), new Vector3(0.64f, 0.64f, 0.3f), Paint.Glow(0xFFFFFF), 12);
        kit.Rod(Vector3.Up * 0.45f, new(0, 0.85f, -0.12f), 0.03f, Steel);
        kit.Ball(new(0, 0.88f, -0.12f), 0.18f, Ember, 8);
        kit.Mirrored(() =>
        {
            kit.Beam(new(-0.02f, 0.22f, 0.64f), new(0.42f, 0.46f, 0.5f), 0.17f, Ink);
            kit.Pipe([new(0.45f, 0.05f, 0), new(0.85f, 0.1f, 0), new(0.98f, 0.3f, 0)], 0.08f, Steel);
            kit.Capsule(new(0.98f, 0.25f, 0), new(0.98f, 0.42f, 0), 0.16f, Cream);
            kit.Torus(new(0.98f, 0.56f, 0), 0.48f, 0.055f, Red);
        });
    });

    private static readonly Mesh Pupil = Mesh.Build(kit =>
    {
        kit.Ball(default, new Vector3(0.32f, 0.32f, 0.1f), Ember);
        kit.Ball(Vector3.Forward * 0.03f, new Vector3(0.18f, 0.18f, 0.08f), Ink);
    });

    private static readonly Mesh Propeller = Mesh.Build(kit =>
        kit.Around(3, _ => kit.Box(new(0, 0, 0.22f), new(0.16f, 0.05f, 0.42f), White, 0.02f)));

    private static readonly Mesh Pincer = Mesh.Build(kit =>
    {
        kit.Rod(default, Vector3.Down * 0.32f, 0.06f, Steel);
        kit.Mirrored(() => kit.Pipe([new(0, -0.3f, 0), new(0.16f, -0.44f, 0), new(0.05f, -0.66f, 0)], 0.06f, Chrome));
    });

    private static readonly AnimatorController Moves = BuildMoves();

    public static Animator AddTo(SceneObject root)
    {
        var body = root.AddChild(Body).AddMesh(Hull, Material.Figure).Object;
        body.AddChild("Pupil", new(0, 0.04f, 0.62f)).AddMesh(Pupil);
        foreach (var side in MeshKit.Sides)
        {
            body.AddChild($"Propeller{side}", new(side * 0.98f, 0.58f, 0)).AddMesh(Propeller);
            body.AddChild($"Pincer{side}", new(side * 0.28f, -0.38f, 0.1f)).AddMesh(Pincer, Material.Figure);
        }

        var animator = root.Add(new Animator { Controller = Moves });
        animator.Listen("Whine", _ => AudioManager.Play(Sounds.DroneDive));
        return animator;
    }

    private static AnimatorController BuildMoves()
    {
        var moves = new AnimatorController("Drone");
        moves.Base.State("Hover", Clip.Sampled(2, Hover, 30).Loop()).Staggered().To("Loop", 0.05f).If("IsAttacking");
        moves.Base.State("Loop", Clip.Sampled(LoopSeconds, Loop, 40)).Event(0.05f, "Whine").Then("Dive", 0.05f);
        moves.Base.State("Dive", Clip.Sampled(0.5f, Dive, 40).Loop());
        return moves;
    }

    private static Pose Hover(float t) =>
        Limbs(t * 6, reach: 10 * Mathx.Sin(t * 720 - 70), spread: 12 - 10 * Mathx.Sin(t * 360 - 60))
            .Offset(Vector3.Up * 0.14f * Mathx.Sin(t * 720), Body).Rotation(Quaternion.Euler(8, 0, 11 * Mathx.Sin(t * 360)), Body)
            .Offset(Vector3.Right * 0.12f * Math.Clamp(3 * Mathx.Sin(t * 360), -1, 1), "Body/Pupil");

    private static Pose Loop(float t) => Limbs(t * 2, reach: 70 * t, spread: 40 * t)
        .Offset(Vector3.Up * 0.6f * Mathx.Sin(t * 180), Body).Rotation(Quaternion.Euler(-360 * Mathx.SmoothStep(t), 0, 0), Body);

    private static Pose Dive(float t) => Limbs(t * 3, reach: 70, spread: 42 + 22 * Mathx.Sin(t * 720))
        .Rotation(Quaternion.Euler(16, 0, 9 * Mathx.Sin(t * 360)), Body).Scale(1.6f + 0.2f * Mathx.Sin(t * 720), "Body/Pupil");

    private static Pose Limbs(float turns, float reach, float spread) => MeshKit.Sides.Aggregate(new Pose(), (pose, side) => pose
        .Rotation(Quaternion.Yaw(side * turns * 360), $"Body/Propeller{side}")
        .Rotation(Quaternion.Euler(-reach, 0, side * spread), $"Body/Pincer{side}"));
}
