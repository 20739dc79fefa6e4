using System.ComponentModel;
using System.Text.Json.Serialization;
using Vantors.Game.LiveEvents;

namespace Vantors.Workbench.Playing;

/// <summary>How an attempt ended.</summary>
public enum Outcome
{
    Won,
    Lost,
    Stuck,
}

/// <summary>How one attempt at a level went. The descriptions are those that --help prints.</summary>
public sealed record AttemptReport
{
    [Description("The level's number in the main list. With --chunks, that of --from, else 12.")]
    public required int Level { get; init; }

    [Description("Its type in that list.")]
    public required string Type { get; init; }

    [Description("The mode in which it was played.")]
    public required string Mode { get; init; }

    [Description("The id of its world.")]
    public required string World { get; init; }

    [Description("The skin of its giant, else null.")]
    [JsonIgnore(Condition = JsonIgnoreCondition.Never)]
    public required string? Boss { get; init; }

    [Description("live or boss if it was an event's level, played in the place of this one of the main list; else null.")]
    [JsonIgnore(Condition = JsonIgnoreCondition.Never)]
    public required EventKind? Event { get; init; }

    [Description("The live event's wave, from 1, else null.")]
    [JsonIgnore(Condition = JsonIgnoreCondition.Never)]
    public required int? Wave { get; init; }

    [Description("From 1. After the third a level is given up, and after the eighth an event.")]
    public required int Attempt { get; init; }

    [Description("The checkpoint at which it began, else 0. Not in classic levels.")]
    public required int? Checkpoint { get; init; }

    [Description("won, lost, or stuck: the scene never ended, or showed a screen that the player does not know.")]
    public required Outcome Result { get; init; }

    [Description("Why it was lost or got stuck, or how a destroy-boss level was won, else null.")]
    [JsonIgnore(Condition = JsonIgnoreCondition.Never)]
    public required string? Reason { get; init; }

    [Description("The real seconds from the last shot of the attempt before to its first one; null for the first attempt.")]
    [JsonIgnore(Condition = JsonIgnoreCondition.Never)]
    public required double? Between { get; init; }

    [Description("The length of the fight in game time.")]
    public required double Seconds { get; init; }

    [Description("The enemies that were dead at its end.")]
    public required int Kills { get; init; }

    [Description("The most enemies that were alive at once.")]
    public required int MostEnemies { get; init; }

    [Description("The share of the fight with no living enemy in view.")]
    public required double Empty { get; init; }

    [Description("The longest stretch of the fight, in game time, with no living enemy in view.")]
    public required double Gap { get; init; }

    [Description("The share of living chasers who stood whole in the picture, over all frames of the fight. Only in chases.")]
    public required double? Framed { get; init; }

    [Description("The share of the fight, without cut-scenes, with the main hostage and any giant in the picture. Not in classic levels.")]
    public required double? Seen { get; init; }

    [Description("The errors that were logged since the line before.")]
    public required int Errors { get; init; }

    [Description("Of every character's health and place at the end: equal plays have equal hashes.")]
    public required string Hash { get; init; }

    [Description("The coins that the win itself paid, without chests and cards.")]
    public required int Pay { get; init; }

    [Description("The coins after the attempt's last screen.")]
    public required int Coins { get; init; }

    [Description("The gears, likewise.")]
    public required int Gears { get; init; }

    [Description("The shields, likewise.")]
    public required int Shields { get; init; }

    [Description("The event energy, likewise.")]
    public required int Energy { get; init; }

    [Description("The guns that are owned, likewise.")]
    public required int Guns { get; init; }

    [Description("Those of them that cost gears.")]
    public required int GearsGuns { get; init; }
}
