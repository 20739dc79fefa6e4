namespace Vantors.Engine.Tweens;

/// <summary>Takes a number between two values that are known beforehand. It is the commonest tween, so it does without closures.</summary>
internal sealed class RampTween(float from, float to, Action<float> apply, float seconds) : Tween(seconds)
{
    private protected override void Show(float share, int addedRounds, bool silent) =>
        apply(float.Lerp(from, to, addedRounds + Eased(share)));
}
