/*
 * Answers each entry of an object tagged RunningAgent by setting one trigger on the listed
 * animators and playing the sound, if one is named.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Sets off animations and a sound whenever a running hostage enters it.</summary>
public sealed class AnimationTrigger : Behaviour, ITriggerListener
{
    /// <summary>
    /// Animators react by this exact name, so their trigger parameter must change along with it.
    /// </summary>
    public const string TriggerEnter = "TriggerEnter";

    public IReadOnlyList<Animator> Animators { get; init; } = [];

    public string Sound { get; init; } = "";

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.RunningAgent)
            return;

        foreach (var animator in Animators)
            animator.SetTrigger(TriggerEnter);
        if (Sound.Length > 0)
            AudioManager.Play(Sound);
    }
}
