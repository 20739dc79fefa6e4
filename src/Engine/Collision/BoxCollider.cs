/*
 * Supplies the box that the base class measures, with half extents from size and scale; setting a
 * new size renews it.
 */
using Vantors.Engine.Collision.Queries;

namespace Vantors.Engine.Collision;

/// <summary>A box along its object's axes.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set => Change(ref field, value); } = Vector3.One;

    private protected override Solid Measure(Vector3 center, Quaternion rotation, Vector3 scale) =>
        Solid.Box(center, Size * scale / 2, rotation);
}
