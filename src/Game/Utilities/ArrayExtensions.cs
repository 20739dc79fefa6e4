namespace Vantors.Game.Utilities;

/// <summary>What the game needs of arrays beyond their own methods.</summary>
public static class ArrayExtensions
{
    /// <summary>A copy in which the first <paramref name="count"/> elements have moved to the end.</summary>
    public static T[] ShiftLeft<T>(this T[] array, int count) => [.. array.Skip(count), .. array.Take(count)];
}
