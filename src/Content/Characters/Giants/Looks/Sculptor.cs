using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants.Looks;

/// <summary>
/// Models a giant on its bones. Whatever lies on a limb or off the middle is given for the right side and comes in a pair.
/// The parts of the face are given in the head's space.
/// </summary>
internal sealed class Sculptor(MeshKit kit, Physique physique)
{
    private static readonly Paint Gullet = 0x5A1030;
    private static readonly Paint Tongue = Paint.Gloss(0xFF5A78);

    /// <summary>Builds on one bone, just as it is given.</summary>
    public void On(GiantBone bone, Action<MeshKit> build)
    {
        kit.Bone = (int)bone;
        using (kit.At(bone.Parent == Head ? -physique.OffsetOf(bone) : Vector3.Zero))
            build(kit);
    }

    public void Pair(GiantBone bone, Action<MeshKit> build)
    {
        On(bone, build);
        using (kit.Stretched(new Vector3(-1, 1, 1)))
            On(bone.Twin, build);
    }

    /// <summary>Fills the belly, the chest or the skull.</summary>
    public void Fill(GiantBone bone, Paint paint) => On(bone, _ => MassOf(bone).Fill(kit, paint));

    /// <inheritdoc cref="Blob.Wrap"/>
    public void Band(GiantBone bone, float bottom, float top, Paint paint, float thickness = 0.02f, float from = 0, float to = 180) =>
        On(bone, _ => MassOf(bone).Wrap(kit, bottom, top, paint, thickness, from, to));

    /// <summary>Builds once on the front of the belly, the chest or the skull, with +z pointing outward.</summary>
    public void Pin(GiantBone bone, float x, float y, Action<MeshKit> build, float roll = 0) => On(bone, _ =>
    {
        using (MassOf(bone).On(kit, x, y, roll))
            build(kit);
    });

    public void Ball(GiantBone bone, Vector3 center, Vector3 size, Paint paint, float roundness = 1, Vector3 angles = default) =>
        Put(bone, center, angles, () => kit.Ball(Vector3.Zero, size, paint, size.Length() switch { > 0.5f => 18, > 0.2f => 12, _ => 8 },
            roundness));

    /// <summary>A box with broad bevels.</summary>
    public void Slab(GiantBone bone, Vector3 center, Vector3 size, Paint paint, Vector3 angles = default, float taper = 1) =>
        Put(bone, center, angles, () => kit.Box(Vector3.Zero, size, paint, 0.2f * MathF.Min(size.X, MathF.Min(size.Y, size.Z)), taper));

    /// <summary>A hoop that lies flat unless it is turned.</summary>
    public void Hoop(GiantBone bone, Vector3 center, float radius, float thickness, Paint paint, Vector3 angles = default) =>
        Put(bone, center, angles, () => kit.Torus(Vector3.Zero, radius, thickness, paint, sides: 16));

    public void Rod(GiantBone bone, Vector3 from, Vector3 to, float radius, Paint paint, float? endRadius = null) =>
        Put(bone, from, default, () => kit.Rod(Vector3.Zero, to - from, radius, paint, radius > 0.08f ? 14 : 8, endRadius));

    /// <summary>A claw, a tooth or a tuft of fur.</summary>
    public void Spike(GiantBone bone, Vector3 foot, Vector3 reach, float radius, Paint paint) =>
        Put(bone, foot, default, () => Cone(Vector3.Zero, reach, radius, paint));

    /// <summary>A limb, a horn or a tail, whose thickness changes evenly along a path.</summary>
    public void Limb(GiantBone bone, Paint paint, float radius, float endRadius, params Vector3[] path) => Put(bone, path[0], default, () =>
    {
        var growth = (endRadius - radius) / (path.Length - 1);
        foreach (var (i, (from, to)) in path.Zip(path.Skip(1)).Index())
            kit.Capsule(from - path[0], to - path[0], radius + growth * i, paint, 14, radius + growth * (i + 1));
    });

    /// <summary>Spikes all round a bone's own axis. They point along <paramref name="reach"/>, whose z is outward.</summary>
    public void Ruff(GiantBone bone, float height, float radius, int count, Vector3 reach, float thickness, Paint paint) =>
        Put(bone, Vector3.Up * height, default, () => kit.Around(count, i =>
            Cone(Vector3.Forward * radius, reach * (i % 2 == 0 ? 1 : 0.75f), thickness, paint)));

    /// <summary>A row of teeth along the front of an oval. A length below zero hangs them from above.</summary>
    public void Teeth(GiantBone bone, Vector3 center, float halfWidth, float halfDepth, int count, float length, Paint paint) =>
        On(bone, _ =>
        {
            for (var i = 0; i < count; i++)
            {
                var angle = float.Lerp(-72, 72, i / (count - 1f));
                var foot = center + new Vector3(halfWidth * Mathx.Sin(angle), 0, halfDepth * Mathx.Cos(angle));
                Cone(foot, Vector3.Up * length, 0.42f * MathF.Abs(length), paint);
            }
        });

