using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>The enemies of themed levels, who are not quite people.</summary>
public static class CreatureLooks
{
    private static readonly Paint Rotten = 0x8FC65A;
    private static readonly Paint AlienHide = 0xB07CF5;
    private static readonly Paint Bun = 0xF0A548;

    public static Look Snowman { get; } = new(
        "Snowman",
        head => head.Shape(Head, new(0.48f, 0.46f, 0.46f), 1).Fill(Head, White).Dot(Eyes, 0.085f, 0.225f, new(0.07f, 0.075f, 0.04f), Ink)
            .Crosses().Patch(Head, 0.088f, 0.28f, new(0.12f, 0.028f, 0.04f), Leather, 24)
            .Hat(Dark, Red, brim: 0.3f, height: 0.27f, top: 0.21f)
            .Pin(Head, 0, 0.17f, kit => kit.Rod(Vector3.Zero, Vector3.Forward * 0.2f, 0.046f, Orange, 8, 0.012f))
            .Each([0, 0.05f, 0.095f], x => head.Dot(Head, x, 0.1f - 3 * x * x, new(0.032f), Ink)),
        body => body.Plump().Fill(Chest, White).Arms(Leather, Leather, Red, 0.55f).Wrists(Red, 0.07f).Vest(Red, open: true).Scarf(Red)
            .Buttons(Ink),
        legs => legs.Shape(Hips, new(0.6f, 0.52f, 0.54f), 1, height: -0.06f).Trousers(White, 1.1f).Boots(Red, top: White));

    public static Look Burger { get; } = new(
        "Burger",
        head => head.Shape(Head, new(0.58f, 0.56f, 0.54f), 0.95f, height: 0.17f).Wrap(Head, 0.16f, 1, Bun, 0).Eyes(Angry, lift: 0.004f)
            .Lump(Head, new(0, 0.14f, 0), new(0.57f, 0.06f, 0.54f), Red)
            .Lump(Head, new(0, 0.06f, 0), new(0.6f, 0.1f, 0.56f), 0x5E3018, 0.9f)
            .Block(Head, new(0, 0.108f, 0), new(0.5f, 0.022f, 0.5f), Yellow, 0.01f)
            .Lump(Head, new(0, -0.015f, 0), new(0.54f, 0.1f, 0.5f), Bun, 0.85f)
            .On(Head, kit => kit.Around(9, _ => kit.Ball(new(0, 0.158f, 0.255f), new Vector3(0.17f, 0.035f, 0.11f), Green, 6)))
            .Each([0, 0.08f, 0.16f], x => head.Dot(Head, x, 0.39f - x * 0.3f, new(0.022f, 0.04f, 0.02f), Cream, x * 200)),
        body => body.Tee(Red, WarmSkin, White).Wrap(Chest, -1, 0.3f, White, 0.012f, to: 45).Braces(White)
            .Star(Chest, 0, 0.18f, 0.07f, Yellow, 0.012f),
        legs => legs.Trousers(Wine).Waistband(White).Patch(Hips, 0, -0.03f, new(0.3f, 0.26f, 0.04f), White).Sneakers(Yellow));

    public static Look Zombie { get; } = new("Zombie", ZombieHead, ZombieBody, ZombieLegs);

    /// <summary>What is left of a zombie that was shot in two.</summary>
    public static Look HalfZombie { get; } = new(
        "Zombie Half",
        head => head,
        body => body.Lump(Hips, new(0, 0.17f, 0), new(0.34f, 0.1f, 0.24f), Rotten)
            .Lump(Hips, new(0, 0.21f, 0), new(0.13f, 0.04f, 0.11f), Cream),
        ZombieLegs);

