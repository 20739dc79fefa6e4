/*
 * Frames what the scene already holds, so Build has to come after the exhibit is set up. It
 * measures what would be drawn, then either places the camera at a given eye or within a
 * landscape, or backs off until the bounds fit and scales shadows, fog and floor by that distance.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;

namespace Vantors.Workbench.Showing;

/// <summary>Puts a camera, light and a floor around whatever the scene holds.</summary>
internal static class Stage
{
    private const float FieldOfView = 28;

    /// <summary>Anything larger is a landscape, which is seen from within.</summary>
    private const float LargestThing = 250;

    private static readonly Vector3 Lookout = new(0, 20, 0);
    /// <summary>
    /// The top face lies at y = 0, so scaling the floor leaves its surface at the object's own
    /// height.
    /// </summary>
    private static readonly Mesh Floor = Mesh.Build(kit => kit.Box(new(0, -0.5f, 0), new(400, 1, 400), 0xB4C8EC, bevel: 0));

    public static void Build(Shot shot)
    {
        var bounds = MeasureScene();
        var camera = new SceneObject("Stage camera").Add<Camera>();
        // The length of the size is the diagonal: 200 × 200 × 50 gives about 287 and counts as a
        // landscape.
        if (shot.Eye is not null || bounds.Size.Length() > LargestThing)
        {
            camera.Object.SetPose(shot.Eye ?? Lookout, Quaternion.Euler(shot.Pitch ?? 6, shot.Yaw ?? 0, 0));
            camera.FieldOfView /= shot.Zoom;
            return;
        }

        var rotation = Quaternion.Euler(shot.Pitch ?? 14, shot.Yaw ?? (Exhibits.IsChunk(shot.Key) ? -24 : 212), 0);
        // Zoom plays no part here. It narrows the angle afterwards, so the eye and all that is
        // scaled by distance stay put.
        var view = View.Framing(Bounds.Around(bounds.Center, bounds.Extents * 1.08f), rotation, FieldOfView, Display.Aspect);
        var distance = Vector3.Distance(view.Eye, bounds.Center);
        camera.Object.SetPose(view.Eye, rotation);
        camera.FieldOfView = FieldOfView / shot.Zoom;
        camera.NearClip = view.Near;
        camera.FarClip = distance * 300;
        Light(rotation, distance);
        // Seen from the lowest point or below, the floor would hide the exhibit.
        if (view.Eye.Y > bounds.Min.Y)
            LayFloor(bounds, distance);
    }

    private static Bounds MeasureScene()
    {
        var list = new DrawList();
        list.CollectWorld(new View(Vector3.Back * 1000, Quaternion.Identity, FieldOfView, Display.Aspect));
        return list.Bounds.IsEmpty ? Bounds.Around(Vector3.Zero, Vector3.One) : list.Bounds;
    }

    private static void Light(Quaternion cameraRotation, float distance)
    {
        Atmosphere.ShadowRadius = distance;
        Atmosphere.Fog = new Fog { Start = distance * 1.5f, Density = 0.3f / distance };
        // The sun turns with the camera's yaw, so light falls from the same side of the picture. A
        // sky other than the plain day one is kept.
        if (Atmosphere.Sky == Sky.Day)
            Atmosphere.Sky = Sky.Day with { ToSun = Quaternion.Yaw(cameraRotation.EulerAngles.Y) * Sky.Day.ToSun };
    }

    private static void LayFloor(Bounds bounds, float distance)
    {
        var floor = new SceneObject("Stage floor") { Position = bounds.Center with { Y = bounds.Min.Y } };
        floor.LocalScale = new Vector3(distance);
        floor.AddMesh(Floor);
    }
}
