using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Game.Presentation.Audio;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Minions;

/// <summary>A clockwork frog in the colours of a poisonous one. It winds itself up in a crouch, and flies with open jaws.</summary>
internal static class FrogLook
{
    public const float CrouchSeconds = 0.7f;

    /// <summary>The height of its middle when it sits.</summary>
    public const float Middle = 0.75f;

    private const string Body = "Body";

    private static readonly Mesh Back = Mesh.Build(kit =>
    {
        kit.Ball(new(0, -0.15f, -0.3f), new Vector3(1.35f, 1.05f, 1.4f), Red, 12);
        kit.Ball(new(0, 0.3f, 0.25f), new Vector3(1.6f, 0.62f, 1.25f), Red, 14, 0.8f);
        kit.Ball(new(0, 0.08f, 0.3f), new Vector3(1.35f, 0.2f, 1), 0x701040, 12);
        kit.Row(4, 0.26f, _ => kit.Rod(new(0, 0.16f, 0.76f), new(0, -0.1f, 0.8f), 0.1f, White, 5, 0.01f));
        kit.Mirrored(() =>
        {
            kit.Ball(new(0.42f, 0.68f, 0.36f), 0.6f, Red);
            kit.Ball(new(0.42f, 0.69f, 0.48f), 0.48f, Paint.Glow(0xFFE860));
            kit.Ball(new(0.4f, 0.67f, 0.69f), new Vector3(0.15f, 0.28f, 0.1f), Ink, 8);
            kit.Beam(new(0.15f, 0.78f, 0.66f), new(0.68f, 0.98f, 0.52f), 0.14f, Ink);
            kit.Ball(new(0.42f, 0.2f, -0.6f), new Vector3(0.34f, 0.2f, 0.36f), Ink, 8);
        });
    });

    private static readonly Mesh Jaw = Mesh.Build(kit =>
    {
        kit.Ball(new(0, -0.1f, 0.48f), new Vector3(1.56f, 0.42f, 1.25f), Cream, 14, 0.8f);
        kit.Ball(new(0, 0.07f, 0.5f), new Vector3(1.3f, 0.14f, 1), 0x701040, 12);
        kit.Ball(new(0, 0.13f, 0.62f), new Vector3(0.55f, 0.14f, 0.7f), Pink, 8);
    });

    private static readonly Mesh Throat = Mesh.Build(kit => kit.Ball(default, new Vector3(0.95f, 0.7f, 0.8f), Gold));

    private static readonly Mesh Key = Mesh.Build(kit =>
    {
        kit.Rod(default, Vector3.Up * 0.75f, 0.06f, Gold);
        using var upright = kit.At(Vector3.Up * 0.85f, pitch: 90);
        kit.Row(2, 0.44f, _ => kit.Torus(default, 0.17f, 0.06f, Gold, 10, 5));
    });

    private static readonly Mesh Thigh = Mesh.Build(kit => kit.Capsule(default, Vector3.Down * 0.6f, 0.27f, Blue, endRadius: 0.19f));

    private static readonly Mesh Shin = Mesh.Build(kit =>
    {
        kit.Capsule(default, Vector3.Down * 0.58f, 0.14f, Blue, 8, 0.1f);
        kit.Row(3, 0.2f, i => kit.Ball(new(0, -0.66f, 0.22f - Math.Abs(i - 1) * 0.08f), new Vector3(0.22f, 0.18f, 0.42f), Gold, 6));
    });

    private static readonly AnimatorController Moves = BuildMoves();

    public static Animator AddTo(SceneObject root)
    {
        var body = Part(root, Body, Vector3.Up * Middle, Back);
        Part(Part(body, "Jaw", new(0, 0.02f, -0.22f), Jaw), "Throat", new(0, -0.3f, 0.5f), Throat);
        Part(body, "Key", new(0, 0.3f, -0.5f), Key);
        foreach (var side in MeshKit.Sides)
        {
            Part(body, $"Arm{side}", new(side * 0.5f, -0.1f, 0.3f), Shin);
            Part(Part(body, $"Thigh{side}", new(side * 0.45f, -0.42f, -0.5f), Thigh), "Shin", Vector3.Down * 0.6f, Shin);
        }

        var animator = root.Add(new Animator { Controller = Moves });
        animator.Listen("Croak", _ => AudioManager.Play(Sounds.ToadCroak));
        return animator;
    }

    private static SceneObject Part(SceneObject parent, string name, Vector3 joint, Mesh mesh) =>
        parent.AddChild(name, joint).AddMesh(mesh, Material.Figure).Object;

    private static AnimatorController BuildMoves()
    {
        var moves = new AnimatorController("Frog");
        moves.Base.State("Sit", Clip.Sampled(1.6f, Sit).Loop()).Event(0.2f, "Croak").To("Crouch", 0.1f).On("Attack");
        moves.Base.State("Crouch", Clip.Sampled(CrouchSeconds, Crouch, 50)).Event(CrouchSeconds - 0.1f, "Croak").Then("Fly", 0.1f);
        moves.Base.State("Fly", Clip.Sampled(0.6f, Fly, 30).Loop());
        return moves;
    }

    private static Pose Sit(float t) => Limbs(keyTurns: t, arm: 14, thigh: 112, knee: -122)
        .Scale(new Vector3(1, 1 + 0.04f * Mathx.Sin(t * 720), 1), Body)
        .Scale(0.6f + 0.7f * MathF.Max(0, Mathx.Sin(t * 360)), "Body/Jaw/Throat");

    private static Pose Crouch(float t)
    {
        var low = Ease.OutCubic.At(t);
        return Limbs(keyTurns: -4 * t, arm: 14 + 30 * low, thigh: 112 + 18 * low, knee: -122)
            .Offset(new Vector3(0.05f * t * Mathx.Sin(t * 3000), -0.3f * low, -0.2f * low), Body)
            .Scale(new Vector3(1 + 0.22f * low, 1 - 0.32f * low, 1), Body).Scale(0.6f, "Body/Jaw/Throat");
    }

    private static Pose Fly(float t)
    {
        var kick = Mathx.Sin(t * 360);
        return Limbs(keyTurns: 2 * t, arm: 112 + 20 * kick, thigh: 42 - 14 * kick, knee: -22 + 20 * kick)
            .Rotation(Quaternion.Euler(-26, 0, 5 * kick), Body).Scale(new Vector3(0.94f, 1.12f, 1), Body)
            .Rotation(Quaternion.Euler(52 + 10 * Mathx.Sin(t * 720), 0, 0), "Body/Jaw").Scale(0.5f, "Body/Jaw/Throat");
    }

    /// <summary>The angles are degrees outward from hanging straight down.</summary>
    private static Pose Limbs(float keyTurns, float arm, float thigh, float knee) =>
        MeshKit.Sides.Aggregate(new Pose().Rotation(Quaternion.Yaw(keyTurns * 360), "Body/Key"), (pose, side) => pose
            .Rotation(Quaternion.Euler(0, 0, side * arm), $"Body/Arm{side}")
            .Rotation(Quaternion.Euler(0, -side * 25, side * thigh), $"Body/Thigh{side}")
            .Rotation(Quaternion.Euler(0, 0, side * knee), $"Body/Thigh{side}/Shin"));
}
