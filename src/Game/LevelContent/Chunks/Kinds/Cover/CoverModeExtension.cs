/*
 * Turns one loaded cover record into a playable level on the chunk's objects. Apply prepares the
 * hostage and the finish while it builds the controller, then sets up the camera, the spawning and
 * the gadgets, and bakes the walkable surface at the end. Nested records receive the object list
 * and find their targets by id; spawn points and secondary hostages also need the shared links.
 * BakeSurface is public and depends on nothing but its arguments and those links.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Debugging.Filming;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Cover;

/// <summary>Kind 10: makes a cover level of the chunk.</summary>
public sealed class CoverModeExtension : OptionalExtension<CoverModeExtensionData>
{
    /// <summary>
    /// Each access asks for the asset again; nothing is kept in a field here.
    /// </summary>
    private static CoverModeLinks Links => Asset.Require<CoverModeLinks>(CoverModeLinks.Key);

    /// <summary>The walkable surface of all that stands below <paramref name="root"/>.</summary>
    public static NavMeshData BakeSurface(SceneObject root, int navMeshDataId)
    {
        // An unknown number ends in a ChunkException here, before geometry is gathered.
        var settings = Links.GetNavMeshData(navMeshDataId) ?? throw new ChunkException("the links hold no navigation data");
        // The same settings steer both the gathering and the bake, so the two steps agree.
        return NavMeshData.Bake(NavBlock.Gather(root, settings), settings);
    }

    protected override void Apply(CoverModeExtensionData level, IReadOnlyList<SceneObject> transforms)
    {
        // SetUpHostage and AddTrigger run inside this initialiser, so the runner and the finish
        // are ready before the controller joins its object. If one of them throws, no controller
        // is added, though earlier changes to the objects remain.
        var controller = transforms[level.ControllerId].Add(new CoverPatternController
        {
            CameraTemplate = Links.CameraPrefabs.Numbered(level.CamerasPrefabId, "camera set"),
            CameraOffset = level.CameraOffset,
            DistanceToDisableGlass = level.DistanceToDisableGlass,
            Agent = SetUpHostage(level, transforms),
            Finish = AddTrigger(transforms[level.FinishId], level.FinishSize).Add(new LevelFinish { IsCrowding = level.FinishIsCrouding }),
        });
        SetUpCamera(level, transforms);
        // AddTrigger returns the object it was given, so the behaviour lands beside the new
        // collider.
        level.SpawnTriggers.ForEach(trigger => AddTrigger(transforms[trigger.Id], trigger.Size).Add<SpawnTrigger>());
        // The hash is logged and not used further. Each step multiplies by 31 and adds the next
        // character, so "AB" gives 65 * 31 + 66 = 2081; long names wrap around instead of
        // overflowing with an error.
        Log.Info($"controllerHash {controller.Object.Name.Aggregate(0, (hash, letter) => unchecked(hash * 31 + letter))}");
        level.SpawnPoints.ForEach(point => point.Apply(transforms, Links));
        level.SecondaryHostages.ForEach(hostage => hostage.Apply(transforms, Links));
        level.SpawnPath.ForEach(id => transforms[id].Add<SpawnerPath>());
        SetUpGadgets(level, transforms);
        // The id counts only when the flag is set, so it is not used as an index otherwise.
        if (level.HasMotionCameras)
            transforms[level.MotionCamerasId].Add<MotionCameras>();

        // The surface comes last, because the buildings have only now got their colliders.
        transforms[level.NavMeshId].Add(new NavSurface { Data = BakeSurface(transforms[level.NavMeshId], level.NavMeshDataId) });
    }

    /// <summary>
    /// Makes the object a box trigger masked to the hostage. The layer is set on the whole object,
    /// so it also applies to whatever else the object carries.
    /// </summary>
    private static SceneObject AddTrigger(SceneObject target, Vector3 size)
    {
        target.Layer = Layers.IgnoreRaycast;
        return target.Add(new BoxCollider { Size = size, IsTrigger = true, TriggerMask = LayerMaskCustom.Hostage }).Object;
    }

    private static AgentRunnerController SetUpHostage(CoverModeExtensionData level, IReadOnlyList<SceneObject> transforms)
    {
        // Runner and navigation agent must both sit on the hostage's object.
        var (runner, agent) = (transforms.Carried<AgentRunnerController>(level.AgentId), transforms.Carried<NavAgent>(level.AgentId));
        agent.Speed = level.AgentSpeed;
        agent.Enabled = level.AgentEnabled;
        // With no waypoints stored, the runner gets no RunnerWaypoints behaviour at all, rather
        // than an empty one. Otherwise the behaviour receives its own copy of the list.
        if (level.AgentWaypoints.Count > 0)
            runner.Object.Add(new RunnerWaypoints { Waypoints = [.. level.AgentWaypoints] });
        return runner;
    }

    /// <summary>
    /// The camera, its path, the path animator and the look-at behaviour are all searched for from
    /// the rail object, so one id covers the four.
    /// </summary>
    private static void SetUpCamera(CoverModeExtensionData level, IReadOnlyList<SceneObject> transforms)
    {
        var rail = level.CameraRailId;
        var camera = transforms.CarriedBelow<VirtualCamera>(rail);
        // Stops before the camera is changed, as the zones below need a composer.
        var composer = camera.Composer ?? throw transforms.Lacks(rail, nameof(Composer));
        camera.Follow = transforms[level.AgentId];
        camera.LookAt = camera.Follow;
        composer.DeadZone = new Vector2(level.CameraDeadZoneWidth, level.CameraDeadZoneHeight);
        composer.SoftZone = new Vector2(level.CameraSoftZoneWidth, level.CameraSoftZoneHeight);

        // Rail points hand over a position and a roll but no tangent, unlike those of a boss
        // level.
        transforms.CarriedBelow<SmoothPath>(rail).Waypoints =
            [.. level.Waypoints.Select(point => new Waypoint(point.Position, point.Roll))];
        transforms.CarriedBelow<CameraPathAnimator>(rail).Curves = level.CameraPathCurves.ConvertAll(segment => segment.ToPathCurve());

        var lookAt = transforms.CarriedBelow<CameraLookAt>(rail);
        lookAt.Smoothing = level.LookAtSmoothing;
        lookAt.OffsetLeft = level.LookAtLeft;
        lookAt.OffsetRight = level.LookAtRight;
        lookAt.OffsetUp = level.LookAtUp;
        lookAt.OffsetDown = level.LookAtDown;
    }

    /// <summary>
    /// These records need just the object list. Generated buildings are among them, so this call
    /// has to stay ahead of the surface bake in Apply.
    /// </summary>
    private static void SetUpGadgets(CoverModeExtensionData level, IReadOnlyList<SceneObject> transforms)
    {
        level.KillingRigidbodies.ForEach(prop => prop.Apply(transforms));
        level.KillingAnimated.ForEach(prop => prop.Apply(transforms));
        level.Checkpoints.ForEach(checkpoint => checkpoint.Apply(transforms));
        level.ExplosionHandlers.ForEach(handler => handler.Apply(transforms));
        level.Annihilators.ForEach(annihilator => annihilator.Apply(transforms));
        level.Elevators.ForEach(lift => lift.Apply(transforms));
        level.BridgeImpulseDatas.ForEach(bridge => bridge.Apply(transforms));
        level.GeneratedBuildingDatas.ForEach(building => building.Apply(transforms));
        level.OptimizerDatas.ForEach(optimizer => optimizer.Apply(transforms));
    }
}
