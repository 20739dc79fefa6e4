using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test that boots the whole game into a cover level on a bare street, with what the test puts along it.</summary>
public abstract class StreetTest : LevelTest
{
    protected const string Lane = "lane";

    protected static CoverPatternController Chunk => CoverPatternController.Current;

    protected static CoverModeGameController Chase => Scene.FindFirst<CoverModeLevelController>()!.GameController!;

    /// <summary>Makes every level a cover level with these chunk names.</summary>
    protected static void ListCoverLevels(params string[] chunks)
    {
        ListLevels(new { type = "CoverMode", world_id = "cover_mode_default", chunks }, count: 3);
        Settings.free_shields_level = 0;
    }

    protected void UseStreet(string along, string waves = "", string route = "40") => UseChunk($$"""
        { "kind": "cover", "route": [{{route}}], "along": [{ "pave": "Asphalt", "width": 16 }, {{along}}], "waves": [{{waves}}] }
        """);

    /// <summary>Makes every level the chunk of this source.</summary>
    protected void UseChunk(string source)
    {
        Finish(RemoteConfigWrapper.CashRemoteConfig());
        var bytes = CompileChunk(Lane, source);
        Catalog.Add(ChunkFile.KeyOf(Lane), () => new TextAsset(Lane, bytes));
        ListCoverLevels(Lane);
    }

    /// <summary>Plays up to the moment from which the player may shoot.</summary>
    protected void PlayStreet(string along, string waves = "", string route = "40")
    {
        UseStreet(along, waves, route);
        Boot();
        StartFromMenu();
        StepUntil(() => Data.LevelState.GameStarted && Chase.CanShoot);
    }
}
