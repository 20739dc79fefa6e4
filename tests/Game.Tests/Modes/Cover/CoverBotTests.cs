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
}
