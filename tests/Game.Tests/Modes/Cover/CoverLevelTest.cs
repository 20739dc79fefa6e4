using System.Text.RegularExpressions;
using Vantors.Game.Config;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test that boots the whole game into cover levels: a short bare lane with two checkpoints and two slow waves.</summary>
public abstract class CoverLevelTest : StreetTest
{
    private const string Source = """
        {
          "kind": "cover",
          "route": [40],
          "along": [{ "pave": "Asphalt", "width": 10 }, ["Checkpoint", 16], ["Checkpoint", 28], ["Barrel", 14, 0, 4]],
          "waves": [[9, "behind", 2, { "speed": [2, 2], "steady": true }], [31, "behind", 1, { "speed": [2, 2], "steady": true }]]
        }
        """;

    protected CoverLevelTest(string source = Source)
    {
        UseChunk(source);
        Restart();
        UseCoverLevels(Lane);
    }

    protected static IReadOnlyList<EnemyRunnerController> Chasers => Chunk.ReachLogic.Enemies;

    /// <summary>Makes every level a cover level with these chunk names, and lets the difficulty move from the first on.</summary>
    protected static void UseCoverLevels(params string[] chunks)
    {
        ListCoverLevels(chunks);
        var difficulty = RemoteConfigWrapper.BuiltInText(nameof(OrvaneGameConfig.cover_difficulty_config));
        Settings.cover_difficulty_config = Regex.Replace(difficulty, @"(?<=StartFromLevel.: )\d+", "1");
    }

    protected static void CatchHostage() => EventBus.Dispatch(new EnemyReachedAgentEvent(Chasers[0], Chunk.Agent));

    protected void Play()
    {
        Boot();
        StartFromMenu();
    }

    protected void PlayToFirstWave()
    {
        Play();
        StepUntilChased();
    }

    protected void StepUntilChased() => StepUntil(() => Chase.CanShoot && Chasers.Count(chaser => chaser.Enemy.IsAlive) == 2);
}
