using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A frozen prop that a woken neighbour of its own kind wakes.</summary>
internal interface IChainLink
{
    bool IsActivated { get; }

    void Activate();
}

/// <summary>Wakes the props of one kind around a place, and through them all that they touch in turn.</summary>
internal sealed class ChainReaction<T> where T : class, IChainLink
{
    private const int Mask = LayerMaskCustom.HardCustomInteraction | LayerMaskCustom.SoftCustomInteraction;

    private readonly Collider[] _found = new Collider[10];
    private readonly Queue<T> _waiting = [];

    public void Spread(Vector3 center, float radius)
    {
        foreach (var collider in _found.AsSpan(0, Physics.OverlapSphere(center, radius, _found, Mask)))
        {
            if (collider.AttachedBody?.Object.Get<T>() is { IsActivated: false } neighbour)
                _waiting.Enqueue(neighbour);
        }

        Array.Clear(_found);
        while (_waiting.TryDequeue(out var next))
            next.Activate();
    }
}
