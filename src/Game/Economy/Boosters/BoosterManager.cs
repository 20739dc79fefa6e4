using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using static Vantors.Game.Economy.ShieldsAgent;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Economy.Boosters;

/// <summary>Decides which booster is offered before a level, and grants and takes boosters.</summary>
public sealed class BoosterManager
{
    private bool _isShieldOffered;

    public IReadOnlyList<BoosterDescription> Descriptions { get; } =
    [
        Asset.Require<ShieldBoosterDescription>(ShieldBoosterDescription.Key),
        Asset.Require<WeaponBoosterDescription>(WeaponBoosterDescription.Key),
    ];

    /// <summary>
    /// What to offer before this level, if anything. A shield offer makes way for that of a gun, and for the first try at a new wave, to
    /// which the player has just come from the last wave's prizes: then it waits for the next level.
    /// </summary>
    public BoosterDescription? CurrentBoosterOffer
    {
        get
        {
            var isGunDue = IsWeaponBoosterLevel();
            if (!IsShieldBoosterLevel())
                return isGunDue ? GetDescription(BoosterType.Weapon) : null;
            if (!isGunDue && !IsNewWave)
                return GetDescription(BoosterType.Shield);

            Var.ShieldBoosterLevel = Var.LevelsPlayed + 1;
            return isGunDue ? GetDescription(BoosterType.Weapon) : null;
        }
    }

    /// <summary>The gun that can be tried before this level: the one that is listed for it, else the next in turn.</summary>
    public static Weapon? GunToTry => IsListed
        ? GlobalSettings.GetBoosterWeaponSkinInfoByLevel(Var.CurrentLevel)
        : GlobalSettings.GetCurrentGunOfSequence(Var.LevelsPlayed);

    /// <summary>The gun that an offer shows and lends: the one to try, unless a developer has picked another.</summary>
    public static Weapon? OfferedGun => GlobalSettings.DebugTryGun ?? GunToTry;

    private static bool IsNewWave =>
        Var.IsEventPlayActive && EventUtils.GetCurrentLevelInWave() == 1 && Var.GetGameoversInARowCount() == 0;

    /// <summary>The list of guns is one of levels in the main list, whatever is won between them.</summary>
    private static bool IsListed => !EventPlay.IsEventLevel && GlobalSettings.IsWeaponBoosterLevel(Var.CurrentLevel);

    public static int GetBoosterUnlockLevel(BoosterType type) =>
        type == BoosterType.Weapon ? RemoteConfigWrapper.WeaponboosterStartLevel : RemoteConfigWrapper.ShieldStartLevel;

    public static bool TryGetTypeFromString(string text, out BoosterType result)
    {
        result = text == "weapon" ? BoosterType.Weapon : BoosterType.Shield;
        return text is "weapon" or "shield";
    }

    public static bool IsWeaponBoosterLevel()
    {
        var played = Var.LevelsPlayed;
        if (played < GetBoosterUnlockLevel(BoosterType.Weapon) || GlobalSettings.BoosterWeaponId != GlobalSettings.NoBoosterWeapon)
            return false;
        if (GunToTry is not { } gun || GlobalSettings.IsWeaponSkinOpen(gun.Id))
            return false;
        if (!IsListed && !IsTryGunDue(played))
            return false;

        // A bonus level brings its own gun, which would replace the lent one.
        var isBadMoment = BonusLevelsConfigWrapper.IsBonusUnanswered || BonusLevelsConfigWrapper.AcceptedBonusLevel is not null
            || (!IsListed && IsUnwelcome(gun));
        if (isBadMoment)
            GlobalSettings.GunBoosterLevelDelayed = played + 1;
        return !isBadMoment;
    }

    public BoosterDescription GetDescription(BoosterType type) => Descriptions.First(description => description.Type == type);

    /// <summary>A player without shields is offered one every few levels, and after every few losses in a row.</summary>
    public bool IsShieldBoosterLevel()
    {
        if (_isShieldOffered || ShieldsAgent.GetRealShieldCount() > 0 || Var.CurrentLevel < GetBoosterUnlockLevel(BoosterType.Shield))
            return false;

        var losses = Var.GetGameoversInARowCount();
        var levelsLate = Var.LevelsPlayed - Var.ShieldBoosterLevel;
        return (losses > 0 && IsMultiple(losses, RemoteConfigWrapper.ShieldLosePeriod))
            || (levelsLate >= 0 && IsMultiple(levelsLate, RemoteConfigWrapper.ShieldPeriod));
    }

    /// <summary>Whatever the player's answer is, this start of the level brings no second offer, and the next is a period away.</summary>
    public void NoteShieldOffer()
    {
        _isShieldOffered = true;
        Var.ShieldBoosterOfferShown = true;
        Var.ShieldBoosterLevel = Var.LevelsPlayed + RemoteConfigWrapper.ShieldPeriod;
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

        var gun = OfferedGun;
        GlobalSettings.BoosterWeaponId = gun?.Id ?? GlobalSettings.NoBoosterWeapon;
        if (gun is null)
            LogAnalytics.ReportError("BoosterManager.AddBooster", $"level:{Var.LevelsPlayed}");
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
        if (Data.SceneLinks.HasPlayer)
            Data.SceneLinks.Player.UpdateGunPose();
    }

    /// <summary>Nobody wants another gun right after buying one, nor rockets among hostages.</summary>
    private static bool IsUnwelcome(Weapon gun) => Var.LevelsPlayed == GlobalSettings.PlayerBoughtGunLastLevel + 1
        || (gun.GunType == GunType.Rocket && LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel) == LevelType.Hostage);

    private static bool IsTryGunDue(int level) => level == GlobalSettings.GunBoosterLevelDelayed
        || (level >= RemoteConfigWrapper.TryGunMinLevel
            && IsMultiple(level - RemoteConfigWrapper.TryGunMinLevel, RemoteConfigWrapper.TryGunPeriod));

    private static bool IsMultiple(int value, int period) => period == 0 ? value == 0 : value % period == 0;
}
