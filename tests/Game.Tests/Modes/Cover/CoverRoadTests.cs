using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class CoverRoadTests : CoverLevelTest
{
    [Fact]
    public void A_run_to_the_finish_is_booked_once_and_pays_by_the_head()
    {
        Play();
        var (wins, difficulty, classicDifficulty) = (0, CoverDifficultyData.CurrentDifficulty, Var.GameDifficultyValue);
        var coverLevel = Var.CurrentCoverLevel;
        EventBus.AddListener<LevelWinEvent>(_ => wins++);
        Assert.False(Chase.CanShoot);

        StepUntilChased();
        Assert.True(IsShown(UIScreens.GameScreen));
        Chasers[0].Enemy.SetFullDamage(DamageCause.Other);
        StepUntil(() => Chase.WinSequenceStarted);
        StepFor(1.2f);
        Controls.Queue.Click(Vector2.One);
        StepToScreen(UIScreens.LevelCompleteScreen);
        StepFor(8);

        Assert.Equal((1, 2, coverLevel + 1, 0), (wins, Var.CurrentLevel, Var.CurrentCoverLevel, Var.CurrentCoverCheckpoint));
        Assert.Equal(difficulty + CoverDifficultyConfig.WinStep, CoverDifficultyData.CurrentDifficulty);
        Assert.Equal((0, classicDifficulty), (Var.WinStreak, Var.GameDifficultyValue));
        var coins = RemoteConfigWrapper.EnemiesToMoneyMultiplierCover + RemoteConfigWrapper.HostagesToMoneyMultiplierCover;
        Assert.Equal($"+{coins}", Shown<WinScreen>().MoneyPlate.DefaultMoneyTextField.Text);
    }

    [Fact]
    public void A_lost_run_resumes_at_its_checkpoint_with_its_kills_of_every_kind()
    {
        PlayToFirstWave();
        var difficulty = CoverDifficultyData.CurrentDifficulty = CoverDifficultyConfig.MaxDifficulty;
        Chasers[0].Enemy.SetFullDamage(DamageCause.Other);
        foreach (var family in (HealthType[])[HealthType.CoverModeStrong, HealthType.CoverModeArmored])
        {
            var another = Chasers[^1].Enemy.Object;
            another.Require<Killable>().HealthType = family;
            EventBus.Dispatch(new EnemyDownEvent(another, DamageCause.Shot, 1, false, Vector3.Zero));
        }

        StepUntil(() => Var.CurrentCoverCheckpoint == 1);
        var pathTime = Chunk.CameraPathAnimator.CurrentTime;
        CatchHostage();
        StepToScreen(UIScreens.GameOverScreen);
        Assert.Equal(difficulty - CoverDifficultyConfig.LoseStep, CoverDifficultyData.CurrentDifficulty);

        Press(Shown<LoseScreen>().RestartButton);
        StepUntil(() => Data.LevelState.GameStarted);

        Assert.True(Chase.CanShoot && GameBoot.IsLevelShown);
        Assert.Equal((1, 3), (Shown<LevelBar>().Floors.Progress, Shown<LevelBar>().Floors.ProgressPoints));
        Assert.Equal((1, 1, 1), (Chunk.KilledEnemies, Chunk.KilledStrongEnemies, Chunk.KilledBigEnemies));
        Assert.Equal("3", Shown<CoverModeKillCounter>().Counters[0].CounterText.Text);
        Assert.Equal(16, Chunk.Agent.Object.Position.X, tolerance: 0.5f);
        Assert.Equal(pathTime, Chunk.CameraPathAnimator.CurrentTime, tolerance: 0.1f);
        StepToScreen(UIScreens.LevelCompleteScreen);
        Assert.False(Var.IsRestarted);
    }

    [Fact]
    public void The_next_live_event_does_not_begin_at_a_checkpoint_of_the_last_one()
    {
        Play();
        StepUntil(() => Var.CurrentCoverCheckpoint == 1);
        Var.IsEventPlayActive = true;
        SavedRun.Save(Chunk, checkpoint: 1);
        SavedRun.KeepOnlyIn(Chunk);
        Assert.Equal(1, SavedRun.Checkpoint);

        Var.EventNumber++;
        SavedRun.KeepOnlyIn(Chunk);
        Assert.Equal(0, SavedRun.Checkpoint);
    }

    [Theory]
    [InlineData("elsewhere", 1, 6, 0)]
    [InlineData(Lane, 7, 6, 0)]
    [InlineData(Lane, 1, 1000, 0)]
    [InlineData(Lane, 1, float.NaN, 0)]
    [InlineData(Lane, 1, 6, 99)]
    [InlineData(Lane, 1, 6, 0)]
    public void A_checkpoint_that_the_level_lacks_or_that_lies_beyond_its_route_is_dropped(
        string chunk, int checkpoint, float pathTime, int waypoint)
    {
        Var.CurrentCoverCheckpointChunk = chunk;
        Var.CurrentCoverCheckpoint = checkpoint;
        Var.KillsOnCheckpoint = 9;
        Var.CameraPathTime = pathTime;
        Var.CurrentHostageWaypointIndex = waypoint;

        Play();

        Assert.Equal((0, 0, false), (Var.CurrentCoverCheckpoint, Chunk.KilledEnemies, Chase.CanShoot));
        Assert.InRange(Chunk.CameraPathAnimator.CurrentTime, 0, 0.5f);
        StepToScreen(UIScreens.LevelCompleteScreen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pause_holds_a_loss_back_and_no_finish_undoes_it(bool beginsInPause)
    {
        PlayToFirstWave();
        if (!beginsInPause)
            CatchHostage();
        CurrentRun.SetFocused(false);
        if (beginsInPause)
            CatchHostage();
        EventBus.Dispatch(new AgentReachedFinish(Chunk.Agent.Object));
        StepFor(4);
        CurrentRun.SetFocused(true);
        Controls.Queue.PressBack();
        StepUntil(() => !PauseLogic.IsGamePaused);

        StepFor(1.8f);
        Assert.False(IsShown(UIScreens.GameOverScreen));
        StepFor(0.4f);
        Assert.True(IsShown(UIScreens.GameOverScreen));
        StepFor(8);
        Assert.Equal((1, 1, false), (Var.CurrentLevel, Var.GetGameoversInARowCount(), IsShown(UIScreens.LevelCompleteScreen)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_win_beneath_a_pause_waits_for_its_end_and_counts_for_a_player_who_leaves(bool leaves)
    {
        PlayToFirstWave();
        CurrentRun.SetFocused(false);
        Chase.CompleteLevel();
        CatchHostage();
        StepFor(1);
        CurrentRun.SetFocused(true);

        if (leaves)
            Press(Shown<PauseScreen>().HomeButton);
        else
            Controls.Queue.PressBack();
        StepToScreen(leaves ? UIScreens.MainMenu : UIScreens.LevelCompleteScreen);

        Assert.Equal((2, 0), (Var.CurrentLevel, Var.GetGameoversInARowCount()));
    }

    [Fact]
    public void A_hit_helicopter_crashes_before_the_game_is_over_and_leaves_the_difficulty_alone()
    {
        PlayToFirstWave();
        var difficulty = CoverDifficultyData.CurrentDifficulty = CoverDifficultyConfig.MaxDifficulty;

        EventBus.Dispatch(new BossHelicopterDownEvent(BossModeCompleteReason.Drone));
        Step();
        Assert.True(Data.SceneLinks.Cover!.SceneCameras!.DestroyTimeline.IsPlaying);
        StepToScreen(UIScreens.GameOverScreen);

        Assert.Equal((difficulty, false), (CoverDifficultyData.CurrentDifficulty, Data.LevelState.GameStarted));
    }

    [Fact]
    public void No_chaser_slows_a_crash_down_or_catches_the_hostage_during_it()
    {
        var catches = 0;
        PlayToFirstWave();
        EventBus.AddListener<EnemyReachedAgentEvent>(_ => catches++);
        Chasers[0].NavMeshAgent.Speed = 9;
        StepUntil(() => Time.Scale < 0.6f);

        EventBus.Dispatch(new BossHelicopterDownEvent(BossModeCompleteReason.Drone));
        StepToScreen(UIScreens.GameOverScreen);

        Assert.Equal((0, 1), (catches, Time.Scale));
    }

    [Fact]
    public void A_skip_leaves_the_checkpoint_behind()
    {
        PlayToFirstWave();
        Var.CurrentLevel = 2;
        Settings.gameovers_before_skip_button = 0;
        StepUntil(() => Var.CurrentCoverCheckpoint == 1);
        Chunk.Agent.Hostage.SetFullDamage(DamageCause.Shot);
        StepToScreen(UIScreens.GameOverScreen);

        Press(Shown<LoseScreen>().SkipButton.Object.GetInChildren<Button>(includeInactive: true)!);
        StepToNextScene();

        Assert.Equal((3, 0, 0), (Var.CurrentLevel, Var.CurrentCoverCheckpoint, Var.GetGameoversInARowCount()));
    }

    [Theory]
    [InlineData]
    [InlineData("nowhere")]
    public void A_level_without_its_chunk_takes_one_from_the_pool(params string[] chunks)
    {
        UseCoverLevels(chunks);

        Boot();

        Assert.Contains(ChunkLinks.To(Chunk.GetName()), LevelConfigWrapper.Instance.LevelsConfig.CoverLevels.GetAllLevels());
        Assert.Contains(TakeErrors(), error => error.Contains($"does not exist. Falling back to {Chunk.GetName()}."));
    }

    [Fact]
    public void A_scene_without_a_time_manager_gives_way_to_the_next_level()
    {
        var (whole, loads) = (Asset.Require<Template>(LevelSceneLoader.CoverScene), 0);
        Asset.Release(LevelSceneLoader.CoverScene);
        Replace(LevelSceneLoader.CoverScene, root =>
        {
            var scene = whole.Instantiate(root);
            if (loads++ == 0)
                scene.GetInChildren<CoverModeTimeManager>(includeInactive: true)!.Destroy();
        });

        GameBoot.Start();
        StepUntil(() => loads == 2 && GameBoot.IsLevelShown);

        Assert.Equal((2, true, null), (Data.LevelState.LevelNumber, IsShown(UIScreens.MainMenu), CurrentRun.ExitCode));
    }

    [Fact]
    public void The_back_key_reaches_no_screen_beneath_the_loading_overlay()
    {
        GameBoot.Start();
        StepUntil(() => Scene.FindFirst<MainMenu>() is not null);
        Assert.True(SceneChange.IsUnderWay);

        Controls.Queue.PressBack();
        StepUntil(() => GameBoot.IsLevelShown);
        Assert.False(IsShown(UIScreens.SettingsScreen));

        Controls.Queue.PressBack();
        StepToScreen(UIScreens.SettingsScreen);
    }
}
