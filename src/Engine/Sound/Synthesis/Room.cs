/*
 * Turns a sound into its reverberation alone, which the caller mixes with the dry sound. Six echo
 * lines read the same dry samples and add up in one buffer, which three all-pass filters then
 * rewrite in turn.
 */
namespace Vantors.Engine.Sound.Synthesis;

/// <summary>Reverberation: parallel echoes that darken as they repeat, smeared by all-pass filters.</summary>
internal static class Room
{
    private const float Darkening = 0.6f;
    private const float Smear = 0.6f;
    private const double LowestFrequency = 200;

    // In samples, and without common factors so that the echoes never pile up.
    private static readonly int[] EchoDelays = [1109, 1277, 1459, 1637, 1823, 2011];
    private static readonly int[] SmearDelays = [557, 241, 83];

    public static Signal Reverberate(Signal sound, double seconds)
    {
        var dry = sound.Padded(seconds).Samples;
        var wet = new float[dry.Length];
        // The feedback makes an echo fall to 0.001 in the given seconds: for 1 s and a delay of
        // 1109, about 0.85 per pass over some 43 passes.
        foreach (var delay in EchoDelays)
            AddEchoes(dry, wet, delay, feedback: (float)Math.Pow(0.001, delay / (seconds * Signal.Rate)));
        foreach (var delay in SmearDelays)
            SmearInPlace(wet, delay);
        return new Signal(wet).Filtered(Pass.High, LowestFrequency);
    }

    private static void AddEchoes(ReadOnlySpan<float> dry, float[] wet, int delay, float feedback)
    {
        var line = new float[delay];
        var darkened = 0f;
        for (var i = 0; i < dry.Length; i++)
        {
            // The slot holds what was stored one delay ago, so it must be read before the last
            // line of the loop overwrites it.
            ref var echo = ref line[i % delay];
            wet[i] += echo / EchoDelays.Length;
            // Keeps 0.6 of the previous value, so highs lose more on each pass.
            darkened = float.Lerp(echo, darkened, Darkening);
            echo = dry[i] + darkened * feedback;
        }
    }

    private static void SmearInPlace(float[] samples, int delay)
    {
        var line = new float[delay];
        for (var i = 0; i < samples.Length; i++)
        {
            var delayed = line[i % delay];
            var fed = line[i % delay] = samples[i] + Smear * delayed;
            // The same factor with opposite signs leaves all frequencies equally loud and shifts
            // only their timing.
            samples[i] = delayed - Smear * fed;
        }
    }
}
