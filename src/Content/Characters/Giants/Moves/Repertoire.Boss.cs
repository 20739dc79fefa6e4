/*
 * Composes the clips of the boss giant by chaining stances and cues on a Choreography. Pick and
 * Throw append to the one they are given, so an attack can string them together, and Handed turns
 * their right-handed stances into left-handed or two-handed ones. Signal tells the ability when
 * debris is picked up, time slows, debris flies and movement goes on. These cues are tied to the
 * stances, so a changed duration also shifts the moment at which the ability acts.
 */
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Skins.Giants;
using Sound = Vantors.Game.Skins.Giants.BossSkinEffectSoundType;

namespace Vantors.Content.Characters.Giants.Moves;

// What the giant of a boss level does. A throw is told for the right hand, and mirrored by Handed.
internal sealed partial class Repertoire
{
    private GiantStance Inhaled => AtEase with
    {
        Shift = new(0.025f, 0.012f, 0),
        Chest = new(physique.Stoop - 6, 3, -2),
        Head = new(-4, -4, 2),
        Hands = new(0.46f, -0.72f, 0.28f),
        Jaw = 0.28f,
    };

    /// <summary>
    /// Two breaths make a round of 4.72 s, the second leaning to the other side so that the loop
    /// looks less regular.
    /// </summary>
    public Choreography Breathing() => From(AtEase).To(Inhaled, 1.2f).To(AtEase, 1).Blink().To(Inhaled.Mirrored(), 1.2f).Loop(1.1f);

    /// <summary>Gets up from its knuckles, and bellows.</summary>
    public Choreography Greeting()
    {
        var crouched = Grabbing(AttackType.TwoHands) with { Head = new(40, 0, 0), Lids = 1 };
        var awake = crouched with { Head = new(-4, 0, 0), Lids = 0, Brows = 0.6f };
        return From(crouched).Say(Sound.Appear).Hold(0.2f).To(awake, 0.35f, Ease.OutBack).To(Coiled, 0.55f).Say(Sound.Greeting)
            .To(Bellowing with { Hands = new(0.6f, 0.72f, 0.1f) }, 0.35f, Ease.OutBack).To(Bellowing, 1.2f).To(AtEase, 0.7f);
    }

    public Choreography Roar() => Roaring(AtEase, breath: 0.7f, bellow: 1.3f).Cue(nameof(IAbilityCues.CancelAbility));

    /// <summary>Pounds a fist into its other hand, twice.</summary>
    public Choreography Threatening()
    {
        var raised = AtEase with { Chest = new(0, 16, 4), HandR = new(0.3f, 0.45f, 0.5f), HandL = new(-0.3f, -0.45f, 0.6f), Swing = 0 };
        var struck = raised with { Shift = new(0, -0.06f, 0), Chest = new(14, -6, -3), HandR = new(-0.34f, -0.12f, 0.66f), Brows = -1 };
        // A sound is sent when the stance before it is reached, so the two blows are heard at 0.92
        // s and 1.89 s.
        return From(AtEase).Say(Sound.Idle).To(raised, 0.7f).To(struck, 0.22f, Ease.InQuad).Say(Sound.Step).Hold(0.25f)
            .To(raised with { Jaw = 0.5f }, 0.5f).To(struck, 0.22f, Ease.InQuad).Say(Sound.Step).Hold(0.4f).To(AtEase, 0.7f).Blink();
    }

    /// <summary>Lifts a leg high, and stamps.</summary>
    public Choreography Stamping()
    {
        // The trunk shifts to the left, over the standing leg, while the right foot rises. No
        // quake is asked for below, as To adds it when the foot's height returns to 0.
        var poised = Inhaled with
        {
            Shift = new(-0.14f, 0, 0),
            Hips = new(0, 0, 10),
            Chest = new(-4, 0, 10),
            Hands = new(0.75f, -0.1f, 0.3f),
            FootR = new(0.08f, 0.34f, 0.08f),
        };
        var down = AtEase with { Shift = new(0.03f, -0.14f, 0), Chest = new(22, 0, -3), Jaw = 0.6f, Brows = -1 };
        return From(AtEase).To(poised, 0.75f).To(down, 0.22f, Ease.InCubic).Hold(0.25f).To(AtEase, 0.6f);
    }

