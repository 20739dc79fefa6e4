using Vantors.Game.Config;

namespace Vantors.Game.Characters.Health;

/// <summary>How much tougher the bosses get against a better gun. A gun level that the settings leave out keeps what is built in.</summary>
public sealed class HealthBossGunMultiplierConfig
{
    private readonly List<HealthBossGunMultiplierData> _data = RemoteTable.ReadRowsBeforeBuiltIn<HealthBossGunMultiplierData>(
        nameof(HealthBossGunMultiplierConfig),
        RemoteConfigWrapper.HealthBossGunMultiplierConfig,
        nameof(OrvaneGameConfig.health_boss_gun_multiplier_config));

    public float GetHealthBossMultiplier(int gunLevel, GameMode gameMode)
    {
        var row = _data.Find(row => row.GunLevel == gunLevel)
            ?? throw new ArgumentException($"HealthBossGunMultiplierConfig not contain data for gunLevel: {gunLevel}");
        return gameMode == GameMode.BossMode ? row.BossMultiplier : row.DestroyBossMultiplier;
    }

    private sealed record HealthBossGunMultiplierData(int GunLevel = 0, float BossMultiplier = 0, float DestroyBossMultiplier = 0);
}
