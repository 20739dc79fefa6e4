using Vantors.Content;
using Vantors.Content.ChunkSources;
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Presentation;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests;

/// <summary>A test with a fresh run that has the game's shipped content.</summary>
public abstract class GameTest() : RunTest(GameContent.CreateCatalog())
{
    protected static OrvaneGameConfig Settings => Orvane.gameConfig;

    protected static bool IsShown(UIScreens screen) => ScreenManager.Instance.IsScreenShown(screen);

    /// <summary>A list that gathers every event of this kind from now on.</summary>
    protected static List<T> Record<T>() where T : GameEvent
    {
        var heard = new List<T>();
        EventBus.AddListener<T>(heard.Add);
        return heard;
    }

    /// <summary>Gives every level this bonus level, and the current one has it accepted. To be called before the lists are read.</summary>
    protected static void AcceptBonusLevel(string id)
    {
        Settings.main_levels_config =
            $$"""{ "levels_info": [{ "type": "Simple", "world_id": "default", "chunks": ["guard"], "bonuslevel": "{{id}}" }] }""";
        Var.MainListLength = 1;
        Var.CurrentBonusLevel = id;
        Var.LastBonusLevelChoiceLevel = Var.CurrentLevel;
    }

    protected static void SkipLessons() => Array.ForEach(Enum.GetValues<TutorialType>(), Var.CompleteTutorial);

    /// <summary>Loads the game's configuration and shows no scene.</summary>
    protected void LoadConfiguration() => Finish(GameBoot.LoadConfiguration());

    /// <summary>Puts a template of the test's own in place of a shipped one.</summary>
    protected void Replace(string key, Action<SceneObject> build)
    {
        Catalog.Remove(key);
        Catalog.AddTemplate(key, build);
    }

    /// <summary>Puts an asset of the test's own in place of a shipped one, even of one that is loaded.</summary>
    protected void ReplaceAsset<T>(string key, Func<T> make) where T : class
    {
        Asset.Release(key);
        Catalog.Remove(key);
        Catalog.Add(key, make);
    }

    /// <summary>Compiles a chunk source of the test's own, by default with the shipped templates.</summary>
    protected byte[] CompileChunk(string name, string source, ChunkPrefabConfig? templates = null)
    {
        var folder = Directory.CreateDirectory(Path.Combine(DataFolder, "Chunks")).FullName;
        File.WriteAllText(Path.Combine(folder, name + SourceLibrary.Ending), source);
        templates ??= Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key);
        return new ChunkCompiler(new SourceLibrary(folder), templates).Compile(name);
    }

    /// <summary>Starts the game as the program does, and steps until the saved level is shown.</summary>
    protected void Boot()
    {
        GameBoot.Start();
        StepUntil(() => GameBoot.IsLevelShown || CurrentRun.ExitCode is not null);
        Assert.True(CurrentRun.ExitCode is null, string.Join(Environment.NewLine, Logged));
    }

    /// <summary>Closes the window and starts the game again, up to what the start of a level pays.</summary>
    protected void CloseAndReturn()
    {
        Restart();
        LoadConfiguration();
        WinDues.PayAll();
    }

    /// <summary>As above, but the process dies as soon as the disk holds this entry, and saves nothing more.</summary>
    protected void DieAndReturn(string entry)
    {
        Step();
        var left = WaitForSave(entry);
        Restart();
        File.WriteAllText(SavePath, left);
        LoadConfiguration();
        WinDues.PayAll();
    }

    protected void StepToScreen(UIScreens screen, float atMostSeconds = 30) => StepUntil(() => IsShown(screen), atMostSeconds);

    protected void AssertReadableInEveryWindow()
    {
        foreach (var (width, height) in new[] { (720, 1280), (2560, 1080), (1024, 768), (1280, 720) })
        {
            Display.Resize(width, height);
            Step(2);
            Assert.Empty(Label.FindCutOff());
            Assert.DoesNotContain(ScreenManager.Instance.Object.GetAllInChildren<Label>(), label => label.Text.Contains('_'));
        }
    }

    /// <summary>Clicks a button as soon as the pointer can reach it.</summary>
    protected void Press(Button button)
    {
        StepUntil(() => ScreenPointer.PointOn(button) is not null, atMostSeconds: 10);
        Controls.Queue.Click(ScreenPointer.PointOn(button)!.Value);
        Step(2);
    }

    protected void PressBack()
    {
        Controls.Queue.PressBack();
        Step(2);
    }
}
