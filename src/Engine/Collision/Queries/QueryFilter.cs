namespace Vantors.Engine.Collision.Queries;

/// <summary>Which colliders a query sees.</summary>
internal readonly record struct QueryFilter(int Mask, Triggers Triggers)
{
    /// <summary>For a collider on one of the mask's layers.</summary>
    public bool Admits(Collider collider) => (Triggers == Triggers.Include || !collider.IsTrigger) && collider.Exists;
}
