/*
 * Describes one giant, a horned red ape, and offers it through the Giant property with its voice,
 * dance and crumbs. Sculpt is passed along as a delegate and, given a Sculptor, adds the face,
 * trunk and limbs. Smooth masses come first in each part, and fur, ivory and metal are set into
 * them with spikes and ruffs. A starting X of zero on a middle bone gives a single shape, such as
 * the nose ring or the beard; any other X gives a mirrored pair, such as the horns.
 */
using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants.Looks;

/// <summary>A shaggy red bull of an ape that has broken its chains: a hump, a black mane, and horns as wide as the street.</summary>
internal static class Gorehorn
{
    private static readonly Paint Fur = 0xD02C3C;
    private static readonly Paint Mane = 0x3A2448;
    private static readonly Paint Hide = 0xEDCB84;
    private static readonly Paint Ivory = Paint.Gloss(Dyes.Cream);

    private static readonly Physique Build = new()
    {
        Leg = 0.3f,
        Arm = 0.5f,
        Fist = 0.21f,
        HipWidth = 0.19f,
        Shoulder = new(0.55f, 0.6f, 0),
        Neck = new(0, 0.76f, 0.2f),
        Eye = new(0.115f, 0.275f, 0.27f),
        Hinge = new(0, 0.08f, 0),
        Belly = new(new(0, 0.06f, 0), new(0.6f, 0.46f, 0.5f)),
        Chest = new(new(0, 0.44f, 0), new(0.94f, 0.88f, 0.72f), Roundness: 0.85f, Taper: 0.22f),
        Skull = new(new(0, 0.25f, 0.05f), new(0.54f, 0.44f, 0.48f)),
        Stoop = 12,
    };

    /// <summary>
    /// Reads Build, Fur and Mane, which have to be declared above it to be set in time.
    /// </summary>
    public static Giant Giant { get; } = new("DestroyBoss", Build, Sculpt)
    {
        Voice = GiantVoices.Beast,
        Dance = moves => moves.Drumming(),
        Crumbs = [Fur.Rgb, Mane.Rgb],
    };

    private static void Sculpt(Sculptor s)
    {
        Face(s);
        Trunk(s);
        Limbs(s);
    }

    private static void Face(Sculptor s)
    {
        s.Fill(Head, Fur);
        s.Band(Head, 0.16f, 0.39f, Hide.Darker(0.2f), 0.008f, to: 70);
        s.Glare(0.13f, Paint.Glow(0xFFF4C0), Dyes.Orange, Mane, browThickness: 0.5f);
        s.Ball(Head, new(0, 0.14f, 0.27f), new(0.38f, 0.17f, 0.28f), Hide, 0.7f);
        s.Ball(Head, new(0.07f, 0.17f, 0.395f), new(0.065f, 0.05f, 0.04f), Dyes.Ink, angles: new(0, 0, 25));
        s.Hoop(Head, new(0, 0.1f, 0.425f), 0.06f, 0.016f, Dyes.Gold, new(75, 0, 0));
        s.Maw(new(0, 0, 0.17f), new(0.48f, 0.17f, 0.48f), Hide);
        s.Teeth(Head, new(0, 0.085f, 0.24f), 0.16f, 0.14f, 6, -0.06f, Ivory);
        s.Spike(Jaw, new(0.19f, 0.05f, 0.32f), new(0.05f, 0.17f, 0.04f), 0.045f, Ivory);
        s.Spike(Jaw, new(0, -0.05f, 0.28f), new(0, -0.2f, 0.06f), 0.1f, Mane);
        // Five points make four segments, and the radius drops by about 0.021 on each, from 0.095
        // at the skull to 0.012 at the tip.
        s.Limb(Head, Ivory, 0.095f, 0.012f, new(0.22f, 0.36f, 0.02f),
            new(0.42f, 0.35f, 0.03f), new(0.57f, 0.43f, 0.08f), new(0.62f, 0.58f, 0.15f), new(0.56f, 0.74f, 0.22f));
        // Threaded on the horn: the centre lies just past halfway along its first segment, where
        // the horn is about 0.084 thick in radius, so a ring of 0.085 fits closely. The roll of 90
        // stands it across the horn, which runs nearly sideways here. Reshape the horn and the
        // ring must follow.
        s.Hoop(Head, new(0.33f, 0.355f, 0.025f), 0.085f, 0.022f, Dyes.Gold, new(0, 0, 90));
        s.Ball(Head, new(0.31f, 0.21f, 0), new(0.2f, 0.09f, 0.06f), Fur, angles: new(0, 0, -20));
        s.Spike(Head, new(0, 0.44f, 0.12f), new(0, 0.17f, 0.08f), 0.08f, Mane);
        s.Spike(Head, new(0.08f, 0.43f, 0.03f), new(0.05f, 0.16f, -0.02f), 0.08f, Mane);
    }

