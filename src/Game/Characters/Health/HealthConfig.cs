using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Health;

/// <summary>
/// How much health each family of characters has. It grows in steps, the health levels, with the player's level. A family that the
/// settings leave out keeps what is built in.
/// </summary>
public sealed class HealthConfig
{
    private readonly List<HealthConfigData> _data = RemoteTable.ReadRowsBeforeBuiltIn<HealthConfigData>(
        nameof(HealthConfig), RemoteConfigWrapper.HealthConfig, nameof(OrvaneGameConfig.health_data_config));

    public HealthConfig()
    {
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
    public int[] GetHealthLevelsForType(HealthType type) => RemoteConfigWrapper.Parsed(ThresholdsKeyOf(type), RemoteLists.Ints);

    private static string ThresholdsKeyOf(HealthType type) => type switch
    {
        HealthType.CoverModeArmored or HealthType.CoverModeCockroach => nameof(OrvaneGameConfig.health_level_by_level_cover),
        HealthType.CoverModeStrong => nameof(OrvaneGameConfig.health_level_by_level_cover_strong),
        HealthType.CoverModeArmoredExplosive => nameof(OrvaneGameConfig.health_level_by_level_cover_armored_explosive),
        HealthType.BossModeGiant => nameof(OrvaneGameConfig.health_level_by_level_boss),
        HealthType.DestroyBoss => nameof(OrvaneGameConfig.health_level_by_level_destroy_boss),
        _ => nameof(OrvaneGameConfig.health_level_by_level),
    };
}
