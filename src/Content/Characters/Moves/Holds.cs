/*
 * Lists the stances that the enemies and the gunner are built from. Easy, Wide and Braced settle
 * the hips and feet, and most holds copy one of them and change the arms, chest and head.
 * One-handed and paired holds place HandL, while two-handed ones set Support. Static members are
 * set from top to bottom, so a base, a shared vector or a copied hold must stand above whatever
 * uses it. A change to a base reaches each hold made from it.
 */
namespace Vantors.Content.Characters.Moves;

/// <summary>The ways to carry and to aim a gun, standing. Every aim points along +z.</summary>
internal static class Holds
{
    /// <summary>
    /// Feet are placed by the ankle, so a flat foot is at this height and not at 0.
    /// </summary>
    private const float Ground = Anatomy.AnkleHeight;

    /// <summary>
    /// One offset serves rifles held low, across and level, so it goes with the gun and not with
    /// the body.
    /// </summary>
    private static readonly Vector3 ForeGrip = new(-0.02f, 0.01f, 0.26f);
    private static readonly Vector3 TopHandle = new(-0.04f, 0.24f, 0.24f);

    /// <summary>
    /// The weight is on the right leg: the hips shift right and tilt by 4, and the chest tilts back
    /// by 3 to stay nearly upright.
    /// </summary>
    private static readonly Stance Easy = new()
    {
        Hips = new(0.025f, 0.825f, 0),
        HipsAngles = new(0, 6, 4),
        ChestAngles = new(-2, 4, -3),
        FootR = new(0.14f, Ground, -0.03f),
        FootL = new(-0.21f, Ground, 0.08f),
    };

    private static readonly Stance Wide = new()
    {
        Hips = new(0, 0.79f, 0),
        FootR = new(0.26f, Ground, -0.02f),
        FootL = new(-0.26f, Ground, 0.03f),
        KneeSpread = 0.4f,
    };

    /// <summary>Left foot and shoulder toward the target.</summary>
    private static readonly Stance Braced = new()
    {
        Hips = new(0, 0.77f, -0.02f),
        HipsAngles = new(0, 22, 0),
        ChestAngles = new(9, 34, 0),
        FootR = new(0.23f, Ground, -0.22f),
        FootL = new(-0.18f, Ground, 0.22f),
        KneeSpread = 0.35f,
    };

    private static readonly Vector3 FistOnHip = new(-0.29f, 0.1f, 0.05f);

    /// <summary>
    /// A positive pitch in GunR lowers the muzzle and a negative one raises it, as the -68 of
    /// PistolUp does. A negative yaw swings it to the left, across the body.
    /// </summary>
    public static Stance PistolLow { get; } = Easy with { HandR = new(0.39f, 0, 0.14f), GunR = new(48, 10, 0), HandL = FistOnHip };

    public static Stance PistolUp { get; } = Easy with { HandR = new(0.44f, 0.46f, 0.24f), GunR = new(-68, 22, 0), HandL = FistOnHip };

    public static Stance PistolShown { get; } = Easy with { HandR = new(0.25f, 0.2f, 0.34f), GunR = new(-22, -66, 0), HandL = FistOnHip };

    /// <summary>
    /// Copies PistolLow and not Easy, so the gun hand stays the same and only the left hand and the
    /// head change.
    /// </summary>
    public static Stance Pondering { get; } = PistolLow with { HandL = new(-0.08f, 0.52f, 0.27f), HeadAngles = new(-6, -14, -9) };

    /// <summary>
    /// The gun points 80 degrees to the right, almost sideways, and the head turns after it.
    /// </summary>
    public static Stance Threatening { get; } = Wide with
    {
        ChestAngles = new(3, 14, -4),
        HeadAngles = new(0, 28, 0),
        HandR = new(0.7f, 0.48f, 0.08f),
        GunR = new(-6, 80, 0),
        HandL = FistOnHip,
    };

    /// <summary>
    /// The left side mirrors the right: x changes its sign in the hand, and yaw changes its sign in
    /// the gun.
    /// </summary>
    public static Stance PairLow { get; } = Wide with
    {
        ChestAngles = new(4, 0, 0),
        HandR = new(0.45f, 0.03f, 0.14f),
        GunR = new(44, 22, 0),
        HandL = new(-0.45f, 0.03f, 0.14f),
        GunL = new(44, -22, 0),
    };

