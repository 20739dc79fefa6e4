using static Vantors.Content.Props.Models.Details;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Models;

/// <summary>What stands in offices and vaults.</summary>
internal static class OfficeModels
{
    public static readonly Model Desk = new(1.6f, 0.78f, 0.8f, kit =>
    {
        kit.Box(new(0, 0.735f, 0), new(1.6f, 0.09f, 0.8f), LightWood);
        kit.Block(new(0.52f, 0, 0), new(0.46f, 0.7f, 0.7f), White);
        kit.Block(new(-0.72f, 0, 0), new(0.08f, 0.7f, 0.7f), White, 0.03f);
        kit.Grille(new(0.52f, 0.36f, 0.35f), 0.2f, 0.5f, 3, Teal);
        kit.Block(new(-0.15f, 0.78f, -0.15f), new(0.22f, 0.16f, 0.12f), Steel, 0.02f, 0.4f);
        kit.Box(new(-0.15f, 1.1f, -0.13f), new(0.66f, 0.42f, 0.06f), Steel, 0.025f);
        kit.Plate(new(-0.15f, 1.1f, -0.105f), 0.57f, 0.33f, Screen);
        kit.Block(new(-0.15f, 0.78f, 0.18f), new(0.48f, 0.03f, 0.17f), Cream, 0);
        kit.Rod(new(0.5f, 0.78f, 0.1f), new(0.5f, 0.91f, 0.1f), 0.06f, Orange);
    });

    public static readonly Model Chair = new(0.6f, 1.08f, 0.6f, kit =>
    {
        kit.Around(5, _ =>
        {
            kit.Beam(new(0, 0.12f, 0), new(0, 0.08f, 0.29f), 0.05f, Steel, 0);
            kit.Ball(new(0, 0.04f, 0.28f), 0.09f, Ink, 5);
        });
        kit.Rod(new(0, 0.1f, 0), new(0, 0.44f, 0), 0.04f, Chrome, 6);
        kit.Box(new(0, 0.48f, 0), new(0.54f, 0.13f, 0.52f), Blue, 0.06f);
        using (kit.At(new(0, 0.55f, -0.22f), pitch: -8))
            kit.Block(Vector3.Zero, new(0.5f, 0.54f, 0.12f), Blue, 0.055f, 0.85f);
        kit.Mirrored(() => kit.Pipe([new(0.27f, 0.48f, 0.1f), new(0.3f, 0.68f, 0.1f), new(0.27f, 0.7f, -0.24f)], 0.028f, Steel, 5));
    });

    public static readonly Model Shelf = new(1.3f, 1.9f, 0.45f, kit =>
    {
        kit.Block(new(0, 0, -0.19f), new(1.24f, 1.86f, 0.05f), DarkWood, 0);
        kit.Mirrored(() => kit.Block(new(0.61f, 0, 0), new(0.08f, 1.9f, 0.45f), Wood, 0.025f));
        for (var board = 0; board < 5; board++)
            kit.Block(new(0, 0.04f + board * 0.45f, 0), new(1.2f, 0.06f, 0.44f), LightWood, 0);
        for (var book = 0; book < 28; book++)
        {
            var foot = new Vector3(book % 7 * 0.155f - 0.47f, 0.1f + book / 7 * 0.45f, 0.02f);
            if (Scatter.Wobble(book) > -0.6f)
                kit.Block(foot, new(0.13f, 0.29f + Scatter.Wobble(book, 1) * 0.06f, 0.28f), Assorted(book * 5 + book / 3), 0);
        }
    });

