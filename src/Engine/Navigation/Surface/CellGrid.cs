/*
 * Divides the ground plan into square tiles, made on demand, and holds the walkable cells of each.
 * Callers Fill as many tiles as they need and then call Link once, which rebuilds the portals of
 * the flagged tiles, raises Version and numbers the islands afresh. Nearest relies on those
 * numbers when it is asked for one island. Replaced cells go to a pool that all tiles share, so an
 * old reference may come to stand for another patch.
 */
namespace Vantors.Engine.Navigation.Surface;

/// <summary>The cells of a surface, tile by tile.</summary>
internal sealed class CellGrid(float stepHeight)
{
    private readonly Dictionary<long, Tile> _byPlace = [];
    private readonly Stack<Cell> _spare = [];
    private readonly Stack<Cell> _flood = [];

    public List<Tile> Tiles { get; } = [];

    public bool IsAsBaked { get; set; } = true;

    /// <summary>Counts up whenever cells are replaced; a <see cref="Spot"/> from before is then void.</summary>
    public int Version { get; private set; }

    /// <summary>The tiles under a box, made where there are none yet.</summary>
    public IEnumerable<Tile> TilesUnder(Bounds bounds) =>
        from x in Enumerable.Range(Index(bounds.Min.X), Index(bounds.Max.X) - Index(bounds.Min.X) + 1)
        from z in Enumerable.Range(Index(bounds.Min.Z), Index(bounds.Max.Z) - Index(bounds.Min.Z) + 1)
        select At(x, z) ?? AddTile(x, z);

    /// <summary>Gives a tile new cells, which lead nowhere until <see cref="Link"/>.</summary>
    public void Fill(Tile tile, List<Patch> patches)
    {
        foreach (var cell in tile.Cells)
            _spare.Push(cell);

        tile.Cells.Clear();
        foreach (var patch in patches)
        {
            // A reused cell keeps its old portals and island number until Link, so no search may
            // run in between.
            tile.Cells.Add(_spare.TryPop(out var cell) ? cell : new Cell());
            tile.Cells[^1].Become(patch);
        }

        // The neighbours' portals still point at the replaced cells. The tile is in its own list,
        // so it is flagged too.
        foreach (var neighbour in tile.Neighbours)
            neighbour.NeedsLinks = true;
    }

    public void Link()
    {
        Version++;
        foreach (var tile in Tiles)
        {
            if (tile.NeedsLinks)
                tile.Link(stepHeight);
            foreach (var cell in tile.Cells)
                cell.Island = 0;
        }

        // Flooding crosses tile borders, so the links and zeros of all tiles must be complete
        // first.
        var islands = 0;
        foreach (var tile in Tiles)
        {
            foreach (var cell in tile.Cells)
            {
                if (cell.Island == 0)
                    Flood(cell, ++islands);
            }
        }
    }

    /// <summary>The nearest spot within a distance, on any island or on the given one.</summary>
    public Spot? Nearest(Vector3 point, float maxDistance, int? island = null)
    {
        Spot? nearest = null;
        // Starting with the point's own tile shrinks maxDistance early: a spot 1.2 away rules out
        // tiles further off than that.
        if (At(Index(point.X), Index(point.Z)) is { } home)
            Search(home, point, island, ref maxDistance, ref nearest);

        foreach (var tile in Tiles)
        {
            if (tile.Touches(Bounds.Around(point, new Vector3(maxDistance))))
                Search(tile, point, island, ref maxDistance, ref nearest);
        }

        return nearest;
    }

    private static void Search(Tile tile, Vector3 point, int? island, ref float within, ref Spot? nearest)
    {
        foreach (var cell in tile.Cells)
        {
            if (cell.Island != (island ?? cell.Island) || !cell.Bounds.Grown(within).Contains(point))
                continue;

            // The spot is nearest on the ground plan but judged by its full distance: a level
            // floor 3 above the point counts as 3.
            var spot = cell.Nearest(point.XZ);
            if (Vector3.Distance(spot.Position, point) is var distance && distance <= within)
            {
                nearest = spot;
                within = distance;
            }
        }
    }

    /// <summary>
    /// Rounding down keeps the tiles on either side of zero apart: -3 / 8 gives -1, where a bare
    /// cast gives 0.
    /// </summary>
    private static int Index(float coordinate) => (int)MathF.Floor(coordinate / Tile.Size);

    /// <summary>
    /// Keys are distinct while z stays from -2^19 to 2^19 - 1; without that limit, (1, -1) and (0,
    /// 2^20 - 1) would collide.
    /// </summary>
    private static long Place(int x, int z) => ((long)x << 20) + z;

    private Tile? At(int x, int z) => _byPlace.GetValueOrDefault(Place(x, z));

    private Tile AddTile(int x, int z)
    {
        var tile = _byPlace[Place(x, z)] = new Tile(new Vector2(x, z) * Tile.Size);
        Tiles.Add(tile);
        tile.Neighbours.Add(tile);
        // Diagonal tiles share only a corner, too little for a portal.
        foreach (var neighbour in new[] { At(x - 1, z), At(x + 1, z), At(x, z - 1), At(x, z + 1) }.OfType<Tile>())
        {
            tile.Neighbours.Add(neighbour);
            neighbour.Neighbours.Add(tile);
        }

        return tile;
    }

    private void Flood(Cell first, int island)
    {
        first.Island = island;
        for (_flood.Push(first); _flood.TryPop(out var cell);)
        {
            foreach (var portal in cell.Portals)
            {
                if (portal.To.Island != 0)
                    continue;

                // Numbering before the push keeps a cell from being stacked twice.
                portal.To.Island = island;
                _flood.Push(portal.To);
            }
        }
    }
}
