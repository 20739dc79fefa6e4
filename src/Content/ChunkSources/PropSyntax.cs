/*
 * Turns the "kill" block and the relay members of a node into records for the chunk file. ReadKill
 * picks the list and the reader by the component that the built object has, and a node without the
 * block adds nothing. Since ?? replaces only what is absent or null, a written 0 or false
 * overrides the template.
 */
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;

namespace Vantors.Content.ChunkSources;

/// <summary>Reads the settings of the props that cover and boss levels share. The template gives what is left unsaid.</summary>
internal static class PropSyntax
{
    public static void ReadKill(SourceNode node, List<KillingRigidbodyData> falling, List<KillingRigidbodyAnimatedData> moved)
    {
        if (node.Has<KillingRigidbodyAnimated>())
            node.AddBlock(moved, "kill", ReadMoved);
        else
            node.AddBlock(falling, "kill", ReadFalling);
    }

    /// <summary>
    /// A single label will do in place of a list, and a missing member gives an empty list.
    /// </summary>
    public static ExplosionHandlerData ReadRelay(SourceNode node, Properties relay) =>
        new(node.Id, node.IdsOf(relay["blasts"]), node.IdsOf(relay["wakes"]));

    private static KillingRigidbodyData ReadFalling(SourceNode node, Properties kill)
    {
        // Reached only when the node has a "kill" block, which is an error on an object without
        // this component.
        var usual = node.Object.Get<KillingRigidbody>() ?? throw node.Error("is not itself a prop that kills");
        return new(
            node.Id,
            kill["impulse"]?.Number ?? usual.Impulse,
            kill["damage"]?.Whole ?? usual.Damage,
            kill["velocity"]?.Vector ?? usual.StartVelocity,
            kill["annihilates"]?.Flag ?? usual.EnemyAnnihilation);
    }

    private static KillingRigidbodyAnimatedData ReadMoved(SourceNode node, Properties kill)
    {
        // ReadKill has already found this component.
        var usual = node.Object.Require<KillingRigidbodyAnimated>();
        return new(
            node.Id,
            kill["impulse"]?.Number ?? usual.Impulse,
            kill["damage"]?.Whole ?? usual.Damage,
            kill["to"]?.Vector ?? usual.TargetPosition,
            kill["turn"]?.Vector ?? usual.TargetRotation,
            kill["speed"]?.Number ?? usual.Speed,
            kill["acceleration"]?.Number ?? usual.Acceleration,
            kill["annihilates"]?.Flag ?? usual.EnemyAnnihilation);
    }
}
