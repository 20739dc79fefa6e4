using Vantors.Game.State;

namespace Vantors.Game.Presentation;

/// <summary>Says at which difficulties an enemy is there. The path segment that the enemy belongs to takes it away at the others.</summary>
public sealed class DifficultyEnemyEnabler : Behaviour
{
    /// <summary>Counts until the adaptive difficulty starts.</summary>
    public bool EnableOnDefault { get; set; } = true;

    public bool EnableOnEasy { get; set; } = true;

    public bool EnableOnNormal { get; set; } = true;

    public bool EnableOnHard { get; set; } = true;

    public bool ShouldEnable() => GlobalSettings.GetGameDifficulty() switch
    {
        GlobalSettings.GameDifficulty.Easy => EnableOnEasy,
        GlobalSettings.GameDifficulty.Normal => EnableOnNormal,
        GlobalSettings.GameDifficulty.Hard => EnableOnHard,
        _ => EnableOnDefault,
    };
}
