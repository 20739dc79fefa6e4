/*
 * Plays trial fights through PlaythroughTests.Play with the movement speed setting at 50 and
 * judges their pace by the reported attempts. One test keeps the player idle and wants each fight
 * lost, but not before four seconds. The other lets an average player fight and limits the time
 * without an enemy in view.
 */
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>A classic fight leaves time to arrive, and then always offers somebody to shoot.</summary>
public sealed class ClassicPaceTests
{
    private static readonly (string Key, string Value)[] GreatestDifficulty = [("movement_speed_default", "50")];

    [Theory]
    [InlineData("default", "tower_hotel_01")]
    [InlineData("street", "street_site_armored_01")]
    [InlineData("cottages", "cottage_mill_armored_01")]
    public void Even_at_the_greatest_difficulty_an_idle_player_lives_for_four_seconds(string world, string chunk)
    {
        var attempts = PlaythroughTests.Play(new PlaySettings
        {
            Trial = new TrialLevel(LevelType.Hard, chunk) { World = world },
            Temper = Temper.Idle,
            GameSettings = GreatestDifficulty,
        });

        // The result is checked as well, since a fight that was won or got stuck could pass on its
        // seconds alone.
        Assert.All(attempts, attempt => Assert.True(attempt is { Result: Outcome.Lost, Seconds: >= 4 }, $"{attempt}"));
    }

    [Theory]
    [InlineData("default", 0.25, "tower_flat_01", "tower_library_01", "tower_lobby_heroic_01")]
    [InlineData("cottages", 0.35, "cottage_chalet_01", "cottage_barn_01", "cottage_mill_01")]
    public void Enemies_are_in_view_for_most_of_a_fight(string world, double mostEmpty, params string[] chunks)
    {
        var attempts = PlaythroughTests.Play(new PlaySettings
        {
            Trial = new TrialLevel(LevelType.Simple, chunks) { World = world },
            Skill = Skill.Average,

            // Such a player has won his way up to it before he sees these chunks.
            GameSettings = GreatestDifficulty,
        });

        // Weighted by length, so that a short fight counts for less: 0.5 of 10 s and 0.1 of 30 s
        // give 8 / 40 = 0.2, where a plain mean gives 0.3.
        var empty = attempts.Sum(attempt => attempt.Empty * attempt.Seconds) / attempts.Sum(attempt => attempt.Seconds);
        Assert.InRange(empty, 0, mostEmpty);
    }
}
