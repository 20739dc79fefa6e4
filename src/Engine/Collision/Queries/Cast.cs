/*
 * Tests a ray, or a solid swept along one, against boxes and solids. Passes is the rough test, and
 * Meets the exact one: it moves the start close to the target, then uses Pierce for a bare ray or
 * Sweep for a solid mover. Both of these signal failure by a negative distance, which Meets turns
 * into false.
 */
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Vantors.Engine.Collision.Queries;

/// <summary>A point, or a shape, that moves along a ray.</summary>
internal readonly struct Cast(Ray ray, float length, Solid? mover = null)
{
    private const float Miss = -1;

    private readonly Vector3 _extents = mover?.Bounds.Extents ?? Vector3.Zero;

    public float Length { get; } = ray.Direction == Vector3.Zero ? 0 : length;

    /// <summary>Whether anything inside a box could be hit within a distance.</summary>
    public bool Passes(Vector3 min, Vector3 max, float within)
    {
        // Growing the box by the mover's extents lets the mover count as a point.
        var (enter, leave, _) = Slabs(ray.Origin, ray.Direction, min - _extents, max + _extents);
        return enter <= leave && leave >= 0 && enter <= within;
    }

    /// <summary>
    /// The hit is filled in even on false, so read it only after true. With a unit direction, a
    /// target 100 ahead of reach 1 and no mover, the test starts at 98.99, which is added back
    /// afterwards.
    /// </summary>
    public bool Meets(in Solid target, out Hit hit)
    {
        // Far from the target the exact tests lose precision, so they start just short of it.
        var skipped = MathF.Max(0, Vector3.Dot(target.Center - ray.Origin, ray.Direction) - target.Reach - (mover?.Reach ?? 0) - 0.01f);
        var start = ray.PointAt(skipped);
        hit = mover is { } shape ? Sweep(shape with { Center = start }, target) : Pierce(start, target);
        if (hit.Distance < 0)
            return false;

        hit.Distance += skipped;
        return hit.Distance <= Length;
    }

    private static (float Enter, float Leave, Vector3 Entries) Slabs(Vector3 origin, Vector3 direction, Vector3 min, Vector3 max)
    {
        // A zero component becomes 1e-20 with its sign kept, so a start level with a face gives 0
        // instead of the NaN of 0/0.
        var safe = Vector3.CopySign(Vector3.Max(Vector3.Abs(direction), new Vector3(1e-20f)), direction);
        var (toMin, toMax) = ((min - origin) / safe, (max - origin) / safe);
        var (entries, exits) = (Vector3.MinNative(toMin, toMax), Vector3.MaxNative(toMin, toMax));
        return (MathF.Max(entries.X, MathF.Max(entries.Y, entries.Z)), MathF.Min(exits.X, MathF.Min(exits.Y, exits.Z)), entries);
    }

    private static (float Distance, Vector3 Normal) PierceBox(Vector3 origin, Vector3 direction, Vector3 half)
    {
        var (enter, leave, entries) = Slabs(origin, direction, -half, half);
        // The face that is hit belongs to the axis entered last. From inside the box that entry is
        // negative, so Meets rejects it.
        var axis = enter == entries.X ? Vector3.UnitX : enter == entries.Y ? Vector3.UnitY : Vector3.UnitZ;
        return (enter <= leave ? enter : Miss, axis * -MathF.Sign(Vector3.Dot(axis, direction)));
    }

    private static (float Distance, Vector3 Normal) PierceCapsule(Vector3 origin, Vector3 direction, Vector3 core, float radius)
    {
        if (Vector3.Distance(origin, Vector3.Clamp(origin, -core, core)) < radius)
            return (Miss, default);

        var distance = PierceBall(origin.Flat, direction.Flat, radius);
        // When the endless cylinder is missed, or met beyond the core's ends, only the round ends
        // can be hit.
        if (distance < 0 || MathF.Abs(origin.Y + direction.Y * distance) > core.Y)
        {
            var (top, bottom) = (PierceBall(origin - core, direction, radius), PierceBall(origin + core, direction, radius));
            // A miss is -1, so the larger value picks the one ball that was hit: -1 and 3 give 3.
            distance = top < 0 || bottom < 0 ? MathF.Max(top, bottom) : MathF.Min(top, bottom);
        }

        var point = origin + direction * distance;
        return (distance, (point - Vector3.Clamp(point, -core, core)).Normalized);
    }

    private static float PierceBall(Vector3 origin, Vector3 direction, float radius)
    {
        var (a, b) = (direction.LengthSquared(), Vector3.Dot(origin, direction));
        var discriminant = b * b - a * (origin.LengthSquared() - radius * radius);
        // Takes the nearer root. From 5 away, heading straight in at radius 1, b is -5, the
        // discriminant 1 and the distance 4.
        return a < 1e-10f || discriminant < 0 ? Miss : (-b - MathF.Sqrt(discriminant)) / a;
    }

    private Hit Pierce(Vector3 start, in Solid target)
    {
        var (origin, direction) = (target.Rotation.Inverted * (start - target.Center), target.Rotation.Inverted * ray.Direction);
        var (distance, normal) = target.Radius == 0
            ? PierceBox(origin, direction, target.Core)
            : PierceCapsule(origin, direction, target.Core, target.Radius);
        return new Hit(null, start + ray.Direction * distance, target.Rotation * normal, distance);
    }

    private Hit Sweep(in Solid shape, in Solid target)
    {
        // An overlap at the start counts as a hit at 0 for a sphere, and as a miss for other
        // movers.
        if (shape.Overlaps(target))
            return new Hit(null, target.ClosestPoint(shape.Center), -ray.Direction, shape.IsSphere ? 0 : Miss);

        var touches = NarrowPhase.Sweep(
            target with { Center = default }, shape with { Center = default }, JQuaternion.Identity, shape.Center - target.Center,
            ray.Direction, out var point, out _, out var normal, out var distance);
        // Turned to face against the ray, whichever way the sweep's normal points.
        var outward = ((Vector3)normal).Normalized * -MathF.CopySign(1, Vector3.Dot(normal, ray.Direction));
        return new Hit(null, target.Center + (Vector3)point, outward, touches ? distance : Miss);
    }
}
