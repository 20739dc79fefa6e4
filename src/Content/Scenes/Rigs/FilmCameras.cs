/*
 * Registers one template with four cameras that aim above their target's feet. Three keep a fixed
 * offset from what they follow, and the fourth rides a track along the street. Each carries a
 * HostageMotionCamera, and no target is set here.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Debugging.Filming;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The motion cameras of the plain street, which runs along x.</summary>
internal static class FilmCameras
{
    public static void Register(AssetCatalog catalog) => catalog.AddTemplate(MotionCameras.KeyOf("cover_plain_01"), root =>
    {
        AddCompanion(root, "ahead", new Vector3(0.8f, 1.3f, 4.5f));
        AddCompanion(root, "behind", new Vector3(0.6f, 2.4f, -5));
        AddCompanion(root, "above", new Vector3(3, 15, -2));

        var track = root.AddChild("Track")
            .Add(new SmoothPath { Waypoints = [new(new(8, 1, -6)), new(new(50, 4, -9)), new(new(104, 2, -5))] });
        // Positions count as a share of the track, from 0 to 1, and not in waypoints.
        var dolly = new TrackedDolly { Path = track, Units = PathUnits.Normalised };
        var crane = root.AddChild("dolly").Add(new VirtualCamera { Dolly = dolly, Composer = AtChest(), FieldOfView = 45 }).Object;
        // Its place comes from the track, so it must only look at the hostage and not follow.
        crane.Add(new HostageMotionCamera { SetFollow = false, SetLookAt = true });
        crane.Add(new MotionCameraTrackedDollyAnimator { AnimationTimeTotal = 22 });
    });

    private static void AddCompanion(SceneObject root, string name, Vector3 offset) => root.AddChild(name)
        .Add(new VirtualCamera { FollowOffset = offset, Composer = AtChest(), FieldOfView = 55 }).Object
        .Add(new HostageMotionCamera { SetLookAt = true });

    /// <summary>
    /// Makes a new composer on each call, so that no two cameras share one.
    /// </summary>
    private static Composer AtChest() => new() { TargetOffset = Vector3.Up * 1.2f };
}
