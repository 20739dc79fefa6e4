namespace Vantors.Game.Presentation;

/// <summary>Lends its lifetime to waits that belong to a scene and to no behaviour of their own.</summary>
public sealed class RoutineRunner : Behaviour;
