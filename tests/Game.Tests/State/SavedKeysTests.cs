/*
 * Guards the format of saved games by walking tables of property names through reflection. For
 * each entry, Check clears the store, compares the default, writes the property back to see which
 * key appears, and hands over to CheckReading, which plants raw values under that key and reads
 * them through the property. AsText brings numbers, switches, enums and lists into the one text
 * form the tables use. A property is checked only if a table lists it, so a new saved value needs
 * an entry here.
 */
using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;
using Vantors.Engine.Storage;
using Vantors.Game.State;

namespace Vantors.Game.Tests.State;

/// <summary>
/// Pins what players have on their disks, since renaming a property would rename its key. An entry reads Property[=key][:default][test].
/// No default means zero or empty, and "?" one that is not fixed; a switch is on at 1, with "+" above 0, with "!" at anything but 0.
/// </summary>
public sealed class SavedKeysTests : GameTest
{
    /// <summary>
    /// These are static properties of Var, stored without a prefix. "CurrentLevel=level:1" says
    /// that CurrentLevel is kept under "level" and reads 1 when nothing is saved; without "=" the
    /// key is the property's own name, letter case included.
    /// </summary>
    private const string VarKeys = """
        CurrentLevel=level:1 LevelAttempt:1 StartFromChunk:1 RegenerateStageStructureOnLevel:1 StageStructure CoverStageStructure
        CottageRandomLevel:-1 CurrentCoverLevel:1 CurrentBonusLevel CurrentBonusLevelSkipped! LastBonusLevelChoiceLevel
        BonusLevelRotationIndex BonusLevelStage WinStreak=winStreak LoseStreak=loseStreak ShieldLoseStreak
        LevelRewardProgress=level_reward_progress GameDifficultyValue=difficulty_speed:? EventGameDifficultyValue:?
        BombTutorialShown=bombTutorialShown+ IsRestarted! IsRevived! RestartHostageFloor:-1 RestartHostageIndex:-1 RestartRandomSequence
        LastBossHealth HealthListSaved CurrentCoverCheckpoint CurrentCoverCheckpointChunk CameraPathTime CurrentHostageWaypointIndex
        KillsOnCheckpoint StrongKillsOnCheckpoint BigKillsOnCheckpoint RunningSecondaryHostagesOnCheckpoint Coins=coins Gears EnergyCount
        ShieldBoosterCount=shield_booster_count ShieldBoosterLevel:? ShieldBoosterOfferShown+ ChestKeys=chestKeys
        OwedCoins OwedGears OwesProgressStep OwedChests
        ChestRoomVisitsCount=chest_room_visits_count
        WeaponsBoughtCount=weaponsBoughtCount OwnedWeaponsCount=ownedWeaponsCount WeaponSkinInfoId:-1 CharacterHeadSkinInfoId:-1
        CharacterBodySkinInfoId:-1 CharacterLegsSkinInfoId:-1 HelicopterSkinInfoId:-1 HelicopterRewardProgress
        SkippedHelicopterProgress:-1 StarterPackInitTimestamp:-1 StarterPackGunId:-1 StarterPackPurchased+ StarterPackLastChanceState:1
        GunOfferGunId:-1 GunOfferLastChanceState:1 GunOfferInitTimestamp:-1 GearsOfferStartedTimestamp GearsOfferUnlocked!
        CanShowGearsHeader! NotEnoughGearsPopupShowsCount SoundEnabled=soundEnabled:1 MusicEnabled=musicEnabled:1
        HapticEnabled=hapticEnabled:1 BloodEnabled=bloodEnabled:? PerformanceConfig:-1 PerformanceCheckCounter PerformanceCheckVersion
        PerformanceLockLow TargetFps:30 DebugKillCamera:1 DebugLanguage:42 RunningEventId:NO_EVENT_RUNNING
        LastStartedEventId:NO_EVENT_RUNNING LastStartedEventFinishTime EventNumber EventStartType:not_set EventInitialLeftTimeMinutes
        EventLoggingStep EventRewardedWatched EventInapps EventScreenShown! EventWaveStarted! EventWaveRewardsGot=EventWaveRewardGot
        TotalEventLevelsWon EventWinStreak EventLoseStreak EventPathIndex EventMiddleRandomIndex EventRoofRandomIndex EventRandomSeed:?
        LastEventPatterns CurrentEventSkinRewards:-1,-1,-1 InitialEventSkinRewards:-1,-1,-1 EventRewardsIndex
        NeonCityEventLevelOld=NeonCityEventLevel NeonCityEventWinAnimationPlayed! MainListLength
        """;

    /// <summary>
    /// Read from the Data.Preferences instance, and like the table above without a prefix.
    /// </summary>
    private const string PlayerKeys = """
        HostageCustomSkin HostageCustomSkinAdditionalInfo SecondaryHostageCustomSkin SecondaryHostageCustomSkinAdditionalInfo
        EnemyCustomSkin EnemyCustomSkinAdditionalInfo HeroicCustomSkin HeroicCustomSkinAdditionalInfo BossCustomSkin
        BossCustomSkinAdditionalInfo DebugCoverLevelIndex:-1 DebugBossLevelIndex:-1 DebugBossBloodColor DebugForceWorldId
        DebugDisableSpawners DebugMotionCameras DebugPreventDifficultyChange DebugUseBossStartDolly DebugBossModeStartDolly
        DebugUseBossStartHealth DebugBossModeStartHealth DebugSaveCoverLevelIndex DebugSaveBossLevelIndex DebugSaveBossBloodColor
        DebugSaveForceWorldId DebugSaveHostageCustomSkin DebugSaveEnemyCustomSkin DebugSaveDisableSpawners DebugSaveMotionCameras
        DebugSavePreventDifficultyChange DebugSaveHeroicCustomSkin DebugSaveBossCustomSkin
        RequestNotificationSendLogged=RequestNotificationSend FreeShieldsObtained GunOfferExtendedSlotIndex
        GunOfferExtendedSlotNeedUpdate GunOfferExtendedCharacterIndex GunOfferExtendedHelicopterIndex
        """;

