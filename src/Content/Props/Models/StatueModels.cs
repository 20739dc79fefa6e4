using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Models;

/// <summary>A marble champion who lifts a golden ball, stone by stone.</summary>
internal static class StatueModels
{
    public static readonly Model Plinth = new(1.1f, 0.7f, 1.1f, kit =>
    {
        kit.Block(Vector3.Zero, new(1.1f, 0.16f, 1.1f), Stone.Darker(0.2f));
        kit.Block(new(0, 0.16f, 0), new(0.88f, 0.42f, 0.88f), Stone.Darker(0.1f));
        kit.Block(new(0, 0.58f, 0), new(1.02f, 0.12f, 1.02f), Stone.Darker(0.2f));
        kit.Plate(new(0, 0.37f, 0.44f), 0.46f, 0.2f, Gold);
    });

    public static readonly Model Leg = new(0.26f, 0.7f, 0.3f, kit =>
    {
        kit.Block(new(0, 0, 0.05f), new(0.22f, 0.12f, 0.38f), Stone);
        kit.Capsule(new(0, 0.16f, 0), new(0, 0.62f, 0), 0.1f, Stone, 8, 0.14f);
    });

    public static readonly Model Torso = new(0.56f, 0.75f, 0.36f, kit =>
    {
        kit.Block(new(0, -0.06f, 0), new(0.64f, 0.3f, 0.4f), Stone, 0.07f, 0.75f);
        kit.Block(new(0, 0.2f, 0), new(0.5f, 0.08f, 0.34f), Gold, 0.03f);
        kit.Block(new(0, 0.26f, 0), new(0.46f, 0.49f, 0.28f), Stone, 0.1f, 1.4f);
    });

    public static readonly Model Head = new(0.36f, 0.42f, 0.36f, kit =>
    {
        kit.Ball(new(0, 0.21f, 0), new Vector3(0.38f, 0.44f, 0.38f), Stone, 10, 0.85f);
        kit.Block(new(0, 0.14f, 0.19f), new(0.08f, 0.13f, 0.08f), Stone, 0.02f, 0.5f);
        kit.Torus(new(0, 0.33f, 0), 0.18f, 0.035f, Gold, 10, 4);
    });

    public static readonly Model Arm = new(0.2f, 0.7f, 0.2f, kit =>
    {
        kit.Capsule(new(-0.08f, 0.06f, 0), new(0.08f, 0.34f, 0), 0.11f, Stone, 8, 0.09f);
        kit.Capsule(new(0.08f, 0.34f, 0), new(-0.1f, 0.74f, 0), 0.085f, Stone, 8);
    });

    public static readonly Model Orb = new(0.56f, 0.56f, 0.56f, kit => kit.Ball(new(0, 0.28f, 0), 0.64f, Gold, 12));
}
