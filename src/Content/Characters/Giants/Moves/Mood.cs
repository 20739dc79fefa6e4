namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>What a chasing giant shows beyond its pose, so that it reads from the helicopter.</summary>
internal enum Mood
{
    Fuming,
    AboutToStrike,
    Dizzy,
}
