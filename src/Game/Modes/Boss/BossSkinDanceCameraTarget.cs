namespace Vantors.Game.Modes.Boss;

/// <summary>Marks the point of a giant's skin at which the cameras look while it dances.</summary>
public sealed class BossSkinDanceCameraTarget : Behaviour;
