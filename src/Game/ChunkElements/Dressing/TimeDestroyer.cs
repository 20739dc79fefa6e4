using Vantors.Engine.Tweens;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Clears its object away after a while, on weak machines only.</summary>
public sealed class TimeDestroyer : Behaviour
{
    private bool _isActive = true;
    private Tween? _delay;

    /// <summary>Without this it never destroys anything.</summary>
    public bool OnlyOnPerformanceTurnOff { get; init; }

    public float DestroyInterval { get; init; } = 1;

    /// <summary>Up to this many seconds are added by chance.</summary>
    public float RandomInterval { get; init; }

    /// <summary>Spares the object for good.</summary>
    public void Deactivate()
    {
        _isActive = false;
        _delay?.Kill();
    }

    protected override void OnEnable()
    {
        if (_isActive && OnlyOnPerformanceTurnOff && GlobalSettings.PerformanceTurnOff)
            _delay = Tween.DelayedCall(DestroyInterval + Rand.Range(0, RandomInterval), Object.Destroy);
    }

    protected override void OnDisable() => Deactivate();
}
