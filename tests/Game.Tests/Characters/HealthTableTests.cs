/*
 * Checks how HealthConfig turns settings text into a health level and a health value, and what it
 * falls back on when that text is unusable. Each test writes its settings first and builds a new
 * HealthConfig afterwards. TakeErrors then shows how often a bad text was logged.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Health;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Characters;

public sealed class HealthTableTests : GameTest
{
    public HealthTableTests() => LoadConfiguration();

    /// <summary>
    /// The last reached threshold counts by its place in the list, not by its size: in "120, 70"
    /// level 100 reaches only the 70, which stands second, so the answer is 2.
    /// </summary>
    [Theory]
    [InlineData("70,120,170", 69, 0)]
    [InlineData("70,120,170", 70, 1)]
    [InlineData("70,120,170", 500, 3)]
    [InlineData("120, 70", 100, 2)]
    public void The_last_threshold_that_was_reached_gives_the_health_level(string thresholds, int level, int healthLevel)
    {
        Settings.health_level_by_level = thresholds;
        Var.CurrentLevel = level;

        Assert.Equal(healthLevel, new HealthConfig().GetHealthLevel(HealthType.Armored));
    }

    [Fact]
    public void A_bad_threshold_list_is_logged_once_and_replaced_by_its_built_in()
    {
        Settings.health_level_by_level_boss = "50,";
        Var.CurrentLevel = 100;
        var table = new HealthConfig();
        HealthType[] asked = [HealthType.Simple, HealthType.BossModeGiant, HealthType.BossModeGiant];

        Assert.Equal([5, 2, 2], asked.Select(table.GetHealthLevel));
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// Level 5 lies beyond the two entries 3 and 7, so the last entry, 7, is used. The 1 in the
    /// other rows comes from the shipped table.
    /// </summary>
    [Theory]
    [InlineData("""{"config":[{"_typeString":"Simpel","_healthByLevel":[9]},{"_typeString":"Simple","_healthByLevel":[3,7]}]}""", 7)]
    [InlineData("""{"config":[{"_typeString":"Simpel","_healthByLevel":[9]}]}""", 1)]
    [InlineData("""{"config":3}""", 1)]
    public void A_misspelt_record_is_skipped_and_a_broken_table_gives_way_to_the_shipped_one(string json, int health)
    {
        Settings.health_data_config = json;

        Assert.Equal(health, new HealthConfig().GetHealthData(HealthType.Simple).GetHealth(level: 5));
        Assert.Single(TakeErrors());
    }
}
