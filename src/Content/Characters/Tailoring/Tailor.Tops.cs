using static Vantors.Content.Characters.Tailoring.Dyes;

namespace Vantors.Content.Characters.Tailoring;

// What is worn on chest and arms. The chest shows from y 0 at the belt to 0.47 at the neck.
internal sealed partial class Tailor
{
    private static readonly Vector2[] ShortSleeve =
        [new(0.06f, -0.19f), new(0.1f, -0.19f), new(0.1f, -0.18f), new(0.105f, 0), new(0.09f, 0.055f), new(0.055f, 0.09f), new(0, 0.1f)];

    private static readonly Vector2[] TieOutline =
        [new(0.018f, 0.12f), new(0.042f, -0.08f), new(0, -0.13f), new(-0.042f, -0.08f), new(-0.018f, 0.12f)];

    /// <summary>The chest with long sleeves in the same cloth.</summary>
    public Tailor Top(Paint cloth, Paint hands) => Fill(Bone.Chest, cloth).Arms(cloth, cloth, hands);

    /// <summary>The chest with short sleeves.</summary>
    public Tailor Tee(Paint cloth, Paint skin, Paint hands) => Fill(Bone.Chest, cloth).Arms(skin, skin, hands)
        .Pair(Bone.UpperArmR, _ => kit.Lathe(cloth, 10, ShortSleeve));

    public Tailor Arms(Paint upper, Paint lower, Paint hands, float girth = 1) =>
        Pair(Bone.UpperArmR, _ => kit.Capsule(Vector3.Zero, Vector3.Down * Anatomy.UpperArm, 0.09f * girth, upper, 10, 0.078f * girth))
            .Pair(Bone.LowerArmR, _ => kit.Capsule(Vector3.Zero, Vector3.Down * 0.18f, 0.069f * girth, lower, 10, 0.068f * girth))
            .Lump(Bone.HandR, Vector3.Zero, new(0.145f, 0.16f, 0.16f), hands, 0.75f)
            .Pair(Bone.HandR, _ => kit.Ball(new(-0.045f, 0.025f, 0.06f), new Vector3(0.06f, 0.07f, 0.09f), hands, 6));

    public Tailor Wrists(Paint paint, float radius = 0.082f) => Cuff(Bone.LowerArmR, 0.14f, 0.21f, radius, paint);

    public Tailor Gauntlets(Paint paint) => Cuff(Bone.LowerArmR, 0.04f, 0.21f, 0.1f, paint, 0.08f);

    public Tailor ShoulderPads(Paint paint, float size = 1) =>
        Lump(Bone.UpperArmR, new(0.02f, 0.005f, 0), new Vector3(0.24f, 0.21f, 0.25f) * size, paint, 0.8f);

    public Tailor ShoulderSpikes(Paint paint) =>
        Pair(Bone.UpperArmR, _ => kit.Rod(new(0.06f, 0.06f, 0), new(0.16f, 0.22f, 0), 0.05f, paint, 6, 0.015f));

    /// <summary>A sleeveless layer; an open one leaves the front free.</summary>
    public Tailor Vest(Paint paint, bool open = false, float thickness = 0.02f) =>
        Wrap(Bone.Chest, 0.02f, 1, paint, thickness, open ? 22 : 0);

    public Tailor Stripes(Paint paint, params float[] heights) =>
        Each(heights, y => Wrap(Bone.Chest, y - 0.025f, y + 0.025f, paint, 0.006f));

    public Tailor Collar(Paint paint, float radius = 0.045f) =>
        On(Bone.Chest, _ => kit.Torus(new(0, 0.445f, 0), 0.135f, radius, paint, 12));

    public Tailor Scarf(Paint cloth) => Collar(cloth, 0.06f).Patch(Bone.Chest, -0.1f, 0.3f, new(0.1f, 0.24f, 0.08f), cloth, -8, once: true);

    public Tailor Tie(Paint paint) => Dot(Bone.Chest, 0, 0.385f, new(0.065f, 0.06f, 0.06f), paint)
        .Pin(Bone.Chest, 0, 0.26f, _ => kit.Prism(TieOutline, 0.04f, paint, 0.005f));

