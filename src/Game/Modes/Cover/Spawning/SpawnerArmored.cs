using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>Releases armored chasers, whose kind goes round from one cover level to the next.</summary>
public sealed class SpawnerArmored : Spawner
{
    private const string ExplosiveKind = "ArmoredExplosive";

    public Template? EnemyExplosiveTemplate { get; init; }

    /// <summary>Stored with the chunk. The chasers take their health from the health table.</summary>
    public int HealthPoints { get; set; } = 1000;

    public override bool IsArmored => true;

    protected override Template? GetEnemyTemplate()
    {
        var kinds = RemoteConfigWrapper.ArmoredSkinPool;
        var isExplosive = kinds.Count > 0 && kinds[Var.CurrentCoverLevel % kinds.Count] == ExplosiveKind;
        return (isExplosive ? EnemyExplosiveTemplate : null) ?? EnemyTemplate;
    }
}
