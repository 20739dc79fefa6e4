using Vantors.Engine.Sound;

namespace Vantors.Game.Presentation.Audio;

/// <summary>A named sound: its clips and how they are played. Every play of the name shares its count and its shuffle bag.</summary>
public sealed class SoundEffect
{
    private readonly List<AudioClip> _availableClips = [];
    private int _count;

    public float Volume { get; init; } = 1;

    public required AudioClip[] Clips { get; init; }

    public MixerGroup? Mixer { get; init; }

    public bool IsMusic { get; init; }

    public bool IsLooped { get; init; }

    /// <summary>How many plays may sound at once; 0 for any number.</summary>
    public int CountMax { get; init; }

    public static string KeyOf(string name) => $"SoundEffects/{name}.asset";

    public bool IsCanPlay() => Clips.Length > 0 && (CountMax == 0 || _count < CountMax);

    public void Play(AudioSource source) => Play(source, GetAudioClip());

    public void Play(AudioSource source, AudioClip clip)
    {
        _count++;
        source.Clip = clip;
        source.Volume = Volume;
        source.Group = Mixer;
        source.Loop = IsLooped;
        source.Play();
    }

    /// <summary>Draws from the shuffle bag: every clip plays once before any plays again.</summary>
    public AudioClip GetAudioClip()
    {
        if (_availableClips.Count == 0)
            _availableClips.AddRange(Clips);

        // Not the run's generator: how many sounds are heard must not change how the game goes.
        var index = Random.Shared.Next(_availableClips.Count);
        var clip = _availableClips[index];
        _availableClips.RemoveAt(index);
        return clip;
    }

    public AudioClip GetAudioClip(int index) => Clips[Math.Clamp(index, 0, Clips.Length - 1)];

    public void FreeOne() => _count--;
}
