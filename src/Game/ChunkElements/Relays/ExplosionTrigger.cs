using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Asks for explosives to go off whenever a running hostage enters it.</summary>
public sealed class ExplosionTrigger : Behaviour, ITriggerListener
{
    public Explosive[] Explosives { get; set; } = [];

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == Tags.RunningAgent)
            EventBus.Dispatch(new ShouldExplodeEvent(Explosives));
    }
}
