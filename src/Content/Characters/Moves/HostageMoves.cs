/*
 * Builds three controllers for hostages out of pose functions, each of which turns a phase from 0
 * to 1 into a stance. Loop samples such a function into a repeating clip, while Leaping and
 * Tripping are sampled to play once. The running hostage changes between Run and Fret through
 * Pace, the one on the roof follows the parameters of BossModeHostage, and the other moves are
 * mostly started by triggers. WithHabits adds the states that the captive and the running hostage
 * share. Tripping ends where Lying begins, so the two have to change together.
 */
using Vantors.Engine.Animation;
using Vantors.Game.Modes.Boss.Endings;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Moves;

/// <summary>How hostages tremble, wave, run, fall and celebrate.</summary>
public static class HostageMoves
{
    private const float Ground = Anatomy.AnkleHeight;

    /// <summary>
    /// Stances copied from this one keep the scared face and the knees pressed together. Cheering
    /// and Dancing start from a new Stance to be rid of both.
    /// </summary>
    private static readonly Stance Timid = new()
    {
        Hips = new(0, 0.8f, 0),
        FootR = new(0.17f, Ground, 0),
        FootL = new(-0.17f, Ground, 0),
        KneeSpread = -0.2f,
        IsScared = true,
    };

    /// <summary>Where the chasers expect to find one who has tripped.</summary>
    private const float SlideMetres = 1.7f;

    /// <summary>Begins with hands up.</summary>
    public static AnimatorController Captive => field ??= MakeCaptive();

    /// <summary>Runs whenever it is moved, and pleads where it stands.</summary>
    public static AnimatorController Running => field ??= MakeRunning();

    /// <summary>Cowers until it is told to wave or to dance.</summary>
    public static AnimatorController OnRoof => field ??= MakeOnRoof();

    /// <summary>
    /// StartWaving leads from Cower to Wave and, once false, back again. Dance is entered only from
    /// Cower, so a waving hostage has to stop waving first. No transition leads out of Dance.
    /// </summary>
    private static AnimatorController MakeOnRoof()
    {
        var controller = new AnimatorController("Hostage on a roof");
        var cower = controller.Base.State("Cower", Loop(4, Pleading)).Staggered();
        cower.To("Wave", 0.2f).If(BossModeHostage.StartWaving);
        cower.To("Dance", 0.2f).If(BossModeHostage.StartDance);
        controller.Base.State("Wave", Loop(1.1f, Waving)).Staggered().To("Cower", 0.2f).If(BossModeHostage.StartWaving, false);
        controller.Base.State("Dance", Loop(1.9f, Dancing)).Staggered();
        return controller.Blinking();
    }

    private static AnimatorController MakeCaptive()
    {
        var controller = new AnimatorController("Hostage");
        controller.Base.State("Captive", Loop(4, Pleading)).Staggered();
        // Here a fall is a squat that repeats until another trigger comes, without the tumble of
        // the running hostage.
        controller.Base.Triggered("Fall", Loop(1, t => Cowering(t).Squatting() with { HeadAngles = new(32, 0, 0) }), 0.25f).Staggered();
        return WithHabits(controller);
    }

    /// <summary>
    /// States are linked by name and may be named before they are added: Finish leads to Cheer,
    /// which only WithHabits adds at the end.
    /// </summary>
    private static AnimatorController MakeRunning()
    {
        var controller = new AnimatorController("Running hostage");
        controller.Base.Triggered("Run", Gaits.Panic.ToMotion(), 0.15f).Paced().To("Fret", 0.3f).If(Pace.IsStill);
        // Carries Pace just as Run does, because the way back hangs on Pace.IsStill. The two
        // transitions test opposite values, so they can't both hold and flicker.
        controller.Base.State("Fret", Loop(4, Pleading)).Staggered().With<Pace>().To("Run", 0.15f).If(Pace.IsStill, false);
        controller.Base.Triggered("Idle", Loop(1.1f, Waving), 0.2f).Staggered();
        controller.Base.Triggered("Finish", Clip.Sampled(0.9f, t => Leaping(t).ToPose()), 0.1f).Then("Cheer", 0.25f);
        // Plays once and hands over to Lie, whose loop keeps the body where the slide has ended.
        controller.Base.Triggered("Fall", Clip.Sampled(0.75f, t => Tripping(t).ToPose(), 30), 0.08f).Then("Lie", 0.3f);
        controller.Base.State("Lie", Loop(0.8f, Lying));
        return WithHabits(controller);
    }

    private static AnimatorController WithHabits(AnimatorController controller)
    {
        controller.Base.State("Cheer", Loop(0.75f, Cheering)).Staggered();
        controller.Base.Triggered("Wait", Loop(2, Cowering), 0.25f).Staggered();
        controller.Base.Triggered("Dance", Loop(1.9f, Dancing), 0.25f).Staggered();
        return controller.Blinking();
    }

