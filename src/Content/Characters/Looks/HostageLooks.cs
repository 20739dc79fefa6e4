using static Vantors.Content.Characters.Bone;
using static Vantors.Content.Characters.Tailoring.Dyes;
using static Vantors.Content.Characters.Tailoring.Mood;

namespace Vantors.Content.Characters.Looks;

/// <summary>The people to be brought home: slim, bare-faced, in white and green.</summary>
public static class HostageLooks
{
    public static Look Girl { get; } = new(
        "Hostage_Girl",
        head => head.Face(FairSkin, Worried, BrownHair).Lashes().Cheeks(0xFF9C94).Bob(BlondHair)
            .Horn(Head, BlondHair, 0.09f, 0.035f, new(0.24f, 0.3f, -0.12f), new(0.33f, 0.17f, -0.15f), new(0.31f, 0.02f, -0.14f))
            .Lump(Head, new(0.235f, 0.35f, -0.1f), new(0.12f), Green),
        body => body.Tee(White, FairSkin, FairSkin).Scarf(Green),
        legs => legs.Trousers(Green, 0.95f).Cuff(LowerLegR, 0.06f, 0.3f, 0.082f, Green, 0.115f).Belt(Cream).Shoes(White, Tan, 0.9f),
        bulk: 0.9f);

    public static Look Man { get; } = new(
        "Hostage_Men",
        head => head.Face(BrownSkin, Worried).Hair(DarkHair).Quiff(DarkHair),
        body => body.Top(White, BrownSkin).Wrists(White, 0.076f).Collar(White, 0.03f).Tie(Green)
            .Patch(Chest, -0.125f, 0.27f, new(0.075f, 0.09f, 0.025f), Blue.Lighter(0.5f), once: true),
        legs => legs.Trousers(Green).Belt(Leather, Silver).Shoes(Tan, Cream),
        bulk: 0.92f);

    public static Look Granny { get; } = new(
        "Hostage_Granny",
        head => head.Face(FairSkin, Worried, Silver).Cheeks(0xFF9C94).Bob(White).Lump(Head, new(0, 0.52f, -0.08f), new(0.24f), White)
            .Lump(Head, new(0, 0.44f, -0.07f), new(0.27f, 0.09f, 0.27f), Green),
        body => body.Top(White, FairSkin).Vest(Green, open: true).Collar(Cream, 0.035f),
        legs => legs.Trousers(White, 0.85f).Skirt(Green, 0.2f, 0.3f, White).Shoes(Green, Cream, 0.9f),
        bulk: 0.92f);

    public static Look Nurse { get; } = new(
        "Hostage_Nurse",
        head => head.Face(DeepSkin, Worried).Lashes().Bob(DarkHair).Block(Head, new(0, 0.5f, 0.02f), new(0.36f, 0.17f, 0.24f), White, 0.04f)
            .Block(Head, new(0, 0.51f, 0.14f), new(0.11f, 0.035f, 0.02f), Green, 0)
            .Block(Head, new(0, 0.51f, 0.14f), new(0.035f, 0.11f, 0.02f), Green, 0),
        body => body.Tee(White, DeepSkin, DeepSkin).Collar(Green, 0.035f).Buttons(Green),
        legs => legs.Trousers(Green, 0.92f).Skirt(White, 0.1f, 0.26f).Sneakers(White),
        bulk: 0.9f);

    public static Look Schoolboy { get; } = new(
        "Hostage_Schoolboy",
        head => head.Face(FairSkin, Worried, GingerHair).Cheeks(0xFFA888).Nape(GingerHair).Dome(Green).Peak(White),
        body => body.Tee(White, FairSkin, FairSkin).Stripes(Green, 0.14f, 0.28f).Backpack(Green, White),
        legs => legs.Shorts(Green, FairSkin).Sneakers(Green),
        bulk: 0.88f);

    public static IEnumerable<Look> All => [Girl, Man, Granny, Nurse, Schoolboy];
}
