using System.Text.Json.Serialization;

namespace Vantors.Game.Debugging.Bot;

/// <summary>How long the automatic test player plays, and how much help it gets.</summary>
public sealed record BotConfig
{
    public const string Key = "Configs/BotConfig";

    [JsonPropertyName("time")]
    public required float Minutes { get; init; }

    /// <summary>The failed attempts that are tolerated before a level is skipped.</summary>
    [JsonPropertyName("attemptNumber")]
    public required int Attempt { get; init; }

    /// <summary>The shields that it is given whenever it has none.</summary>
    public required int ShieldsNumber { get; init; }

    /// <summary>The playing time in seconds of game time.</summary>
    [JsonIgnore]
    public float Time => Minutes * 60;
}
