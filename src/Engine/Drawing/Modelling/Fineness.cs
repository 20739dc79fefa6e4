namespace Vantors.Engine.Drawing.Modelling;

/// <summary>How closely a mesh follows the shapes that it is built from.</summary>
public enum Fineness
{
    Full,

    /// <summary>Off by about a hundredth of a unit.</summary>
    Coarse,

    /// <summary>Off by about three hundredths, for a face in a crowd.</summary>
    Rough,
}
