using Vantors.Engine.Tweens;
using Vantors.Game.Characters;

namespace Vantors.Game.ChunkElements.Killing;

/// <summary>Runs callbacks at the first kill of a killing prop, and some game time after it.</summary>
public sealed class RigidbodyKillHandler : Behaviour
{
    public required KillingObject KillingRigidbody { get; init; }

    public float Delay { get; init; }

    public Action? OnKillImmediately { get; set; }

    public Action? OnKillDelayed { get; set; }

    protected override void OnCreate() => KillingRigidbody.CharacterKilled += OnFirstKill;

    protected override void OnDestroy() => KillingRigidbody.CharacterKilled -= OnFirstKill;

    private void OnFirstKill(Killable _)
    {
        KillingRigidbody.CharacterKilled -= OnFirstKill;
        OnKillImmediately?.Invoke();
        Tween.DelayedCall(Delay, () => OnKillDelayed?.Invoke()).BindTo(this);
    }
}
