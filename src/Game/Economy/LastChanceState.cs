namespace Vantors.Game.Economy;

/// <summary>How far a timed offer has come towards its last showing.</summary>
public enum LastChanceState
{
    TimeNotExceeded = 1,
    Showed = 2,
    Refused = 3,
    TimeExceeded = 4,
}
