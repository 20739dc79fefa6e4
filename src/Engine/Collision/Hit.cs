using System.Diagnostics.CodeAnalysis;

namespace Vantors.Engine.Collision;

/// <summary>Where a cast met a collider. The default value is the empty hit, which has no collider.</summary>
public record struct Hit(Collider? Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    [MemberNotNullWhen(false, nameof(Collider), nameof(Object))]
    public readonly bool IsEmpty => Collider is null;

    /// <summary>The object that carries the collider.</summary>
    public readonly SceneObject? Object => Collider?.Object;
}
