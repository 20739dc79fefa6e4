namespace Vantors.Engine.Tweens;

/// <summary>Lets time pass and changes nothing.</summary>
internal sealed class Interval(float seconds) : Tween(seconds)
{
    private protected override void Show(float share, int addedRounds, bool silent) { }
}
