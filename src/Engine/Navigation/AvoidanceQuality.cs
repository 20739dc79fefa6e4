namespace Vantors.Engine.Navigation;

/// <summary>How early an agent gives way to others.</summary>
public enum AvoidanceQuality
{
    /// <summary>It runs straight through them.</summary>
    None,
    Low,
    Medium,
    High,
}
