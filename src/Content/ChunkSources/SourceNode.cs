namespace Vantors.Content.ChunkSources;

/// <summary>One object of the chunk that is being compiled. It is really built, switched off, so that it can be measured.</summary>
internal sealed record SourceNode(ushort Id, SceneObject Object, Properties Properties, LabelScope Labels)
{
    public SourcePlace Place => Properties.Place;

    public bool Has<T>() where T : class => Object.Get<T>() is not null;

    public SourceException Error(string problem) => Place.Error($"{Object.Name.Replace(Template.InstanceSuffix, "")} {problem}");
}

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