    /// <summary>
    /// The prefix handed to Check goes before each name, so CurrentWave is stored as
    /// "EventPlayerPreferences.CurrentWave".
    /// </summary>
    private const string EventKeys = """
        CurrentWave CurrentLevelInWave CurrentLevelAnimationShown OverrideEventId IsNeedOverrideEvent ServerOverrideId
        EventIdAheadOfClock
        """;

    private const string BossEventKeys = """
        StartLevelIndex StartCountWinLevels StartCountEventWinLevels LastMenuProgress ChestSequenceIndex IsOfferShown IsCompleted
        IsAttacked LastStatus
        """;

    /// <summary>
    /// A key after "=" is taken whole and gets no prefix: DebugEnableMode lives under plain
    /// "DebugDestroyBossMode", while DebugSkin lives under
    /// "DestroyBossPlayerPreferences.DebugSkin".
    /// </summary>
    private const string DestroyBossKeys = """
        DebugEnableMode=DebugDestroyBossMode DebugSaveEnableMode=DebugSaveDestroyBossMode DebugLevelIndex=DebugDestroyBossLevelIndex:-1
        DebugSaveLevelIndex=DebugSaveDestroyBossLevelIndex DebugSkin DebugSaveSkin LastRandomLevelIndex:-1 CheckPointBossPosition
        CheckPointBossHealth:1
        """;

    [Fact]
    public void Every_value_keeps_its_key_default_and_read_test()
    {
        Check(null, VarKeys);
        Check(Data.Preferences, PlayerKeys);
        Check(Data.Preferences.Events, EventKeys, "EventPlayerPreferences.");
        Check(Data.Preferences.BossEvent, BossEventKeys, "BossEventPlayerPreferences.");
        Check(Data.Preferences.DestroyBoss, DestroyBossKeys, "DestroyBossPlayerPreferences.");
        Check(Data.Preferences.Debug, "EventTimeOffset", "DebugPlayerPreferences.");
    }

    /// <summary>
    /// A null owner stands for Var, whose properties are static and need no instance.
    /// </summary>
    private static void Check(object? owner, string table, string prefix = "")
    {
        // A default runs up to the next white space, "+" or "!", which keeps "-1,-1,-1" in one
        // piece and leaves the test sign to its own group.
        foreach (Match entry in Regex.Matches(table, @"(?<name>\w+)(=(?<key>\w+))?(:(?<default>[^\s+!]+))?(?<test>[+!])?"))
        {
            // A name in a table that matches no public property yields null here and ends the test
            // with an exception.
            var property = (owner?.GetType() ?? typeof(Var)).GetProperty(entry.Groups["name"].Value)!;
            var key = entry.Groups["key"].Success ? entry.Groups["key"].Value : prefix + property.Name;
            // The store must be empty for each entry, both to let the default show and to leave
            // the key written below as the only one.
            SavedValues.DeleteAll();
            // An entry without a default has an empty group, which equals what AsText makes of
            // zero, false, null or an empty list. The key stands on both sides of the comparison
            // only so that a failure names it.
            if (entry.Groups["default"].Value is var expected and not "?")
                Assert.Equal((key, expected), (key, AsText(property.GetValue(owner))));

            // Writing back the value just read must still create the key. A setter that skipped
            // unchanged values would leave the store empty and fail the next line.
            property.SetValue(owner, property.GetValue(owner));
            Assert.Equal([key], SavedValues.Keys);
            CheckReading(owner, property, key, entry.Groups["test"].Value);
        }
    }

    /// <summary>
    /// Reads stored values the way an existing save would present them, without going through the
    /// property's setter.
    /// </summary>
    private static void CheckReading(object? owner, PropertyInfo property, string key, string test)
    {
        if (property.PropertyType == typeof(bool))
        {
            // 1 is on for every switch. 2 tells a plain switch, which is off there, from "+" and
            // "!", and -1 is on for "!" only. A "+" entry thus expects true, true, false.
            Assert.Equal((key, true, test != "", test == "!"), (key, IsOnAt(1), IsOnAt(2), IsOnAt(-1)));
            return;
        }

        // The floats are speeds among other things, and the lists level types: each sample must make sense as such.
        var sample = property.PropertyType == typeof(float) ? 33 : 3;
        // The storage call has to match the property's type: floats as floats, other value types
        // such as enums as integers, and strings and lists as text, where "3" is a list of one
        // item.
        if (property.PropertyType == typeof(float))
            SavedValues.SetFloat(key, sample);
        else if (property.PropertyType.IsValueType)
            SavedValues.SetInt(key, sample);
        else
            SavedValues.SetString(key, $"{sample}");
        Assert.Equal((key, $"{sample}"), (key, AsText(property.GetValue(owner))));

        bool IsOnAt(int stored)
        {
            SavedValues.SetInt(key, stored);
            return (bool)property.GetValue(owner)!;
        }
    }

    /// <summary>
    /// Strings are matched first because a string is itself an IEnumerable and would come out as
    /// its letters joined by commas. Zero becomes empty text, and true becomes "1".
    /// </summary>
    private static string AsText(object? value) => value switch
    {
        string text => text,
        IEnumerable items => string.Join(',', items.Cast<object>().Select(AsText)),
        _ => Convert.ToSingle(value) is var number and not 0 ? $"{number}" : "",
    };
}
