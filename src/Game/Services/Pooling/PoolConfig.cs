using System.Text.Json.Serialization;
using Vantors.Game.Config;

namespace Vantors.Game.Services.Pooling;

/// <summary>Which template serves which pool kind.</summary>
public sealed class PoolConfig
{
    public const string Key = "Configs/PoolConfig.asset";

    public PoolItemInfo[] PoolItemInfos { get; init; } = [];

    /// <summary>Replacements for devices that play with low effects.</summary>
    public PoolItemInfo[] LowPoolItems { get; init; } = [];
}

/// <summary>The prototype of one pool kind.</summary>
public sealed class PoolItemInfo
{
    public PoolItemType Type { get; init; }

    [JsonPropertyName("prefabLink")]
    public SceneObjectLink Prefab { get; init; } = new();
}
