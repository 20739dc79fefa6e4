using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>The player's outfits from tales and history.</summary>
public static class StoryOutfits
{
    public static Look Sheriff { get; } = new(
        "Sheriff",
        head => head.Face(WarmSkin, Bold, BrownHair).Nape(BrownHair).Moustache(BrownHair, -30)
            .Hat(Tan, Leather, brim: 0.38f, height: 0.23f, top: 0.15f, curl: 0.07f),
        body => body.Top(Cream, Tan).Vest(Leather, open: true).Gauntlets(Tan).Scarf(Teal).Star(Chest, 0.135f, 0.27f, 0.06f, Gold, 0.02f)
            .On(Chest, kit =>
            {
                using (kit.At(new(0, 0.2f, -0.21f), pitch: 90))
                    kit.Torus(Vector3.Zero, 0.12f, 0.035f, Sand);
            }),
        legs => legs.Trousers(Denim).Belt(Leather).ThighPlates(Tan).Cuff(LowerLegR, 0, 0.27f, 0.1f, Tan, 0.135f).Shoes(Leather, Dark)
            .Lump(FootR, new(0, 0, -0.13f), new(0.02f, 0.09f, 0.09f), Gold));

    public static Look Pirate { get; } = new(
        "Pirate",
        head => head.Face(WarmSkin, Bold).Stubble(WarmSkin).Nape(DarkHair, 0.02f).EyePatch().Dome(Teal, 0.02f).Knot(Teal).On(Head, kit =>
        {
            using var frame = kit.At(new(0, 0.35f, 0.06f), pitch: -12);
            Vector2[] half = [new(0.38f, 0), new(0.33f, 0.11f), new(0.2f, 0.14f), new(0.11f, 0.26f)];
            kit.Prism([.. half, .. half.Reverse().Select(point => point with { X = -point.X })], 0.28f, Dark, 0.05f);
            kit.Box(new(0, 0.015f, 0), new(0.72f, 0.035f, 0.29f), Gold, 0.015f);
            kit.Ball(new(0, 0.15f, 0.14f), new Vector3(0.1f, 0.1f, 0.03f), White);
        }),
        body => body.Fill(Chest, White).Stripes(Blue, 0.08f, 0.18f, 0.28f).Arms(Navy, Navy, WarmSkin).Vest(Navy, open: true)
            .Wrists(Gold, 0.1f)
            .Scarf(Teal).Lump(UpperArmR, new(0.02f, 0.065f, 0), new(0.21f, 0.07f, 0.18f), Gold, 0.7f),
        legs => legs.Breeches(Slate, White).Belt(Teal).Boots(Leather, 0.22f, top: Tan));

    public static Look Ninja { get; } = new(
        "Ninja",
        head => head.Balaclava(Navy.Darker(0.3f), FairSkin, Bold).Wrap(Head, 0.31f, 0.365f, Teal, 0.014f).Knot(Teal)
            .Patch(Head, 0, 0.338f, new(0.14f, 0.06f, 0.05f), Silver),
        body => body.Top(Navy.Darker(0.3f), Dark).Gauntlets(Slate).Bandolier(Teal, loaded: false).Collar(Teal)
            .Horn(Chest, Ink, 0.028f, 0.028f, new(-0.22f, -0.02f, -0.2f), new(0.22f, 0.5f, -0.24f))
            .Horn(Chest, Gold, 0.042f, 0.024f, new(0.22f, 0.5f, -0.24f), new(0.33f, 0.63f, -0.25f)),
        legs => legs.Breeches(Navy.Darker(0.3f), Slate).Belt(Teal, Teal)
            .Each([0.1f, 0.2f], y => legs.Cuff(LowerLegR, y, y + 0.04f, 0.087f, White))
            .Shoes(Dark, Slate, 0.9f));

