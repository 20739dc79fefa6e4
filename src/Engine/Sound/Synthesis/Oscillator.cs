namespace Vantors.Engine.Sound.Synthesis;

/// <summary>Steady waves whose frequency may move.</summary>
public static class Oscillator
{
    public static double FrequencyOf(int midiNote) => 440 * Math.Pow(2, (midiNote - 69) / 12.0);

    public static Signal Sine(Sweep frequency, double seconds) => Cycle(frequency.At, seconds, (phase, _, _) => Math.Sin(Math.Tau * phase));

    /// <summary>A sine bent by a second one at a ratio of its frequency; the deeper the bend, the more metallic.</summary>
    public static Signal Modulated(Sweep frequency, double ratio, Sweep depth, double seconds) =>
        Cycle(frequency.At, seconds, (phase, _, time) => Math.Sin(Math.Tau * phase + depth.At(time) * Math.Sin(Math.Tau * phase * ratio)));

    public static Signal Saw(Sweep frequency, double seconds) => Saw(frequency.At, seconds);

    /// <summary>A saw whose jump is rounded over two samples, which keeps false tones out of high notes.</summary>
    public static Signal Saw(Func<double, double> frequencyAt, double seconds) => Cycle(frequencyAt, seconds, (phase, step, _) =>
    {
        var part = phase % 1;
        var (sinceJump, untilJump) = (Math.Max(0, 1 - part / step), Math.Max(0, 1 - (1 - part) / step));
        return 2 * part - 1 + sinceJump * sinceJump - untilJump * untilJump;
    });

    /// <summary>Two saws slightly apart, which beat against each other.</summary>
    public static Signal WideSaw(double frequency, double seconds) => Saw(frequency * 0.996, seconds) + Saw(frequency * 1.004, seconds);

    private static Signal Cycle(Func<double, double> frequencyAt, double seconds, Func<double, double, double, double> shape)
    {
        var phase = 0.0;
        return Signal.From(seconds, time =>
        {
            var step = frequencyAt(time) / Signal.Rate;
            return shape(phase += step, step, time);
        });
    }
}
