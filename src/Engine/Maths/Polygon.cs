namespace Vantors.Engine.Maths;

/// <summary>A closed outline that does not cross itself. Its points run anticlockwise, and their numbers wrap around.</summary>
internal sealed class Polygon
{
    private readonly Vector2[] _points;

    public Polygon(ReadOnlySpan<Vector2> points)
    {
        _points = points.ToArray();
        if (Enumerable.Range(0, Count).Sum(i => this[i].Cross(this[i + 1])) < 0)
            Array.Reverse(_points);
    }

    public int Count => _points.Length;

    public Vector2 Size => _points.Aggregate(Vector2.Max) - _points.Aggregate(Vector2.Min);

    public Vector2 this[int index] => _points[(index + Count) % Count];

    /// <summary>Points outward from the edge that starts at a point.</summary>
    public Vector2 EdgeNormal(int index)
    {
        var along = (this[index + 1] - this[index]).Normalized;
        return new Vector2(along.Y, -along.X);
    }

    /// <summary>Where a point lies when both its edges move inward.</summary>
    public Vector2 Inset(int index, float distance)
    {
        var (before, after) = (EdgeNormal(index - 1), EdgeNormal(index));
        return this[index] - (before + after) * distance / MathF.Max(1 + Vector2.Dot(before, after), 0.25f);
    }

    /// <summary>Cuts off one ear after another.</summary>
    public IEnumerable<(int A, int B, int C)> Triangles()
    {
        var left = Enumerable.Range(0, Count).ToList();
        (int, int, int) EarAt(int i) => (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);
        while (left.Count >= 3)
        {
            var tip = Enumerable.Range(0, left.Count).FirstOrDefault(i => IsEar(EarAt(i), left));
            yield return EarAt(tip);
            left.RemoveAt(tip);
        }
    }

    private float Turn(int a, int b, int c) => (this[b] - this[a]).Cross(this[c] - this[a]);

    private bool IsEar((int, int, int) ear, List<int> left)
    {
        var (a, b, c) = ear;
        return Turn(a, b, c) > 0
            && !left.Exists(p => p != a && p != b && p != c && Turn(a, b, p) >= 0 && Turn(b, c, p) >= 0 && Turn(c, a, p) >= 0);
    }
}
