using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Startup;

/// <summary>The one road into a level: from the boot, and for every next level, restart, revive and skip.</summary>
public static class LevelSceneLoader
{
    public const string GameplayScene = "GameplayScene";
    public const string CoverScene = "CoverMode";
    public const string DestroyBossScene = "DestroyBossMode";
    public const string BossScene = "BossMode";

    public static async Task LoadScene(int level)
    {
        LeaveEventPlay();
        StageStructureGenerator.CheckRegenerateStageStructure(level);
        await SceneLoaderWithProgress.Load(SceneOf(LevelConfigWrapper.Instance.GetLevelType(level)));
    }

    /// <summary>Leaves the scene for the saved level.</summary>
    public static void LoadCurrentLevel() => BootFailure.Guard(LoadScene(Var.CurrentLevel)).Forget();

    /// <summary>Leaves the scene for another. If that cannot start, nothing is left to play: the run ends like a failed boot.</summary>
    public static void Enter(string scene)
    {
        LeaveEventPlay();
        Load(scene);
    }

    /// <summary>Leaves the scene for the top of the live event's current level.</summary>
    public static void EnterEventLevel(LevelType type)
    {
        Var.IsEventPlayActive = true;
        Var.StartFromChunk = 1;
        Load(SceneOf(type));
    }

    /// <summary>Leaves a scene that is still being loaded for the saved level.</summary>
    public static async Task LoadCurrentLevelInstead()
    {
        await SceneChange.Abandon();
        LoadCurrentLevel();
    }

    /// <summary>The key of the scene in which levels of a type are played.</summary>
    public static string SceneOf(LevelType type) => type switch
    {
        LevelType.CoverMode => CoverScene,
        LevelType.DestroyBossMode => DestroyBossScene,
        LevelType.BossMode => BossScene,
        _ => GameplayScene,
    };

    private static void Load(string scene) => BootFailure.Guard(SceneLoaderWithProgress.Load(scene)).Forget();

    private static void LeaveEventPlay()
    {
        if (Var.IsEventPlayActive)
            EventUtils.ResetEvent();
    }
}
