namespace Vantors.Content.Characters.Tailoring;

/// <summary>
/// Dresses a person piece by piece. This file holds the tools; the others hold the garments. Limbs are modelled on the right side,
/// where +x points outward, and come in pairs.
/// </summary>
/// <param name="bulk">Thickens everything below the head.</param>
internal sealed partial class Tailor(MeshKit kit, float bulk)
{
    private readonly Dictionary<Bone, Blob> _shapes = new()
    {
        [Bone.Head] = new(new(0, 0.21f, 0), new(0.44f, 0.43f, 0.41f)),
        [Bone.Chest] = new(new(0, 0.18f, 0), new(0.45f, 0.58f, 0.32f), Roundness: 0.62f, Taper: 0.12f),
        [Bone.Hips] = new(new(0, 0.03f, 0), new(0.41f, 0.35f, 0.295f), Roundness: 0.62f),
    };

    /// <summary>Builds on one bone.</summary>
    public Tailor On(Bone bone, Action<MeshKit> build)
    {
        kit.Bone = (int)bone;
        using var frame = bone switch
        {
            Bone.Head => kit.At(),
            Bone.Eyes or Bone.Crosses or Bone.Smile or Bone.Gasp => kit.At(-bone.Offset),
            Bone.HandL or Bone.HandR => kit.At(scale: bulk),
            Bone.FootL or Bone.FootR => kit.Stretched(new Vector3(bulk, 1, (1 + bulk) / 2)),
            _ => kit.Stretched(new Vector3(bulk, 1, bulk)),
        };
        build(kit);
        return this;
    }

    /// <summary>Builds on the right side, and mirrored on the left.</summary>
    public Tailor Pair(Bone bone, Action<MeshKit> build) => On(bone, build).On(bone.Twin, _ =>
    {
        using (kit.Stretched(new Vector3(-1, 1, 1)))
            build(kit);
    });

    /// <summary>Gives the head, the chest or the hips another form, which all later pieces follow.</summary>
    public Tailor Shape(Bone bone, Vector3 size, float roundness, float taper = 0, float? height = null)
    {
        _shapes[bone] = new Blob(Vector3.Up * (height ?? _shapes[bone].Center.Y), size, roundness, taper);
        return this;
    }

    public Tailor Fill(Bone bone, Paint paint) => On(bone, _ => _shapes[bone].Fill(kit, paint));

    /// <inheritdoc cref="Blob.Wrap"/>
    public Tailor Wrap(Bone bone, float bottom, float top, Paint paint, float thickness = 0.012f, float from = 0, float to = 180) =>
        On(bone, _ => _shapes[bone].Wrap(kit, bottom, top, paint, thickness, from, to));

    /// <summary>Builds on the front of head, chest or hips, with +z pointing outward; off the middle, on both sides.</summary>
    public Tailor Pin(Bone bone, float x, float y, Action<MeshKit> build, float roll = 0, bool once = false)
    {
        void Place(MeshKit _)
        {
            using (_shapes.GetValueOrDefault(bone, _shapes[Bone.Head]).On(kit, x, y, roll))
                build(kit);
        }

        return x == 0 || once ? On(bone, Place) : Pair(bone, Place);
    }

    /// <summary>Pins a rounded plate: a pocket, a badge, a brow.</summary>
    public Tailor Patch(Bone bone, float x, float y, Vector3 size, Paint paint, float roll = 0, bool once = false) =>
        Pin(bone, x, y, _ => kit.Box(Vector3.Zero, size, paint, bevel: MathF.Min(0.03f, MathF.Min(size.X, size.Y) * 0.3f)), roll, once);

    /// <summary>Pins an oval: a button, a nose, a spot.</summary>
    public Tailor Dot(Bone bone, float x, float y, Vector3 size, Paint paint, float roll = 0, bool once = false) =>
        Pin(bone, x, y, _ => Lens(Vector3.Zero, size, paint), roll, once);

    /// <summary>Adds an ellipsoid; off the middle or on a limb, on both sides.</summary>
    public Tailor Lump(Bone bone, Vector3 center, Vector3 size, Paint paint, float roundness = 1, float roll = 0, float pitch = 0)
    {
        void Build(MeshKit _)
        {
            using (kit.At(center, pitch: pitch, roll: roll))
                kit.Ball(Vector3.Zero, size, paint, size.Length() switch { > 0.55f => 14, > 0.3f => 10, _ => 8 }, roundness);
        }

        return Sided(bone, center.X, Build);
    }

    /// <summary>Adds a bevelled box; off the middle or on a limb, on both sides.</summary>
    public Tailor Block(Bone bone, Vector3 center, Vector3 size, Paint paint, float bevel = 0.03f, float taper = 1) =>
        Sided(bone, center.X, _ => kit.Box(center, size, paint, bevel, taper));

    /// <summary>Adds a horn, tail or feeler that thins along a path; off the middle or on a limb, on both sides.</summary>
    public Tailor Horn(Bone bone, Paint paint, float radius, float tipRadius, params Vector3[] path) => Sided(bone, path[0].X, _ =>
    {
        float RadiusAt(int point) => float.Lerp(radius, tipRadius, point / (path.Length - 1f));
        for (var i = 1; i < path.Length; i++)
            kit.Capsule(path[i - 1], path[i], RadiusAt(i - 1), paint, 8, RadiusAt(i));
    });

    /// <summary>Puts a cuff or a tube round a pair of limbs, between two distances below their joint.</summary>
    public Tailor Cuff(Bone limb, float from, float to, float radius, Paint paint, float? endRadius = null) =>
        Pair(limb, _ => kit.Lathe(paint, 10, new(0.04f, -to), new(endRadius ?? radius, -to), new(radius, -from), new(0.04f, -from)));

    /// <summary>Pins a five-pointed star.</summary>
    public Tailor Star(Bone bone, float x, float y, float radius, Paint paint, float lift = 0) => Pin(bone, x, y, once: true, build: _ =>
    {
        using (kit.At(Vector3.Forward * lift))
            kit.Prism(MeshShapes.StarOutline(radius), 0.03f, paint, bevel: 0.004f);
    });

    /// <summary>Repeats a piece for each of some numbers, such as the heights of a row of buttons.</summary>
    public Tailor Each(float[] values, Func<float, Tailor> add)
    {
        foreach (var value in values)
            add(value);
        return this;
    }

    /// <summary>The front half of an ellipsoid: rounder at its rim than a ball, for a third of the triangles.</summary>
    private void Lens(Vector3 center, Vector3 size, Paint paint)
    {
        using var place = kit.At(center);
        using var stretch = kit.Stretched(size / 2);
        using var turn = kit.At(pitch: 90);
        kit.Lathe(paint, size.X > 0.05f ? 12 : 8, new(0.8f, -1), new(1, 0), new(0.68f, 0.72f), new(0, 1));
    }

    private Tailor Sided(Bone bone, float x, Action<MeshKit> build) => x == 0 && bone.Twin == bone ? On(bone, build) : Pair(bone, build);
}
