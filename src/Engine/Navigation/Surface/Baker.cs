namespace Vantors.Engine.Navigation.Surface;

/// <summary>Makes a surface: takes the floors' tops, cuts out what stands on them, and then a margin along every wall and ledge.</summary>
internal sealed class Baker(NavBlock[] blocks, NavMeshSettings settings)
{
    /// <summary>Floors are taken this much wider on every side, which closes the cracks between them.</summary>
    private const float Overhang = 0.05f;

    /// <summary>Floors whose heights differ by less are level with each other, and the first of them is kept.</summary>
    private const float Flush = 0.005f;

    private const float ShortestWall = 0.04f;

    private readonly CellGrid _grid = new(settings.StepHeight);

    public CellGrid Bake()
    {
        blocks = [.. blocks.Select(block => block.IsFloor ? Widened(block) : block)];
        var bounds = Array.ConvertAll(blocks, block => block.Bounds);
        for (var i = 0; i < blocks.Length; i++)
        {
            if (blocks[i].IsFloor && TopOf(blocks[i]) is { } top)
                Lay(i, top, bounds);
        }

        MakeCells();
        foreach (var (from, to) in _grid.Tiles.SelectMany(tile => tile.Cells).SelectMany(WallsOf).ToList())
            KeepAwayFrom(from, to);

        MakeCells();
        return _grid;
    }

    /// <summary>The box's own axis that is nearest to the vertical.</summary>
    private static Vector3 UpAxis(NavBlock block) => Vector3.Abs(block.Rotation.Inverted * Vector3.Up) switch
    {
        var up when up.Y >= MathF.Max(up.X, up.Z) - 0.05f => Vector3.UnitY,
        var up => up.X > up.Z ? Vector3.UnitX : Vector3.UnitZ,
    };

    private static NavBlock Widened(NavBlock block) => block with { Size = block.Size + (Vector3.One - UpAxis(block)) * (2 * Overhang) };

    /// <summary>The stretches of a cell's edges that no portal opens.</summary>
    private static IEnumerable<(Vector3 From, Vector3 To)> WallsOf(Cell cell)
    {
        for (var edge = 0; edge < cell.Outline.Count; edge++)
        {
            var (from, end) = (cell.Outline[edge], cell.Outline.After(edge));
            var along = (end - from).Normalized;
            var openings = cell.Portals.Where(portal => portal.Edge == edge).Select(portal => (portal.Right, portal.Left));
            foreach (var (right, left) in openings.Append((Right: end, Left: end)).OrderBy(opening => Vector2.Dot(opening.Right, along)))
            {
                if (Vector2.Dot(right - from, along) > ShortestWall)
                    yield return (cell.Slope.Lift(from), cell.Slope.Lift(right));
                if (Vector2.Dot(left - from, along) > 0)
                    from = left;
            }
        }
    }

    private Patch? TopOf(NavBlock block)
    {
        var normal = block.Rotation * UpAxis(block);
        normal *= MathF.Sign(normal.Y);
        if (normal.AngleTo(Vector3.Up) > settings.MaxSlope)
            return null;

        var corners = Enumerable.Range(0, NavBlock.CornerCount).Select(block.Corner)
            .OrderByDescending(corner => Vector3.Dot(corner, normal)).Take(4).ToArray();
        return new Patch(Outline.Around(Array.ConvertAll(corners, corner => corner.XZ)), new Slope(corners[0], -normal.XZ / normal.Y));
    }

    private void Lay(int floor, Patch top, Bounds[] bounds)
    {
        var room = bounds[floor].Including(bounds[floor].Max + Vector3.Up * settings.AgentHeight);
        var holes = Enumerable.Range(0, blocks.Length)
            .Where(i => i != floor && bounds[i].Overlaps(room))
            .Select(i => top.Slope.Footprint(blocks[i], Clearance(i, floor), settings.AgentHeight))
            .Where(hole => !hole.IsEmpty)
            .Select(hole => (Outline: hole, hole.Bounds))
            .ToList();

        foreach (var tile in _grid.TilesUnder(bounds[floor]))
        {
            if (top.Outline.Within(tile.Square) is not { IsEmpty: false } piece)
                continue;

            var first = tile.Baked.Count;
            tile.Baked.Add(top with { Outline = piece });
            foreach (var hole in holes.Where(hole => tile.Touches(hole.Bounds)))
            {
                for (var i = tile.Baked.Count - 1; i >= first; i--)
                    Patch.Cut(tile.Baked, i, hole.Outline);
            }
        }
    }

    /// <summary>How high above a floor a block must reach to take its place.</summary>
    private float Clearance(int block, int floor) => !blocks[block].IsFloor ? settings.StepHeight : block < floor ? -Flush : Flush;

    private void KeepAwayFrom(Vector3 wallStart, Vector3 wallEnd)
    {
        var reach = Bounds.Empty.Including(wallStart).Including(wallEnd).Grown(settings.AgentRadius * 1.1f);
        var plan = new Bounds(reach.Min.Flat, reach.Max.Flat);
        foreach (var tile in _grid.TilesUnder(reach))
        {
            (Slope? Slope, Outline Outline) margin = default;
            for (var i = tile.Baked.Count - 1; i >= 0; i--)
            {
                if (!tile.Baked[i].Outline.Bounds.Overlaps(plan))
                    continue;

                if (tile.Baked[i].Slope is var slope && slope != margin.Slope)
                    margin = (slope, MarginOn(slope, wallStart, wallEnd));
                Patch.Cut(tile.Baked, i, margin.Outline);
            }
        }
    }

    /// <summary>A wall narrows its own level alone, not the bridge above it or the street below.</summary>
    private Outline MarginOn(Slope slope, Vector3 from, Vector3 to) =>
        slope.Trim(ref from, ref to, -settings.AgentHeight / 2, settings.AgentHeight / 2)
            ? Outline.Around([from.XZ, to.XZ]).Grown(settings.AgentRadius)
            : default;

    private void MakeCells()
    {
        foreach (var tile in _grid.Tiles)
            _grid.Fill(tile, tile.Baked);

        _grid.Link();
    }
}
