using Vantors.Game.Characters;

namespace Vantors.Game.Modes.Cover;

/// <summary>What ended a cover level.</summary>
public enum CoverModeCompleteReason
{
    Shot = 1,
    Explosion = 2,
    Fall = 3,
    Eaten = 4,
    Squashed = 5,
    HelicopterDestroy = 6,
    Sweep = 7,
    Loader = 8,
    Trap = 9,
    Tnt = 10,
    Wreckage = 11,
    Bridge = 12,
    Other = 1000,
    Cheat = 1001,
}

/// <summary>Turns what killed the hostage into what ended the level.</summary>
public static class DamageCauseToCompleteReason
{
    /// <summary>The reason of the same name; the two are numbered differently.</summary>
    public static CoverModeCompleteReason ToCompleteReason(this DamageCause cause)
    {
        if (Enum.IsDefined(cause) && Enum.TryParse<CoverModeCompleteReason>(cause.ToString(), out var reason))
            return reason;

        Log.Error($"CoverModeCompleteReason not contains type for DamageCause.{cause}");
        return CoverModeCompleteReason.Other;
    }
}
