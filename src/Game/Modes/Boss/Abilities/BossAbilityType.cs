namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>What a giant can do. Its animator knows an ability by this number.</summary>
public enum BossAbilityType
{
    Unknown = 0,
    Idle = 1,
    Roar = 2,
    Rotate = 3,
    AttackOneHand = 4,
    AttackOneHandDone = 5,
    AttackTwoHands = 6,
    AttackTwoHandsDone = 7,
    AttackOneHandTwice = 8,
    AttackOneHandTwiceDone = 9,
    MinionSpawn = 10,
    IdleShort = 11,
    IdleLook = 12,
    LookForward = 13,
    Accelerate = 14,
}

/// <summary>The animator's numbers of the pauses, which are not those of the same names in <see cref="BossAbilityType"/>.</summary>
public enum BossAbilityIdleType
{
    Idle = 1,
    IdleShort = 10,
    IdleLook = 11,
}
