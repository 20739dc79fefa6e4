/*
 * Checks the lose rates by gun and speed and the scale of cover difficulty. The tests put their
 * tables into Settings before they read a result, and the base class supplies the level tables and
 * collects the reports on broken ones.
 */
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.Tests.LevelContent;

public sealed class DifficultyTests : LevelTablesTest
{
    /// <summary>
    /// A speed of exactly 40 still belongs to bin 40, and 50 moves on to bin 60. LR is a percentage
    /// limited to 1, so 140 gives 1. Level 8 is in neither list and gets 0.005.
    /// </summary>
    [Theory]
    [InlineData(7, GunType.Pistol, 10, 0.2f)]
    [InlineData(7, GunType.Pistol, 40, 0.2f)]
    [InlineData(7, GunType.Pistol, 50, 0.5f)]
    [InlineData(7, GunType.Pistol, 70, 0.5f)]
    [InlineData(7, GunType.Shotgun, 20, 1)]
    [InlineData(7, GunType.Shotgun, 50, 0.5f)]
    [InlineData(7, GunType.Shotgun, 70, 1)]
    [InlineData(8, GunType.Pistol, 50, 0.005f)]
    public void The_lose_rate_is_that_of_the_next_speed_bin(int level, GunType gun, float speed, float rate)
    {
        Settings.random_levels_loserates = """{ "config": [] }""";
        Settings.predefined_levels_loserates = """
            { "config": [
              { "level": 7, "gun_type": "sling", "speed_bin": 60, "LR": 50 },
              { "level": 7, "gun_type": "pistol", "speed_bin": 40, "LR": 20, "events": 3 },
              { "level": 7, "gun_type": "SHOTGUN", "speed_bin": 30, "LR": 140 } ] }
            """;

        Assert.Equal(rate, DifficultyConfig.GetLoseRate(level, gun, speed), tolerance: 1e-6);
    }

    [Fact]
    public void The_cover_difficulty_moves_within_its_scale_and_falls_back_on_the_built_in_table()
    {
        Settings.cover_difficulty_config = "[";

        CoverDifficultyData.CurrentDifficulty = 3;
        AssertReported("CoverDifficultyConfig;JSON_Parsing");
        // At the starting level the 3 is held down to 0. At level 15 the scale reaches up to 16,
        // which limits the 99 and leaves a later 3 as it is.
        Assert.Equal((0, 5), (CoverDifficultyData.CurrentDifficulty, CoverDifficultyConfig.StrongEnemySpawnFrom));

        Var.CurrentLevel = 15;
        CoverDifficultyData.CurrentDifficulty = 99;
        Assert.Equal((16, 2), (CoverDifficultyData.CurrentDifficulty, CoverDifficultyConfig.StrongEnemySpawnFrom));

        CoverDifficultyData.CurrentDifficulty = 3;
        Assert.Equal((true, 3), (CoverDifficultyData.StrongEnemiesUnlocked, CoverDifficultyConfig.AcceleratedEnemiesCount));
    }

    [Fact]
    public void A_scale_of_one_step_is_at_its_start()
    {
        // The span between the two ends is 0, so a plain division by it would not give a usable
        // percentage.
        Settings.cover_difficulty_config = """{ "MinDifficulty": 4, "MaxDifficulty": 4 }""";

        Assert.Equal(0, CoverDifficultyData.DifficultyPercent);
    }
}
