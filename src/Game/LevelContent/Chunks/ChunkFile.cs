using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;
using Vantors.Game.LevelContent.Chunks.Kinds.DestroyBoss;

namespace Vantors.Game.LevelContent.Chunks;

/// <summary>
/// The contents of a chunk file: a block of scenery as a list of objects, how they nest, and the records that set up their behaviours.
/// An object's id is its place in the list, and object 0 is the chunk's root.
/// </summary>
public sealed class ChunkFile
{
    public const string Folder = "ChunksData/";
    public const string Ending = ".bytes";

    /// <summary>Object ids have 16 bits.</summary>
    public const int MostObjects = ushort.MaxValue + 1;

    public List<ChunkTransformData> Objects { get; private init; } = [];

    public List<ChunkHierarchyData> Hierarchy { get; private init; } = [];

    public ExtensionController Extensions { get; } = new();

    public static string KeyOf(string chunkName) => Folder + chunkName + Ending;

    /// <summary>Throws a <see cref="ChunkException"/> for anything but a sound file. Bytes after its end are ignored.</summary>
    public static ChunkFile Read(byte[] bytes)
    {
        var reader = new ChunkReader(bytes);
        reader.ObjectCount = reader.ReadCount();
        if (reader.ObjectCount > MostObjects)
            throw reader.Error($"the count {reader.ObjectCount} is impossible: a chunk has at most {MostObjects} objects");

        var file = new ChunkFile
        {
            Objects = reader.ReadItems(reader.ObjectCount, ChunkTransformData.LoadData),
            Hierarchy = reader.ReadList(ChunkHierarchyData.LoadData),
        };
        file.Extensions.LoadData(reader);
        return file;
    }

    /// <summary>Whether levels of a mode are made of such chunks. Towers and cottages are circled, and a street's floors are not.</summary>
    public bool Fits(GameMode mode) => mode switch
    {
        GameMode.Cover => Has<CoverModeExtension>() && !Has<DestroyBossRageExtension>(),
        GameMode.DestroyBossMode => Has<CoverModeExtension>() && Has<DestroyBossRageExtension>(),
        GameMode.BossMode => Has<BossModeExtension>(),
        _ => Has<PatternControllerExtension>() && Has<RoundPatternBoundsExtension>() != (mode == GameMode.BetweenBuildings),
    };

    public byte[] ToBytes()
    {
        using var bytes = new MemoryStream();
        using var writer = new ChunkWriter(bytes, Objects);
        writer.WriteList(Objects);
        writer.WriteList(Hierarchy);
        Extensions.SaveData(writer);
        return bytes.ToArray();
    }

    private bool Has<TKind>() where TKind : IChunkSaveExtension => Extensions.Kind<TKind>().IsNeedSave();
}
