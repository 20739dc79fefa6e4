/*
 * Describes one giant, a red boiler on pistons, and offers it through the Giant property together
 * with its voice, dance, crumbs and smoke. Sculpt is passed along as a delegate and, when run,
 * adds the face, boiler, stacks, arms and legs to their bones through a Sculptor. Shapes on limbs
 * or off the middle are mirrored by the Sculptor, while Pin and On build once, which keeps the
 * gauge and the lamps on one side each. StackTop ties the modelled chimneys to the places where
 * the smoke rises.
 */
using Vantors.Content.Characters.Tailoring;
using Vantors.Content.Effects;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants.Looks;

/// <summary>A red boiler on piston legs, with a fire behind its grate, two smoking stacks and pincers for hands.</summary>
internal static class Furnace
{
    private static readonly Paint Enamel = Paint.Gloss(0xE8342E);
    private static readonly Paint Iron = Paint.Gloss(0x3E4670);
    private static readonly Paint Steel = Dyes.Silver;
    private static readonly Paint Brass = Dyes.Gold;
    private static readonly Paint Fire = Paint.Glow(0xFF6E10);
    /// <summary>
    /// The mouth of the right-hand stack. Both Stacks and the Fumes of Giant use it, so moving it
    /// moves the chimney and its smoke together.
    /// </summary>
    private static readonly Vector3 StackTop = new(0.42f, 1.34f, -0.32f);

    /// <summary>
    /// The pincers in Arms are given in plain numbers, so Fist does not scale them. The steel rods
    /// of the upper limbs do follow Arm and Leg, ending at -0.5 and -0.34.
    /// </summary>
    private static readonly Physique Build = new()
    {
        Leg = 0.34f,
        Arm = 0.5f,
        Fist = 0.19f,
        HipWidth = 0.22f,
        Shoulder = new(0.58f, 0.58f, 0),
        Neck = new(0, 0.86f, 0.1f),
        Eye = new(0.115f, 0.25f, 0.215f),
        Hinge = new(0, 0.11f, -0.08f),
        Belly = new(new(0, 0, 0), new(0.46f, 0.28f, 0.4f), Roundness: 0.6f),
        Chest = new(new(0, 0.37f, 0), new(0.98f, 0.86f, 0.88f), Roundness: 0.8f),
        Skull = new(new(0, 0.27f, 0), new(0.52f, 0.36f, 0.46f), Roundness: 0.7f, Taper: -0.08f),
    };

    /// <summary>
    /// Reads the paints, StackTop and Build, so it has to come after them in the order of static
    /// initializers. Fumes does not pass through the Sculptor's mirroring, which is why the second
    /// smoke point negates X by hand.
    /// </summary>
    public static Giant Giant { get; } = new("BossFurnace", Build, Sculpt)
    {
        Voice = GiantVoices.Vantor,
        Dance = moves => moves.Pumping(),
        Crumbs = [Enamel.Rgb, Iron.Rgb, Brass.Rgb],
        Fumes = [(StackTop, GiantEffects.Smoke), (StackTop with { X = -StackTop.X }, GiantEffects.Smoke)],
    };

    private static void Sculpt(Sculptor s)
    {
        Face(s);
        Boiler(s);
        Stacks(s);
        Arms(s);
        Legs(s);
    }

    private static void Face(Sculptor s)
    {
        s.Rod(Head, new(0, -0.26f, -0.08f), new(0, 0.14f, -0.08f), 0.12f, Iron);
        s.Fill(Head, Steel);
        s.Band(Head, 0.375f, 0.5f, Enamel, 0.012f);
        s.Glare(0.15f, Paint.Glow(0xFFF0A0), Paint.Glow(0xFF5A1E), Iron);
        s.Rod(Head, new(0.22f, 0.22f, -0.02f), new(0.32f, 0.22f, -0.02f), 0.085f, Brass, 0.06f);
        s.Rod(Head, new(0, 0.44f, 0), new(0, 0.58f, 0), 0.02f, Brass);
        s.Ball(Head, new(0, 0.61f, 0), new(0.1f), Paint.Glow(0xFF3830));
        s.Maw(new(0, 0.045f, 0.06f), new(0.54f, 0.17f, 0.48f), Iron, 0.55f, tongue: Fire);
        s.Teeth(Jaw, new(0, 0.1f, 0.07f), 0.24f, 0.21f, 7, 0.08f, Brass);
    }

