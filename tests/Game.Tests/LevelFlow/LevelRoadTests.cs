using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config;
using Vantors.Game.Debugging;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.LevelFlow;

public sealed class LevelRoadTests : LevelTest
{
    [Fact]
    public void TheMenuLeadsThroughEveryChunkToTheWinAndTheNextLevel()
    {
        UseLevels("default", "armored", "guard_hstg_", "guard");
        Boot();
        StepFor(3);
        Assert.False(Data.LevelState.LevelStartAnimation);

        StartFromMenu();
        Assert.False(IsShown(UIScreens.MainMenu));
        Assert.Equal((3, 1, 1), (Game.SimpleEnemiesCount, Game.ArmoredEnemiesCount, Game.HostagesCount));
        ClearChunkAndFlyOn();
        Assert.Equal((2, FloorHeight), (Var.StartFromChunk, MathF.Round(Pivot.Position.Y, 3)));
        ClearChunkAndFlyOn();
        Assert.Equal([true, true, false], Game.Patterns.Select(chunk => chunk.Object.ActiveSelf));

        ClearChunk();
        Step();
        Assert.True(Game.WinSequenceStarted && Var.CurrentLevel == 1);
        StepUntil(() => IsShown(UIScreens.LevelCompleteScreen));
        Assert.Equal((2, 1, false, 1f), (Var.CurrentLevel, Var.StartFromChunk, Var.IsRestarted, Time.Scale));

        ScreenManager.Instance.Hide(UIScreens.LevelCompleteScreen);
        StepToNextScene();
        Assert.True(Data.LevelState.LevelNumber == 2 && IsShown(UIScreens.MainMenu));
    }

    [Fact]
    public void AClickOnAnEnemyInViewKillsIt()
    {
        Orvane.gameConfig.aim_autoshoot = 0;
        Play("default", "guard");
        var guard = Game.CurrentPattern.Object.GetInChildren<IEnemy>()!;
        StepUntil(() => GameServices.CurveProgress.PatternPercent > 0.42f);

        Controls.Queue.Click(Data.SceneLinks.MainCamera.WorldToScreen(guard.Center).XY);
        StepFor(1);

        Assert.True(guard.CurrentHealth < guard.MaxHealth);
    }

    [Theory]
    [InlineData("default", "guard")]
    [InlineData("street", "block")]
    [InlineData("cottages", "house")]
    public void AnEnemyWhoIsLeftAloneEndsTheLevelAndARestartGoesOnFromTheCheckpoint(string world, string chunk)
    {
        Play(world, chunk, chunk);
        ClearChunkAndFlyOn();
        StepUntil(() => !Data.LevelState.GameStarted);
        Assert.False(IsShown(UIScreens.GameOverScreen));
        StepUntil(() => IsShown(UIScreens.GameOverScreen), atMostSeconds: 4);
        Assert.Equal((2, 1, 1f), (Var.LevelAttempt, Var.GetGameoversInARowCount(), Time.Scale));

        Press(Shown<LoseScreen>().RestartButton);
        StepToNextScene();
        StepUntil(() => Data.LevelState.GameStarted, atMostSeconds: 5);
        Assert.Equal((1, 0, true), (Var.CurrentLevel, Game.GetFirstActivePatternIndex(), Game.Patterns[1].IsFinished));
        Assert.False(GlobalSettings.StartImmediately);
    }

