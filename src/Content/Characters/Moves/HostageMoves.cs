using Vantors.Engine.Animation;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Moves;

/// <summary>How hostages tremble, wave, run, fall and celebrate.</summary>
public static class HostageMoves
{
    private const float Ground = Anatomy.AnkleHeight;

    private static readonly Stance Timid = new()
    {
        Hips = new(0, 0.8f, 0),
        FootR = new(0.17f, Ground, 0),
        FootL = new(-0.17f, Ground, 0),
        KneeSpread = -0.2f,
        IsScared = true,
    };

    /// <summary>Begins with hands up.</summary>
    public static AnimatorController Captive => field ??= Make("Hostage", first: "Captive");

    /// <summary>Begins on the run.</summary>
    public static AnimatorController Running => field ??= Make("Running hostage", first: "Run");

    private static AnimatorController Make(string name, string first)
    {
        static Clip Loop(float seconds, Func<float, Stance> stanceAt) => Clip.Sampled(seconds, t => stanceAt(t).ToPose(), 24).Loop();

        (string Trigger, Clip Clip)[] moves =
        [
            ("Captive", Loop(4, Pleading)),
            ("Idle", Loop(2, Cowering)),
            ("Wait", Loop(1.1f, Waving)),
            ("Run", Loop(0.55f, Sprinting)),
            ("Finish", Loop(0.75f, Cheering)),
            ("Dance", Loop(1.9f, Dancing)),
            ("Fall", Loop(1, t => Cowering(t).Squatting() with { HeadAngles = new(32, 0, 0) })),
        ];
        var controller = new AnimatorController(name);
        foreach (var (trigger, clip) in moves.OrderBy(move => move.Trigger != first))
            controller.Base.Triggered(trigger, clip, 0.25f).Staggered();
        return controller.Blinking();
    }

    /// <summary>Hands up and knees knocking, with a wave for help now and then.</summary>
    private static Stance Pleading(float phase)
    {
        var wave = MathF.Max(0, Wave(phase)) * Wave(phase, 8);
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

    private static Stance Cowering(float phase) => (Timid with
    {
        Hips = new(0.006f * Wave(phase, 8), 0.7f, -0.06f),
        ChestAngles = new(18, 0, 0),
        HeadAngles = new(10, 0, 0),
        HandR = new(0.2f, 0.58f, 0.4f),
        HandL = new(-0.2f, 0.58f, 0.4f),
        KneeSpread = -0.2f + 0.08f * Wave(phase, 8),
    }).Watching(phase, 18);

    private static Stance Waving(float phase) => (Timid with
    {
        HandR = new(0.5f + 0.16f * Wave(phase, 2), 0.9f, 0.08f),
        HandL = new(-0.5f - 0.16f * Wave(phase, 2), 0.9f, 0.08f),
        HeadAngles = new(-12, 0, 0),
        KneeSpread = 0.1f,
    }).Breathing(phase, 1.6f);

    private static Stance Sprinting(float phase)
    {
        Vector3 Foot(float x, float lag) =>
            new(x, Ground + 0.26f * MathF.Max(0, Wave(phase, 1, lag - 0.2f)), 0.34f * Wave(phase, 1, lag) - 0.06f);
        Vector3 Hand(float x, float lag) => new(x, 0.22f + 0.1f * Wave(phase, 1, lag), 0.16f + 0.24f * Wave(phase, 1, lag));
        return Timid with
        {
            Hips = new(0, 0.77f + 0.035f * Wave(phase, 2, 0.25f), 0),
            HipsAngles = new(8, -8 * Wave(phase), 0),
            ChestAngles = new(14, 12 * Wave(phase), 0),
            KneeSpread = 0.05f,
            FootR = Foot(0.12f, 0),
            FootL = Foot(-0.12f, 0.5f),
            ToesR = 12 - 22 * Wave(phase),
            ToesL = 12 + 22 * Wave(phase),
            HandR = Hand(0.34f, 0.5f),
            HandL = Hand(-0.34f, 0),
        };
    }

    /// <summary>Crouches, leaps and throws both fists in the air.</summary>
    private static Stance Cheering(float phase)
    {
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
        var (sway, point) = (Wave(phase, 2), MathF.Tanh(2.5f * Wave(phase, 2, 0.05f)));
        Vector3 Hand(float side) => Vector3.Lerp(new(0.3f * side, 0.16f, 0.26f), new(0.56f * side, 0.92f, 0.14f), (1 + point * side) / 2);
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
