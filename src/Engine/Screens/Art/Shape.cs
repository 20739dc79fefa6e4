using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens.Art;

/// <summary>
/// A flat figure within -1..1, y up, given by the distance to its edge (negative inside). <c>a | b</c> joins two shapes,
/// <c>a &amp; b</c> keeps their overlap and <c>a - b</c> cuts one out of the other.
/// </summary>
public sealed class Shape(Func<Vector2, float> distance) : DistanceField(Cell, Cell, Margin)
{
    /// <summary>Half the side of the baked square, which leaves room for an outline.</summary>
    internal const float CellReach = Cell / (Cell - 2f * Margin);

    private const int Cell = 144;
    private const int Margin = 14;

    public static Shape Disc(float x, float y, float radius) => new(p => Vector2.Distance(p, new Vector2(x, y)) - radius);

    public static Shape Oval(float x, float y, float halfWidth, float halfHeight) => new(p =>
    {
        var radii = new Vector2(halfWidth, halfHeight);
        var scaled = (p - new Vector2(x, y)) / radii;
        var slope = (scaled / radii).Length();
        return slope == 0 ? -MathF.Min(halfWidth, halfHeight) : scaled.Length() * (scaled.Length() - 1) / slope;
    });

    public static Shape Box(float x, float y, float halfWidth, float halfHeight, float radius = 0) => new(p =>
    {
        var corner = Vector2.Abs(p - new Vector2(x, y)) - new Vector2(halfWidth - radius, halfHeight - radius);
        return Vector2.Max(corner, Vector2.Zero).Length() + MathF.Min(MathF.Max(corner.X, corner.Y), 0) - radius;
    });

    /// <summary>A stroke with round ends through points given as x, y, x, y and so on.</summary>
    public static Shape Line(float radius, params float[] points) => new(p =>
    {
        var nearest = float.MaxValue;
        for (var i = 0; i + 3 < points.Length; i += 2)
            nearest = MathF.Min(nearest, ToSegment(p, new Vector2(points[i], points[i + 1]), new Vector2(points[i + 2], points[i + 3])));
        return nearest - radius;
    });

    /// <summary>A filled figure with corners given as x, y, x, y and so on.</summary>
    public static Shape Polygon(params float[] corners) => new(p =>
    {
        var (nearest, isInside) = (float.MaxValue, false);
        var from = new Vector2(corners[^2], corners[^1]);
        for (var i = 0; i < corners.Length; i += 2)
        {
            var to = new Vector2(corners[i], corners[i + 1]);
            nearest = MathF.Min(nearest, ToSegment(p, from, to));
            isInside ^= from.Y > p.Y != to.Y > p.Y && p.X < from.X + (p.Y - from.Y) / (to.Y - from.Y) * (to.X - from.X);
            from = to;
        }

        return isInside ? -nearest : nearest;
    });

    /// <summary>A stroke along a circle about the origin, between two angles in degrees clockwise from the top.</summary>
    public static Shape Arc(float radius, float thickness, float from, float to) => new(p =>
    {
        var (middle, half) = ((from + to) / 2, (to - from) / 2);
        var angle = middle + Math.Clamp(Mathx.DeltaAngle(middle, Mathx.Atan2(p.X, p.Y)), -half, half);
        return Vector2.Distance(p, new Vector2(Mathx.Sin(angle), Mathx.Cos(angle)) * radius) - thickness;
    });

    public static Shape Star(int points, float outer, float inner) => Polygon(
    [
        .. from i in Enumerable.Range(0, points * 2)
           let radius = i % 2 == 0 ? outer : inner
           from coordinate in new[] { Mathx.Sin(i * 180f / points) * radius, Mathx.Cos(i * 180f / points) * radius }
           select coordinate,
    ]);

    public static Shape operator |(Shape a, Shape b) => new(p => MathF.Min(a.DistanceTo(p), b.DistanceTo(p)));

    public static Shape operator &(Shape a, Shape b) => new(p => MathF.Max(a.DistanceTo(p), b.DistanceTo(p)));

    public static Shape operator -(Shape a, Shape b) => new(p => MathF.Max(a.DistanceTo(p), -b.DistanceTo(p)));

    public float DistanceTo(Vector2 point) => distance(point);

    /// <summary>Larger all round, which also rounds its corners.</summary>
    public Shape Grown(float margin) => new(p => distance(p) - margin);

    /// <summary>Only a stroke along the edge.</summary>
    public Shape Edge(float radius) => new(p => MathF.Abs(distance(p)) - radius);

    public Shape Moved(float x, float y) => new(p => distance(p - new Vector2(x, y)));

    public Shape Scaled(float scale) => new(p => distance(p / scale) * scale);

    /// <summary>Turned clockwise about the origin.</summary>
    public Shape Turned(float degrees)
    {
        var back = Matrix3x2.CreateRotation(degrees * Mathx.DegreesToRadians);
        return new Shape(p => distance(Vector2.Transform(p, back)));
    }

    /// <summary>The right half, together with its mirror image.</summary>
    public Shape Mirrored() => new(p => distance(p with { X = MathF.Abs(p.X) }));

    /// <summary>What lies above the origin, repeated round it.</summary>
    public Shape Around(int copies) => new(p =>
    {
        var (sin, cos) = MathF.SinCos(MathF.IEEERemainder(MathF.Atan2(p.X, p.Y), MathF.Tau / copies));
        return distance(new Vector2(sin, cos) * p.Length());
    });

    public override void Bake(Span<byte> texels)
    {
        const float TexelsPerUnit = Cell / 2f - Margin;
        for (var i = 0; i < Cell * Cell; i++)
        {
            var point = new Vector2(i % Cell + 0.5f - Cell / 2f, Cell / 2f - i / Cell - 0.5f) / TexelsPerUnit;
            texels[i] = Encode(distance(point) * TexelsPerUnit);
        }
    }

    private static float ToSegment(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        return (point - from - along * Mathx.Clamp01(Vector2.Dot(point - from, along) / along.LengthSquared())).Length();
    }
}
