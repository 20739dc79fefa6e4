using Vantors.Engine.Animation;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Moves;

/// <summary>A way to run. A cycle is two steps, and begins as the right foot lands.</summary>
internal sealed record Gait
{
    private const float PosesPerCycle = 20;

    /// <summary>The share of the cycle for which each foot is on the ground. What both leave of it is flight.</summary>
    public float Contact { get; init; } = 0.32f;

    /// <summary>How far the ground passes below a planted foot.</summary>
    public float Reach { get; init; } = 0.72f;

    /// <summary>How high heels and knees come.</summary>
    public float Lift { get; init; } = 1;

    public float Bounce { get; init; } = 0.055f;

    /// <summary>Degrees forward.</summary>
    public float Lean { get; init; } = 20;

    /// <summary>Degrees from side to side.</summary>
    public float Sway { get; init; } = 3;

    /// <summary>Half the distance between the feet.</summary>
    public float Track { get; init; } = 0.12f;

    /// <summary>Changes the plain run, which pumps its arms, at a phase.</summary>
    public Func<Stance, float, Stance> Manner { get; init; } = (stance, _) => stance;

    private float MetresPerCycle => Reach / Contact;

    /// <summary>The run from on the spot to full stride, for a state that is <see cref="Habits.Paced"/>.</summary>
    public Motion ToMotion(float breadth = 1)
    {
        Clip Cycle(float stride) =>
            Clip.Sampled(MetresPerCycle, t => Manner(At(t, stride), t).ToPose(breadth), PosesPerCycle / MetresPerCycle).Loop();
        return new Blend(Pace.Stride, Cycle(0), Cycle(1));
    }

    /// <summary>1 as the right arm is furthest ahead, -1 as the left one is.</summary>
    public static float Swing(float phase) => Wave(phase, 1, 0.15f);

    private static Vector3 Fist(float side, float swing) =>
        new((0.31f - 0.07f * swing) * side, 0.14f + 0.15f * swing + 0.1f * swing * swing, 0.2f + 0.33f * swing);

    private Stance At(float phase, float stride)
    {
        var (effort, swing) = (float.Lerp(0.45f, 1, stride), Swing(phase));
        var (rise, weight) = (-Wave(phase, 2, Contact - 0.25f), Wave(phase, 1, Contact / 2 - 0.25f));
        var (right, left) = (Foot(phase), Foot(Mathx.Repeat(phase + 0.5f, 1)));
        return new Stance
        {
            Hips = new(0.006f * Sway * weight, 0.78f + Bounce * rise * effort, 0),
            HipsAngles = new(Lean / 2 * effort, 10 * swing * effort, Sway * weight),
            ChestAngles = new((Lean - 3 * rise) * effort, -16 * swing * effort, -Sway * weight),
            HeadAngles = new(-6 - 3 * Wave(phase, 2, Contact), -3 * swing, -Sway * weight / 2),
            FootR = new(Track, Anatomy.AnkleHeight + right.Height * effort, right.Ahead * stride),
            FootL = new(-Track, Anatomy.AnkleHeight + left.Height * effort, left.Ahead * stride),
            ToesR = right.Toes * effort,
            ToesL = left.Toes * effort,
            KneeSpread = Track - 0.08f,
            HandR = Fist(1, swing * effort),
            HandL = Fist(-1, -swing * effort),
            Elbows = new(0.35f, -0.3f, -1),
        };
    }

    /// <summary>Lands ahead, rolls off the toes behind, kicks up its heel and swings through.</summary>
    private (float Ahead, float Height, float Toes) Foot(float phase)
    {
        const float Tiptoe = 0.11f;
        var (front, back) = (0.4f * Reach, -0.6f * Reach);
        if (phase < Contact)
        {
            var heel = Ease.InQuad.At(Mathx.InverseLerp(Contact * 0.4f, Contact, phase));
            return (float.Lerp(front, back, phase / Contact), Tiptoe * heel, 42 * heel);
        }

        var t = Mathx.InverseLerp(Contact, 1, phase);
        float Arc(float a, float b, float c, float d) => (1 - t) * (1 - t) * ((1 - t) * a + 3 * t * b) + t * t * (3 * (1 - t) * c + t * d);
        var ahead = Arc(back, back - 0.42f * Lift, front + 0.42f * Lift, front);
        return (ahead, Arc(Tiptoe, 0.66f * Lift, 0.34f * Lift, 0), Arc(42, 170, -30, 0));
    }
}
