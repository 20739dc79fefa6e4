using System.Runtime.CompilerServices;

namespace Vantors.Engine.Navigation.Surface;

/// <summary>A convex piece of one floor.</summary>
internal readonly record struct Patch(Outline Outline, Slope Slope)
{
    /// <summary>Takes a hole out of the patch at an index, and appends the pieces that are left of it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // the first bake is over before the compiler would come round to it
    public static void Cut(List<Patch> patches, int index, in Outline hole)
    {
        var (rest, slope) = patches[index];
        if (hole.Count < 3 || rest.IsApartFrom(hole) || rest.Within(hole).IsEmpty)
            return;

        patches.RemoveAt(index);

        // The long edges first, so that a bevel only clips a small corner.
        Span<int> edges = stackalloc int[hole.Count];
        Span<float> order = stackalloc float[hole.Count];
        for (var i = 0; i < hole.Count; i++)
        {
            edges[i] = i;
            order[i] = -Vector2.DistanceSquared(hole[i], hole.After(i));
        }

        order.Sort(edges);

        foreach (var edge in edges)
        {
            if (rest.LeftOf(hole.After(edge), hole[edge]) is { IsEmpty: false } outside)
                patches.Add(new Patch(outside, slope));
            rest = rest.LeftOf(hole[edge], hole.After(edge));
        }
    }
}
