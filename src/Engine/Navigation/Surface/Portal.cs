namespace Vantors.Engine.Navigation.Surface;

/// <summary>The stretch of a cell's edge that leads into another cell, with its ends as one who leaves sees them.</summary>
/// <param name="Along">The direction from right to left.</param>
internal record struct Portal(Cell To, int Edge, Vector2 Left, Vector2 Right, Vector2 Along)
{
    /// <summary>The number of the last search that went through.</summary>
    public long Search { get; set; }

    /// <summary>How far a point lies on the far side; negative on the near one.</summary>
    public readonly float Beyond(Vector2 point) => (point - Right).Cross(Along);

    public readonly Vector2 Nearest(Vector2 point) => At(Vector2.Dot(point - Right, Along));

    /// <summary>The point that makes the way between two others shortest.</summary>
    public readonly Vector2 Between(Vector2 from, Vector2 to)
    {
        var (before, after) = (MathF.Abs(Beyond(from)), MathF.Abs(Beyond(to)));
        return Nearest(before + after > 0 ? Vector2.Lerp(from, to, before / (before + after)) : from);
    }

    private readonly Vector2 At(float distance) =>
        distance <= 0 ? Right : distance * distance >= Vector2.DistanceSquared(Left, Right) ? Left : Right + Along * distance;
}
