namespace Vantors.Game.LevelContent.Chunks;

/// <summary>A chunk could not be read, written or built. The message is one line.</summary>
public sealed class ChunkException(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>The object at fault, if it is a single one.</summary>
    public int? ObjectId { get; private init; }

    internal static ChunkException About(int objectId, string name, string problem) =>
        new($"object {objectId} (\"{name.ReplaceLineEndings(" ")}\") {problem}") { ObjectId = objectId };
}
