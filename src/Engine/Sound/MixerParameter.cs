namespace Vantors.Engine.Sound;

/// <summary>A number of the mixer that stands still or glides to a target in real time.</summary>
internal sealed class MixerParameter(float initial)
{
    private float _from;
    private float _to = initial;
    private float _start;
    private float _seconds;

    public float Value
    {
        get
        {
            var left = _seconds > 0 ? 1 - Mathx.Clamp01((Time.UnscaledNow - _start) / _seconds) : 0;
            return _to + (_from - _to) * left * left;
        }
    }

    public void MoveTo(float target, float seconds)
    {
        _from = Value;
        _to = target;
        _start = Time.UnscaledNow;
        _seconds = seconds;
    }
}
