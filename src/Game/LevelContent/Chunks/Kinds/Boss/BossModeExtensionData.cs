/*
 * Holds the boss level's settings between the chunk file and BossModeExtension, which reads them
 * when it sets up the objects. LoadData and SaveData walk the same fields in the same order, and
 * neither writes nor expects field names, so position alone tells the values apart. A new field
 * therefore has to go into both methods at the same place, and files saved earlier will not
 * contain it.
 */
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Boss;

/// <summary>Which objects of a chunk take part in a boss level, and their settings, in the order of the file.</summary>
public sealed class BossModeExtensionData : IChunkRecord<BossModeExtensionData>
{
    public ushort ControllerId { get; set; }

    public Vector3 CameraOffset { get; set; }

    /// <summary>
    /// Number of a camera set in the boss links, not a position in the object list, so it is read
    /// as a plain number and not with ReadId.
    /// </summary>
    public ushort CamerasPrefabId { get; set; }

    public float CameraDeadZoneWidth { get; set; }

    public float CameraDeadZoneHeight { get; set; }

    public float CameraSoftZoneWidth { get; set; }

    public float CameraSoftZoneHeight { get; set; }

    /// <summary>
    /// Reaches the track only when that is not a CameraPathCurveTrack, yet it is stored in either
    /// case.
    /// </summary>
    public float CameraSpeed { get; set; }

    public List<PathCurveData> CameraPathCurves { get; init; } = [];

    public ushort BossId { get; set; }

    /// <summary>
    /// Both the virtual camera and its track are searched for from this object.
    /// </summary>
    public ushort CameraRailId { get; set; }

    public List<WaypointData> Waypoints { get; init; } = [];

    public List<KillingRigidbodyData> KillingRigidbodies { get; init; } = [];

    public List<KillingRigidbodyAnimatedData> KillingAnimated { get; init; } = [];

    public float DistanceToDisableGlass { get; set; }

    public bool IsBossMoving { get; set; }

    public List<ExplosionHandlerData> ExplosionHandlers { get; init; } = [];

    public List<BossAbilityControllerData> AbilityControllers { get; init; } = [];

    public List<VisibilityControllerData> VisibilityControllers { get; init; } = [];

    public List<BossTutorialData> Tutorials { get; init; } = [];

    /// <summary>
    /// An object initialiser runs its assignments from top to bottom, so the order of these lines
    /// is the order of the reads. Sorting them by name would compile and yet read the wrong bytes.
    /// </summary>
    public static BossModeExtensionData LoadData(ChunkReader reader) => new()
    {
        ControllerId = reader.ReadId(),
        CameraOffset = reader.ReadVector(),
        CamerasPrefabId = reader.ReadUInt16(),
        CameraDeadZoneWidth = reader.ReadSingle(),
        CameraDeadZoneHeight = reader.ReadSingle(),
        CameraSoftZoneWidth = reader.ReadSingle(),
        CameraSoftZoneHeight = reader.ReadSingle(),
        CameraSpeed = reader.ReadSingle(),
        CameraPathCurves = reader.ReadList(PathCurveData.LoadData),
        BossId = reader.ReadId(),
        CameraRailId = reader.ReadId(),
        Waypoints = reader.ReadList(WaypointData.LoadData),
        KillingRigidbodies = reader.ReadList(KillingRigidbodyData.LoadData),
        KillingAnimated = reader.ReadList(KillingRigidbodyAnimatedData.LoadData),
        DistanceToDisableGlass = reader.ReadSingle(),
        IsBossMoving = reader.ReadBool(),
        ExplosionHandlers = reader.ReadList(ExplosionHandlerData.LoadData),
        AbilityControllers = reader.ReadList(BossAbilityControllerData.LoadData),
        VisibilityControllers = reader.ReadList(VisibilityControllerData.LoadData),
        Tutorials = reader.ReadList(BossTutorialData.LoadData),
    };

    /// <summary>
    /// Has to mirror LoadData line by line. If BossId and CameraRailId changed places here alone,
    /// both would still load as ids, and Apply would look for the boss on the rail's object and for
    /// the camera on the boss's.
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
        writer.Write(CameraSpeed);
        writer.WriteList(CameraPathCurves);
        writer.Write(BossId);
        writer.Write(CameraRailId);
        writer.WriteList(Waypoints);
        writer.WriteList(KillingRigidbodies);
        writer.WriteList(KillingAnimated);
        writer.Write(DistanceToDisableGlass);
        writer.Write(IsBossMoving);
        writer.WriteList(ExplosionHandlers);
        writer.WriteList(AbilityControllers);
        writer.WriteList(VisibilityControllers);
        writer.WriteList(Tutorials);
    }
}
