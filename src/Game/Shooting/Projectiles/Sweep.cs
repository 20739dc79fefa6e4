using Vantors.Engine.Collision;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>The stretch of its path that a projectile has just covered.</summary>
public readonly record struct Sweep(Ray Ray, float Length)
{
    public Vector3 Direction => Ray.Direction;

    public static Sweep Between(Vector3 from, Vector3 to) => new(new Ray(from, to - from), Vector3.Distance(from, to));

    public bool HitsScenery(out Hit hit) => Physics.Raycast(Ray, out hit, Length, LayerMaskCustom.HardAll, Triggers.Ignore);

    public bool Hits(int mask, out Hit hit) => Physics.Raycast(Ray, out hit, Length, mask);

    /// <summary>Everything that it crosses, nearest first.</summary>
    public Span<Hit> HitsAll(int mask, Span<Hit> buffer) => buffer[..Physics.RaycastAll(Ray, buffer, Length, mask)];

    /// <summary>The stretch of this length that leads up to its start.</summary>
    public Sweep Before(float length) => new(new Ray(Ray.Origin - Direction * length, Direction), length);

    public Sweep UpTo(Hit hit) => this with { Length = hit.Distance };
}
