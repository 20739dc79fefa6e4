using static Vantors.Content.Characters.Tailoring.Dyes;

namespace Vantors.Content.Characters.Tailoring;

// What is worn on the head.
internal sealed partial class Tailor
{
    /// <summary>A cap that follows the skull: the base of most helmets.</summary>
    public Tailor Dome(Paint paint, float thickness = 0.04f, float bottom = 0.315f) => Wrap(Bone.Head, bottom, 1, paint, thickness);

    /// <summary>Covers all but the face, which a rim surrounds.</summary>
    public Tailor Hood(Paint paint, Paint rim, float rimRadius = 0.028f, float thickness = 0.035f)
    {
        Vector3 RimAt(int step)
        {
            var around = new Vector2(Mathx.Sin(step * 20), -Mathx.Cos(step * 20));
            var square = around / MathF.Pow(MathF.Pow(MathF.Abs(around.X), 3) + MathF.Pow(MathF.Abs(around.Y), 3), 1 / 3f);
            var depth = 0.215f - 0.06f * square.X * square.X - 0.03f * square.Y * square.Y;
            return new Vector3(square.X * 0.198f, 0.18f + square.Y * 0.168f, depth);
        }

        return Dome(paint, thickness, 0.34f).Wrap(Bone.Head, -1, 0.35f, paint, thickness, from: 45)
            .On(Bone.Head, _ => kit.Pipe([.. Enumerable.Range(0, 19).Select(RimAt)], rimRadius, rim));
    }

    /// <summary>The whole head in cloth, with a slit for the eyes.</summary>
    public Tailor Balaclava(Paint cloth, Paint skin, Mood mood) =>
        Fill(Bone.Head, cloth).Wrap(Bone.Head, 0.155f, 0.29f, skin, 0.004f, to: 45).Eyes(mood, lift: 0.004f);

    /// <summary>A cloth over nose and mouth.</summary>
    public Tailor Kerchief(Paint cloth) => Wrap(Bone.Head, -1, 0.16f, cloth, 0.02f)
        .On(Bone.Head, _ => kit.Rod(new(0, 0.09f, 0.13f), new(0, -0.1f, 0.2f), 0.11f, cloth, 6, 0.02f));

    /// <summary>The knot and the two ends of a cloth that is tied behind the head.</summary>
    public Tailor Knot(Paint cloth, float y = 0.33f) => Lump(Bone.Head, new(0, y, -0.225f), new(0.09f), cloth)
        .Lump(Bone.Head, new(0.06f, y - 0.09f, -0.27f), new(0.08f, 0.22f, 0.04f), cloth, roll: 28, pitch: 22);

    public Tailor Beret(Paint cloth) => Wrap(Bone.Head, 0.32f, 0.38f, cloth.Darker(0.25f), 0.025f).On(Bone.Head, _ =>
    {
        using var frame = kit.At(new(0.035f, 0.415f, 0), roll: -12, pitch: -5);
        kit.Ball(Vector3.Zero, new Vector3(0.53f, 0.17f, 0.48f), cloth, 16, 0.9f);
        kit.Ball(new(-0.11f, 0, 0.215f), new Vector3(0.07f, 0.08f, 0.04f), Gold, 8);
    });

    /// <summary>The shade of a cap.</summary>
    public Tailor Peak(Paint paint) => On(Bone.Head, _ =>
    {
        using (kit.At(new(0, 0.345f, 0.2f), pitch: 12))
            kit.Ball(new(0, 0, 0.02f), new Vector3(0.39f, 0.045f, 0.3f), paint, 12, 0.8f);
    });

    public Tailor OfficersCap(Paint cloth, Paint band) =>
        Wrap(Bone.Head, 0.32f, 0.4f, band, 0.03f).Peak(Paint.Gloss(Ink)).On(Bone.Head, _ =>
    {
        using var frame = kit.At(new(0, 0.38f, 0), pitch: -9);
        kit.Lathe(cloth, 16, new(0.19f, 0), new(0.28f, 0.09f), new(0.275f, 0.12f), new(0.15f, 0.15f), new(0, 0.155f));
        kit.Ball(new(0, 0.055f, 0.245f), new Vector3(0.1f, 0.09f, 0.04f), Gold, 8);
    });

    /// <summary>A hat with a brim all round, whose edge curls up, and a crown that narrows to a top radius.</summary>
    public Tailor Hat(Paint felt, Paint band, float brim, float height, float top = 0.17f, float curl = 0.03f) => On(Bone.Head, _ =>
    {
        const float Crown = 0.22f;
        using var frame = kit.At(new(0, 0.335f, -0.005f), pitch: -9);
        kit.Lathe(felt, 16, new(0, 0), new(Crown, 0), new(brim, curl), new(brim, curl + 0.025f), new(0.2f, 0.03f));
        kit.Lathe(felt, 16, new(Crown, 0), new(top, height - 0.03f), new(top * 0.8f, height), new(0, height));
        kit.Lathe(band, 16, new(Crown + 0.01f, 0.025f), new(float.Lerp(Crown, top, 0.1f / height) + 0.014f, 0.1f), new(0, 0.1f));
    });

    public Tailor EarMuffs(Paint paint) =>
        Pair(Bone.Head, _ => kit.Rod(new(0.19f, 0.2f, -0.01f), new(0.29f, 0.2f, -0.01f), 0.1f, paint, 12));

    /// <summary>Guards the ears and the neck below a <see cref="Dome"/>.</summary>
    public Tailor Flaps(Paint paint, float bottom = 0.06f, float thickness = 0.04f) =>
        Wrap(Bone.Head, bottom, 0.33f, paint, thickness, from: 68);

    /// <summary>A ridge from the brow over the top of a helmet, and down its back to a height.</summary>
    public Tailor Ridge(Paint paint, float width = 0.1f, float height = 0.07f, float tail = 0.32f) => On(Bone.Head, _ =>
    {
        var skull = _shapes[Bone.Head];
        var ridge = skull with { Size = new Vector3(width, skull.Size.Y + 2 * height, skull.Size.Z + 0.135f), Roundness = 0.68f };
        ridge.Wrap(kit, 0.33f, 1, paint, thickness: 0, toAngle: 90);
        ridge.Wrap(kit, tail, 1, paint, thickness: 0, fromAngle: 90);
    });

    public Tailor Horns(Paint paint, float size = 1)
    {
        var root = new Vector3(0.21f, 0.36f, 0);
        var (bend, tip) = (new Vector3(0.13f, 0.05f, 0.02f), new Vector3(0.16f, 0.2f, 0.04f));
        return Horn(Bone.Head, paint, 0.062f * size, 0.016f, root, root + bend * size, root + tip * size);
    }

    public Tailor Antennae(Paint stalk, Paint tip) => Horn(Bone.Head, stalk, 0.02f, 0.014f, new(0.1f, 0.4f, 0), new(0.17f, 0.62f, 0.03f))
        .Lump(Bone.Head, new(0.175f, 0.64f, 0.03f), new(0.085f), tip);
}