    public static Look Knight { get; } = new(
        "Knight",
        head => head.Fill(Head, Ink).Dome(Silver, 0.04f, 0.265f).Wrap(Head, -1, 0.17f, Silver, 0.04f).Flaps(Silver)
            .GlowingEyes(White, 0.05f, 0, 0)
            .Block(Head, new(0, 0.19f, 0.24f), new(0.045f, 0.32f, 0.05f), Gold, 0.015f).Wrap(Head, 0.265f, 0.305f, Gold, 0.048f)
            .Horn(Head, Blue, 0.06f, 0.1f, new(0, 0.47f, 0), new(0, 0.58f, -0.1f))
            .Horn(Head, Blue, 0.1f, 0.03f, new(0, 0.58f, -0.1f), new(0, 0.5f, -0.28f), new(0, 0.3f, -0.35f)),
        body => body.Top(Slate, Silver).Cuirass(Silver).ShoulderPads(Silver, 1.1f).Gauntlets(Silver)
            .Star(Chest, 0, 0.28f, 0.085f, Blue, 0.04f).Cape(Blue),
        legs => legs.Trousers(Slate).Skirt(Blue, 0.1f, 0.27f).Belt(Leather).ThighPlates(Silver).KneePads(Gold).Boots(Silver, 0.25f));

    public static Look Viking { get; } = new(
        "Viking",
        head => head.Fill(Head, FairSkin).Nose(FairSkin).Eyes(Bold, BlondHair).Beard(BlondHair, 0.16f).Mouth(Bold, 0.03f).Nape(BlondHair, 0)
            .Dome(Silver).Wrap(Head, 0.31f, 0.36f, Leather, 0.052f).Horns(Cream),
        body => body.Fill(Chest, Teal).Arms(FairSkin, FairSkin, FairSkin, 1.1f).Gauntlets(Leather).Collar(Sand, 0.075f).ShoulderPads(Sand)
            .Bandolier(Leather, loaded: false)
            .Lump(Chest, new(0, 0.17f, -0.2f), new(0.5f, 0.5f, 0.09f), Tan).Lump(Chest, new(0, 0.17f, -0.24f), new(0.15f), Silver),
        legs => legs.Trousers(Leather).Skirt(Teal, 0.15f, 0.29f, Sand).Belt(Dark, Silver).Boots(Sand, 0.2f, Leather, Sand));

    public static Look Samurai { get; } = new(
        "Samurai",
        head => head.Face(WarmSkin, Bold, Ink).Dome(Paint.Gloss(Purple), 0.045f).Peak(Paint.Gloss(Dark))
            .Each([0, 1, 2], tier =>
                head.Wrap(Head, 0.24f - tier * 0.08f, 0.32f - tier * 0.08f, tier == 1 ? Gold : Purple, 0.05f + tier * 0.028f, from: 68))
            .Horn(Head, Gold, 0.034f, 0.012f, new(0.01f, 0.4f, 0.22f), new(0.13f, 0.48f, 0.23f), new(0.17f, 0.66f, 0.21f)),
        body => body.Top(Dark, Dark).Each([0.04f, 0.15f, 0.26f], y => body.Wrap(Chest, y, y + 0.095f, Paint.Gloss(Purple), 0.03f))
            .Gauntlets(Gold)
            .Each([0, 0.08f], y =>
                body.Block(UpperArmR, new(0.09f + y / 4, 0.02f - y * 1.3f, 0), new(0.06f, 0.13f, 0.25f), Paint.Gloss(Purple), 0.02f))
            .Dot(Chest, 0, 0.3f, new(0.1f, 0.1f, 0.09f), Gold).Collar(White, 0.035f),
        legs => legs.Trousers(Dark).Cuff(LowerLegR, -0.03f, 0.26f, 0.11f, Dark, 0.15f).Skirt(Paint.Gloss(Purple), 0.17f, 0.32f, Gold)
            .Belt(White, White).Shoes(White, Tan, 0.9f));

