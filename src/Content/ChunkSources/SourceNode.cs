namespace Vantors.Content.ChunkSources;

/// <summary>One object of the chunk that is being compiled. It is really built, switched off, so that it can be measured.</summary>
internal sealed record SourceNode(ushort Id, SceneObject Object, Properties Properties, LabelScope Labels)
{
    public SourcePlace Place => Properties.Place;

    public bool Has<T>() where T : class => Object.Get<T>() is not null;

    public SourceException Error(string problem) => Place.Error($"{Object.Name.Replace(Template.InstanceSuffix, "")} {problem}");
}
