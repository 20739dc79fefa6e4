using Vantors.Content.ChunkSources.Boss;
using Vantors.Content.ChunkSources.Classic;
using Vantors.Content.ChunkSources.Cover;
using Vantors.Content.ChunkSources.DestroyBoss;
using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Content.ChunkSources;

/// <summary>Compiles the chunk sources of a library into chunk files. It needs a run, because it builds each chunk to check it.</summary>
public sealed class ChunkCompiler(SourceLibrary library, ChunkPrefabConfig templates)
{
    private enum Kind
    {
        Tower,
        Cottage,
        Street,
        Roof,
        Cover,
        Boss,
        DestroyBoss,
    }

    /// <exception cref="SourceException">The source has a mistake.</exception>
    public byte[] Compile(string chunkName)
    {
        var stage = new SceneObject(chunkName).Hidden();
        var tree = new NodeTree(library, templates, stage);
        try
        {
            Compile(DraftOf(chunkName, new Properties(library.ReadChunk(chunkName)), tree), tree);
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

    private static IChunkDraft DraftOf(string name, Properties source, NodeTree tree) => source.Required("kind").Constant<Kind>() switch
    {
        Kind.Tower => ClassicDraft.Tower(name, source, tree),
        Kind.Cottage => ClassicDraft.Cottage(name, source, tree),
        Kind.Street => ClassicDraft.Street(name, source, tree),
        Kind.Roof => ClassicDraft.Roof(name, source, tree),
        Kind.DestroyBoss => new DestroyBossDraft(name, source, tree),
        Kind.Boss => new BossDraft(name, source, tree),
        _ => new CoverDraft(name, source, tree, ChaseView.Crowd),
    };

    private static void Compile(IChunkDraft draft, NodeTree tree)
    {
        draft.AddRecords();
        tree.Nodes.ForEach(node => NodeRecords.Add(node, tree.File.Extensions));
        tree.Nodes.ForEach(node => node.Properties.RefuseTheRest());

        // Applying the records as the game will shows whether the templates carry the behaviours that they set up.
        tree.File.Extensions.WriteToTransforms(tree.Nodes.ConvertAll(node => node.Object));
        draft.Check();
    }
}
