/*
 * Chooses the single chunk of a cover level. The level's slot in the saved stage structure names a
 * pool, the pool's accepted links form the list, and an index into that list is drawn or replayed.
 * The index is kept in Var.RestartRandomSequence, so a restart gets the same chunk as long as the
 * list is unchanged.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Patterns;

public sealed partial class GetPrefabsListVisitor
{
    private const string CoverTag = "GetPrefabsListVisitor.CoverPatternsConfig";

    public List<TextAsset> Visit(CoverPatternsConfig config)
    {
        var pool = CoverPoolOfCurrentLevel();
        if (config.GetPoolLevels(pool) is null)
        {
            Log.Error($"{CoverTag} has no pool \"{pool}\"; drawing from \"{StageStructureManager.DefaultCoverPool}\".");
            pool = StageStructureManager.DefaultCoverPool;
        }

        var list = Accepted(config.GetPoolLevels(pool) ?? []);
        // A fresh start draws from the pool's own basket and saves the pick; a restart draws only
        // when nothing was saved.
        if (!Var.IsRestarted || Var.RestartRandomSequence.Count == 0)
            Var.RestartRandomSequence = [Run.State<Baskets>().OfCoverPool(pool).GetRandomIntWithBasket(list)];

        var pick = Var.RestartRandomSequence[0];
        // A saved pick may not fit the present list: 7 against 5 chunks is reported and the first
        // chunk is loaded.
        if (IsIndexOf(list, pick))
            return [Load(list[pick])];

        LogAnalytics.ReportError(CoverTag, $"Current Level: {Var.CurrentLevel} CoverPatternsConfig: {pick}");
        return [Load(list[0])];
    }

    private static string CoverPoolOfCurrentLevel()
    {
        var (pools, slot) = (Var.CoverStageStructure, StageStructureManager.SlotOf(Var.CurrentLevel));
        // Slots count from 0, so slot 5 of 5 pools is already outside and falls back to slot 0.
        if (slot >= pools.Count)
        {
            ComplainOfCover($"levelIndexInSequence out of range: {slot} {pools.Count}");
            slot = 0;
        }

        // An unexpected length is only reported; the choice of slot stands.
        if (pools.Count != RemoteConfigWrapper.LevelsOnStage)
            ComplainOfCover($"unusual CoverStageStructure length: {pools.Count}");
        // Slot 0 is itself out of range when the structure is empty, hence no plain indexing.
        return pools.ElementAtOrDefault(slot) ?? "";
    }

    private static void ComplainOfCover(string message)
    {
        Log.Error($"{CoverTag} {message}");
        LogAnalytics.ReportError(CoverTag, message);
    }
}