    public static Stance PairUp { get; } = Wide with
    {
        HandR = new(0.43f, 0.44f, 0.24f),
        GunR = new(-64, 30, 0),
        HandL = new(-0.43f, 0.44f, 0.24f),
        GunL = new(-64, -30, 0),
    };

    public static Stance RifleLow { get; } = Easy with { HandR = new(0.17f, 0.2f, 0.26f), GunR = new(24, -62, 0), Support = ForeGrip };

    public static Stance RifleAcross { get; } = Easy with { HandR = new(0.16f, 0.12f, 0.28f), GunR = new(-26, -72, 0), Support = ForeGrip };

    /// <summary>
    /// A pitch of -118 goes 28 degrees past upright, so the barrel leans back over the shoulder.
    /// </summary>
    public static Stance RifleShouldered { get; } =
        Easy with { HandR = new(0.36f, 0.36f, 0.27f), GunR = new(-118, -12, 0), HandL = FistOnHip, HeadAngles = new(-3, -8, 4) };

    public static Stance HeavyLow { get; } = Wide with
    {
        ChestAngles = new(-2, 20, 0),
        HandR = new(0.24f, 0.04f, 0.26f),
        GunR = new(12, -52, 0),
        Support = TopHandle,
    };

    /// <summary>
    /// Starts from no base, because here the right foot and shoulder lead, opposite to Braced.
    /// </summary>
    public static Stance PistolAim { get; } = new()
    {
        Hips = new(0, 0.79f, 0),
        HipsAngles = new(0, -16, 0),
        ChestAngles = new(5, -28, 3),
        HeadAngles = new(3, 0, -5),
        FootR = new(0.18f, Ground, 0.19f),
        FootL = new(-0.24f, Ground, -0.16f),
        HandR = new(0.22f, 0.46f, 0.68f),
        GunR = Vector3.Zero,
        HandL = new(-0.4f, 0.08f, -0.06f),
    };

    /// <summary>Firing over a wall, head down.</summary>
    public static Stance OverheadAim { get; } = PistolAim with
    {
        ChestAngles = new(10, -18, 12),
        HeadAngles = new(6, 0, 12),
        HandR = new(0.42f, 0.84f, 0.38f),
        GunR = new(0, 0, 35),
        HandL = new(-0.3f, 0.22f, 0.24f),
    };

    /// <summary>
    /// The chest turns by 6 instead of the 34 of Braced, as both hands meet near the middle of the
    /// body.
    /// </summary>
    public static Stance CuppedAim { get; } = Braced with
    {
        ChestAngles = new(8, 6, 0),
        HeadAngles = new(4, 0, -4),
        HandR = new(0.1f, 0.4f, 0.5f),
        GunR = Vector3.Zero,
        Support = new(-0.1f, -0.05f, -0.02f),
    };

    /// <summary>
    /// The guns only roll, by 12 degrees each way. A roll about z leaves the barrel along +z, as
    /// does the 35 of OverheadAim; a pitch or yaw would spoil the aim.
    /// </summary>
    public static Stance PairAim { get; } = Wide with
    {
        ChestAngles = new(5, 0, 0),
        HandR = new(0.33f, 0.4f, 0.54f),
        GunR = new(0, 0, 12),
        HandL = new(-0.33f, 0.4f, 0.54f),
        GunL = new(0, 0, -12),
    };

    public static Stance RifleAim { get; } =
        Braced with { HeadAngles = new(6, 0, -8), HandR = new(0.19f, 0.33f, 0.27f), GunR = Vector3.Zero, Support = ForeGrip };

    public static Stance HipAim { get; } =
        Braced with { ChestAngles = new(3, 40, 0), HandR = new(0.24f, 0.16f, 0.17f), GunR = Vector3.Zero, Support = ForeGrip };

    /// <summary>
    /// The gun hangs low, with the hand at 0.07, and the chest leans back by 5 against its weight.
    /// The left hand takes the handle on top.
    /// </summary>
    public static Stance HeavyAim { get; } =
        Braced with { ChestAngles = new(-5, 40, 0), HandR = new(0.27f, 0.07f, 0.16f), GunR = Vector3.Zero, Support = TopHandle };

    public static Stance ShoulderAim { get; } = Braced with
    {
        ChestAngles = new(3, 26, 3),
        HeadAngles = new(2, 0, 8),
        HandR = new(0.29f, 0.46f, 0.22f),
        GunR = Vector3.Zero,
        Support = new(-0.08f, 0, 0.18f),
    };
}
