using Vantors.Game.Config;

namespace Vantors.Game.Characters.Health;

/// <summary>How much tougher the bosses get against a better gun.</summary>
public sealed class HealthBossGunMultiplierConfig
{
    private readonly IReadOnlyList<HealthBossGunMultiplierData> _data = RemoteTable.ReadRows<HealthBossGunMultiplierData>(
        nameof(HealthBossGunMultiplierConfig), RemoteConfigWrapper.HealthBossGunMultiplierConfig);

    public float GetHealthBossMultiplier(int gunLevel, GameMode gameMode)
    {
        var row = _data.FirstOrDefault(row => row.GunLevel == gunLevel)
            ?? throw new ArgumentException($"HealthBossGunMultiplierConfig not contain data for gunLevel: {gunLevel}");
        return gameMode == GameMode.BossMode ? row.BossMultiplier : row.DestroyBossMultiplier;
    }

    private sealed record HealthBossGunMultiplierData(int GunLevel = 0, float BossMultiplier = 0, float DestroyBossMultiplier = 0);
}
