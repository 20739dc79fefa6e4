using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks.Events;

/// <summary>The bullies of the sea bed, the turtle that they chase, and the outfit for beating them.</summary>
public static class ReefLooks
{
    private static readonly Paint Carapace = Paint.Gloss(0xFF4030);
    private static readonly Paint Sharkskin = 0x5C74B0;
    private static readonly Paint Scales = Paint.Gloss(0x18C8C0);
    private static readonly Paint Tender = 0x88E098;

    public static Look Crab { get; } = new(
        "Crab",
        head => head.Shape(Head, new(0.64f, 0.34f, 0.44f), 0.85f, height: 0.14f).Fill(Head, Carapace).Mouth(Angry).Crosses()
            .Horn(Head, Carapace, 0.04f, 0.035f, new(0.11f, 0.26f, 0.05f), new(0.14f, 0.44f, 0.07f))
            .Lump(Head, new(0.14f, 0.48f, 0.07f), new(0.19f), White).Lump(Head, new(0.125f, 0.47f, 0.15f), new(0.08f), Ink)
            .Lump(Head, new(0.14f, 0.555f, 0.1f), new(0.23f, 0.08f, 0.19f), Wine, roll: 22)
            .Horn(Head, Carapace, 0.06f, 0.01f, new(0.28f, 0.17f, 0), new(0.42f, 0.24f, 0)),
        body => body.Fill(Chest, Carapace).Arms(Carapace, Carapace, Carapace, 0.7f).Wrap(Chest, -1, 0.36f, Sand, 0.008f, to: 45)
            .Pair(HandR, Pincer)
            .Each([0.02f, 0.14f], y =>
                body.Horn(Chest, Wine, 0.04f, 0.015f, new(0.18f, y, -0.08f), new(0.42f, y + 0.04f, -0.2f), new(0.5f, y - 0.16f, -0.22f))),
        legs => legs.Legs(Carapace, Carapace, Wine, 0.7f).KneePads(Carapace).Paws(Carapace, Cream));

    public static Look Hammerhead { get; } = new(
        "Hammerhead",
        head => head.Shape(Head, new(0.42f, 0.5f, 0.44f), 0.8f).Fill(Head, Sharkskin).Wrap(Head, -1, 0.2f, White, 0.006f, to: 90)
            .Lump(Head, new(0, 0.36f, 0.1f), new(0.9f, 0.2f, 0.3f), Sharkskin, 0.55f)
            .Lump(Head, new(0.38f, 0.35f, 0.2f), new(0.17f), Yellow).Lump(Head, new(0.37f, 0.34f, 0.275f), new(0.07f), Ink)
            .Lump(Head, new(0.36f, 0.43f, 0.22f), new(0.24f, 0.06f, 0.16f), Ink, roll: 20)
            .Patch(Head, 0, 0.11f, new(0.28f, 0.12f, 0.05f), Wine)
            .Each([0, 0.06f, 0.12f], x => head.Dot(Head, x, 0.14f, new(0.045f, 0.08f, 0.08f), White)),
        body => body.Shape(Chest, new(0.46f, 0.62f, 0.33f), 0.66f, 0.3f).Fill(Chest, Red).Stripes(White, 0.1f, 0.26f)
            .Arms(Sharkskin, Sharkskin, Red, 1.2f).ShoulderPads(Red).Lump(HandR, Vector3.Zero, new(0.24f), Carapace, 0.8f).On(Chest, Fin),
        legs => legs.Shorts(Red, Sharkskin).Belt(Sand).Lump(FootR, new(0, -0.03f, 0.12f), new(0.24f, 0.1f, 0.46f), Sharkskin, 0.7f),
        bulk: 1.3f);

    public static Look Kraken { get; } = new(
        "Kraken",
        head => head.Shape(Head, new(0.54f, 0.5f, 0.5f), 0.95f).Fill(Head, Carapace).Eyes(Angry, Wine)
            .Each([0.05f, 0.15f, 0.23f], x => head.Horn(
                Head, Carapace, 0.06f, 0.02f, new(x, 0.08f, 0.22f - x * 0.5f), new(x * 1.3f, -0.14f, 0.32f - x * 0.5f),
                    new(x * 1.8f, -0.12f, 0.44f - x * 0.5f)))
            .On(Head, kit => kit.Stack(4, 0.11f, coil =>
                kit.Torus(new(0, 0.4f, -0.03f * coil), 0.22f - coil * 0.06f, 0.085f - coil * 0.008f, coil % 2 == 0 ? Cream : Pink))),
        body => body.Top(Red, Carapace).Cuirass(Plate).ShoulderPads(Cream, 1.25f).Gauntlets(Gold)
            .Star(Chest, 0, 0.24f, 0.12f, Orange, 0.045f).On(HandL, Scallop),
        legs => legs.Trousers(Wine, 0.95f).Belt(Gold).ThighPlates(Carapace).Boots(Gold, 0.22f),
        bulk: 1.3f);

