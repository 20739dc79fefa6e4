using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Health;

/// <summary>How much health each family of characters has. It grows in steps, the health levels, with the player's level.</summary>
public sealed class HealthConfig
{
    private const string BuiltInKey = "Configs/health_data_config.json";

    private static readonly OrvaneGameConfig BuiltIn = new();

    private readonly List<HealthConfigData> _data;
    private readonly Dictionary<string, int[]> _thresholds = [];

    public HealthConfig()
    {
        _data = RemoteTable.ReadRows<HealthConfigData>(nameof(HealthConfig), RemoteConfigWrapper.HealthConfig) is { Count: > 0 } rows
            ? [.. rows]
            : [.. JsonHelper.RequireRows<HealthConfigData>(Asset.Require<TextAsset>(BuiltInKey).Text)];

        foreach (var misspelt in _data.Where(record => record.Type is null))
            Log.Error($"The health table names no family \"{misspelt.TypeString}\"; its record is skipped.");
    }

    /// <summary>The first record of a family.</summary>
    public HealthConfigData GetHealthData(HealthType type) => _data.Find(record => record.Type == type)
        ?? throw new ArgumentException($"HealthConfig not contain data for enemy type: {type}");

    /// <summary>The place, counted from 1, of the family's last threshold that the current level has reached; 0 for none.</summary>
    public int GetHealthLevel(HealthType type) =>
        Array.FindLastIndex(GetHealthLevelsForType(type), threshold => Var.CurrentLevel >= threshold) + 1;

    /// <summary>The level numbers at which a family gets tougher.</summary>
    public int[] GetHealthLevelsForType(HealthType type)
    {
        var (text, builtIn) = type switch
        {
            HealthType.CoverModeArmored or HealthType.CoverModeCockroach =>
                (RemoteConfigWrapper.HealthLevelByLevelCover, BuiltIn.health_level_by_level_cover),
            HealthType.CoverModeStrong => (RemoteConfigWrapper.HealthLevelByLevelCoverStrong, BuiltIn.health_level_by_level_cover_strong),
            HealthType.CoverModeArmoredExplosive =>
                (RemoteConfigWrapper.HealthLevelByLevelCoverArmoredExplosive, BuiltIn.health_level_by_level_cover_armored_explosive),
            HealthType.BossModeGiant => (RemoteConfigWrapper.HealthLevelByLevelBoss, BuiltIn.health_level_by_level_boss),
            HealthType.DestroyBoss => (RemoteConfigWrapper.HealthLevelByLevelDestroyBoss, BuiltIn.health_level_by_level_destroy_boss),
            _ => (RemoteConfigWrapper.HealthLevelByLevel, BuiltIn.health_level_by_level),
        };
        return Thresholds(text, builtIn);
    }

    private int[] Thresholds(string text, string builtIn)
    {
        try
        {
            return _thresholds.TryGetValue(text, out var levels) ? levels : _thresholds[text] = RemoteLists.Ints(text);
        }
        catch (FormatException)
        {
            Log.Once(LogLevel.Error, $"The health thresholds \"{text}\" are no list of levels; \"{builtIn}\" is used instead.");
            return Thresholds(builtIn, builtIn);
        }
    }
}
