using System.CommandLine;
using System.Text.Json;
using System.Text.Json.Serialization;
using Vantors.Engine.Storage;
using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Workbench.Commands;

internal sealed class ChunkCommand : Command
{
    /// <summary>Room for as many objects as ids can name, with long names and many records.</summary>
    private const int LargestFile = ChunkFile.MostObjects * 128;

    private static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true,
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new JsonStringEnumConverter() },
    };

    private readonly Argument<string> _file = new("FILE") { Description = "A binary chunk file." };

    public ChunkCommand() : base("chunk", "Prints a chunk file as JSON.")
    {
        Arguments.Add(_file);
        SetAction(given => Print(given.GetRequiredValue(_file)));
    }

    private static int Print(string path)
    {
        try
        {
            var file = ChunkFile.Read(ReadBytes(path));
            var extensions = file.Extensions.Present.ToDictionary(kind => kind.GetType().Name, kind => kind.Contents);
            using var output = Console.OpenStandardOutput();
            JsonSerializer.Serialize(output, new { file.Objects, file.Hierarchy, Extensions = extensions }, Format);
            output.Write("\n"u8);
            return 0;
        }
        catch (Exception exception) when (exception is ChunkException or ArgumentException or NotSupportedException
            || DataFolders.IsFileTrouble(exception))
        {
            Console.Error.WriteLine($"{path}: {exception.Message}");
            return 1;
        }
    }

    /// <summary>Reads no more than the file's stated length, so that neither an endless device nor a huge file fills the memory.</summary>
    private static byte[] ReadBytes(string path)
    {
        using var reader = new BinaryReader(File.OpenRead(path));
        return reader.BaseStream.Length is var length and <= LargestFile
            ? reader.ReadBytes((int)length)
            : throw new ChunkException($"no chunk is larger than {LargestFile} bytes");
    }
}
