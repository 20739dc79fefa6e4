/*
 * Checks the loading and leaving of level scenes: which mode and world a level gets, how the
 * overlays cover the change, and that nothing outlives a level. Tests write Settings first, since
 * LoadConfiguration, called directly or through EnterLevel, is what takes them in. Finish then
 * steps the run until a load is done, and LevelsBuilt tells how many scenes were really made.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Tweens;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.State;

namespace Vantors.Game.Tests.Startup;

public sealed class LevelSceneTests : StartupTest
{
    /// <summary>
    /// Only the first row names a world that its type can use. In the others "atlantis" gives way
    /// to the type's default, and an error must name the world that was refused.
    /// </summary>
    [Theory]
    [InlineData("Simple", "cottages", GameMode.Cottages, "cottages")]
    [InlineData("Simple", "atlantis", GameMode.AroundTower, "default")]
    [InlineData("BossMode", "atlantis", GameMode.BossMode, "boss_mode_default")]
    [InlineData("DestroyBossMode", "atlantis", GameMode.DestroyBossMode, "destroy_boss_world_default")]
    public void A_level_gets_its_world_or_the_default_of_its_type(string type, string world, GameMode mode, string chosen)
    {
        OrvaneApp.Init();
        Settings.main_levels_config = $$"""{ "levels_info": [{ "type": "{{type}}", "world_id": "{{world}}", "chunks": [] }] }""";
        LoadConfiguration();

        Finish(LevelSceneLoader.LoadScene(1));

        Assert.Equal((mode, chosen), (Data.LevelState.Mode, Data.LevelState.World?.Id));
        Assert.Equal(world != chosen, TakeErrors().Exists(error => error.Contains(world)));
        Assert.Equal(mode == GameMode.DestroyBossMode, Data.DestroyBoss is not null);
        Assert.Equal(mode.IsClassic ? "Holder" : "Node", Data.SceneLinks.MainCameraHolder.Name);
    }

    [Fact]
    public void Without_a_main_list_a_level_is_a_classic_one_in_the_default_world()
    {
        // An empty object holds no level list, so the world comes from world_default, and the lack
        // is reported once.
        Settings.main_levels_config = "{}";
        Settings.world_default = "cuba";

        EnterLevel();

        Assert.Equal("cuba", Data.LevelState.World?.Id);
        Assert.Single(TakeErrors());
    }

    [Theory]
    [InlineData("BossMode", false)]
    [InlineData("CoverMode", true)]
    public void The_links_of_a_mode_take_its_cameras_and_end_with_its_scene(string type, bool isCover)
    {
        Settings.main_levels_config = $$"""{ "levels_info": [{ "type": "{{type}}", "world_id": "boss_mode_default" }] }""";
        EnterLevel();
        // The links are kept in a local because they are checked again after the scene has gone.
        var links = Data.SceneLinks;
        var cameras = new SceneObject("Cameras").Add(new SceneCameras
        {
            Helicopter = new SceneObject("Helicopter"),
            MenuCameraAnimator = Scene.FindFirst<Animator>()!,
        });

        // The camera animator is null until the scene's cameras report ready. Any animator will do
        // for the test, as only its identity is compared.
        Assert.Equal((isCover, !isCover, null), (links.Cover is not null, links.BossMode is not null, links.MainCameraAnimator));
        EventBus.Dispatch(new CamerasReadyEvent(cameras));
        Assert.Same(cameras.MenuCameraAnimator, links.MainCameraAnimator);

        LeaveLevel();
        Assert.Equal((null, null), (links.Cover, links.BossMode));
    }

    /// <summary>
    /// The main list offers a Simple level in "cuba", and neither row may end up there: the event's
    /// own level in the wave decides on mode and world.
    /// </summary>
    [Theory]
    [InlineData(1, GameMode.AroundTower, "event_candy")]
    [InlineData(2, GameMode.Cover, "event_candy_cover")]
    public void A_live_events_level_gets_the_world_of_the_events_type(int levelInWave, GameMode mode, string world)
    {
        Settings.main_levels_config = """{ "levels_info": [{ "type": "Simple", "world_id": "cuba" }] }""";
        LoadConfiguration();
        TestEvent.Enter(wave: 1, levelInWave);

        LevelSceneLoader.EnterEventLevel(LevelConfigWrapper.Instance.GetLevelType(1));
        // The load is not handed back to the test here, so it waits for the scene change itself.
        Finish(SceneChange.Gone);

        Assert.Equal((mode, world), (Data.LevelState.Mode, Data.LevelState.World?.Id));
    }

    [Fact]
    public void The_overlay_stays_until_the_new_level_stands_and_drops_a_second_request()
    {
        EnterLevel();

        var load = LevelSceneLoader.LoadScene(1);
        // A request during a load returns a task that is already complete and builds nothing,
        // hence two levels below and not three.
        Assert.True(LevelSceneLoader.LoadScene(1).IsCompletedSuccessfully);
        // The bare level reports its chunk after 0.5 s, so at 0.4 s the overlay must still be up.
        StepFor(0.4f);
        Assert.True(SceneLoaderWithProgress.IsActive);

        // The load has to finish although this request stops game time.
        LevelServices.TimeController.AddRequest(0, TimeController.Priority.GamePause);
        Finish(load);
        Assert.Equal(2, LevelsBuilt);
        Assert.Null(Scene.FindFirst<SceneLoaderWithProgress>());
    }

    [Fact]
    public void A_failed_load_clears_the_way_for_the_next()
    {
        LoadConfiguration();

        // The failed load must take its overlay away and not count as still running, or the next
        // request would be dropped.
        Assert.Throws<AssetException>(() => Finish(SceneLoaderWithProgress.Load("Nowhere")));

        Assert.Null(Scene.FindFirst<SceneLoaderWithProgress>());
        Finish(LevelSceneLoader.LoadScene(1));
        Assert.Equal(1, LevelsBuilt);
    }

    [Fact]
    public void The_fading_overlay_hides_the_change_of_scene()
    {
        EnterLevel();

        var load = SceneLoader.LoadWithFade(LevelSceneLoader.GameplayScene, fadeTime: 0.2f);
        var overlay = Scene.FindFirst<SceneLoader>()!;
        StepUntil(() => LevelsBuilt == 2);
        // This is twice the fade time but less than the 0.5 s to the first chunk. A fade that
        // began as soon as the scene was built would be over by now, so an alpha of 1 shows that
        // it waits for the chunk.
        StepFor(0.4f);

        Assert.Equal(1, overlay.FadeCanvasGroup.Alpha);
        Finish(load);
        Assert.Equal((0, false), (overlay.FadeCanvasGroup.Alpha, overlay.Exists));
    }

    [Fact]
    public void Leaving_a_level_leaves_nothing_behind()
    {
        EnterLevel();
        var calls = 0;
        // Listener, timer and tween each raise calls if they outlive the level, and the wait for
        // the game start is left pending on purpose.
        EventBus.AddListener<ChunkReadyEvent>(_ => calls++);
        LevelServices.Timer!.AddDelayListener(() => calls++, 1);
        LevelServices.TimeController.AddRequest(0.1f, TimeController.Priority.KillCamera);
        Tween.DelayedCall(1, () => calls++);
        Data.LevelState.WaitForGameStart().Forget();
        Step();
        Assert.Equal(0.1f, Time.Scale);

        LeaveLevel();

        Assert.Equal((0, 0, 0), (EventBus.ListenerCount, Tween.ActiveCount, Wait.PendingCount));
        Assert.Equal((1, 0.02f), (Time.Scale, Time.FixedStep));
        Assert.False(LevelServices.IsActive || PoolManager.IsActive || Data.SceneLinks.IsLinked || Data.LevelState.LevelStarted);
        // The new level sends its own ChunkReadyEvent, which would raise calls if the old listener
        // were still there.
        Finish(LevelSceneLoader.LoadScene(1));
        Assert.Equal(0, calls);
    }

    private void EnterLevel()
    {
        LoadConfiguration();
        Finish(LevelSceneLoader.LoadScene(1));
    }

    private void LeaveLevel()
    {
        LeaveScene();
        // The step gives the teardown a frame to run before the test looks.
        Step();
    }
}
