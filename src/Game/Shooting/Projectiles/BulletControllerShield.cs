using Vantors.Engine.Collision;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>A thrown shield. It slides along any floor that it comes near, mows down what its box meets, and no wall stops it.</summary>
public sealed class BulletControllerShield : BulletController
{
    private const float GroundProbeLift = 0.1f;
    private const float GroundProbeLength = 1;
    private const int Targets = LayerMaskCustom.Enemy | LayerMaskCustom.Explosive | LayerMaskCustom.SoftCustomInteraction;

    /// <summary>Seconds that it flies.</summary>
    public required float FlightTime { get; init; }

    /// <summary>The box that sweeps, in the shield's own space.</summary>
    public required Bounds Box { get; init; }

    protected override float DefaultLifeTime => FlightTime;

    protected override void OnPhysicsStep()
    {
        var probe = new Ray(Object.Position + Vector3.Up * GroundProbeLift, Vector3.Down);
        if (Physics.Raycast(probe, out var ground, GroundProbeLength, LayerMaskCustom.CoverModeFloor))
            Object.Position = ground.Point;
    }

    protected override float UpdateHits(Sweep sweep)
    {
        var (ray, length) = (new Ray(sweep.Ray.Origin + Object.Rotation * Box.Center, Object.Forward), sweep.Length);
        if (Physics.BoxCast(ray, Box.Extents, Object.Rotation, out var wall, length, LayerMaskCustom.HardAll, Triggers.Ignore))
        {
            OnBulletHit(wall, sweep.Direction, withDeath: false);
            length = wall.Distance;
        }

        HitAll(TempHits.AsSpan(0, Physics.BoxCastAll(ray, Box.Extents, Object.Rotation, TempHits, length, Targets)), sweep.Direction);
        return length;
    }
}
