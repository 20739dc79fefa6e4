using Vantors.Game.Config;
using Vantors.Game.Config.Customization;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>How often players lose, by level, gun type and enemy speed. The adaptive difficulty steers by it.</summary>
public static class DifficultyConfig
{
    private const float PercentWithoutData = 0.5f;

    private static Tables Current => Run.State<Tables>();

    /// <summary>The share of attempts that are lost, at most 1.</summary>
    public static float GetLoseRate(int level, GunType gunType, float currentSpeed) =>
        ToRate(Current.StructuredDifficultyPoints.ContainsKey(level)
            ? GetPredefinedLevelLoseRate(level, gunType, currentSpeed)
            : GetRandomLevelLoseRate(gunType, currentSpeed));

    public static float GetEventLoseRate(GunType gunType, float currentSpeed) => ToRate(GetRandomLevelLoseRate(gunType, currentSpeed));

    /// <summary>In percent.</summary>
    public static float GetPredefinedLevelLoseRate(int level, GunType gunType, float currentSpeed) =>
        Current.StructuredDifficultyPoints.TryGetValue(level, out var points)
            ? LookUp(points, gunType, currentSpeed)
            : PercentWithoutData;

    /// <summary>In percent.</summary>
    public static float GetRandomLevelLoseRate(GunType gunType, float currentSpeed) =>
        LookUp(Current.RandomLevelsDifficultyPoints, gunType, currentSpeed);

    public static GunType GetGunTypeFromString(string? text) =>
        Enum.GetValues<GunType>().FirstOrDefault(type => $"{type}".Equals(text, StringComparison.OrdinalIgnoreCase), GunType.Pistol);

    private static float ToRate(float percent) => Math.Min(1, percent / 100);

    /// <summary>The point at or just above the speed, else the highest one. The pistol's points stand in for the gun's own.</summary>
    private static float LookUp(ILookup<GunType, DifficultyData> points, GunType gunType, float speed)
    {
        bool Reaches(DifficultyData point) => point.SpeedBin >= speed || Mathx.Approximately(point.SpeedBin, speed);

        var (own, pistol) = (points[gunType], points[GunType.Pistol]);
        var found = own.FirstOrDefault(Reaches) ?? pistol.FirstOrDefault(Reaches) ?? own.LastOrDefault() ?? pistol.LastOrDefault();
        return found?.LR ?? PercentWithoutData;
    }

    /// <summary>LR is the lose rate in percent, measured at the enemy speed of the bin. The events are those it was measured in.</summary>
    private sealed record DifficultyData(int Level = 0, string? GunType = null, float SpeedBin = 0, float LR = 0, int Events = 0);

    private sealed class Tables
    {
        public Dictionary<int, ILookup<GunType, DifficultyData>> StructuredDifficultyPoints { get; } =
            Read(RemoteConfigWrapper.PredefinedLevelsLoseRates).GroupBy(point => point.Level).ToDictionary(level => level.Key, ByGun);

        public ILookup<GunType, DifficultyData> RandomLevelsDifficultyPoints { get; } =
            ByGun(Read(RemoteConfigWrapper.RandomLevelsLoseRates));

        private static IReadOnlyList<DifficultyData> Read(string json) =>
            RemoteTable.ReadRows<DifficultyData>(nameof(DifficultyConfig), json);

        private static ILookup<GunType, DifficultyData> ByGun(IEnumerable<DifficultyData> points) =>
            points.OrderBy(point => point.SpeedBin).ToLookup(point => GetGunTypeFromString(point.GunType));
    }
}
