using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Shows a pooled effect at its own place.</summary>
public sealed class EffectSpawner : Behaviour
{
    public required PoolItemType EffectType { get; init; }

    public void Spawn() => PoolManager.SpawnObject(EffectType, Object.Position, Object.Rotation).Forget(this);
}

/// <summary>Shows several effects at once.</summary>
public sealed class EffectSpawnerGroup : Behaviour
{
    public required EffectSpawner[] Spawners { get; init; }

    public void Spawn() => Array.ForEach(Spawners, spawner => spawner.Spawn());
}

/// <summary>Plays a sound when it is asked to.</summary>
public sealed class SoundSpawner : Behaviour
{
    public required string SoundEffect { get; init; }

    public void Spawn() => AudioManager.Play(SoundEffect);
}
