using Vantors.Game.Characters;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.State;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Game.Skins.Effects;

/// <summary>A creature whose head pops off at a head shot, while its body sinks down unpushed.</summary>
public abstract class HeadLosingSkinEffects(PoolItemType headShot, PoolItemType fountain, string deathSound) : BaseSkinEffects
{
    protected abstract PoolItemType Damage { get; }

    /// <summary>Plays on the body at every kill.</summary>
    protected virtual PoolItemType Death => None;

    public override void DamageEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction) =>
        Splash(Damage, position, direction);

    public override void KillEffect(PlayerBulletEffect effects, Vector3 position, Vector3 direction, bool isHeadShot)
    {
        if (!GlobalSettings.CanInstantiateBlood())
            return;

        if (isHeadShot)
            LoseHead(position);
        else
            Splash(Damage, position, direction);
        PoolManager.SpawnObject(Death, SkinBody.BodyTransform).Forget(this);
    }

    public override void KillSound() => AudioManager.Play(deathSound);

    public override bool IsNeedKillImpulse(bool isHeadTarget) => !isHeadTarget;

    private void LoseHead(Vector3 position)
    {
        SkinBody.DisableHeadCollider();
        ((EnemyPartsSkinMeshRenderer)MeshRenderer).HideHead();
        PoolManager.SpawnObject(headShot, position, Quaternion.Identity).Forget(this);
        PoolManager.SpawnObject(fountain, SkinBody.HeadTransform).Forget(this);
    }
}

/// <summary>What is seen and heard when an alien is hit.</summary>
public sealed class AlienSkinEffects() : HeadLosingSkinEffects(AlienHeadShot, AlienHeadFountain, Sounds.AlienDeath)
{
    protected override PoolItemType Damage => AlienDamage;
}

/// <summary>What is seen and heard when a robot is hit.</summary>
public sealed class RobotSkinEffects() : HeadLosingSkinEffects(RobotHeadShot, RobotHeadFountain, Sounds.RobotDeath)
{
    protected override PoolItemType Damage => RobotDamage;

    protected override PoolItemType Death => RobotDeath;
}

/// <summary>What is seen and heard when a zombie is hit.</summary>
public sealed class ZombieSkinEffects() : HeadLosingSkinEffects(ZombieHeadShot, ZombieHeadFountain, Sounds.ZombieDeath)
{
    protected override PoolItemType Damage => IsCoverScene ? ZombieDamageCover : ZombieDamage;
}
