/*
 * Lends out scene objects by kind and keeps the returned ones for reuse. A spawn takes a free item
 * or instantiates the kind's template, places it and then calls PrepareSpawn; the item later comes
 * back through ReturnToPool. Only free items are listed, so one that is lent out is unknown to the
 * pool until it returns. The static operations work on the instance that the constructor publishes
 * and DeInit withdraws, while the configuration outlives both.
 */
using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.Services.Pooling;

/// <summary>
/// A level's pool of effects and projectiles. Every caller must accept that a spawn gives nothing: for <see cref="PoolItemType.None"/>,
/// for a broken template, and between levels.
/// </summary>
public sealed class PoolManager
{
    private static readonly (PoolItemType Kind, int Count)[] Prewarmed =
    [
        (PoolItemType.EnemyBlood, 3),
        (PoolItemType.BulletHit, 5),
        (PoolItemType.PlayerPistolShootEffect, 3),
        (PoolItemType.PlayerPistolBulletShell, 3),
        (PoolItemType.BarrelExplosion, 1),
        (PoolItemType.BarrelSmallExplosion, 1),
        (PoolItemType.C4Explosion, 1),
        (PoolItemType.FireOnFloor, 1),
        (PoolItemType.FireSmallOnFloor, 1),
    ];

    private readonly Dictionary<PoolItemType, List<IPoolItem>> _pool = [];
    private readonly Dictionary<PoolItemType, SceneObjectLink> _itemPrototypes = [];

    /// <summary>Makes the level's pool, which the static operations then use.</summary>
    public PoolManager()
    {
        // Published before the prewarming below, which gets its items through the static GetItem.
        Shared.Instance = this;
        // The low-effects rows come second, so they overwrite the usual template of the same kind
        // and leave the other kinds as they are.
        foreach (var info in Shared.Config.PoolItemInfos.Concat(GlobalSettings.PerformanceLowEffects ? Shared.Config.LowPoolItems : []))
            _itemPrototypes[info.Type] = info.Prefab;
        // A kind without a template is skipped here, as each attempt to create it would log an
        // error.
        foreach (var (kind, count) in Prewarmed.Where(row => _itemPrototypes.ContainsKey(row.Kind)))
            Prewarm(kind, count).Forget();
    }

    /// <summary>True while a level's pool exists.</summary>
    public static bool IsActive => Shared.Instance is not null;

    private static SharedState Shared => Run.State<SharedState>();

    public static Task SetPoolConfig(PoolConfig config)
    {
        // Read only when a pool is constructed, so it must be set before the level's services are
        // made; a later change counts from the next pool.
        Shared.Config = config;
        return Task.CompletedTask;
    }

    public static Task<SceneObject?> SpawnObject(PoolItemType kind) => Spawn(kind, parent: null, pose: null);

    public static Task<SceneObject?> SpawnObject(PoolItemType kind, SceneObject parent) => Spawn(kind, parent, pose: null);

    public static Task<SceneObject?> SpawnObject(PoolItemType kind, Vector3 position, Quaternion rotation, SceneObject? parent = null) =>
        Spawn(kind, parent, (position, rotation));

    /// <summary>The item of a kind that was returned last, or a new one.</summary>
    public static async ValueTask<IPoolItem?> GetItem(PoolItemType kind)
    {
        // Whoever calls this directly gets an item that is not prepared, and must call
        // PrepareSpawn on it.
        if (Shared.Instance is not { } pool || kind == PoolItemType.None)
            return null;

        return pool.TakeFree(kind) ?? await pool.Create(kind);
    }

    /// <summary>Called by the items themselves, once they have deactivated their object.</summary>
    public static void ReturnToPool(IPoolItem item)
    {
        // An item listed twice would be lent to two callers at once, and a destroyed object can't
        // be lent again, so both are turned away.
        if (Shared.Instance?.FreeItems(item.PoolItemType) is not { } free || free.Contains(item) || !item.GetSceneObject().Exists)
            return;

        // Detached, the item is not taken along when its former parent is destroyed.
        item.GetSceneObject().SetParent(null, keepWorldPose: true);
        free.Add(item);
    }

    /// <summary>Forgets the items; their objects end with the scene.</summary>
    public void DeInit()
    {
        _pool.Clear();
        _itemPrototypes.Clear();
        Shared.Instance = null;
    }

    private static async Task<SceneObject?> Spawn(PoolItemType kind, SceneObject? parent, (Vector3 Position, Quaternion Rotation)? pose)
    {
        if (await GetItem(kind) is not { } item)
            return null;

        var spawned = item.GetSceneObject();
        if (parent is not null)
        {
            spawned.SetParent(parent, keepWorldPose: false);
            spawned.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        }

        // Comes after the parenting, so a given pose replaces the zero local pose set above.
        if (pose is var (position, rotation))
            spawned.SetPose(position, rotation);

        // Last, so that the object appears only once it is in place.
        item.PrepareSpawn();
        return spawned;
    }

    private static async Task Prewarm(PoolItemType kind, int count)
    {
        var items = new List<IPoolItem?>();
        // All items are taken before any goes back. If each were returned at once, the next
        // GetItem would hand out the same one, and a count of 3 would leave a single object.
        while (items.Count < count)
            items.Add(await GetItem(kind));
        items.ForEach(item => item?.ReturnToPool());
    }

    /// <summary>
    /// Makes the kind's list on first use, so the result is never null.
    /// </summary>
    private List<IPoolItem> FreeItems(PoolItemType kind) => _pool.TryGetValue(kind, out var free) ? free : _pool[kind] = [];

    private IPoolItem? TakeFree(PoolItemType kind)
    {
        var free = FreeItems(kind);
        while (free is [.., var item])
        {
            // Removed before the check, so destroyed objects drop out on the way: with A alive and
            // B destroyed in [A, B], B is discarded and A is returned.
            free.RemoveAt(free.Count - 1);
            if (item.GetSceneObject().Exists)
                return item;
        }

        return null;
    }

    private async Task<IPoolItem?> Create(PoolItemType kind)
    {
        try
        {
            // The lookup is inside the try, so a kind without a template also ends as a logged
            // error and null.
            var item = (await _itemPrototypes[kind].InstantiateAsync(parent: null)).Require<IPoolItem>();
            // ReturnToPool picks the free list by this value.
            item.PoolItemType = kind;
            return item;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Error($"PoolManager can't instantiate {kind}: {exception.Message}");
            return null;
        }
    }

    private sealed class SharedState
    {
        public PoolConfig Config { get; set; } = new();

        public PoolManager? Instance { get; set; }
    }
}
