/*
 * Looks at a node's optional properties one by one and adds a record for each that asks for
 * something. The records carry the node's id, which ties them to it. A blast borrows missing
 * values from the node's own component, whereas a link falls back to fixed ones.
 */
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.ChunkSources;

/// <summary>Turns the properties that a node may have in any kind of chunk into the records that set up its behaviours.</summary>
internal static class NodeRecords
{
    public static void Add(SourceNode node, ExtensionController records)
    {
        node.AddBlock(records, "blast", ReadBlast);
        if (node.Properties["mass"] is { } mass)
            records.Add(new RigidbodyData(node.Id, mass.Positive));
        if (node.Properties["links"] is { } links)
            records.Add(new ChildTransformLinkData(node.Id, links.Items.ConvertAll(ReadLink)));
        // False adds nothing, just as if the property were absent.
        if (node.Properties["hidden"]?.Flag == true)
            records.Add(new HiddenData(node.Id));
    }

    private static ExplosiveData ReadBlast(SourceNode node, Properties blast)
    {
        // The record holds a full set of values, so a block with only a radius repeats the rest
        // from this component. A node without one cannot have a blast.
        var usual = node.Object.Get<Explosive>() ?? throw node.Error("is no explosive");
        return new ExplosiveData(
            node.Id,
            blast["radius"]?.Positive ?? usual.ExplosionRadius,
            blast["force"]?.Number ?? usual.ExplosionForce,
            blast["delay"]?.Number ?? usual.ExplosionDelay,
            blast["damage"]?.Whole ?? usual.Damage,
            blast["chain"]?.Flag ?? usual.ParticipateInSequences,
            blast["runnerRadius"]?.Number ?? usual.RunningAgentExplosionRadius,
            blast["effect"]?.Constant<PoolItemType>() ?? usual.ExplosionPrefabSerialized);
    }

    /// <summary>
    /// An empty link still states everything: shown, at zero, unturned before Stored converts it,
    /// and at scale one.
    /// </summary>
    private static ChildTransformData ReadLink(SourceValue source) => Properties.Read(source, link => new ChildTransformData(
        link["show"]?.Flag ?? true,
        link["at"]?.Vector ?? Vector3.Zero,
        NodeTree.Stored(link["rot"]?.Vector ?? Vector3.Zero),
        link["scale"]?.Scale ?? Vector3.One));
}
