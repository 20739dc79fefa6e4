namespace Vantors.Content.Characters;

/// <summary>The bones of every person, parents first. Each limb of the right side follows three places after its left twin.</summary>
public enum Bone
{
    Hips,
    Chest,
    Head,

    /// <summary>Squashed to blink.</summary>
    Eyes,

    /// <summary>Take the place of the eyes of the dead.</summary>
    Crosses,

    /// <summary>Of the two mouths one shows, with its brows if the face has two pairs, while the other is shrunk into the head.</summary>
    Smile,
    Gasp,

    UpperArmL,
    LowerArmL,
    HandL,
    UpperArmR,
    LowerArmR,
    HandR,

    UpperLegL,
    LowerLegL,
    FootL,
    UpperLegR,
    LowerLegR,
    FootR,
}
