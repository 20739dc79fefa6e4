namespace Vantors.Engine.Sound.Synthesis;

/// <summary>What a struck thing is made of.</summary>
public enum Timbre
{
    Metal,
    Glass,
    Wood,
    Bell,
}

/// <summary>The layers that sounds are made of, each at a peak of 1, in hertz and seconds. The seed fixes all chance.</summary>
public sealed class Synth(int seed)
{
    private const double SharpAttack = 0.0005;

    private readonly Random _random = new(seed);

    public double Between(double min, double max) => min + (max - min) * _random.NextDouble();

    public Signal Noise(double seconds) => Signal.From(seconds, _ => Between(-1, 1));

    /// <summary>A burst of the noise below a frequency.</summary>
    public Signal Rumble(Sweep below, double decay, double attack = SharpAttack) => Burst(Pass.Low, below, decay, 0.7, attack);

    /// <summary>A burst of the noise around a frequency; a high resonance makes it whistle.</summary>
    public Signal Rasp(Sweep around, double decay, double resonance = 0.7, double attack = SharpAttack) =>
        Burst(Pass.Band, around, decay, resonance, attack);

    /// <summary>A burst of the noise above a frequency.</summary>
    public Signal Hiss(Sweep above, double decay, double attack = SharpAttack) => Burst(Pass.High, above, decay, 0.7, attack);

    /// <summary>A decaying sine, slightly out of tune from one time to the next.</summary>
    public Signal Thump(Sweep frequency, double decay) =>
        Oscillator.Sine(frequency * Between(0.99, 1.01), decay * Signal.DecayTimesHeard).Struck(decay, attack: 0.001);

    /// <summary>The ring of a struck thing: its higher overtones are fainter and die sooner.</summary>
    public Signal Ring(double frequency, double decay, Timbre timbre) => Signal.Sum(OvertonesOf(timbre)
        .Where(ratio => frequency * ratio < Signal.Rate * 0.45)
        .Select((ratio, index) => 1 / (1 + index / 2.0) * Thump(frequency * ratio, decay / Math.Sqrt(ratio)))).Normalized();

    /// <summary>Many small sounds, dense and loud at first and then thinning out, as of falling debris.</summary>
    public Signal Scatter(int count, double seconds, Func<Signal> grain) => Signal.Arrange(Enumerable.Range(0, count)
        .Select(_ => Between(0, 1))
        .Select(late => (seconds * late * late, Between(0.3, 1) * (1 - 0.9 * late), grain()))).Normalized();

    /// <summary>Lets the loudness of a sound wander, no faster than a frequency.</summary>
    public Signal Flutter(Signal sound, double frequency, double depth)
    {
        var wander = Wander(sound.Seconds, frequency);
        return sound.Map((sample, time) => sample * (1 + depth * wander(time))).Normalized();
    }

    /// <summary>A smooth random function of time within -1..1.</summary>
    public Func<double, double> Wander(double seconds, double frequency)
    {
        double[] points = [.. Enumerable.Range(0, (int)(seconds * frequency) + 2).Select(_ => Between(-1, 1))];
        return time =>
        {
            var index = (int)(time * frequency);
            return double.Lerp(points[index], points[index + 1], Mathx.SmoothStep((float)(time * frequency - index)));
        };
    }

    private static double[] OvertonesOf(Timbre timbre) => timbre switch
    {
        Timbre.Metal => [1, 1.47, 2.09, 2.56, 3.39, 4.22, 5.43],
        Timbre.Glass => [1, 2.32, 4.25],
        Timbre.Wood => [1, 1.8, 2.9, 4.4],
        _ => [1, 2.01, 2.76, 4.07],
    };

    private Signal Burst(Pass pass, Sweep frequency, double decay, double resonance, double attack) =>
        Noise(decay * Signal.DecayTimesHeard).Filtered(pass, frequency, resonance).Struck(decay, attack);
}
