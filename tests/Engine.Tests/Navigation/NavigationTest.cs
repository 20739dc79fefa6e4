/*
 * Turns a few numbers into floor, wall and ramp blocks, bakes them into a surface on a new scene
 * object and asks for paths over it. Lay returns nothing, because paths are looked up through the
 * static NavMesh, so it has to run before PathBetween can find a way. Positions are given as x, z
 * and then an optional height.
 */
using Vantors.Engine.Navigation;

namespace Vantors.Engine.Tests.Navigation;

/// <summary>Builds the streets that the navigation tests walk on.</summary>
public abstract class NavigationTest : RunTest
{
    protected static readonly NavMeshSettings Settings = new();

    /// <summary>
    /// The slab is 0.2 thick with its centre 0.1 below top, so top is the height that is walked on.
    /// </summary>
    protected static NavBlock Floor(float x, float z, float length, float width, float top = 0) =>
        new(new Vector3(x, top - 0.1f, z), new Vector3(length, 0.2f, width), Quaternion.Identity, IsFloor: true);

    protected static NavBlock Wall(float x, float z, float length, float width, float yaw = 0, float height = 2) =>
        new(new Vector3(x, height / 2, z), new Vector3(length, height, width), Quaternion.Yaw(yaw), IsFloor: false);

    /// <summary>A slab whose top runs from one point to another.</summary>
    protected static NavBlock Ramp(Vector3 from, Vector3 to, float width)
    {
        var rotation = Quaternion.Look(to - from);
        var size = new Vector3(width, 0.2f, Vector3.Distance(from, to));
        // Moving the centre 0.1 along the slab's own down, not the world's, puts both end points
        // on the tilted upper face.
        return new NavBlock((from + to) / 2 + rotation * Vector3.Down * 0.1f, size, rotation, IsFloor: true);
    }

    protected static void Lay(params NavBlock[] blocks) =>
        new SceneObject("street").Add<NavSurface>().Data = NavMeshData.Bake(blocks, Settings);

    protected static NavPath PathBetween(Vector3 from, Vector3 to)
    {
        var path = new NavPath();
        // Checks with each path asked for that the returned flag and the status agree.
        Assert.Equal(NavMesh.CalculatePath(from, to, path), path.Status != NavPathStatus.Invalid);
        return path;
    }

    protected static Vector3 At(float x, float z, float y = 0) => new(x, y, z);
}
