using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Analytics;

/// <summary>The words in which analytics records describe the game.</summary>
internal static class AnalyticsTexts
{
    public static string GunName => ""; // PENDING(state): weapon config

    public static string GunType => ""; // PENDING(state): weapon config

    public static string EnemySkin => RemoteConfigWrapper.DefaultEnemySkin; // PENDING(state): worlds

    public static string Difficulty(GlobalSettings.GameDifficulty difficulty) =>
        Enum.IsDefined(difficulty) ? LowerCase(difficulty) : "unknown"; // PENDING(state): cover difficulty

    public static string TypeOfLevel(int level) => "regular"; // PENDING(state): level tables

    public static string LowerCase(Enum value) => value.ToString().ToLowerInvariant();

    /// <summary>NoEnergyAds gives "no_energy_ads", and Chest_Ad1 gives "chest__ad1".</summary>
    public static string UnderscoreCase(Enum value) =>
        string.Concat(value.ToString().Select((letter, index) => index > 0 && char.IsUpper(letter) ? $"_{letter}" : $"{letter}"))
            .ToLowerInvariant();
}
