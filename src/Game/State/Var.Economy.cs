/*
 * Keeps the player's currencies, owned and skipped outfits, owed rewards and offer state in the
 * saved store through the shared group Saved. Nothing is cached here, so a read fetches the stored
 * value and a compound step such as Coins += 5 is a read followed by a write. A property that
 * passes no key is stored under its own name, while the methods pass a key constant that reader
 * and writer share. Id lists are stored as numbers joined by commas and parsed again on each read.
 * Writes end with a flush only for the chest room visits and the lucky chest levels.
 */
using Vantors.Engine.Storage;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Rewards;

namespace Vantors.Game.State;

// Wallets, skins and offers. A skin id of -1 means none, and timestamps are seconds since 1970 in UTC.
public static partial class Var
{
    public const int ChestKeysLimit = 3;

    /// <summary>
    /// The list methods have to pass these keys: left out, the key would be the calling method's
    /// name, and GetOwnedWeapons and SetOwnedWeapon would use two different values. The spelling,
    /// with its mixed capitals, is part of what is saved.
    /// </summary>
    private const string LuckyChestsKey = "luckyChestConsumedLevels";
    private const string OwnedWeaponsKey = "ownedWeapons";
    private const string OwnedIapWeaponsKey = "OwnedIapWeapons";
    private const string OwnedCharactersKey = "ownedCharacters";
    private const string SkipCharactersKey = "skipCharacters";
    private const string OwnedHelicoptersKey = "ownedHelicopters";
    private const string SkipHelicoptersKey = "SkipHelicopters";
    private const string OfferShowCountPrefix = "offer_show_count_";

    /// <summary>
    /// A negative total is stored as it is but reads as 0: 5 coins less 8 stores -3, and a later
    /// gain of 10 starts from 0 and gives 10.
    /// </summary>
    public static int Coins { get => Saved.Amount("coins"); set => Saved.Set(value, "coins"); }
    /// <summary>
    /// Clamps on writing as well as on reading, so spending 8 of 5 gears stores 0.
    /// </summary>
    public static int Gears { get => Saved.Amount(); set => Saved.Set(Math.Max(0, value)); }
    public static int EnergyCount { get => Saved.Amount(); set => Saved.Set(Math.Max(0, value)); }
    public static int ShieldBoosterCount { get => Saved.Amount("shield_booster_count"); set => Saved.Set(value, "shield_booster_count"); }

    /// <summary>The level, in <see cref="LevelsPlayed"/>, on which the next shield offer is due.</summary>
    public static int ShieldBoosterLevel { get => Saved.Int(RemoteConfigWrapper.ShieldStartLevel); set => Saved.Set(value); }

    public static bool ShieldBoosterOfferShown { get => Saved.Bool(OnWhen.Positive); set => Saved.Set(value); }

    /// <summary>What the last won level has yet to pay.</summary>
    public static int OwedCoins { get => Saved.Amount(); set => Saved.Set(value); }

    public static int OwedGears { get => Saved.Amount(); set => Saved.Set(value); }

    public static bool OwesProgressStep { get => Saved.Bool(); set => Saved.Set(value); }

    /// <summary>The rows whose free chest the player has not had.</summary>
    public static IReadOnlyList<ChestRow> OwedChests
    {
        // Numbers that match no ChestRow are dropped, so a cast never yields an undefined row. The
        // rows are saved by number, which means renumbering the enum would change what players are
        // owed.
        get => [.. Saved.Ints().Select(row => (ChestRow)row).Where(Enum.IsDefined)];
        set => Saved.SetList(value.Select(row => (int)row));
    }

    public static int ChestKeys { get => Saved.Amount("chestKeys"); set => Saved.Set(value, "chestKeys"); }

    public static int ChestRoomVisitsCount
    {
        get => Saved.Int(0, "chest_room_visits_count");
        set
        {
            Saved.Set(value, "chest_room_visits_count");
            SavedValues.Flush();
        }
    }

    public static int WeaponsBoughtCount { get => Saved.Int(0, "weaponsBoughtCount"); set => Saved.Set(value, "weaponsBoughtCount"); }
    /// <summary>
    /// Stored apart from the id list: SetOwnedWeapon and ReplaceOwnedWeapons leave this count as it
    /// is.
    /// </summary>
    public static int OwnedWeaponsCount { get => Saved.Int(0, "ownedWeaponsCount"); set => Saved.Set(value, "ownedWeaponsCount"); }

    public static int WeaponSkinInfoId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int CharacterHeadSkinInfoId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int CharacterBodySkinInfoId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int CharacterLegsSkinInfoId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int HelicopterSkinInfoId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int HelicopterRewardProgress { get => Saved.Int(); set => Saved.Set(value); }

    /// <summary>-1 until the win screen has worked it out from the owned and skipped outfits.</summary>
    public static int SkippedHelicopterProgress { get => Saved.Int(-1); set => Saved.Set(value); }

