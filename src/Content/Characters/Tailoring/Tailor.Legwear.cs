using static Vantors.Content.Characters.Tailoring.Dyes;

namespace Vantors.Content.Characters.Tailoring;

// What is worn on hips, legs and feet.
internal sealed partial class Tailor
{
    public Tailor Trousers(Paint cloth, float girth = 1) => Legs(cloth, cloth, cloth, girth);

    public Tailor Shorts(Paint cloth, Paint skin) =>
        Legs(cloth, skin, skin, 0.85f).Cuff(Bone.UpperLegR, -0.02f, 0.29f, 0.112f, cloth, 0.125f);

    /// <summary>Wide to the knee, and close below it.</summary>
    public Tailor Breeches(Paint cloth, Paint stockings) =>
        Legs(cloth, cloth, stockings, 0.9f).Lump(Bone.UpperLegR, new(0.015f, -0.19f, 0), new(0.27f, 0.46f, 0.29f), cloth, 0.9f);

    public Tailor Legs(Paint hips, Paint thighs, Paint shins, float girth = 1) => Fill(Bone.Hips, hips)
        .Pair(Bone.UpperLegR, _ => kit.Capsule(Vector3.Zero, Vector3.Down * Anatomy.UpperLeg, 0.112f * girth, thighs, 10, 0.099f * girth))
        .Pair(Bone.LowerLegR, _ => kit.Capsule(Vector3.Zero, Vector3.Down * 0.31f, 0.087f * girth, shins, 10, 0.08f * girth));

    public Tailor Waistband(Paint paint) => Wrap(Bone.Hips, 0.065f, 0.14f, paint, 0.022f);

    public Tailor Belt(Paint strap, Paint? buckle = null) => Waistband(strap)
        .Block(Bone.Hips, new(0, 0.102f, 0.162f), new(0.1f, 0.085f, 0.035f), buckle ?? Gold, 0.014f);

    /// <summary>A skirt, or the tails of a coat, that flares to a radius.</summary>
    public Tailor Skirt(Paint cloth, float length, float radius, Paint? hem = null) => On(Bone.Hips, _ =>
    {
        using var frame = kit.Stretched(new Vector3(1, 1, 0.82f));
        kit.Lathe(cloth, 14, new(0, -length), new(radius, -length), new(radius, -length), new(0.24f, 0), new(0.19f, 0.08f));
        if (hem is { } trim)
            kit.Torus(Vector3.Down * length, radius - 0.005f, 0.03f, trim);
    });

    public Tailor Shoes(Paint upper, Paint sole, float size = 1) =>
        Lump(Bone.FootR, new(0, 0.005f, 0.06f * size), new(0.18f * size, 0.16f, 0.32f * size), upper, 0.72f)
            .Lump(Bone.FootR, new(0, -0.052f, 0.06f * size), new(0.195f * size, 0.056f, 0.34f * size), sole, 0.6f);

    /// <param name="height">Of the shaft above the ankle.</param>
    public Tailor Boots(Paint leather, float height = 0.15f, Paint? sole = null, Paint? top = null)
    {
        var rim = Anatomy.LowerLeg - height;
        Shoes(leather, sole ?? Dark).Cuff(Bone.LowerLegR, rim, Anatomy.LowerLeg, 0.103f, leather, 0.09f);
        return top is { } cuff ? Cuff(Bone.LowerLegR, rim - 0.02f, rim + 0.05f, 0.12f, cuff) : this;
    }

    public Tailor Sneakers(Paint cloth) => Shoes(cloth, White, 1.06f)
        .Each([0.11f, 0.16f], z => Block(Bone.FootR, new(0, 0.095f - z / 7, z), new(0.1f, 0.025f, 0.028f), White, bevel: 0));

    /// <summary>Big soft feet with three toes or claws.</summary>
    public Tailor Paws(Paint fur, Paint claws) => Lump(Bone.FootR, new(0, 0.005f, 0.06f), new(0.23f, 0.17f, 0.34f), fur, 0.75f)
        .Each([-0.065f, 0, 0.065f], x => Pair(Bone.FootR, _ => Lens(new(x, -0.03f, 0.21f), new(0.055f, 0.06f, 0.13f), claws)));

    public Tailor KneePads(Paint paint) => Lump(Bone.LowerLegR, new(0, -0.01f, 0.068f), new(0.175f, 0.19f, 0.14f), paint, 0.75f);

    public Tailor ThighPockets(Paint paint) => Block(Bone.UpperLegR, new(0.095f, -0.19f, 0.01f), new(0.075f, 0.15f, 0.14f), paint, 0.025f);

    public Tailor ThighPlates(Paint paint) => Lump(Bone.UpperLegR, new(0.03f, -0.13f, 0.03f), new(0.23f, 0.28f, 0.24f), paint, 0.6f);

    /// <summary>A stripe down the outside of each leg.</summary>
    public Tailor Piping(Paint paint) => Block(Bone.UpperLegR, new(0.096f, -0.18f, 0), new(0.03f, 0.36f, 0.05f), paint, 0.01f)
        .Block(Bone.LowerLegR, new(0.08f, -0.14f, 0), new(0.03f, 0.3f, 0.05f), paint, 0.01f);
}
