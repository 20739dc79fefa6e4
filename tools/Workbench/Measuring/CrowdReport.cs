namespace Vantors.Workbench.Measuring;

/// <summary>What a chasing crowd costs, and how well it runs.</summary>
internal sealed record CrowdReport
{
    public required int Agents { get; init; }

    /// <summary>A step with its path requests.</summary>
    public required double NavMsMedian { get; init; }

    public required double NavMsP99 { get; init; }

    /// <summary>The 99th percentile, over the steps, of the deepest overlap of two agents.</summary>
    public required double OverlapM { get; init; }

    /// <summary>How far the crowd has come at the end.</summary>
    public required double MeanX { get; init; }

    /// <summary>How often an agent ended a step inside a block or off the street.</summary>
    public required int OffMesh { get; init; }

    public required long BytesPerFrame { get; init; }
}
