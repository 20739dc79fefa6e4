using System.ComponentModel;

namespace Vantors.Workbench.Measuring;

/// <summary>What the busiest level costs. The last three figures need a window.</summary>
internal sealed record BenchReport
{
    [Description("The level that was measured.")]
    public required int Level { get; init; }

    [Description("From the start of the process to the first frame of the main menu.")]
    public required double BootMs { get; init; }

    [Description("The level's first load, in a run that has been through the levels before it.")]
    public required double LevelLoadMs { get; init; }

    [Description("A frame of the fight without drawing, as an average player plays it.")]
    public required double StepMsMedian { get; init; }

    [Description("One such frame in a hundred takes longer.")]
    public required double StepMsP99 { get; init; }

    [Description("The longest such frame.")]
    public required double StepMsMax { get; init; }

    [Description("The garbage of a frame without drawing, on average over the whole fight.")]
    public required long BytesPerFrame { get; init; }

    [Description("Of the whole heap, during the fight.")]
    public required int FullCollections { get; init; }

    [Description("How much faster than in a window the fight runs without one.")]
    public required double TimesRealTime { get; init; }

    [Description("The most memory that the process held.")]
    public required double PeakMb { get; init; }

    [Description("What a second round of loads, through all the levels of all modes, left on the heap.")]
    public required double GrowthMb { get; init; }

    [Description("The most in any frame.")]
    public int? DrawCalls { get; init; }

    [Description("The most in any frame, over all passes.")]
    public int? Triangles { get; init; }

    [Description("From the start of a step until its picture is finished and shown.")]
    public double? FrameMsMedian { get; init; }
}
