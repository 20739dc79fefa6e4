using Vantors.Engine.Tweens;

namespace Vantors.Game.ChunkElements.Relays;

/// <summary>Runs a callback some game time after it is asked to.</summary>
public sealed class DelayHandler : Behaviour
{
    public Action? OnDelay { get; set; }

    public void Delay(float delay) => Tween.DelayedCall(delay, () => OnDelay?.Invoke()).BindTo(this);
}
