using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>
/// Chooses a level's chunk files, lowest floor first and roof last. Choices are saved, so that a restart builds the same level.
/// </summary>
/// <param name="randomLevelType">The level's type.</param>
/// <param name="randomPatternLevel">The level's number counted after the tutorial levels.</param>
public sealed partial class GetPrefabsListVisitor(LevelType randomLevelType = LevelType.Simple, int randomPatternLevel = 0)
{
    /// <summary>Stands in the name of every chunk with hostages.</summary>
    public const string HostageMark = "_hstg_";

    private const string StreetList = "StreetChunks";

    private static readonly ListNames TowerLists =
        new("Entrances", "MiddlePatternsPrefabs", "HostageChunks", "HeroicTerroristChunks", "ArmoredTerroristChunks");

    private static readonly ListNames CottageLists =
        new("CottagesChunks", "CottagesChunks", "CottagesHostageChunks", "CottagesHeroicChunks", "CottagesArmoredChunks");

    /// <summary>Takes the place of a roof that does not exist.</summary>
    public static TextAsset NoRoof { get; } = new("no_roof", "");

    private static WorldInfoAroundTower ClassicWorld => Data.LevelState.World as WorldInfoAroundTower
        ?? throw new InvalidDataException($"Currunt World info ({Data.LevelState.World} is not WorldInfoAroundTower)");

    private static ListNames Lists => ClassicWorld.GameMode == GameMode.Cottages ? CottageLists : TowerLists;

    /// <summary>Loads a chunk that a level names, or what stands in for one that does not exist.</summary>
    public static TextAsset LoadOrFallBack(TextAssetLink link) => link.Load() ?? StandInFor(link.GetName());

    /// <summary>Any floor of the current mode, for a chunk that is missing or no such floor. That is reported.</summary>
    public static TextAsset StandInFor(string chunkName)
    {
        var standIns = Data.LevelState.Mode switch
        {
            GameMode.BetweenBuildings => StreetList,
            GameMode.Cottages => CottageLists.Middles,
            _ => TowerLists.Middles,
        };
        var fallback = Rand.Pick(LevelConfigWrapper.Instance.LevelsConfig.RandomLevels.GetChunksByName(standIns));
        ChunkLinks.ReportFallback(chunkName, fallback.GetName());
        return Load(fallback);
    }

    public static TextAsset LoadRoof(TextAssetLink link)
    {
        if (link.Load() is { } roof)
            return roof;

        Log.Once(LogLevel.Error, $"The roof \"{link.GetName()}\" does not exist; the level goes without it.");
        return NoRoof;
    }

    public List<TextAsset> Visit(RandomPatternsConfig config)
    {
        var chunks = randomLevelType is LevelType.Boss or LevelType.Hard ? GenerateBossOrHardLevel(config) : GenerateLevel(config);
        return [.. chunks.SkipLast(1).Select(Load), LoadRoof(chunks[^1])];
    }

    public List<TextAsset> Visit(TutorialPatternsConfig config)
    {
        var chunks = config.PatternsSequence.Select(LoadOrFallBack).ToList();
        if (Data.LevelState.World is WorldInfoAroundTower world)
            chunks.Add(LoadRoof(world.RandomRoof));
        return chunks;
    }

    public List<TextAsset> Visit(AnyOfPatternsConfig config) =>
        [.. Enumerable.Repeat(Rand.Pick(config.Prefabs), Math.Max(0, RemoteConfigWrapper.ChunksPerLevel))];

    public List<TextAsset> Visit(BossPatternsConfig config) => [Load(config.RandomLevels[0])];

    /// <summary>While boss levels are off there are no hostage levels, so hostage chunks join ordinary ones every few levels.</summary>
    public bool CanAddPattern(TextAssetLink link)
    {
        if (GlobalSettings.IsIgnoredPattern(link.GetName()))
            return false;
        if (RemoteConfigWrapper.BossLevelsEnabled || !link.GetName().Contains(HostageMark))
            return true;

        var every = RemoteConfigWrapper.AllowHostageChunkEveryLevel;
        return randomPatternLevel <= 0 || (every != 0 && randomPatternLevel % every == 0);
    }

