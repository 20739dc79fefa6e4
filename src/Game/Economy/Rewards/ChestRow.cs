namespace Vantors.Game.Economy.Rewards;

/// <summary>The rows of chests that a win can bring. The first chest of each is free. Their numbers are saved.</summary>
public enum ChestRow
{
    /// <summary>Comes with the coins of every few wins.</summary>
    Usual = 1,

    BlueStage = 2,
    GoldenStage = 3,
    BossEvent = 4,
}
