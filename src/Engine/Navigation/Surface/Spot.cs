namespace Vantors.Engine.Navigation.Surface;

/// <summary>A point of the surface, and the cell that holds it.</summary>
internal readonly record struct Spot(Cell Cell, Vector3 Position)
{
    public Vector2 Point => Position.XZ;
}
