using Vantors.Game.Analytics;
using Vantors.Game.State.Preferences;

namespace Vantors.Game.State;

/// <summary>The hub through which the game reaches the state of the run and of the current level.</summary>
public static class Data
{
    public static LevelState LevelState => Run.State<LevelState>();

    public static SceneLinks SceneLinks => Run.State<SceneLinks>();

    public static Configs Configs => Run.State<Configs>();

    public static Session Session => Run.State<Session>();

    public static PlayerPreferences Preferences => Run.State<PlayerPreferences>();

    /// <summary>Exists only during cover and destroy-boss levels.</summary>
    public static CoverData? Cover => Modes.Cover;

    /// <summary>Exists only during destroy-boss levels.</summary>
    public static DestroyBossData? DestroyBoss => Modes.DestroyBoss;

    private static ModeData Modes => Run.State<ModeData>();

    /// <summary>The first step of every level scene.</summary>
    public static async Task Init()
    {
        await Configs.Init();
        LevelState.InitLevel();

        var mode = LevelState.Mode;
        SceneLinks.Init(mode);
        LogAnalytics.Init(mode);
        Modes.Cover = mode.IsChase ? new CoverData() : null;
        Modes.DestroyBoss = mode is GameMode.DestroyBossMode ? new DestroyBossData() : null;
    }

    /// <summary>The last step of every level scene.</summary>
    public static void DeInit()
    {
        Modes.Cover = null;
        Modes.DestroyBoss = null;
        SceneLinks.DeInit();
        LevelState.DeInitLevel();
        LogAnalytics.DeInit();
    }

    private sealed class ModeData
    {
        public CoverData? Cover { get; set; }

        public DestroyBossData? DestroyBoss { get; set; }
    }
}

/// <summary>Flags that live for one run.</summary>
public sealed class Session
{
    public bool IsRequestNotificationSend { get; set; }

    public bool IsBossEventStarted { get; set; }

    /// <summary>The first chunk of the level stands, so the loading overlay may go.</summary>
    public bool IsChunkReady { get; set; }
}

/// <summary>How far the helicopter has come on a cover run's path, in seconds.</summary>
public sealed class CoverData
{
    public float FullPathTime { get; set; }

    public float CurrentPathTime { get; set; }
}

/// <summary>How the boss of a destroy-boss level fares.</summary>
public sealed class DestroyBossData
{
    /// <summary>In game time.</summary>
    public float LastDamageTime { get; set; }

    public bool BossKilled { get; set; }
}
