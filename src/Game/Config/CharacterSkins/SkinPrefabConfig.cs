using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Config.CharacterSkins;

/// <summary>The skins that are put together from one body and data.</summary>
public sealed class SkinPrefabConfig
{
    public const string Key = "Configs/SkinPrefabConfig.asset";

    public IReadOnlyList<SkinData> SimpleSkins { get; init; } = [];

    public IReadOnlyList<SkinData> BossSkins { get; init; } = [];

    public SkinData? GetSimpleSkinById(string? id) => SimpleSkins.FirstOrDefault(skin => skin.Id == id);

    public SkinData? GetBossSkinById(string? id) => BossSkins.FirstOrDefault(skin => skin.Id == id);

    /// <summary>A body with the effects and sounds of its hurt and its death.</summary>
    public sealed class SkinData
    {
        public string Id { get; init; } = "";

        public SceneObjectLink Prefab { get; init; } = new();

        public PoolItemType DamageEffect { get; init; } = PoolItemType.EnemyDamaged;

        public PoolItemType KillEffect { get; init; } = PoolItemType.EnemyBlood;

        public string DamageSound { get; init; } = "EnemyDamage";

        public string DeathSound { get; init; } = "EnemyDeath";

        public float Scale { get; init; } = 1;

        public bool HideOnDeath { get; init; }
    }
}
