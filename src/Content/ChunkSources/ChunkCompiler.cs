using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.Modes.Classic;

namespace Vantors.Content.ChunkSources;

/// <summary>Compiles the chunk sources of a library into chunk files. It needs a run, because it builds each chunk to check it.</summary>
public sealed class ChunkCompiler(SourceLibrary library, ChunkPrefabConfig templates)
{
    private const float StoreyHeight = 3.8f;

    private enum Kind
    {
        Tower,
        Cottage,
        Street,
        Roof,
    }

    /// <exception cref="SourceException">The source has a mistake.</exception>
    public byte[] Compile(string chunkName)
    {
        var stage = new SceneObject(chunkName).Hidden();
        var tree = new NodeTree(library, templates, stage);
        try
        {
            Compile(chunkName, new Properties(library.ReadChunk(chunkName)), tree);
            return tree.File.ToBytes();
        }
        catch (ChunkException exception) when (exception.ObjectId is { } id)
        {
            throw tree.Nodes[id].Place.Error(exception.Message);
        }
        finally
        {
            stage.DestroyNow();
        }
    }

    private static void Compile(string name, Properties source, NodeTree tree)
    {
        var kind = source.Required("kind").Constant<Kind>();
        tree.AddRoot(source, kind == Kind.Street ? source["use"] ?? new SourceValue(ChunkRoots.StreetRoot, source.Place) : null);

        var (nodes, records) = (tree.Nodes, tree.File.Extensions);
        new NodeRecords(nodes, records, kind == Kind.Roof ? null : AddController(kind, nodes[0], records)).AddAll();
        float? height = kind == Kind.Tower ? source["height"]?.Positive ?? StoreyHeight : null;
        nodes.ForEach(node => node.Properties.RefuseTheRest());

        // Applying the records as the game will shows whether the templates carry the behaviours that they set up.
        records.WriteToTransforms(nodes.ConvertAll(node => node.Object));
        ChunkChecks.CheckName(name, nodes);
        ChunkChecks.CheckArmoredPaths(nodes);
        ChunkChecks.CheckColliders(nodes, isStacked: kind is Kind.Tower or Kind.Roof, height);
    }

    private static CameraPass AddController(Kind kind, SourceNode root, ExtensionController records)
    {
        records.Add(new PatternControllerExtensionData(root.Id));
        if (kind == Kind.Street)
            return CameraPass.Along(root.Object.Get<StraightPatternBounds>() ?? throw root.Error("has no StraightPatternBounds"));

        var (start, extra) = (root.Properties["start"]?.Number ?? 0, root.Properties["extra"]?.Number ?? 0);
        records.Add(new RoundPatternBoundsExtensionData(root.Id, extra, start));
        var pass = kind == Kind.Cottage ? CameraPass.AroundCottage(start, extra) : CameraPass.Around(start, extra);
        return pass with { Window = root.Properties["window"]?.Vector ?? pass.Window };
    }
}
