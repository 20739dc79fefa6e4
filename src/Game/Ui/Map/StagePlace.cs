using static Vantors.Game.Config.RemoteConfigWrapper;

namespace Vantors.Game.Ui.Map;

/// <summary>Where a level lies in the main progression. Stages count from 1, and the levels on a stage from 0.</summary>
public readonly record struct StagePlace(int StageNumber, int LevelOnStageIndex)
{
    /// <summary>The first stage has no district.</summary>
    public const int FirstStageOnMap = 2;

    /// <summary>The number of districts before this stage's, on all maps together.</summary>
    public int StageIndex => StageNumber - FirstStageOnMap;

    public bool IsOnMap => StageIndex >= 0;

    public bool IsBossLevel => LevelOnStageIndex + 1 == LevelsOnStage;

    public static StagePlace Of(int level) => new((level - 1) / LevelsOnStage + 1, (level - 1) % LevelsOnStage);

    /// <summary>A player who has not reached the map yet stands at its beginning.</summary>
    public static StagePlace OnMapAt(int level) => Of(Math.Max(level, FirstLevelOf(0)));

    public static int FirstLevelOf(int stageIndex) => (stageIndex + FirstStageOnMap - 1) * LevelsOnStage + 1;

    public static int BossLevelOf(int stageIndex) => FirstLevelOf(stageIndex + 1) - 1;
}
