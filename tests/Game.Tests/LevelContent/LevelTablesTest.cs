/*
 * Prepares the level tables for its subclasses: a small level list, a catalog in which the named
 * chunks can be found, settings with fixed limits, and a world. The constructor runs before each
 * test, so a test only changes the settings it is about. Reports gathers what is sent to
 * analytics, and AssertReported checks it together with the log.
 */
using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Tests.LevelContent;

/// <summary>A test on the shipped tables with level lists of its own. Every chunk that they name exists, as an empty file.</summary>
public abstract class LevelTablesTest : GameTest
{
    /// <summary>
    /// Names in here must also be in the constructor's list of chunks. Tests rely on some details:
    /// only the third tutorial is Hard, and of the event patterns only "Chase" is for cover.
    /// </summary>
    private const string Lists = """
        { "TutorialLevels": [{ "World": "first" }, { "World": "second" }, { "World": "third", "LevelType": "Hard" }],
          "RandomLevels": { "RandomPatterns": [
            { "Name": "StreetChunks", "Chunks": ["armor"] },
            { "Name": "CottagesChunks", "Chunks": ["hero"] },
            { "Name": "Entrances", "Chunks": ["door"] },
            { "Name": "MiddlePatternsPrefabs", "Chunks": ["a", "b", "c"] },
            { "Name": "HostageChunks", "Chunks": ["x_hstg_1", "x_hstg_2"] },
            { "Name": "HeroicTerroristChunks", "Chunks": ["hero"] },
            { "Name": "ArmoredTerroristChunks", "Chunks": ["armor"] } ] },
          "CoverLevels": { "LevelPools": [
            { "Id": "default", "Levels": [{ "Id": 0, "Level": "a" }] },
            { "Id": "street", "Levels": [{ "Id": 0, "Level": "b" }] } ] },
          "EventLevels": { "LevelPatterns": [
            { "Name": "T1", "Prefabs": ["a", "b", "c"] },
            { "Name": "T2", "Prefabs": ["hero"] },
            { "Name": "Chase", "Prefabs": ["armor"], "IsCover": true } ] } }
        """;

    protected LevelTablesTest()
    {
        foreach (var name in "door a b c x_hstg_1 x_hstg_2 hero armor roof".Split(' '))
        {
            Catalog.Add(name, () => new TextAsset(name, ""));
            // Each chunk is found both by its plain name and by the key that ChunkFile derives
            // from it.
            Catalog.Add(ChunkFile.KeyOf(name), () => new TextAsset(name, ""));
        }

        Catalog.Add("Configs/Levels/Test.asset", () => new TextAsset("Test", Lists));
        // This has to be the name in the key of the asset above, and it is set before
        // LevelConfigWrapper starts.
        Settings.levels_config_path = "Test";
        // One digit stands for each tutorial, and 0 turns it off.
        Settings.tutorial_levels_mask = "000";
        Settings.random_levels_cover_count = 5;
        Settings.random_levels_max_vanilla_in_row = 2;
        Settings.destroy_boss_enabled = 1;
        Finish(RemoteConfigWrapper.CashRemoteConfig());
        Finish(LevelConfigWrapper.Init());
        Data.LevelState.World = new WorldInfoAroundTower { Id = "default", Roofs = [new("roof")] };
        // A field whose value is an array is spread out, so that its parts are joined like single
        // values.
        Orvane.Tracked += record =>
            Reports.Add(string.Join(' ', record.Fields.SelectMany(field => field.Value as object[] ?? [field.Value!])));
    }

    protected static LevelConfigWrapper Tables => LevelConfigWrapper.Instance;

    /// <summary>The values of each analytics record, joined by blanks.</summary>
    protected List<string> Reports { get; } = [];

    /// <summary>Expects one logged error, and one report with the tag.</summary>
    protected void AssertReported(string tag)
    {
        // Taking the errors also empties the log, so that the method can be called again for the
        // next table. Reports is not emptied: a second report with the same tag would make the
        // check below fail.
        Assert.Single(TakeErrors());
        Assert.Single(Reports, report => report.Contains(tag));
    }
}
