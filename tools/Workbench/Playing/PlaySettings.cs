using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing;

/// <summary>How the scripted player behaves.</summary>
public enum Temper
{
    /// <summary>Plays to win, and makes sensible choices between the levels.</summary>
    Keen,

    /// <summary>Starts each level and never shoots.</summary>
    Idle,

    /// <summary>Plays to win, but presses anywhere and Escape between the levels.</summary>
    Monkey,

    /// <summary>Plays to win and to play on: takes no offers, buys nothing, and clicks a second after a button has appeared.</summary>
    Brisk,
}

/// <summary>What is played, and how. The same settings on the same saved game give the same play.</summary>
public sealed record PlaySettings
{
    /// <summary>The first level; unset, the saved one.</summary>
    public int? From { get; init; }

    /// <summary>Of the main list; the levels of events come on top.</summary>
    public int Count { get; init; } = 1;

    public int Seed { get; init; } = 1;

    public int FramesPerSecond { get; init; } = 60;

    /// <summary>The wall clock at the start, in UTC; unset, one fixed moment.</summary>
    public DateTime? Clock { get; init; }

    public Temper Temper { get; init; }

    public Skill Skill { get; init; }

    public bool WatchesCards { get; init; } = true;

    /// <summary>The debug tools are there. A monkey uses them.</summary>
    public bool HasDebugTools { get; init; }

    /// <summary>Takes part in the events that the main menu offers; else declines them.</summary>
    public bool JoinsEvents { get; init; }

    public TrialLevel? Trial { get; init; }

    /// <summary>Laid over the shipped game_settings.json.</summary>
    public IReadOnlyList<(string Key, string Value)> GameSettings { get; init; } = [];

    /// <summary>The id of a gun that is owned and equipped from the start, and never exchanged.</summary>
    public int? Gun { get; init; }

    /// <summary>The folder of the saved game; unset, a fresh one that is thrown away.</summary>
    public string? DataFolder { get; init; }

    public (int Width, int Height) Size { get; init; } = (1280, 720);
}
