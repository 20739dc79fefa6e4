using Vantors.Content;
using Vantors.Content.ChunkSources;
using Vantors.Game.LevelContent.Chunks;

namespace Vantors.ContentBuild;

/// <summary>Compiles every chunk source, and prints the first mistake of each one that has any.</summary>
internal static class ChunkStep
{
    public static int Run(string sourceFolder, string outputFolder)
    {
        Directory.CreateDirectory(Path.Combine(outputFolder, ChunkFile.Folder));
        var scratch = Directory.CreateTempSubdirectory("vantors-");
        try
        {
            using var run = new Run(new RunOptions { DataFolder = scratch.FullName, Assets = GameContent.CreateCatalog(), Seed = 1 });
            var library = new SourceLibrary(sourceFolder);
            var compiler = new ChunkCompiler(library, Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key));
            return library.ChunkNames.Count(name => !TryCompile(compiler, name, outputFolder)) == 0 ? 0 : 1;
        }
        catch (Exception exception) when (exception is SourceException or AssetException or ChunkException)
        {
            Console.Error.WriteLine(exception is SourceException ? exception.Message : $"error: {exception.Message}");
            return 1;
        }
        finally
        {
            scratch.Delete(recursive: true);
        }
    }

    private static bool TryCompile(ChunkCompiler compiler, string name, string outputFolder)
    {
        try
        {
            File.WriteAllBytes(Path.Combine(outputFolder, ChunkFile.KeyOf(name)), compiler.Compile(name));
            return true;
        }
        catch (SourceException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return false;
        }
    }
}
