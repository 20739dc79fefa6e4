/*
 * Defines the fancy dresses that a player can wear, each a Look made of a name and three functions
 * that dress the head, the body and the legs. Each function gets a builder and chains its steps on
 * it, from the basic colours and shapes to the pieces stuck on top. Where a piece repeats, Each
 * runs a step for every value in a list, and that step adds to the same builder. All gathers the
 * finished costumes.
 */
using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>The player's fancy dress.</summary>
public static class CostumeOutfits
{
    /// <summary>
    /// The paints stay above the costumes, since static initializers run from the top down and a
    /// paint read before its turn would still have its default value.
    /// </summary>
    private static readonly Paint Scales = 0x58C83C;
    private static readonly Paint Enamel = Paint.Gloss(White);

    /// <summary>
    /// The ruff is nine balls that are all given the same place, 0.18 before the middle; Around
    /// turns each to its own. Their centres come about 0.12 apart and each is 0.15 wide, so they
    /// overlap into a closed ring. The buttons sit 0.12 apart.
    /// </summary>
    public static Look Clown { get; } = new(
        "Clown",
        head => head.Fill(Head, White).Eyes(Cheerful, Blue).Mouth(Cheerful).Cheeks(Pink)
            .Dot(Head, 0, 0.16f, new(0.1f, 0.1f, 0.15f), Paint.Gloss(Orange))
            .Lump(Head, new(0.24f, 0.3f, -0.03f), new(0.25f), Teal).Lump(Head, new(0.12f, 0.24f, -0.17f), new(0.28f), Teal)
            .On(Head, kit => kit.Rod(new(0, 0.4f, 0), new(0.05f, 0.68f, 0), 0.12f, Yellow, 10, 0.03f))
            .On(Head, kit => kit.Ball(new(0.05f, 0.7f, 0), 0.1f, Pink)),
        body => body.Plump().Fill(Chest, Yellow).Arms(Pink, Teal, White, 1.1f).Wrists(White, 0.1f)
            .Each([0.06f, 0.18f, 0.3f], y => body.Dot(Chest, 0, y, new(0.085f), Purple))
            .On(Chest, kit => kit.Around(9, _ => kit.Ball(new(0, 0.43f, 0.18f), new Vector3(0.15f, 0.08f, 0.17f), White, 8))),
        legs => legs.Shape(Hips, new(0.54f, 0.36f, 0.44f), 0.85f, 0.15f).Breeches(Purple, White).Cuff(LowerLegR, 0.14f, 0.2f, 0.086f, Pink)
            .Shoes(Paint.Gloss(Orange), Yellow, 1.4f));

    /// <summary>
    /// The green stalk runs through three points behind the back, from the waist at 0.02 up to
    /// 0.58, and slants to one side as it climbs.
    /// </summary>
    public static Look Panda { get; } = new(
        "Panda",
        head => head.Shape(Head, new(0.5f, 0.45f, 0.44f), 0.85f).Fill(Head, White)
            .Dot(Head, 0.1f, 0.21f, new(0.15f, 0.19f, 0.03f), Dark, 24)
            .Eyes(Cheerful, Dark, 0.008f).Mouth(Cheerful).Dot(Head, 0, 0.148f, new(0.075f, 0.05f, 0.07f), Ink)
            .Lump(Head, new(0.19f, 0.41f, -0.01f), new(0.17f, 0.17f, 0.1f), Dark),
        body => body.Plump().Fill(Chest, White).Arms(Dark, Dark, Dark, 1.2f).Wrap(Chest, 0.3f, 1, Dark, 0.008f)
            .Horn(Chest, Green, 0.032f, 0.028f, new(0, 0.02f, -0.24f), new(0.12f, 0.3f, -0.25f), new(0.25f, 0.58f, -0.27f)),
        legs => legs.Shape(Hips, new(0.5f, 0.38f, 0.4f), 0.85f).Legs(White, Dark, Dark, 1.2f).Paws(Dark, Cream)
            .Lump(Hips, new(0, 0, -0.22f), new(0.14f), Dark));

