/*
 * Builds every allowed row of plain and cover levels once per Variants instance, then draws a
 * stage from those rows. RegenerateStageStructure copies a random row, adds the boss, turns some
 * plain slots into special ones and saves the result in Var, along with a cover pool for each
 * slot. Both saved lists share their indices, counted from 0 as in SlotOf.
 */
using Vantors.Game.Config;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Draws and saves a stage's structure: the type of each of its levels, with the boss last.</summary>
public static class StageStructureManager
{
    public const string DefaultCoverPool = "default";

    public static List<LevelType> GetCurrentStageStructure() => Var.StageStructure;

    /// <summary>A level's place in its stage, counted from 0.</summary>
    public static int SlotOf(int level) => Math.Max(0, level - 1) % RemoteConfigWrapper.LevelsOnStage;

    public static void RegenerateStageStructure(int currentLevel)
    {
        var variants = Run.State<Variants>().All;
        // Copied, because the changes below would otherwise spoil the cached row. With no variants
        // the stage is the boss alone.
        List<LevelType> structure = variants.Count > 0 ? [.. Rand.Pick(variants)] : [];
        AddBossLevel(structure, currentLevel);

        var plainSlots = Enumerable.Range(0, structure.Count).Where(slot => structure[slot] == LevelType.Simple).ToList();
        // TakeRandom removes the slot it picks, so the three draws never share one. With two plain
        // slots, Hard and Hostage use both and CottageRandomLevel keeps its old value.
        if (plainSlots.Count > 0)
            structure[TakeRandom(plainSlots)] = LevelType.Hard;
        if (plainSlots.Count > 0)
            structure[TakeRandom(plainSlots)] = LevelType.Hostage;
        if (plainSlots.Count > 0)
            Var.CottageRandomLevel = TakeRandom(plainSlots);

        Var.StageStructure = structure;
        UpdateCoverStageStructure(structure);
    }

    /// <summary>Deals the cover pools out to the cover slots.</summary>
    public static void UpdateCoverStageStructure(List<LevelType> structure)
    {
        // A copy to draw from: each entry is dealt once, and cover slots beyond them get
        // DefaultCoverPool. Other slots hold "" to keep the indices aligned.
        List<string> pools = [.. RemoteConfigWrapper.RandomLevelsCoverPool];
        Var.CoverStageStructure =
            structure.ConvertAll(type => type != LevelType.CoverMode ? "" : pools.Count > 0 ? TakeRandom(pools) : DefaultCoverPool);
    }

    public static void AddBossLevel(List<LevelType> structure, int currentLevel) =>
        structure.Add(DestroyBossLevels.IsRandomLevel(currentLevel) ? LevelType.DestroyBossMode : LevelType.Boss);

    /// <summary>Every allowed order of plain and cover levels for the slots before the boss.</summary>
    public static List<LevelType[]> GeneratePossibleStructureVariants() =>
        [.. Continuations([], RemoteConfigWrapper.RandomLevelsCoverCount)];

    private static IEnumerable<LevelType[]> Continuations(LevelType[] row, int coversLeft)
    {
        // A full row counts only if it has used up its covers exactly. Four levels, one cover and
        // limits of 2 plain and 1 cover give three rows: plain-plain-cover, plain-cover-plain and
        // cover-plain-plain.
        if (row.Length >= RemoteConfigWrapper.LevelsOnStage - 1)
            return coversLeft == 0 ? [row] : [];

        var withPlain = MayFollow(row, LevelType.Simple, RemoteConfigWrapper.RandomLevelsMaxVanillaInRow)
            ? Continuations([.. row, LevelType.Simple], coversLeft)
            : [];
        return coversLeft > 0 && MayFollow(row, LevelType.CoverMode, RemoteConfigWrapper.RandomLevelsMaxCoverInRow)
            ? withPlain.Concat(Continuations([.. row, LevelType.CoverMode], coversLeft - 1))
            : withPlain;
    }

    /// <summary>
    /// Measures the run of this type at the row's end: after cover-plain-plain it is 3 - 1 - 0 = 2,
    /// so a limit of 2 bars another plain level.
    /// </summary>
    private static bool MayFollow(LevelType[] row, LevelType type, int mostInRow) =>
        row.Length == 0 || row.Length - 1 - Array.FindLastIndex(row, other => other != type) != mostInRow;

    /// <summary>
    /// The list must not be empty, and it loses the item.
    /// </summary>
    private static T TakeRandom<T>(List<T> items)
    {
        var index = Rand.Range(0, items.Count);
        var item = items[index];
        items.RemoveAt(index);
        return item;
    }

    private sealed class Variants
    {
        public List<LevelType[]> All { get; } = GeneratePossibleStructureVariants();
    }
}