    /// <summary>
    /// For a loop without a jump the last pose must meet the first, so the functions passed in use
    /// whole numbers of waves per round.
    /// </summary>
    private static Clip Loop(float seconds, Func<float, Stance> stanceAt) => Clip.Sampled(seconds, t => stanceAt(t).ToPose(), 24).Loop();

    /// <summary>Hands up and knees knocking, with a wave for help now and then.</summary>
    private static Stance Pleading(float phase)
    {
        // The first factor is zero for half of the round, so the hands wave about four times and
        // then rest. Both hands add the same offset and so swing to the same side.
        var wave = MathF.Max(0, Wave(phase)) * Wave(phase, 8);
        // Over the 4 s loop this makes six tremors a second, with only four samples for each. A
        // lower sampling rate would soon lose them.
        var tremble = Wave(phase, 24);
        var stance = Timid with
        {
            HandR = new(0.47f + 0.11f * wave, 0.85f + 0.008f * tremble, 0.1f),
            HandL = new(-0.47f + 0.11f * wave, 0.85f - 0.008f * tremble, 0.1f),
            ChestAngles = new(-2, 0, -4 * wave),
            KneeSpread = -0.2f + 0.12f * tremble,
        };
        return stance.Breathing(phase).Watching(phase, 26);
    }

    /// <summary>
    /// Shakes eight times a round, which is four times a second in the 2 s Wait and eight in the
    /// captive's 1 s Fall.
    /// </summary>
    private static Stance Cowering(float phase) => (Timid with
    {
        Hips = new(0.006f * Wave(phase, 8), 0.7f, -0.06f),
        ChestAngles = new(18, 0, 0),
        HeadAngles = new(10, 0, 0),
        HandR = new(0.2f, 0.58f, 0.4f),
        HandL = new(-0.2f, 0.58f, 0.4f),
        KneeSpread = -0.2f + 0.08f * Wave(phase, 8),
    }).Watching(phase, 18);

    /// <summary>Hops, and waves both arms at the helicopter.</summary>
    private static Stance Waving(float phase)
    {
        // Air and crouch are the two halves of one wave, so one of them is always zero. The hips
        // go from 0.72 in the crouch to 0.99 in the hop, twice a round, and the arms follow a
        // little late.
        var (air, crouch, wave) = (MathF.Max(0, Wave(phase, 2)), MathF.Max(0, -Wave(phase, 2)), Wave(phase, 2, 0.1f));
        return Timid with
        {
            Hips = new(0, 0.82f + 0.17f * air - 0.1f * crouch, 0),
            ChestAngles = new(-5, 0, 6 * Wave(phase)),
            HeadAngles = new(-16, 0, 0),
            HandR = new(0.55f - 0.2f * wave, 0.84f + 0.13f * wave, 0.08f),
            HandL = new(-0.55f + 0.2f * wave, 0.84f + 0.13f * wave, 0.08f),
            FootR = new(0.17f, Ground + 0.22f * air, -0.06f * air),
            FootL = new(-0.17f, Ground + 0.22f * air, -0.06f * air),
            ToesR = 35 * air,
            ToesL = 35 * air,
            KneeSpread = 0.1f,
        };
    }

    /// <summary>Stretches for the helicopter with the legs still running, and pulls them up to land.</summary>
    private static Stance Leaping(float phase)
    {
        // Kick moves the feet in opposite directions for two strides, while stretch draws both
        // back.
        var (stretch, kick) = (Jolt(phase, 0.35f), Wave(phase, 2));
        // The hips keep the 0.8 of Timid and the feet stay well above the ground, so this clip
        // doesn't itself lift or carry the hostage.
        return Timid with
        {
            HipsAngles = new(28 * stretch, 0, 0),
            ChestAngles = new(20 * stretch, 0, 0),
            HeadAngles = new(-14, 0, 0),
            HandR = new(0.34f, 0.86f, 0.2f + 0.3f * stretch),
            HandL = new(-0.34f, 0.86f, 0.2f + 0.3f * stretch),
            FootR = new(0.14f, 0.36f + 0.1f * kick, 0.3f * kick - 0.3f * stretch),
            FootL = new(-0.14f, 0.36f - 0.1f * kick, -0.3f * kick - 0.3f * stretch),
            ToesR = 50 - 30 * kick,
            ToesL = 50 + 30 * kick,
            KneeSpread = 0.1f,
        };
    }

