using Vantors.Game.Analytics;
using Vantors.Game.Config;

namespace Vantors.Game.Characters.Health;

/// <summary>How much tougher the bosses get against a better gun.</summary>
public sealed class HealthBossGunMultiplierConfig
{
    private readonly HealthBossGunMultiplierData[] _data = [];

    public HealthBossGunMultiplierConfig()
    {
        try
        {
            _data = JsonHelper.FromJson<HealthBossGunMultiplierData>(RemoteConfigWrapper.HealthBossGunMultiplierConfig) ?? [];
        }
        catch (DataException exception)
        {
            LogAnalytics.ReportError("HealthBossGunMultiplierConfig;JSON_Parsing", exception.Message);
        }
    }

    public float GetHealthBossMultiplier(int gunLevel, GameMode gameMode)
    {
        var row = Array.Find(_data, row => row.GunLevel == gunLevel)
            ?? throw new ArgumentException($"HealthBossGunMultiplierConfig not contain data for gunLevel: {gunLevel}");
        return gameMode == GameMode.BossMode ? row.BossMultiplier : row.DestroyBossMultiplier;
    }

    private sealed record HealthBossGunMultiplierData(int GunLevel = 0, float BossMultiplier = 0, float DestroyBossMultiplier = 0);
}
