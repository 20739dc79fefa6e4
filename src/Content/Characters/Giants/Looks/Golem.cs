/*
 * Describes one giant, a walking heap of rock, and offers it through the Giant property with its
 * voice, dance and crumbs. Sculpt, passed along as a delegate, works through the face, trunk,
 * back, arms and legs, mostly laying tilted slabs over darker masses and glowing lava. The
 * Sculptor mirrors what lies on limbs or off the middle. Crystals go through the local Shard,
 * which makes that choice itself, and the fir is built through On, so it grows on one shoulder.
 */
using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants.Looks;

/// <summary>A hill that got up: all shoulders and fists, with a fir still growing on it and red crystals on its back.</summary>
internal static class Golem
{
    private static readonly Paint Stone = 0x70585C;
    private static readonly Paint PaleStone = 0x987C70;
    private static readonly Paint DarkStone = 0x443858;
    private static readonly Paint Moss = 0x7CC242;
    private static readonly Paint Crystal = Paint.Gloss(0xF0302E);
    private static readonly Paint Lava = Paint.Glow(0xFF6410);

    /// <summary>
    /// The hands in Arms are slabs with sizes of their own, so changing Fist does not resize them.
    /// </summary>
    private static readonly Physique Build = new()
    {
        Leg = 0.28f,
        Arm = 0.5f,
        Fist = 0.23f,
        HipWidth = 0.21f,
        Shoulder = new(0.62f, 0.64f, 0),
        Neck = new(0, 0.82f, 0.25f),
        Eye = new(0.115f, 0.235f, 0.27f),
        Hinge = new(0, 0.08f, -0.04f),
        Belly = new(new(0, 0.05f, 0), new(0.6f, 0.42f, 0.48f), Roundness: 0.6f),
        Chest = new(new(0, 0.46f, -0.02f), new(0.98f, 0.86f, 0.68f), Roundness: 0.6f, Taper: 0.22f),
        Skull = new(new(0, 0.24f, 0.05f), new(0.52f, 0.36f, 0.46f), Roundness: 0.45f),
        Stoop = 8,
    };

    /// <summary>
    /// Takes Build and three of the paints while static fields are being set from top to bottom, so
    /// it has to stay below them.
    /// </summary>
    public static Giant Giant { get; } = new("BossGiant", Build, Sculpt)
    {
        Voice = GiantVoices.Brute,
        Dance = moves => moves.Drumming(),
        Crumbs = [Stone.Rgb, DarkStone.Rgb, Crystal.Rgb],
    };

    private static void Sculpt(Sculptor s)
    {
        Face(s);
        Trunk(s);
        Back(s);
        Arms(s);
        Legs(s);
    }

    private static void Face(Sculptor s)
    {
        s.Fill(Head, PaleStone);
        s.Glare(0.125f, Paint.Glow(0xFFE060), Paint.Glow(0xFF5A1E), DarkStone, browThickness: 0.65f);
        s.Slab(Head, new(0, 0.165f, 0.29f), new(0.11f, 0.11f, 0.1f), Stone, new(-12, 0, 0), taper: 0.6f);
        s.Slab(Head, new(0.27f, 0.22f, 0.02f), new(0.08f, 0.16f, 0.14f), Stone, new(0, 0, -10));
        s.Maw(new(0, 0.01f, 0.11f), new(0.6f, 0.2f, 0.5f), Stone, 0.45f, tongue: Lava);
        s.Teeth(Head, new(0, 0.09f, 0.1f), 0.2f, 0.17f, 6, -0.08f, Dyes.Cream);
        s.Slab(Head, new(0, 0, -0.1f), new(0.36f, 0.34f, 0.26f), DarkStone);
        // Two tusks a side, each derived from its x and height. The outer one, at 0.21, gets y
        // 0.14, z about 0.297 and a roll of -6.3; the inner one, at 0.1, sits further forward at
        // about 0.309 and leans by just -3. This bends the row round the jaw.
        foreach (var (x, height) in (ReadOnlySpan<(float, float)>)[(0.21f, 0.15f), (0.1f, 0.07f)])
            s.Slab(Jaw, new(x, 0.09f + height / 3, 0.32f - x / 9), new(0.075f, height, 0.06f), Dyes.Cream, new(0, 0, -30 * x), 0.7f);
        s.Ball(Head, new(0, 0.41f, 0.01f), new(0.42f, 0.1f, 0.36f), Moss, 0.8f);
        Shard(s, Head, new(0, 0.4f, 0.1f), new(0, 0.24f, 0.05f), 0.06f);
        Shard(s, Head, new(0.11f, 0.4f, 0.06f), new(0.07f, 0.15f, 0), 0.045f);
    }

