using System.Buffers;
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Input;
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Modes.Cover.Shield;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.Skins;
using Vantors.Game.State;

namespace Vantors.Game.Shooting;

/// <summary>Sets off a level's explosives. A blast hurts, throws and ignites what is within its radius and on its own floor.</summary>
public sealed class ExplosionManager(Camera camera, IEnumerable<(float Bottom, float Height)> floors)
{
    /// <summary>So wide that whatever the blast reaches is thrown with its full force.</summary>
    public const float PushRadius = 1000000;

    private const int MostColliders = 1000;

    /// <summary>The shares of a blast's force that push a character at its very centre away, and that lift one anywhere.</summary>
    private const float CharacterPush = 0.1f;
    private const float CharacterLift = 0.003f;

    private readonly (float Bottom, float Height)[] _floors = [.. floors];

    /// <summary>The explosives that a neighbour has ignited and that have not gone off yet.</summary>
    private readonly HashSet<Explosive> _ignited = [];

    /// <summary>For a level that has no floors.</summary>
    public ExplosionManager(Camera camera) : this(camera, [(-1000, 2000)]) { }

    /// <param name="bullet">It is the blast of a rocket or grenade, which spares captives and ignites its neighbours at once.</param>
    public void ExplodeExplosive(Explosive explosive, bool bullet)
    {
        _ignited.Remove(explosive);
        explosive.IsDestroyed = true;
        explosive.TryBurnFloor();
        if (explosive.Exists)
            ExplodeBomb(explosive, bullet);
        if (!bullet)
            DoHaptic(explosive.HapticPower);
        PlayExplosionSound(explosive.HapticPower);
        LogAnalytics.TntUsed();
        explosive.Object.SetActive(false);
    }

    /// <summary>Sets off what a projectile has hit, which so counts as no miss.</summary>
    public void BulletExplode(SceneObject projectile, Explosive explosive)
    {
        var bullet = projectile.Get<BulletController>();
        ExplodeExplosive(explosive, bullet is RocketController or GrenadeController);
        bullet?.Miss = false;
    }

    public void ExplodeBombWithDelay(float delayBeforeExplosion, Explosive explosive)
    {
        _ignited.Add(explosive);
        Tween.DelayedCall(delayBeforeExplosion, () =>
        {
            if (_ignited.Contains(explosive))
                ExplodeExplosive(explosive, bullet: false);
        }).BindTo(camera);
    }

    private static void AddDamagedCharacter(Collider collider, Explosive bomb, bool isBullet, HashSet<IKillable> damaged)
    {
        if (collider.Object.Tag != Tags.KillableRagdoll || collider.Object.Get<SkinContainer>()?.Killable is not { IsAlive: true } victim)
            return;

        var away = collider.Bounds.Center - bomb.GetCenter();
        var isRunner = victim.Object.Tag == Tags.RunningAgent;
        var isOutOfHarm = isRunner ? away.Length() > bomb.RunningAgentExplosionRadius : isBullet;
        var isSpared = collider.Object.Layer == Layers.Hostage && (isOutOfHarm || RemoteConfigWrapper.ImmortalHostage);
        if (isSpared || !damaged.Add(victim))
            return;

        if (isRunner && ShieldsAgent.CanSpend && victim.Object.GetInChildren<CoverModeShieldActivaor>() is { } shield)
        {
            shield.Activate(new ShieldConstDirection(-away));
            return;
        }

        var impulse = bomb.ExplosionForce * CharacterPush / MathF.Pow(away.Length() + 1, 2);
        victim.Explode(DamageCause.Explosion, impulse, away.Normalized, bomb.Damage, upImpulse: bomb.ExplosionForce * CharacterLift);
        GameHintCollector.ShowHint(GameHintType.Explode, bomb.GetCenter());
    }

    /// <summary>A giant has no one collider for its whole body, so a blast hurts it through the first limb that it reaches.</summary>
    private static void HurtGiant(BossEnemy giant, Collider limb, Explosive bomb, HashSet<IKillable> damaged)
    {
        if (!giant.IsAlive || !damaged.Add(giant))
            return;

        var point = limb.ClosestPoint(bomb.GetCenter());
        var away = (limb.Bounds.Center - bomb.GetCenter()).Normalized;
        giant.Explode(limb, impulse: 0, point, away, bomb.Damage, upImpulse: 0, isOfGun: bomb.IsBulletExplosion);
    }

