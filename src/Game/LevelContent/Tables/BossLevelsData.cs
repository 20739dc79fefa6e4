namespace Vantors.Game.LevelContent.Tables;

/// <summary>The main level list. After its end it starts again behind the tutorial entries.</summary>
public sealed class BossLevelsData
{
    public int TutorialsCount { get; init; }

    public IReadOnlyList<BossLevelData> LevelsInfo { get; init; } = [];
}

/// <summary>One level of the main list. Its chunks are in the order of play, so a tower's top floor comes first.</summary>
public sealed class BossLevelData
{
    public string Type { get; init; } = "";

    public string BossId { get; init; } = "";

    public string WorldId { get; init; } = "";

    public IReadOnlyList<string> Chunks { get; init; } = [];

    public string BonusLevel { get; init; } = "";

    public override string ToString() => $"[BossLevelData type={Type} boss_id={BossId} world_id={WorldId} bonuslevel={BonusLevel} " +
        $"chunks=[{(Chunks.Count > 0 ? string.Join(',', Chunks) : "NULL")}]]";
}
