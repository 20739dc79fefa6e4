namespace Vantors.Engine.Maths;

/// <summary>The run's one random generator: the same seed and the same order of draws give the same game.</summary>
public static class Rand
{
    /// <summary>A number within 0..1.</summary>
    public static float Value => Generator.NextSingle();

    public static Vector3 InsideUnitSphere => OnUnitSphere * MathF.Cbrt(Value);

    public static Vector3 OnUnitSphere
    {
        get
        {
            var height = Range(-1f, 1f);
            return new Vector3(OnUnitCircle * MathF.Sqrt(1 - height * height), height);
        }
    }

    public static Vector2 InsideUnitCircle => OnUnitCircle * MathF.Sqrt(Value);

    private static Vector2 OnUnitCircle
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Value * MathF.Tau);
            return new Vector2(cos, sin);
        }
    }

    private static Random Generator => Run.State<Source>().Generator;

    public static void Seed(int seed) => Run.State<Source>().Generator = new Random(seed);

    /// <summary>A whole number from <paramref name="min"/> up to but without <paramref name="max"/>; min when that is empty.</summary>
    public static int Range(int min, int max) => max <= min ? min : Generator.Next(min, max);

    public static float Range(float min, float max) => min + (max - min) * Value;

    public static T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    /// <summary>A shuffled copy.</summary>
    public static List<T> Shuffle<T>(this List<T> list)
    {
        List<T> shuffled = [.. list];
        for (var last = shuffled.Count - 1; last > 0; last--)
        {
            var other = Range(0, last + 1);
            (shuffled[other], shuffled[last]) = (shuffled[last], shuffled[other]);
        }

        return shuffled;
    }

    /// <summary>Collides on purpose with LINQ's shuffle, which ignores the seed: on anything but a list the call won't compile.</summary>
    public static List<T> Shuffle<T>(this IEnumerable<T> items) => items.ToList().Shuffle();

    private sealed class Source
    {
        public Random Generator { get; set; } = new(Run.Options.Seed);
    }
}
