/*
 * Describes one giant, an orange lizard, as measurements, paints and a sculpting routine, all
 * offered through the Giant property. Sculpt is handed over as a delegate and is given a Sculptor
 * when it runs; it then adds the face, trunk, spine and limbs, shape by shape, to named bones. The
 * Sculptor mirrors shapes on paired limbs, and shapes that start off the middle, so those are
 * written for the right side alone. The fins go through On instead and stay single.
 */
using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants.Looks;

/// <summary>An orange lizard from the deep, which is mostly jaws and tail, with red blades down its back.</summary>
internal static class Dravok
{
    private static readonly Paint Scales = 0xFF8A1E;
    private static readonly Paint Stripe = 0xB8401E;
    private static readonly Paint Underside = 0xFFE6A0;
    private static readonly Paint Blade = Paint.Gloss(0xE01C34);
    private static readonly Paint Horn = Paint.Gloss(0x3A2C66);

    private static readonly Vector3[] TailPath =
        [Vector3.Zero, new(0, -0.14f, -0.32f), new(0, -0.24f, -0.64f), new(0, -0.2f, -0.96f), new(0, -0.02f, -1.24f)];

    /// <summary>
    /// The Sculptor reads Eye for the glare and Fist for the hands, and picks Belly, Chest or Skull
    /// by bone for Fill and Band. Arm and Leg reappear as the ends of the upper limbs in Limbs, at
    /// -0.47 and -0.31, so change them together.
    /// </summary>
    private static readonly Physique Build = new()
    {
        Leg = 0.31f,
        Arm = 0.47f,
        Fist = 0.17f,
        HipWidth = 0.25f,
        Shoulder = new(0.4f, 0.58f, 0.03f),
        Neck = new(0, 0.86f, 0.1f),
        Eye = new(0.14f, 0.33f, 0.225f),
        Hinge = new(0, 0.1f, -0.06f),
        Belly = new(new(0, 0.08f, 0), new(0.74f, 0.62f, 0.7f), Roundness: 0.9f),
        Chest = new(new(0, 0.38f, 0), new(0.74f, 0.9f, 0.62f), Roundness: 0.85f),
        Skull = new(new(0, 0.25f, 0.04f), new(0.54f, 0.4f, 0.52f), Roundness: 0.8f),
        Stoop = 16,
    };

    /// <summary>
    /// Has to stay below the paints and Build: static initializers run from top to bottom, and this
    /// one reads them.
    /// </summary>
    public static Giant Giant { get; } = new("DestroyBossDravok", Build, Sculpt)
    {
        Voice = GiantVoices.Beast,
        Dance = moves => moves.Jig(),
        Crumbs = [Scales.Rgb, Blade.Rgb],
    };

    private static void Sculpt(Sculptor s)
    {
        Face(s);
        Trunk(s);
        Spine(s);
        Limbs(s);
    }

    private static void Face(Sculptor s)
    {
        s.Fill(Head, Scales);
        s.Glare(0.15f, Paint.Glow(0xF0FF90), 0x58C828, Stripe, browThickness: 0.45f);
        s.Ball(Head, new(0, 0.17f, 0.34f), new(0.44f, 0.19f, 0.56f), Scales, 0.65f);
        s.Ball(Head, new(0.09f, 0.255f, 0.53f), new(0.11f, 0.08f, 0.11f), Scales);
        s.Ball(Head, new(0.09f, 0.26f, 0.575f), new(0.055f, 0.04f, 0.03f), Dyes.Ink);
        s.Spike(Head, new(0, 0.25f, 0.44f), new(0, 0.14f, 0.02f), 0.045f, Horn);
        s.Maw(new(0, 0.005f, 0.25f), new(0.43f, 0.15f, 0.68f), Underside, 0.65f);
        s.Teeth(Head, new(0, 0.11f, 0.3f), 0.215f, 0.305f, 9, -0.1f, Dyes.White);
        s.Teeth(Jaw, new(0, 0.055f, 0.28f), 0.18f, 0.275f, 8, 0.07f, Dyes.White);
        s.Limb(Head, Horn, 0.06f, 0.01f, new(0.17f, 0.4f, -0.02f), new(0.25f, 0.52f, -0.14f), new(0.26f, 0.68f, -0.2f));
        // The foot rises half as fast as the blade's slant, so the feet sit at 0.15, 0.21 and 0.27
        // while the tips spread from slightly down to up, like a fan.
        foreach (var lift in (float[])[-0.1f, 0.02f, 0.14f])
            s.Spike(Head, new(0.22f, 0.2f + lift / 2, -0.06f), new(0.24f, lift, -0.1f), 0.06f, Blade);
    }

