namespace Vantors.Game.Characters.Health;

/// <summary>One family's row of the health table.</summary>
public sealed class HealthConfigData
{
    public string TypeString { get; init; } = "";

    public int[] HealthByLevel { get; init; } = [];

    /// <summary>Null when <see cref="TypeString"/> names no family.</summary>
    public HealthType? Type => Enum.TryParse<HealthType>(TypeString, out var type) && Enum.IsDefined(type) ? type : null;

    /// <summary>The health at a health level; beyond the list its last entry, and 1 for an empty list.</summary>
    public int GetHealth(int level) => HealthByLevel.Length == 0 ? 1 : HealthByLevel[Math.Min(level, HealthByLevel.Length - 1)];
}
