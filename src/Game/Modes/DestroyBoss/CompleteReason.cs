namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>How a destroy-boss level was won.</summary>
public enum CompleteReason
{
    BossDeath = 1,
    FinishReached = 2,
}
