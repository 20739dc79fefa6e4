using Vantors.Engine.Collision;
using Vantors.Game.Services;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Asks for explosives to go off whenever a running hostage enters it.</summary>
public sealed class ExplosionTrigger : Behaviour, ITriggerListener
{
    public Explosive[] Explosives { get; set; } = [];

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == Tags.RunningAgent)
            GlobalEventDispatcher.Instance.Dispatch(new ShouldExplodeEvent(Explosives));
    }
}