    private static void Trunk(Sculptor s)
    {
        s.Fill(Hips, DarkStone);
        // The roll of 180 turns the slab upside down, so that the taper acts on its other end.
        s.Slab(Hips, new(0, -0.06f, 0.21f), new(0.26f, 0.28f, 0.1f), Stone, new(8, 0, 180), taper: 0.6f);
        s.Slab(Hips, new(0.27f, 0.06f, 0), new(0.14f, 0.24f, 0.4f), Stone, new(0, 0, 20));
        s.Fill(Chest, DarkStone);
        // Lies beneath the slabs that follow and glows through their gaps. Its front reaches z
        // 0.35 and the breast slabs come to about 0.39 before they are turned, so making it deeper
        // would push lava through the rock.
        s.Ball(Chest, new(0, 0.42f, 0.24f), new(0.56f, 0.62f, 0.22f), Lava, 0.7f);
        s.Slab(Chest, new(0.265f, 0.6f, 0.28f), new(0.45f, 0.33f, 0.22f), PaleStone, new(-6, 14, 8));
        s.Slab(Chest, new(0.2f, 0.32f, 0.28f), new(0.27f, 0.19f, 0.2f), Stone, new(10, 16, 12));
        s.Slab(Chest, new(0.125f, 0.145f, 0.24f), new(0.22f, 0.15f, 0.2f), Stone, new(20, 10, 6));
        s.Slab(Chest, new(0.39f, 0.28f, 0), new(0.18f, 0.34f, 0.42f), Stone, new(0, 0, -22));
        Shard(s, Chest, new(0, 0.41f, 0.3f), new(0, 0, 0.17f), 0.1f);
    }

    private static void Back(Sculptor s)
    {
        s.Slab(Chest, new(0.24f, 0.56f, -0.3f), new(0.44f, 0.46f, 0.22f), Stone, new(6, -14, 6));
        s.Slab(Chest, new(0, 0.22f, -0.26f), new(0.5f, 0.24f, 0.18f), PaleStone, new(-18, 0, 0));
        s.Ball(Chest, new(0, 0.85f, -0.12f), new(0.8f, 0.18f, 0.5f), Moss, 0.8f);
        Shard(s, Chest, new(0, 0.76f, -0.28f), new(0, 0.56f, -0.26f), 0.13f);
        Shard(s, Chest, new(0.22f, 0.74f, -0.28f), new(0.2f, 0.4f, -0.18f), 0.1f);
        Shard(s, Chest, new(0.14f, 0.52f, -0.36f), new(0.12f, 0.14f, -0.28f), 0.08f);
        // On builds on the left arm as given, with no twin, so X is already negative here.
        s.On(UpperArmL, kit =>
        {
            kit.Rod(new(-0.1f, 0.2f, 0), new(-0.1f, 0.34f, 0), 0.025f, Dyes.Leather);
            // The tiers are 0.14 tall but 0.085 apart, so each sinks into the one below. Their
            // lower radii shrink from 0.12 to 0.092 and 0.064, while the tops all close to 0.015.
            kit.Stack(3, 0.085f, i => kit.Drum(new(-0.1f, 0.31f, 0), 0.12f - 0.028f * i, 0.14f, 0x2E9450, topRadius: 0.015f));
        });
    }

