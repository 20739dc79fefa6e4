namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>The ways to throw debris. The number is the "AbilityID" of the pick; the next one is that of the throw.</summary>
public enum AttackType
{
    OneHand = 4,
    TwoHands = 6,
    OneHandTwice = 8,
}

/// <summary>The moments of an attack that its clips tell of.</summary>
public enum AttackTriggerType
{
    PickDebris = 1,
    SlowTime = 2,
    ThrowDebris = 3,
    ContinueMovement = 4,
}
