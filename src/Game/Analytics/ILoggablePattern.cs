namespace Vantors.Game.Analytics;

/// <summary>A chunk as analytics sees it.</summary>
public interface ILoggablePattern
{
    string GetName();

    int GetExplosivesCount();

    int GetEnemiesCount();

    /// <summary>True until play has reached the chunk.</summary>
    bool IsInactive();
}
