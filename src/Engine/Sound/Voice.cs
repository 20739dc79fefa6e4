namespace Vantors.Engine.Sound;

/// <summary>How loud and how fast a voice plays, both as factors.</summary>
internal readonly record struct Tone(float Gain, float Pitch);

/// <summary>One sounding clip on the device's thread.</summary>
internal struct Voice(int id, Waveform waveform, bool loops, Tone tone)
{
    /// <summary>Towards a standstill a sound fades away, or its held sample would press on the speaker.</summary>
    private const float FadeBelowPitch = 0.1f;

    /// <summary>Larger jumps of the gain within one block would click.</summary>
    private const float LargestGainStep = 0.15f;

    private double _position;
    private float _gain = AudibleGain(tone);
    private float _pitch = tone.Pitch;

    public int Id { get; } = id;

    public Tone Target { get; set; } = tone;

    public bool IsStopping { get; set; }

    public readonly bool IsOver => (IsStopping && _gain == 0) || _position >= waveform.Samples.Length;

    /// <summary>Adds the next samples to the block, while gain and pitch glide towards their target.</summary>
    public void MixInto(Span<float> block)
    {
        var samples = waveform.Samples;
        var gain = Mathx.MoveTowards(_gain, IsStopping ? 0 : AudibleGain(Target), LargestGainStep);
        for (var i = 0; i < block.Length && _position < samples.Length; i++)
        {
            var progress = (i + 1f) / block.Length;
            block[i] += Read(samples) * float.Lerp(_gain, gain, progress);
            _position += float.Lerp(_pitch, Target.Pitch, progress);
            if (loops && _position >= samples.Length)
                _position %= samples.Length;
        }

        _gain = gain;
        _pitch = Target.Pitch;
    }

    private static float AudibleGain(Tone tone) => tone.Gain * MathF.Min(1, tone.Pitch / FadeBelowPitch);

    /// <summary>A Catmull-Rom spline through the four nearest samples, which stays clean in deep slow motion.</summary>
    private readonly float Read(ReadOnlySpan<short> samples)
    {
        var index = (int)_position;
        var t = (float)(_position - index);
        var (a, b, c, d) = (At(samples, index - 1), At(samples, index), At(samples, index + 1), At(samples, index + 2));
        return (b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))) / short.MaxValue;
    }

    private readonly float At(ReadOnlySpan<short> samples, int index)
    {
        if ((uint)index < samples.Length)
            return samples[index];

        return loops ? samples[(index + samples.Length) % samples.Length] : 0;
    }
}
