using Vantors.Engine.Sound;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio;

/// <summary>The game's mixer, its groups, and the reading of its clips.</summary>
public static class MasterMixer
{
    private const string Key = "Audio/MasterMixer";

    /// <summary>Most blasts go off in deep slow motion. Slowed as much as the game, half of their power would lie below hearing.</summary>
    private const float SlowMotionResponse = 0.5f;

    public static string KeyOf(SoundBus bus) => $"{Key}/{bus}";

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddDecoder(".wav", (file, _) => Waveform.FromWav(file.Bytes));
        catalog.Add(Key, Create);
        foreach (var bus in Enum.GetValues<SoundBus>())
            catalog.Add(KeyOf(bus), () => Asset.Require<AudioMixer>(Key).Group(bus.ToString()));
    }

    private static AudioMixer Create()
    {
        var mixer = new AudioMixer();
        var music = mixer.AddGroup("Music", volume: "MusicVolume");
        mixer.AddGroup(nameof(SoundBus.Theme), music, volume: "MainThemeVolume");

        var sounds = mixer.AddGroup("Sounds", volume: "SoundVolume");
        mixer.AddGroup(nameof(SoundBus.World), sounds, pitch: AudioManager.Slowmopitch).PitchResponse = SlowMotionResponse;
        mixer.AddGroup(nameof(SoundBus.Interface), sounds);
        mixer.AddGroup(
            nameof(SoundBus.Helicopter), sounds,
            HelicopterSoundController.HelicopterVolumeTag, HelicopterSoundController.HelicopterPitchTag);
        return mixer;
    }
}
