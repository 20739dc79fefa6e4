using Vantors.Engine.Sound;

namespace Vantors.Game.Presentation.Audio;

/// <summary>The mixer, the names of its parameters, and the levels of music and helicopter in decibels.</summary>
public sealed class AudioConfig
{
    public const string Key = "Configs/AudioConfig.asset";

    public AudioMixer MasterMixer { get; init; } = new();

    /// <summary>The group of all that sounds in a level itself, and not in its screens.</summary>
    public MixerGroup? WorldGroup { get; init; }

    public string MusicVolumeTag { get; init; } = "";

    public string MainThemeTag { get; init; } = "";

    public string SoundVolumeTag { get; init; } = "";

    public float MuteValue { get; init; }

    public float HelicopterSoundMenu { get; init; }

    public float HelicopterSoundGame { get; init; }

    public float HelicopterSoundFly { get; init; }

    public float HelicopterSoundChangeTime { get; init; } = 0.3f;

    public AnimationCurve TimescaleToHelicopterPitch { get; init; } = AnimationCurve.Constant(1);

    public float MusicSoundDefault { get; init; }

    public float MusicSoundQuiet { get; init; }

    public float MusicSoundChangeTime { get; init; } = 0.3f;
}
