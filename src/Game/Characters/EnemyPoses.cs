namespace Vantors.Game.Characters;

/// <summary>How an enemy waits. Chunk files store the numbers.</summary>
public enum EnemyIdleState
{
    Stay = 1,
    Stay2,
    Sit,
    SitOn,
    StayAutomate,
    StayMiniGun,
    SitLow,
    AimHostage,
    Thinking,
    DoubleHanded,
    Sniper,
    Shotgun,
}

/// <summary>How an enemy aims and shoots. Chunk files store the numbers.</summary>
public enum EnemyAimShootState
{
    Stay,
    StayHandUp,
    SitHandUp,
    StayAutomate,
    StayMiniGun,
    SittingAim,
    DoubleHanded,
    Sniper,
    Shotgun,
}
