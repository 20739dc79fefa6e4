namespace Vantors.Game.Characters;

/// <summary>What hurt a character.</summary>
public enum DamageCause
{
    Shot = 1,
    Explosion = 2,
    Fall = 3,
    Eaten = 4,
    Squashed = 5,
    Sweep = 6,
    Trap = 7,
    Shield = 8,
    Loader = 9,
    Wreckage = 10,
    Bridge = 11,
    Other = 1000,
    Cheat = 1001,
}