    /// <summary>The lower jaw with its tongue, and the throat that shows when it drops.</summary>
    public void Maw(Vector3 center, Vector3 size, Paint paint, float roundness = 0.7f, Paint? tongue = null)
    {
        var top = center + Vector3.Up * size.Y * 0.4f;
        Ball(Jaw, center, size, paint, roundness);
        Ball(Jaw, top, size * new Vector3(0.8f, 0.3f, 0.8f), Gullet, roundness);
        Ball(Jaw, top + new Vector3(0, 0.012f, 0.02f), size * new Vector3(0.55f, 0.4f, 0.64f), tongue ?? Tongue);
        Ball(Head, center + new Vector3(0, 0.02f, -0.06f), size * new Vector3(0.8f, 0.95f, 0.7f), Gullet, roundness);
    }

    /// <summary>Eyes that blink, the crosses that follow them, and a scowl.</summary>
    public void Glare(float size, Paint ball, Paint iris, Paint brow, float browThickness = 0.4f)
    {
        var eye = physique.Eye;
        Ball(Head, eye + Vector3.Back * 0.1f * size, new Vector3(1.25f, 1.2f, 0.5f) * size, brow.Darker(0.15f));
        Ball(Eyes, eye, new Vector3(1, 1, 0.7f) * size, ball);
        Ball(Eyes, eye + new Vector3(-0.06f, -0.04f, 0.26f) * size, new Vector3(0.58f, 0.58f, 0.3f) * size, iris);
        Ball(Eyes, eye + new Vector3(-0.06f, -0.04f, 0.36f) * size, new Vector3(0.3f, 0.34f, 0.2f) * size, Dyes.Ink);
        Ball(Eyes, eye + new Vector3(0.06f, 0.06f, 0.42f) * size, new Vector3(0.13f) * size, Paint.Glow(0xFFFFFF));
        foreach (var side in MeshKit.Sides)
            Slab(Crosses, eye + Vector3.Forward * 0.2f * size, new Vector3(1.1f, 0.24f, 0.24f) * size, Dyes.White, new(0, 0, 45 * side));
        Slab(Brows, eye + new Vector3(0, 0.36f + browThickness / 2, 0.2f) * size, new Vector3(1.6f, browThickness, 0.7f) * size, brow,
            new(0, 10, 20));
    }

    /// <summary>A clenched hand, whose knuckles point away from the wrist and whose thumb is in front.</summary>
    public void Fist(Paint paint, Paint? claws = null)
    {
        var size = physique.Fist;
        Ball(HandR, Vector3.Zero, new Vector3(1.6f, 1.75f, 1.95f) * size, paint, 0.7f);
        Limb(HandR, paint, 0.36f * size, 0.3f * size, new Vector3(-0.3f, 0.2f, 0.8f) * size, new Vector3(-0.75f, -0.35f, 0.85f) * size);
        foreach (var z in (float[])[-0.58f, 0, 0.58f])
        {
            var (knuckle, tip) = (new Vector3(0.35f, -0.75f, z) * size, new Vector3(-0.5f, -0.85f, z) * size);
            Limb(HandR, paint, 0.36f * size, 0.31f * size, knuckle, tip);
            if (claws is { } horn)
                Spike(HandR, knuckle + Vector3.Down * 0.2f * size, new Vector3(-0.1f, -0.8f, 0) * size, 0.22f * size, horn);
        }
    }

    /// <summary>A foot of this width with three toes.</summary>
    public void Paw(float width, Paint paint, Paint claws)
    {
        Ball(FootR, new(0, -0.02f, 0.06f), new(width, 0.2f, 1.3f * width), paint, 0.65f);
        foreach (var x in (float[])[-0.31f, 0, 0.31f])
        {
            var toe = new Vector3(x * width, -0.055f, 0.06f + 0.58f * width);
            Ball(FootR, toe, new(0.38f * width, 0.13f, 0.16f), paint);
            Spike(FootR, toe + Vector3.Forward * 0.05f, new(0.08f * x, -0.035f, 0.11f), 0.04f, claws);
        }
    }

    private Blob MassOf(GiantBone bone) => bone switch
    {
        Hips => physique.Belly,
        Chest => physique.Chest,
        _ => physique.Skull,
    };

    private void Cone(Vector3 foot, Vector3 reach, float radius, Paint paint)
    {
        var length = reach.Length();
        using (kit.Along(foot, reach))
            kit.Lathe(paint, 7, new(0, -0.4f * radius), new(radius, 0), new(0.7f * radius, 0.5f * length), new(0, length));
    }

    private void Put(GiantBone bone, Vector3 place, Vector3 angles, Action build)
    {
        void Placed(MeshKit _)
        {
            using (kit.At(place, angles.Y, angles.X, angles.Z))
                build();
        }

        if (place.X == 0 && bone.Twin == bone)
            On(bone, Placed);
        else
            Pair(bone, Placed);
    }
}
