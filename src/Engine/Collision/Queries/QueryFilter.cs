namespace Vantors.Engine.Collision.Queries;

/// <summary>Which colliders a query sees. It reads them afresh, so a change of layer counts at once.</summary>
internal readonly record struct QueryFilter(int Mask, Triggers Triggers)
{
    public bool Admits(Collider collider) =>
        (Mask >> collider.Object.Layer & 1) != 0 && (Triggers == Triggers.Include || !collider.IsTrigger) && collider.Exists;
}
