/*
 * Switches off each object whose id is recorded; the record needs no flag, since being listed is
 * what hides the object.
 */
namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 12: objects that start hidden.</summary>
public sealed class HiddenExtension : ListExtension<HiddenData>
{
    protected override void Apply(HiddenData record, IReadOnlyList<SceneObject> transforms) => transforms[record.Id].SetActive(false);
}

/// <summary>An object that starts hidden.</summary>
public readonly record struct HiddenData(ushort Id) : IChunkRecord<HiddenData>
{
    public static HiddenData LoadData(ChunkReader reader) => new(reader.ReadId());

    /// <summary>
    /// The id is all there is to write.
    /// </summary>
    public void SaveData(ChunkWriter writer) => writer.Write(Id);
}
