using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Moves;

/// <summary>
/// A person's pose, told by where hips, hands and feet are; elbows and knees follow. Angles are (pitch, yaw, roll) in degrees,
/// with positive pitch bowing forward, and are measured against the figure's own axes whatever the hips do.
/// </summary>
internal sealed record Stance
{
    public Vector3 Hips { get; init; } = new(0, 0.82f, 0);

    public Vector3 HipsAngles { get; init; }

    public Vector3 ChestAngles { get; init; }

    public Vector3 HeadAngles { get; init; }

    /// <summary>Measured from the hips, so that the same arms serve standing, kneeling and sitting.</summary>
    public Vector3 HandR { get; init; } = new(0.36f, -0.06f, 0.06f);

    public Vector3 HandL { get; init; } = new(-0.36f, -0.06f, 0.06f);

    /// <summary>Where the right hand's gun points; without one the hand continues the forearm.</summary>
    public Vector3? GunR { get; init; }

    public Vector3? GunL { get; init; }

    /// <summary>Where the left hand holds the right hand's gun, in the gun's space. It replaces <see cref="HandL"/>.</summary>
    public Vector3? Support { get; init; }

    public Vector3 FootR { get; init; } = new(0.18f, Anatomy.AnkleHeight, -0.04f);

    public Vector3 FootL { get; init; } = new(-0.18f, Anatomy.AnkleHeight, 0.05f);

    /// <summary>How far the toes point down.</summary>
    public float ToesR { get; init; }

    public float ToesL { get; init; }

    /// <summary>How far the knees point outward; below zero they knock together.</summary>
    public float KneeSpread { get; init; } = 0.25f;

    /// <summary>Where the right elbow points, seen from the chest; the left one mirrors it.</summary>
    public Vector3 Elbows { get; init; } = new(1, -0.9f, -0.5f);

    public bool IsScared { get; init; }

    /// <param name="breadth">Widens shoulders and hips, for the looks of heavy people.</param>
    public Pose ToPose(float breadth = 1)
    {
        var (hips, chest) = (Quaternion.Euler(HipsAngles), Quaternion.Euler(ChestAngles));
        var pose = new Pose()
            .Position(Hips, Bone.Hips.Path)
            .Rotation(hips, Bone.Hips.Path)
            .Rotation(hips.Inverted * chest, Bone.Chest.Path)
            .Rotation(chest.Inverted * Quaternion.Euler(HeadAngles), Bone.Head.Path)
            .Scale(IsScared ? Anatomy.Hidden : 1, Bone.Smile.Path)
            .Scale(IsScared ? 1 : Anatomy.Hidden, Bone.Gasp.Path);

        var widen = new Vector3(breadth, 1, 1);
        var roomForChest = new Vector3(breadth, 1, (1 + breadth) / 2);
        var right = HandR * roomForChest;
        var left = Support is { } hold ? right + Quaternion.Euler(GunR ?? default) * hold : HandL * roomForChest;
        var waist = hips * Bone.Chest.Offset;
        Reach(pose, Bone.UpperArmR, widen, chest, right - waist, GunR);
        Reach(pose, Bone.UpperArmL, widen, chest, left - waist, Support is null ? GunL : GunR);
        Step(pose, Bone.UpperLegR, widen, hips, FootR * widen - Hips, ToesR);
        Step(pose, Bone.UpperLegL, widen, hips, FootL * widen - Hips, ToesL);
        return pose;
    }

    private static void Bend(Pose pose, Bone limb, Vector3 joint, Quaternion upper, Quaternion lower, Quaternion end) =>
        pose.Position(joint, limb.Path).Rotation(upper, limb.Path).Rotation(lower, (limb + 1).Path).Rotation(end, (limb + 2).Path);

    private void Reach(Pose pose, Bone arm, Vector3 widen, Quaternion chest, Vector3 hand, Vector3? gun)
    {
        var shoulder = arm.Offset * widen;
        var elbow = Elbows with { X = Elbows.X * MathF.Sign(shoulder.X) };
        var target = chest.Inverted * hand - shoulder;
        var (upper, lower) = TwoBoneSolver.Solve(Anatomy.UpperArm, Anatomy.LowerArm, target, elbow, isKnee: false);
        var wrist = gun is { } angles ? (chest * upper * lower).Inverted * Quaternion.Euler(angles) : Quaternion.Identity;
        Bend(pose, arm, shoulder, upper, lower, wrist);
    }

    private void Step(Pose pose, Bone leg, Vector3 widen, Quaternion hips, Vector3 foot, float toes)
    {
        var joint = leg.Offset * widen;
        var spread = MathF.Sign(joint.X) * KneeSpread;
        var knee = new Vector3(spread, 0.3f, 1);
        var (upper, lower) = TwoBoneSolver.Solve(Anatomy.UpperLeg, Anatomy.LowerLeg, hips.Inverted * foot - joint, knee, isKnee: true);
        Bend(pose, leg, joint, upper, lower, (hips * upper * lower).Inverted * Quaternion.Euler(toes, HipsAngles.Y + spread * 50, 0));
    }
}
