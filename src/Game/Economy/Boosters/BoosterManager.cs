using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using static Vantors.Game.Economy.ShieldsAgent;

namespace Vantors.Game.Economy.Boosters;

/// <summary>Decides which booster is offered before a level, and grants and takes boosters.</summary>
public sealed class BoosterManager
{
    public IReadOnlyList<BoosterDescription> Descriptions { get; } =
    [
        Asset.Require<ShieldBoosterDescription>(ShieldBoosterDescription.Key),
        Asset.Require<WeaponBoosterDescription>(WeaponBoosterDescription.Key),
    ];

    /// <summary>What to offer before this level, if anything. A gun goes first, and puts a shield offer off to the next level.</summary>
    public BoosterDescription? CurrentBoosterOffer
    {
        get
        {
            var isShieldDue = IsShieldBoosterLevel();
            if (!IsWeaponBoosterLevel(LevelsPlayed))
                return isShieldDue ? GetDescription(BoosterType.Shield) : null;

            if (isShieldDue)
                Var.ShieldBoosterLevel = Var.CurrentLevel + 1;
            return GetDescription(BoosterType.Weapon);
        }
    }

    /// <summary>The offers keep their rhythm across the levels of live events.</summary>
    public static int LevelsPlayed => Var.CurrentLevel + Var.TotalEventLevelsWon;

    public static int GetBoosterUnlockLevel(BoosterType type) =>
        type == BoosterType.Weapon ? RemoteConfigWrapper.WeaponboosterStartLevel : RemoteConfigWrapper.ShieldStartLevel;

    public static bool TryGetTypeFromString(string text, out BoosterType result)
    {
        result = text == "weapon" ? BoosterType.Weapon : BoosterType.Shield;
        return text is "weapon" or "shield";
    }

    public static bool IsWeaponBoosterLevel(int level)
    {
        if (level < GetBoosterUnlockLevel(BoosterType.Weapon) || GlobalSettings.BoosterWeaponId != GlobalSettings.NoBoosterWeapon)
            return false;
        if (GlobalSettings.GetBoosterWeaponSkinInfoByLevel(level) is not { } gun || GlobalSettings.IsWeaponSkinOpen(gun.Id))
            return false;
        if (GlobalSettings.IsWeaponBoosterLevel(level))
            return true;
        if (GlobalSettings.GetCurrentGunOfSequence(level) is null || !IsTryGunDue(level))
            return false;

        // Nobody wants another gun right after buying one, nor rockets among hostages.
        var isBadMoment = level == GlobalSettings.PlayerBoughtGunLastLevel + 1
            || (gun.GunType == GunType.Rocket && LevelConfigWrapper.Instance.GetLevelType(level) == LevelType.Hostage);
        if (isBadMoment)
            GlobalSettings.GunBoosterLevelDelayed = level + 1;
        return !isBadMoment;
    }

    public BoosterDescription GetDescription(BoosterType type) => Descriptions.First(description => description.Type == type);

    /// <summary>A player without shields is offered one every few levels, and after every few losses in a row.</summary>
    public bool IsShieldBoosterLevel()
    {
        if (Var.CurrentLevel < GetBoosterUnlockLevel(BoosterType.Shield) || ShieldsAgent.GetRealShieldCount() > 0)
            return false;

        var losses = Var.GetGameoversInARowCount();
        return (losses > 0 && IsMultiple(losses, RemoteConfigWrapper.ShieldLosePeriod))
            || IsMultiple(LevelsPlayed - Var.ShieldBoosterLevel, RemoteConfigWrapper.ShieldPeriod);
    }

    /// <summary>Grants a booster; with <paramref name="isRemove"/> it takes the place of one that is held.</summary>
    public void AddBooster(BoosterType boosterType, bool isRemove)
    {
        if (isRemove)
            RemoveBooster(boosterType);

        if (boosterType == BoosterType.Shield)
        {
            ShieldsAgent.ChangeRealShieldsCount(1, SieldsChangeSource.ShieldOffer, silent: true);
            return;
        }

        var gun = GlobalSettings.GetBoosterWeaponSkinInfoByLevel(LevelsPlayed);
        GlobalSettings.BoosterWeaponId = gun?.Id ?? GlobalSettings.NoBoosterWeapon;
        if (gun is null)
            LogAnalytics.ReportError("BoosterManager.AddBooster", $"level:{LevelsPlayed}");
    }

    public void RemoveBooster(BoosterType boosterType)
    {
        if (boosterType == BoosterType.Shield)
        {
            ShieldsAgent.ChangeRealShieldsCount(-1, SieldsChangeSource.Game);
            LogAnalytics.ShieldLost();
            return;
        }

        GlobalSettings.BoosterWeaponId = GlobalSettings.NoBoosterWeapon;
        if (Data.SceneLinks.IsLinked)
            Data.SceneLinks.Player.UpdateGunPose();
    }

    private static bool IsTryGunDue(int level) => level == GlobalSettings.GunBoosterLevelDelayed
        || (level >= RemoteConfigWrapper.TryGunMinLevel
            && IsMultiple(level - RemoteConfigWrapper.TryGunMinLevel, RemoteConfigWrapper.TryGunPeriod));

    private static bool IsMultiple(int value, int period) => period == 0 ? value == 0 : value % period == 0;
}