    /// <summary>Shades its eyes, and searches the sky.</summary>
    public Choreography Searching()
    {
        var peering = AtEase with
        {
            Shift = new(0.05f, -0.03f, 0),
            Chest = new(6, 22, -4),
            Head = new(-10, 42, -5),
            HandR = new(0.08f, 0.5f, 0.52f),
            Lids = 0.35f,
            Swing = 0.3f,
        };
        // Written out instead of using Mirrored, which would swap the hands: the right one goes on
        // shading the eyes, and so has to cross over when the head turns left.
        var other = peering with { Shift = new(-0.05f, -0.03f, 0), Chest = new(6, -24, 4), Head = new(-10, -42, 5) };
        return From(AtEase).Say(Sound.Idle).To(peering, 0.8f).Hold(0.4f).Blink()
            .To(other with { HandR = new(-0.36f, 0.46f, 0.36f) }, 1).Hold(0.5f).To(AtEase, 0.8f);
    }

    /// <summary>Head and shoulders lead, to the right for a side of 1.</summary>
    public Choreography Turning(float side)
    {
        var leading = AtEase with { Chest = new(physique.Stoop, 14 * side, 0), Head = new(-4, 32 * side, 0), Brows = -0.6f };
        // Hands takes the one value for both sides, as x points outward on either. The round lasts
        // 1.6 s and repeats for as long as the turn does.
        return From(leading).To(leading with { Jaw = 0.35f, Hands = Inhaled.HandR }, 0.8f).Loop(0.8f);
    }

    public Choreography Picking(AttackType attack) => Pick(From(AtEase), attack);

    public Choreography Throwing(AttackType attack)
    {
        var moves = Throw(From(Grabbing(attack)), attack);
        // Pick and Throw change the choreography they are given, so their result need not be kept.
        // The second pick starts from the spent stance of the first throw, without standing up in
        // between.
        if (attack == AttackType.OneHandTwice)
            Throw(Pick(moves, attack), attack);
        return Signal(moves.Say(Sound.LaughingShort).To(AtEase with { Jaw = 0.4f }, 0.9f), AttackTriggerType.ContinueMovement);
    }

    /// <summary>Brings both fists down on what stands before it.</summary>
    public Choreography Smashing()
    {
        var raised = Bellowing with { Shift = new(0, 0.02f, -0.08f), Chest = new(-22, 0, 0), Hands = new(0.15f, 0.95f, -0.15f) };
        var landed = Coiled with { Shift = new(0, -0.14f, 0.14f), Chest = new(42, 0, 0), Head = new(8, 0, 0), Jaw = 0.6f };
        // Done in a second step because Reaching measures from the shoulder, which depends on the
        // shift, hips and chest set just above. A change to any of them still leaves the fists on
        // the same point.
        landed = landed with { Hands = landed.Reaching(physique, new(0.22f, 0.8f, 1.3f)) };
        return From(AtEase).To(Coiled, 0.3f).Say(Sound.Roar).To(raised, 0.55f).Hold(0.15f).To(landed, 0.28f, Ease.InCubic)
            .Quake(Tremor.RightHand).Quake(Tremor.LeftHand).Say(Sound.DieFall)
            .To(landed with { Chest = new(50, 0, 0), Hands = new(-0.1f, -0.6f, 0.7f) }, 0.3f, Ease.OutQuad).Hold(0.4f).To(AtEase, 0.7f);
    }

    private static Choreography Signal(Choreography moves, AttackTriggerType moment, int times = 1)
    {
        // Sends one event per hand, all at the same moment, and late enough for the trailing hands
        // to have arrived.
        for (var i = 0; i < times; i++)
            moves.CueHands(nameof(IAbilityCues.TriggerAbility), (int)moment);
        return moves;
    }

    /// <summary>
    /// OneHandTwice counts as 1 too, since it goes through Pick and Throw twice and signals each
    /// time.
    /// </summary>
    private static int HandsOf(AttackType attack) => attack == AttackType.TwoHands ? 2 : 1;

    /// <summary>One hand is the left, which the helicopter does not hide from the player; with both it stands square.</summary>
    private static GiantStance Handed(GiantStance stance, AttackType attack) => attack == AttackType.TwoHands
        ? stance with
        {
            Shift = stance.Shift with { X = 0 },
            Hips = Vector3.Right * stance.Hips.X,
            Chest = Vector3.Right * stance.Chest.X,
            Head = Vector3.Right * stance.Head.X,
            HandL = stance.HandR,
        }
        : stance.Mirrored();

