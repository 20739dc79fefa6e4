using System.Runtime.CompilerServices;
using Vantors.Game.Debugging;
using Vantors.Game.Services;

namespace Vantors.Game.State;

/// <summary>The switches that live for one run and are never saved, and the questions that the game asks of its configuration.</summary>
public static partial class GlobalSettings
{
    public enum OfferPopupState
    {
        NotClarified,
        NotShown,
        Shown,
    }

    public static DebugSettings Debug => Run.State<DebugSettings>();

    // Display
    public static bool HudEnabled { get => Get(true); set => Set(value); }
    public static bool KillCounterEnabled { get => Get(true); set => Set(value); }
    public static bool ShowLevelBar { get => Get(true); set => Set(value); }
    public static bool ShowBanners { get => Get(false); set => Set(value); }
    public static bool FpsEnabled { get => Get(false); set => Set(value); }
    public static bool BannerEnabled { get => Get(false); set => Set(value); }
    public static bool ChunkNameEnabled { get => Get(false); set => Set(value); }
    public static bool PrintDifficulty { get => Get(false); set => Set(value); }
    public static int LastOpenDebugTab { get => Get(-1); set => Set(value); }

    // Gameplay
    public static bool InteractWithFinishedChunk { get => Get(true); set => Set(value); }
    public static bool HoldShoot { get => Get(false); set => Set(value); }
    public static bool ForceHideBullets { get => Get(false); set => Set(value); }
    public static bool ShieldAlways { get => Get(false); set => Set(value); }
    public static bool InfiniteShields { get => Get(false); set => Set(value); }
    public static bool InfiniteGunshop { get => Get(false); set => Set(value); }
    public static bool DifficultyChangedFromDebug { get => Get(false); set => Set(value); }
    public static bool StartImmediately { get => Get(false); set => Set(value); }
    public static float InitialAnimationSpeed { get => Get(1f); set => Set(value); }
    public static bool KillcamEnabled { get => Var.DebugKillCamera; set => Var.DebugKillCamera = value; }
    public static string? DebugChunk { get => Get<string?>(null); set => Set(value); }
    public static bool DebugTestChunk { get => Get(false); set => Set(value); }
    public static string DebugTestChunkName { get => Get(""); set => Set(value); }
    public static string DebugHeroicSkin { get => Get(""); set => Set(value); }

    /// <summary>Every write is announced, also one that changes nothing.</summary>
    public static bool Autoshoot
    {
        get => Get(false);
        set
        {
            Set(value);
            EventBus.Dispatch(new AutoshootToggleChangedEvent());
        }
    }

    // Performance
    public static bool PerformanceHalfPieces { get => Get(false); set => Set(value); }
    public static bool PerformanceLowEffects { get => Get(false); set => Set(value); }
    public static bool PerformanceTurnOff { get => Get(false); set => Set(value); }
    public static int PerformanceTargetFps { get => Get(60); set => Set(value); }
    public static bool PerformanceHitValues { get => Get(true); set => Set(value); }
    public static bool GlassEnabled { get => Get(true); set => Set(value); }

    // Content
    public static bool BloodEnabled { get => Get(true); set => Set(value); }
    public static bool DecorEnabled { get => Get(true); set => Set(value); }
    public static bool CustomFloorMaterial { get => Get(true); set => Set(value); }
    public static bool GlassEnabledAlways { get => Get(false); set => Set(value); }
    public static bool NonLetalExplosions { get => Get(false); set => Set(value); }
    public static bool NonMatureDeath { get => Get(false); set => Set(value); }
    public static bool HintsDisabled { get => Get(false); set => Set(value); }
    public static bool UseSmileHints { get => Get(false); set => Set(value); }
    public static bool EnemyWeaponsEnabled { get => Get(false); set => Set(value); }
    public static string BonusLevelTerroristSkin { get => Get(""); set => Set(value); }
    public static bool HostageGirlSkin { get => Get(true); set => Set(value); }

    /// <summary>Clear for each giant's own.</summary>
    public static Color BossBloodColor
    {
        get => Get(Color.FromHex($"#{Data.Preferences.DebugBossBloodColor}") ?? Color.Clear);
        set => Set(value);
    }

    // Cover mode
    public static float CoverCameraSpring { get => Get(2f); set => Set(value); }
    public static bool CoverModeSlomo { get => Get(true); set => Set(value); }
    public static bool EnemiesSpawnCountX2 { get => Get(false); set => Set(value); }
    public static bool HugeCrowds { get => Get(false); set => Set(value); }
    public static bool ImmortalHostage { get => Get(false); set => Set(value); }
    public static int CoverModeBulletReversTraceCount { get => Get(2); set => Set(value); }
    public static int CrowdSize { get => Get(1000); set => Set(value); }
    public static float CoverPathfindingUpdateInterval { get => Get(0.5f); set => Set(value); }
    public static bool ShootOnWinAnimation { get => Get(true); set => Set(value); }

    // Offers and menus; an id or a level of -1 means none.
    public const int NoBoosterWeapon = -1;
    public static int BoosterWeaponId { get => Get(NoBoosterWeapon); set => Set(value); }
    public static int GunBoosterLevelDelayed { get => Get(-1); set => Set(value); }
    public static int PlayerBoughtGunLastLevel { get => Get(-1); set => Set(value); }
    public static bool ShowStarterPackOnLevelStart { get => Get(false); set => Set(value); }
    public static bool ShowGunOfferOnLevelStart { get => Get(false); set => Set(value); }
    public static bool GunOfferShownOnce { get => Get(false); set => Set(value); }
    public static OfferPopupState OfferPopupShownOnHomeScreen { get => Get(OfferPopupState.NotClarified); set => Set(value); }
    public static bool IsFirstHomeScreen { get => Get(true); set => Set(value); }
    public static bool EventPopupShown { get => Get(false); set => Set(value); }

    private static T Get<T>(T atStart, [CallerMemberName] string name = "") =>
        Run.State<Changed<T>>().TryGetValue(name, out var value) ? value : atStart;

    private static void Set<T>(T value, [CallerMemberName] string name = "") => Run.State<Changed<T>>()[name] = value;

    /// <summary><see cref="Autoshoot"/> was written.</summary>
    public sealed record AutoshootToggleChangedEvent : GameEvent;

    /// <summary>The switches of one type that this run has written, by name.</summary>
    private sealed class Changed<T> : Dictionary<string, T>;
}
