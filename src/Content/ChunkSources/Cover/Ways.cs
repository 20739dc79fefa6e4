using Vantors.Engine.Navigation;

namespace Vantors.Content.ChunkSources.Cover;

internal static class Ways
{
    /// <summary>A runner finds the surface from no further away.</summary>
    private const float Footing = 1;

    /// <summary>The length of the shortest walk between two points, or null if there is none.</summary>
    public static float? WayBetween(this NavMeshData surface, Vector3 from, Vector3 to)
    {
        var path = new NavPath();
        return surface.SamplePosition(from, Footing, out var start) && surface.CalculatePath(start, to, path)
            && path.Status == NavPathStatus.Complete ? path.Length : null;
    }
}
