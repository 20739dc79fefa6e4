using Vantors.Engine.Animation;

namespace Vantors.Engine.Screens;

/// <summary>Fades its object with all below it, and can take them out of the pointer's reach.</summary>
public sealed class AlphaGroup : Behaviour, IFadeable
{
    public float Alpha { get; set; } = 1;

    /// <summary>When off, or while the group cannot be seen, the pointer passes through.</summary>
    public bool TakesPointer { get; set; } = true;
}
