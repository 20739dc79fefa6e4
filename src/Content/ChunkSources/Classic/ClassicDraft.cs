using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.Modes.Classic;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>A tower floor, a cottage, a stretch of street or a roof.</summary>
/// <param name="pass">Null for a roof, which is not played.</param>
/// <param name="height">At which the colliders must end.</param>
internal sealed class ClassicDraft(string name, NodeTree tree, CameraPass? pass, bool isStacked, float? height = null) : IChunkDraft
{
    private const float StoreyHeight = 3.8f;

    public static ClassicDraft Tower(string name, Properties source, NodeTree tree) =>
        new(name, tree, AddRound(source, tree, CameraPass.Around), isStacked: true, source["height"]?.Positive ?? StoreyHeight);

    public static ClassicDraft Cottage(string name, Properties source, NodeTree tree) =>
        new(name, tree, AddRound(source, tree, CameraPass.AroundCottage), isStacked: false);

    public static ClassicDraft Street(string name, Properties source, NodeTree tree)
    {
        tree.AddRoot(source, source["use"] ?? new SourceValue(ChunkRoots.StreetRoot, source.Place));
        var bounds = tree.Root.Object.Get<StraightPatternBounds>() ?? throw tree.Root.Error("has no StraightPatternBounds");
        return new(name, tree, WithWindow(CameraPass.Along(bounds), source), isStacked: false);
    }

    public static ClassicDraft Roof(string name, Properties source, NodeTree tree)
    {
        tree.AddRoot(source);
        return new(name, tree, pass: null, isStacked: true);
    }

    public void AddRecords()
    {
        if (pass is not null)
            tree.File.Extensions.Add(new PatternControllerExtensionData(tree.Root.Id));
        new CastRecords(tree.Nodes, tree.File.Extensions, pass).AddAll();
    }

    public void Check()
    {
        ClassicChecks.CheckName(name, tree.Nodes);
        ClassicChecks.CheckArmoredPaths(tree.Nodes);
        ClassicChecks.CheckColliders(tree.Nodes, isStacked, height);
    }

    private static CameraPass AddRound(Properties source, NodeTree tree, Func<float, float, CameraPass> around)
    {
        tree.AddRoot(source);
        var (start, extra) = (source["start"]?.Number ?? 0, source["extra"]?.Number ?? 0);
        tree.File.Extensions.Add(new RoundPatternBoundsExtensionData(tree.Root.Id, extra, start));
        return WithWindow(around(start, extra), source);
    }

    private static CameraPass WithWindow(CameraPass pass, Properties source) =>
        pass with { Window = source["window"]?.Vector ?? pass.Window };
}
