/*
 * Describes one giant, a worn toy rabbit, and offers it through the Giant property with its voice,
 * dance and crumbs. Sculpt is passed along as a delegate and adds the face, ears, trunk and limbs
 * through a Sculptor, which mirrors shapes on limbs or off the middle. What should look uneven,
 * such as the ears and the patches, goes through On or Pin, which build once. Ear, Stitch and
 * Patch draw straight into the MeshKit, in whatever frame their caller has set up.
 */
using Vantors.Content.Characters.Tailoring;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants.Looks;

/// <summary>A stuffed rabbit that nobody loved: patched, pear-shaped, wound up by a key, and grinning with all its teeth.</summary>
internal static class Plush
{
    private static readonly Paint Fur = 0x1FBFB4;
    private static readonly Paint DarkFur = 0x14808C;
    private static readonly Paint Felt = 0xFFD9E8;

    private static readonly Physique Build = new()
    {
        Leg = 0.25f,
        Arm = 0.44f,
        Fist = 0.2f,
        HipWidth = 0.25f,
        Shoulder = new(0.44f, 0.5f, 0),
        Neck = new(0, 0.67f, 0.09f),
        Eye = new(0.185f, 0.43f, 0.335f),
        Hinge = new(0, 0.18f, -0.1f),
        Belly = new(new(0, 0.14f, 0.02f), new(0.98f, 0.72f, 0.86f), Roundness: 0.9f),
        Chest = new(new(0, 0.3f, 0), new(0.82f, 0.78f, 0.7f), Roundness: 0.9f, Taper: -0.12f),
        Skull = new(new(0, 0.41f, 0.02f), new(0.9f, 0.56f, 0.72f), Roundness: 0.8f, Taper: -0.1f),
    };

    /// <summary>
    /// Build, Felt and Fur are read here while static fields are set in order, so they belong above
    /// this property.
    /// </summary>
    public static Giant Giant { get; } = new("BossPlush", Build, Sculpt)
    {
        Voice = GiantVoices.Toy,
        Dance = moves => moves.Jig(),
        Crumbs = [Dyes.White.Rgb, Felt.Rgb, Fur.Rgb],
    };

    private static void Sculpt(Sculptor s)
    {
        Face(s);
        Ears(s);
        Trunk(s);
        Limbs(s);
    }

    private static void Face(Sculptor s)
    {
        s.Fill(Head, Fur);
        s.Ball(Head, new(0, 0, -0.14f), new(0.46f, 0.44f, 0.34f), Fur);
        s.Glare(0.21f, Dyes.White, Paint.Gloss(Dyes.Red), DarkFur.Darker(0.4f), browThickness: 0.3f);
        s.Ball(Head, new(0.12f, 0.255f, 0.33f), new(0.3f, 0.16f, 0.2f), Felt, angles: new(0, 12, 12));
        s.Ball(Head, new(0, 0.32f, 0.42f), new(0.13f, 0.09f, 0.09f), Paint.Gloss(Dyes.Red));
        // Mirrored into two front teeth: the inner edge lies at 0.004, which leaves a slit of
        // 0.008 between them.
        s.Slab(Head, new(0.045f, 0.15f, 0.405f), new(0.082f, 0.14f, 0.035f), Dyes.White);
        s.Spike(Head, new(0.4f, 0.3f, 0.06f), new(0.17f, -0.03f, 0), 0.08f, Fur);
        s.Spike(Head, new(0.38f, 0.22f, 0.06f), new(0.13f, -0.08f, 0), 0.06f, Fur);
        s.Maw(new(0, 0.08f, 0.06f), new(0.74f, 0.2f, 0.66f), Fur, 0.8f);
        s.Teeth(Head, new(0, 0.2f, 0.06f), 0.37f, 0.33f, 10, -0.1f, Dyes.White);
        // Nine teeth against ten above. The odd row has one in the middle and the even row has
        // none, so the points do not meet head on there.
        s.Teeth(Jaw, new(0, 0.13f, 0.06f), 0.32f, 0.29f, 9, 0.08f, Dyes.White);
        foreach (var y in (float[])[0.54f, 0.6f, 0.65f])
            s.Pin(Head, 0, y, Stitch);
    }

    /// <summary>The left one has lost its stuffing.</summary>
    private static void Ears(Sculptor s) => s.On(Head, kit =>
    {
        // The right ear is one straight piece. The left is two: the first ends at (-0.3, 0.98) and
        // the second starts close by at (-0.25, 0.95) but heads outward and down, which makes the
        // fold. If the first piece is moved, the second has to be moved by hand.
        Ear(kit, new(0.2f, 0.62f, -0.02f), new(0.16f, 0.62f, -0.04f));
        Ear(kit, new(-0.2f, 0.62f, -0.02f), new(-0.1f, 0.36f, 0));
        Ear(kit, new(-0.25f, 0.95f, 0.01f), new(-0.36f, -0.16f, 0.08f));
    });

