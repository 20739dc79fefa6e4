namespace Vantors.Engine.Tweens;

/// <summary>Swings an object through a row of offsets that begins and ends at zero.</summary>
internal sealed class WobbleTween(SceneObject target, Vector3[] offsets, float seconds) : Tween(seconds)
{
    private protected override void Show(float share, int addedRounds, bool silent)
    {
        var place = share * (offsets.Length - 1);
        var swing = Math.Min((int)place, offsets.Length - 2);
        var offset = Vector3.Lerp(offsets[swing], offsets[swing + 1], Ease.InOutSine.At(place - swing));
        Run.State<Displacements>().Set(this, target, offset);
    }

    private protected override void Abandon() => Run.State<Displacements>().Set(this, target, Vector3.Zero);
}
