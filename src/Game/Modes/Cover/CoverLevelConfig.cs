using Vantors.Game.Config;

namespace Vantors.Game.Modes.Cover;

/// <summary>The chunks of a mode that a developer can pick by their place in a list.</summary>
public sealed class CoverLevelConfig
{
    public const string Key = "Configs/CoverLevelsConfig.asset";

    public IReadOnlyList<TextAssetLink> Levels { get; init; } = [];

    public static bool HasLevel(string listKey, int index) => index >= 0 && index < Asset.Require<CoverLevelConfig>(listKey).Levels.Count;
}