    private static void Arms(Sculptor s)
    {
        s.Slab(UpperArmR, new(0.04f, 0.01f, 0), new(0.48f, 0.44f, 0.5f), PaleStone, new(6, 10, -12), taper: 0.8f);
        s.Ball(UpperArmR, new(0.08f, 0.21f, 0), new(0.38f, 0.11f, 0.4f), Moss, 0.8f, new(0, 0, -12));
        s.Slab(UpperArmR, new(0, -0.3f, 0), new(0.27f, 0.32f, 0.28f), DarkStone, new(0, 25, 0));
        // Fills the elbow with lava where the dark upper slab ends, at about -0.46, and the
        // forearm slab begins. The knee in Legs is done the same way.
        s.Ball(LowerArmR, Vector3.Zero, new(0.23f), Lava);
        s.Slab(LowerArmR, new(0, -0.19f, 0), new(0.4f, 0.32f, 0.42f), Stone, new(0, -14, 0), taper: 0.75f);
        Shard(s, LowerArmR, new(0.15f, -0.18f, -0.04f), new(0.2f, 0.17f, -0.06f), 0.07f);
        Shard(s, LowerArmR, new(0.16f, -0.26f, 0.08f), new(0.16f, 0.06f, 0.04f), 0.05f);
        s.Slab(HandR, new(0.01f, 0, 0), new(0.38f, 0.34f, 0.45f), PaleStone);
        s.Slab(HandR, new(-0.13f, -0.04f, 0.22f), new(0.15f, 0.24f, 0.14f), Stone, new(-15, 0, -25));
        // The roll grows with z, from 3.5 through 8 to 12.5 degrees, so the three fingers do not
        // line up exactly.
        foreach (var z in (float[])[-0.15f, 0, 0.15f])
            s.Slab(HandR, new(-0.02f, -0.19f, z), new(0.36f, 0.16f, 0.14f), Stone, new(0, 0, 8 + 30 * z));
    }

    private static void Legs(Sculptor s)
    {
        s.Slab(UpperLegR, new(0, -0.11f, 0), new(0.29f, 0.34f, 0.31f), Stone, new(0, 12, 0));
        s.Ball(LowerLegR, Vector3.Zero, new(0.24f), Lava);
        s.Slab(LowerLegR, new(0, 0, 0.13f), new(0.2f, 0.18f, 0.12f), PaleStone);
        s.Slab(LowerLegR, new(0, -0.17f, 0), new(0.35f, 0.26f, 0.35f), DarkStone, taper: 0.8f);
        s.Slab(FootR, new(0, -0.03f, 0.04f), new(0.4f, 0.18f, 0.46f), Stone, taper: 0.85f);
        // The middle toe has an x of 0 and still appears on both feet, because the Sculptor also
        // checks whether the bone has a twin.
        foreach (var x in (float[])[-0.125f, 0, 0.125f])
            s.Slab(FootR, new(x, -0.06f, 0.29f), new(0.115f, 0.12f, 0.14f), PaleStone);
    }

    private static void Shard(Sculptor s, GiantBone bone, Vector3 foot, Vector3 reach, float radius)
    {
        // Grows a five-sided crystal along reach, which gives both direction and length and so
        // must not be zero. It widens from 0.7 of the radius at the foot to the full radius at
        // 0.65 of the length, then closes to a point. The big one on the back is about 0.62 long,
        // with its widest ring at about 0.4.
        void Grow(MeshKit kit)
        {
            Vector2 shoulder = new(radius, 0.65f * reach.Length());
            using (kit.Along(foot, reach))
                kit.Lathe(Crystal, 5, new(0.7f * radius, 0), shoulder, shoulder, new(0, reach.Length()));
        }

        // Looks at the foot alone, not at the bone. On a limb the foot therefore needs an X other
        // than zero, as the forearm shards have, or the crystal grows on the given side alone.
        if (foot.X == 0)
            s.On(bone, Grow);
        else
            s.Pair(bone, Grow);
    }
}
