using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>The ordinary enemies. Each world has its own, and every one of them wears red.</summary>
public static class EnemyLooks
{
    public static Look Guard { get; } = new(
        "Guard",
        head => head.Balaclava(Dark, WarmSkin, Angry).Beret(Red),
        body => body.Tee(Red, WarmSkin, Dark).Wrists(Dark).Collar(Dark).Bandolier(Dark),
        legs => legs.Trousers(Slate).Belt(Leather).ThighPockets(Dark).Boots(Leather));

    /// <summary>The guard in uniform.</summary>
    public static Look Officer { get; } = new(
        "Officer",
        head => head.Face(WarmSkin, Angry).Nape(DarkHair).Shades(Ink).OfficersCap(Red, Dark),
        body => body.Top(Red, White).Wrists(Dark).Collar(Dark, 0.035f).Buttons(Gold, 0.07f).Bandolier(White, loaded: false)
            .Lump(UpperArmR, new(0, 0.07f, 0), new(0.2f, 0.07f, 0.17f), Gold, 0.7f),
        legs => legs.Trousers(Dark).Piping(Red).Belt(White).Boots(Paint.Gloss(Ink), 0.24f));

    public static Look Scarred { get; } = new(
        "Scarred",
        head => head.Face(BrownSkin, Angry).Stubble(BrownSkin).Dome(Red, 0.022f).Knot(Red).EyePatch()
            .Patch(Head, -0.125f, 0.135f, new(0.018f, 0.11f, 0.03f), Wine, -24, once: true),
        body => body.Fill(Chest, Red).Arms(BrownSkin, BrownSkin, Dark, 1.12f).Vest(Dark, open: true).Wrists(Dark, 0.09f)
            .Cuff(UpperArmR, 0.12f, 0.18f, 0.1f, Red).Patch(Chest, 0, 0.3f, new(0.05f, 0.075f, 0.03f), Silver),
        legs => legs.Trousers(Wine, 1.08f).Belt(Dark, Silver).KneePads(Dark).Boots(Dark),
        bulk: 1.05f);

    /// <summary>For the tropics.</summary>
    public static Look Smuggler { get; } = new(
        "Smuggler",
        head => head.Face(BrownSkin, Angry).Nape(DarkHair).Moustache(DarkHair, -28).Hat(Sand, Red, brim: 0.35f, height: 0.2f),
        body => body.Tee(Red, BrownSkin, BrownSkin).Collar(Red, 0.035f).Dot(Chest, 0, 0.39f, new(0.13f, 0.17f, 0.03f), BrownSkin)
            .Star(Chest, 0.11f, 0.27f, 0.06f, Cream).Star(Chest, -0.12f, 0.3f, 0.05f, Yellow).Star(Chest, -0.07f, 0.13f, 0.062f, Cream)
            .Star(Chest, 0.12f, 0.1f, 0.045f, Yellow).Wrists(Gold, 0.073f),
        legs => legs.Shorts(Dark, BrownSkin).Belt(Leather).Shoes(Leather, Sand));

    /// <summary>For the snow.</summary>
    public static Look Trapper { get; } = new(
        "Trapper",
        head => head.Face(FairSkin, Angry).Dome(Red, 0.05f).Flaps(Slate, 0.02f, 0.055f).Kerchief(Dark)
            .Patch(Head, 0, 0.36f, new(0.38f, 0.13f, 0.19f), Slate).Lump(Head, new(0, 0.52f, 0), new(0.14f), Dark),
        body => body.Fill(Chest, Wine).Arms(Red, Red, Dark, 1.15f)
            .Each([0.03f, 0.16f, 0.29f], y => body.Wrap(Chest, y, y + 0.1f, Red, 0.022f))
            .Collar(Cream, 0.07f).Wrists(Cream, 0.098f).Patch(Chest, 0, 0.2f, new(0.035f, 0.38f, 0.07f), Dark),
        legs => legs.Trousers(Slate, 1.1f).Waistband(Dark).Skirt(Red, 0.08f, 0.27f, Cream).Boots(Dark, 0.18f, top: Cream),
        bulk: 1.05f);

