using Vantors.Engine.Collision;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Generators;

/// <summary>Builds a classic level from its chunk files, floor by floor. Play starts at the floor that is built last.</summary>
public abstract class LevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
{
    private readonly List<PatternController> _patterns = [];

    /// <summary>The floors in the order of building, then the roof.</summary>
    private List<TextAsset> _patternFiles = config.Accept(new GetPrefabsListVisitor(randomLevelType, currentRandomLevel));

    private Task<bool> _usesTestChunk = Task.FromResult(false);

    /// <summary>The floors that stand, from the last that is played to the first.</summary>
    public IReadOnlyList<PatternController> Patterns => _patterns;

    public int CountFloors => _patternFiles.Count - 1;

    /// <summary>The world height at which the next floor is built.</summary>
    protected float LevelHeight { get; set; }

    /// <summary>The chunk that teaches the energy spheres, if one fits the layout.</summary>
    protected virtual string? EnergyTutorialChunk => null;

    /// <summary>Takes the named chunks, given in the order of play, in place of those that the configuration chose.</summary>
    public async Task ChangeChunks(IReadOnlyList<string> chunks)
    {
        if (await _usesTestChunk || chunks.Count == 0)
            return;

        var files = new List<TextAsset>();
        foreach (var link in chunks.Reverse().Select(ChunkLinks.To))
            files.Add(Asset.Exists(link.Key) ? await link.LoadAsync(Scene.Alive) : GetPrefabsListVisitor.LoadOrFallBack(link));
        UseFloors(files);
    }

    public async Task StartGeneration(CancellationToken cancellation)
    {
        await _usesTestChunk.WaitAsync(cancellation);
        if (CountFloors < 1)
            throw new InvalidDataException($"Level {Var.CurrentLevel} has no floors.");

        await OverrideEnergyTutorialChunks(cancellation);
        ReplaceForeignFloors();
        LevelHeight = platform.Position.Y;
        Rand.Seed(Var.GetGenerationSeed());
        await GenerateAllFloors(cancellation);
    }

    /// <summary>Where the camera's pivot waits behind the menu.</summary>
    public virtual Vector3 GetBaseCameraPosition() => Vector3.Up * LevelHeight;

    public string GetFloorChunkNames() => string.Join(',', _patternFiles.Select(file => file.Name));

    /// <summary>Moves a floor that has been built and measured to its place in the layout.</summary>
    protected abstract Task PlaceFloor(PatternController floor, int floorIndex);

    protected Task<SceneObject> GenerateRoof() =>
        _patternFiles[^1] == GetPrefabsListVisitor.NoRoof ? Task.FromResult(platform.AddChild("NoRoof")) : Build(_patternFiles[^1]);

    /// <summary>Makes every floor the chunk that the debug settings name.</summary>
    protected void UseTestChunk() => _usesTestChunk = LoadTestChunk(GlobalSettings.DebugTestChunkName);

    private static bool IsFloorOfThisMode(TextAsset file) => ChunkEditor.Read(file).Fits(Data.LevelState.Mode);

    private async Task OverrideEnergyTutorialChunks(CancellationToken cancellation)
    {
        if (EnergyTutorialChunk is { } lesson && EnergySphereGenerator.IsTutorialDue)
            _patternFiles[CountFloors - 1] = await ChunkLinks.To(lesson).LoadAsync(cancellation);
    }

    /// <summary>However a chunk of another mode got into the level, none could be played on.</summary>
    private void ReplaceForeignFloors()
    {
        for (var floor = 0; floor < CountFloors; floor++)
        {
            if (!IsFloorOfThisMode(_patternFiles[floor]))
                _patternFiles[floor] = GetPrefabsListVisitor.StandInFor(_patternFiles[floor].Name);
        }
    }

    private async Task GenerateAllFloors(CancellationToken cancellation)
    {
        Physics.AutoSimulate = false;
        try
        {
            for (var floor = 0; floor < CountFloors; floor++)
                await GenerateFloor(floor, cancellation);
        }
        finally
        {
            Physics.AutoSimulate = true;
        }
    }

    private async Task GenerateFloor(int floorIndex, CancellationToken cancellation)
    {
        var floor = (await Build(_patternFiles[floorIndex]).WaitAsync(cancellation)).Require<PatternController>();
        await floor.Init().WaitAsync(cancellation);
        await PlaceFloor(floor, floorIndex).WaitAsync(cancellation);
        _patterns.Add(floor);
    }

    private async Task<SceneObject> Build(TextAsset file)
    {
        var root = await ChunkEditor.InstantiateChunk(file, platform);
        root.Name = file.Name;
        return root;
    }

    private void UseFloors(List<TextAsset> files)
    {
        if (Data.LevelState.World is WorldInfoAroundTower world)
            files.Add(GetPrefabsListVisitor.LoadRoof(world.RandomRoof));
        _patternFiles = files;
    }

    private async Task<bool> LoadTestChunk(string name)
    {
        var link = ChunkLinks.To(name);
        if (!Asset.Exists(link.Key))
        {
            Log.Error($"not found chunk with name: {name}");
            return false;
        }

        var file = await link.LoadAsync(Scene.Alive);
        if (!IsFloorOfThisMode(file))
        {
            Log.Error($"The test chunk \"{name}\" is no floor for this kind of level; the level's own are built.");
            return false;
        }

        UseFloors([.. Enumerable.Repeat(file, CountFloors)]);
        return true;
    }
}
