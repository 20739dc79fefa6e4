namespace Vantors.Game.ChunkElements;

/// <summary>Marks a prop whose hit is worth a kill camera.</summary>
public sealed class KillCameraTarget : Behaviour;
