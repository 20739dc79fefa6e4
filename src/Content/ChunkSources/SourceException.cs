namespace Vantors.Content.ChunkSources;

/// <summary>A line of a source file and, inside a group, the line that uses the group.</summary>
public sealed record SourcePlace(string File, int Line, SourcePlace? UsedAt = null)
{
    public SourceException Error(string problem) => new(this, problem);

    internal string Trail => UsedAt is null ? "" : $" (used at {Path.GetFileName(UsedAt.File)}:{UsedAt.Line}){UsedAt.Trail}";
}

/// <summary>A mistake in a chunk source. The message is one line, in the form that build tools and editors link to the file.</summary>
public sealed class SourceException(SourcePlace place, string problem)
    : Exception($"{place.File}({place.Line}): error: {problem}{place.Trail}");
