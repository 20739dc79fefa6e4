namespace Vantors.Content.Characters.Giants;

/// <summary>The bones of every giant, parents first. Each limb of the right side follows six places after its left twin.</summary>
public enum GiantBone
{
    Hips,
    Tail,
    Chest,
    Head,
    Jaw,
    Brows,

    /// <summary>Squashed to blink.</summary>
    Eyes,

    /// <summary>Take the place of the eyes of the dead.</summary>
    Crosses,
    UpperArmL,
    LowerArmL,
    HandL,
    UpperLegL,
    LowerLegL,
    FootL,
    UpperArmR,
    LowerArmR,
    HandR,
    UpperLegR,
    LowerLegR,
    FootR,
}

/// <summary>How the bones of a giant hang together.</summary>
internal static class GiantBones
{
    private const int ToTwin = GiantBone.UpperArmR - GiantBone.UpperArmL;

    private static readonly string[] Paths = [.. Enum.GetValues<GiantBone>().Select(PathTo)];

    public static IReadOnlyList<string> Names { get; } = Enum.GetNames<GiantBone>();

    extension(GiantBone bone)
    {
        public GiantBone? Parent => bone switch
        {
            GiantBone.Hips => null,
            GiantBone.Tail or GiantBone.Chest or GiantBone.UpperLegL or GiantBone.UpperLegR => GiantBone.Hips,
            GiantBone.Head or GiantBone.UpperArmL or GiantBone.UpperArmR => GiantBone.Chest,
            <= GiantBone.Crosses => GiantBone.Head,
            _ => bone - 1,
        };

        /// <summary>The way from the skeleton's root.</summary>
        public string Path => Paths[(int)bone];

        /// <summary>The left twin of a right limb; any other bone is its own.</summary>
        public GiantBone Twin => bone >= GiantBone.UpperArmR ? bone - ToTwin : bone;
    }

    private static string PathTo(GiantBone bone) => bone.Parent is { } parent ? $"{PathTo(parent)}/{bone}" : $"{bone}";
}
