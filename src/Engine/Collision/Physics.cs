using Vantors.Engine.Collision.Queries;
using Vantors.Engine.Collision.Solver;

namespace Vantors.Engine.Collision;

/// <summary>Whether a query sees trigger colliders.</summary>
public enum Triggers
{
    Include,
    Ignore,
}

/// <summary>
/// Asks about the colliders as they stand this moment, and steers the simulation. A mask has one bit for each layer. Casts fill
/// their buffer with the nearest hits in order, overlaps with the oldest colliders; both return the count and allocate nothing.
/// </summary>
public static class Physics
{
    public const int AllLayers = ~0;

    public static readonly Vector3 Gravity = new(0, -9.81f, 0);

    /// <summary>While this is off, no body moves and no contact is reported. Queries work regardless.</summary>
    public static bool AutoSimulate
    {
        get => Run.State<PhysicsLoop>().IsOn;
        set => Run.State<PhysicsLoop>().IsOn = value;
    }

    /// <summary>How many bodies the simulation is moving.</summary>
    public static int AwakeBodyCount => Run.State<Simulation>().AwakeCount;

    private static ColliderSet Colliders => Run.State<ColliderSet>();

    /// <summary>From now on only the layers of these pairs of masks push each other. Until the first call, all do.</summary>
    public static void SetCollidingLayers(params ReadOnlySpan<(int Mask, int OtherMask)> pairs)
    {
        Run.State<LayerMatrix>().Set(pairs);
        foreach (var (mask, otherMask) in pairs)
            Colliders.Prepare(mask | otherMask);
    }

    /// <summary>Spares the first fall its stutter. Call it while loading, before any body is free.</summary>
    public static void WarmUp() => Rehearsal.Play();

    /// <summary>Finds the first collider along a ray. What the ray starts inside is not hit.</summary>
    public static bool Raycast(Ray ray, out Hit hit, float length, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Colliders.CastNearest(new Cast(ray, length), new QueryFilter(mask, triggers), out hit);

    public static int RaycastAll(Ray ray, Span<Hit> hits, float length, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Colliders.CastAll(new Cast(ray, length), new QueryFilter(mask, triggers), hits);

    /// <summary>Finds the first collider that a moving sphere touches. One that it overlaps from the start is hit at distance 0.</summary>
    public static bool SphereCast(
        Ray ray, float radius, out Hit hit, float length, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Colliders.CastNearest(new Cast(ray, length, Solid.Sphere(ray.Origin, radius)), new QueryFilter(mask, triggers), out hit);

    public static int SphereCastAll(
        Ray ray, float radius, Span<Hit> hits, float length, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Colliders.CastAll(new Cast(ray, length, Solid.Sphere(ray.Origin, radius)), new QueryFilter(mask, triggers), hits);

    /// <summary>Finds the first collider that a moving box touches. What the box overlaps from the start is not hit.</summary>
    public static bool BoxCast(
        Ray ray, Vector3 halfExtents, Quaternion rotation, out Hit hit, float length,
        int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Colliders.CastNearest(new Cast(ray, length, Solid.Box(ray.Origin, halfExtents, rotation)), new(mask, triggers), out hit);

    public static int BoxCastAll(
        Ray ray, Vector3 halfExtents, Quaternion rotation, Span<Hit> hits, float length,
        int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Colliders.CastAll(new Cast(ray, length, Solid.Box(ray.Origin, halfExtents, rotation)), new(mask, triggers), hits);

    public static int OverlapSphere(
        Vector3 center, float radius, Span<Collider> found, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Fill(found, Colliders.Overlapping(Solid.Sphere(center, radius), new QueryFilter(mask, triggers)));

    public static int OverlapBox(
        Vector3 center, Vector3 halfExtents, Quaternion rotation, Span<Collider> found,
        int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        Fill(found, Colliders.Overlapping(Solid.Box(center, halfExtents, rotation), new QueryFilter(mask, triggers)));

    public static bool CheckSphere(Vector3 center, float radius, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        !Colliders.Overlapping(Solid.Sphere(center, radius), new QueryFilter(mask, triggers)).IsEmpty;

    public static bool CheckBox(
        Vector3 center, Vector3 halfExtents, Quaternion rotation, int mask = AllLayers, Triggers triggers = Triggers.Include) =>
        !Colliders.Overlapping(Solid.Box(center, halfExtents, rotation), new QueryFilter(mask, triggers)).IsEmpty;

    internal static int Fill<T>(Span<T> buffer, ReadOnlySpan<T> items)
    {
        var count = Math.Min(buffer.Length, items.Length);
        items[..count].CopyTo(buffer);
        return count;
    }
}