    public static int StarterPackInitTimestamp { get => Saved.Int(-1); set => Saved.Set(value); }
    public static int StarterPackGunId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static bool StarterPackPurchased { get => Saved.Bool(OnWhen.Positive); set => Saved.Set(value); }
    /// <summary>
    /// With nothing stored, this reads as the state numbered 1, not as the enum's zero value. The
    /// cast is unchecked, so the numbers of LastChanceState must stay as they are.
    /// </summary>
    public static LastChanceState StarterPackLastChanceState { get => (LastChanceState)Saved.Int(1); set => Saved.Set((int)value); }

    public static int GunOfferGunId { get => Saved.Int(-1); set => Saved.Set(value); }
    public static LastChanceState GunOfferLastChanceState { get => (LastChanceState)Saved.Int(1); set => Saved.Set((int)value); }
    public static int GunOfferInitTimestamp { get => Saved.Int(-1); set => Saved.Set(value); }

    /// <summary>
    /// Unlike the other offer timestamps, this one reads 0 and not -1 while nothing is stored.
    /// </summary>
    public static int GearsOfferStartedTimestamp { get => Saved.Int(); set => Saved.Set(value); }
    public static bool GearsOfferUnlocked { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }
    public static bool CanShowGearsHeader { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }
    public static int NotEnoughGearsPopupShowsCount { get => Saved.Int(); set => Saved.Set(value); }

    /// <summary>The levels whose lucky chest was used, joined by commas.</summary>
    public static string GetLuckyChestConsumedLevels() => Saved.Text(key: LuckyChestsKey);

    public static void ConsumeLuckyChestLevel(int level)
    {
        // Appends without looking for the level first, so using level 7 twice gives "7,7".
        Saved.Append(level, LuckyChestsKey);
        SavedValues.Flush();
    }

    /// <summary>Null until the first weapon is owned.</summary>
    public static int[]? GetOwnedWeapons() => NullIfEmpty(Saved.Ints(key: OwnedWeaponsKey));

    /// <summary>
    /// An id already in the list changes nothing: with "4,9" stored, 9 leaves it alone and 12 makes
    /// it "4,9,12".
    /// </summary>
    public static void SetOwnedWeapon(int id) => Saved.AppendIfAbsent(id, OwnedWeaponsKey);

    /// <summary>
    /// Overwrites the whole list. An empty sequence leaves no ids, and GetOwnedWeapons then returns
    /// null again.
    /// </summary>
    public static void ReplaceOwnedWeapons(IEnumerable<int> ids) => Saved.SetList(ids, OwnedWeaponsKey);

    /// <summary>
    /// Returns an empty array, not null, when nothing is owned.
    /// </summary>
    public static int[] GetOwnedIapWeapons() => Saved.Ints(key: OwnedIapWeaponsKey);

    public static void AddOwnedIapWeapon(int id) => Saved.AppendIfAbsent(id, OwnedIapWeaponsKey);

    /// <summary>Null until the first outfit part is owned.</summary>
    public static int[]? GetOwnedCharacters() => NullIfEmpty(Saved.Ints(key: OwnedCharactersKey));

    public static void SetOwnedCharacter(int id) => Saved.AppendIfAbsent(id, OwnedCharactersKey);

    public static void ReplaceOwnedCharacters(IEnumerable<int> ids) => Saved.SetList(ids, OwnedCharactersKey);

    public static int[] GetSkipCharacters() => Saved.Ints(key: SkipCharactersKey);

    /// <summary>
    /// May store the same id more than once, which RemoveSkipCharacter allows for by removing each
    /// copy.
    /// </summary>
    public static void SetSkipCharacter(int id) => Saved.Append(id, SkipCharactersKey);

    /// <summary>
    /// Compares whole pieces between the commas, so removing 1 from "1,11,1" leaves "11".
    /// </summary>
    public static void RemoveSkipCharacter(int id) => Saved.RemoveAll(id, SkipCharactersKey);

    public static int[] GetOwnedHelicopters() => Saved.Ints(key: OwnedHelicoptersKey);

    public static void SetOwnedHelicopters(int id) => Saved.AppendIfAbsent(id, OwnedHelicoptersKey);

    public static void ReplaceOwnedHelicopters(IEnumerable<int> ids) => Saved.SetList(ids, OwnedHelicoptersKey);

    public static int[] GetSkipHelicopters() => Saved.Ints(key: SkipHelicoptersKey);

    public static void SetSkipHelicopter(int id) => Saved.Append(id, SkipHelicoptersKey);

    public static void RemoveSkipHelicopter(int id) => Saved.RemoveAll(id, SkipHelicoptersKey);

    public static int GetOfferShowCount(string offerId) => Saved.Int(0, OfferShowCountPrefix + offerId);

    /// <summary>
    /// Reads and writes under the same composed key, so each offer id has its own count: the id
    /// "gun" uses "offer_show_count_gun" and goes from 0 to 1 on the first call.
    /// </summary>
    public static void IncreaseOfferShowCount(string offerId) => Saved.Set(GetOfferShowCount(offerId) + 1, OfferShowCountPrefix + offerId);

    private static int[]? NullIfEmpty(int[] ids) => ids.Length == 0 ? null : ids;
}
