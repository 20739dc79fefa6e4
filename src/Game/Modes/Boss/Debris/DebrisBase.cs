using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Debris;

/// <summary>What thrown pieces and minions share: they announce themselves, and one bullet, any blast or the shield ends them.</summary>
public abstract class DebrisBase : Behaviour, IDebris, IHitTarget, IExplosionTarget
{
    public event Action<IDebris>? OnDie;

    public PoolItemType DestroyEffect { get; init; }

    public float GetShieldEnableDistance { get; init; } = 5;

    public float GetShieldCollisionDistance { get; init; } = 3;

    public bool IsInitialized { get; protected set; }

    /// <summary>It stays true for one that merely goes away with its scene.</summary>
    public bool IsAlive { get; private set; } = true;

    public abstract BossModeCompleteReason BossModeCompleteReason { get; }

    /// <summary>Null for a thrown piece.</summary>
    protected MinionSpawnerBehaviourBase? SpawnerBehaviour { get; private set; }

    /// <summary>Ties a minion to its spawner, so that it does not outlast the level's result.</summary>
    public void SetBehaviour(MinionSpawnerBehaviourBase behaviour)
    {
        SpawnerBehaviour = behaviour;
        behaviour.HelicopterDownEvent += Die;
        behaviour.LevelFinishedEvent += Die;
        behaviour.LevelLooseEvent += Die;
    }

    public Vector3 GetPosition() => Object.Position;

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => Die();

    public void Explode(Explosive bomb, float explosionRadius) => Die();

    public void ShieldCollision() => Die();

    public void Die()
    {
        if (!IsAlive || !Exists)
            return;

        IsAlive = false;
        IsInitialized = false;
        OnDying();
        Object.Destroy();
    }

    protected override void OnStart() => EventBus.Dispatch(new BossModeDebrisCreate(this));

    protected override void OnDestroy()
    {
        SpawnerBehaviour?.HelicopterDownEvent -= Die;
        SpawnerBehaviour?.LevelFinishedEvent -= Die;
        SpawnerBehaviour?.LevelLooseEvent -= Die;
        IsInitialized = false;
        OnDie?.Invoke(this);
        EventBus.Dispatch(new BossModeDebrisDestoy(this));
    }

    protected abstract void OnDying();

    protected void Spawn(PoolItemType effect) => PoolManager.SpawnObject(effect, Object.Position, Object.Rotation).Forget();

    protected void SpawnBlood(PoolItemType effect)
    {
        if (GlobalSettings.CanInstantiateBlood())
            Spawn(effect);
    }
}
