namespace Vantors.Engine.Screens;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Area(Vector2 Min, Vector2 Max)
{
    public static readonly Area Everywhere = new(new Vector2(-1e9f), new Vector2(1e9f));

    public Vector2 Center => (Min + Max) / 2;

    public Vector2 Size => Max - Min;

    public bool IsEmpty => Max.X <= Min.X || Max.Y <= Min.Y;

    public static Area Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    public bool Contains(Vector2 point) => Vector2.LessThanOrEqualAll(Min, point) && Vector2.LessThanOrEqualAll(point, Max);

    public Area Within(Area other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The smallest upright rectangle around this one after it has been moved, turned and scaled.</summary>
    public Area Transformed(in Matrix4x4 matrix)
    {
        var bounds = new Bounds(new Vector3(Min, 0), new Vector3(Max, 0)).Transformed(matrix);
        return new Area(bounds.Min.XY, bounds.Max.XY);
    }
}
