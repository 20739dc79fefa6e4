namespace Vantors.Game.LiveEvents;

/// <summary>How far the boss event of the current period has come. It is saved as a number.</summary>
public enum BossEventState
{
    Disabled = 0,
    InProgress = 1,
    Ready = 2,
    LastChance = 3,
}
