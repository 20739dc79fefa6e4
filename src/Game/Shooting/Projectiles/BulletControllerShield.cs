using Vantors.Engine.Collision;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>A thrown shield. It slides along any floor that it comes near, mows down what its box meets, and no wall stops it.</summary>
public sealed class BulletControllerShield : BulletController
{
    private const int Targets = Passable & ~LayerMaskCustom.Hostage;

    /// <summary>Seconds that it flies.</summary>
    public required float FlightTime { get; init; }

    /// <summary>The box that sweeps, in the shield's own space.</summary>
    public required Bounds Box { get; init; }

    /// <summary>For one flight: when it meets an armored chaser, its damage becomes this share of that one's health.</summary>
    public float BossDamagePercent { get; set; }

    protected override float DefaultLifeTime => FlightTime;

    public override void PrepareSpawn()
    {
        Object.LocalScale = Vector3.One;
        BossDamagePercent = 0;
        base.PrepareSpawn();
    }

    protected override void OnPhysicsStep() => Object.Position = CoverFloor.Under(Object.Position, reach: 1);

    protected override void OnBulletHitCharacter(Hit hit, Vector3 direction)
    {
        if (BossDamagePercent > 0 && hit.Object!.GetInParents<EnemyArmoredRunnerController>() is { } armored)
            Weapon = Weapon with { Damage = (int)(BossDamagePercent * armored.Enemy.MaxHealth) };
        base.OnBulletHitCharacter(hit, direction);
    }

    protected override float UpdateHits(Sweep sweep)
    {
        var (center, extents) = (Box.Center * Object.LocalScale, Box.Extents * Object.LocalScale);
        var path = sweep with { Ray = new Ray(sweep.Ray.Origin + Object.Rotation * center, Object.Forward) };
        var isBlocked = Physics.BoxCast(
            path.Ray, extents, Object.Rotation, out var wall, path.Length, LayerMaskCustom.HardAll, Triggers.Ignore);
        if (isBlocked)
            path = path.UpTo(wall);

        HitAll(Cast(path.Approach, extents, Targets & Sweep.Movers), sweep.Direction);
        HitAll(Cast(path, extents, Targets), sweep.Direction);
        if (isBlocked)
            OnBulletHit(wall, sweep.Direction, withDeath: false);
        return path.Length;
    }

    private Span<Hit> Cast(Sweep path, Vector3 extents, int mask) =>
        TempHits.AsSpan(0, Physics.BoxCastAll(path.Ray, extents, Object.Rotation, TempHits, path.Length, mask));
}
