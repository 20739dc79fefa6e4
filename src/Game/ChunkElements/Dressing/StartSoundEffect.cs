using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Plays a sound the first time that its object shows.</summary>
public sealed class StartSoundEffect : Behaviour
{
    public required string SoundEffect { get; init; }

    protected override void OnEnable()
    {
        AudioManager.Play(SoundEffect);
        Destroy();
    }
}
