namespace Vantors.Game.Utilities;

/// <summary>An authored range of numbers or vectors.</summary>
public readonly record struct Range<T>(T From, T To) where T : struct;

/// <summary>Draws a random value from a range.</summary>
public static class Ranges
{
    /// <summary>Without the upper bound.</summary>
    public static int Draw(this Range<int> range) => Rand.Range(range.From, range.To);

    public static float Draw(this Range<float> range) => Rand.Range(range.From, range.To);

    public static Vector2 Draw(this Range<Vector2> range) =>
        new(Rand.Range(range.From.X, range.To.X), Rand.Range(range.From.Y, range.To.Y));
}
