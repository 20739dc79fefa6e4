/*
 * Makes the commands and entries that change what the player owns, through the wallet agents or
 * the saved values in Var. Each property or method returns a new option, and nothing changes until
 * its action is run. The unlock commands also ask for a reload of the level; the wallet commands
 * do not.
 */
using Vantors.Game.Economy;
using Vantors.Game.Presentation;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that fill the wallets and wardrobes, and age the offers.</summary>
internal static class Cheats
{
    private const string CoinsItem = "debug_menu_cheat";
    /// <summary>
    /// Marks an offer whose clock has not begun; ageing must leave it as it is.
    /// </summary>
    private const int NotStarted = -1;
    private const int MostSkippedMinutes = 1_000_000;

    public static Entry Money => Entry.Whole("Set money", null, 0, int.MaxValue, MoneyAgent.SetMoneyAmount);

    public static Entry SkipMinutes =>
        Entry.Whole("Skip minutes:", null, -MostSkippedMinutes, MostSkippedMinutes, AgeOffers) with { Button = "Skip" };

    public static Command ResetGearsTutorial => new("Reset gears tutorial", () => Var.ResetTutorial(TutorialType.GearsTutorial));

    public static Command UnlockAllSkins =>
        Unlock("All Player Skins", () => Var.ReplaceOwnedCharacters(GlobalSettings.GetCharacterInfos().Select(skin => skin.Id)));

    public static Command UnlockAllWeapons =>
        Unlock("All Weapons", () => Var.ReplaceOwnedWeapons(GlobalSettings.GetWeaponInfos().Select(skin => skin.Id)));

    public static Command UnlockAllHelicopters =>
        Unlock("All Helicopters", () => Var.ReplaceOwnedHelicopters(GlobalSettings.GetOwnableHelicopterInfos().Select(skin => skin.Id)));

    /// <summary>
    /// Joins the three actions into one that runs them in this order: weapons, skins, helicopters.
    /// Only the actions are taken over, and Unlock sets the reload for the whole.
    /// </summary>
    public static Command UnlockAll => Unlock("Unlock All", UnlockAllWeapons.Run + UnlockAllSkins.Run + UnlockAllHelicopters.Run);

    public static Command AddCoins(int delta) => new(Signed(delta, "Coins"), () =>
        MoneyAgent.ChangeMoneyAmount(Math.Max(delta, -Var.Coins), MoneyAgent.MoneyChangeSource.Debug, CoinsItem));

    public static Command AddGears(int delta) =>
        new(Signed(delta, "Gears"), () => GearsAgent.ChangeRealGearsCount(delta, GearsAgent.GearsChangeSource.Cheat));

    public static Command AddEnergy(int delta) =>
        new(Signed(delta, "Energy"), () => EnergyAgent.ChangeRealEnergyCount(delta, EnergyAgent.EnergyChangeSource.Cheat));

    public static Command AddShields(int delta) => new(Signed(delta, "shields"), () =>
    {
        ShieldsAgent.ChangeRealShieldsCount(delta, ShieldsAgent.SieldsChangeSource.Cheat);
        // Only a gain sets the flag, and a loss never clears it.
        Var.ShieldBoosterOfferShown |= delta > 0;
    });

    /// <summary>
    /// The format has a part for each sign, so 1000 gives "+1000 Coins" and -30 gives "-30 Gears".
    /// </summary>
    private static string Signed(int delta, string wallet) => $"{delta:+0;-0} {wallet}";

    private static Command Unlock(string label, Action unlock) => new(label, unlock) { Reloads = true };

    /// <summary>
    /// Moves the start of both offers back by the given minutes, which makes them older. Negative
    /// minutes make them younger.
    /// </summary>
    private static void AgeOffers(int minutes)
    {
        Var.StarterPackInitTimestamp = Aged(Var.StarterPackInitTimestamp);
        Var.GunOfferInitTimestamp = Aged(Var.GunOfferInitTimestamp);

        // Timestamps count seconds, and 60L makes the sum a long, so it cannot overflow before the
        // clamp. The lower bound also keeps a running offer from turning into NotStarted: a start
        // of 59 less one minute would be -1, and becomes 0.
        int Aged(int start) => start == NotStarted ? start : (int)Math.Clamp(start - minutes * 60L, 0, int.MaxValue);
    }
}
