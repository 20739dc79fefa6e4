namespace Vantors.Game.Utilities;

/// <summary>What the game needs of lists beyond their own methods.</summary>
public static class ListExtensions
{
    /// <summary>A shuffled copy of the list.</summary>
    public static List<T> Shuffle<T>(this List<T> list)
    {
        List<T> shuffled = [.. list];
        for (var last = shuffled.Count - 1; last > 0; last--)
        {
            var other = Rand.Range(0, last + 1);
            (shuffled[other], shuffled[last]) = (shuffled[last], shuffled[other]);
        }

        return shuffled;
    }
}

/// <summary>What the game needs of arrays beyond their own methods.</summary>
public static class ArrayExtensions
{
    /// <summary>A copy in which the first <paramref name="count"/> elements have moved to the end.</summary>
    public static T[] ShiftLeft<T>(this T[] array, int count) => [.. array.Skip(count), .. array.Take(count)];
}
