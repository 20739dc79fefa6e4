namespace Vantors.Engine.Sound.Synthesis;

/// <summary>A sound in the making. Signals are layered with + and weighted with *; every operation gives a new one.</summary>
public sealed class Signal(float[] samples)
{
    public const int Rate = Waveform.SampleRate;

    /// <summary>After this many decay times a sound has fallen by 60 dB.</summary>
    public const int DecayTimesHeard = 7;

    private const int SamplesPerTuning = 16;

    public ReadOnlySpan<float> Samples => samples;

    public int Length => samples.Length;

    public double Seconds => (double)Length / Rate;

    public double Rms => Math.Sqrt(samples.Sum(sample => (double)sample * sample) / Length);

    public static int LengthOf(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>Samples a function of the time in seconds.</summary>
    public static Signal From(double seconds, Func<double, double> wave) =>
        new Signal(new float[LengthOf(seconds)]).Map((_, time) => wave(time));

    /// <summary>Lays sounds over each other, each starting at its own time.</summary>
    public static Signal Arrange(IEnumerable<(double Start, double Gain, Signal Sound)> parts)
    {
        var all = parts.ToList();
        var sum = new float[all.Max(part => LengthOf(part.Start) + part.Sound.Length)];
        foreach (var (start, gain, sound) in all)
        {
            var target = sum.AsSpan(LengthOf(start), sound.Length);
            var source = sound.Samples;
            for (var i = 0; i < source.Length; i++)
                target[i] += source[i] * (float)gain;
        }

        return new Signal(sum);
    }

    public static Signal Sum(IEnumerable<Signal> layers) => Arrange(layers.Select(layer => (0.0, 1.0, layer)));

    public static Signal operator +(Signal a, Signal b) => Sum([a, b]);

    public static Signal operator *(double gain, Signal signal) => Arrange([(0, gain, signal)]);

    /// <summary>Changes every sample, given its value and its time in seconds.</summary>
    public Signal Map(Func<double, double, double> change)
    {
        var result = new float[Length];
        for (var i = 0; i < result.Length; i++)
            result[i] = (float)change(samples[i], (double)i / Rate);
        return new Signal(result);
    }

    public Signal After(double seconds) => Arrange([(seconds, 1, this)]);

    /// <summary>Appends silence, in which a filter or an echo can ring out.</summary>
    public Signal Padded(double seconds) => new([.. samples, .. new float[LengthOf(seconds)]]);

    public Signal Normalized() => 1 / Limiter.PeakOf(samples) * this;

    /// <summary>A straight attack and then an exponential decay, at a peak of 1.</summary>
    public Signal Struck(double decay, double attack) =>
        Map((sample, time) => sample * Math.Min(1, time / attack) * Math.Exp(-time / decay)).Normalized();

    /// <summary>A straight attack, a held middle and a fade over the last 40 %, at a peak of 1.</summary>
    public Signal Held(double attack) =>
        Map((sample, time) => sample * Math.Min(Math.Min(1, time / attack), (1 - time / Seconds) / 0.4)).Normalized();

    public Signal Tremolo(double frequency, double depth) =>
        Map((sample, time) => sample * (1 + depth * Math.Cos(Math.Tau * frequency * time)));

    /// <summary>Rounds the peaks off, which makes a sound denser and rougher.</summary>
    public Signal Saturated(double drive) => Normalized().Map((sample, _) => Math.Tanh(drive * sample) / Math.Tanh(drive));

    public Signal Filtered(Pass pass, Sweep frequency, double resonance = 0.7) => Filtered(pass, frequency.At, resonance);

    public Signal Filtered(Pass pass, Func<double, double> frequencyAt, double resonance)
    {
        var filter = new Filter(pass, resonance);
        var result = new float[Length];
        for (var i = 0; i < result.Length; i++)
        {
            if (i % SamplesPerTuning == 0)
                filter.Tune(frequencyAt((double)i / Rate));
            result[i] = filter.Next(samples[i]);
        }

        return new Signal(result);
    }

    /// <summary>Adds a reverberation that falls by 60 dB in the given seconds.</summary>
    public Signal InRoom(double seconds, double wetness) => this + wetness * Room.Reverberate(this, seconds);

    /// <summary>Makes a seamless loop by adding all that rings on past its end to its start.</summary>
    public Signal Looped(double seconds)
    {
        var loop = new float[LengthOf(seconds)];
        for (var i = 0; i < Length; i++)
            loop[i % loop.Length] += samples[i];
        return new Signal(loop);
    }
}
