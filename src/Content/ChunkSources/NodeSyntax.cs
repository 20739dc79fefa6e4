/*
 * Turns the short ways of writing a node into one form, so that NodeTree has to read only { ... }
 * members. Expand comes first and gives the members, or null for a node that is switched off by a
 * null "use". NodeTree then reads the node's pose and hands it to Copies with the "repeat" member,
 * and ReadRepeat makes each repeat into a list of shifts and turns.
 */
namespace Vantors.Content.ChunkSources;

/// <summary>The short ways to write a node and its copies.</summary>
internal static class NodeSyntax
{
    /// <summary>Spells out "what" and [what, x, y, z, yaw, { ... }] as { "use": what, "at": ..., ... }. Null when what is null.</summary>
    public static SourceValue? Expand(SourceValue node)
    {
        if (node.Content is Dictionary<string, SourceValue> written)
            return written.GetValueOrDefault("use")?.IsNull == true ? null : node;

        // The spread makes a new list. OneOrMore may hand out the source's own list, and the
        // removal and additions below would otherwise alter a group that the library keeps for its
        // next use.
        List<SourceValue> parts = [.. node.OneOrMore];
        Dictionary<string, SourceValue> members = [];
        // The leading _ asks for something before the braces, so [{ ... }] alone does not match.
        if (parts is [_, .., { Content: Dictionary<string, SourceValue> more }])
        {
            // Copied for the same reason as the parts: "use", "at" and "yaw" are about to be
            // written into it.
            members = new(more);
            parts.RemoveAt(parts.Count - 1);
        }

        // ["crate", 3] becomes ["crate", 3, 0, 0]; the zeros take over the place of the 3 for
        // error messages.
        if (parts is [_, { Content: float } x])
            parts.AddRange(x with { Content = 0f }, x with { Content = 0f });
        // An empty list has 0 parts and fails here, as do 2 parts whose second is no number, and 3
        // parts.
        if (parts.Count is not (1 or 4 or 5))
            throw node.Expected("[what, x, y, z], then perhaps a yaw, then perhaps { ... }");

        // What is written by position replaces a member of the same name from the braces.
        members["use"] = parts[0];
        if (parts.Count > 1)
            members["at"] = node with { Content = parts[1..4] };
        if (parts.Count > 4)
            members["yaw"] = parts[4];
        return parts[0].IsNull ? null : node with { Content = members };
    }

    /// <summary>The poses of a node's copies. Of several repeats, each repeats all that the earlier ones made.</summary>
    public static List<NodePose> Copies(NodePose first, SourceValue? repeats) =>
        (repeats?.OneOrMore ?? []).Select(ReadRepeat).Aggregate(
            new List<NodePose> { first },
            (copies, moves) => [.. moves.SelectMany(move => copies.Select(copy => copy.Moved(move.Shift, move.Turn)))]);

    /// <summary>
    /// A bare number n is read as { "count": n }. Properties.Read then refuses members other than
    /// the four asked for here.
    /// </summary>
    private static List<(Vector3 Shift, float Turn)> ReadRepeat(SourceValue repeat)
    {
        if (repeat.Content is float)
            repeat = repeat with { Content = new Dictionary<string, SourceValue> { ["count"] = repeat } };

        return Properties.Read(repeat, properties =>
        {
            var given = properties.Required("count");
            var count = given.Whole is >= 0 and <= 1000 ? given.Whole : throw given.Expected("a count from 0 to 1000");
            var step = properties["step"]?.Vector;
            // Without a step, the copies share out a full circle: a count of 4 gives turns of 0,
            // 90, 180 and 270. With a step they stand in a row, unturned. A count of 0 divides to
            // infinity, but no index is left to use it.
            var turn = properties["turn"]?.Number ?? (step is null ? 360f / count : 0);
            var skipped = properties["skip"]?.OneOrMore.Select(index => index.Whole) ?? [];
            // Indices start at 0, and index 0 has neither shift nor turn, so skipping 0 leaves out
            // the copy at the written pose. Skipped indices beyond the count have no effect.
            return Enumerable.Range(0, count).Except(skipped).Select(index => ((step ?? Vector3.Zero) * index, turn * index)).ToList();
        });
    }
}
