using Vantors.Engine.Drawing;
using static Vantors.Content.Characters.Tailoring.Dyes;

namespace Vantors.Content.Characters.Looks;

/// <summary>A beetle as long as a calf, in rigid pieces that stand on the origin.</summary>
internal static class InsectLook
{
    private static readonly Paint Wing = Paint.Gloss(Red);

    public static Vector3 Head { get; } = new(0, 0.36f, 0.5f);

    public static Mesh Shell { get; } = Mesh.Build(kit =>
    {
        kit.Ball(new(0, 0.31f, -0.14f), new Vector3(0.56f, 0.3f, 0.92f), Dark, 8);
        kit.Ball(new(0, 0.39f, 0.27f), new Vector3(0.54f, 0.36f, 0.34f), Wine, 8);
        kit.Ball(Head, new Vector3(0.4f, 0.31f, 0.32f), Dark, 8);
        kit.Mirrored(() =>
        {
            kit.Ball(new(0.13f, 0.42f, -0.22f), new Vector3(0.44f, 0.38f, 0.9f), Wing, 8);
            kit.Ball(new(0.11f, 0.42f, 0.61f), 0.14f, Amber, 6);
            kit.Pipe([new(0.07f, 0.48f, 0.56f), new(0.17f, 0.78f, 0.66f), new(0.38f, 0.86f, 0.88f)], 0.02f, Dark, 4);
            kit.Rod(new(0.13f, 0.27f, 0.6f), new(0.05f, 0.24f, 0.82f), 0.05f, Cream, 5, 0.01f);
        });
    });

    public static Mesh OddLegs { get; } = Tripod(side: 1);

    public static Mesh EvenLegs { get; } = Tripod(side: -1);

    /// <summary>The front and hind leg of one side, and the middle leg of the other.</summary>
    private static Mesh Tripod(float side) => Mesh.Build(kit =>
    {
        foreach (var (x, z) in new[] { (side, -0.3f), (-side, 0), (side, 0.26f) })
            kit.Pipe([new(0.1f * x, 0.28f, z), new(0.48f * x, 0.38f, z * 1.5f), new(0.64f * x, 0, z * 2)], 0.038f, Dark, 4);
    });
}
