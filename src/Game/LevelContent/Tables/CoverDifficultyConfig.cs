using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>The difficulty scale of cover levels, and the tuning that follows from the player's place on it.</summary>
public static class CoverDifficultyConfig
{
    public static int StartFromLevel => Values.StartFromLevel;
    public static int MinDifficulty => Values.MinDifficulty;
    public static int MaxDifficulty => Values.MaxDifficulty;
    public static int WinStep => Values.WinDifficultyStep;
    public static int LoseStep => Values.LoseDifficultyStep;
    public static float MaxEnemySpeed => Values.MaxEnemySpeed;
    public static float MaxStrongEnemySpeed => Values.MaxStrongEnemySpeed;
    public static int StrongEnemiesStartLevel => Values.StrongEnemiesStartLevel;
    public static int StrongEnemiesStartDifficulty => Values.StrongEnemiesStartDifficulty;
    public static float AcceleratedEnemiesUpdatePeriod => Values.AcceleratedEnemiesUpdatePeriod;

    public static float StrongEnemiesPercent => Between(Values.StrongEnemiesPercentMin, Values.StrongEnemiesPercentMax);
    public static float AccelerateHostageDistance => Between(Values.AccelerateHostageDistanceMin, Values.AccelerateHostageDistanceMax);
    public static float AcceleratedReachTime => Between(Values.AcceleratedReachTimeMin, Values.AcceleratedReachTimeMax);
    public static float AcceleratedReachTimeStrong => Between(Values.AcceleratedReachTimeStrongMin, Values.AcceleratedReachTimeStrongMax);
    public static int AcceleratedEnemiesCount => (int)Between(Values.AcceleratedEnemiesCountMin, Values.AcceleratedEnemiesCountMax);

    public static int AcceleratedStrongEnemiesCount =>
        (int)Between(Values.AcceleratedStrongEnemiesCountMin, Values.AcceleratedStrongEnemiesCountMax);

    /// <summary>From which spawn on a strong enemy may appear.</summary>
    public static int StrongEnemySpawnFrom => Values.StrongEnemiesSpawnOrder.FirstOrDefault(band =>
        band.MinDifficulty <= CoverDifficultyData.CurrentDifficulty && CoverDifficultyData.CurrentDifficulty <= band.MaxDifficulty)
        ?.SpawnOrder ?? 0;

    private static CoverDifficultyJsonData Values => Run.State<Parsed>().Values;

    private static CoverDifficultyJsonData ParseDifficultyJson() =>
        RemoteTable.ReadRecord<CoverDifficultyJsonData>(nameof(CoverDifficultyConfig), RemoteConfigWrapper.CoverDifficultyConfig)
        ?? DataFile.Read<CoverDifficultyJsonData>(RemoteConfigWrapper.BuiltInText(nameof(OrvaneGameConfig.cover_difficulty_config)));

    private static float Between(float easiest, float hardest) => Mathx.Lerp(easiest, hardest, CoverDifficultyData.DifficultyPercent);

    private sealed record StrongEnemySpawnOrder(int MinDifficulty = 0, int MaxDifficulty = 1000, int SpawnOrder = 0);

    private sealed class CoverDifficultyJsonData
    {
        public int StartFromLevel { get; init; }
        public int MinDifficulty { get; init; }
        public int MaxDifficulty { get; init; }
        public int WinDifficultyStep { get; init; }
        public int LoseDifficultyStep { get; init; }
        public float MaxEnemySpeed { get; init; }
        public float MaxStrongEnemySpeed { get; init; }
        public int StrongEnemiesStartLevel { get; init; }
        public int StrongEnemiesStartDifficulty { get; init; }
        public float StrongEnemiesPercentMin { get; init; }
        public float StrongEnemiesPercentMax { get; init; }
        public IReadOnlyList<StrongEnemySpawnOrder> StrongEnemiesSpawnOrder { get; init; } = [];
        public float AcceleratedEnemiesUpdatePeriod { get; init; }
        public int AcceleratedEnemiesCountMin { get; init; }
        public int AcceleratedEnemiesCountMax { get; init; }
        public int AcceleratedStrongEnemiesCountMin { get; init; }
        public int AcceleratedStrongEnemiesCountMax { get; init; }
        public float AccelerateHostageDistanceMin { get; init; }
        public float AccelerateHostageDistanceMax { get; init; }
        public float AcceleratedReachTimeMin { get; init; }
        public float AcceleratedReachTimeMax { get; init; }
        public float AcceleratedReachTimeStrongMin { get; init; }
        public float AcceleratedReachTimeStrongMax { get; init; }
    }

    private sealed class Parsed
    {
        public CoverDifficultyJsonData Values { get; } = ParseDifficultyJson();
    }
}