    [Fact]
    public void AHostageWhoDiesBeforeTheWinIsAnnouncedLosesTheLevelAtOnceAndASkipMovesOn()
    {
        Play("default", "guard_hstg_");
        ClearChunk();
        Step();
        Scene.FindFirst<Hostage>()!.SetFullDamage(DamageCause.Explosion);
        Assert.True(IsShown(UIScreens.GameOverScreen));
        StepFor(4);
        Assert.False(IsShown(UIScreens.LevelCompleteScreen) || Var.CurrentLevel != 1);

        ClassicLoseLogic.OnSkipLevel();
        StepToNextScene();
        Assert.Equal((2, 0, true), (Var.CurrentLevel, Var.GetGameoversInARowCount(), IsShown(UIScreens.MainMenu)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WoundsOutlastAReviveButNotARestart(bool isRevive)
    {
        Play("default", "armored", "guard_hstg_");
        Armored().SetDamage(1, DamageCause.Other);
        Game.Patterns[0].ActivateRagdolls();
        Scene.FindFirst<Hostage>()!.SetFullDamage(DamageCause.Other);

        if (isRevive)
            ClassicLoseLogic.OnReviveVideoSuccess(booster: null);
        else
            ClassicLoseLogic.DidSelectGameOverRestartButton();
        StepToNextScene();
        StepUntil(() => Data.LevelState.GameStarted, atMostSeconds: 5);

        Assert.Equal((isRevive ? 1 : 0, false), (Armored().MaxHealth - Armored().CurrentHealth, Var.IsRevived));

        static Enemy Armored() => Scene.FindAll<Enemy>().Single(enemy => enemy.HealthType == HealthType.Armored);
    }

    [Theory]
    [InlineData(DebugEventType.Win, UIScreens.LevelCompleteScreen)]
    [InlineData(DebugEventType.Lose, UIScreens.GameOverScreen)]
    public void ADeveloperCanEndALevelFromItsMenu(DebugEventType ending, UIScreens screen)
    {
        UseLevels("default", "guard", "guard");
        Boot();

        Scene.FindFirst<LevelController>()!.DebugComponent.OnDebugEvent(new DebugEvent(ending));
        StepFor(1);

        Assert.Equal((true, false, 1), (IsShown(screen), IsShown(UIScreens.MainMenu), Built.Count));
    }

    [Fact]
    public void TheRateScreenComesBetweenItsLevelsWinAndTheNextLevel()
    {
        Orvane.gameConfig.rate_us_after_level = 1;
        Play("default", "guard");
        ClearChunk();
        StepUntil(() => IsShown(UIScreens.LevelCompleteScreen));

        ScreenManager.Instance.Hide(UIScreens.LevelCompleteScreen);
        StepUntil(() => IsShown(UIScreens.StoreRateGameScreen));
        Assert.False(SceneLoaderWithProgress.IsLoadStarted);

        ScreenManager.Instance.Hide(UIScreens.StoreRateGameScreen);
        StepToNextScene();
        Assert.Equal(2, Data.LevelState.LevelNumber);
    }

    [Fact]
    public void LosingTheKeyboardPausesPlayUntilThePauseScreenCloses()
    {
        Play("default", "guard");
        CurrentRun.SetFocused(false);
        CurrentRun.SetPaused(true);
        Step(2);
        var yaw = Pivot.EulerAngles.Y;
        StepFor(1);
        Assert.Equal((true, yaw), (IsShown(UIScreens.PauseScreen), Pivot.EulerAngles.Y));

        Controls.Queue.PressBack();
        StepFor(1);
        Assert.Equal((false, 1f), (PauseLogic.IsGamePaused, Time.Scale));
    }

    [Fact]
    public void LeavingALevelLeavesNothingBehind()
    {
        UseLevels("default", "armored", "guard", "guard");
        Boot();
        StepFor(4);
        var atFirst = Census();

        // Leave at the busiest moment: paused, in slow motion, on the way to the next chunk.
        StartFromMenu();
        Controls.Queue.Click(Display.Size / 2);
        StepFor(0.1f);
        ClearChunk();
        StepFor(0.2f);
        CurrentRun.SetFocused(false);
        Press(Shown<PauseScreen>().HomeButton);
        StepToNextScene();
        StepFor(4);

        Assert.Equal(atFirst, Census());
        Assert.Equal((false, 1f), (PauseLogic.IsGamePaused, Time.Scale));

        static string Census() => $"{GlobalEventDispatcher.Instance.ListenerCount} listeners, {Tween.ActiveCount} tweens, "
            + $"{LevelServices.Timer!.Count} timers, {Wait.PendingCount} waits, {LevelServices.TimeController.RequestCount} requests, "
            + string.Join(' ', Scene.Roots.Select(root => root.Name).Order());
    }

    [Theory]
    [InlineData(true, false, 1, 0)]
    [InlineData(true, false, 7, 1)]
    [InlineData(false, false, 7, -1)]
    [InlineData(true, true, 7, 1)]
    [InlineData(false, true, 7, -1)]
    public void TheDifficultyFollowsResultsWithinItsBoundsOnceItAdapts(bool isWin, bool byStreak, int level, int direction)
    {
        Orvane.gameConfig.use_default_difficulty_system = byStreak ? 1 : 0;
        LoadConfiguration();
        (Var.GameDifficultyValue, Var.WinStreak, Var.LoseStreak) = (40, 5, 5);

        for (var i = 0; i < 200; i++)
            DifficultyController.ChangeGameDifficulty(level, isWin, isShield: false);

        float[] ends = [RemoteConfigWrapper.DifficultyMin, 40, RemoteConfigWrapper.DifficultyMax];
        Assert.Equal(ends[direction + 1], Var.GameDifficultyValue);
    }
}