    public static readonly Model FileCabinet = new(0.6f, 1.3f, 0.62f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.6f, 1.3f, 0.6f), Teal, 0.05f);
        for (var drawer = 0; drawer < 3; drawer++)
        {
            kit.Box(new(0, 0.25f + drawer * 0.4f, 0.3f), new(0.5f, 0.34f, 0.06f), Teal.Lighter(0.35f), 0.02f);
            kit.Plate(new(0, 0.32f + drawer * 0.4f, 0.33f), 0.16f, 0.08f, Cream);
            kit.Plate(new(0, 0.2f + drawer * 0.4f, 0.345f), 0.24f, 0.04f, Steel);
        }
    });

    public static readonly Model WaterCooler = new(0.45f, 1.5f, 0.45f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.44f, 0.95f, 0.44f), White, 0.06f);
        kit.Plate(new(0, 0.68f, 0.215f), 0.28f, 0.28f, Steel);
        kit.Mirrored(() => kit.Box(new(0.07f, 0.75f, 0.25f), new(0.06f, 0.08f, 0.07f), Blue, 0));
        kit.Lathe(Paint.Pane(0x4FB8FA), 10, new(0.07f, 0.95f), new(0.2f, 1.06f), new(0.21f, 1.42f), new(0.16f, 1.5f), new(0, 1.5f));
        kit.Torus(new(0, 1.25f, 0), 0.2f, 0.02f, Blue.Lighter(0.6f), 10, 4);
    });

    public static readonly Model PaperStack = new(0.5f, 0.6f, 0.5f, kit =>
    {
        for (var i = 0; i < 7; i++)
        {
            using var place = kit.At(new(0, i * 0.085f, 0), yaw: Scatter.Wobble(i) * 22);
            kit.Block(Vector3.Zero, new(0.38f, 0.08f, 0.48f), i % 3 == 1 ? Assorted(i) : Cream, 0);
        }
    });

    public static readonly Model Safe = new(1, 1.25f, 0.9f, kit =>
    {
        Corners(0.36f, 0.3f, foot => kit.Block(foot, new(0.16f, 0.12f, 0.16f), Ink, 0));
        kit.Block(new(0, 0.1f, 0), new(1, 1.15f, 0.86f), Paint.Gloss(0x4A6AA8), 0.09f);
        kit.Box(new(0, 0.68f, 0.43f), new(0.76f, 0.9f, 0.08f), Paint.Gloss(0x6C8CCC));
        using var wheel = kit.At(new(0, 0.68f, 0.53f), pitch: 90);
        kit.Torus(Vector3.Zero, 0.2f, 0.035f, Gold, 12, 5);
        kit.Around(3, _ => kit.Beam(Vector3.Zero, new(0, 0, 0.2f), 0.05f, Gold, 0));
        kit.Ball(Vector3.Zero, 0.15f, Gold, 6);
    });

    public static readonly Model GoldStack = new(0.95f, 0.62f, 0.6f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.98f, 0.08f, 0.64f), DarkWood, 0.02f);
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 3 - row; i++)
                kit.Block(new((i - 1 + row / 2f) * 0.3f, 0.08f + row * 0.18f, 0), new(0.28f, 0.18f, 0.56f), Gold, 0.025f, 0.78f);
        }
    });

    public static readonly Model MoneyBag = new(0.6f, 0.8f, 0.6f, kit =>
    {
        kit.Lathe(0xE8CC90, 10, new(0, 0), new(0.24f, 0.02f), new(0.33f, 0.22f), new(0.27f, 0.46f), new(0.09f, 0.62f));
        kit.Lathe(0xE8CC90, 10, new(0.09f, 0.62f), new(0.19f, 0.8f), new(0, 0.74f));
        kit.Torus(new(0, 0.62f, 0), 0.1f, 0.035f, DarkWood, 8, 4);
        kit.Around(2, _ => kit.Rod(new(0, 0.29f, 0.28f), new(0, 0.3f, 0.335f), 0.13f, Green, 10));
        kit.Around(2, _ => kit.Plate(new(0, 0.3f, 0.33f), 0.05f, 0.16f, Cream));
    });

    public static readonly Model Picture = new(1.2f, 0.9f, 0.1f, kit =>
    {
        kit.Block(Vector3.Zero, new(1.2f, 0.9f, 0.07f), Gold, 0.03f);
        kit.Plate(new(0, 0.45f, 0.025f), 1.04f, 0.74f, 0xA8E0FF);
        kit.Rod(new(0.28f, 0.64f, 0.03f), new(0.28f, 0.64f, 0.046f), 0.1f, Orange, 10);
        using var canvas = kit.At(new Vector3(0, 0.08f, 0.035f));
        kit.Prism([new(-0.52f, 0), new(0.2f, 0), new(-0.18f, 0.56f)], 0.025f, Violet, 0);
        kit.Prism([new(-0.15f, 0), new(0.52f, 0), new(0.2f, 0.34f)], 0.035f, Green, 0);
    });

    public static readonly Model Clock = new(0.7f, 0.7f, 0.1f, kit =>
    {
        using var face = kit.At(new Vector3(0, 0.35f, 0));
        kit.Rod(new(0, 0, -0.04f), new(0, 0, 0.04f), 0.35f, Orange, 16);
        kit.Rod(Vector3.Zero, new(0, 0, 0.05f), 0.29f, Cream, 16);
        kit.Beam(new(0, 0, 0.05f), new(0.17f, 0.15f, 0.05f), 0.035f, Ink, 0);
        kit.Beam(new(0, 0, 0.05f), new(-0.13f, 0.08f, 0.05f), 0.045f, Ink, 0);
        for (var hour = 0; hour < 360; hour += 90)
            kit.Plate(new(Mathx.Sin(hour) * 0.24f, Mathx.Cos(hour) * 0.24f, 0.04f), 0.04f, 0.04f, Teal);
    });
}
