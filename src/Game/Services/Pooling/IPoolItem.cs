namespace Vantors.Game.Services.Pooling;

/// <summary>A behaviour whose object is lent out by the <see cref="PoolManager"/> and hands itself back.</summary>
public interface IPoolItem
{
    /// <summary>Written by the pool when it makes the object.</summary>
    PoolItemType PoolItemType { get; set; }

    SceneObject GetSceneObject();

    /// <summary>Makes the object ready and visible.</summary>
    void PrepareSpawn();

    /// <summary>Deactivates the object and hands it back.</summary>
    void ReturnToPool();
}
