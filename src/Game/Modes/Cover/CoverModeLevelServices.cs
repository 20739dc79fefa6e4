using Vantors.Game.Analytics;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Cover.Prediction;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover;

/// <summary>The level services of cover and destroy-boss levels.</summary>
public sealed class CoverModeLevelServices() : ModeLevelServices(FindTimeManager())
{
    public CoverPredictionService PredictionService { get; } = new();

    /// <summary>A scene without one cannot be played: its start is broken off, and the next level is loaded.</summary>
    private static CoverModeTimeManager FindTimeManager()
    {
        if (Data.SceneLinks.GameRoot.Get<CoverModeTimeManager>() is { } manager)
            return manager;

        LogAnalytics.ReportError("CoverModeLevelServices.Init", $"Current Level: {Var.CurrentLevel} Mode: {Data.LevelState.Mode}");
        Var.ResetStartFromChunk();
        Var.IsRestarted = false;
        CommonWinLogic.AdvanceLevel();
        LevelSceneLoader.LoadCurrentLevelInstead().Forget();
        throw new OperationCanceledException();
    }
}
