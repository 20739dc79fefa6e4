using Vantors.Game.Debugging.Options;
using static Vantors.Game.Debugging.Options.Switches;

namespace Vantors.Game.Debugging.Menus;

/// <summary>What lies on each page of the page menu, from the top down.</summary>
internal sealed class DebugPages(DDMMain menu)
{
    private readonly Shortcuts _shortcuts = new(menu);
    private readonly Events _events = new(menu);

    public DebugOption[] MainMenuContent() =>
    [
        Page("HUD", HudSubmenu),
        Page("Motion", MotionSubmenu),
        Page("Customize", () => [Page("Customize 1", CustomizeSubmenu1), Page("Customize 2", CustomizeSubmenu2)]),
        Page("Cover Mode", CoverModeSubmenu),
        Page("Boss Mode", BossModeSubmenu),
        Page("Buttons", ButtonsSubmenu),
        Page("Events", EventSubmenu),
        Page("Performance", PerformanceSubmenu),
        Page("Difficulty", DifficultySubmenu),
        Page("Destroy Boss Mode", () => [Giants.DestroyMode, Giants.DestroyLevel, Giants.DestroySkin]),
        Shortcuts.Console,
        Levels.ResetProgress,
        new Note(BaseDebugMenu.GetBuildVersion()),
    ];

    private static DebugOption[] HudSubmenu() => [Fps, Banner, ChunkName, InfiniteShields, ShieldAlways, Levels.Chunks];

    private static DebugOption[] MotionSubmenu() =>
    [
        MotionCameras, Levels.GoTo, Looks.Language, Looks.Weapon, Levels.ReportedWorld, Levels.SearchedCover,
        Looks.HostageSkin.BySkin, Looks.SecondaryHostageSkin.BySkin, Looks.EnemySkin.BySkin, Looks.CoverHeroicSkin.BySkin,
        Decor, Glass, NonLethalExplosions, NonMatureDeath, HintsDisabled, SmileHints, CustomFloor, Hud, KillCounter, Landscape, Killcam,
        Blood, EnemyWeapons, Slomo, HugeCrowds, Tuning.Crowd, EnemiesX2, ImmortalHostage, Cheats.AllOutfits, Cheats.AllWeapons,
    ];

    private static DebugOption[] CustomizeSubmenu1() =>
    [
        Levels.GoTo, Cheats.Money, HoldShoot, TestChunk, Levels.TestChunkName, Cheats.AllOutfits, Cheats.AllWeapons, Cheats.UnlockAll,
        Cheats.SkipMinutes,
    ];

    private static DebugOption[] CoverModeSubmenu() =>
        [Levels.SearchedCover, HostageGirl, ShootOnWin, Tuning.BulletTrace, Tuning.PathInterval, Tuning.CameraSpring];

    private static DebugOption[] BossModeSubmenu() =>
    [
        Giants.BossLevel, Giants.BloodColor, Giants.BossSkin, Giants.UseStartPosition, Giants.StartPosition, Giants.UseStartHealth,
        Giants.StartHealth,
    ];

    private static DebugOption[] PerformanceSubmenu() =>
        [TargetFps30, HalfPieces, LowEffects, Glass, TurnOffEffects, DisableSpawners, Tuning.FixedStep];

    private static DebugOption[] DifficultySubmenu() =>
    [
        DifficultyText, Tuning.Difficulty, Tuning.SimulateWin, Tuning.SimulateLose,
        new Note("Cover Mode"), Tuning.CoverDifficulty, Tuning.FreezeCoverDifficulty, Tuning.SimulateCoverWin, Tuning.SimulateCoverLose,
    ];

    private DebugOption[] CustomizeSubmenu2() => [Looks.EnemySkin.BySkin, Looks.HeroicSkin, _shortcuts.TryGun, InfiniteGunshop];

    private DebugOption[] ButtonsSubmenu() =>
    [
        _shortcuts.WinLevel, Shortcuts.NextLevel, Shortcuts.NextBossLevel, Shortcuts.RestartLevel, _shortcuts.LoseLevel,
        _shortcuts.RateGame, _shortcuts.Settings, _shortcuts.Customize, Cheats.Coins(1000), Cheats.Coins(-1000), Shortcuts.ChestRoom,
        _shortcuts.WinScreen, Levels.NextStage, Levels.NextBonus, _shortcuts.Map, Cheats.Gears(30), Cheats.Gears(-30),
        Cheats.ResetGearsTutorial, Cheats.Shields(1), Cheats.Shields(10), Cheats.Shields(-10),
    ];

    private DebugOption[] EventSubmenu() =>
    [
        _events.CoverLevel, _events.CoverLevelOfEvent, Cheats.Energy(3), Cheats.Energy(-3),
        Events.Start("Robots"), Events.Start("Aliens"), Events.Start("Zombie"), Events.Start("Cockroach"), Events.Start("Neon"),
        Events.Finish, _events.FinishWave, _events.GoToWaveEnd, Events.TimeOffset,
        new Note("Event Customization (mix)"), _events.ChooseEvent,
    ];

    private Command Page(string title, Func<DebugOption[]> content) => new("> " + title, () => menu.CreatePage(title, content()));
}