    public static Look Turtle { get; } = new(
        "Turtle",
        head => head.Shape(Head, new(0.48f, 0.44f, 0.44f), 0.9f).Fill(Head, Tender).Eyes(Worried, Green).Mouth(Worried).Cheeks(Pink)
            .Beret(White),
        body => body.Tee(White, Tender, Tender).Scarf(Green).Lump(Chest, new(0, 0.14f, -0.16f), new(0.62f, 0.7f, 0.36f), Green)
            .Lump(Chest, new(0, 0.14f, -0.12f), new(0.7f, 0.78f, 0.1f), Cream),
        legs => legs.Shorts(White, Tender).Paws(Tender, White),
        bulk: 0.9f);

    public static Look SeaKing { get; } = new(
        "Sea King",
        head => head.Fill(Head, BrownSkin).Nose(BrownSkin).Eyes(Bold, White).Beard(0xA8F4F0, 0.22f).Mouth(Bold, 0.03f).Nape(0xA8F4F0, 0)
            .Dome(Scales).Wrap(Head, 0.31f, 0.38f, Gold, 0.055f).Dot(Head, 0, 0.36f, new(0.11f, 0.11f, 0.2f), Neon)
            .Each([0, 0.1f, 0.19f], x =>
                head.Horn(Head, Gold, 0.05f, 0.012f, new(x, 0.38f, 0.21f - x * x * 3), new(x * 1.3f, 0.72f - x * 0.8f, 0.2f - x * x * 3)))
            .Each([0, 1.5f], i => head.Lump(Head, new(0.3f, 0.28f - i * 0.07f, -0.03f), new(0.24f, 0.08f, 0.04f), Pink, roll: 40 - i * 30)),
        body => body.Top(Scales, BrownSkin).Cuirass(Gold).ShoulderPads(Pink, 1.15f).Gauntlets(Gold).Cape(Blue)
            .Star(Chest, 0, 0.27f, 0.095f, Neon, 0.04f).On(Chest, Trident),
        legs => legs.Trousers(Scales).Skirt(Blue, 0.14f, 0.29f, Gold).Belt(Gold, Neon).Boots(Gold, 0.22f));

    public static IEnumerable<Look> Cast => [Crab, Hammerhead, Kraken, Turtle];

    private static void Pincer(MeshKit kit)
    {
        kit.Ball(default, new Vector3(0.2f, 0.26f, 0.26f), Carapace, 8);
        foreach (var side in MeshKit.Sides)
            kit.Rod(new(0, -0.05f, side * 0.07f), new(0, -0.28f, side * 0.1f), 0.08f, Carapace, 6, 0.015f);
    }

    private static void Fin(MeshKit kit)
    {
        using (kit.At(yaw: 90))
            kit.Prism([new(0.12f, 0.05f), new(0.32f, 0.25f), new(0.5f, 0.66f), new(0.12f, 0.45f)], 0.07f, Sharkskin);
    }

    private static void Scallop(MeshKit kit)
    {
        for (var rib = -3; rib <= 3; rib++)
        {
            using (kit.At(new(0, -0.32f, 0.13f), roll: rib * 15))
                kit.Ball(Vector3.Up * 0.34f, new Vector3(0.16f, 0.68f, 0.09f), rib % 2 == 0 ? Cream : Pink, 6);
        }
    }

    private static void Trident(MeshKit kit)
    {
        using var slung = kit.At(new(0, 0.2f, -0.27f), roll: -32);
        kit.Rod(Vector3.Down * 0.3f, Vector3.Up * 0.62f, 0.025f, Gold, 6);
        kit.Box(Vector3.Up * 0.6f, new(0.3f, 0.05f, 0.05f), Gold, 0.015f);
        kit.Row(3, 0.13f, _ => kit.Rod(Vector3.Up * 0.6f, Vector3.Up * 0.86f, 0.035f, Neon, 5, 0.008f));
    }
}
