namespace Vantors.Engine.Collision;

/// <summary>
/// A behaviour that hears, after each physics step, what overlaps the colliders of its object or of its object's body, where one
/// of the two is a trigger. It must be there by the first step after the collider was enabled.
/// </summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider other) { }

    void OnTriggerStay(Collider other) { }

    /// <summary>Also called when the other collider was switched off or destroyed.</summary>
    void OnTriggerExit(Collider other) { }
}
