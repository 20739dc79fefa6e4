using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>
/// The chasers, who are seen from afar and from above. Each kind has an outline of its own: the mob is slim, the bruiser a wedge with
/// horns, the ironclad a block behind a shield, and the bomber a ball under a barrel.
/// </summary>
public static class RunnerLooks
{
    /// <summary>Plain, since there are dozens of them, and a little unlike each other.</summary>
    public static IReadOnlyList<Look> Mob { get; } =
    [
        Rioter("Rioter in a beret", WarmSkin, Slate, head => head.Balaclava(Dark, WarmSkin, Angry).Beret(Red)),
        Rioter("Rioter in a cap", DeepSkin, Dark, head => Bare(head, DeepSkin).Dome(Red).Peak(Wine)),
        Rioter("Rioter in a bandana", BrownSkin, Ink, head => Bare(head, BrownSkin).Dome(Red, 0.022f).Knot(Red)),
    ];

    public static Look Bruiser { get; } = new(
        "Bruiser",
        head => head.Face(BrownSkin, Angry).Stubble(BrownSkin).Dome(Paint.Gloss(Red), 0.045f).Horns(Cream, 1.9f),
        body => body.Shape(Chest, new(0.46f, 0.62f, 0.33f), 0.66f, 0.34f).Fill(Chest, Red).Arms(BrownSkin, BrownSkin, Dark, 1.15f)
            .ShoulderPads(Paint.Gloss(Orange), 1.3f).ShoulderSpikes(Cream).Wrists(Cream, 0.095f).Bandolier(Dark, loaded: false)
            .Lump(HandR, new(0, -0.02f, 0), new(0.25f, 0.27f, 0.27f), Paint.Gloss(Red), 0.8f),
        legs => legs.Trousers(Dark, 0.8f).Belt(Gold).Boots(Red),
        bulk: 1.3f);

    public static Look Ironclad { get; } = new(
        "Ironclad",
        head => head.Shape(Head, new(0.48f, 0.5f, 0.46f), 0.45f).Fill(Head, Silver).Wrap(Head, 0.15f, 0.28f, Ink, 0.004f, to: 45)
            .GlowingEyes(Amber, 0.06f, 16, 0).Wrap(Head, -1, 0.13f, Plate, 0.03f).Ridge(Red, 0.12f, 0.17f, tail: 0.1f),
        body => body.Top(Red, Plate).Cuirass(Plate).Collar(Red, 0.06f).Gauntlets(Silver).Backpack(Red, Plate)
            .Block(UpperArmR, new(0.03f, 0.02f, 0), new(0.27f, 0.22f, 0.28f), Paint.Gloss(Red), 0.05f, 0.8f).On(HandL, TowerShield),
        legs => legs.Trousers(Wine, 0.95f).Belt(Dark, Silver).ThighPlates(Plate).KneePads(Silver).Boots(Plate, 0.22f),
        bulk: 1.3f);

    public static Look Bomber { get; } = new(
        "Bomber",
        head => Bare(head, FairSkin).Dome(Dark, 0.025f).Goggles(Gold, Amber),
        body => body.Shape(Chest, new(0.6f, 0.68f, 0.54f), 0.9f, taper: -0.1f, height: 0.13f).Top(Red, Dark).Stripes(Yellow, 0.06f, 0.2f)
            .Collar(Dark).On(Chest, PowderKeg),
        legs => legs.Trousers(Dark, 0.95f).Boots(Yellow),
        bulk: 1.25f);

    public static IEnumerable<Look> All => [.. Mob, Bruiser, Ironclad, Bomber];

    private static Look Rioter(string name, Paint skin, Paint trousers, Func<Tailor, Tailor> head) =>
        new(name, head, body => body.Tee(Red, skin, skin), legs => legs.Trousers(trousers).Shoes(Dark, Cream, 1.05f));

    private static Tailor Bare(Tailor head, Paint skin) => head.Fill(Head, skin).Eyes(Angry).Mouth(Angry).Nape(DarkHair);

    private static void TowerShield(MeshKit kit)
    {
        kit.Box(new(0, -0.04f, 0.11f), new(0.5f, 0.76f, 0.05f), Silver, 0.025f);
        kit.Box(new(0, -0.04f, 0.13f), new(0.41f, 0.67f, 0.04f), Paint.Gloss(Red), 0.015f);
        kit.Box(new(0, 0.18f, 0.145f), new(0.28f, 0.07f, 0.03f), Ink, 0.01f);
        kit.Ball(new(0, -0.08f, 0.15f), new Vector3(0.17f, 0.17f, 0.1f), Gold, 8);
    }

    private static void PowderKeg(MeshKit kit)
    {
        using var frame = kit.At(new(0, 0.28f, -0.36f), pitch: 6);
        kit.Lathe(Paint.Gloss(Red), 12, new(0, 0), new(0.24f, 0), new(0.3f, 0.25f), new(0.3f, 0.7f), new(0.24f, 0.95f), new(0, 0.95f));
        kit.Rod(Vector3.Up * 0.62f, Vector3.Up * 0.76f, 0.31f, Yellow, 12);
        kit.Rod(Vector3.Up * 0.2f, Vector3.Up * 0.28f, 0.31f, Dark, 12);
        kit.Rod(Vector3.Up * 0.93f, Vector3.Up * 0.97f, 0.2f, Dark, 12);
        kit.Pipe([new(0, 0.95f, 0), new(0, 1.1f, -0.02f), new(0, 1.2f, -0.11f)], 0.025f, Cream, 5);
        kit.Ball(new(0, 1.23f, -0.14f), new Vector3(0.15f, 0.19f, 0.15f), Amber, 6);
    }
}
