namespace Vantors.Content.ChunkSources;

/// <summary>A local position, and a rotation in Euler degrees.</summary>
internal readonly record struct NodePose(Vector3 Position, Vector3 Angles)
{
    /// <summary>A scale on top of the node's own, if any.</summary>
    public Vector3? Stretch { get; init; }

    /// <summary>Turned about the parent's vertical axis, then shifted.</summary>
    public NodePose Moved(Vector3 shift, float turn) => new(Quaternion.Yaw(turn) * Position + shift, Angles + Vector3.Up * turn);
}
