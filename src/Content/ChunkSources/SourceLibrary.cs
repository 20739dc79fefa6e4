/*
 * Finds the sources of a folder when it is created, but reads and parses each one only when it is
 * asked for. Chunks and groups are kept apart, so one of each may share a name.
 */
namespace Vantors.Content.ChunkSources;

/// <summary>A folder of sources: those below "Groups" are for others to use, and the rest are chunks named after their files.</summary>
public sealed class SourceLibrary
{
    public const string Ending = ".jsonc";

    private readonly Dictionary<string, string> _chunkFiles = [];
    private readonly Dictionary<string, string> _groupFiles = [];
    private readonly Dictionary<string, SourceValue> _groups = [];

    public SourceLibrary(string folder)
    {
        // The separator at the end keeps a neighbour such as "GroupsOld" from counting as
        // "Groups".
        var groupFolder = Path.Combine(folder, "Groups") + Path.DirectorySeparatorChar;
        // A fixed order makes a clash of names always report the same file.
        foreach (var file in Directory.EnumerateFiles(folder, "*" + Ending, SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var (name, files) = (AssetKey.NameOf(file), file.StartsWith(groupFolder, StringComparison.Ordinal) ? _groupFiles : _chunkFiles);
            if (!files.TryAdd(name, file))
                throw new SourcePlace(file, 1).Error($"{files[name]} has the same name");
        }
    }

    public IEnumerable<string> ChunkNames => _chunkFiles.Keys;

    internal SourceValue ReadChunk(string name) => Parse(_chunkFiles[name]);

    /// <summary>
    /// A group is parsed once and then shared by its users, who must copy before they change
    /// anything.
    /// </summary>
    internal SourceValue? FindGroup(string name) => _groups.GetValueOrDefault(name)
        ?? (_groupFiles.TryGetValue(name, out var file) ? _groups[name] = Parse(file) : null);

    private static SourceValue Parse(string file) => SourceValue.Parse(file, File.ReadAllBytes(file));
}
