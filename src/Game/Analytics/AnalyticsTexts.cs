/*
 * Turns weapons, enemy skins, difficulties and level kinds into the strings that the records
 * carry. Values are read from the settings and configs at the moment of the call and nothing is
 * kept, so two records of one level can differ. LevelReport, FailTexts and LogAnalytics draw on
 * it.
 */
using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Analytics;

/// <summary>The words in which analytics records describe the game.</summary>
internal static class AnalyticsTexts
{
    private const string Unknown = "unknown";

    public static string GunName => DescribeGun(gun => gun.Name);

    public static string GunType => DescribeGun(gun => gun.GunType.ToString());

    public static string EnemySkin
    {
        get
        {
            // The first non-empty skin wins: the player's own choice, the bonus level's, the
            // world's, then the remote default. A choice equal to DefaultSkin counts as none.
            if (Data.Preferences.EnemyCustomSkin is { Length: > 0 } custom and not WorldsSettings.DefaultSkin)
                return custom;
            if (GlobalSettings.BonusLevelTerroristSkin is { Length: > 0 } bonus)
                return bonus;

            return GlobalSettings.Worlds.TryGetWorldEnemySkin() is { Length: > 0 } ofWorld ? ofWorld : RemoteConfigWrapper.DefaultEnemySkin;
        }
    }

    public static string Difficulty(GlobalSettings.GameDifficulty difficulty)
    {
        // Cover mode has a difficulty of its own, so the argument is ignored there.
        if (Data.LevelState.Mode == GameMode.Cover)
            return $"{CoverDifficultyData.CurrentDifficulty}";

        return Enum.IsDefined(difficulty) ? LowerCase(difficulty) : Unknown;
    }

    /// <summary>
    /// An accepted bonus level outranks the level's configured type, so its arm must stay first.
    /// </summary>
    public static string TypeOfLevel(int level) => LevelConfigWrapper.Instance.GetLevelType(level) switch
    {
        _ when BonusLevelsConfigWrapper.AcceptedBonusLevel is not null => "bonus",
        LevelType.Simple => "regular",
        LevelType.Hostage => "hostage",
        LevelType.Boss => "boss",
        LevelType.Hard => "hard",
        LevelType.CoverMode => "cover",
        LevelType.DestroyBossMode => "destroy_boss",
        _ => Unknown,
    };

    public static string LowerCase(Enum value) => value.ToString().ToLowerInvariant();

    /// <summary>NoEnergyAds gives "no_energy_ads", and Chest_Ad1 gives "chest__ad1".</summary>
    public static string UnderscoreCase(Enum value) =>
        string.Concat(value.ToString().Select((letter, index) => index > 0 && char.IsUpper(letter) ? $"_{letter}" : $"{letter}"))
            .ToLowerInvariant();

    /// <summary>
    /// While a booster weapon is set, it is described instead of the current one, with "try_" in
    /// front.
    /// </summary>
    private static string DescribeGun(Func<Weapon, string> describe) => GlobalSettings.BoosterWeaponId == GlobalSettings.NoBoosterWeapon
        ? describe(GlobalSettings.GetCurrentWeaponSkinInfo())
        : "try_" + describe(GlobalSettings.GetWeaponSkinInfo(GlobalSettings.BoosterWeaponId));
}
