namespace Vantors.Engine.Sound.Synthesis;

/// <summary>The last steps from a signal to a clip, and the measure of how loud it is heard.</summary>
public static class Mastering
{
    /// <summary>Saturation leaves an offset, which a filter at this frequency takes out.</summary>
    private const double LowestFrequency = 30;

    private const float InaudibleTail = -54;
    private const double FadeIn = 0.0003;
    private const double FadeOut = 0.02;

    /// <summary>The ear judges a short sound by its loudest stretch of about this many seconds.</summary>
    private const double LoudnessWindow = 0.1;

    public static Waveform OneShot(Signal sound)
    {
        var clean = sound.Padded(FadeOut).Filtered(Pass.High, LowestFrequency).Normalized().Samples.ToArray();
        var floor = Decibels.ToGain(InaudibleTail);
        var cut = new Signal(clean[..(Array.FindLastIndex(clean, sample => Math.Abs(sample) > floor) + 1)]);
        var end = cut.Seconds - 1.0 / Signal.Rate;
        return Quantize(cut.Map((sample, time) => sample * Math.Min(1, Math.Min(time / FadeIn, (end - time) / FadeOut))));
    }

    public static Waveform Loop(Signal loop) => Quantize(loop.Padded(0.5).Filtered(Pass.High, LowestFrequency).Looped(loop.Seconds));

    /// <summary>In decibels, with the highs weighted as the ear has it: of a whole loop, or else of the loudest moment.</summary>
    public static float Loudness(Waveform waveform, bool isLoop)
    {
        var plain = new Signal([.. waveform.Samples.ToArray().Select(sample => (float)sample / short.MaxValue)]);
        var heard = (plain + 0.6 * plain.Filtered(Pass.High, 1500, resonance: 0.5)).Filtered(Pass.High, 38, resonance: 0.5).Samples;
        var window = isLoop ? heard.Length : Signal.LengthOf(LoudnessWindow);
        double energy = 0, most = 0;
        for (var i = 0; i < heard.Length; i++)
        {
            energy += heard[i] * heard[i] - (i >= window ? heard[i - window] * heard[i - window] : 0);
            most = Math.Max(most, energy);
        }

        return Decibels.FromGain((float)Math.Sqrt(most / window));
    }

    private static Waveform Quantize(Signal sound) =>
        new([.. sound.Normalized().Samples.ToArray().Select(sample => (short)MathF.Round(sample * Limiter.Ceiling * short.MaxValue))]);
}
