namespace Vantors.Engine.Sound.Synthesis;

/// <summary>A voice: a buzz shaped into vowels. Smaller creatures have a higher <paramref name="Brightness"/>; a man has 1.</summary>
public sealed record Throat(double Brightness)
{
    private const double Jitter = 0.03;
    private const double Vibrato = 0.015;
    private const double VibratoFrequency = 6;

    private static readonly (double Resonance, double Gain)[] Formants = [(5, 1), (7, 0.8), (9, 0.5)];

    private static readonly Dictionary<char, double[]> FormantFrequencies = new()
    {
        ['a'] = [800, 1200, 2600],
        ['e'] = [500, 1850, 2550],
        ['i'] = [300, 2250, 3000],
        ['o'] = [480, 850, 2500],
        ['u'] = [330, 750, 2400],
    };

    /// <summary>How deep and how fast the voice rattles: slow for a bleat, fast for a growl.</summary>
    public (double Depth, double Frequency) Rattle { get; init; } = (0, 1);

    public double Breath { get; init; } = 0.15;

    /// <summary>One cry that glides evenly through the vowels and through the pitches.</summary>
    public Signal Cry(Synth synth, double seconds, string vowels, params double[] pitches)
    {
        var jitter = synth.Wander(seconds, frequency: 40);
        double PitchAt(double time) =>
            Glide(pitches, time / seconds) * (1 + Jitter * jitter(time) + Vibrato * Math.Sin(Math.Tau * VibratoFrequency * time));

        var buzz = (Oscillator.Saw(PitchAt, seconds) + Breath * synth.Noise(seconds))
            .Map((sample, time) => sample * (1 + Rattle.Depth * Math.Sin(Math.Tau * Rattle.Frequency * time + jitter(time))));

        return Signal.Sum(Formants.Select((formant, index) =>
        {
            double[] path = [.. vowels.Select(vowel => FormantFrequencies[vowel][index] * Brightness)];
            return formant.Gain * buzz.Filtered(Pass.Band, time => Glide(path, time / seconds), formant.Resonance);
        })).Held(attack: 0.02);
    }

    private static double Glide(double[] path, double progress)
    {
        var place = progress * (path.Length - 1);
        return double.Lerp(path[(int)place], path[Math.Min((int)place + 1, path.Length - 1)], place % 1);
    }
}
