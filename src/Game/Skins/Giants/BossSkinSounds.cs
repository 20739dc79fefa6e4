using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Skins.Giants;

/// <summary>The occasions on which a giant is heard.</summary>
public enum BossSkinEffectSoundType
{
    Idle,
    Roar,
    Step,
    DamageRoar,
    DieFall,
    Greeting,
    BossVictory,
    LaughingLong,
    LaughingShort,
    Kill,
    Appear,
}

/// <summary>What a giant sounds like on one occasion, and which sounds that cuts short.</summary>
public sealed record BossSkinSound(BossSkinEffectSoundType Type, string SoundName, params string[] DisableSoundsOnPlay);

/// <summary>A giant's voice. Several sounds for one occasion take turns.</summary>
public sealed class BossSkinSounds(params BossSkinSound[] sounds) : Behaviour
{
    private readonly List<BossSkinSound> _sounds = [.. sounds];

    public BossSkinSound? GetSoundNameByType(BossSkinEffectSoundType type) => _sounds.Find(sound => sound.Type == type);

    public void PlayBossSound(BossSkinEffectSoundType soundType)
    {
        if (GetSoundNameByType(soundType) is not { } sound)
            return;

        PutLast(sound.SoundName);
        AudioManager.Play(sound.SoundName);
        foreach (var name in sound.DisableSoundsOnPlay)
            AudioManager.Stop(name);
    }

    private void PutLast(string soundName)
    {
        var played = _sounds.FindAll(sound => sound.SoundName == soundName);
        _sounds.RemoveAll(played.Contains);
        _sounds.AddRange(played);
    }
}
