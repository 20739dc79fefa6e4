/*
 * Holds a smooth line across an island and finds evenly spaced places on it. Through rounds a few
 * corners into the finished line, Mirrored makes a flipped copy, and Stops measures along the line
 * by way of At. The order of the points matters, as the line runs from the first level to the
 * boss.
 */
namespace Vantors.Content.Screens.Map;

/// <summary>The way across an island, from its first level to its boss, and the place that it leaves for the landmark.</summary>
internal sealed class Trail
{
    private const int Smoothings = 3;

    private readonly Vector2[] _line;

    private Trail(Vector2 landmark, params Vector2[] line) => (Landmark, _line) = (landmark, line);

    public static Trail Hook { get; } =
        Through(new(150, 110), new(-320, -150), new(-90, -260), new(190, -220), new(240, -30), new(-60, -40), new(-260, 0), new(-250, 160));

    public static Trail Ring { get; } =
        Through(new(-30, 10), new(-250, 170), new(-370, -30), new(-190, -240), new(70, -170), new(310, -230), new(330, -10), new(250, 140));

    public static Trail Snake { get; } =
        Through(new(-190, 90), new(-330, -90), new(-220, -250), new(-20, -60), new(120, -270), new(360, -170), new(270, 10), new(160, 140));

    public Vector2 Landmark { get; }

    public float Length => _line.Zip(_line.Skip(1), Vector2.Distance).Sum();

    public Trail Mirrored() => new(Flip(Landmark), [.. _line.Select(Flip)]);

    /// <summary>Places at even distances, from the very start to the very end.</summary>
    public Vector2[] Stops(int count) =>
        [.. Enumerable.Range(0, count).Select(stop => At(count > 1 ? Length * stop / (count - 1) : Length))];

    private static Vector2 Flip(Vector2 place) => place with { X = -place.X };

    private static Trail Through(Vector2 landmark, params Vector2[] corners)
    {
        // Each pass replaces every corner by two points and keeps both ends, which doubles the
        // count: 7 corners become 14, 28 and then 56.
        for (var i = 0; i < Smoothings; i++)
            corners = [corners[0], .. corners.Zip(corners.Skip(1), Cut).SelectMany(pair => pair), corners[^1]];
        return new Trail(landmark, corners);

        static Vector2[] Cut(Vector2 from, Vector2 to) => [Vector2.Lerp(from, to, 0.25f), Vector2.Lerp(from, to, 0.75f)];
    }

    private Vector2 At(float distance)
    {
        foreach (var (from, to) in _line.Zip(_line.Skip(1)))
        {
            var length = Vector2.Distance(from, to);
            if (distance < length)
                return Vector2.Lerp(from, to, distance / length);
            distance -= length;
        }

        // Reached for the full length, and when rounding carries the distance just past the end.
        return _line[^1];
    }
}
