namespace Vantors.Game.Modes.Boss.Helicopter;

/// <summary>The building into which the helicopter of a lost level crashes.</summary>
public sealed class BossHelicopterCrashBuilding : Behaviour
{
    /// <summary>On a wall, facing out of it toward the open air.</summary>
    public required SceneObject HelicopterCrashPoint { get; init; }
}
