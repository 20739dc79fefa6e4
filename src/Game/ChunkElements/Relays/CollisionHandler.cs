using Vantors.Engine.Collision;
using Vantors.Game.Utilities;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Runs a callback, once, when a certain collider or one of certain layers enters its own.</summary>
public sealed class CollisionHandler : Behaviour, ITriggerListener
{
    private Collider _collider = null!;

    public int LayerMask { get; init; }

    public Collider? ObjectToCollide { get; init; }

    public Action? OnCollision { get; set; }

    public void OnTriggerEnter(Collider other)
    {
        if (other != ObjectToCollide && !LayerMask.Contains(other.Object.Layer))
            return;

        _collider.Enabled = false;
        OnCollision?.Invoke();
    }

    protected override void OnCreate()
    {
        _collider = Object.Require<Collider>();
        _collider.IsTrigger = true;
    }
}
