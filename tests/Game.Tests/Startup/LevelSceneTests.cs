using Vantors.Engine.Tweens;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Startup;

public sealed class LevelSceneTests : StartupTest
{
    [Theory]
    [InlineData("Simple", "cottages", GameMode.Cottages, "cottages")]
    [InlineData("Simple", "atlantis", GameMode.AroundTower, "default")]
    [InlineData("BossMode", "atlantis", GameMode.BossMode, "boss_mode_default")]
    [InlineData("DestroyBossMode", "atlantis", GameMode.DestroyBossMode, "destroy_boss_world_default")]
    public void ALevelGetsItsWorldOrTheDefaultOfItsType(string type, string world, GameMode mode, string chosen)
    {
        OrvaneApp.Init();
        Orvane.gameConfig.main_levels_config = $$"""{ "levels_info": [{ "type": "{{type}}", "world_id": "{{world}}", "chunks": [] }] }""";
        LoadConfiguration();

        Finish(LevelSceneLoader.LoadScene(1));

        Assert.Equal((mode, chosen), (Data.LevelState.Mode, Data.LevelState.World?.Id));
        Assert.Equal(world != chosen, TakeErrors().Exists(error => error.Contains(world)));
        Assert.Equal(mode == GameMode.DestroyBossMode, Data.DestroyBoss is not null);
        Assert.Equal(mode.IsClassic ? "Holder" : "Node", Data.SceneLinks.MainCameraHolder.Name);
    }

    [Fact]
    public void TheOverlayStaysUntilTheNewLevelStandsAndDropsASecondRequest()
    {
        EnterLevel();

        var load = LevelSceneLoader.LoadScene(1);
        Assert.True(LevelSceneLoader.LoadScene(1).IsCompletedSuccessfully);
        StepFor(0.4f);
        Assert.True(SceneLoaderWithProgress.IsActive);

        LevelServices.TimeController.AddRequest(0, TimeController.Priority.GamePause);
        Finish(load);
        Assert.Equal(2, LevelsBuilt);
        Assert.Null(Scene.FindFirst<SceneLoaderWithProgress>());
    }

    [Fact]
    public void AFailedLoadClearsTheWayForTheNext()
    {
        LoadConfiguration();

        Assert.Throws<AssetException>(() => Finish(SceneLoaderWithProgress.Load("Nowhere")));

        Assert.Null(Scene.FindFirst<SceneLoaderWithProgress>());
        Finish(LevelSceneLoader.LoadScene(1));
        Assert.Equal(1, LevelsBuilt);
    }

    [Fact]
    public void TheFadingOverlayHidesTheChangeOfScene()
    {
        EnterLevel();

        var load = SceneLoader.LoadWithFade(LevelSceneLoader.GameplayScene, fadeTime: 0.2f);
        var overlay = Scene.FindFirst<SceneLoader>()!;
        StepUntil(() => LevelsBuilt == 2);
        StepFor(0.4f);

        Assert.Equal(1, overlay.FadeCanvasGroup.Alpha);
        Finish(load);
        Assert.Equal((0, false), (overlay.FadeCanvasGroup.Alpha, overlay.IsAlive));
    }

    [Fact]
    public void LeavingALevelLeavesNothingBehind()
    {
        EnterLevel();
        var calls = 0;
        GlobalEventDispatcher.Instance.AddListener<ChunkReadyEvent>(_ => calls++);
        LevelServices.Timer!.AddDelayListener(() => calls++, 1);
        LevelServices.TimeController.AddRequest(0.1f, TimeController.Priority.KillCamera);
        Tween.DelayedCall(1, () => calls++);
        Data.LevelState.WaitForGameStart().Forget();
        Step();
        Assert.Equal(0.1f, Time.Scale);

        Catalog.AddTemplate("Empty", _ => { });
        Finish(Scene.LoadAsync("Empty"));
        Step();

        Assert.Equal((0, 0, 0), (GlobalEventDispatcher.Instance.ListenerCount, Tween.ActiveCount, Wait.PendingCount));
        Assert.Equal((1, 0.02f), (Time.Scale, Time.FixedStep));
        Assert.False(LevelServices.IsActive || PoolManager.IsActive || Data.SceneLinks.IsLinked || Data.LevelState.LevelStarted);
        Finish(LevelSceneLoader.LoadScene(1));
        Assert.Equal(0, calls);
    }

    private void EnterLevel()
    {
        LoadConfiguration();
        Finish(LevelSceneLoader.LoadScene(1));
    }
}
