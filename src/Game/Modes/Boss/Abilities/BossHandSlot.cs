using Vantors.Game.Modes.Boss.Debris;

namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>One hand of an attack, and the pieces that it has picked. Thrown pieces stay listed.</summary>
public sealed class BossHandSlot(SceneObject spawnPoint)
{
    public SceneObject SpawnPoint => spawnPoint;

    public List<BossDebris> Debris { get; } = [];

    /// <summary>The hand has thrown.</summary>
    public bool IsBusy { get; set; }

    public bool IsSlotEmpty => Debris.Count == 0;

    public void ClearSlot() => Debris.Clear();
}
