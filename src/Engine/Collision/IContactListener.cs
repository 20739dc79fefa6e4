namespace Vantors.Engine.Collision;

/// <summary>A behaviour that hears, after each physics step, of the solid contacts of its object's colliders or body.</summary>
public interface IContactListener
{
    void OnContactEnter(Contact contact) { }

    /// <summary>Called for each further step until both sides are asleep.</summary>
    void OnContactStay(Contact contact) { }

    /// <summary>Also called when either side leaves the simulation.</summary>
    void OnContactExit(Collider other) { }
}

/// <summary>What happened between two solid colliders in one physics step.</summary>
public readonly ref struct Contact(Collider other, Vector3 impulse, ReadOnlySpan<Vector3> points)
{
    public Collider Other { get; } = other;

    /// <summary>The push that the listener's side received, in newton seconds.</summary>
    public Vector3 Impulse { get; } = impulse;

    /// <summary>One to four places in the world.</summary>
    public ReadOnlySpan<Vector3> Points { get; } = points;
}
