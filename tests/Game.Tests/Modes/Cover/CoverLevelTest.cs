using System.Text.Json;
using System.Text.RegularExpressions;
using Vantors.Content.ChunkSources;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test that boots the whole game into cover levels: a short bare lane with two checkpoints and two slow waves.</summary>
public abstract class CoverLevelTest : LevelTest
{
    protected const string Lane = "lane";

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
        LoadConfiguration();
        var folder = Directory.CreateDirectory(Path.Combine(DataFolder, "Lanes")).FullName;
        File.WriteAllText(Path.Combine(folder, Lane + SourceLibrary.Ending), source);
        var bytes = new ChunkCompiler(new SourceLibrary(folder), Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key)).Compile(Lane);
        Catalog.Add(ChunkFile.KeyOf(Lane), () => new TextAsset(Lane, bytes));
        Restart();
        UseCoverLevels(Lane);
    }

    protected static GlobalEventDispatcher Bus => GlobalEventDispatcher.Instance;

    protected static CoverModeGameController Chase => Scene.FindFirst<CoverModeLevelController>()!.GameController!;

    protected static CoverPatternController Chunk => CoverPatternController.Current;

    protected static IReadOnlyList<EnemyRunnerController> Chasers => Chunk.ReachLogic.Enemies;

    /// <summary>Makes every level a cover level with these chunk names, and lets the difficulty move from the first on.</summary>
    protected static void UseCoverLevels(params string[] chunks)
    {
        var level = new { type = "CoverMode", world_id = "cover_mode_default", chunks };
        Orvane.gameConfig.main_levels_config = JsonSerializer.Serialize(new { levels_info = new[] { level, level, level } });
        Orvane.gameConfig.free_shields_level = 0;

        var difficulty = RemoteConfigWrapper.BuiltInText(nameof(OrvaneGameConfig.cover_difficulty_config));
        Orvane.gameConfig.cover_difficulty_config = Regex.Replace(difficulty, @"(?<=StartFromLevel.: )\d+", "1");
    }

    protected static void CatchHostage() => Bus.Dispatch(new EnemyReachedAgentEvent(Chasers[0], Chunk.Agent));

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

    protected void StepToScreen(UIScreens screen) => StepUntil(() => IsShown(screen));
}
