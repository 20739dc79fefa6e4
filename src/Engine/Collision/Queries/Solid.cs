using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Vantors.Engine.Collision.Queries;

/// <summary>Every shape in one: a box of some half extents, grown by a radius. A sphere has no box, a capsule one along y alone.</summary>
internal readonly record struct Solid(Vector3 Center, Quaternion Rotation, Vector3 Core, float Radius) : ISupportMappable
{
    private const float Thinnest = 0.0005f;

    public Bounds Bounds =>
        Bounds.Around(Center, Bounds.Around(Vector3.Zero, Core).Transformed(Matrix4x4.CreateFromQuaternion(Rotation)).Max).Grown(Radius);

    /// <summary>The radius of the ball that holds the whole shape.</summary>
    public float Reach => Core.Length() + Radius;

    public bool IsSphere => Core == Vector3.Zero;

    public static Solid Box(Vector3 center, Vector3 halfExtents, Quaternion rotation) =>
        new(center, rotation, Vector3.Max(Vector3.Abs(halfExtents), new Vector3(Thinnest)), 0);

    public static Solid Sphere(Vector3 center, float radius) => new(center, Quaternion.Identity, Vector3.Zero, MathF.Max(radius, Thinnest));

    public static Solid Capsule(Vector3 center, float radius, float height, Quaternion rotation) =>
        new(center, rotation, new Vector3(0, MathF.Max(0, height / 2 - radius), 0), MathF.Max(radius, Thinnest));

    /// <summary>The same shape as seen from a frame that stands at a pose.</summary>
    public Solid RelativeTo(Vector3 origin, Quaternion frame) =>
        this with { Center = frame.Inverted * (Center - origin), Rotation = frame.Inverted * Rotation };

    public Vector3 ClosestPoint(Vector3 point)
    {
        var local = Rotation.Inverted * (point - Center);
        var onCore = Vector3.Clamp(local, -Core, Core);
        return Vector3.Distance(local, onCore) <= Radius ? point : Center + Rotation * onCore.MoveTowards(local, Radius);
    }

    public bool Overlaps(in Solid other)
    {
        if (IsSphere)
            return Vector3.Distance(other.ClosestPoint(Center), Center) <= Radius;
        if (other.IsSphere)
            return other.Overlaps(this);

        var offset = other.Center - Center;
        return NarrowPhase.Overlap(this with { Center = default }, other with { Center = default }, JQuaternion.Identity, offset);
    }

    public void SupportMap(in JVector direction, out JVector result)
    {
        Vector3 toward = direction;
        var corner = Center + Rotation * Vector3.CopySign(Core, Rotation.Inverted * toward);
        var length = toward.Length();
        result = length > 0 ? corner + toward * (Radius / length) : corner;
    }

    public void GetCenter(out JVector point) => point = Center;
}