    /// <summary>Flies headlong, lands on the belly and slides, while the heels swing over.</summary>
    private static Stance Tripping(float phase)
    {
        // The flight takes the first half of the clip. From then on the clamp holds pitch and
        // height, and only the slide and the heels go on.
        var flight = Mathx.Clamp01(phase / 0.5f);
        var (pitch, heels) = (88 * Ease.OutQuad.At(flight), Jolt(phase, 0.6f));
        // The second term is zero at both ends and adds a hop between them: at a flight of 0.2 the
        // hips are at 0.674 + 0.176 = 0.85, above the 0.8 they left from, and they land at 0.17.
        var height = float.Lerp(0.8f, 0.17f, flight) + 1.1f * flight * (1 - flight);
        // The slide eases out over the whole clip, not just the flight. At touchdown three
        // quarters of it, about 1.28 m, is done, and the rest passes on the belly.
        var (hips, body) = (new Vector3(0, height, SlideMetres * Ease.OutQuad.At(phase)), Quaternion.Euler(pitch, 0, 0));
        // The feet are placed from the figure's origin, so the hips are added to them, or they
        // would stay behind. The hands leave the hips out, as they do in Lying, where only the
        // feet include SlideMetres.
        return Timid with
        {
            Hips = hips,
            HipsAngles = new(pitch, 0, 0),
            ChestAngles = new(pitch * 0.9f, 0, 0),
            HeadAngles = new(pitch * 0.45f, 0, 0),
            HandR = body * new Vector3(0.42f, 0.9f, 0.08f),
            HandL = body * new Vector3(-0.42f, 0.9f, 0.08f),
            FootR = hips + body * new Vector3(0.17f, -0.72f + 0.3f * heels, -0.45f * heels),
            FootL = hips + body * new Vector3(-0.17f, -0.72f + 0.15f * heels, -0.3f * heels),
            ToesR = pitch + 50,
            ToesL = pitch + 50,
            KneeSpread = 0.1f,
        };
    }

    /// <summary>Face down with the hands over the head, kicking.</summary>
    private static Stance Lying(float phase) => Tripping(1) with
    {
        HeadAngles = new(58, 14 * Wave(phase), 0),
        HandR = new(0.24f, 0.34f, 0.66f),
        HandL = new(-0.24f, 0.34f, 0.66f),
        FootR = new(0.17f, 0.33f + 0.16f * Wave(phase, 2), SlideMetres - 0.62f + 0.1f * Wave(phase, 2)),
        FootL = new(-0.17f, 0.33f - 0.16f * Wave(phase, 2), SlideMetres - 0.62f - 0.1f * Wave(phase, 2)),
    };

    /// <summary>Crouches, leaps and throws both fists in the air.</summary>
    private static Stance Cheering(float phase)
    {
        // One leap a round: the hips sink to 0.67 and rise to 1.09. Reach trails slightly, so the
        // fists arrive just after the body.
        var (air, crouch, reach) = (MathF.Max(0, Wave(phase)), MathF.Max(0, -Wave(phase)), Wave(phase, lag: 0.04f));
        return new Stance
        {
            Hips = new(0, 0.83f + 0.26f * air - 0.16f * crouch, -0.05f * crouch),
            ChestAngles = new(14 * crouch - 8 * air, 0, 0),
            HeadAngles = new(-6 - 10 * reach, 0, 0),
            FootR = new(0.17f, Ground + 0.36f * air, -0.1f * air),
            FootL = new(-0.17f, Ground + 0.3f * air, 0),
            ToesR = 40 * air,
            ToesL = 30 * air,
            HandR = new(0.45f + 0.06f * reach, 0.72f + 0.22f * reach, 0.14f),
            HandL = new(-0.45f - 0.06f * reach, 0.72f + 0.22f * reach, 0.14f),
        };
    }

    /// <summary>Swings the hips, steps from side to side and points at the sky with one hand after the other.</summary>
    private static Stance Dancing(float phase)
    {
        // The tanh flattens the wave near its ends, so that a hand stays up for a moment and then
        // changes over quickly, where a plain wave would drift.
        var (sway, point) = (Wave(phase, 2), MathF.Tanh(2.5f * Wave(phase, 2, 0.05f)));
        // As point nears 1, the right hand's share nears 1 and the left's nears 0, so one hand is
        // up while the other is low.
        Vector3 Hand(float side) => Vector3.Lerp(new(0.3f * side, 0.16f, 0.26f), new(0.56f * side, 0.92f, 0.14f), (1 + point * side) / 2);
        // Lifts the foot that the hips have moved away from: with sway at 1 the left one rises by
        // 0.1 and the right one stays down.
        Vector3 Foot(float side) => new(0.21f * side, Ground + 0.1f * MathF.Max(0, -sway * side), 0);
        return new Stance
        {
            Hips = new(0.1f * sway, 0.76f + 0.04f * Wave(phase, 4, 0.25f), 0),
            HipsAngles = new(0, 16 * Wave(phase), 11 * sway),
            ChestAngles = new(0, 24 * Wave(phase) - 10 * sway, 7 * sway),
            HeadAngles = new(7 * Wave(phase, 4) - 4, 14 * Wave(phase), -9 * sway),
            HandR = Hand(1),
            HandL = Hand(-1),
            FootR = Foot(1),
            FootL = Foot(-1),
            KneeSpread = 0.45f,
        };
    }
}
