using Vantors.Engine.Collision;

namespace Vantors.Engine.Navigation;

/// <summary>What a walkable surface is made from, and for whom.</summary>
public sealed record NavMeshSettings
{
    /// <summary>The layers whose colliders are floors and walls.</summary>
    public int LayerMask { get; init; } = Physics.AllLayers;

    /// <summary>The tops of colliders with this tag can be walked on.</summary>
    public string FloorTag { get; init; } = "Floor";

    /// <summary>How far the surface stays from walls and ledges.</summary>
    public float AgentRadius { get; init; } = 0.4f;

    /// <summary>The head room that a floor needs.</summary>
    public float AgentHeight { get; init; } = 1.8f;

    /// <summary>The highest kerb or stair that is no wall.</summary>
    public float StepHeight { get; init; } = 0.4f;

    /// <summary>The steepest floor, in degrees.</summary>
    public float MaxSlope { get; init; } = 46;
}
