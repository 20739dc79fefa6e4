/*
 * Builds one spawner record for a node that has a drone or frog spawner, and passes over other
 * nodes. Add picks the reader by the node's behaviour and insists on the matching block, "wave" or
 * "leap". Each mode hands in metresOfRail, so the readers work in metres of the rail however the
 * source says when. Apart from the times, properties that are left out get the usual values given
 * here.
 */
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Modes.Boss.Minions.Drone;
using Vantors.Game.Modes.Boss.Minions.Frog;
using Vantors.Game.Utilities;

namespace Vantors.Content.ChunkSources;

/// <summary>Reads the waves of drone spawners and the leaps of frogs, for every mode that has a rail.</summary>
internal static class MinionRecords
{
    /// <summary>
    /// Serves for both "up" and "aside" of a wave.
    /// </summary>
    private static readonly Vector2 UsualBend = new(-15, 15);

    /// <summary>The helicopter hangs low on the left, and this brings what hovers in front of it to the middle of the picture.</summary>
    private static readonly Vector3 UsualOffset = new(1.6f, 0.8f, 0);

    /// <param name="metresOfRail">Reads the mode's way of saying when.</param>
    public static void Add(SourceNode node, ExtensionController records, Func<SourceValue, float> metresOfRail)
    {
        if (node.Has<MinionDroneSpawner>())
            records.Add(Properties.Read(node.Properties.Required("wave"), wave => ReadWave(node, wave, metresOfRail)));
        else if (node.Has<MinionFrogSpawner>())
            records.Add(Properties.Read(node.Properties.Required("leap"), leap => ReadLeap(node, leap, metresOfRail)));
    }

    private static MinionSpawnerDataDrone ReadWave(SourceNode node, Properties wave, Func<SourceValue, float> metresOfRail)
    {
        // One number gives a fixed count, so 4 means 4 to 4. Of a list, the first and last are the
        // bounds, and an empty one is refused below.
        var count = wave["count"]?.OneOrMore.ConvertAll(bound => (int)bound.Count) ?? [2, 3];
        return new MinionSpawnerDataDrone(
            MinionType.Drone,
            node.Id,
            ReadStart(wave, metresOfRail),
            wave["offset"]?.Vector ?? UsualOffset,
            count is [var fewest, ..] ? new(fewest, count[^1]) : throw node.Error("needs a count"),
            RangeOf(wave["speed"]?.Range ?? new(5, 6)),
            RangeOf(wave["up"]?.Range ?? UsualBend),
            RangeOf(wave["aside"]?.Range ?? UsualBend),
            wave["distance"]?.Positive ?? 13,
            wave["radius"]?.Positive ?? 2.2f,
            wave["sides"]?.OneOrMore.ConvertAll(side => side.Constant<ViewportSide>()) ?? [ViewportSide.Left, ViewportSide.Right]);
    }

    private static MinionSpawnerDataFrog ReadLeap(SourceNode node, Properties leap, Func<SourceValue, float> metresOfRail)
    {
        // Both go through metresOfRail, which makes them comparable. The jump has to come strictly
        // later: appearing and jumping at 20 is an error.
        var (appears, jumps) = (ReadStart(leap, metresOfRail), metresOfRail(leap.Required("jumps")));
        return new MinionSpawnerDataFrog(
            MinionType.Frog,
            node.Id,
            appears,
            leap["again"]?.Flag ?? false,
            leap["speed"]?.Positive ?? 8,
            leap["up"]?.Number ?? 25,
            leap["aside"]?.Number ?? 0,
            jumps > appears ? jumps : throw node.Error("would jump before it is there"));
    }

    /// <summary>
    /// Zero and less are refused, so a frog's jump, which must come after its start, is above zero
    /// too.
    /// </summary>
    private static float ReadStart(Properties minions, Func<SourceValue, float> metresOfRail) =>
        metresOfRail(minions.Required("when")) is > 0 and var metres
            ? metres
            : throw minions.Place.Error("the camera never passes the very start of its rail");

    private static Range<float> RangeOf(Vector2 bounds) => new(bounds.X, bounds.Y);
}
