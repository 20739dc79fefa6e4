namespace Vantors.Content.Audio;

/// <summary>The groups of the mixer that sounds play in.</summary>
public enum SoundBus
{
    /// <summary>Slows with the game and stands in a pause.</summary>
    World,

    /// <summary>Keeps its pitch, so that it is heard in a pause.</summary>
    Interface,
    Helicopter,
    Theme,
}
