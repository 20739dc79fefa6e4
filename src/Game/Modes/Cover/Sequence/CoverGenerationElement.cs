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
        if (Var.CurrentCoverCheckpointChunk != chunk.CheckpointOwner || chunk.GetLastTakenCheckpoint() is null || !LiesOnRoute(chunk))
            Var.ResetCoverCheckpoint();
        Data.SceneLinks.Cover!.PatternController = chunk;
    }

    /// <summary>Else the helicopter and the hostage would begin far from each other.</summary>
    private static bool LiesOnRoute(CoverPatternController chunk) => chunk.CameraPathAnimator.Covers(Var.CameraPathTime)
        && Var.CurrentHostageWaypointIndex >= 0
        && (chunk.Agent.Waypoints is not { } route || Var.CurrentHostageWaypointIndex < route.Waypoints.Count);

    private static TextAsset DrawFromPool() =>
        LevelConfigWrapper.Instance.LevelsConfig.CoverLevels.Accept(new GetPrefabsListVisitor(LevelType.CoverMode, Var.CurrentLevel))[0];
}
