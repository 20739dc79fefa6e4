using Vantors.Engine.Collision.Queries;

namespace Vantors.Engine.Collision;

/// <summary>A rod with round ends.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    /// <summary>The length from tip to tip.</summary>
    public float Height { get; set => Change(ref field, value); } = 2;

    /// <summary>The direction of the rod in the object's own space.</summary>
    public Vector3 Axis { get; set => Change(ref field, value); } = Vector3.Up;

    private protected override Solid Measure(Vector3 center, Quaternion rotation, Vector3 scale)
    {
        var along = Axis.Normalized;
        var across = scale * (Vector3.One - along * along);
        var radius = Radius * MathF.Max(across.X, MathF.Max(across.Y, across.Z));
        var turn = along == Vector3.Up ? rotation : rotation * Quaternion.FromTo(Vector3.Up, along);
        return Solid.Capsule(center, radius, Height * (along * scale).Length(), turn);
    }
}
