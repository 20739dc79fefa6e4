/*
 * Turns a product id from the store into its reward by finding the family that lists the id and
 * running that family's grant or restore action. A new purchase is granted at once. A restored one
 * first joins a queue kept in Run.State, and TryRestore works through that queue, leaving gun
 * products there while the player owns no weapon. TryRestore must therefore be called again once a
 * first gun is owned, or those entries stay waiting.
 */
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using static Vantors.Game.Config.RemoteConfigWrapper;
using static Vantors.Game.Economy.EnergyAgent;
using static Vantors.Game.Economy.GearsAgent;
using static Vantors.Game.Economy.MoneyAgent;
using static Vantors.Game.Economy.ShieldsAgent;

namespace Vantors.Game.Economy.Purchases;

/// <summary>Grants what the store reports as bought, and restores each earlier purchase once per run.</summary>
public static class PurchaseRewardLogic
{
    private const string RestoreScreen = "restore";

    /// <summary>
    /// Searched from the top, and the first family that holds the id wins. The amounts stand inside
    /// lambdas, so they are read when a reward is given and not when this table is built.
    /// </summary>
    private static readonly Family[] Families =
    [
        MoneyFamily("small money pack", IsSmallMoneyPack, () => PurchasesMoneySmallAmount),
        MoneyFamily("big money pack", IsBigMoneyPack, () => PurchasesMoneyBigAmount),
        MoneyFamily("huge money pack", IsHugeMoneyPack, () => PurchasesMoneyHugeAmount),
        new("energy pack", IsEnergyPack, _ => HandleEnergyPack(EventPayedEnergyCount), _ => RestoreEnergyPack(EventPayedEnergyCount)),
        new("starterpack", IsStarterpack, _ => HandleStarterpack(), _ => RestoreStarterpack(), HoldsGun: true),
        new("shields", IsShields, _ => HandleShields(ShieldsPayedCount), _ => RestoreShields(ShieldsPayedCount)),
        new("gears", IsGears, _ => HandleGears(GearsOfferCount), _ => RestoreGears(GearsOfferCount)),
        new("weapon", IsWeapon, HandleWeaponPurchase, HandleWeaponRestore, HoldsGun: true),
    ];

    private static Restores Queue => Run.State<Restores>();

    /// <summary>The store's callback. Any purchase also ends the advertising between levels.</summary>
    public static void ProcessPurchase(string id, string transactionId, bool restore)
    {
        Log.Info($"IAP PurchaseRewardLogic ProcessPurchase {id} {restore}");
        if (!Orvane.isPremium)
            Orvane.enablePremium();

        if (!restore)
        {
            // An id that no family lists grants nothing here.
            FamilyOf(id)?.Grant(id);
            return;
        }

        // Queued even when it could be granted now, so that new and waiting purchases go through
        // the same checks in TryRestore.
        Queue.AwaitingRestore.Add(new AwaitingPurchase(id, transactionId));
        TryRestore();
    }

    /// <summary>Grants what can be granted of the restored purchases. Guns wait until the player has the first one.</summary>
    public static void TryRestore()
    {
        Log.Info($"Trying to restore {Queue.AwaitingRestore.Count} purchases");
        // Loops over a copy, because the body removes entries from the list and changing a list
        // during its own foreach throws.
        foreach (var purchase in Queue.AwaitingRestore.ToArray())
        {
            // Matches on id and transaction together. If the store reports the same pair twice,
            // the second is only logged, while the same id under another transaction is restored
            // as well.
            if (Queue.Restored.Contains(purchase))
            {
                Log.Info($"Item {purchase.PurchaseId} {purchase.PurchaseTransactionNumber} is already restored");
            }
            else if (FamilyOf(purchase.PurchaseId) is { } family && (!family.HoldsGun || Var.GetOwnedWeapons() is { Length: > 0 }))
            {
                Log.Info($"Restore {family.Name}");
                // The purchase leaves the queue and is marked before its reward is given, so a
                // TryRestore reached from within the grant would not give it twice.
                Queue.AwaitingRestore.Remove(purchase);
                Queue.Restored.Add(purchase);
                family.Restore(purchase.PurchaseId);
            }
        }
    }

    public static bool IsSmallMoneyPack(string id) => Lists(PurchaseConstants.MoneySmallPack, id);

    public static bool IsBigMoneyPack(string id) => Lists(PurchaseConstants.MoneyBigPack, id);

    public static bool IsHugeMoneyPack(string id) => Lists(PurchaseConstants.MoneyHugePack, id);

    public static bool IsEnergyPack(string id) => Lists(PurchaseConstants.EnergyPack, id);

    public static bool IsStarterpack(string id) => Lists(PurchaseConstants.Starterpack, id);

    public static bool IsShields(string id) => Lists(PurchaseConstants.Shields, id);

    public static bool IsGears(string id) => Lists(PurchaseConstants.Gears, id);

    public static bool IsWeapon(string id) => Lists(PurchaseConstants.Weapons, id);

