namespace Vantors.Content.ChunkSources;

/// <summary>A mode's share in compiling one chunk. Making it puts the source's nodes into the tree.</summary>
internal interface IChunkDraft
{
    /// <summary>Reads the properties that only this mode knows.</summary>
    void AddRecords();

    /// <summary>Insists on the mode's rules, once the records have been applied.</summary>
    void Check();
}