    private static void Boiler(Sculptor s)
    {
        s.Fill(Hips, Iron);
        s.Rod(Hips, new(0.1f, 0, 0), new(0.34f, 0, 0), 0.11f, Brass);
        s.Fill(Chest, Enamel);
        s.Band(Chest, -0.1f, 0.07f, Iron);
        // The brass rims are 0.03 thick against the default 0.02 of the iron bands they border, so
        // they stand out as ridges.
        s.Band(Chest, 0.07f, 0.11f, Brass, 0.03f);
        s.Band(Chest, 0.66f, 0.7f, Brass, 0.03f);
        s.Band(Chest, 0.7f, 0.9f, Iron);
        s.On(Chest, kit => kit.Around(16, _ => kit.Ball(new(0, 0.16f, 0.385f), 0.04f, Brass, 6)));
        // In a pin +z points outward, so the fire disc at -0.08 lies behind the bars at 0.055.
        s.Pin(Chest, 0, 0.36f, kit =>
        {
            kit.Disc(new(0, 0, -0.08f), 0.235f, 0.11f, Fire, 18);
            kit.Ball(new(0, -0.08f, 0.03f), new(0.3f, 0.24f, 0.04f), Paint.Glow(0xFFE060));
            // The two middle bars are 0.46 long and the outer two 0.36, because the round frame
            // leaves less height towards its sides.
            kit.Row(4, 0.095f, i => kit.Box(new(0, 0, 0.055f), new(0.035f, i is 1 or 2 ? 0.46f : 0.36f, 0.035f), Iron, 0.01f));
            // A torus lies flat by default; the pitch stands it up to face outward, and the using
            // block keeps that turn to the ring alone.
            using (kit.At(new(0, 0, 0.02f), pitch: 90))
                kit.Torus(Vector3.Zero, 0.25f, 0.045f, Iron, 20);
        });
        // Built once in spite of its X, since Pin does not mirror. The white face is a little
        // deeper than the brass behind it, 0.045 against 0.04, so that it is not buried in it.
        s.Pin(Chest, 0.3f, 0.56f, roll: 35, build: kit =>
        {
            kit.Disc(Vector3.Zero, 0.08f, 0.04f, Brass);
            kit.Disc(Vector3.Zero, 0.062f, 0.045f, Dyes.White);
            kit.Box(new(0, 0.02f, 0.05f), new(0.014f, 0.065f, 0.01f), Dyes.Red, 0);
        });
        foreach (var (y, glow) in (ReadOnlySpan<(float, int)>)[(0.58f, 0x48E8FF), (0.5f, 0xFFE060)])
            s.Pin(Chest, -0.33f, y, kit => kit.Ball(Vector3.Zero, 0.06f, Paint.Glow(glow)));
    }

