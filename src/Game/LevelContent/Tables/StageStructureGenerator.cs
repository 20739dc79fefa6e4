using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Decides when the next stage's structure is drawn.</summary>
public static class StageStructureGenerator
{
    public static void CheckRegenerateStageStructure(int level)
    {
        // A saved structure is too short when the stages were made longer after it was drawn.
        var length = RemoteConfigWrapper.LevelsOnStage;
        if (level >= Var.RegenerateStageStructureOnLevel || Var.StageStructure.Count < length)
        {
            StageStructureManager.RegenerateStageStructure(level);
            Var.RegenerateStageStructureOnLevel = length * (level / length + 1) + 1;
        }

        if (Var.StageStructure.Count > 0 && Var.CoverStageStructure.Count == 0)
            StageStructureManager.UpdateCoverStageStructure(Var.StageStructure);
    }
}
