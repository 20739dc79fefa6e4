namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>What of a giant has hit the ground.</summary>
internal enum Tremor
{
    LeftFoot,
    RightFoot,
    LeftHand,
    RightHand,
    Fall,
}