    private static void Stacks(Sculptor s)
    {
        var foot = new Vector3(0.3f, 0.5f, -0.34f);
        // The pipe stops at 0.8 of the way from foot to StackTop and the flared mouth on the next
        // line begins at 0.76, so the two overlap and leave no gap at the joint.
        s.Limb(Chest, Iron, 0.095f, 0.085f, new(0.16f, 0.26f, -0.36f), foot, Vector3.Lerp(foot, StackTop, 0.8f));
        s.Rod(Chest, Vector3.Lerp(foot, StackTop, 0.76f), StackTop, 0.09f, Iron, 0.15f);
        // The roll of -8 matches the lean of the stack, which goes 0.12 sideways over a rise of
        // 0.84, about 8 degrees. Move foot or StackTop and this angle needs working out again,
        // here and on the lower hoop.
        s.Hoop(Chest, StackTop, 0.135f, 0.03f, Brass, new(0, 0, -8));
        s.Hoop(Chest, Vector3.Lerp(foot, StackTop, 0.6f), 0.09f, 0.025f, Enamel, new(0, 0, -8));
        s.Ball(Chest, StackTop, new(0.22f, 0.04f, 0.22f), Fire);
        s.Hoop(Chest, new(0, 0.48f, -0.5f), 0.13f, 0.025f, Brass, new(90, 0, 0));
        s.Slab(Chest, new(0, 0.48f, -0.48f), new(0.26f, 0.04f, 0.08f), Brass, new(0, 0, 30));
    }

    private static void Arms(Sculptor s)
    {
        s.Ball(UpperArmR, Vector3.Zero, new(0.3f), Iron);
        s.Ball(UpperArmR, new(0.05f, 0.06f, 0), new(0.38f, 0.26f, 0.38f), Enamel, 0.85f, new(0, 0, -20));
        s.Spike(UpperArmR, new(0.09f, 0.17f, 0), new(0.06f, 0.14f, 0), 0.055f, Brass);
        s.Rod(UpperArmR, Vector3.Zero, new(0, -0.5f, 0), 0.06f, Steel);
        foreach (var y in (float[])[-0.2f, -0.27f, -0.34f])
            s.Hoop(UpperArmR, new(0, y, 0), 0.07f, 0.03f, Iron);
        s.Rod(LowerArmR, new(-0.11f, 0, 0), new(0.11f, 0, 0), 0.1f, Brass);
        s.Rod(LowerArmR, new(0, -0.06f, 0), new(0, -0.34f, 0), 0.11f, Enamel, 0.17f);
        s.Hoop(LowerArmR, new(0, -0.34f, 0), 0.155f, 0.035f, Brass);
        s.Ball(HandR, new(0, 0.08f, 0), new(0.26f), Iron);
        // Around repeats one finger three times about the hand, and Pair is needed to give the
        // other hand its own set. The finger goes out from z 0.08 to 0.2, then its steel tip turns
        // back in to 0.07, which makes the grip.
        s.Pair(HandR, kit => kit.Around(3, _ =>
        {
            kit.Beam(new(0, 0.1f, 0.08f), new(0, -0.08f, 0.2f), 0.1f, Iron);
            kit.Ball(new(0, -0.07f, 0.19f), 0.13f, Brass);
            kit.Rod(new(0, -0.07f, 0.19f), new(0, -0.28f, 0.07f), 0.06f, Steel, endRadius: 0.015f);
        }));
    }

    private static void Legs(Sculptor s)
    {
        s.Rod(UpperLegR, Vector3.Zero, new(0, -0.19f, 0), 0.105f, Iron);
        // Thinner than the iron sleeve, 0.06 against 0.105, and longer, so the last 0.15 shows
        // below it as the piston rod.
        s.Rod(UpperLegR, Vector3.Zero, new(0, -0.34f, 0), 0.06f, Steel);
        s.Rod(LowerLegR, new(-0.11f, 0, 0), new(0.11f, 0, 0), 0.1f, Brass);
        s.Rod(LowerLegR, new(0, -0.06f, 0), new(0, -0.31f, 0), 0.1f, Enamel, 0.16f);
        s.Ball(FootR, new(0, -0.01f, 0.07f), new(0.34f, 0.2f, 0.5f), Iron, 0.6f);
        s.Slab(FootR, new(0, -0.09f, 0.07f), new(0.38f, 0.06f, 0.54f), Brass);
        s.Pair(FootR, kit => kit.Row(4, 0.075f, _ => kit.Beam(new(0, 0.05f, 0.24f), new(0, -0.09f, 0.38f), 0.04f, Steel, 0.01f)));
    }
}
