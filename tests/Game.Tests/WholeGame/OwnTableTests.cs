/*
 * Feeds the game a one-level list through its settings, with a type, world or chunk that is wrong
 * for it, and has the scripted player play it. Each row gives the words that the log must hold,
 * and the level must still be won at the first attempt.
 */
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>A table of the player's own with a bad row in it. The log must name the fault, and the level be there to win.</summary>
public sealed class OwnTableTests
{
    private const int PlainGun = 2;

    [Theory]
    [InlineData("Simpel", "default", "cover_canal_01", "the unknown type \"Simpel\"")]
    [InlineData("Simple", "boss_mode_default", "tower_bar_01", "world \"boss_mode_default\"")]
    [InlineData("Simple", "street", "tower_bar_01", "tower_bar_01 does not fit the level")]
    [InlineData("Hard", "cottages", "boss_square_01", "boss_square_01 does not fit the level")]
    [InlineData("CoverMode", "cuba", "destroy_boulevard_01", "destroy_boulevard_01 does not fit the level")]
    [InlineData("BossMode", "street", "cover_canal_01", "cover_canal_01")]
    [InlineData("DestroyBossMode", "street", "cover_canal_01", "cover_canal_01 does not fit the level")]
    public void A_level_with_a_wrong_word_is_played_all_the_same(string type, string world, string chunk, string fault)
    {
        // With two dollar signs, single braces are plain JSON and only double braces are filled in
        // from the row.
        var list = $$"""{ "levels_info": [{ "type": "{{type}}", "world_id": "{{world}}", "chunks": ["{{chunk}}"] }] }""";
        var settings = new PlaySettings
        {
            From = TrialLevel.Number,
            Gun = PlainGun,
            FramesPerSecond = 20,
            GameSettings = [("main_levels_config", list)],
        };
        using var rig = new Rig(settings);

        new ScriptedPlayer(rig, settings).Play().First().AssertWon();
        // An error is expected here, so the log is searched for the fault instead of being
        // required to be empty.
        Assert.Contains(rig.Errors, error => $"{error}".Contains(fault));
    }
}
