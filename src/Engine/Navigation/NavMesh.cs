namespace Vantors.Engine.Navigation;

/// <summary>Questions to the scene's <see cref="NavSurface"/>. Without one, nothing is found.</summary>
public static class NavMesh
{
    private static NavMeshData? Data => Run.State<NavWorld>().Data;

    /// <inheritdoc cref="NavMeshData.CalculatePath(Vector3, Vector3, NavPath)"/>
    public static bool CalculatePath(Vector3 from, Vector3 to, NavPath path)
    {
        path.Clear();
        return Data?.CalculatePath(from, to, path) ?? false;
    }

    /// <inheritdoc cref="NavMeshData.SamplePosition"/>
    public static bool SamplePosition(Vector3 point, float maxDistance, out Vector3 hit)
    {
        hit = point;
        return Data?.SamplePosition(point, maxDistance, out hit) ?? false;
    }
}
