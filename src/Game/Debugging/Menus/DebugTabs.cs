/*
 * Lists the tabs of DebugMenu and adapts shared options to it. The changes are made on copies with
 * "with" expressions, so the page menu still gets the options as declared. Options wrapped in
 * menu.OnClose wait for the menu to close, and the others keep their own timing. DebugMenu calls a
 * tab's function each time that the tab is chosen, so the copies are made anew then.
 */
using Vantors.Game.Debugging.Options;
using static Vantors.Game.Debugging.Options.Switches;

namespace Vantors.Game.Debugging.Menus;

/// <summary>What lies on each tab of the tab menu, and where an option works otherwise than on a page.</summary>
internal sealed class DebugTabs(DebugMenu menu)
{
    private readonly Shortcuts _shortcuts = new(menu);
    private readonly Events _events = new(menu);

    /// <summary>
    /// The position in this array is what DebugMenu saves as the last open tab: 4 stands for Boss.
    /// A tab put in before another shifts the saved choice.
    /// </summary>
    public (string Title, Func<DebugOption[]> Content)[] All =>
    [
        ("Level", Level), ("Looks", Look), ("Play", Play), ("Cover", Cover),
        ("Boss", () => [Giants.BossLevelsDropdown, Giants.SavedBloodColor]), ("Events", Event), ("Cheats", Cheat), ("Screens", Screens),
        ("System", Machine),
    ];

    private static Choice Language
    {
        get
        {
            var (language, memory) = (Looks.LanguagesDropdown, Run.State<Memory>());
            // The index is noted after the dropdown's own action has run, and read back when the
            // tab is next built. Until a choice is made it is 0, the first item.
            return language with { Selected = memory.Language, Choose = language.Choose + ((index, _) => memory.Language = index) };
        }
    }

    /// <summary>
    /// Arms accepts only a whole number that fits an int: "12" passes, while "", "abc" and
    /// "3000000000" do not. Rewrite turns any text into an empty one.
    /// </summary>
    private static Entry SkipMinutes => Cheats.SkipMinutes with { Arms = text => int.TryParse(text, out _), Rewrite = _ => "" };

    private static DebugOption[] Look() =>
    [
        Language, Looks.WeaponsDropdown, Looks.TerroristSkinsDropdown.ByOutfit, Looks.HeroicSkinsDropdown,
        Looks.HostageSkinsDropdown.ByOutfit, Looks.SecondaryHostageSkinDropdown.ByOutfit, Looks.CoverHeroicSkinsDropdown.ByOutfit,
        HostageGirl, Decor, ToggleGlass, CustomFloor, Blood, NonLethalExplosions, NonMatureDeath, EnemyWeapons,
    ];

    private static DebugOption[] Play() =>
    [
        Tuning.Difficulty, Tuning.DifficultySimulateWin, Tuning.DifficultySimulateLose, DifficultyText, HoldShoot, Autoshoot,
        ShieldAlways with { Reloads = true }, InfiniteShields, Killcam, Hud, HintsDisabled, SmileHints,
    ];

    private static DebugOption[] Cheat() =>
    [
        Cheats.Money with { WaitsForEnd = true }, Cheats.AddCoins(1000), Cheats.AddCoins(-1000), Cheats.AddGears(30), Cheats.AddGears(-30),
        Cheats.UnlockAllSkins, Cheats.UnlockAllWeapons, Cheats.UnlockAllHelicopters, Cheats.UnlockAll, SkipMinutes,
        Cheats.ResetGearsTutorial, Levels.ResetProgress,
    ];

    /// <summary>
    /// The level, the chunk switch and the chunk name are held back as drafts, so leaving this tab
    /// before closing the menu discards them.
    /// </summary>
    private DebugOption[] Level() =>
    [
        menu.OnClose(Levels.GoToLevel), Levels.NextStage, Levels.NextBonus, Levels.World, Levels.TestLevel, menu.OnClose(TestChunkByName),
        menu.OnClose(Levels.TestChunkName), ChunkName, Levels.Chunks,
    ];

    private DebugOption[] Cover()
    {
        // The size of the crowd counts only when the switch is next flipped.
        var size = Tuning.Crowd.Text;
        // Typing only stores the text in size. A flip of HugeCrowds, on or off, first runs the
        // switch's own action and then applies the size: "50" does nothing until then. The
        // variable belongs to this build of the tab, so coming back starts again from
        // Tuning.Crowd.Text.
        return
        [
            Levels.Cover, Slomo, EnemiesX2, HugeCrowds with { Set = HugeCrowds.Set + (_ => Tuning.Crowd.Apply(size)) },
            Tuning.Crowd with { Apply = text => (size = text) != "" }, ImmortalHostage, DisableSpawners with { Keep = null }, KillCounter,
            ShootOnWin, menu.OnClose(Tuning.BulletTrace), menu.OnClose(Tuning.PathInterval), menu.OnClose(Tuning.CameraSpring),
        ];
    }

    private DebugOption[] Event() =>
    [
        Cheats.AddEnergy(3), Cheats.AddEnergy(-3), _events.FinishWave, _events.GoToLastLevelOnWave, Events.StartDebugEvent("Neon"),
        Events.FinishEvent,
    ];

    private DebugOption[] Screens() =>
    [
        _shortcuts.WinScreen, _shortcuts.RateGame, _shortcuts.Settings, _shortcuts.Customize, _shortcuts.Map, _shortcuts.TryGunDropdown,
        _shortcuts.WinLevel, _shortcuts.LoseLevel, Shortcuts.NextLevel, Shortcuts.RestartLevel, Shortcuts.ChestRoom, Shortcuts.ShowConsole,
    ];

    /// <summary>
    /// The fixed step is the one draft that lasts through a change of tab. Its typed text is shown
    /// again on return and applied when the menu closes.
    /// </summary>
    private DebugOption[] Machine() =>
        [Fps, Landscape, TargetFps30, HalfPieces, LowEffects, TurnOffEffects, ToggleGlass, menu.OnClose(Tuning.FixedStep, lasts: true)];

    private sealed class Memory
    {
        public int Language { get; set; }
    }
}
