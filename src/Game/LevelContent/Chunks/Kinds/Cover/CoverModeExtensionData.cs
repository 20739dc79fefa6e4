/*
 * Holds the cover level's settings between the chunk file and CoverModeExtension, which resolves
 * the ids and applies the values. The file has no field names, so LoadData and SaveData must visit
 * the same fields in the same order and with the same types. The first seven fields match those of
 * the boss record, but the layouts part after the soft zone, so one cannot be read as the other.
 * Lists start out empty, which lets a record built in code be saved without filling them in.
 */
namespace Vantors.Game.LevelContent.Chunks.Kinds.Cover;

/// <summary>Which objects of a chunk take part in a cover level, and their settings, in the order of the file.</summary>
public sealed class CoverModeExtensionData : IChunkRecord<CoverModeExtensionData>
{
    public ushort ControllerId { get; set; }
    public Vector3 CameraOffset { get; set; }
    /// <summary>
    /// Picks a numbered camera set from the cover links; it is not an object id.
    /// </summary>
    public ushort CamerasPrefabId { get; set; }
    public float CameraDeadZoneWidth { get; set; }
    public float CameraDeadZoneHeight { get; set; }
    public float CameraSoftZoneWidth { get; set; }
    public float CameraSoftZoneHeight { get; set; }
    /// <summary>
    /// One object serves three purposes: it carries the runner and the navigation agent, and the
    /// camera follows and looks at it.
    /// </summary>
    public ushort AgentId { get; set; }
    public float AgentSpeed { get; set; }
    public bool AgentEnabled { get; set; }
    public ushort FinishId { get; set; }
    public bool FinishIsCrouding { get; set; }
    /// <summary>
    /// Size of the box trigger that is added to the finish object.
    /// </summary>
    public Vector3 FinishSize { get; set; }
    /// <summary>
    /// Object that receives the surface. The bake also gathers from it, so walkable geometry has to
    /// stand below it.
    /// </summary>
    public ushort NavMeshId { get; set; }
    /// <summary>
    /// Selects navigation settings in the links, not an object, despite standing next to an object
    /// id. A number without settings stops the load.
    /// </summary>
    public ushort NavMeshDataId { get; set; }
    public ushort CameraRailId { get; set; }
    public List<RailWaypointData> Waypoints { get; init; } = [];
    /// <summary>
    /// Drives the path animator on the rail; this record has no single camera speed to fall back
    /// on.
    /// </summary>
    public List<PathCurveData> CameraPathCurves { get; init; } = [];
    public List<SpawnTriggerData> SpawnTriggers { get; init; } = [];
    public List<SpawnPointData> SpawnPoints { get; init; } = [];
    /// <summary>
    /// Plain object ids; each object listed gets a SpawnerPath.
    /// </summary>
    public List<ushort> SpawnPath { get; init; } = [];
    /// <summary>
    /// Route of the main hostage. Leaving it empty means that no RunnerWaypoints is added.
    /// </summary>
    public List<Vector3> AgentWaypoints { get; init; } = [];
    public List<KillingRigidbodyData> KillingRigidbodies { get; init; } = [];
    public List<KillingRigidbodyAnimatedData> KillingAnimated { get; init; } = [];
    /// <summary>
    /// This and the four offsets after it go to the CameraLookAt found from the rail object.
    /// </summary>
    public float LookAtSmoothing { get; set; }
    public float LookAtLeft { get; set; }
    public float LookAtRight { get; set; }
    public float LookAtUp { get; set; }
    public float LookAtDown { get; set; }
    public float DistanceToDisableGlass { get; set; }
    public List<CheckpointData> Checkpoints { get; init; } = [];
    public List<ExplosionHandlerData> ExplosionHandlers { get; init; } = [];
    public List<AnnihilatorData> Annihilators { get; init; } = [];
    public List<SecondaryHostageData> SecondaryHostages { get; init; } = [];
    public List<ObstacleLogicElevatorData> Elevators { get; init; } = [];
    public List<BridgeImpulseData> BridgeImpulseDatas { get; init; } = [];
    public bool HasMotionCameras { get; set; }
    /// <summary>
    /// Has a meaning only while HasMotionCameras is true.
    /// </summary>
    public ushort MotionCamerasId { get; set; }
    public List<GeneratedBuildingData> GeneratedBuildingDatas { get; init; } = [];
    public List<OptimizerData> OptimizerDatas { get; init; } = [];

