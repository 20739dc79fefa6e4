using Vantors.Engine.Collision;
using Vantors.Game.Utilities;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Runs a callback, once, when a character of certain layers enters its trigger.</summary>
public sealed class CharacterCollisionEvent : Behaviour, ITriggerListener
{
    public required int LayerMask { get; init; }

    public Action? OnCharacterCollision { get; set; }

    public void OnTriggerEnter(Collider other)
    {
        if (!LayerMask.Contains(other.Object.Layer))
            return;

        Object.Require<Collider>().Enabled = false;
        OnCharacterCollision?.Invoke();
    }
}