    public static Look Wizard { get; } = new(
        "Wizard",
        head => head.Fill(Head, FairSkin).Ears(FairSkin).Nose(FairSkin).Eyes(Cheerful, White).Beard(White, 0.28f).Moustache(White)
            .Nape(White, 0)
            .Hat(Purple, Gold, brim: 0.38f, height: 0.36f, top: 0.08f, curl: -0.01f)
            .Horn(Head, Purple, 0.08f, 0.02f, new(0, 0.65f, -0.055f), new(0, 0.76f, -0.14f), new(0, 0.74f, -0.28f))
            .Lump(Head, new(0, 0.72f, -0.31f), new(0.08f), Amber),
        body => body.Top(Purple, FairSkin).Cuff(LowerArmR, 0, 0.2f, 0.078f, Purple, 0.125f).Cuff(LowerArmR, 0.18f, 0.215f, 0.128f, Gold)
            .Cape(Navy)
            .Star(Chest, 0.13f, 0.14f, 0.05f, Yellow).Star(Chest, -0.14f, 0.24f, 0.04f, Yellow),
        legs => legs.Trousers(Purple, 1.15f).Cuff(LowerLegR, 0, 0.26f, 0.11f, Purple, 0.14f).Skirt(Purple, 0.2f, 0.31f, Gold).Belt(Sand)
            .Shoes(Gold, Leather, 0.9f)
            .Horn(FootR, Gold, 0.055f, 0.015f, new(0, -0.01f, 0.16f), new(0, 0.02f, 0.27f), new(0, 0.1f, 0.29f)));

    public static Look Pharaoh { get; } = new(
        "Pharaoh",
        head => head.Face(BrownSkin, Bold, Ink).Lashes().Dome(Gold).Wrap(Head, 0.36f, 0.4f, Blue, 0.046f)
            .Each([0, 1, 2, 3, 4], i =>
                head.Lump(Head, new(0, 0.34f - i * 0.075f, -0.08f), new(0.54f + i * 0.04f, 0.11f, 0.33f), i % 2 == 0 ? Gold : Blue, 0.5f))
            .Horn(Head, Teal, 0.025f, 0.04f, new(0, 0.34f, 0.23f), new(0, 0.46f, 0.25f))
            .Horn(Head, Blue, 0.03f, 0.04f, new(0, 0.02f, 0.16f), new(0, -0.08f, 0.2f)),
        body => body.Top(BrownSkin, BrownSkin).Wrap(Chest, 0.27f, 1, Gold, 0.018f).Wrap(Chest, 0.31f, 0.36f, Teal, 0.026f).Gauntlets(Gold)
            .Cuff(UpperArmR, 0.12f, 0.17f, 0.092f, Gold).Dot(Chest, 0, 0.25f, new(0.1f, 0.12f, 0.08f), Paint.Gloss(Blue)),
        legs => legs.Legs(White, BrownSkin, BrownSkin, 0.9f).Skirt(White, 0.24f, 0.31f, Gold).Belt(Gold, Teal)
            .Cuff(LowerLegR, 0.2f, 0.3f, 0.088f, Gold).Shoes(BrownSkin, Gold, 0.92f));

    public static Look King { get; } = new(
        "King",
        head => head.Fill(Head, FairSkin).Ears(FairSkin).Nose(FairSkin).Eyes(Cheerful, GingerHair).Beard(GingerHair, 0.06f)
            .Mouth(Cheerful, 0.03f).Nape(GingerHair, 0.03f)
            .Lump(Head, new(0, 0.42f, 0), new(0.37f, 0.24f, 0.36f), Purple).Wrap(Head, 0.32f, 0.39f, Gold, 0.055f)
            .Dot(Head, 0, 0.355f, new(0.07f, 0.07f, 0.16f), Neon)
            .On(Head, kit => kit.Around(7, _ =>
            {
                kit.Rod(new(0, 0.37f, 0.205f), new(0, 0.56f, 0.235f), 0.07f, Gold, 6, 0.014f);
                kit.Ball(new(0, 0.57f, 0.237f), 0.055f, White, 6);
            })),
        body => body.Plump().Top(Blue, White).Buttons(Gold).Wrists(Gold).Cape(Purple, room: 0.025f).Collar(White, 0.08f).ShoulderPads(White)
            .Bandolier(Gold, loaded: false),
        legs => legs.Legs(Purple, White, White, 0.8f).Lump(UpperLegR, new(0.02f, -0.1f, 0), new(0.3f, 0.32f, 0.32f), Purple)
            .Cuff(UpperLegR, 0.22f, 0.27f, 0.105f, Gold)
            .Belt(Gold, Neon).Shoes(Paint.Gloss(Blue), Dark).Block(FootR, new(0, 0.075f, 0.12f), new(0.1f, 0.04f, 0.07f), Gold, 0.012f));

    public static IEnumerable<Look> All => [Sheriff, Pirate, Ninja, Knight, Viking, Samurai, Wizard, Pharaoh, King];
}