    private GiantStance Grabbing(AttackType attack)
    {
        var bent = Coiled with
        {
            Shift = new(0.05f, -0.24f, -0.06f),
            Hips = new(22, -6, 0),
            Chest = new(52, -14, -10),
            Head = new(20, 14, 0),
            HandL = new(0.55f, -0.35f, -0.3f),
            Lids = 0,
        };
        // The trunk has to be squared before the reach is worked out, or the fist would be
        // measured from a twisted shoulder and miss the ground once Handed straightens it.
        if (attack == AttackType.TwoHands)
            bent = Handed(bent, attack);
        // The point lies at the height of the fist, 0.66 to the right. For one hand the mirroring
        // brings it to the left, and for two the right hand's value is copied.
        return Handed(bent with { HandR = bent.Reaching(physique, new(0.66f, physique.Fist, 0.62f)) }, attack);
    }

    private Choreography Pick(Choreography moves, AttackType attack)
    {
        var poised = Inhaled with { Chest = new(-4, 16, 8), Head = new(20, 12, 0), HandR = new(0.6f, 0.4f, 0.3f), Brows = -1, Swing = 0 };
        // The left hand strikes the ground in either case, as a single hand is the left one after
        // mirroring. From the start of the pick, the stance is reached at 1.2 s and the quake
        // follows at about 1.27 s.
        moves.To(Handed(poised, attack), 0.7f).To(Grabbing(attack), 0.5f, Ease.InCubic).Say(Sound.Step).Quake(Tremor.LeftHand);
        if (attack == AttackType.TwoHands)
            moves.Quake(Tremor.RightHand);
        return Signal(moves, AttackTriggerType.PickDebris, HandsOf(attack));
    }

    private Choreography Throw(Choreography moves, AttackType attack)
    {
        var heaving = Coiled with { Chest = new(14, 10, 4), Head = new(-6, 0, 0), HandR = new(0.75f, -0.05f, 0.45f), Lids = 0, Quiver = 2 };
        var aiming = Bellowing with
        {
            Shift = new(0.07f, -0.03f, -0.08f),
            Hips = new(0, 14, 0),
            Chest = new(-12, 28, 8),
            Head = new(-6, 0, 0),
            HandR = new(0.68f, 0.38f, -0.05f),
            HandL = new(0.35f, -0.1f, 0.85f),
            Jaw = 0.3f,
            Quiver = 0,
        };
        // Winds up further the way aiming already leans: the chest yaws from 28 to 36 degrees, and
        // the hand goes from just behind the shoulder to far behind it. Release then swings the
        // chest round to -14.
        var drawn = aiming with { Shift = new(0.08f, -0.05f, -0.13f), Chest = new(-22, 36, 10), HandR = new(0.6f, 0.4f, -0.45f) };
        var release = aiming with
        {
            Shift = new(0, -0.04f, 0.08f),
            Hips = new(6, -8, 0),
            Chest = new(14, -14, 4),
            HandR = new(0.25f, 0.48f, 0.84f),
            HandL = new(0.6f, -0.5f, 0.1f),
            Jaw = 1,
        };
        var spent = release with
        {
            Shift = new(-0.05f, -0.14f, 0.14f),
            Chest = new(38, -30, -6),
            Head = new(2, 0, 0),
            HandR = new(-0.1f, -0.6f, 0.75f),
            HandL = new(0.55f, -0.4f, -0.55f),
        };

        // The trembling grows to 3 as the load comes off the ground, eases to 2 while it is heaved
        // up, and is gone once the giant aims.
        moves.To(Grabbing(attack) with { Head = new(-4, 0, 0), Jaw = 0.3f, Quiver = 3 }, 0.2f)
            .To(Handed(heaving with { HandL = AtEase.HandL }, attack), 0.4f, Ease.InQuad)
            .To(Handed(aiming, attack), 0.4f, Ease.OutQuad);
        // SlowTime goes out about 1.07 s into the throw, when the aim is taken, so the draw and
        // the release still lie ahead.
        Signal(moves, AttackTriggerType.SlowTime).To(Handed(drawn, attack), 0.24f).Say(Sound.DamageRoar)
            .To(Handed(release, attack), 0.2f, Ease.InQuad);
        // The hands trail the trunk, so the debris is let go about 0.07 s after the release
        // stance, when the hand is really at the front. Sent at once, it would leave a hand still
        // on its way.
        return Signal(moves, AttackTriggerType.ThrowDebris, HandsOf(attack)).To(Handed(spent, attack), 0.35f, Ease.OutCubic);
    }
}
