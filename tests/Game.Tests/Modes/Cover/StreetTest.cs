using System.Text.Json;
using Vantors.Content.ChunkSources;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.Modes.Cover;

/// <summary>A test that boots the whole game into a cover level on a bare street, with what the test puts along it.</summary>
public abstract class StreetTest : LevelTest
{
    private const string Name = "street";

    protected static CoverPatternController Chunk => CoverPatternController.Current;

    protected static CoverModeGameController Chase => Scene.FindFirst<CoverModeLevelController>()!.GameController!;

    /// <summary>Makes every level this street.</summary>
    protected void UseStreet(string along, string waves = "", string route = "40")
    {
        Finish(RemoteConfigWrapper.CashRemoteConfig());
        var folder = Directory.CreateDirectory(Path.Combine(DataFolder, "Streets")).FullName;
        File.WriteAllText(Path.Combine(folder, Name + SourceLibrary.Ending), $$"""
            { "kind": "cover", "route": [{{route}}], "along": [{ "pave": "Asphalt", "width": 16 }, {{along}}], "waves": [{{waves}}] }
            """);
        var bytes = new ChunkCompiler(new SourceLibrary(folder), Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key)).Compile(Name);
        Catalog.Add(ChunkFile.KeyOf(Name), () => new TextAsset(Name, bytes));

        var level = new { type = "CoverMode", world_id = "cover_mode_default", chunks = new[] { Name } };
        Orvane.gameConfig.main_levels_config = JsonSerializer.Serialize(new { levels_info = new[] { level } });
        Orvane.gameConfig.free_shields_level = 0;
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
