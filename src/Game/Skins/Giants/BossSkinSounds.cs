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

/// <summary>A giant's voice.</summary>
public sealed class BossSkinSounds(params BossSkinSound[] sounds) : Behaviour
{
    public BossSkinSound? GetSoundNameByType(BossSkinEffectSoundType type) => Array.Find(sounds, sound => sound.Type == type);

    public void PlayBossSound(BossSkinEffectSoundType soundType)
    {
        if (GetSoundNameByType(soundType) is not { } sound)
            return;

        AudioManager.Play(sound.SoundName);
        foreach (var name in sound.DisableSoundsOnPlay)
            AudioManager.Stop(name);
    }
}
