/*
 * Turns one loaded boss record into live behaviours on the chunk's objects. Apply adds the pattern
 * controller, then passes the same object list on to each nested record, with the camera and the
 * rail set up in between. Ids are positions in that list, so a record fits just the set of objects
 * it was stored with. The boss, the camera and the track are looked up on objects that must carry
 * them already; the controller alone is added here.
 */
using Vantors.Engine.Cameras;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Tracks;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Boss;

/// <summary>Kind 11: makes a boss level of the chunk.</summary>
public sealed class BossModeExtension : OptionalExtension<BossModeExtensionData>
{
    protected override void Apply(BossModeExtensionData level, IReadOnlyList<SceneObject> transforms)
    {
        // The initialiser is evaluated before Add runs, so a camera set or boss lookup that throws
        // leaves the object without a controller.
        var controller = transforms[level.ControllerId].Add(new BossPatternController
        {
            CameraTemplate = Asset.Require<BossModeLinks>(BossModeLinks.Key).CameraPrefabs.Numbered(level.CamerasPrefabId, "camera set"),
            CameraOffset = level.CameraOffset,
            DistanceToDisableGlass = level.DistanceToDisableGlass,
            IsBossMoving = level.IsBossMoving,
            Boss = transforms.Carried<BossEnemy>(level.BossId),
        });
        level.AbilityControllers.ForEach(abilities => abilities.WriteAbilities(transforms));
        level.VisibilityControllers.ForEach(scenery => scenery.Apply(transforms));
        SetUpCamera(level, transforms, controller.Boss);
        SetUpRail(level, transforms);
        level.KillingRigidbodies.ForEach(prop => prop.Apply(transforms));
        level.KillingAnimated.ForEach(prop => prop.Apply(transforms));
        level.ExplosionHandlers.ForEach(handler => handler.Apply(transforms));
        level.Tutorials.ForEach(lesson => lesson.Apply(transforms));
    }

    private static void SetUpCamera(BossModeExtensionData level, IReadOnlyList<SceneObject> transforms, BossEnemy giant)
    {
        var camera = transforms.CarriedBelow<VirtualCamera>(level.CameraRailId);
        // Checked before the camera is changed: without a composer there is nothing to hold the
        // two zones.
        var composer = camera.Composer ?? throw transforms.Lacks(level.CameraRailId, nameof(Composer));
        camera.Follow = giant.CameraTargetGroup.Object;
        camera.LookAt = giant.CameraTargetGroup.Object;
        composer.DeadZone = new Vector2(level.CameraDeadZoneWidth, level.CameraDeadZoneHeight);
        composer.SoftZone = new Vector2(level.CameraSoftZoneWidth, level.CameraSoftZoneHeight);
    }

    private static void SetUpRail(BossModeExtensionData level, IReadOnlyList<SceneObject> transforms)
    {
        var track = transforms.CarriedBelow<CameraPathTrack>(level.CameraRailId);
        track.Path.Waypoints = level.Waypoints.ConvertAll(point => point.ToWaypoint());
        // A timed track takes its pace from the curves and CameraSpeed goes unused; another track
        // gets the one speed and the curves go unused.
        if (track is CameraPathCurveTrack timed)
            timed.PathCurves.Curves = level.CameraPathCurves.ConvertAll(segment => segment.ToPathCurve());
        else
            track.SetSpeed(level.CameraSpeed);
    }
}
