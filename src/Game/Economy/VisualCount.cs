using Vantors.Engine.Tweens;
using Vantors.Game.Services;

namespace Vantors.Game.Economy;

/// <summary>The gears labels should show the visual count, which has moved by this much.</summary>
public sealed record ShouldUpdateGearsLabelEvent(int Delta) : GameEvent;

/// <summary>The shield labels should show the visual count, which has moved by this much.</summary>
public sealed record ShouldUpdateShieldLabelEvent(int Delta) : GameEvent;

/// <summary>The energy labels should show the visual count.</summary>
public sealed record ShouldUpdateEnergyLabelEvent : GameEvent;

/// <summary>The number that a wallet's labels show. It lags behind the real count while a reward flies towards them.</summary>
internal abstract class VisualCount
{
    private int? _lagging;

    public int Value
    {
        get => _lagging ?? Real;
        set
        {
            var delta = value - Value;
            _lagging = value;
            Announce(delta);
        }
    }

    protected abstract int Real { get; }

    /// <summary>Saves a new real count, which the labels get to see unless the change is silent.</summary>
    public void Change(Action save, bool silent)
    {
        _lagging = Value;
        save();
        if (!silent)
            Reset();
    }

    public void Reset() => Value = Real;

    public void Roll(int from, int to, float seconds)
    {
        Tween.Value(from, to, seconds, count => Value = (int)MathF.Ceiling(count)).OnComplete(Reset);

        // The end of the scene kills the tween, and the labels of the next scene start from the real count.
        Scene.Alive.Register(() => _lagging = null);
    }

    protected abstract void Announce(int delta);
}
