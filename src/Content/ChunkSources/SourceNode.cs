using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Content.ChunkSources;

/// <summary>One object of the chunk that is being compiled. It is really built, switched off, so that it can be measured.</summary>
internal sealed record SourceNode(ushort Id, SceneObject Object, Properties Properties, LabelScope Labels)
{
    public SourcePlace Place => Properties.Place;

    public bool Has<T>() where T : class => Object.Get<T>() is not null;

    public List<ushort> IdsOf(SourceValue? labels) => (labels?.OneOrMore ?? []).ConvertAll(label => Labels.Find(label).Id);

    /// <summary>Reads the { ... } of one property, if the node has it.</summary>
    public void AddBlock<T>(List<T> records, string name, Func<SourceNode, Properties, T> read)
    {
        if (Properties[name] is { } block)
            records.Add(Properties.Read(block, properties => read(this, properties)));
    }

    public void AddBlock<T>(ExtensionController records, string name, Func<SourceNode, Properties, T> read) where T : IChunkRecord<T> =>
        AddBlock(records.RecordsOf<T>(), name, read);

    public SourceException Error(string problem) => Place.Error($"{Object.Name.Replace(Template.InstanceSuffix, "")} {problem}");
}