    private static void Trunk(Sculptor s)
    {
        s.Fill(Hips, Fur);
        s.Band(Hips, 0.04f, 0.15f, Dyes.Leather, 0.03f);
        s.Slab(Hips, new(0, -0.08f, 0.25f), new(0.26f, 0.3f, 0.05f), Dyes.Yellow, new(-6, 0, 180), taper: 0.7f);
        s.Rod(Hips, new(0, 0.1f, 0.24f), new(0, 0.1f, 0.31f), 0.09f, Dyes.Gold);
        s.Limb(Tail, Fur, 0.045f, 0.03f, Vector3.Zero, new(0, 0, -0.25f), new(0, 0.1f, -0.42f));
        // The foot repeats the last point of the tail above, so the tuft stays on its tip.
        s.Spike(Tail, new(0, 0.1f, -0.42f), new(0, 0.18f, -0.1f), 0.08f, Mane);
        s.Fill(Chest, Fur);
        s.Ball(Chest, new(0.175f, 0.53f, 0.29f), new(0.39f, 0.31f, 0.22f), Hide, 0.75f, new(0, 14, 8));
        s.Ball(Chest, new(0.095f, 0.31f, 0.28f), new(0.2f, 0.15f, 0.14f), Hide, 0.75f, new(14, 8, 0));
        s.Ball(Chest, new(0.08f, 0.18f, 0.22f), new(0.17f, 0.13f, 0.14f), Hide, 0.75f, new(26, 8, 0));
        s.Ball(Chest, new(0, 0.78f, -0.1f), new(0.78f, 0.5f, 0.62f), Mane);
        s.Ruff(Chest, 0.8f, 0.3f, 12, new(0, -0.1f, 0.24f), 0.11f, Mane);
        // The slant comes from the height, with 0.76 as the level point: the spike at 0.98 rises
        // by 0.22, while the one at 0.38 drops by 0.38. All lean back by 0.2, so they fan out over
        // the hump.
        foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0.98f, -0.14f), (0.86f, -0.34f), (0.6f, -0.35f), (0.38f, -0.3f)])
            s.Spike(Chest, new(0, y, z), new(0, y - 0.76f, -0.2f), 0.1f, Ivory);
    }

    private static void Limbs(Sculptor s)
    {
        s.Ball(UpperArmR, new(0.02f, -0.02f, 0), new(0.42f), Fur);
        // A ruff alternates full and three-quarter tufts. With an odd count such as 9 the first
        // and the last are both full and stand side by side.
        s.Ruff(UpperArmR, -0.06f, 0.15f, 9, new(0, -0.22f, 0.09f), 0.08f, Fur);
        // Starts at -0.2, inside the shoulder ball that reaches down to -0.23, and ends at -0.5,
        // the same length as Arm in Build.
        s.Limb(UpperArmR, Fur, 0.16f, 0.125f, new(0, -0.2f, 0), new(0, -0.5f, 0));
        s.Limb(LowerArmR, Fur, 0.13f, 0.17f, Vector3.Zero, new(0, -0.22f, 0));
        s.Spike(LowerArmR, new(0, -0.06f, -0.08f), new(0, 0.16f, -0.14f), 0.09f, Mane);
        s.Rod(LowerArmR, new(0, -0.22f, 0), new(0, -0.36f, 0), 0.195f, Dyes.Plate);
        // Studs for the cuff above: -0.29 is the middle of its span from -0.22 to -0.36, and the
        // ring of 0.19 sinks their feet just under its radius of 0.195.
        s.Ruff(LowerArmR, -0.29f, 0.19f, 8, new(0, 0, 0.09f), 0.035f, Dyes.Silver);
        // Without claws the Sculptor leaves the spikes off the fingers.
        s.Fist(Hide);
        s.Limb(UpperLegR, Fur, 0.17f, 0.13f, Vector3.Zero, new(0, -0.3f, 0));
        s.Limb(LowerLegR, Fur, 0.125f, 0.12f, Vector3.Zero, new(0, -0.24f, 0));
        s.Ruff(LowerLegR, -0.1f, 0.09f, 8, new(0, -0.18f, 0.1f), 0.07f, Mane);
        s.Paw(0.32f, Hide, Ivory);
    }
}
