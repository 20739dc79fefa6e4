/*
 * Remembers where each hand was last swept, and casts a sphere from there to its present place in
 * every Update. Living characters on the way are handed to Sweep, which blows them up with the
 * configured impulse. BeginChase adds the hands of the boss's skin, and AddSpheres takes further
 * ones at any time.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Lets the giant's hands kill whom they pass through, also while it falls.</summary>
public sealed class SweepSphereService : IDestroyBossService
{
    private const int DeadlyDamage = 1000;

    /// <summary>
    /// Reused for every cast, and the limit of what one hand can hit in a frame.
    /// </summary>
    private readonly Hit[] _tempHits = new Hit[20];
    private (SweepSphere Sphere, Vector3 OldPosition)[] _spheres = [];

    /// <summary>What a giant's hand does to a character.</summary>
    public static void Sweep(IKillable victim, Vector3 direction)
    {
        var config = Data.Configs.DestroyBossModeConfig;
        victim.Explode(DamageCause.Sweep, config.BossHandsKillImpulse, direction, DeadlyDamage, config.BossHandsKillImpulseUp);
    }

    /// <summary>
    /// A skin body of another type has no hands, and adds nothing.
    /// </summary>
    public void BeginChase(DestroyBossEnemy boss) => AddSpheres((boss.Enemy.Skin.Body as DestroyBossSkinBody)?.GetSweepSpheres() ?? []);

    /// <summary>
    /// Each hand starts from where it is now, so its first cast does not reach back to some other
    /// place.
    /// </summary>
    public void AddSpheres(IEnumerable<SweepSphere> spheres) =>
        _spheres = [.. _spheres, .. spheres.Select(sphere => (sphere, sphere.Object.Position))];

    public void Update()
    {
        // By reference, since a copy would lose the new OldPosition.
        foreach (ref var hand in _spheres.AsSpan())
        {
            var way = hand.Sphere.Object.Position - hand.OldPosition;
            // OldPosition stays as it is, so slow movement adds up: at 0.006 a frame, the second
            // frame sweeps 0.012.
            if (way.Length() <= DetectorService.Standstill)
                continue;

            Check(new Ray(hand.OldPosition, way), hand.Sphere.Radius, way.Length());
            hand.OldPosition += way;
        }
    }

    private void Check(Ray way, float radius, float length)
    {
        var count = Physics.SphereCastAll(way, radius, _tempHits, length, LayerMaskCustom.SmallCharacter);
        foreach (var hit in _tempHits.AsSpan(0, count))
        {
            // The collider may sit on a limb, so the character is sought among its parents.
            // IsAlive is asked for each hit, which passes over a victim that an earlier collider
            // has killed.
            if (hit.Object?.GetInParents<IKillable>() is { IsAlive: true } victim)
                Sweep(victim, way.Direction);
        }
    }
}
