namespace Vantors.Workbench;

/// <summary>A data folder for a run whose saved game nobody wants afterwards.</summary>
public sealed class ScratchFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("vantors-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
