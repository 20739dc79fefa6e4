/*
 * Collects the boxes in which obstacles changed and, on Refresh, rebuilds the tiles they reach.
 * Such a tile starts again from its baked patches, loses what the obstacles near it cover, and
 * goes to the grid's Fill; one Link then joins the new cells. Another surface queues the
 * obstacles' boxes anew.
 */
namespace Vantors.Engine.Navigation.Surface;

/// <summary>Keeps the enabled obstacles cut out of a surface, by making anew the tiles in which one came, moved or went.</summary>
internal sealed class Carver
{
    private readonly List<Bounds> _changes = new(16);
    private readonly List<Patch> _patches = [];
    private NavMeshData? _data;

    public List<NavObstacle> Obstacles { get; } = [];

    /// <summary>
    /// A moved obstacle needs its old box here as well as its new one, or its former hole stays.
    /// </summary>
    public void Invalidate(Bounds bounds) => _changes.Add(bounds);

    public void Refresh(NavMeshData? data)
    {
        if (data != _data)
            Adopt(data);

        if (data is not null && _changes.Count > 0)
            Recut(data);
        // Without a surface the queue is dropped too, since Adopt refills it for the next one.
        _changes.Clear();
    }

    /// <summary>
    /// Grown puts a bevel's corners about 1.08 radii out, the root of 1 + 0.4142², so 1.1 covers
    /// them.
    /// </summary>
    private static bool Reaches(Bounds obstacle, Tile tile, NavMeshSettings settings) =>
        tile.Touches(obstacle.Grown(settings.AgentRadius * 1.1f));

    /// <summary>A surface that has been in a scene before may still have the holes of that time.</summary>
    private void Adopt(NavMeshData? data)
    {
        _data = data;
        Obstacles.ForEach(obstacle => Invalidate(obstacle.Block.Bounds));
        if (data is { Grid.IsAsBaked: false })
            Invalidate(Bounds.Around(Vector3.Zero, new Vector3(float.PositiveInfinity)));
    }

    private void Recut(NavMeshData data)
    {
        foreach (var tile in data.Grid.Tiles)
        {
            if (HasChanged(tile, data.Settings))
                data.Grid.Fill(tile, Carve(tile, data.Settings));
        }

        data.Grid.IsAsBaked = false;
        data.Grid.Link();
    }

    private bool HasChanged(Tile tile, NavMeshSettings settings)
    {
        foreach (var change in _changes)
        {
            if (Reaches(change, tile, settings))
                return true;
        }

        return false;
    }

    private List<Patch> Carve(Tile tile, NavMeshSettings settings)
    {
        // The buffer is shared, so a result holds only until the next call. Cutting a copy keeps
        // Baked whole.
        _patches.Clear();
        _patches.AddRange(tile.Baked);
        foreach (var obstacle in Obstacles)
        {
            if (Reaches(obstacle.Block.Bounds, tile, settings))
                CutOut(obstacle.Block, settings);
        }

        return _patches;
    }

    private void CutOut(in NavBlock block, NavMeshSettings settings)
    {
        (Slope? Slope, Outline Outline) hole = default;
        // Cut removes a patch and appends its pieces, so going backwards does not meet them again.
        for (var i = _patches.Count - 1; i >= 0; i--)
        {
            if (_patches[i].Slope is var slope && slope != hole.Slope)
                hole = (slope, slope.Footprint(block, 0, settings.AgentHeight).Grown(settings.AgentRadius));
            Patch.Cut(_patches, i, hole.Outline);
        }
    }
}
