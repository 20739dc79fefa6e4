namespace Vantors.Content.ChunkSources;

/// <summary>A mistake in a chunk source. The message is one line, in the form that build tools and editors link to the file.</summary>
public sealed class SourceException(SourcePlace place, string problem)
    : Exception($"{place.File}({place.Line}): error: {problem}{place.Trail}");
