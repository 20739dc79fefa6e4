using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>The big enemies who end a tower, each known by the outline of his head.</summary>
public static class HeroicLooks
{
    private const float Bulk = 1.38f;

    private static readonly Vector3 BarrelChest = new(0.45f, 0.62f, 0.31f);

    public static Look Heavy { get; } = new(
        "Heavy",
        head => head.Fill(Head, BrownSkin).Ears(BrownSkin).Nose(BrownSkin).Eyes(Angry).Beard(DarkHair).Mouth(Angry, 0.03f)
            .Crest(0xFF4A2A, 0.22f),
        body => body.Shape(Chest, BarrelChest, 0.66f, 0.22f).Fill(Chest, Red).Arms(BrownSkin, BrownSkin, Dark).Bandolier(Dark)
            .ShoulderPads(Gold).ShoulderSpikes(Silver).Wrists(Dark).Tanks(Plate, Gold),
        legs => legs.Trousers(Wine, 0.95f).Belt(Dark).KneePads(Plate).Boots(Dark),
        Bulk);

    public static Look Desperado { get; } = new(
        "Desperado",
        head => head.Face(BrownSkin, Angry).Nape(DarkHair).Moustache(Ink, -38)
            .Hat(Dark, Gold, brim: 0.45f, height: 0.3f, top: 0.11f, curl: 0.08f),
        body => body.Top(Red, Leather).Gauntlets(Leather).Bandolier(Leather).Bandolier(Leather, roll: -38).Collar(Yellow, 0.05f).Cape(Wine),
        legs => legs.Trousers(Dark, 0.95f).Piping(Gold).Belt(Leather).ThighPockets(Leather).Boots(Red, 0.2f),
        bulk: 1.28f);

    public static Look Berserker { get; } = new(
        "Berserker",
        head => head.Fill(Head, FairSkin).Nose(FairSkin).Eyes(Angry, BlondHair).Beard(BlondHair, 0.24f).Mouth(Angry, 0.03f)
            .Nape(BlondHair, 0)
            .Dome(Plate, 0.045f).Wrap(Head, 0.3f, 0.35f, Red, 0.058f).Horns(Cream, 1.4f),
        body => body.Shape(Chest, BarrelChest, 0.66f, 0.22f).Fill(Chest, Red).Arms(FairSkin, FairSkin, Leather).Gauntlets(Plate)
            .ShoulderPads(Slate, 1.15f).Collar(Slate, 0.06f).Bandolier(Leather, loaded: false).Cape(Wine),
        legs => legs.Trousers(Slate, 0.95f).Skirt(Wine, 0.13f, 0.27f).Belt(Leather, Silver).Boots(Leather, 0.2f, top: Cream),
        Bulk);

    public static Look Warlord { get; } = new(
        "Warlord",
        head => head.Face(WarmSkin, Angry, White).Nape(White).Moustache(White, 14).EyePatch().OfficersCap(Red, Gold),
        body => body.Plump().Top(Red, White).Wrists(Gold).Buttons(Gold).Collar(Gold, 0.035f).Cape(Dark)
            .Star(Chest, 0.13f, 0.28f, 0.055f, Gold).Patch(Chest, -0.13f, 0.28f, new(0.09f, 0.05f, 0.03f), Blue, once: true)
            .Lump(UpperArmR, new(0.03f, 0.06f, 0), new(0.25f, 0.1f, 0.21f), Gold, 0.6f),
        legs => legs.Breeches(Dark, Dark).Belt(Gold).Boots(Paint.Gloss(Ink), 0.27f, top: Red),
        bulk: 1.25f);

    public static Look Juggernaut { get; } = new(
        "Juggernaut",
        head => head.Shape(Head, new(0.48f, 0.48f, 0.45f), 0.5f).Fill(Head, Paint.Gloss(Red)).Wrap(Head, 0.15f, 0.28f, Ink, 0.004f, to: 45)
            .GlowingEyes(Amber, 0.06f, 16, 0).Wrap(Head, -1, 0.13f, Plate, 0.03f).Ridge(Gold, 0.08f, 0.13f).Horns(Silver, 0.7f)
            .Each([0.035f, 0.105f], x => head.Patch(Head, x, 0.12f, new(0.04f, 0.09f, 0.08f), Silver)),
        body => body.Top(Dark, Plate).Cuirass(Paint.Gloss(Red)).ShoulderPads(Plate, 1.25f).ShoulderSpikes(Gold).Gauntlets(Paint.Gloss(Red))
            .Dot(Chest, 0, 0.27f, new(0.15f, 0.19f, 0.12f), Ink).Dot(Chest, 0, 0.27f, new(0.1f, 0.13f, 0.15f), Amber)
            .Pair(Chest, kit => kit.Rod(new(0.14f, 0.15f, -0.22f), new(0.2f, 0.72f, -0.24f), 0.05f, Silver)),
        legs => legs.Trousers(Dark, 0.95f).Belt(Plate).ThighPlates(Paint.Gloss(Red)).KneePads(Gold).Boots(Plate, 0.22f),
        Bulk);

    public static IEnumerable<Look> All => [Heavy, Desperado, Berserker, Warlord, Juggernaut];
}