    public static Look Robot { get; } = new(
        "Robot",
        head => head.Shape(Head, new(0.46f, 0.4f, 0.4f), 0.35f).Fill(Head, Silver).Patch(Head, 0, 0.22f, new(0.36f, 0.15f, 0.03f), Ink)
            .GlowingEyes(Paint.Glow(0xFF5040), 0.06f, 16, 0.01f).EarMuffs(Paint.Gloss(Red))
            .Block(Head, new(0, 0.42f, 0), new(0.2f, 0.06f, 0.2f), Paint.Gloss(Red))
            .Each([0.025f, 0.075f], x => head.Patch(Head, x, 0.08f, new(0.028f, 0.06f, 0.02f), Ink))
            .Horn(Head, Plate, 0.018f, 0.012f, new(0, 0.42f, 0), new(0, 0.57f, 0)).Lump(Head, new(0, 0.6f, 0), new(0.09f), Amber),
        body => body.Shape(Chest, new(0.44f, 0.4f, 0.34f), 0.35f, 0.14f, 0.25f).Fill(Chest, Paint.Gloss(Red))
            .Arms(Plate, Plate, Silver, 0.6f)
            .ShoulderPads(Silver, 0.9f).Gauntlets(Paint.Gloss(Red)).Lump(Chest, Vector3.Zero, new(0.26f, 0.2f, 0.22f), Dark)
            .Patch(Chest, 0, 0.26f, new(0.24f, 0.17f, 0.03f), Ink)
            .Each([0, 0.07f], x => body.Dot(Chest, x, 0.26f, new(0.05f, 0.09f, 0.05f), Amber)),
        legs => legs.Shape(Hips, new(0.36f, 0.2f, 0.26f), 0.4f, height: 0).Legs(Silver, Plate, Plate, 0.6f).KneePads(Silver)
            .Block(LowerLegR, new(0, -0.22f, 0), new(0.21f, 0.26f, 0.22f), Paint.Gloss(Red), 0.04f, 0.8f)
            .Block(FootR, new(0, -0.02f, 0.05f), new(0.21f, 0.12f, 0.34f), Silver, 0.04f));

    public static Look Alien { get; } = new(
        "Alien",
        head => head.Shape(Head, new(0.47f, 0.52f, 0.44f), 0.95f, 0.3f, 0.25f).Fill(Head, AlienHide)
            .Antennae(AlienHide, Paint.Glow(0xB8FF50)).Crosses()
            .Dot(Eyes, 0.115f, 0.225f, new(0.17f, 0.105f, 0.05f), Paint.Gloss(Ink), 28)
            .Dot(Eyes, 0.1f, 0.225f, new(0.03f, 0.065f, 0.062f), Amber)
            .Dot(Head, 0, 0.35f, new(0.07f, 0.07f, 0.04f), Amber).Patch(Head, 0, 0.09f, new(0.08f, 0.018f, 0.02f), Ink)
            .Horn(Head, AlienHide, 0.05f, 0.012f, new(0.2f, 0.22f, -0.02f), new(0.35f, 0.33f, -0.06f)),
        body => body.Top(Paint.Gloss(Red), AlienHide).Gauntlets(Silver).Collar(Silver, 0.055f).Tanks(Paint.Glow(0xB8FF50), Plate)
            .Lump(UpperArmR, new(0.04f, 0.06f, 0), new(0.3f, 0.06f, 0.22f), Silver, roll: 20)
            .Dot(Chest, 0, 0.26f, new(0.12f, 0.12f, 0.05f), Amber),
        legs => legs.Trousers(Paint.Gloss(Wine), 0.85f).Belt(Silver, Amber).Boots(Silver, 0.22f, top: Silver),
        bulk: 0.88f);

    public static IEnumerable<Look> All => [Snowman, Burger, Zombie, HalfZombie, Robot, Alien];

    private static Tailor ZombieHead(Tailor head) => head.Fill(Head, Rotten).Ears(Rotten).Mouth(Angry).Nape(Slate, 0.18f).Crosses()
        .Dot(Eyes, 0.09f, 0.23f, new(0.135f, 0.135f, 0.06f), Cream, once: true)
        .Dot(Eyes, -0.09f, 0.215f, new(0.092f, 0.075f, 0.04f), Cream, once: true)
        .Dot(Eyes, 0.09f, 0.22f, new(0.036f, 0.036f, 0.07f), Wine)
        .Patch(Head, -0.09f, 0.262f, new(0.12f, 0.034f, 0.05f), Slate, -20, once: true)
        .Wrap(Head, 0.33f, 0.375f, Red, 0.016f).Knot(Red).Lump(Head, new(0.065f, 0.41f, 0), new(0.17f, 0.13f, 0.26f), Pink);

    private static Tailor ZombieBody(Tailor body) =>
        body.Tee(Red, Rotten, Rotten).Dot(Chest, 0.09f, 0.15f, new(0.16f, 0.17f, 0.025f), Rotten, once: true)
        .Each([0.12f, 0.17f], y => body.Patch(Chest, 0.09f, y, new(0.11f, 0.02f, 0.035f), Cream, 10, once: true))
        .Dot(Chest, -0.11f, 0.32f, new(0.08f, 0.06f, 0.02f), Rotten, once: true).Cuff(LowerArmR, 0.05f, 0.13f, 0.076f, Cream);

    private static Tailor ZombieLegs(Tailor legs) =>
        legs.Legs(Slate, Slate, Rotten, 0.9f).Cuff(LowerLegR, -0.02f, 0.12f, 0.095f, Slate, 0.108f).Belt(Sand, Sand).Paws(Rotten, Cream);
}
