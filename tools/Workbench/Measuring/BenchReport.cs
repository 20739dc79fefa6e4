namespace Vantors.Workbench.Measuring;

/// <summary>What the busiest level costs. The last three figures need a window.</summary>
internal sealed record BenchReport
{
    public required int Level { get; init; }

    /// <summary>From the start of the process to the first frame of the main menu.</summary>
    public required double BootMs { get; init; }

    /// <summary>The level's first load, in a run that has been through the levels before it.</summary>
    public required double LevelLoadMs { get; init; }

    public required double StepMsMedian { get; init; }

    public required double StepMsP99 { get; init; }

    /// <summary>The garbage of a frame without drawing, on average over the whole fight.</summary>
    public required long BytesPerFrame { get; init; }

    public required int FullCollections { get; init; }

    public required double TimesRealTime { get; init; }

    public required double PeakMb { get; init; }

    public required double GrowthMb { get; init; }

    /// <summary>The most in any frame.</summary>
    public int? DrawCalls { get; init; }

    /// <summary>The most in any frame, over all passes.</summary>
    public int? Triangles { get; init; }

    /// <summary>From the start of a step until its picture is finished and shown.</summary>
    public double? FrameMsMedian { get; init; }
}
