/*
 * Runs the whole start of the game and checks where it ends: in the saved level, or with a message
 * and exit code 1 if something fails. Each test first prepares the catalog, the save or the
 * gameplay scene, then boots, steps the run and looks at the scene, the labels and the errors.
 * TakeErrors is read with Assert.Single in the failure tests, so a fault that is reported twice
 * fails them too.
 */
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Tests.Startup;

public sealed class BootTests : StartupTest
{
    [Fact]
    public void The_boot_ends_in_the_saved_level()
    {
        // These values are set before Restart, so the boot has to get them back from what was
        // kept.
        Var.CurrentLevel = 2;
        Var.BloodEnabled = false;
        Restart();
        var analytics = new AnalyticsTap();

        Boot();

        Assert.Equal((LevelSceneLoader.GameplayScene, 2), (Scene.Key, Data.LevelState.LevelNumber));
        Assert.Equal((false, 60), (GlobalSettings.BloodEnabled, GlobalSettings.PerformanceTargetFps));
        Assert.Equal("application_loaded", analytics.Records[^1].Kind);
        Assert.Null(Scene.FindFirst<SceneLoaderWithProgress>());
    }

    [Fact]
    public void The_bar_waits_for_the_slowest_asset_and_never_falls_back()
    {
        // One asset takes 120 steps and the others none, so after 100 steps the boot is still
        // waiting and the bar must stand a little below half.
        Catalog.Latency = key => key == "Configs/HitConfig.asset" ? 120 : 0;

        GameBoot.Start();
        Step(100);

        var reached = Scene.FindFirst<InitializationController>()!.FillImage.FillAmount;
        Assert.InRange(reached, 0.43f, 0.48f);
        StepUntil(() => Scene.FindFirst<SceneLoaderWithProgress>() is not null);
        // The overlay takes over from the first screen's bar, so it may not start below the last
        // value reached there. Each step raises the lower bound to the current fill, and the loop
        // ends when the overlay is gone.
        for (; Scene.FindFirst<SceneLoaderWithProgress>() is { } overlay; Step())
        {
            Assert.InRange(overlay.ProgressMask.FillAmount, reached, 1);
            reached = overlay.ProgressMask.FillAmount;
        }
    }

    [Theory]
    [InlineData(InitializationController.SceneKey)]
    [InlineData("game_settings.json")]
    [InlineData("Configs/WorldsConfig.asset")]
    [InlineData("Configs/HitConfig.asset")]
    [InlineData("Configs/main_levels_config.json")]
    [InlineData("Configs/Levels/BrackenfoldLevelsConfig2.asset")]
    [InlineData(SceneLoaderWithProgress.TemplateKey)]
    [InlineData(LevelSceneLoader.GameplayScene)]
    public void A_missing_asset_ends_the_boot_with_a_message(string key)
    {
        Catalog.Remove(key);

        GameBoot.Start();
        StepFor(1);

        Assert.Contains(key, Assert.Single(TakeErrors()));
        Assert.Contains(Scene.FindAll<Label>(), label => label.Text.Contains(key));
        // The message stays up and the run goes on until the player clicks; closing the window
        // instead would give the same code 1.
        Assert.Equal((null, 1), (CurrentRun.ExitCode, Run.ExitCodeOnClose));
        Controls.Queue.Click(Vector2.One);
        Step(2);
        Assert.Equal(1, CurrentRun.ExitCode);
    }

    [Fact]
    public void An_asset_that_a_behaviour_needs_in_its_making_is_named_too()
    {
        Catalog.Remove(CameraConfig.Key);
        // The replacement scene adds a CameraScaler, so the missing config is first asked for
        // while the scene is being built, not in the loading before it. Nobody clicks here, so the
        // run has to end by itself.
        Replace(LevelSceneLoader.GameplayScene, root => root.Add<CameraScaler>());

        GameBoot.Start();
        StepUntil(() => CurrentRun.ExitCode == 1);

        Assert.Contains(Scene.FindAll<Label>(), label => label.Text.Contains(CameraConfig.Key));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_first_level_that_cannot_start_ends_the_boot_too()
    {
        // The scene asset is there but building it fails, which is another path than a missing
        // key.
        Replace(LevelSceneLoader.GameplayScene, _ => SceneChange.Fail(new AssetException("tower", "is broken")));

        GameBoot.Start();
        StepUntil(() => CurrentRun.ExitCode == 1);

        Assert.Contains("tower", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_later_level_that_cannot_start_says_so_and_ends_the_run()
    {
        Boot();
        Replace(LevelSceneLoader.GameplayScene, _ => SceneChange.Fail(new AssetException("tower", "is broken")));
        // The boot has already loaded this scene, so it is released to make the next load take the
        // replacement.
        Asset.Release(LevelSceneLoader.GameplayScene);

        LevelSceneLoader.LoadCurrentLevel();
        StepUntil(() => CurrentRun.ExitCode == 1);

        Assert.Contains(Scene.FindAll<Label>(), label => label.Text.Contains("tower"));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_saved_game_that_cannot_be_read_is_told_in_the_window()
    {
        // A lone brace is not valid JSON, so reading the save fails. The boot must still go
        // through, with a notice in place of the exit.
        File.WriteAllText(Path.Combine(DataFolder, "save.json"), "{");

        Boot();
        StepUntil(() => Scene.FindFirst<SaveNotice>() is not null);

        Assert.Contains("start anew", Scene.FindFirst<SaveNotice>()!.Text.Text);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_save_that_fails_is_told_once_in_the_window()
    {
        // A folder that bears the name of the new save file keeps a file from being written there,
        // so saving fails.
        Directory.CreateDirectory(Path.Combine(DataFolder, "save.json.new"));

        // The write fails on another thread, in its own time.
        Boot();
        // Stepped time runs much faster than the other thread, hence the very high limit.
        StepUntil(() => Scene.FindFirst<SaveNotice>() is not null, atMostSeconds: 6000);
        // The change gives the game something new to save, which fails again. After 12 s the first
        // notice must be gone and no second one may have followed.
        Var.Coins++;
        StepFor(12);

        Assert.Null(Scene.FindFirst<SaveNotice>());
        Assert.Single(TakeErrors());
    }
}