    /// <summary>
    /// The assignments run from top to bottom, and each read starts where the one before it ended.
    /// One missing or misplaced line therefore shifts all that follows, not just its own field.
    /// </summary>
    public static CoverModeExtensionData LoadData(ChunkReader reader) => new()
    {
        ControllerId = reader.ReadId(),
        CameraOffset = reader.ReadVector(),
        CamerasPrefabId = reader.ReadUInt16(),
        CameraDeadZoneWidth = reader.ReadSingle(),
        CameraDeadZoneHeight = reader.ReadSingle(),
        CameraSoftZoneWidth = reader.ReadSingle(),
        CameraSoftZoneHeight = reader.ReadSingle(),
        AgentId = reader.ReadId(),
        AgentSpeed = reader.ReadSingle(),
        AgentEnabled = reader.ReadBool(),
        FinishId = reader.ReadId(),
        FinishIsCrouding = reader.ReadBool(),
        FinishSize = reader.ReadVector(),
        NavMeshId = reader.ReadId(),
        NavMeshDataId = reader.ReadUInt16(),
        CameraRailId = reader.ReadId(),
        Waypoints = reader.ReadList(RailWaypointData.LoadData),
        CameraPathCurves = reader.ReadList(PathCurveData.LoadData),
        SpawnTriggers = reader.ReadList(SpawnTriggerData.LoadData),
        SpawnPoints = reader.ReadList(SpawnPointData.LoadData),
        SpawnPath = reader.ReadIds(),
        AgentWaypoints = reader.ReadList(source => source.ReadVector()),
        KillingRigidbodies = reader.ReadList(KillingRigidbodyData.LoadData),
        KillingAnimated = reader.ReadList(KillingRigidbodyAnimatedData.LoadData),
        LookAtSmoothing = reader.ReadSingle(),
        LookAtLeft = reader.ReadSingle(),
        LookAtRight = reader.ReadSingle(),
        LookAtUp = reader.ReadSingle(),
        LookAtDown = reader.ReadSingle(),
        DistanceToDisableGlass = reader.ReadSingle(),
        Checkpoints = reader.ReadList(CheckpointData.LoadData),
        ExplosionHandlers = reader.ReadList(ExplosionHandlerData.LoadData),
        Annihilators = reader.ReadList(AnnihilatorData.LoadData),
        SecondaryHostages = reader.ReadList(SecondaryHostageData.LoadData),
        Elevators = reader.ReadList(ObstacleLogicElevatorData.LoadData),
        BridgeImpulseDatas = reader.ReadList(BridgeImpulseData.LoadData),
        HasMotionCameras = reader.ReadBool(),
        MotionCamerasId = reader.ReadUInt16(),
        GeneratedBuildingDatas = reader.ReadList(GeneratedBuildingData.LoadData),
        OptimizerDatas = reader.ReadList(OptimizerData.LoadData),
    };

    /// <summary>
    /// Keep in step with LoadData. AgentId and FinishId show the risk: if they swapped places here
    /// alone, the file would still load, and the hostage would be looked for on the finish object.
    /// </summary>
    public void SaveData(ChunkWriter writer)
    {
        writer.Write(ControllerId);
        writer.Write(CameraOffset);
        writer.Write(CamerasPrefabId);
        writer.Write(CameraDeadZoneWidth);
        writer.Write(CameraDeadZoneHeight);
        writer.Write(CameraSoftZoneWidth);
        writer.Write(CameraSoftZoneHeight);
        writer.Write(AgentId);
        writer.Write(AgentSpeed);
        writer.Write(AgentEnabled);
        writer.Write(FinishId);
        writer.Write(FinishIsCrouding);
        writer.Write(FinishSize);
        writer.Write(NavMeshId);
        writer.Write(NavMeshDataId);
        writer.Write(CameraRailId);
        writer.WriteList(Waypoints);
        writer.WriteList(CameraPathCurves);
        writer.WriteList(SpawnTriggers);
        writer.WriteList(SpawnPoints);
        // Ids and vectors are not chunk records, so these two lists pass a write method for their
        // elements. LoadData reads the ids with ReadIds and the vectors with ReadVector, which
        // have to fit what is written here.
        writer.WriteList(SpawnPath, writer.Write);
        writer.WriteList(AgentWaypoints, writer.Write);
        writer.WriteList(KillingRigidbodies);
        writer.WriteList(KillingAnimated);
        writer.Write(LookAtSmoothing);
        writer.Write(LookAtLeft);
        writer.Write(LookAtRight);
        writer.Write(LookAtUp);
        writer.Write(LookAtDown);
        writer.Write(DistanceToDisableGlass);
        writer.WriteList(Checkpoints);
        writer.WriteList(ExplosionHandlers);
        writer.WriteList(Annihilators);
        writer.WriteList(SecondaryHostages);
        writer.WriteList(Elevators);
        writer.WriteList(BridgeImpulseDatas);
        writer.Write(HasMotionCameras);
        // Written even when the flag above is false, because LoadData reads it without looking at
        // the flag. Skipping it would make the building list start at the wrong byte.
        writer.Write(MotionCamerasId);
        writer.WriteList(GeneratedBuildingDatas);
        writer.WriteList(OptimizerDatas);
    }
}
