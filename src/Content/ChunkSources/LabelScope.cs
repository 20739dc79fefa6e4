namespace Vantors.Content.ChunkSources;

/// <summary>The labels of a file, or of one use of a group, which also sees those around it.</summary>
internal sealed class LabelScope(LabelScope? outer = null)
{
    private readonly Dictionary<string, SourceNode> _nodes = [];

    public void Add(SourceValue label, SourceNode node)
    {
        if (!_nodes.TryAdd(label.Text, node))
            throw label.Place.Error($"the label \"{label.Text}\" is used twice");
    }

    public SourceNode Find(SourceValue label) =>
        _nodes.GetValueOrDefault(label.Text) ?? outer?.Find(label) ?? throw label.Place.Error($"no node has the id \"{label.Text}\"");
}
