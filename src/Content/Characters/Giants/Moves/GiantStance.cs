using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>
/// A giant's pose, told so that it suits any <see cref="Physique"/>. Angles are (pitch, yaw, roll) against the giant's own axes,
/// with positive pitch bowing forward. For hands and feet +x is outward on either side. The legs are left to <see cref="Tread"/>.
/// </summary>
internal sealed record GiantStance
{
    private const float JawDrop = 36;
    private const float BrowLift = 0.035f;

    /// <summary>The head cranes as the mouth opens, or the jaw would sink into the chest.</summary>
    private static readonly Vector3 RoomForJaw = new(0, 0.11f, 0.05f);

    /// <summary>From where the hips are at ease.</summary>
    public Vector3 Shift { get; init; }

    public Vector3 Hips { get; init; }

    public Vector3 Chest { get; init; }

    public Vector3 Head { get; init; }

    /// <summary>From the shoulder, in lengths of the whole arm.</summary>
    public Vector3 HandR { get; init; }

    /// <inheritdoc cref="HandR"/>
    public Vector3 HandL { get; init; }

    /// <summary>From where the foot stands at ease.</summary>
    public Vector3 FootR { get; init; }

    /// <inheritdoc cref="FootR"/>
    public Vector3 FootL { get; init; }

    /// <summary>Degrees by which the toes point down.</summary>
    public float Toes { get; init; }

    /// <summary>0 is shut, 1 wide open.</summary>
    public float Jaw { get; init; }

    /// <summary>-1 scowls, 1 is aghast.</summary>
    public float Brows { get; init; }

    /// <summary>1 shuts the eyes.</summary>
    public float Lids { get; init; }

    /// <summary>Degrees by which head and chest tremble.</summary>
    public float Quiver { get; init; }

    /// <summary>How freely arms and shoulders swing with the steps, 0..1.</summary>
    public float Swing { get; init; }

    public bool IsDead { get; init; }

    /// <summary>Sets both hands alike.</summary>
    public Vector3 Hands { init => HandR = HandL = value; }

    /// <summary>Sets both feet alike.</summary>
    public Vector3 Feet { init => FootR = FootL = value; }

    public GiantStance Mirrored() => this with
    {
        Shift = Flip(Shift),
        Hips = Hips * new Vector3(1, -1, -1),
        Chest = Chest * new Vector3(1, -1, -1),
        Head = Head * new Vector3(1, -1, -1),
        HandR = HandL,
        HandL = HandR,
        FootR = FootL,
        FootL = FootR,
    };

    /// <summary>Part of the way to another stance. Hands swing in arcs, and a foot that changes its place is lifted.</summary>
    public GiantStance Toward(GiantStance goal, float share) => new()
    {
        Shift = Vector3.Lerp(Shift, goal.Shift, share),
        Hips = Vector3.Lerp(Hips, goal.Hips, share),
        Chest = Vector3.Lerp(Chest, goal.Chest, share),
        Head = Vector3.Lerp(Head, goal.Head, share),
        HandR = Arc(HandR, goal.HandR, share),
        HandL = Arc(HandL, goal.HandL, share),
        FootR = Stride(FootR, goal.FootR, share),
        FootL = Stride(FootL, goal.FootL, share),
        Toes = float.Lerp(Toes, goal.Toes, share),
        Jaw = float.Lerp(Jaw, goal.Jaw, share),
        Brows = float.Lerp(Brows, goal.Brows, share),
        Lids = float.Lerp(Lids, goal.Lids, share),
        Quiver = float.Lerp(Quiver, goal.Quiver, share),
        Swing = float.Lerp(Swing, goal.Swing, share),
        IsDead = IsDead,
    };

    /// <summary>The value for <see cref="HandR"/> that puts the fist on a point of the giant's own space.</summary>
    public Vector3 Reaching(Physique physique, Vector3 point)
    {
        var waist = physique.OffsetOf(GiantBone.Hips) + Shift + Quaternion.Euler(Hips) * physique.OffsetOf(GiantBone.Chest);
        return (point - waist - Quaternion.Euler(Chest) * physique.Shoulder) / (2 * physique.Arm);
    }

    public Pose ToPose(Physique physique)
    {
        var (hips, chest) = (Quaternion.Euler(Hips), Quaternion.Euler(Chest));
        var pose = new Pose()
            .Position(physique.OffsetOf(GiantBone.Hips) + Shift, GiantBone.Hips.Path)
            .Rotation(hips, GiantBone.Hips.Path)
            .Rotation(hips.Inverted * Quaternion.Euler(4 - 40 * Shift.Y, 3 * Hips.Z - Chest.Y / 2, 0), GiantBone.Tail.Path)
            .Rotation(hips.Inverted * chest, GiantBone.Chest.Path)
            .Position(physique.Neck + RoomForJaw * Jaw, GiantBone.Head.Path)
            .Rotation(chest.Inverted * Quaternion.Euler(Head), GiantBone.Head.Path)
            .Rotation(Quaternion.Euler(JawDrop * MathF.Max(0, Jaw), 0, 0), GiantBone.Jaw.Path)
            .Position(physique.OffsetOf(GiantBone.Brows) + Vector3.Up * BrowLift * Brows * (Brows > 0 ? 0.75f : 0.6f), GiantBone.Brows.Path)
            .Scale(IsDead ? new Vector3(Anatomy.Hidden) : new Vector3(1, 1 - 0.88f * Mathx.Clamp01(Lids), 1), GiantBone.Eyes.Path)
            .Scale(IsDead ? 1 : Anatomy.Hidden, GiantBone.Crosses.Path)
            .Position(physique.Foothold + FootR, Tread.RightMark)
            .Position(Flip(physique.Foothold + FootL), Tread.LeftMark)
            .Position(new Vector3(Swing, Toes, 0), Tread.MannerMark);
        Bend(pose, GiantBone.UpperArmR, chest.Inverted * HandR, side: 1);
        Bend(pose, GiantBone.UpperArmL, chest.Inverted * Flip(HandL), side: -1);
        return pose;
    }

    private static Vector3 Flip(Vector3 vector) => vector with { X = -vector.X };

    private static Vector3 Arc(Vector3 from, Vector3 to, float share) =>
        Vector3.Lerp(from.Normalized, to.Normalized, share).Normalized * float.Lerp(from.Length(), to.Length(), share);

    private static Vector3 Stride(Vector3 from, Vector3 to, float share) =>
        Vector3.Lerp(from, to, share) + Vector3.Up * 0.4f * (to - from).Flat.Length() * Mathx.Sin(180 * Mathx.Clamp01(share));

    /// <summary>The elbow points back from a hand that hangs, and out and down from one that is raised.</summary>
    private static void Bend(Pose pose, GiantBone arm, Vector3 hand, float side)
    {
        var raised = Mathx.InverseLerp(-0.6f, 0.4f, hand.Normalized.Y);
        var elbow = Vector3.Lerp(new(0.7f * side, -0.1f, -1), new(side, -0.9f, -0.1f), raised);
        var (upper, lower) = TwoBoneSolver.Solve(0.5f, 0.5f, hand, elbow, isKnee: false);
        pose.Rotation(upper, arm.Path).Rotation(lower, (arm + 1).Path);
    }
}
