namespace Vantors.Engine.Tweens;

/// <summary>Reads a starting value once and hands it on with the eased progress at every step.</summary>
internal sealed class ValueTween<T>(Func<T> read, Action<T, float> apply, float seconds) : Tween(seconds) where T : struct
{
    private T _start;

    private protected override void Begin() => _start = read();

    private protected override void Show(float share, int addedRounds, bool silent) => apply(_start, addedRounds + Eased(share));
}
