using System.Text.Json;
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.Tests.LevelFlow;

/// <summary>A test that boots the whole game into levels of tiny chunks: bare slabs with the characters that their names say.</summary>
public abstract class LevelTest : GameTest
{
    protected const float FloorHeight = 4;

    private const string Guard = """["Enemy", 0, 0.2, -4, "out", { "phases": [[0.4, 0.5, 0.6]] }]""";

    private static readonly (string Name, string Header, string Nodes)[] Chunks =
    [
        ("guard", Tower(), Guard),
        ("guard_left", Tower(start: 0.25f), Guard),
        ("guard_right", Tower(start: 0.8f) + ", \"extra\": 18", Guard),
        ("armored", Tower(), $"""{Guard}, ["EnemyArmored", 2, 0.2, 4]"""),
        ("guard_hstg_", Tower(), $"""{Guard}, ["Hostage", 2, 0.2, 4]"""),
        ("house", "\"kind\": \"cottage\", \"start\": 0.3", Guard),
        ("block", "\"kind\": \"street\"", Guard),
        ("lid", "\"kind\": \"roof\"", ""),
    ];

    protected LevelTest()
    {
        Catalog.AddTemplate("Tests/TestSlab", BuildSlab);
        var table = new ChunkPrefabConfig
        {
            Prefabs = [.. Asset.Require<ChunkPrefabConfig>(ChunkPrefabConfig.Key).Prefabs, new(ushort.MaxValue, "Tests/TestSlab")],
        };
        ReplaceAsset(ChunkPrefabConfig.Key, () => table);
        AddChunks();
    }

    protected static GameController Game => Scene.FindFirst<LevelController>()!.GameController!;

    protected static Camera View => Data.SceneLinks.MainCamera;

    protected static bool IsTeaching => IsShown(UIScreens.TutorialMessage) && Time.Scale == 0;

    protected static SceneObject Pivot => Data.SceneLinks.CameraPivot;

    protected static List<SceneObject> Built => [.. Data.SceneLinks.GameRoot.Children];

    protected static T Shown<T>() where T : BaseScreen =>
        Scene.FindFirst<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name}.");

    protected static void ClearChunk() =>
        Game.CurrentPattern.Object.GetAllInChildren<IEnemy>().ForEach(enemy => enemy.SetFullDamage(DamageCause.Other));

    /// <summary>Fills the main list with copies of one row.</summary>
    protected static void ListLevels(object row, int count = 2) =>
        Settings.main_levels_config = JsonSerializer.Serialize(new { tutorialsCount = 0, levels_info = Enumerable.Repeat(row, count) });

    /// <summary>Makes every level the same: these chunks, in the order of play.</summary>
    protected static void UseLevels(string world, params string[] chunks)
    {
        ListLevels(new { type = "Simple", world_id = world, chunks }, count: 3);
        Var.MainListLength = 3;
        Settings.free_shields_level = 0;
        GlobalSettings.CustomLevel = new AnyOfPatternsConfig { Prefabs = [Asset.Require<TextAsset>(ChunkFile.KeyOf("guard"))] };
    }

    protected void Play(string world, params string[] chunks)
    {
        UseLevels(world, chunks);
        Boot();
        StartFromMenu();
    }

    protected void StartFromMenu()
    {
        Press(Shown<MainMenu>().StartButton);
        StepUntil(() => Data.LevelState.GameStarted, atMostSeconds: 6);
    }

    protected void StepToNextScene()
    {
        var scene = Scene.Alive;
        StepUntil(() => scene.IsCancellationRequested && GameBoot.IsLevelShown);
    }

    protected void ClearChunkAndFlyOn()
    {
        ClearChunk();
        StepUntil(() => GameServices.CurveProgress.InTransition, atMostSeconds: 1);
        StepUntil(() => !GameServices.CurveProgress.InTransition);
    }

    private static string Tower(float start = 0) => $"\"kind\": \"tower\", \"height\": {FloorHeight}, \"start\": {start}";

    private static void BuildSlab(SceneObject root)
    {
        root.Layer = Layers.Hard;
        root.Add(new BoxCollider { Center = Vector3.Up * 0.1f, Size = new(10, 0.2f, 10) });
        root.Add(new BoxCollider { Center = Vector3.Up * FloorHeight / 2, Size = new(1, FloorHeight, 1) });
    }

    private void AddChunks()
    {
        var compiled = Chunks.ToDictionary(
            chunk => chunk.Name,
            chunk => CompileChunk(chunk.Name, $"{{ {chunk.Header}, \"children\": [\"TestSlab\", {chunk.Nodes}] }}"));
        var roofs = Asset.Require<WorldsConfig>(WorldsConfig.Key).Infos.OfType<WorldInfoAroundTower>().SelectMany(world => world.Roofs);
        var floors = Chunks.Select(chunk => (ChunkFile.KeyOf(chunk.Name), chunk.Name));
        foreach (var (key, name) in floors.Concat(roofs.Select(roof => (roof.Key, "lid"))))
            ReplaceAsset(key, () => new TextAsset(name, compiled[name]));
    }
}
