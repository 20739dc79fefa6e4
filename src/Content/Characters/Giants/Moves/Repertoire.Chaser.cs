/*
 * Builds the moves of a giant on the chase as chains of timed stances with sounds, moods and
 * quakes hung between them. Hunting is the base stance, from which Ducked and then WoundUp are
 * derived. The sweep, the roar and both recoils start and end in Hunting, so they join on to
 * Chasing without a jump. WindingUp and Scooping both open with WoundUp, so the one can lead into
 * the other.
 */
using Vantors.Game.Skins.Giants;
using Sound = Vantors.Game.Skins.Giants.BossSkinEffectSoundType;

namespace Vantors.Content.Characters.Giants.Moves;

// What a chasing giant does, all of it on the run. Its hands kill, so they come down only where it strikes.
internal sealed partial class Repertoire
{
    /// <summary>The height at which a fist meets a person.</summary>
    private const float KillingHeight = 0.26f;

    /// <summary>
    /// Adds 10 degrees to the physique's own stoop, so a hunched giant hunts more hunched; what
    /// isn't set here comes from AtEase.
    /// </summary>
    private GiantStance Hunting => AtEase with
    {
        Shift = new(0, -0.03f, 0),
        Hips = new(10, 0, 0),
        Chest = new(physique.Stoop + 10, 0, 0),
        Head = new(6, 0, 0),
        Hands = new(0.42f, -0.08f, 0.52f),
        Jaw = 0.15f,
        Brows = -0.7f,
    };

    /// <summary>
    /// The chest angle is absolute, so Stoop has no part in it. Swing is zero, and the stances
    /// built on this one aim the fists at set points.
    /// </summary>
    private GiantStance Ducked => Hunting with { Shift = new(0, -0.2f, 0.1f), Hips = new(26, 0, 0), Chest = new(60, 0, 0), Swing = 0 };

    private GiantStance WoundUp => Ducked with
    {
        Shift = new(0, -0.1f, -0.04f),
        Chest = new(26, 0, 0),
        Hands = new(0.82f, 0.32f, -0.4f),
        Jaw = 0.7f,
        Quiver = 2,
    };

    /// <summary>It pants and blinks by the shapes of its face.</summary>
    public Choreography Chasing()
    {
        // Taken by nameof, so that renaming the animator's members carries over to the cues.
        const string Mouth = nameof(DestroyBossSkinAnimator.BlendshapeMouth), Eyes = nameof(DestroyBossSkinAnimator.BlendshapeEyes);
        var grasping = Hunting with { Chest = Hunting.Chest + new Vector3(4, -5, 0), HandR = new(0.25f, -0.05f, 0.72f) };
        // The mouth opens at 0.7 seconds and shuts at 1.4, and the eyes are shut just for the hold
        // of 0.14. With the closing 0.7 a round lasts 2.94 seconds.
        return From(Hunting).To(grasping, 0.7f).Cue(Mouth, 1).To(Hunting, 0.7f).Cue(Mouth, 0).Cue(Eyes, 1).Hold(0.14f).Cue(Eyes, 0)
            .To(grasping.Mirrored(), 0.7f).Cue(Mouth, 0.6f).Loop(0.7f).Cue(Mouth, 0);
    }

    public Choreography RoarOnTheRun() => Roaring(Hunting, breath: 0.4f, bellow: 0.8f);

    /// <summary>Rakes the street from its own side across to the other.</summary>
    public Choreography Sweeping(bool isLeft)
    {
        // The stances are written for the right hand and mirrored whole, after the reach has been
        // worked out.
        GiantStance Sided(GiantStance stance) => isLeft ? stance.Mirrored() : stance;
        GiantStance Raking(float degrees)
        {
            // The chest turns along with the hand: 65, 15 and -35 degrees give it 14, -16 and -46,
            // which lie between the 42 of drawn and the -52 of spent.
            var bent = Ducked with { Chest = new(54, degrees * 0.6f - 25, -14), HandL = new(0.6f, 0.3f, -0.5f), Jaw = 0.7f };
            // The fist keeps to an arc of radius 1.05 round the giant, at the killing height
            // throughout.
            var point = Quaternion.Yaw(degrees) * Vector3.Forward * 1.05f + Vector3.Up * KillingHeight;
            return Sided(bent with { HandR = bent.Reaching(physique, point) });
        }

        var drawn = Hunting with { Chest = new(8, 42, 10), HandR = new(0.75f, 0.45f, -0.42f), Swing = 0 };
        var spent = Hunting with { Chest = new(20, -52, 0), HandR = new(-0.75f, 0.15f, 0.55f), HandL = new(0.5f, 0, -0.6f), Swing = 0 };
        // The fist is down from 0.6 to 0.86 seconds, and moves linearly there so as not to slow in
        // mid-sweep. The quake must name the hand that Sided has chosen.
        return From(Hunting).To(Sided(drawn), 0.4f).Say(Sound.DamageRoar).To(Raking(65), 0.2f, Ease.InQuad)
            .To(Raking(15), 0.12f, Ease.Linear).Quake(isLeft ? Tremor.LeftHand : Tremor.RightHand).To(Raking(-35), 0.14f, Ease.Linear)
            .To(Sided(spent), 0.24f, Ease.OutQuad).To(Hunting, 0.4f);
    }

