/*
 * Works the controls on each listed debug page in each listed mode, and checks that the page list
 * matches the menus themselves. The first test walks a page row by row, reopening it when a
 * control closes the menu, then plays on and boots once more to prove that kept values do no
 * lasting harm. The second follows the page links from F1 and the tabs of F2 in a wide and a tall
 * window, looking for cut-off text. Both rely on the page table, so a new page needs an entry
 * there.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Debugging.Rows;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Offers;
using Vantors.Game.Ui.Results;
using static Vantors.Game.LevelType;

namespace Vantors.Game.Tests.Debugging;

public sealed class EveryControlTests : DebugToolsTest
{
    /// <summary>
    /// Each path is tested once per mode beside it. A page missing here, or one that no longer
    /// exists, fails the comparison in the second test.
    /// </summary>
    private static readonly (string Path, LevelType[] Modes)[] Pages =
    [
        ("F1", [Simple]),
        ("F1/HUD", [Simple, CoverMode, BossMode]),
        ("F1/Motion", [Simple, CoverMode, BossMode, DestroyBossMode]),
        ("F1/Customize/Customize 1", [Simple]),
        ("F1/Customize/Customize 2", [Boss, CoverMode]),
        ("F1/Cover Mode", [CoverMode]),
        ("F1/Boss Mode", [BossMode]),
        ("F1/Buttons", [Simple, CoverMode, BossMode]),
        ("F1/Events", [Simple]),
        ("F1/Performance", [Simple, CoverMode, BossMode, DestroyBossMode]),
        ("F1/Difficulty", [Simple, CoverMode]),
        ("F1/Destroy Boss Mode", [DestroyBossMode]),
        ("F2/Level", [Simple]),
        ("F2/Looks", [Hostage, CoverMode]),
        ("F2/Play", [Simple, CoverMode, BossMode, DestroyBossMode]),
        ("F2/Cover", [CoverMode, DestroyBossMode]),
        ("F2/Boss", [BossMode]),
        ("F2/Events", [Simple]),
        ("F2/Cheats", [Simple]),
        ("F2/Screens", [Simple, DestroyBossMode]),
        ("F2/System", [CoverMode]),
    ];

    /// <summary>
    /// Input for rows where the default text "3" is not used, keyed by the exact label.
    /// </summary>
    private static readonly Dictionary<string, string> Texts = new()
    {
        ["Chunk Name"] = "tower_gym_01",
        ["Blood color:"] = "0f0",
        ["Fixed delta time:"] = "0.025",
        ["Go to level"] = "5",
    };

    /// <summary>
    /// Flattens the table into one case per pair, so "F1/HUD" with three modes yields three cases.
    /// </summary>
    public static TheoryData<string, LevelType> Cases => [.. Pages.SelectMany(page => page.Modes.Select(mode => (page.Path, mode)))];

    [Theory]
    [MemberData(nameof(Cases))]
    public void Every_control_can_be_worked_and_the_game_goes_on(string path, LevelType mode)
    {
        BootTo(mode);
        Open(path);
        // Rows is read anew on each pass because the last control may have rebuilt the menu; the
        // index carries on across a reopening, so no row is worked again.
        for (var index = 0; index < Rows.Count; index++)
        {
            // Unavailable rows are passed over, and so are labels starting with '>', which lead to
            // pages tested under their own paths.
            if (Rows[index] is not { Option: { IsAvailable: true, Label: not ['>', ..] } } row)
                continue;

            // Pressed before the control itself, so that the value about to be set is one to be
            // kept.
            if (row.KeepToggle is { IsRunning: true } keep)
                ScrollAndPress(keep);
            WorkSomehow(row);
            AwaitLevel();
            // The control closed the menu or reloaded the level, and the next pass needs an open
            // page to read.
            if (Menu is null)
                Reopen(path);
        }

        Close();
        StartFight();
        // A control may have stopped or slowed the clock, so four seconds of stepping must move
        // game time forward.
        var start = Time.Now;
        StepFor(4);
        Assert.True(Time.Now > start, "Time stands still.");

        // Whatever was kept must let a player's run start.
        Restart();
        Boot();
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void The_table_has_every_page_and_each_fits_the_window(int width, int height)
    {
        Display.Resize(width, height);
        BootTo(Simple);
        List<string> seen = [];
        Visit("F1");
        Open("F2");
        // The tabs are read from the open menu rather than from the table, so a tab that the table
        // lacks is still found.
        var tabs = ((DebugMenu)Menu!).TabsParent.Children.Select(tab => "F2/" + tab.Name).ToList();
        Close();
        tabs.ForEach(Visit);
        // "F1/Customize" is added by hand because it is visited on the way to its two subpages but
        // has no entry in the table. Both sides are sorted, so the order of visits does not
        // matter, though a page seen twice would fail.
        Assert.Equal(Pages.Select(page => page.Path).Append("F1/Customize").Order(), seen.Order());

        void Visit(string path)
        {
            Open(path);
            seen.Add(path);
            Assert.Empty(Label.FindCutOff().Select(label => $"{path}: {label.Text}"));
            // Collected before closing, since the rows are gone with the menu. Cutting two
            // characters turns "> HUD" into "HUD" for the next path.
            var pages = Rows.Select(row => row.Option.Label).Where(label => label.StartsWith('>')).ToList();
            // A menu that was opened and left untouched must not reload the level.
            Assert.False(Close());
            pages.ForEach(page => Visit($"{path}/{page[2..]}"));
        }
    }

    /// <summary>
    /// Picks the option after the current one, so that the choice really changes: of three, value 2
    /// wraps to 0. A negative value counts as 0 and gives option 1. An empty list is left alone.
    /// </summary>
    private void WorkSomehow(DDMControl row)
    {
        if (row is not DDMDropdown { Dropdown: var list })
            Work(row, Texts.GetValueOrDefault(row.Option.Label, "3"));
        else if (list.Options.Count > 0)
            Work(row, list.Options[(Math.Max(list.Value, 0) + 1) % list.Options.Count]);
    }

    private void Reopen(string path)
    {
        // Time passes before and after the closing, so that screens raised by the control can
        // appear and then go before the menu key is pressed.
        StepFor(0.5f);
        Scene.FindAll<BaseScreen>().FindAll(screen => screen is PopupScreen or WinScreen or OfferScreen or StoreRateGameScreen)
            .ForEach(screen => screen.Close());
        StepFor(1);
        Open(path);
    }
}
