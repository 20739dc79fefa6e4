/*
 * Groups the debug options into the pages that DDMMain stacks. A page command holds a function
 * instead of finished options, so a page's array is made when its command is run and then handed
 * to CreatePage. The options themselves come from shared static classes, except those of Shortcuts
 * and Events that need the menu they were opened from. The order in an array is the order on
 * screen.
 */
using Vantors.Game.Debugging.Options;
using static Vantors.Game.Debugging.Options.Switches;

namespace Vantors.Game.Debugging.Menus;

/// <summary>What lies on each page of the page menu, from the top down.</summary>
internal sealed class DebugPages(DDMMain menu)
{
    /// <summary>
    /// Made with this menu, so the options taken from these two instances can act on it. Options
    /// read from the class names Shortcuts and Events are static and get no menu from here.
    /// </summary>
    private readonly Shortcuts _shortcuts = new(menu);
    private readonly Events _events = new(menu);

    /// <summary>
    /// The page that DDMMain.Open puts at the bottom of the stack. The entries made by Page lead
    /// deeper; the last three are a console command, a reset and a note with the build version.
    /// </summary>
    public DebugOption[] MainMenuContent() =>
    [
        Page("HUD", HudSubmenu),
        Page("Motion", MotionSubmenu),
        Page("Customize", CustomizeSubmenu),
        Page("Cover Mode", CoverModeSubmenu),
        Page("Boss Mode", BossModeSubmenu),
        Page("Buttons", ButtonsSubmenu),
        Page("Events", EventSubmenu),
        Page("Performance", PerformanceSubmenu),
        Page("Difficulty", DifficultySubmenu),
        Page("Destroy Boss Mode", DestroyBossSubmenu),
        Shortcuts.ShowConsole,
        Levels.ResetProgress,
        new Note(BaseDebugMenu.GetBuildVersion()),
    ];

    private static DebugOption[] HudSubmenu() => [Fps, Banner, ChunkName, InfiniteShields, ShieldAlways, Levels.Chunks];

    /// <summary>
    /// The skin dropdowns take their BySkin form here, where the tab menu takes ByOutfit. Crowd is
    /// used as declared too, without the wait for the HugeCrowds switch that the tab menu adds.
    /// </summary>
    private static DebugOption[] MotionSubmenu() =>
    [
        MotionCameras, Levels.GoToLevel, Looks.LanguagesDropdown, Looks.WeaponsDropdown, Levels.WorldsDropdown, Levels.CoverLevelsDropdown,
        Looks.HostageSkinsDropdown.BySkin, Looks.SecondaryHostageSkinDropdown.BySkin, Looks.TerroristSkinsDropdown.BySkin,
        Looks.CoverHeroicSkinsDropdown.BySkin, Decor, ToggleGlass, NonLethalExplosions, NonMatureDeath, HintsDisabled, SmileHints,
        CustomFloor, Hud, KillCounter, Landscape, Killcam, Blood, EnemyWeapons, Slomo, HugeCrowds, Tuning.Crowd, EnemiesX2, ImmortalHostage,
        Cheats.UnlockAllSkins, Cheats.UnlockAllWeapons,
    ];

    /// <summary>
    /// Static, as none of its options needs the menu, whereas CustomizeSubmenu2 reads a shortcut
    /// bound to it.
    /// </summary>
    private static DebugOption[] CustomizeSubmenu1() =>
    [
        Levels.GoToLevel, Cheats.Money, HoldShoot, TestChunkByName, Levels.TestChunkName, Cheats.UnlockAllSkins, Cheats.UnlockAllWeapons,
        Cheats.UnlockAll, Cheats.SkipMinutes,
    ];

    private static DebugOption[] CoverModeSubmenu() =>
        [Levels.CoverLevelsDropdown, HostageGirl, ShootOnWin, Tuning.BulletTrace, Tuning.PathInterval, Tuning.CameraSpring];

    /// <summary>
    /// The four parameters are spread into the same page, below the three dropdowns, and do not
    /// form a page of their own.
    /// </summary>
    private static DebugOption[] BossModeSubmenu() =>
        [Giants.BossLevelsDropdown, Giants.BloodColor, Giants.BossSkinsDropdown, .. BossLevelParameters()];

    private static DebugOption[] BossLevelParameters() =>
        [Giants.UseStartPosition, Giants.StartPosition, Giants.UseStartHealth, Giants.StartHealth];

    private static DebugOption[] PerformanceSubmenu() =>
        [TargetFps30, HalfPieces, LowEffects, ToggleGlass, TurnOffEffects, DisableSpawners, Tuning.FixedStep];

    /// <summary>
    /// The note parts the general settings from those of cover mode. It is laid out as a control
    /// like the others, so it takes up room in a column.
    /// </summary>
    private static DebugOption[] DifficultySubmenu() =>
    [
        DifficultyText, Tuning.Difficulty, Tuning.DifficultySimulateWin, Tuning.DifficultySimulateLose,
        new Note("Cover Mode"), Tuning.CoverDifficulty, Tuning.FreezeCoverDifficulty, Tuning.SimulateCoverWin, Tuning.SimulateCoverLose,
    ];

    private static DebugOption[] DestroyBossSubmenu() => [Giants.DestroyMode, Giants.LevelsDropdown, Giants.SkinsDropdown];

    /// <summary>
    /// A page that holds only page commands, so the options of either half lie three levels deep
    /// and the back button leads here first.
    /// </summary>
    private DebugOption[] CustomizeSubmenu() => [Page("Customize 1", CustomizeSubmenu1), Page("Customize 2", CustomizeSubmenu2)];

    private DebugOption[] CustomizeSubmenu2() =>
        [Looks.TerroristSkinsDropdown.BySkin, Looks.HeroicSkinsDropdown, _shortcuts.TryGunDropdown, InfiniteGunshop];

    private DebugOption[] ButtonsSubmenu() =>
    [
        _shortcuts.WinLevel, Shortcuts.NextLevel, Shortcuts.NextBossLevel, Shortcuts.RestartLevel, _shortcuts.LoseLevel,
        _shortcuts.RateGame, _shortcuts.Settings, _shortcuts.Customize, Cheats.AddCoins(1000), Cheats.AddCoins(-1000), Shortcuts.ChestRoom,
        _shortcuts.WinScreen, Levels.NextStage, Levels.NextBonus, _shortcuts.Map, Cheats.AddGears(30), Cheats.AddGears(-30),
        Cheats.ResetGearsTutorial, Cheats.AddShields(1), Cheats.AddShields(10), Cheats.AddShields(-10),
    ];

    /// <summary>
    /// StartDebugEvent takes the event by name. Five are offered here, while the tab menu offers
    /// only "Neon".
    /// </summary>
    private DebugOption[] EventSubmenu() =>
    [
        _events.CoverLevel, _events.CoverLevelOfEvent, Cheats.AddEnergy(3), Cheats.AddEnergy(-3), Events.StartDebugEvent("Robots"),
        Events.StartDebugEvent("Aliens"), Events.StartDebugEvent("Zombie"), Events.StartDebugEvent("Cockroach"),
        Events.StartDebugEvent("Neon"), Events.FinishEvent, _events.FinishWave, _events.GoToLastLevelOnWave, Events.TimeOffset,
        new Note("Event Customization (mix)"), _events.ChooseEvent,
    ];

    /// <summary>
    /// Content is called inside the command, not when the command is made. Calling it earlier would
    /// build the options of every nested page along with the first one.
    /// </summary>
    private Command Page(string title, Func<DebugOption[]> content) => new("> " + title, () => menu.CreatePage(title, content()));
}
