namespace Vantors.Game.LevelContent.Tables;

/// <summary>The schedule of the boss event, in levels, and the chests that its fights pay.</summary>
public sealed class BossEventData
{
    public int StartLevelIndex { get; init; }

    public int Period { get; init; }

    public int CountWins { get; init; }

    public int CountLevelsLastChance { get; init; }

    public IReadOnlyList<BossEventChestGroup> Chests { get; init; } = [];
}

/// <summary>The chests that are offered together.</summary>
public sealed class BossEventChestGroup
{
    public IReadOnlyList<BossEventChest> Group { get; init; } = [];
}

/// <summary>The kind of reward in a chest, and its amount.</summary>
public sealed record BossEventChest(string Type = "", int Value = 0);

/// <summary>The fights of the boss event, one for each period.</summary>
public sealed class BossLevelsEventData
{
    public int Id { get; init; }

    public IReadOnlyList<BossEventLevelData> BossLevelsInfo { get; init; } = [];
}

/// <summary>One fight of the boss event; its level is the name of a chunk.</summary>
public sealed record BossEventLevelData(int Id = 0, string Type = "", string Level = "", string BossId = "", string WorldId = "");
