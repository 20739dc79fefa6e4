using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks.Events;

/// <summary>The sweets that have turned sour, the marshmallow that they chase, and the outfit for beating them.</summary>
public static class CandyLooks
{
    private static readonly Paint Dough = 0xC8702C;
    private static readonly Paint Jelly = Paint.Gloss(0xFF2848);
    private static readonly Paint Chocolate = Paint.Gloss(0x6A3420);
    private static readonly Paint[] Rainbow = [Pink, Orange, Yellow, Green, Blue, Purple];

    public static Look Gingerbread { get; } = new(
        "Gingerbread",
        head => head.Shape(Head, new(0.6f, 0.56f, 0.3f), 0.85f, height: 0.23f).Fill(Head, Dough).Eyes(Angry, White).Mouth(Angry)
            .Cheeks(Jelly).Each([0, 0.09f, 0.18f], x => head.Dot(Head, x, 0.44f - x * x * 2.2f, new(0.13f, 0.09f, 0.08f), White))
            .Lump(Head, new(0, 0.56f, 0), new(0.2f, 0.22f, 0.2f), Jelly),
        body => body.Shape(Chest, new(0.5f, 0.6f, 0.26f), 0.55f).Fill(Chest, Dough).Arms(Dough, Dough, Dough, 1.3f).Wrists(White, 0.1f)
            .Vest(Red, open: true).Collar(Red, 0.06f).Lump(Chest, new(0.08f, 0.42f, 0.15f), new(0.17f, 0.13f, 0.07f), Red)
            .Each([0.28f, 0.12f], y => body.Dot(Chest, 0, y, new(0.11f, 0.11f, 0.12f), y > 0.2f ? Green : Yellow)),
        legs => legs.Trousers(Dough, 1.2f).Belt(Red, White).Cuff(LowerLegR, 0.18f, 0.24f, 0.115f, White)
            .Lump(FootR, new(0, 0.02f, 0.03f), new(0.24f, 0.2f, 0.28f), Dough));

    public static Look JellyBear { get; } = new(
        "Jelly Bear",
        head => head.Shape(Head, new(0.56f, 0.48f, 0.46f), 0.85f).Fill(Head, Jelly).Eyes(Angry)
            .Lump(Head, new(0.22f, 0.46f, 0), new(0.24f, 0.24f, 0.14f), Jelly).Lump(Head, new(0.22f, 0.46f, 0.05f), new(0.12f), Pink)
            .Lump(Head, new(0, 0.08f, 0.2f), new(0.28f, 0.18f, 0.2f), Pink).Lump(Head, new(0, 0.13f, 0.3f), new(0.1f, 0.07f, 0.06f), Wine),
        body => body.Plump().Fill(Chest, Jelly).Arms(Jelly, Jelly, Jelly, 1.3f).Dot(Chest, 0, 0.14f, new(0.34f, 0.38f, 0.1f), Pink)
            .Lump(HandR, Vector3.Zero, new(0.24f), Jelly).Collar(Yellow, 0.06f),
        legs => legs.Trousers(Jelly, 1.15f).Paws(Jelly, Pink).Lump(Hips, new(0, 0, -0.2f), new(0.16f), Pink),
        bulk: 1.3f);

    public static Look LayerCake { get; } = new(
        "Layer Cake",
        head => head.Shape(Head, new(0.54f, 0.42f, 0.5f), 0.55f).Fill(Head, Chocolate).Eyes(Angry, Cream).Mouth(Angry).On(Head, kit =>
        {
            kit.Stack(3, 0.09f, tier => kit.Torus(Vector3.Up * 0.41f, 0.22f - tier * 0.075f, 0.075f, Cream));
            kit.Ball(Vector3.Up * 0.72f, 0.19f, Jelly);
            kit.Bar(Vector3.Up * 0.78f, new(0.06f, 0.92f, 0), 0.02f, Green);
        }),
        body => body.Arms(Chocolate, Chocolate, Cream).Gauntlets(Jelly).ShoulderPads(Cream, 1.1f).On(HandL, Peppermint).On(Chest, kit =>
        {
            kit.Stack(4, 0.13f, tier => kit.Drum(Vector3.Down * 0.08f, 0.28f - tier * 0.015f, 0.13f, tier % 2 == 0 ? Red : Cream, 14));
            kit.Around(8, _ => kit.Ball(new(0, 0.44f, 0.19f), 0.09f, Jelly, 6));
        }),
        legs => legs.Trousers(Chocolate, 0.95f).Skirt(Red, 0.12f, 0.3f, Gold).KneePads(Cream).Boots(Jelly, 0.2f),
        bulk: 1.3f);

    public static Look Marshmallow { get; } = new(
        "Marshmallow",
        head => head.Shape(Head, new(0.5f, 0.5f, 0.48f), 0.42f).Fill(Head, White).Eyes(Worried, Tan).Mouth(Worried).Cheeks(Pink)
            .Lump(Head, new(0.09f, 0.52f, 0), new(0.22f, 0.08f, 0.13f), Green, roll: 30),
        body => body.Shape(Chest, new(0.44f, 0.52f, 0.38f), 0.45f).Top(White, White).Scarf(Green).Buttons(Green),
        legs => legs.Shorts(Green, White).Sneakers(Green),
        bulk: 0.92f);

    public static Look Unicorn { get; } = new(
        "Unicorn",
        head => head.Face(FairSkin, Cheerful).Hood(White, Pink)
            .Horn(Head, Gold, 0.07f, 0.012f, new(0, 0.44f, 0.1f), new(0, 0.8f, 0.2f))
            .Horn(Head, White, 0.07f, 0.02f, new(0.17f, 0.42f, -0.02f), new(0.24f, 0.58f, -0.02f))
            .Each([0, 1, 2, 3, 4, 5], i => head.Lump(
                Head, new(0, 0.22f + Mathx.Cos(8 + i * 25) * 0.29f, Mathx.Sin(8 + i * 25) * -0.28f), new(0.18f, 0.21f, 0.21f),
                    Rainbow[(int)i])),
        body => body.Top(White, Pink).Star(Chest, 0, 0.34f, 0.06f, Gold, 0.01f)
            .Each([0, 1, 2, 3], i => body.Stripes(Rainbow[(int)i + 1], 0.22f - i * 0.055f))
            .Each([0, 1.5f], i => body.Lump(
                Chest, new(0.3f - i * 0.03f, 0.44f - i * 0.12f, -0.22f), new(0.52f - i * 0.08f, 0.15f, 0.06f), Rainbow[(int)i * 2],
                    roll: 38 - i * 22)),
        legs => legs.Trousers(White, 1.05f).Belt(Purple).Boots(Gold, 0.12f).Cuff(LowerLegR, 0.08f, 0.2f, 0.1f, Pink, 0.135f)
            .Each([0, 1], i => legs.Lump(Hips, new(0, 0.04f - i * 0.1f, -0.22f - i * 0.05f), new(0.17f), Rainbow[(int)i * 2])));

    public static IEnumerable<Look> Cast => [Gingerbread, JellyBear, LayerCake, Marshmallow];

    private static void Peppermint(MeshKit kit)
    {
        using var upright = kit.At(new(0, -0.04f, 0.11f), pitch: 90);
        kit.Drum(default, 0.34f, 0.06f, White, 16);
        kit.Around(6, _ => kit.Ball(new(0, 0.05f, 0.19f), new Vector3(0.15f, 0.06f, 0.28f), Jelly, 6));
    }
}
