using System.Runtime.CompilerServices;

namespace Vantors.Engine.Navigation.Surface;

/// <summary>A convex shape on the ground plan, held by value. The inside is to the left of its edges.</summary>
internal struct Outline
{
    private const int Capacity = 24;

    /// <summary>Points nearer to each other than this are one, and a shape that is thinner is none.</summary>
    private const float Grain = 0.001f;

    /// <summary>The tangent of 22.5 degrees: half a side of the regular octagon around a unit circle.</summary>
    private const float Bevel = 0.4142f;

    private Points _points;
    private Vector2 _min;
    private Vector2 _max;

    public int Count { get; private set; }

    public readonly bool IsEmpty
    {
        get
        {
            var (doubleArea, perimeter) = (0f, 0f);
            for (var i = 0; i < Count; i++)
            {
                doubleArea += (this[i] - this[0]).Cross(After(i) - this[0]);
                perimeter += Vector2.Distance(this[i], After(i));
            }

            return doubleArea <= perimeter * Grain;
        }
    }

    public readonly Bounds Bounds => Count == 0 ? Bounds.Empty : new(_min.AtHeight(0), _max.AtHeight(0));

    public readonly Vector2 this[int index] => _points[index];

    /// <summary>The smallest outline around some points, found by wrapping them.</summary>
    public static Outline Around(ReadOnlySpan<Vector2> points)
    {
        var hull = new Outline();
        if (points.IsEmpty)
            return hull;

        var first = points[0];
        foreach (var point in points)
            first = point.X + point.Y * Bevel < first.X + first.Y * Bevel ? point : first;

        var corner = first;
        for (var i = 0; i < Capacity && (i == 0 || Vector2.Distance(corner, first) > Grain); i++)
        {
            hull.Add(corner);
            corner = NextOnHull(corner, points);
        }

        return hull;
    }

    /// <summary>The end of the edge that starts at a point.</summary>
    public readonly Vector2 After(int index) => _points[index + 1 == Count ? 0 : index + 1];

    /// <summary>The outline with a margin on all sides and bevelled corners. It may be a mere line.</summary>
    public readonly Outline Grown(float margin)
    {
        var along = (After(0) - this[0]).Normalized * margin;
        Span<Vector2> points = stackalloc Vector2[Count * 8];
        for (var i = 0; i < points.Length; i += 2, along = along.Leftward)
        {
            points[i] = this[i / 8] + along + along.Leftward * Bevel;
            points[i + 1] = this[i / 8] + along - along.Leftward * Bevel;
        }

        return Around(points);
    }

    /// <summary>The part that lies to the left of the line from one point to another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // the first bake is over before the compiler would come round to it
    public readonly Outline LeftOf(Vector2 from, Vector2 to)
    {
        var part = new Outline();
        for (var i = 0; i < Count; i++)
        {
            var (here, next) = ((to - from).Cross(this[i] - from), (to - from).Cross(After(i) - from));
            if (here >= 0)
                part.Add(this[i]);
            if (here >= 0 != next >= 0)
                part.Add(this[i] + (After(i) - this[i]) * (here / (here - next)));
        }

        if (part.Count > 1 && Vector2.Distance(part[0], part[part.Count - 1]) <= Grain)
            part.Count--;
        return part;
    }

    /// <summary>True when not even the boxes around the two meet.</summary>
    public readonly bool IsApartFrom(in Outline other) => Vector2.LessThanAny(_max, other._min) || Vector2.LessThanAny(other._max, _min);

    public readonly Outline Within(in Outline other)
    {
        var part = this;
        for (var i = 0; i < other.Count && part.Count > 0; i++)
            part = part.LeftOf(other[i], other.After(i));
        return part;
    }

    public readonly bool Contains(Vector2 point)
    {
        for (var i = 0; i < Count; i++)
        {
            if ((After(i) - this[i]).Cross(point - this[i]) < 0)
                return false;
        }

        return true;
    }

    public readonly Vector2 Nearest(Vector2 point)
    {
        if (Contains(point))
            return point;

        var nearest = this[0];
        for (var i = 0; i < Count; i++)
        {
            var edge = After(i) - this[i];
            var onEdge = this[i] + edge * Mathx.Clamp01(Vector2.Dot(point - this[i], edge) / edge.LengthSquared());
            if (Vector2.DistanceSquared(onEdge, point) < Vector2.DistanceSquared(nearest, point))
                nearest = onEdge;
        }

        return nearest;
    }

    private static Vector2 NextOnHull(Vector2 corner, ReadOnlySpan<Vector2> points)
    {
        var (next, reach) = (corner, 0f);
        foreach (var point in points)
        {
            var distance = Vector2.Distance(point, corner);
            var (turn, straight) = ((next - corner).Cross(point - corner), MathF.Max(distance, reach) * Grain / 2);
            if (distance > Grain && (turn < -straight || (turn <= straight && distance > reach)))
            {
                next = point;
                reach = distance;
            }
        }

        return next;
    }

    private void Add(Vector2 point)
    {
        if (Count == Capacity || (Count > 0 && !(Vector2.Distance(point, _points[Count - 1]) > Grain)))
            return;

        _min = Count == 0 ? point : Vector2.MinNative(_min, point);
        _max = Count == 0 ? point : Vector2.MaxNative(_max, point);
        _points[Count++] = point;
    }

    [InlineArray(Capacity)]
    private struct Points
    {
        private Vector2 _first;
    }
}