    private static void DoHaptic(ExplosionHapticPower power)
    {
        if (!RemoteConfigWrapper.ExplosionsHapticEnabled)
            return;

        float? intensity = power switch
        {
            ExplosionHapticPower.Low or ExplosionHapticPower.SilentLow or ExplosionHapticPower.Grenade => 0.4f,
            ExplosionHapticPower.Medium or ExplosionHapticPower.SilentMedium => 0.5f,
            ExplosionHapticPower.High or ExplosionHapticPower.SilentHigh => 0.6f,
            _ => null,
        };
        if (intensity is null)
            Log.Error("Unsupported explosion haptic power type");
        else
            Haptics.Pulse(intensity.Value, sharpness: 0);
    }

    private static void PlayExplosionSound(ExplosionHapticPower power) => AudioManager.Play(power switch
    {
        ExplosionHapticPower.Low => Sounds.ExplosionSmall,
        ExplosionHapticPower.Medium => Sounds.ExplosionMedium,
        ExplosionHapticPower.High => Sounds.ExplosionGreat,
        ExplosionHapticPower.Grenade => Sounds.ExplosionGrenade,
        _ => "",
    });

    private void ExplodeBomb(Explosive bomb, bool isBullet)
    {
        var center = bomb.GetCenter();
        var (bottom, height) = GetPatternLimit(center.Y);
        var damaged = new HashSet<IKillable>();

        // Each blast has a buffer to itself, because a prop may answer with a blast of its own.
        var reached = ArrayPool<Collider>.Shared.Rent(MostColliders);
        foreach (var collider in reached.AsSpan(0, Physics.OverlapSphere(center, bomb.ExplosionRadius, reached)))
        {
            if (collider.Exists && collider.Bounds.Center.Y is var y && y >= bottom && y <= bottom + height)
                Reach(collider, bomb, isBullet, damaged);
        }

        ArrayPool<Collider>.Shared.Return(reached, clearArray: true);
        bomb.OnExplode?.Invoke();
        PoolManager.SpawnObject(bomb.GetExplosionPrefab(), center, Quaternion.Identity).Forget();
        if (camera.Object.Parent is { } mount && !(isBullet && Data.LevelState.Mode == GameMode.Cover))
            Tween.Shake(mount, seconds: 0.9f, strength: 0.1f);
    }

    private (float Bottom, float Height) GetPatternLimit(float explosionY) => _floors.LastOrDefault(floor => floor.Bottom < explosionY);

    private void Reach(Collider collider, Explosive bomb, bool isBullet, HashSet<IKillable> damaged)
    {
        var target = collider.Object;
        if (target.Layer == Layers.Enemy && target.GetInParents<BossEnemy>() is { } giant)
        {
            HurtGiant(giant, collider, bomb, damaged);
        }
        else if (target.Layer is Layers.Enemy or Layers.Hostage)
        {
            AddDamagedCharacter(collider, bomb, isBullet, damaged);
        }
        else if (target.Tag == Tags.TargetExplosion)
        {
            target.Get<IExplosionTarget>()?.Explode(bomb, PushRadius);
        }
        else if (collider.AttachedBody is { } body)
        {
            if (target.Layer == Layers.Explosive && target.Get<Explosive>() is { } neighbour)
                Ignite(neighbour, bomb, isBullet);
            if (!body.IsKinematic)
                body.AddExplosionForce(bomb.ExplosionForce, bomb.GetCenter(), PushRadius, Explosive.UpwardModifier);
        }
    }

    private void Ignite(Explosive neighbour, Explosive bomb, bool isBullet)
    {
        if (neighbour.IsDestroyed || !(neighbour.ParticipateInSequences || bomb.ForceTriggerSequence))
            return;

        neighbour.IsDestroyed = true;
        ExplodeBombWithDelay(isBullet ? 0 : neighbour.GetExplosionDelay(), neighbour);
    }
}
