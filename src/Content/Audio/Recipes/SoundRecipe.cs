using Vantors.Engine.Sound.Synthesis;

namespace Vantors.Content.Audio.Recipes;

/// <summary>How the build makes a sound. Its volume is worked out so that it is heard at <paramref name="Loudness"/> decibels.</summary>
public sealed record SoundRecipe(string Name, float Loudness, Func<Synth, Signal> Make)
{
    /// <summary>How many clips are made, each with other chance, so that a frequent sound does not repeat itself.</summary>
    public int Takes { get; init; } = 1;

    public int CountMax { get; init; } = 4;

    public SoundBus Bus { get; init; } = SoundBus.World;

    public bool IsLooped => Bus is SoundBus.Theme or SoundBus.Helicopter;

    public static IEnumerable<SoundRecipe> All =>
    [
        .. WeaponSounds.All, .. DestructionSounds.All, .. CreatureSounds.All, .. VantorLines.All, .. InterfaceSounds.All,
        .. Themes.All, Rotor.Recipe,
    ];
}
