using Vantors.Game.ChunkElements;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Reports, while it is enabled, that an explosive has gone off.</summary>
public sealed class ExplosionListener : Behaviour
{
    public event Action? Explode;

    public required Explosive Explosive { get; init; }

    protected override void OnEnable() => Explosive.OnExplode += OnExplode;

    protected override void OnDisable() => Explosive.OnExplode -= OnExplode;

    private void OnExplode() => Explode?.Invoke();
}

/// <summary>Sets off explosives that lie ready.</summary>
public sealed class ExplosionExplode : Behaviour
{
    public required Explosive[] Explosives { get; init; }

    public void Explode() => EventBus.Dispatch(new ShouldExplodeEvent(Explosives));
}

/// <summary>Makes an explosive at its own place, and sets it off.</summary>
public sealed class ExplosionSpawner : Behaviour
{
    public required Template Explosive { get; init; }

    public void Spawn()
    {
        var blast = Explosive.Instantiate();
        blast.SetPose(Object.Position, Object.Rotation);
        EventBus.Dispatch(new ShouldExplodeEvent(blast.Require<Explosive>()));
    }
}
