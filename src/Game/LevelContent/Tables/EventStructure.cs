namespace Vantors.Game.LevelContent.Tables;

/// <summary>The waves of one live event. Waves and levels count from 1; a number out of range takes the nearest one.</summary>
public sealed class EventStructure(IReadOnlyList<IReadOnlyList<EventLevel>> waves)
{
    public IReadOnlyList<string> GetLevelChunksType(int wave, int level) => LevelAt(wave, level).ChunksType;

    public float GetLevelDifficulty(int wave, int level) => LevelAt(wave, level).Difficulty;

    public bool IsLastLevelOnWave(int wave, int level) => level == GetWaveLength(wave);

    public int GetCountWaves() => waves.Count;

    public int GetWaveLength(int wave) => Nearest(waves, wave).Count;

    /// <summary>The level's number counted through all waves.</summary>
    public int GetTotalLevelIndex(int wave, int level) => level + Enumerable.Range(1, Math.Max(0, wave - 1)).Sum(GetWaveLength);

    private static T Nearest<T>(IReadOnlyList<T> items, int number) => items[Math.Clamp(number, 1, items.Count) - 1];

    private EventLevel LevelAt(int wave, int level) => Nearest(Nearest(waves, wave), level);
}
