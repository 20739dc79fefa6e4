namespace Vantors.Content.Characters;

/// <summary>The measures of a person, who is 1.85 high, stands on the origin and faces +z. At rest all limbs hang straight down.</summary>
internal static class Anatomy
{
    public const float UpperArm = 0.28f;

    /// <summary>From the elbow to the middle of the fist.</summary>
    public const float LowerArm = 0.28f;

    public const float UpperLeg = 0.36f;
    public const float LowerLeg = 0.36f;
    public const float AnkleHeight = 0.08f;

    /// <summary>How much wider the shoulders and hips of heavy people are.</summary>
    public const float Broad = 1.3f;

    /// <summary>The scale of a part of the face that is not to be seen.</summary>
    public const float Hidden = 0.01f;

    private static readonly Dictionary<Bone, (Bone? Parent, Vector3 Offset)> Joints = new()
    {
        [Bone.Hips] = (null, new(0, 0.84f, 0)),
        [Bone.Chest] = (Bone.Hips, new(0, 0.12f, 0)),
        [Bone.Head] = (Bone.Chest, new(0, 0.45f, 0.01f)),
        [Bone.Eyes] = (Bone.Head, new(0, 0.215f, 0)),
        [Bone.Crosses] = (Bone.Head, new(0, 0.215f, 0)),
        [Bone.Smile] = (Bone.Head, new(0, 0.1f, 0)),
        [Bone.Gasp] = (Bone.Head, new(0, 0.1f, 0)),
        [Bone.UpperArmL] = (Bone.Chest, new(-0.26f, 0.33f, 0)),
        [Bone.LowerArmL] = (Bone.UpperArmL, new(0, -UpperArm, 0)),
        [Bone.HandL] = (Bone.LowerArmL, new(0, -LowerArm, 0)),
        [Bone.UpperArmR] = (Bone.Chest, new(0.26f, 0.33f, 0)),
        [Bone.LowerArmR] = (Bone.UpperArmR, new(0, -UpperArm, 0)),
        [Bone.HandR] = (Bone.LowerArmR, new(0, -LowerArm, 0)),
        [Bone.UpperLegL] = (Bone.Hips, new(-0.11f, -0.04f, 0)),
        [Bone.LowerLegL] = (Bone.UpperLegL, new(0, -UpperLeg, 0)),
        [Bone.FootL] = (Bone.LowerLegL, new(0, -LowerLeg, 0)),
        [Bone.UpperLegR] = (Bone.Hips, new(0.11f, -0.04f, 0)),
        [Bone.LowerLegR] = (Bone.UpperLegR, new(0, -UpperLeg, 0)),
        [Bone.FootR] = (Bone.LowerLegR, new(0, -LowerLeg, 0)),
    };

    private static readonly string[] Paths = [.. Enum.GetValues<Bone>().Select(PathTo)];

    extension(Bone bone)
    {
        public Bone? Parent => Joints[bone].Parent;

        /// <summary>Where the bone's joint lies in its parent's space.</summary>
        public Vector3 Offset => Joints[bone].Offset;

        /// <summary>The way from the skeleton's root.</summary>
        public string Path => Paths[(int)bone];

        /// <summary>The left twin of a right limb; any other bone is its own.</summary>
        public Bone Twin => bone is (>= Bone.UpperArmR and <= Bone.HandR) or >= Bone.UpperLegR ? bone - 3 : bone;
    }

    private static string PathTo(Bone bone) => bone.Parent is { } parent ? $"{PathTo(parent)}/{bone}" : $"{bone}";
}
