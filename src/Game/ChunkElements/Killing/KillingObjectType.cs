namespace Vantors.Game.ChunkElements.Killing;

/// <summary>What kind of prop killed, for results, hints and statistics.</summary>
public enum KillingObjectType
{
    Unknown,
    Wreckage,
    Trap,
    Loader,
    Bridge,
}
