/*
 * Restores the local poses of a template's linked children from a list that has no child ids.
 * Entries are matched to links by position, so changing the order of a template's links gives
 * stored poses to the wrong children. Each entry then sets one child's active state, position,
 * rotation and scale.
 */
namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 8: poses, shows and hides the children that a template's <see cref="ChildTransformLink"/> lists.</summary>
public sealed class ChildTransformLinkExtension : ListExtension<ChildTransformLinkData>
{
    protected override void Apply(ChildTransformLinkData record, IReadOnlyList<SceneObject> transforms)
    {
        var links = transforms.Carried<ChildTransformLink>(record.Id).Links;
        // Too few entries stop the load before a child is touched: three links and two entries
        // report 1 of 3 missing. Surplus entries pass, and Zip drops them, so a fourth entry for
        // three links has no effect.
        if (record.ChildrenData.Count < links.Count)
            throw transforms.Lacks(record.Id, $"entry for {links.Count - record.ChildrenData.Count} of its {links.Count} links");

        foreach (var (child, entry) in links.Zip(record.ChildrenData))
            entry.WriteToTransform(child);
    }
}

/// <summary>The poses of one object's linked children, in the order of its list.</summary>
public sealed record ChildTransformLinkData(ushort Id, IReadOnlyList<ChildTransformData> ChildrenData)
    : IChunkRecord<ChildTransformLinkData>
{
    public static ChildTransformLinkData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadArray(ChildTransformData.LoadData));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        // A child entry has no id, so the owner's is handed along for the scaled writes; the entry
        // itself does not store it.
        writer.WriteList(ChildrenData, child => child.SaveData(writer, Id));
    }
}

/// <summary>A compact local pose. The rotation is in Euler degrees.</summary>
public readonly record struct ChildTransformData(bool IsActive, Vector3 Position, Vector3 Rotation, Vector3 Scale)
{
    /// <summary>
    /// Multipliers are part of the file format. Saving and loading must use the same one, and
    /// changing it would alter the poses in existing files.
    /// </summary>
    private const float PositionMultiplier = 100;
    private const float ScaleMultiplier = 100;

    public static ChildTransformData LoadData(ChunkReader reader) => new(
        reader.ReadBool(),
        reader.ReadScaled(PositionMultiplier),
        reader.ReadScaled(ChunkTransformData.RotationMultiplier),
        reader.ReadScaled(ScaleMultiplier));

    public void SaveData(ChunkWriter writer, ushort ownerId)
    {
        writer.Write(IsActive);
        writer.WriteScaled(Position, PositionMultiplier, ownerId);
        writer.WriteScaled(Rotation, ChunkTransformData.RotationMultiplier, ownerId);
        writer.WriteScaled(Scale, ScaleMultiplier, ownerId);
    }

    public void WriteToTransform(SceneObject child)
    {
        // A hidden child gets its pose too, so it is in place if something shows it later.
        child.SetActive(IsActive);
        child.LocalPosition = Position;
        child.LocalEulerAngles = Rotation;
        child.LocalScale = Scale;
    }
}
