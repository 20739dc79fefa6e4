/*
 * Filters the contacts of its body by layer, spawn limit, impulse and excluded colliders, then
 * spawns one pooled effect at each contact point.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Raises dust, in the look of the level's world, wherever its body lands hard.</summary>
public sealed class CollisionEffectSpawner : Behaviour, IContactListener
{
    private int _spawnCount;

    public float ImpulseFilter { get; init; }

    /// <summary>0 for no limit.</summary>
    public int MaxSpawnCount { get; init; }

    public required int LayerMask { get; init; }

    public required PoolItemType EffectTemplate { get; init; }

    public IReadOnlyList<Collider> Exclusion { get; init; } = [];

    public void OnContactEnter(Contact contact)
    {
        if (!LayerMask.Contains(contact.Other.Object.Layer) || (MaxSpawnCount > 0 && _spawnCount >= MaxSpawnCount)
            || contact.Impulse.Length() < ImpulseFilter || Exclusion.Contains(contact.Other))
        {
            return;
        }

        // The template is only a request: the world settings turn it into the effect that is
        // spawned.
        var effect = GlobalSettings.Worlds.GetLevelEffect(EffectTemplate);
        foreach (var point in contact.Points)
            PoolManager.SpawnObject(effect, point, Quaternion.Identity).Forget(this);
        // Points are counted, not contacts, and the limit is checked before the loop: with a limit
        // of 5 and 4 spent, a contact with 3 points spawns all 3 and ends at 7.
        _spawnCount += contact.Points.Length;
    }
}