    private static TextAsset Load(TextAssetLink link) => link.Load() ?? throw new AssetException(link.GetPath(), "does not exist");

    private static bool IsIndexOf(List<TextAssetLink> list, int index) => index >= 0 && index < list.Count;

    private static int Draw(List<TextAssetLink> list) => Run.State<Baskets>().CommonBasket.GetRandomIntWithBasket(list);

    /// <summary>One chunk from each list: the replayed choice where there is a valid one, else a fresh draw.</summary>
    private static List<TextAssetLink> Choose(List<List<TextAssetLink>> lists, List<int>? replay)
    {
        var picks = lists.Select((list, floor) => replay?[floor] is { } saved && IsIndexOf(list, saved) ? saved : Draw(list)).ToList();
        if (replay is null)
            Var.RestartRandomSequence = picks;
        return [.. lists.Zip(picks, (list, pick) => list[pick])];
    }

    /// <summary>Fits the saved choices to a level that may since have got another number of floors; -1 asks for a fresh draw.</summary>
    private static List<int> FitToFloors(List<int> saved, int roof) =>
        [.. Enumerable.Range(0, roof + 1).Select(floor => floor == 0 ? saved[0]
            : floor == roof ? saved[^1]
            : floor < saved.Count - 1 ? saved[floor]
            : -1)];

    private static void PlaceHostages(List<TextAssetLink> chunks, List<TextAssetLink> hostages)
    {
        var floors = chunks.Count - 1;
        var isReplay = Var.IsRestarted && Var.RestartHostageFloor >= 0 && Var.RestartHostageFloor < floors
            && IsIndexOf(hostages, Var.RestartHostageIndex);
        if (!isReplay)
        {
            Var.RestartHostageFloor = Rand.Range(0, floors);
            Var.RestartHostageIndex = Draw(hostages);
        }

        chunks[Var.RestartHostageFloor] = hostages[Var.RestartHostageIndex];
    }

    /// <summary>A level is built even if the settings rule out a whole list.</summary>
    private List<TextAssetLink> Accepted(IReadOnlyList<TextAssetLink> links) =>
        links.Any(CanAddPattern) ? [.. links.Where(CanAddPattern)] : [.. links];

    private List<TextAssetLink> GenerateLevel(RandomPatternsConfig config)
    {
        var floors = Math.Max(0, RemoteConfigWrapper.ChunksPerLevel);
        var entrances = Accepted(config.GetChunksByName(Lists.Entrances));
        var (plain, hostages) = (config.GetChunksByName(Lists.Middles), config.GetChunksByName(Lists.Hostages));
        var middles = Accepted(RemoteConfigWrapper.BossLevelsEnabled ? plain : [.. plain, .. hostages]);
        var chunks = Choose(
            floors == 0 ? [entrances] : [entrances, .. Enumerable.Repeat(middles, floors - 1), Accepted(ClassicWorld.Roofs)],
            Var.IsRestarted && Var.RestartRandomSequence is [_, ..] saved ? FitToFloors(saved, floors) : null);
        if (randomLevelType == LevelType.Hostage)
            PlaceHostages(chunks, Accepted(hostages));
        return chunks;
    }

    private List<TextAssetLink> GenerateBossOrHardLevel(RandomPatternsConfig config)
    {
        string[] floors = [randomLevelType == LevelType.Boss ? Lists.Heroic : Lists.Armored, Lists.Armored, Lists.Middles];
        List<List<TextAssetLink>> lists = [.. floors.Select(config.GetChunksByName).Append(ClassicWorld.Roofs).Select(Accepted)];
        return Choose(lists, Var.IsRestarted && Var.RestartRandomSequence.Count == lists.Count ? Var.RestartRandomSequence : null);
    }

    private sealed record ListNames(string Entrances, string Middles, string Hostages, string Heroic, string Armored);

    private sealed class Baskets
    {
        private readonly Dictionary<string, ChunkBasket> _coverPoolBaskets = [];

        public ChunkBasket CommonBasket { get; } = new();

        public ChunkBasket OfCoverPool(string id) =>
            _coverPoolBaskets.GetValueOrDefault(id) ?? (_coverPoolBaskets[id] = new ChunkBasket());
    }
}
