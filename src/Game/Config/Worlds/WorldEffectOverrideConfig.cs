using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Config.Worlds;

/// <summary>The pooled effects that a world replaces by ones in its own colours.</summary>
public sealed class WorldEffectOverrideConfig
{
    public const string Key = "Configs/WorldEffectOverrideConfig.asset";

    public IReadOnlyList<WorldEffectOverrideInfo> Overrides { get; init; } = [];

    private Dictionary<(string, PoolItemType), PoolItemType> Lookup =>
        field ??= Overrides.ToDictionary(info => (info.WorldId, info.ItemType), info => info.ItemTypeOverride);

    public PoolItemType GetOverridePoolItemType(string worldId, PoolItemType itemType) =>
        Lookup.GetValueOrDefault((worldId, itemType), itemType);
}

/// <summary>In this world, one kind of effect is spawned in place of another.</summary>
public sealed record WorldEffectOverrideInfo(string WorldId, PoolItemType ItemType, PoolItemType ItemTypeOverride);