    /// <summary>
    /// Loop leads back to the first stance, here WoundUp.
    /// </summary>
    public Choreography WindingUp() => From(WoundUp).Show(Mood.AboutToStrike)
        .To(WoundUp with { Chest = new(10, 0, 0), Hands = new(0.7f, 0.68f, -0.3f), Jaw = 1 }, 0.9f, Ease.OutQuad).Loop(0.5f);

    /// <summary>Both fists plough up the middle of the street, and toss what they meet.</summary>
    public Choreography Scooping()
    {
        // Hands sets both fists from one point, given for the right.
        GiantStance At(float x, float z) => Ducked with { Hands = Ducked.Reaching(physique, new(x, KillingHeight, z)), Jaw = 0.4f };

        // The fists close in from 0.6 to 0.17 beside the middle while they push forward from 0.5
        // to 1.25. They quake at 0.22 seconds, and the move ends with the arms thrown up, not in
        // Hunting.
        return From(WoundUp).To(At(0.6f, 0.5f), 0.14f, Ease.InQuad).To(At(0.2f, 0.85f), 0.08f, Ease.Linear).Say(Sound.Step)
            .Quake(Tremor.RightHand).Quake(Tremor.LeftHand).To(At(0.17f, 1.25f), 0.1f, Ease.Linear).Hold(0.05f)
            .To(Bellowing with { Chest = new(-16, 0, 0), Hands = new(0.2f, 0.85f, 0.45f) }, 0.4f, Ease.OutCubic);
    }

    /// <summary>Head down, and fists flailing.</summary>
    public Choreography Raging()
    {
        var flailing = Bellowing with
        {
            Hips = new(12, 0, 0),
            Chest = new(30, -10, 6),
            Head = new(4, 0, 0),
            HandR = new(0.45f, 0.7f, 0.35f),
            HandL = new(0.55f, 0.05f, 0.6f),
            Swing = 0.3f,
        };
        var rush = From(flailing).Say(Sound.Roar).Show(Mood.Fuming);
        // An odd count ends on the mirrored stance, so that the loop back to flailing is one more
        // swap of sides.
        for (var i = 0; i < 5; i++)
            rush.To(i % 2 == 0 ? flailing.Mirrored() : flailing, 0.35f).Show(Mood.Fuming);
        return rush.Loop(0.35f);
    }

    /// <summary>Knocked back, it holds its head, which goes round and round.</summary>
    public Choreography Stunned()
    {
        var dizzy = Hunting with
        {
            Shift = new(0.07f, -0.09f, -0.04f),
            Chest = new(10, 8, -12),
            Head = new(10, 10, -20),
            Hands = new(0.02f, 0.42f, 0.4f),
            Jaw = 0.5f,
            Brows = 1,
            Lids = 0.55f,
            Swing = 0,
        };
        // With the recoil of 0.22 seconds, this takes 2.17 in all.
        return Recoiling(new(0.8f, 0.5f, 0.1f)).Show(Mood.Dizzy).To(dizzy, 0.4f).To(dizzy.Mirrored(), 0.45f).To(dizzy, 0.45f)
            .To(Hunting with { Quiver = 12, Lids = 1 }, 0.3f).To(Hunting, 0.35f);
    }

    /// <summary>Its fists bounce off, and it shakes the pain out of them.</summary>
    public Choreography Stung()
    {
        var wringing = Hunting with
        {
            Shift = new(0.04f, -0.06f, -0.06f),
            Chest = new(4, 8, -6),
            Head = new(14, 16, 0),
            HandR = new(0.3f, 0.3f, 0.55f),
            HandL = new(0.4f, -0.15f, 0.6f),
            Jaw = 0.8f,
            Brows = 1,
            Swing = 0,
        };
        var moves = Recoiling(new(0.45f, 0.85f, -0.2f)).Show(Mood.Dizzy).Hold(0.25f).To(wringing, 0.35f);
        // To adds to the same choreography, so its result can be dropped. Six shakes of 0.22
        // seconds end on wringing, unmirrored.
        for (var i = 0; i < 6; i++)
            moves.To(i % 2 == 0 ? wringing.Mirrored() : wringing, 0.22f);
        return moves.To(Hunting, 0.5f);
    }

    /// <summary>
    /// The common start of Stunned and Stung, which differ here by the hands alone; the caller must
    /// lead it back to Hunting.
    /// </summary>
    private Choreography Recoiling(Vector3 hands) => From(Hunting).Say(Sound.DamageRoar).To(
        Bellowing with { Shift = new(0, -0.04f, -0.16f), Chest = new(-28, 0, 0), Head = new(-32, 0, 0), Hands = hands, Lids = 1 },
        0.22f,
        Ease.OutCubic);
}
