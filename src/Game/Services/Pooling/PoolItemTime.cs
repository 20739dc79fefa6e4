/*
 * Counts LifeTime down from each spawn and, at zero or below, puts the object away and files it
 * with PoolManager, from where the next PrepareSpawn starts the count afresh.
 */
namespace Vantors.Game.Services.Pooling;

/// <summary>A pooled object that hands itself back after some seconds of game time.</summary>
public class PoolItemTime : Behaviour, IPoolItem
{
    private float _lifeTimer;

    public required float LifeTime { get; init; }

    public bool ResetScaleOnDespawn { get; init; }

    public PoolItemType PoolItemType { get; set; }

    public SceneObject GetSceneObject() => Object;

    public virtual void PrepareSpawn()
    {
        _lifeTimer = LifeTime;
        Object.SetActive(true);
    }

    public virtual void ReturnToPool()
    {
        if (ResetScaleOnDespawn)
            Object.LocalScale = Vector3.One;
        // The pool deactivates nothing itself, so without this a free item would stay active.
        Object.SetActive(false);
        PoolManager.ReturnToPool(this);
    }

    protected override void OnCreate() => _lifeTimer = LifeTime;

    protected override void OnUpdate()
    {
        _lifeTimer -= Time.Delta;
        if (_lifeTimer <= 0)
            ReturnToPool();
    }
}
