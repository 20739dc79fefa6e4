using Vantors.Engine.Collision;
using Vantors.Game.Characters;

namespace Vantors.Game.ChunkElements.Killing;

/// <summary>A scripted part or a zone that kills whoever is inside it, and asks for the explosives that it hits to go off.</summary>
public sealed class KillingKinematic : KillingObject, IContactListener
{
    private Vector3? _impulseDirection;

    public required Collider Collider { get; init; }

    public void SetCustomImpulse(float impulse, Vector3 direction)
    {
        Impulse = impulse;
        _impulseDirection = direction;
    }

    public override void OnTriggerStay(Collider other) => OnTriggerEnter(other);

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.Object.Layer == Layers.Explosive && CanHandleTrigger())
            ShouldExplodeEvent.RaiseFor(contact.Other.Object.GetInParents<Explosive>());
    }

    protected override void OnStart() => Enabled = Damage > 0;

    protected override bool CanHandleTrigger() => Enabled && Damage > 0;

    protected override void Annihilate(Killable character) { }

    protected override Vector3 GetKillImpulseDirection(Collider other) =>
        _impulseDirection ?? (other.Bounds.Center - Collider.Bounds.Center).Normalized;
}
