namespace Vantors.Game.ChunkElements;

/// <summary>How a blast sounds and feels. The silent ones are felt only.</summary>
public enum ExplosionHapticPower
{
    Low,
    Medium,
    High,
    Grenade,
    SilentLow,
    SilentMedium,
    SilentHigh,
}
