/*
 * Looks up bonus levels by id and applies one by writing its weapon, explosion and skin choices
 * into GlobalSettings. On a restart it then enters the gameplay scene, so the settings must be
 * written first.
 */
using Vantors.Game.Config;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>The bonus levels, and how one is started.</summary>
public sealed class BonusLevelsConfig
{
    private const string HarmlessWeapon = "FunGun";

    public static BonusLevelsConfig Instance => Run.State<BonusLevelsConfig>();

    public IReadOnlyList<BonusLevel> Levels { get; } =
        RemoteTable.ReadRows<BonusLevel>(nameof(BonusLevelsConfig), RemoteConfigWrapper.BonusLevels);

    /// <summary>
    /// Null for an unknown id, which ApplyBonusLevel accepts and ignores.
    /// </summary>
    public BonusLevel? GetBonusLevel(string id) => Levels.FirstOrDefault(level => level.Id == id);

    public void ApplyBonusLevel(BonusLevel? level, bool isRestart)
    {
        if (level is null)
            return;

        // The last weapon of that name wins; without a match BoosterWeaponId keeps its value.
        if (GlobalSettings.GetWeaponInfos().LastOrDefault(weapon => weapon.Name == level.WeaponName) is { } borrowed)
            GlobalSettings.BoosterWeaponId = borrowed.Id;
        if (level.WeaponName == HarmlessWeapon)
            GlobalSettings.NonLetalExplosions = true;
        GlobalSettings.BonusLevelTerroristSkin = level.Skin;
        // Outside a restart only the settings change, and no scene is entered here.
        if (!isRestart)
            return;

        GlobalSettings.StartImmediately = true;
        LevelSceneLoader.Enter(LevelSceneLoader.GameplayScene);
    }
}
