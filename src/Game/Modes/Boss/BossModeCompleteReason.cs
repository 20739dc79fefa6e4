/*
 * Unknown is zero, so a reason that nobody has set reads as Unknown.
 */
namespace Vantors.Game.Modes.Boss;

/// <summary>What ended a boss level.</summary>
public enum BossModeCompleteReason
{
    Unknown = 0,
    LevelTimeOut = 1,
    DamageTimeOut = 2,
    DestroyHelicopter = 3,
    KillBoss = 4,
    Frog = 5,
    Drone = 6,
    Car = 7,
    BossFinishedPath = 8,
}
