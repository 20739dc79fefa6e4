namespace Vantors.Game.Modes.Cover.Hostages;

/// <summary>Marks a running hostage as one who joined on the way.</summary>
public sealed class SecondaryHostage : Behaviour
{
    public int SpawnerId { get; init; } = SecondaryHostageSpawner.SpawnerIdNotSet;
}
