using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Plowing;

/// <summary>A trigger that ploughs through whatever can be ploughed.</summary>
public sealed class PlowCollider : Behaviour, ITriggerListener
{
    public void OnTriggerEnter(Collider other)
    {
        other.Object.Get<ActivatedByPlowParent>()?.Activate();
        other.Object.Get<ActivatedByPlowChild>()?.Activate(isForce: true);
    }
}
