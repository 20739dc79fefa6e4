using Vantors.Engine.Collision;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Shooting;

namespace Vantors.Game.Modes.Boss.Debris;

/// <summary>Makes a piece of debris blow up when it is shot down: it takes its neighbours along, and hurts a giant who is near.</summary>
public sealed class BossDebrisExploder : Behaviour
{
    private readonly Collider[] _tempColliders = new Collider[10];

    public required float ExplosionRadius { get; init; }

    public required BossDebris Debris { get; init; }

    public required Explosive Explosive { get; init; }

    protected override void OnCreate() => Debris.OnDie += Explode;

    private void Explode(IDebris _)
    {
        // A piece that goes away with its scene must not kill the giant of a level that is being left.
        if (Debris.IsAlive)
            return;

        AudioManager.Play(Sounds.ExplosionGreat);
        var count = Physics.OverlapSphere(
            Explosive.GetCenter(), ExplosionRadius, _tempColliders, LayerMaskCustom.Enemy | LayerMaskCustom.Debris);
        Collider? nearest = null;
        foreach (var collider in _tempColliders.AsSpan(0, count))
        {
            if (collider.Object.Tag == Tags.TargetExplosion)
                collider.Object.Get<IExplosionTarget>()?.Explode(Explosive, ExplosionManager.PushRadius);
            else if (collider.Object.GetInParents<BossEnemy>() is not null && (nearest is null || GapTo(collider) < GapTo(nearest)))
                nearest = collider;
        }

        if (nearest is not null)
            Hurt(nearest);
    }

    private float GapTo(Collider collider) => Vector3.DistanceSquared(collider.ClosestPoint(Object.Position), Object.Position);

    private void Hurt(Collider limb)
    {
        var point = limb.ClosestPoint(Object.Position);
        var damage = (int)MathF.Round(Explosive.Damage * RemoteConfigWrapper.BossModeExplosionDamageModifier);
        limb.Object.GetInParents<BossEnemy>()?.Explode(limb, impulse: 1, point, (Object.Position - point).Normalized, damage, upImpulse: 0);
    }
}
