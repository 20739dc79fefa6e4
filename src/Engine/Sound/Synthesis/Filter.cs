/*
 * Filters sample by sample; Tune must come before the first Next, which carries two states on to
 * the following call.
 */
namespace Vantors.Engine.Sound.Synthesis;

/// <summary>Which frequencies a filter lets through.</summary>
public enum Pass
{
    Low,
    Band,
    High,
}

/// <summary>A two-pole state-variable filter, which stays stable while its frequency moves.</summary>
internal struct Filter(Pass pass, double resonance)
{
    private readonly double _damping = 1 / resonance;
    private double _warped;
    private double _band;
    private double _low;

    /// <summary>
    /// The cap, 21600 Hz at 48 kHz, keeps the tangent away from its pole.
    /// </summary>
    public void Tune(double frequency) => _warped = Math.Tan(Math.PI * Math.Min(frequency / Waveform.SampleRate, 0.45));

    public float Next(float input)
    {
        // Solves the feedback for this very sample, with no delay in the loop.
        var high = (input - (_damping + _warped) * _band - _low) / (1 + _warped * (_damping + _warped));
        var band = _warped * high + _band;
        var low = _warped * band + _low;
        _band = band + _warped * high;
        _low = low + _warped * band;
        // Times the damping, the band peaks at a gain of 1 at any resonance.
        return (float)(pass == Pass.Low ? low : pass == Pass.Band ? band * _damping : high);
    }
}
