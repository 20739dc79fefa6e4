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
}

/// <summary>What is played, and how. The same settings on the same saved game give the same play.</summary>
public sealed record PlaySettings
{
    /// <summary>The first level; unset, the saved one.</summary>
    public int? From { get; init; }

    public int Count { get; init; } = 1;

    public int Seed { get; init; } = 1;

    public int FramesPerSecond { get; init; } = 60;

    public Temper Temper { get; init; }

    /// <summary>The id of a gun that is owned and equipped from the start, and never exchanged.</summary>
    public int? Gun { get; init; }

    /// <summary>The folder of the saved game; unset, a fresh one that is thrown away.</summary>
    public string? DataFolder { get; init; }

    public (int Width, int Height) Size { get; init; } = (1280, 720);
}
