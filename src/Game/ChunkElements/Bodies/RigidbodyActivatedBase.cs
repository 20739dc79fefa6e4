/*
 * Gives derived props a one-time wake-up: Activate releases the body, then OnActivated raises the
 * event, which overrides may precede with their own work.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A prop that lies frozen until something wakes it, once.</summary>
public abstract class RigidbodyActivatedBase : Behaviour
{
    public event Action? Activated;

    public required RigidBody Rigidbody { get; init; }

    public bool IsActivated { get; private set; }

    protected void Activate()
    {
        if (IsActivated)
            return;

        // Set first, so that a chain reaction coming back to this prop stops here.
        IsActivated = true;
        Rigidbody.Release();
        OnActivated();
    }

    protected virtual void OnActivated() => Activated?.Invoke();
}
