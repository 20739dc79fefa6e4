/*
 * Gathers three lists of records about a giant's rail and loads, saves and applies them together.
 * WriteToTransforms hands the scene objects to each record of the first two lists, and sets the
 * path positions itself.
 */
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;

/// <summary>Kind 15: what happens along a chasing giant's rail, and where.</summary>
public sealed class DestroyBossPathEventsExtension : IChunkSaveExtension
{
    public List<DestroyBossSpeedModifiersContainerData> SpeedModifiers { get; } = [];

    public List<DestroyBossPathAbilityData> Abilities { get; } = [];

    public List<DestroyBossPathPointData> PathPoints { get; } = [];

    public object Contents => new { SpeedModifiers, Abilities, PathPoints };

    public void WriteToTransforms(IReadOnlyList<SceneObject> transforms)
    {
        SpeedModifiers.ForEach(container => container.Apply(transforms));
        Abilities.ForEach(ability => ability.Apply(transforms));
        PathPoints.ForEach(point => transforms.Carried<DestroyBossPathPoint>(point.Id).PathPosition = point.PathPosition);
    }

    public void SaveData(ChunkWriter writer)
    {
        // The three lists follow one another in the stream, so this order and the one in LoadData
        // must change together.
        writer.WriteList(SpeedModifiers);
        writer.WriteList(Abilities);
        writer.WriteList(PathPoints);
    }

    public void LoadData(ChunkReader reader)
    {
        // Records are appended, so loading into an instance that is already filled keeps the
        // earlier ones.
        SpeedModifiers.AddRange(reader.ReadList(DestroyBossSpeedModifiersContainerData.LoadData));
        Abilities.AddRange(reader.ReadList(DestroyBossPathAbilityData.LoadData));
        PathPoints.AddRange(reader.ReadList(DestroyBossPathPointData.LoadData));
    }

    /// <summary>
    /// One entry in any of the lists is enough: counts of 0, 2 and 0 give true, and three empty
    /// lists give false.
    /// </summary>
    public bool IsNeedSave() => SpeedModifiers.Count + Abilities.Count + PathPoints.Count > 0;
}
