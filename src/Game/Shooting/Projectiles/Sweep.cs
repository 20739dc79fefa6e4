using Vantors.Engine.Collision;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>The stretch of its path that a projectile has just covered.</summary>
/// <param name="LookBack">
/// How far before its start it still finds <see cref="Movers"/>. One that has stepped over the start since the last sweep holds the
/// projectile inside, where a ray does not report it.
/// </param>
public readonly record struct Sweep(Ray Ray, float Length, float LookBack = 0)
{
    /// <summary>What may come toward a shot. All else that a shot passes stands still, and would be hit twice.</summary>
    public const int Movers = LayerMaskCustom.Character | LayerMaskCustom.Debris;

    /// <summary>In metres a second, with room for a shot that meets its target at a slant.</summary>
    private const float FastestMover = 20;

    /// <summary>In metres a second: in a long frame a runner steps right across the line, and stands beside it before and after.</summary>
    private const float SideStep = 1.5f;

    public Vector3 Direction => Ray.Direction;

    /// <summary>The stretch that leads up to its start.</summary>
    public Sweep Approach => new(new Ray(Ray.Origin - Direction * LookBack, Direction), LookBack);

    private static float Thickness => SideStep * Time.Delta;

    /// <summary>How far a ball of that thickness rolls along the approach and the sweep, to touch nothing beyond their end.</summary>
    private float Reach => LookBack + Length - Thickness;

    public static Sweep Between(Vector3 from, Vector3 to) => new(new Ray(from, to - from), Vector3.Distance(from, to));

    /// <summary>A frame's flight of one of the player's projectiles.</summary>
    public static Sweep OfShot(Vector3 from, Vector3 to) => Between(from, to) with { LookBack = FastestMover * Time.Delta };

    public bool HitsScenery(out Hit hit) => Physics.Raycast(Ray, out hit, Length, LayerMaskCustom.HardAll, Triggers.Ignore);

    public bool Hits(int mask, out Hit hit)
    {
        if (LookBack == 0)
            return Physics.Raycast(Ray, out hit, Length, mask);

        var meetsMover = Physics.SphereCast(Approach.Ray, Thickness, out var mover, Reach, mask & Movers);
        if (Physics.Raycast(Ray, out hit, meetsMover ? mover.Distance - LookBack : Length, mask & ~Movers))
            return true;

        hit = mover;
        return meetsMover;
    }

    /// <summary>Everything that it crosses, nearest first.</summary>
    public Span<Hit> HitsAll(int mask, Span<Hit> buffer)
    {
        if (LookBack == 0)
            return buffer[..Physics.RaycastAll(Ray, buffer, Length, mask)];

        var others = Physics.RaycastAll(Ray, buffer, Length, mask & ~Movers);
        foreach (ref var hit in buffer[..others])
            hit.Distance += LookBack;

        var movers = Physics.SphereCastAll(Approach.Ray, Thickness, buffer[others..], Reach, mask & Movers);
        var hits = buffer[..(others + movers)];
        hits.Sort(static (one, other) => one.Distance.CompareTo(other.Distance));
        return hits;
    }

    public Sweep UpTo(Hit hit) => this with { Length = hit.Distance };
}
