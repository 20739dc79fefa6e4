using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Shooting;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.WholeGame;

namespace Vantors.Game.Tests.Debugging;

public sealed class BotTests : GameTest
{
    [Fact]
    public void It_wins_level_after_level_by_itself_and_skips_none()
    {
        GameBoot.Start(BotInitializationController.SceneKey);
        for (var level = 1; level <= 3; level++)
        {
            var game = AwaitGame();
            Assert.Equal(level, game.CurrentLevel);
            Assert.False(GlobalSettings.HudEnabled || GlobalSettings.BloodEnabled || GlobalSettings.ShowBanners);
            var isWon = false;
            game.GameWin += () => isWon = true;
            StepUntil(() => !Data.LevelState.GameStarted, atMostSeconds: 200);
            Assert.True(isWon, $"Level {level} was lost.");
        }

        Assert.Equal(4, AwaitGame().CurrentLevel);
    }

    [Fact]
    public void The_shields_that_it_is_given_outlast_a_heroic_enemy()
    {
        const int BossLevel = 10;
        Var.CurrentLevel = BossLevel;
        GameBoot.Start(BotInitializationController.SceneKey);
        AwaitGame();
        Var.ShieldBoosterCount = 0;
        Lose();

        var isWon = false;
        AwaitGame().GameWin += () => isWon = true;
        StepUntil(() => !Data.LevelState.GameStarted, atMostSeconds: 400);
        Assert.True(isWon);
    }

    [Theory]
    [MemberData(nameof(PlaythroughTests.ModeLevels), MemberType = typeof(PlaythroughTests))]
    public void It_plays_every_level_beyond_the_classic_ones_to_its_end_and_wins_the_first(int level)
    {
        Var.CurrentLevel = level;
        Var.ShieldBoosterCount = 30;
        GameBoot.Start(BotInitializationController.SceneKey);
        StepUntil(() => GameBoot.IsLevelShown && Data.LevelState.GameStarted);
        var (game, scene) = (Scene.FindFirst<ILevelController>()!.Game!, Scene.Alive);

        StepUntil(() => scene.IsCancellationRequested, atMostSeconds: 400);

        Assert.True(game.WinSequenceStarted || level != PlaythroughTests.ModeLevels.First().Data);
    }

    [Fact]
    public void It_restarts_a_lost_level_twice_then_skips_it_and_is_given_shields_only_when_it_has_none()
    {
        GameBoot.Start(BotInitializationController.SceneKey);
        List<(int Level, int Shields)> afterEachLoss = [];
        foreach (var shields in (int[])[0, 1, 0])
        {
            AwaitGame();
            Var.ShieldBoosterCount = shields;
            Lose();
            afterEachLoss.Add((AwaitGame().CurrentLevel, Var.ShieldBoosterCount));
        }

        var gift = GlobalSettings.GetBotConfig().ShieldsNumber;
        Assert.Equal([(1, gift), (1, 1), (2, gift)], afterEachLoss);
        Assert.True(Var.ShieldBoosterOfferShown);
    }

    [Fact]
    public void It_quits_when_its_game_time_is_up()
    {
        ReplaceAsset(BotConfig.Key, () => new BotConfig { Minutes = 0.1f, Attempt = 2, ShieldsNumber = 3 });
        GameBoot.Start(BotInitializationController.SceneKey);
        StepUntil(() => CurrentRun.ExitCode is not null);

        Assert.Equal(0, CurrentRun.ExitCode);
        Assert.Equal(6, Time.Now, 0.1f);
        Assert.Single(Logged, entry => entry.Message == "Time out");
    }

    [Theory]
    [InlineData(0, 5, false)]
    [InlineData(0, 30, false)]
    [InlineData(3, 5, true)]
    public void A_hostage_before_or_behind_the_target_holds_its_fire(float hostageX, float hostageZ, bool fires)
    {
        var enemy = AddBall(Layers.Enemy, new Vector3(0, 0, 10));
        AddBall(Layers.Hostage, new Vector3(hostageX, 0, hostageZ));
        SceneObject? shotAt = null;
        EventBus.AddListener<ShootRequestEvent>(request => shotAt = request.HitInfo.Object);

        new ShootCommand(enemy.Position, Vector3.Zero).Execute();

        Assert.Equal(fires ? enemy : null, shotAt);
    }

    private static SceneObject AddBall(int layer, Vector3 position) =>
        new SceneObject("Ball") { Layer = layer, Position = position }.Add<SphereCollider>().Object;

    private GameController AwaitGame()
    {
        StepUntil(() => GameBoot.IsLevelShown && Data.LevelState.GameStarted);
        return Scene.FindFirst<LevelController>()!.GameController!;
    }

    private void Lose()
    {
        EventBus.Dispatch(new HostageDownEvent(Data.SceneLinks.Player.Object, DamageCause.Other));
        StepUntil(() => !Data.LevelState.GameStarted);
    }
}
