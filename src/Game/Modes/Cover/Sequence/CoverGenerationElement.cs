/*
 * Chooses the text asset for a chase's chunk, a debug level before a listed one, then checks the
 * saved run against the built chunk and publishes it in the scene links.
 */
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Sequence;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Sequence;

/// <summary>Builds a chase's chunk. A saved checkpoint that is not one of this chunk's is dropped.</summary>
public class CoverGenerationElement : BaseGenerationElement<CoverPatternController>
{
    protected override TextAsset ChooseChunk(SequenceContext context) =>
        DebugChunk(CoverLevelConfig.Key, Data.Preferences.DebugCoverLevelIndex) ?? ListedChunk(DrawFromPool);

    protected sealed override void Link(CoverPatternController chunk)
    {
        // A dropped checkpoint reads as 0 from here on, so the later start animation plays the
        // full intro.
        SavedRun.KeepOnlyIn(chunk);
        Data.SceneLinks.Cover!.PatternController = chunk;
    }

    /// <summary>
    /// The pool for the current level must hold at least one entry, as the first is taken.
    /// </summary>
    private static TextAsset DrawFromPool() =>
        LevelConfigWrapper.Instance.LevelsConfig.CoverLevels.Accept(new GetPrefabsListVisitor(LevelType.CoverMode, Var.CurrentLevel))[0];
}
