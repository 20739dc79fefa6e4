using Vantors.Game.Characters;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class CoverBotTests : StreetTest
{
    [Fact]
    public void The_test_player_lowers_the_bridge_shoots_a_chaser_who_comes_close_and_moves_on_by_one_level()
    {
        UseStreet("""["Drawbridge", 20]""", waves: """[28, "behind", 1, { "speed": [4.6, 4.6], "steady": true }]""", route: "90");
        GameBoot.Start(BotInitializationController.SceneKey);
        StepUntil(() => Data.LevelState.GameStarted);
        var (chase, chunk) = (Chase, Chunk);

        StepUntil(() => !chase.IsStarted, atMostSeconds: 60);
        StepToNextScene();
        StepFor(8);

        Assert.Equal((true, 1, 2), (chase.WinSequenceStarted, chunk.KilledEnemies, Var.CurrentLevel));
    }

    [Fact]
    public void The_test_player_gives_a_chase_up_after_three_losses()
    {
        UseStreet("", waves: "", route: "90");
        GameBoot.Start(BotInitializationController.SceneKey);
        List<(int Level, int Attempt)> afterEachLoss = [];
        for (var loss = 0; loss < 3; loss++)
        {
            StepUntil(() => GameBoot.IsLevelShown && Data.LevelState.GameStarted);
            Chunk.Agent.Hostage.SetFullDamage(DamageCause.Other);
            StepToNextScene();
            afterEachLoss.Add((Var.CurrentLevel, Var.LevelAttempt));
        }

        Assert.Equal([(1, 2), (1, 3), (2, 1)], afterEachLoss);
    }
}
