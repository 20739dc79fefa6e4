using Vantors.Content;
using Vantors.Game.Startup;

namespace Vantors.Game.Tests;

/// <summary>A test with a fresh run that has the game's shipped content.</summary>
public abstract class GameTest() : RunTest(GameContent.CreateCatalog())
{
    /// <summary>Loads the game's configuration and shows no scene.</summary>
    protected void LoadConfiguration() => Finish(GameBoot.LoadConfiguration());

    /// <summary>Puts a template of the test's own in place of a shipped one.</summary>
    protected void Replace(string key, Action<SceneObject> build)
    {
        Catalog.Remove(key);
        Catalog.AddTemplate(key, build);
    }

    /// <summary>Starts the game as the program does, and steps until the saved level is shown.</summary>
    protected void Boot()
    {
        GameBoot.Start();
        StepUntil(() => GameBoot.IsLevelShown || CurrentRun.ExitCode is not null);
        Assert.True(CurrentRun.ExitCode is null, string.Join(Environment.NewLine, Logged));
    }
}