    private static void Trunk(Sculptor s)
    {
        s.Fill(Hips, Scales);
        s.Fill(Chest, Scales);
        s.Limb(Chest, Scales, 0.23f, 0.19f, new(0, 0.66f, 0), new(0, 0.92f, 0.06f));
        // Each pale band leaves a gap of 0.015 before the next: on the chest the first ends at
        // 0.325 and the second starts at 0.34. The pale bands stop at 45 and the stripes start at
        // 90, so the two never overlap.
        for (var i = 0; i < 4; i++)
        {
            s.Band(Chest, 0.2f + 0.14f * i, 0.325f + 0.14f * i, Underside, to: 45);
            s.Band(Chest, 0.22f + 0.14f * i, 0.27f + 0.14f * i, Stripe, 0.006f, from: 90);
            s.Band(Hips, -0.2f + 0.13f * i, -0.085f + 0.13f * i, Underside, to: 45);
        }
    }

    private static void Spine(Sculptor s)
    {
        s.Limb(Tail, Scales, 0.24f, 0.04f, TailPath);
        // Starts at 1 to leave the root of the tail bare. The tail thins by 0.05 per point, from
        // 0.24 to 0.04, and the lift shrinks at the same rate, so each fin is rooted 0.04 below
        // the skin: at point 1 the radius is 0.19 and the lift 0.15. Changing the radii or the
        // number of points breaks this match.
        for (var i = 1; i < TailPath.Length; i++)
            Fin(s, Tail, TailPath[i] + Vector3.Up * (0.2f - 0.05f * i), pitch: -15, size: 0.34f - 0.04f * i);
        Fin(s, Head, new(0, 0.42f, -0.02f), pitch: -25, size: 0.24f);
        Fin(s, Chest, new(0, 0.8f, -0.16f), pitch: -45, size: 0.42f);
        Fin(s, Chest, new(0, 0.54f, -0.26f), pitch: -70, size: 0.46f);
        Fin(s, Chest, new(0, 0.26f, -0.27f), pitch: -80, size: 0.38f);
    }

    private static void Fin(Sculptor s, GiantBone bone, Vector3 foot, float pitch, float size) => s.On(bone, kit =>
    {
        // The outline is drawn about one unit high, so size is roughly the height of the blade.
        // The order of the frames matters: the inner yaw turns the flat outline to run front to
        // back, and the outer pitch then leans it along the spine. Swapped, the pitch would tip it
        // sideways.
        using var place = kit.At(foot, pitch: pitch, scale: size);
        using var across = kit.At(yaw: 90);
        kit.Prism([new(-0.4f, -0.1f), new(0.4f, -0.1f), new(0.25f, 0.45f), new(0.35f, 1), new(-0.2f, 0.6f)], 0.2f, Blade, bevel: 0.06f);
    });

    private static void Limbs(Sculptor s)
    {
        s.Limb(UpperArmR, Scales, 0.15f, 0.095f, Vector3.Zero, new(0, -0.47f, 0));
        s.Spike(UpperArmR, new(0.07f, 0.09f, 0), new(0.13f, 0.17f, -0.03f), 0.065f, Blade);
        s.Limb(LowerArmR, Scales, 0.1f, 0.125f, Vector3.Zero, new(0, -0.32f, 0));
        s.Spike(LowerArmR, new(0, -0.03f, -0.06f), new(0, 0.14f, -0.14f), 0.06f, Blade);
        s.Hoop(LowerArmR, new(0, -0.15f, 0), 0.102f, 0.018f, Stripe);
        s.Hoop(LowerArmR, new(0, -0.23f, 0), 0.108f, 0.018f, Stripe);
        s.Fist(Scales, claws: Horn);
        s.Limb(UpperLegR, Scales, 0.22f, 0.14f, new(0, -0.02f, 0), new(0, -0.31f, 0));
        s.Spike(LowerLegR, new(0, 0, 0.11f), new(0, 0.08f, 0.13f), 0.06f, Horn);
        s.Limb(LowerLegR, Scales, 0.135f, 0.11f, Vector3.Zero, new(0, -0.26f, 0));
        s.Hoop(LowerLegR, new(0, -0.14f, 0), 0.112f, 0.018f, Stripe);
        s.Paw(0.34f, Scales, Horn);
    }
}
