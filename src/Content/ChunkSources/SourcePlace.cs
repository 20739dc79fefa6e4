namespace Vantors.Content.ChunkSources;

/// <summary>A line of a source file and, inside a group, the line that uses the group.</summary>
public sealed record SourcePlace(string File, int Line, SourcePlace? UsedAt = null)
{
    public SourceException Error(string problem) => new(this, problem);

    internal string Trail => UsedAt is null ? "" : $" (used at {Path.GetFileName(UsedAt.File)}:{UsedAt.Line}){UsedAt.Trail}";
}