    public Tailor Buttons(Paint paint, float x = 0, float depth = 0.035f) =>
        Each([0.1f, 0.21f, 0.32f], y => Dot(Bone.Chest, x, y, new(0.045f, 0.045f, depth), paint));

    public Tailor Zip(Paint paint) => Patch(Bone.Chest, 0, 0.2f, new(0.03f, 0.36f, 0.03f), paint);

    public Tailor Pouches(Paint paint, float y = 0.13f) => Patch(Bone.Chest, 0.095f, y, new(0.125f, 0.125f, 0.13f), paint)
        .Patch(Bone.Chest, 0.095f, y + 0.04f, new(0.135f, 0.05f, 0.145f), paint.Darker(0.15f));

    /// <summary>Straps over both shoulders.</summary>
    public Tailor Braces(Paint paint) => Lump(Bone.Chest, new(0.125f, 0.215f, 0), new(0.06f, 0.52f, 0.35f), paint, 0.5f);

    /// <summary>A strap from the right shoulder to the left hip, with or without cartridges; a roll of -38 crosses it.</summary>
    public Tailor Bandolier(Paint strap, bool loaded = true, float roll = 38) => On(Bone.Chest, _ =>
    {
        using var frame = kit.At(new(0, 0.22f, 0), roll: roll);
        var chest = _shapes[Bone.Chest];
        var depth = chest.Front(0, 0.28f).Z + 0.024f;
        kit.Ball(Vector3.Zero, new Vector3(chest.Size.X * (1.25f + chest.Taper), 0.1f, 2 * depth), strap, 14, 0.55f);
        for (var i = -2; i <= 2 && loaded; i++)
            kit.Box(new(i * 0.06f, 0, depth - 0.003f * i * i), new(0.038f, 0.12f, 0.04f), Gold, 0.016f);
    });

    public Tailor Backpack(Paint cloth, Paint flap) => Block(Bone.Chest, new(0, 0.2f, -0.22f), new(0.33f, 0.36f, 0.17f), cloth, 0.055f)
        .Block(Bone.Chest, new(0, 0.32f, -0.23f), new(0.35f, 0.15f, 0.18f), flap, 0.04f)
        .Block(Bone.Chest, new(0, 0.24f, -0.32f), new(0.06f, 0.1f, 0.025f), Gold, 0.01f);

    /// <summary>Two bottles on the back.</summary>
    public Tailor Tanks(Paint paint, Paint valves) =>
        Horn(Bone.Chest, paint, 0.088f, 0.088f, new(0.092f, 0.08f, -0.24f), new(0.092f, 0.34f, -0.24f))
        .Block(Bone.Chest, new(0.092f, 0.44f, -0.24f), new(0.07f), valves, 0.02f)
        .Block(Bone.Chest, new(0, 0.2f, -0.24f), new(0.375f, 0.05f, 0.19f), valves, 0.02f);

    /// <summary>Ends at the hips, so that it clears the cabin's floor when its wearer sits.</summary>
    /// <param name="room">For what is worn beneath.</param>
    public Tailor Cape(Paint cloth, float room = 0) => On(Bone.Chest, _ =>
    {
        using (kit.At(new(0, 0.12f, -0.225f - room), pitch: 11))
            new Blob(Vector3.Zero, new(0.56f, 0.7f, 0.09f), 0.4f, -0.2f).Fill(kit, cloth);
    });

    /// <summary>A breastplate over a band of belly armour.</summary>
    public Tailor Cuirass(Paint metal) =>
        Wrap(Bone.Chest, 0.15f, 1, metal, 0.04f).Wrap(Bone.Chest, 0.04f, 0.13f, metal.Darker(0.12f), 0.025f);

    /// <summary>A round belly in place of the usual chest; call it first.</summary>
    public Tailor Plump() => Shape(Bone.Chest, new(0.55f, 0.62f, 0.46f), 0.8f, taper: -0.1f, height: 0.17f);
}
