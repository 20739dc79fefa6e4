/*
 * Waits for the first contact with an object that is both on the Hard layer and tagged Floor, then
 * swaps the whole prop for its parts and wakes the optional linked prop.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A falling prop that bursts into its parts when it lands on a floor.</summary>
public sealed class DestroyerByFloor : Behaviour, IContactListener
{
    private bool _isDestroyed;

    public required RigidBody Rigidbody { get; init; }

    public required Collider Collider { get; init; }

    public RigidbodyScriptActivated? ScriptActivated { get; init; }

    public required SceneObject FullObject { get; init; }

    public required SceneObject PartsObject { get; init; }

    public void OnContactEnter(Contact contact)
    {
        if (_isDestroyed || contact.Other.Object is not { Layer: Layers.Hard, Tag: Tags.Floor })
            return;

        // Further contacts must not repeat the swap.
        _isDestroyed = true;
        // The parts take over the fall, so the velocity has to be copied before the whole body is
        // frozen.
        foreach (var part in PartsObject.GetAllInChildren<RigidBody>())
            part.Velocity = Rigidbody.Velocity;
        Collider.Enabled = false;
        Rigidbody.Freeze();
        FullObject.SwapFor(PartsObject);
        ScriptActivated?.DoActivate();
    }
}
