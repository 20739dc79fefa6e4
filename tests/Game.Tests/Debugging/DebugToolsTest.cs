/*
 * Drives the debug menus through real input, so derived tests exercise the path a developer's hand
 * would take. A test boots to a level, opens a page by key and presses, works rows by their
 * labels, closes the menu and then starts the fight. Menu and rows are looked up in the scene at
 * each use, because a press can close the menu or reload the level. Helpers that read a row need
 * an open menu, and closing waits until a level is shown again.
 */
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Config;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Debugging.Overlay;
using Vantors.Game.Debugging.Rows;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Boss.Sequence;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Sequence;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Offers;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.Debugging;

/// <summary>A test that boots the shipped game with its debug tools, and works them with the pointer and the keyboard.</summary>
public abstract class DebugToolsTest : GameTest
{
    protected static BaseDebugMenu? Menu => Scene.FindFirst<BaseDebugMenu>();

    protected static List<DDMControl> Rows => Menu!.Object.GetAllInChildren<DDMControl>();

    /// <summary>
    /// Labels are matched exactly and the first match wins; a label that is not on the open page
    /// throws.
    /// </summary>
    protected static DDMControl Row(string label) => Rows.First(row => row.Option.Label == label);

    /// <summary>
    /// Boots the first level from 4 to 103 that the loaded configuration lists as this type, and
    /// throws if there is none.
    /// </summary>
    protected void BootTo(LevelType type)
    {
        Finish(RemoteConfigWrapper.CashRemoteConfig());
        // These two types get a main level list made for the test, built from the first chunk of
        // their debug list and a matching boss.
        if (type is LevelType.BossMode or LevelType.DestroyBossMode)
        {
            var (list, boss) = type == LevelType.BossMode
                ? (BossGenerationElement.DebugListKey, "giant")
                : (GenerationElement.DebugListKey, "DestroyBoss");
            var chunk = Asset.Require<CoverLevelConfig>(list).Levels[0].GetName();
            // Must be set before LoadConfiguration, since the search below asks the configuration
            // built from these settings.
            Settings.main_levels_config = new TrialLevel(type, chunk) { Boss = boss }.ToMainList();
        }

        LoadConfiguration();
        BootTo(Enumerable.Range(4, 100).First(level => LevelConfigWrapper.Instance.GetLevelType(level) == type));
    }

    /// <summary>
    /// Sets the level and installs the tools before booting. It loads no configuration itself, so a
    /// test that reads configuration before this call has to load it first.
    /// </summary>
    protected void BootTo(int level)
    {
        Var.CurrentLevel = level;
        DebugFunctionality.Install();
        Boot();
    }

    /// <summary>Takes a path such as "F1/Customize/Customize 1" or "F2/Level".</summary>
    protected void Open(string path)
    {
        // "F1/Customize/Customize 1" presses F1, then the row "> Customize", then the row ">
        // Customize 1". "F2/Level" presses F2 and then the tab named Level, because that key
        // brings up a DebugMenu with tabs.
        var steps = path.Split('/');
        Controls.Queue.PressKey(Enum.Parse<Key>(steps[0]));
        Step(3);
        foreach (var step in steps.Skip(1))
            ScrollAndPress(Menu is DebugMenu tabs ? tabs.TabsParent.Find(step)!.Require<Button>() : ((DDMButton)Row("> " + step)).Button);
    }

    /// <summary>Answers whether the level was reloaded.</summary>
    protected bool Close()
    {
        // Taken before the press: if closing reloads the level, this token of the old scene is the
        // one cancelled, while Scene.Alive may by then belong to the new one.
        var scene = Scene.Alive;
        ScrollAndPress(Menu!.CloseButton);
        AwaitLevel();
        return scene.IsCancellationRequested;
    }

    protected void AwaitLevel()
    {
        // Gives a reload a few frames to begin; otherwise the condition could still be true for
        // the old level and the wait would end at once.
        Step(5);
        StepUntil(() => GameBoot.IsLevelShown);
    }

    protected void ScrollAndPress(Button button)
    {
        // A button outside any scroll area is pressed where it is; one inside is first brought
        // into view so that the pointer can reach it.
        button.Object.GetInParents<ScrollArea>()?.ScrollTo(button.Object);
        Press(button);
        Step();
    }

    /// <summary>Presses a button, flips a switch, types into a field, or picks the item with this text from a list.</summary>
    protected void Work(string label, string text = "") => Work(Row(label), text);

    protected void Work(DDMControl row, string text)
    {
        switch (row)
        {
            case DDMButton button:
                ScrollAndPress(button.Button);
                break;
            case DDMCheckbox box:
                ScrollAndPress(box.Toggle);
                break;
            case DDMInput field:
                Type(field.Input, text);
                // Some fields take effect on Enter alone; where a usable button stands beside the
                // field, it has to be pressed as well.
                if (field.Button is { IsRunning: true, Interactable: true })
                    ScrollAndPress(field.Button);
                break;
            case DDMDropdown list:
                ScrollAndPress(list.Dropdown);
                // The items are searched for after the press that opens the list, across the whole
                // scene, by object name and then by exact text.
                var items = Scene.FindAll<Button>().FindAll(item => item.Object.Name == "Option");
                ScrollAndPress(items.First(item => item.Object.GetInChildren<Label>()!.Text == text));
                break;
        }
    }

    protected void Type(InputField field, string text)
    {
        ScrollAndPress(field);
        Controls.Queue.PressKey(Key.Backspace);
        Controls.Queue.Type(text);
        Controls.Queue.PressKey(Key.Enter);
        Step(3);
    }

    /// <summary>Backs out of whatever lies over the main menu, and starts the level.</summary>
    protected void StartFight()
    {
        // Each try lasts half a second, so the fight has 40 tries, or 20 seconds, to start before
        // the test fails. If it has already started, nothing is pressed.
        for (var tries = 0; !Data.LevelState.GameStarted; tries++)
        {
            Assert.True(tries < 40, "The fight did not start.");
            var buttons = ScreenPointer.PressableButtons();
            var start = Scene.FindFirst<MainMenu>()?.StartButton;
            // An offer goes first: while one is up, its refusal is the button sought, and the
            // start button has to wait for a later try.
            var wayOn = Scene.FindFirst<OfferScreen>() is { } offer ? buttons.FindAll(found => found.Button == offer.NoThanksButton.Button)
                : buttons.FindAll(found => found.Button == start);
            // With no fitting button pressable, as during an animation, this try just lets time
            // pass.
            if (wayOn is [var found, ..])
                Controls.Queue.Click(found.Point);
            StepFor(0.5f);
        }
    }
}