    /// <summary>For the countryside.</summary>
    public static Look Poacher { get; } = new(
        "Poacher",
        head => head.Fill(Head, FairSkin).Ears(FairSkin).Nose(FairSkin).Eyes(Angry, BrownHair).Beard(BrownHair).Mouth(Angry, 0.03f)
            .Nape(BrownHair)
            .Dome(Red).Peak(Dark),
        body => body.Fill(Chest, Red).Arms(Red, FairSkin, FairSkin).Cuff(UpperArmR, 0.22f, 0.29f, 0.092f, Wine)
            .Stripes(Wine, 0.1f, 0.22f, 0.34f)
            .Cuff(UpperArmR, 0.07f, 0.12f, 0.091f, Wine).Braces(Dark).Backpack(Leather, Tan),
        legs => legs.Trousers(Navy).Belt(Leather, Silver).Boots(Olive.Darker(0.3f), 0.25f));

    /// <summary>For the streets at night.</summary>
    public static Look Hoodlum { get; } = new(
        "Hoodlum",
        head => head.Fill(Head, DeepSkin).Eyes(Angry, Ink).Hood(Red, Red.Lighter(0.15f)).Wrap(Head, -1, 0.155f, White, 0.015f, to: 45)
            .Each([0, 0.055f], x => head.Patch(Head, x, 0.09f, new(0.014f, 0.075f, 0.045f), Ink))
            .Horn(Head, Red, 0.12f, 0.04f, new(0, 0.3f, -0.14f), new(0, 0.26f, -0.3f)),
        body => body.Top(Red, DeepSkin).Wrists(White).Collar(Gold, 0.03f).Patch(Chest, 0, 0.09f, new(0.27f, 0.12f, 0.05f), Wine)
            .Patch(Chest, 0.055f, 0.33f, new(0.018f, 0.14f, 0.035f), White).Star(Chest, 0, 0.23f, 0.06f, Gold),
        legs => legs.Trousers(Slate, 1.12f).Waistband(Wine).Piping(White).Sneakers(Red));

    public static Look Armored { get; } = new(
        "Armored",
        head => head.Fill(Head, Ink).Dome(Plate, 0.045f, 0.275f).Wrap(Head, -1, 0.155f, Plate, 0.04f).Flaps(Plate)
            .Ridge(Red, height: 0.11f, tail: 0.12f)
            .GlowingEyes(Amber, 0.055f, 13, 0.005f).Patch(Head, 0, 0.085f, new(0.17f, 0.12f, 0.17f), Silver).EarMuffs(Paint.Gloss(Red))
            .Each([0, 0.045f], x => head.Block(Head, new(x, 0.06f, 0.265f), new(0.018f, 0.065f, 0.02f), Ink, 0.005f)),
        body => body.Top(Red, Dark).Cuirass(Plate).ShoulderPads(Paint.Gloss(Red), 1.08f).Gauntlets(Plate).Collar(Dark)
            .Patch(Chest, 0.058f, 0.28f, new(0.15f, 0.05f, 0.11f), Red, 24).Backpack(Dark, Red),
        legs => legs.Trousers(Wine).Belt(Dark, Silver).ThighPlates(Plate).KneePads(Paint.Gloss(Red)).Boots(Plate, 0.2f),
        bulk: 1.2f);

    /// <summary>Troopers who differ only in colour, by the name of that colour.</summary>
    public static IEnumerable<Look> Coloured { get; } = [Trooper("red", Red), Trooper("orange", Orange), Trooper("purple", Purple)];

    public static IEnumerable<Look> All => [Guard, Officer, Scarred, Smuggler, Trapper, Poacher, Hoodlum, Armored, .. Coloured];

    private static Look Trooper(string colour, Paint cloth) => new(
        $"Colored cover {colour}",
        head => head.Balaclava(cloth, WarmSkin, Angry).Dome(Plate),
        body => body.Top(cloth, Dark).Braces(Dark).Pouches(Slate),
        legs => legs.Trousers(cloth.Darker(0.25f)).Belt(Dark, Silver).Boots(Dark));
}
