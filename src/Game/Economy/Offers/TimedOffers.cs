using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Economy.Offers;

/// <summary>The saved state of the offer of one gun for a limited time.</summary>
public static class GunOfferService
{
    public static bool TryActivateGunOffer(int gunId)
    {
        ForceActivateGunOffer(gunId);
        return true;
    }

    public static void ForceActivateGunOffer(int gunId)
    {
        UpdateGunOfferTimestamp();
        Var.GunOfferGunId = gunId;
        Var.GunOfferLastChanceState = LastChanceState.TimeNotExceeded;
    }

    public static void UpdateGunOfferTimestamp() => Var.GunOfferInitTimestamp = OfferClock.Now;

    public static bool IsGunOfferActivated() => Var.GunOfferInitTimestamp != OfferClock.Never;

    public static bool IsGunOfferActive() => IsGunOfferActivated()
        && Var.GunOfferLastChanceState != LastChanceState.Refused && !GlobalSettings.IsWeaponSkinOpen(Var.GunOfferGunId);

    public static void UpdateGunOfferState() => Var.GunOfferLastChanceState =
        OfferClock.Advance(Var.GunOfferLastChanceState, Var.GunOfferInitTimestamp, RemoteConfigWrapper.GunOfferTimeSeconds);

    /// <summary>Leaves the offer activated, but long expired.</summary>
    public static void SetToOneTime() => Var.GunOfferInitTimestamp = 0;
}

/// <summary>The saved state of the starter pack, which is offered only once.</summary>
public static class StarterPackService
{
    public static bool TryActivateStarterPack(int gunId)
    {
        if (IsStarterPackActivated())
            return false;

        ForceActivateStarterPack(gunId);
        return true;
    }

    public static void ForceActivateStarterPack(int gunId)
    {
        Var.StarterPackInitTimestamp = OfferClock.Now;
        Var.StarterPackGunId = gunId;
        Var.StarterPackLastChanceState = LastChanceState.TimeNotExceeded;
    }

    public static bool IsStarterPackActivated() => Var.StarterPackInitTimestamp != OfferClock.Never;

    public static bool IsStarterPackActive() =>
        IsStarterPackActivated() && Var.StarterPackLastChanceState != LastChanceState.Refused && !Var.StarterPackPurchased;

    public static void UpdateStarterPackState() => Var.StarterPackLastChanceState =
        OfferClock.Advance(Var.StarterPackLastChanceState, Var.StarterPackInitTimestamp, RemoteConfigWrapper.StarterPackTimeSeconds);
}

/// <summary>The time that is left of an offer of gears. Its stamps follow the local clock.</summary>
public static class GearsOfferService
{
    private static long End => (long)Var.GearsOfferStartedTimestamp + RemoteConfigWrapper.GearsOfferDurationSeconds;

    public static int GetTimestamp() => Time.UtcNow.ToLocalTime().ToTimestamp();

    public static bool IsOfferActive() => End >= GetTimestamp();

    public static int GetSecondsLeft() => (int)Math.Max(0, End - GetTimestamp());
}

/// <summary>The rule of time that the gun offer and the starter pack share.</summary>
internal static class OfferClock
{
    public const int Never = -1;

    public static int Now => Time.UtcNow.ToTimestamp();

    /// <summary>An offer that has run out gets its last chance once; what the player has seen or refused stays so.</summary>
    public static LastChanceState Advance(LastChanceState state, int start, int seconds) =>
        (long)start + seconds >= Now ? LastChanceState.TimeNotExceeded
        : state == LastChanceState.TimeNotExceeded ? LastChanceState.TimeExceeded
        : state;
}
