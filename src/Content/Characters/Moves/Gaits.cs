/*
 * Describes runs as changes to the plain Gait. The numbers shape the legs and the trunk, while
 * Manner gets each finished stance with its phase and replaces parts of it, so whatever it leaves
 * out goes on pumping as in the plain run. Contact and Reach also set the ground covered in a
 * cycle: Stomp makes 0.62 / 0.37, about 1.68 m, against 2.25 m for Sprint. The waves run a whole
 * number of times per cycle, or the loop would jump where it starts again.
 */
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Moves;

/// <summary>The ways in which people run.</summary>
internal static class Gaits
{
    /// <summary>
    /// Replaces the plain run's elbows, which point mostly backward, in the gaits that hold both
    /// hands out or up. It is read only when a Manner runs.
    /// </summary>
    private static readonly Vector3 ElbowsOut = new(1, -0.6f, -0.4f);

    /// <summary>
    /// Takes every default of Gait, so a change to a default there changes this run and each gait
    /// that doesn't set that value itself.
    /// </summary>
    public static Gait Sprint { get; } = new();

    /// <summary>Both hands out for the catch.</summary>
    public static Gait Grab { get; } = new()
    {
        Lean = 24,
        Manner = (stance, t) => stance with
        {
            ChestAngles = stance.ChestAngles with { Y = stance.ChestAngles.Y / 2 },
            HandR = new(0.3f, 0.5f + 0.08f * Wave(t), 0.64f + 0.06f * Gait.Swing(t)),
            HandL = new(-0.3f, 0.5f - 0.08f * Wave(t), 0.64f - 0.06f * Gait.Swing(t)),
            Elbows = ElbowsOut,
        },
    };

    /// <summary>Shaking a fist.</summary>
    public static Gait Rage { get; } = new()
    {
        Lean = 14,
        Manner = (stance, t) => stance with { HandR = new(0.44f, 0.84f + 0.07f * Wave(t, 2), 0.24f + 0.16f * Wave(t, 2, 0.1f)) },
    };

    /// <summary>Head down like a bull, with the fists wide.</summary>
    public static Gait Charge { get; } = new()
    {
        Contact = 0.34f,
        Lean = 32,
        Sway = 5,
        Manner = (stance, _) => stance with
        {
            HeadAngles = stance.HeadAngles + new Vector3(12, 0, 0),
            HandR = stance.HandR + new Vector3(0.07f, -0.03f, 0.06f),
            HandL = stance.HandL + new Vector3(-0.07f, -0.03f, 0.06f),
        },
    };

    /// <summary>Heavy steps, with the left fist held before the chest.</summary>
    public static Gait Stomp { get; } = new()
    {
        Contact = 0.37f,
        Reach = 0.62f,
        Lift = 0.75f,
        Lean = 14,
        Sway = 6,
        Track = 0.14f,
        Manner = (stance, t) => stance with { HandL = new(-0.26f, 0.2f + 0.03f * Wave(t, 2), 0.4f), GunL = new(0, -14, 0) },
    };

    /// <summary>Quick short steps under a load.</summary>
    public static Gait Waddle { get; } = new()
    {
        Contact = 0.37f,
        Reach = 0.54f,
        Lift = 0.6f,
        Lean = 8,
        Sway = 11,
        Track = 0.16f,
        Manner = (stance, t) => stance with
        {
            HandR = new(0.54f, 0.24f + 0.1f * Wave(t, 1, 0.3f), 0.1f + 0.14f * Gait.Swing(t)),
            HandL = new(-0.54f, 0.24f - 0.1f * Wave(t, 1, 0.3f), 0.1f - 0.14f * Gait.Swing(t)),
            Elbows = ElbowsOut,
        },
    };

    /// <summary>Bolt upright, with both hands waving above the head.</summary>
    public static Gait Panic { get; } = new()
    {
        Reach = 0.68f,
        Lift = 1.1f,
        Bounce = 0.065f,
        Lean = 4,
        Manner = (stance, t) => stance with
        {
            HeadAngles = stance.HeadAngles + new Vector3(-6, 0, 6 * Wave(t)),
            HandR = new(0.5f + 0.15f * Wave(t), 0.88f - 0.07f * Wave(t), 0.06f + 0.12f * Gait.Swing(t)),
            HandL = new(-0.5f + 0.15f * Wave(t), 0.88f + 0.07f * Wave(t), 0.06f - 0.12f * Gait.Swing(t)),
            Elbows = ElbowsOut,
            IsScared = true,
        },
    };

    /// <summary>
    /// Each read builds a new gait. Manner is replaced and not wrapped, so Panic.Dazed loses its
    /// waving arms. Contact and Reach stay, and with them the metres per cycle: Charge.Dazed still
    /// covers 0.72 / 0.34, about 2.1 m, but with its Lift halved to 0.5.
    /// </summary>
    extension(Gait gait)
    {
        /// <summary>The same steps with dangling arms and a rolling head.</summary>
        public Gait Dazed => gait with
        {
            Lift = gait.Lift / 2,
            Lean = -6,
            Manner = (stance, t) => stance with
            {
                ChestAngles = new(-8 + 9 * Wave(t, 1, 0.25f), 0, 13 * Wave(t)),
                HeadAngles = new(-14 + 16 * Wave(t, 1, 0.4f), 0, 24 * Wave(t, 1, 0.15f)),
                HandR = new(0.48f + 0.1f * Wave(t, 1, 0.2f), -0.02f, 0.04f),
                HandL = new(-0.48f + 0.1f * Wave(t, 1, 0.2f), -0.02f, 0.04f),
                IsScared = true,
            },
        };
    }
}