    private static bool Lists(ProductDefinition[] products, string id) => Array.Exists(products, product => product.Id == id);

    private static Family? FamilyOf(string id) => Array.Find(Families, family => family.Holds(id));

    /// <summary>
    /// Takes a function and not a number, so that each grant or restore asks for the current
    /// amount.
    /// </summary>
    private static Family MoneyFamily(string name, Predicate<string> holds, Func<int> amount) =>
        new(name, holds, _ => HandleMoneyPack(amount()), _ => RestoreMoneyPack(amount()));

    private static void HandleMoneyPack(int amount) => MoneyAgent.ChangeMoneyAmount(amount, MoneyChangeSource.Bank, "bank", silent: true);

    private static void RestoreMoneyPack(int amount) => MoneyAgent.ChangeMoneyAmount(amount, MoneyChangeSource.Bank, "bank_restore");

    private static void HandleShields(int shieldsCount) => ShieldsAgent.ChangeRealShieldsCount(shieldsCount, SieldsChangeSource.Purchase);

    /// <summary>
    /// Adds to the count directly, without the agent and change source that the money, gears and
    /// energy restores use.
    /// </summary>
    private static void RestoreShields(int shieldsCount) => Var.ShieldBoosterCount += shieldsCount;

    private static void HandleGears(int gearsCount) => GearsAgent.ChangeRealGearsCount(gearsCount, GearsChangeSource.Purchase);

    private static void RestoreGears(int gearsCount) => GearsAgent.ChangeRealGearsCount(gearsCount, GearsChangeSource.PurchaseRestore);

    private static void HandleEnergyPack(int count)
    {
        // Counts new purchases only, as RestoreEnergyPack leaves this number alone.
        Var.EventInapps++;
        EnergyAgent.ChangeRealEnergyCount(count, EnergyChangeSource.NoEnergyPurchase);
    }

    private static void RestoreEnergyPack(int count) => EnergyAgent.ChangeRealEnergyCount(count, EnergyChangeSource.PurchaseRestore);

    private static void HandleStarterpack()
    {
        // A pack for which no gun was ever chosen holds the one that a restore gives.
        var gun = GlobalSettings.GetWeaponSkinInfo(Var.StarterPackGunId < 0 ? StarterPackRestoreGunId : Var.StarterPackGunId);
        // GiveWeapon also equips the gun, whereas the restore below only marks one as owned and
        // leaves the player's current choice.
        RewardResolver.GiveWeapon(gun, SourceType.IAP, "starterpack_screen");
        Var.StarterPackPurchased = true;
    }

    /// <summary>
    /// Gives the gun of StarterPackRestoreGunId, whatever StarterPackGunId holds. SetWeaponOwned
    /// returns early for a gun already owned, and the pack is still marked as purchased.
    /// </summary>
    private static void RestoreStarterpack()
    {
        RewardResolver.SetWeaponOwned(GlobalSettings.GetWeaponSkinInfo(StarterPackRestoreGunId).Id, SourceType.IAP, RestoreScreen);
        Var.StarterPackPurchased = true;
    }

    /// <summary>
    /// An id that fits no gun's prefix passes without a grant.
    /// </summary>
    private static void HandleWeaponPurchase(string purchaseId)
    {
        if (GunOf(purchaseId) is { } gun)
            RewardResolver.GiveWeapon(gun, SourceType.IAP, "gun_offer_screen");
    }

    private static void HandleWeaponRestore(string purchaseId)
    {
        if (GunOf(purchaseId) is { } gun)
            RewardResolver.SetWeaponOwned(gun.Id, SourceType.IAP, RestoreScreen);
    }

    /// <summary>A product at its second price is the same gun.</summary>
    private static WeaponCustomizationConfig.SkinInfo? GunOf(string purchaseId)
    {
        // Turns in.app.vantors.crossbow.abprice3.default into in.app.vantors.crossbow.3.default,
        // which is then compared with each gun's prefix. Guns with an empty prefix must be passed
        // over, since every string starts with an empty one. Where two prefixes fit, the earlier
        // gun in the list is taken.
        var product = purchaseId.Replace(PurchaseConstants.SecondPrice, "");
        return GlobalSettings.GetWeaponInfos()
            .FirstOrDefault(gun => gun.PurchasePrefix.Length > 0 && product.StartsWith(gun.PurchasePrefix, StringComparison.Ordinal));
    }

    /// <summary>
    /// HoldsGun delays restores only; a new purchase is granted without looking at it.
    /// </summary>
    private sealed record Family(string Name, Predicate<string> Holds, Action<string> Grant, Action<string> Restore, bool HoldsGun = false);

    /// <summary>
    /// Being a record, it compares by its two values, which the Contains and Remove calls in
    /// TryRestore rely on.
    /// </summary>
    private sealed record AwaitingPurchase(string PurchaseId, string PurchaseTransactionNumber);

    private sealed class Restores
    {
        public List<AwaitingPurchase> AwaitingRestore { get; } = [];

        public HashSet<AwaitingPurchase> Restored { get; } = [];
    }
}
