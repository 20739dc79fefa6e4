using Vantors.Engine.Storage;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Debugging;

/// <summary>Moves the saved game to another level without playing.</summary>
public static class LevelJumps
{
    public const string EmptyScene = "Scenes/Empty";

    private const int MostStagesSearched = 10;

    private static int StageLength => RemoteConfigWrapper.LevelsOnStage;

    /// <summary>Only saves the level; the caller loads it.</summary>
    public static void GoTo(int level)
    {
        if (level != Var.CurrentLevel)
            StartAfresh(level);
        if (level + StageLength < Var.RegenerateStageStructureOnLevel)
            Var.RegenerateStageStructureOnLevel = level;
    }

    public static void NextStage() => Jump(StageLength * (Var.CurrentLevel / StageLength + 1));

    public static void NextBonus() => Jump(FindBonusLevel());

    public static void ResetProgress() => BootFailure.Guard(StartNewGame()).Forget();

    /// <summary>Leaves for a scene with nothing in it, and frees what the last one held.</summary>
    public static async Task ToEmpty()
    {
        await Scene.LoadAsync(EmptyScene);
        GC.Collect();
    }

    private static void StartAfresh(int level)
    {
        Var.CurrentLevel = level;
        Var.IsRestarted = false;
        Data.Session.IsBossEventStarted = false;
        Var.ResetStartFromChunk();
    }

    private static void Jump(int level)
    {
        GlobalSettings.BoosterWeaponId = GlobalSettings.NoBoosterWeapon;
        BonusLevelsConfigWrapper.ClearBonusSettings();
        StartAfresh(level);
        LevelSceneLoader.LoadCurrentLevel();
    }

    /// <summary>A stage's last level is never tried. Without a find, the search ends on the first level of a stage.</summary>
    private static int FindBonusLevel()
    {
        var from = Var.CurrentLevel;
        for (var pass = 0; pass < MostStagesSearched; pass++)
        {
            var stageEnd = StageLength * ((from - 1) / StageLength + 1);
            for (var level = pass == 0 ? from + 1 : from; level < stageEnd; level++)
            {
                if (BonusLevelsConfigWrapper.GetListedBonusLevel(level) is not null)
                    return level;
            }

            StageStructureManager.RegenerateStageStructure(from);
            from = stageEnd + 1;
            Var.RegenerateStageStructureOnLevel = stageEnd + StageLength + 1;
        }

        return from;
    }

    private static async Task StartNewGame()
    {
        // A level still saves values as it goes, such as the coins that its win screen owes.
        await ToEmpty();
        var isPremium = Orvane.isPremium;
        Var.HealthList = null;
        SavedValues.DeleteAll();
        MainListChange.Settle();
        if (isPremium)
            Orvane.enablePremium();

        ResetBoosterWeaponElement.Reset();
        EventManager.Instance.ForgetEvent();
        Var.IsEventPlayActive = false;
        Data.Session.IsBossEventStarted = false;
        GlobalSettings.StartImmediately = false;
        await LevelSceneLoader.LoadScene(Var.CurrentLevel);
    }
}
