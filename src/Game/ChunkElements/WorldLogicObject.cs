namespace Vantors.Game.ChunkElements;

/// <summary>Marks furniture that its chunk does without in a plain world, or while decoration is switched off.</summary>
public sealed class WorldLogicObject : Behaviour
{
    public bool IsSimpleFurniture { get; init; }

    public bool IsCoverModeSimpleFurniture { get; init; }
}
