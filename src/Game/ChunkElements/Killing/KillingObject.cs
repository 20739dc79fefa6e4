/*
 * Decides whom a trigger harms, and how. OnTriggerEnter filters by layer, asks the subclass
 * through CanHandleTrigger, and looks for a living Killable above the collider. EnemyAnnihilation
 * then chooses between Annihilate and Kill. Subclasses supply the condition and the direction of
 * the impulse, and may replace the other virtual steps.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Services;
using Vantors.Game.Utilities;

namespace Vantors.Game.ChunkElements.Killing;

/// <summary>A prop that kills the characters who come inside its trigger.</summary>
public abstract class KillingObject : Behaviour, ITriggerListener
{
    /// <summary>
    /// Raised after the chosen path has run, whereas the event on the bus goes out before the harm.
    /// </summary>
    public event Action<Killable>? CharacterKilled;

    public KillingObjectType ObjectType { get; init; }

    public float Impulse { get; set; }

    public int Damage { get; set; }

    /// <summary>Wipes characters out instead of killing them.</summary>
    public bool EnemyAnnihilation { get; set; }

    /// <summary>
    /// Overriding this changes only the cause passed to Annihilate; Kill maps ObjectType by itself.
    /// </summary>
    protected virtual DamageCause AnnihilationCause => KillingObjectTypeToDamageCause(ObjectType);

    public static DamageCause KillingObjectTypeToDamageCause(KillingObjectType type)
    {
        // An undefined value is logged and still becomes Squashed. A defined type without its own
        // case below also becomes Squashed, but with no log entry.
        if (!Enum.IsDefined(type))
            Log.Error($"There is no DamageCause for KillingObjectType: {type}");

        return type switch
        {
            KillingObjectType.Wreckage => DamageCause.Wreckage,
            KillingObjectType.Trap => DamageCause.Trap,
            KillingObjectType.Loader => DamageCause.Loader,
            KillingObjectType.Bridge => DamageCause.Bridge,
            _ => DamageCause.Squashed,
        };
    }

    public virtual void OnTriggerEnter(Collider other)
    {
        if (!LayerMaskCustom.SmallCharacter.Contains(other.Object.Layer))
            return;

        // A character already killed is passed over, so its other colliders entering the trigger
        // do not harm it again.
        if (!CanHandleTrigger())
            OnHarmlessContact();
        else if (other.Object.GetInParents<Killable>() is { IsKilled: false } character)
            HandleTriggerCollision(character, other);
    }

    /// <summary>
    /// Does nothing by default, so someone already inside when the prop turns harmful is not hit by
    /// staying. KillingKinematic forwards this to OnTriggerEnter to catch them.
    /// </summary>
    public virtual void OnTriggerStay(Collider other) { }

    protected abstract bool CanHandleTrigger();

    /// <summary>
    /// Called when a small character touches the prop while CanHandleTrigger is false, before any
    /// Killable is looked up.
    /// </summary>
    protected virtual void OnHarmlessContact() { }

    protected abstract Vector3 GetKillImpulseDirection(Collider other);

    protected virtual void Annihilate(Killable character)
    {
        EventBus.Dispatch(new CharacterAffectedByKillingObjectEvent(character, this, Annihilated: true));
        character.Annihilate(withPoints: true, AnnihilationCause);
    }

    private void HandleTriggerCollision(Killable character, Collider other)
    {
        if (EnemyAnnihilation)
            Annihilate(character);
        else
            Kill(character, other);
        CharacterKilled?.Invoke(character);
    }

    private void Kill(Killable character, Collider other)
    {
        EventBus.Dispatch(new CharacterAffectedByKillingObjectEvent(character, this, Annihilated: false));
        character.Explode(KillingObjectTypeToDamageCause(ObjectType), Impulse, GetKillImpulseDirection(other), Damage, upImpulse: 0);
    }

    /// <summary>A killing prop is about to harm a character.</summary>
    public sealed record CharacterAffectedByKillingObjectEvent(Killable Character, KillingObject KillingObject, bool Annihilated)
        : GameEvent;
}