    /// <summary>
    /// The teeth follow the curve of the snout: x / 4 sets the inner one, at 0.045, to a depth of
    /// 0.309 and the outer one, at 0.135, back to 0.286. The spines down the back are 0.15 apart
    /// and taper from 0.07 to 0.016.
    /// </summary>
    public static Look Dino { get; } = new(
        "Dino",
        head => head.Face(FairSkin, Cheerful).Hood(Scales, Scales).Lump(Head, new(0, 0.41f, 0.15f), new(0.42f, 0.17f, 0.42f), Scales, 0.7f)
            .Crest(Orange, 0.14f, 0.22f).Lump(Head, new(0.14f, 0.5f, 0.1f), new(0.13f), White)
            .Lump(Head, new(0.15f, 0.51f, 0.155f), new(0.06f), Ink)
            .Each([0.045f, 0.135f], x => head.Pair(Head, kit =>
                kit.Rod(new(x, 0.36f, 0.32f - x / 4), new(x, 0.29f, 0.32f - x / 4), 0.03f, White, 6, 0.006f))),
        body => body.Plump().Top(Scales, Scales).Dot(Chest, 0, 0.16f, new(0.32f, 0.38f, 0.08f), 0xF4EC8C)
            .Each([0.05f, 0.2f, 0.35f], y => body.On(Chest, kit =>
                kit.Rod(new(0, y, -0.16f), new(0, y + 0.04f, -0.34f), 0.07f, Orange, 6, 0.016f))),
        legs => legs.Trousers(Scales, 1.18f).Paws(Scales, White)
            .Horn(Hips, Scales, 0.13f, 0.03f, new(0, 0.02f, -0.1f), new(0, -0.03f, -0.34f), new(0.08f, 0.06f, -0.56f)));

    /// <summary>
    /// The comb is an arch, highest in the middle: 0.47 - 3z² gives 0.434, 0.47 and 0.44. Each row
    /// of arm feathers hangs 0.07 below the last. The tail feathers fan out by their x, as 0 gives
    /// no roll and 0.09 gives -27 degrees.
    /// </summary>
    public static Look Chicken { get; } = new(
        "Chicken",
        head => head.Fill(Head, Yellow).Eyes(Bold, Orange)
            .Each([-0.11f, 0, 0.1f], z => head.Lump(Head, new(0, 0.47f - z * z * 3, z), new(0.07f, 0.2f, 0.14f), Pink))
            .Pin(Head, 0, 0.135f, kit => kit.Rod(Vector3.Back * 0.02f, Vector3.Forward * 0.16f, 0.075f, Orange, 8, 0.018f))
            .Lump(Head, new(0.025f, 0.02f, 0.2f), new(0.06f, 0.12f, 0.06f), Pink),
        body => body.Plump().Top(Yellow, Yellow).Collar(White, 0.07f).Dot(Chest, 0, 0.2f, new(0.3f, 0.34f, 0.08f), White)
            .Each([0, 1, 2], i => body.Lump(LowerArmR, new(0.02f, -0.02f - i * 0.07f, -0.1f), new(0.05f, 0.1f, 0.24f), White, pitch: -25)),
        legs => legs.Legs(Yellow, Orange, Orange, 0.45f).Lump(UpperLegR, new(0.01f, -0.1f, 0), new(0.27f, 0.36f, 0.3f), Yellow)
            .Each([-0.1f, 0, 0.1f], x => legs.Horn(FootR, Orange, 0.045f, 0.03f, new(0, -0.03f, 0), new(x, -0.05f, 0.21f)))
            .Each([0, 0.09f], x => legs.Lump(Hips, new(x, 0.12f, -0.26f), new(0.1f, 0.32f, 0.08f), White, roll: x * -300, pitch: -45)));

    /// <summary>
    /// The one costume without Plump. Arms and legs are thinned to 0.75, and the enamel plates go
    /// on over them.
    /// </summary>
    public static Look Android { get; } = new(
        "Android",
        head => head.Shape(Head, new(0.5f, 0.42f, 0.42f), 0.5f).Fill(Head, Enamel)
            .Wrap(Head, 0.07f, 0.33f, Paint.Gloss(Ink), 0.005f, to: 45)
            .GlowingEyes(Neon, 0.1f, 0, 0.002f).Patch(Head, 0, 0.115f, new(0.1f, 0.02f, 0.03f), Neon).EarMuffs(Paint.Gloss(Blue))
            .Horn(Head, Paint.Gloss(Blue), 0.04f, 0.012f, new(0.27f, 0.26f, -0.02f), new(0.3f, 0.54f, -0.12f)),
        body => body.Fill(Chest, Dark).Arms(Dark, Dark, Enamel, 0.75f).Cuirass(Enamel).ShoulderPads(Paint.Gloss(Blue)).Gauntlets(Enamel)
            .Dot(Chest, 0, 0.28f, new(0.12f, 0.12f, 0.12f), Neon).Tanks(Enamel, Neon)
            .Lump(Chest, new(0.27f, 0.33f, -0.27f), new(0.34f, 0.1f, 0.04f), Paint.Gloss(Blue), roll: 30),
        legs => legs.Legs(Enamel, Dark, Dark, 0.75f).Belt(Dark, Neon).ThighPlates(Enamel).KneePads(Paint.Gloss(Blue))
            .Cuff(LowerLegR, 0.08f, 0.34f, 0.09f, Enamel, 0.125f).Shoes(Enamel, Neon, 1.08f));

    /// <summary>
    /// A new costume must be added here too, or whoever goes through this list will not meet it.
    /// </summary>
    public static IEnumerable<Look> All => [Clown, Panda, Dino, Chicken, Android];
}
