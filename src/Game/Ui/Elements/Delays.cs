using Vantors.Engine.Tweens;

namespace Vantors.Game.Ui.Elements;

/// <summary>Screens keep to real time, as the game's may be slowed or stand still beneath them.</summary>
public static class Delays
{
    /// <summary>Takes a step after some seconds of real time, unless its owner has ended by then.</summary>
    public static Tween After(this Behaviour owner, float seconds, Action step) =>
        Tween.DelayedCall(seconds, step, Clock.Unscaled).BindTo(owner);
}
