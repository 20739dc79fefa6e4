namespace Vantors.Game.Config;

/// <summary>One chunk of a level pool with its position in the pool.</summary>
public sealed record IndexedLevelAssets(int Id, TextAssetLink Level)
{
    public override string ToString() => $"[IndexedLevelAssets Id={Id} Level={Level}]";
}

/// <summary>The JSON form of <see cref="IndexedLevelAssets"/>: the level is a bare chunk name.</summary>
public sealed record SerializableLevelAssets(int Id, string Level = "");

/// <summary>A named pool of cover chunks.</summary>
public sealed class CoverLevelsPool
{
    public string Id { get; set; } = "";

    public IndexedLevelAssets[] Levels { get; set; } = [];

    public override string ToString() => $"[CoverLevelsPool Id={Id} Levels=[{string.Join(", ", Levels.AsEnumerable())}]]";
}

/// <summary>The JSON form of <see cref="CoverLevelsPool"/>.</summary>
public sealed class SerializableLevelsPool
{
    public string Id { get; set; } = "";

    public SerializableLevelAssets[] Levels { get; set; } = [];
}