    private static void Ear(MeshKit kit, Vector3 foot, Vector3 reach)
    {
        var length = reach.Length();
        using var frame = kit.Along(foot, reach);
        // At 1.12 times the length the ball overshoots by 6 percent at both ends, which closes the
        // joint in the folded ear.
        kit.Ball(new(0, length / 2, 0), new(0.25f, length * 1.12f, 0.14f), Fur, 14, 0.85f);
        // Pushed forward by 0.045, so it comes out 0.015 in front of the fur while its back stays
        // hidden inside.
        kit.Ball(new(0, length / 2, 0.045f), new(0.14f, length * 0.8f, 0.08f), Dyes.Pink, 12);
    }

    private static void Trunk(Sculptor s)
    {
        s.Fill(Hips, Fur);
        s.Fill(Chest, Fur);
        s.Ball(Hips, new(0, 0.16f, 0.27f), new(0.66f, 0.56f, 0.42f), Felt);
        // The felt bulges to z 0.48 and curves away above and below, so the end stitches sit back
        // at 0.455 and the middle ones at 0.478. Change the felt ball and these depths have to
        // change too.
        s.On(Hips, kit => kit.Stack(4, 0.09f, i =>
        {
            using (kit.At(new(0, 0.03f, i is 0 or 3 ? 0.455f : 0.478f)))
                Stitch(kit);
        }));
        s.Pin(Hips, -0.35f, 0.2f, kit => Patch(kit, Dyes.Orange), roll: 15);
        s.Ball(Tail, new(0, 0.02f, -0.2f), new(0.32f), Dyes.White);
        s.Hoop(Chest, new(0, 0.6f, 0.03f), 0.25f, 0.05f, Dyes.Red);
        s.Ruff(Chest, 0.58f, 0.24f, 12, new(0, -0.17f, 0.24f), 0.09f, Dyes.Red);
        s.Ball(Chest, new(0, 0.38f, 0.47f), new(0.11f), Dyes.Gold);
        s.Rod(Chest, new(0, 0.36f, -0.3f), new(0, 0.36f, -0.62f), 0.045f, Dyes.Gold);
        // The X of 0.15 gives two loops, the wings of the key, while its shaft starts at X 0 and
        // stays single.
        s.Hoop(Chest, new(0.15f, 0.36f, -0.68f), 0.12f, 0.045f, Dyes.Gold, new(40, 0, 0));
    }

    private static void Limbs(Sculptor s)
    {
        s.Limb(UpperArmR, DarkFur, 0.14f, 0.115f, Vector3.Zero, new(0, -0.44f, 0));
        s.Rod(UpperArmR, new(0.1f, 0, 0), new(0.165f, 0, 0), 0.085f, Dyes.Gold);
        s.Limb(LowerArmR, Fur, 0.115f, 0.15f, Vector3.Zero, new(0, -0.32f, 0));
        s.Hoop(LowerArmR, new(0, -0.04f, 0), 0.115f, 0.025f, DarkFur);
        s.Hoop(LowerArmR, new(0, -0.26f, 0), 0.145f, 0.045f, Dyes.Red);
        s.Fist(Felt, claws: Dyes.White);
        s.On(UpperArmL, kit =>
        {
            // Scaling by 0.75 shrinks cloth and stitches together, to a patch 0.15 wide.
            using (kit.At(new(-0.03f, -0.24f, 0.115f), yaw: -15, roll: 20, scale: 0.75f))
                Patch(kit, Dyes.Yellow);
        });
        s.Limb(UpperLegR, Fur, 0.19f, 0.15f, Vector3.Zero, new(0, -0.25f, 0));
        s.Limb(LowerLegR, DarkFur, 0.145f, 0.14f, Vector3.Zero, new(0, -0.2f, 0));
        s.Paw(0.4f, Felt, Dyes.White);
        s.Ball(FootR, new(0, -0.11f, 0.05f), new(0.24f, 0.03f, 0.3f), Dyes.Pink);
    }

    private static void Stitch(MeshKit kit)
    {
        // The sign of side flips the slope, so the bars cross. The frame has to have +z pointing
        // out of the cloth, since the bars are raised by 0.004 along it.
        foreach (var side in MeshKit.Sides)
            kit.Bar(new(-0.035f, -0.025f * side, 0.004f), new(0.035f, 0.025f * side, 0.004f), 0.014f, Dyes.Ink);
    }

    private static void Patch(MeshKit kit, Paint cloth)
    {
        kit.Box(Vector3.Zero, new(0.2f, 0.2f, 0.04f), cloth, 0.015f);
        // Stitches sit astride the upper and lower edges, half on the cloth and half off it, and
        // stand 0.007 proud of its face.
        foreach (var side in MeshKit.Sides)
            kit.Row(3, 0.06f, _ => kit.Box(new(0, 0.1f * side, 0.012f), new(0.014f, 0.06f, 0.03f), Dyes.Ink, 0));
    }
}
