namespace Vantors.Engine.Navigation.Surface;

/// <summary>A square of the ground plan with all its levels. No cell crosses its border, so it can be cut anew by itself.</summary>
internal sealed class Tile(Vector2 corner)
{
    public const float Size = 8;

    public Outline Square =>
        Outline.Around([corner, corner + new Vector2(Size, 0), corner + new Vector2(Size), corner + new Vector2(0, Size)]);

    /// <summary>The surface before any obstacle is cut out of it.</summary>
    public List<Patch> Baked { get; } = [];

    public List<Cell> Cells { get; } = [];

    /// <summary>The tiles that its cells can lead into, itself among them.</summary>
    public List<Tile> Neighbours { get; } = [];

    public bool NeedsLinks { get; set; }

    /// <summary>Whether the ground plan of a box reaches into it.</summary>
    public bool Touches(Bounds bounds) =>
        Vector2.LessThanOrEqualAll(bounds.Min.XZ, corner + new Vector2(Size)) && Vector2.LessThanOrEqualAll(corner, bounds.Max.XZ);

    public void Link(float step)
    {
        NeedsLinks = false;
        foreach (var cell in Cells)
        {
            cell.Portals.Clear();
            foreach (var neighbour in Neighbours)
            {
                foreach (var other in neighbour.Cells)
                    cell.LinkTo(other, step);
            }
        }
    }
}
