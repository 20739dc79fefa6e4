using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>The helicopter from inside: blade slaps over the wash of air, the engine's drone and the turbine's whine.</summary>
internal static class Rotor
{
    private const double Seconds = 4;
    private const int SlapsPerSecond = 12;

    /// <summary>No two of the four blades sound quite alike.</summary>
    private static readonly double[] BladeAccents = [1, 0.8, 0.9, 0.75];

    public static SoundRecipe Recipe => new(Sounds.HelicopterLoop, -23, Make) { Bus = SoundBus.Helicopter, CountMax = 0 };

    private static Signal Make(Synth s)
    {
        var slaps = Signal.Arrange(Enumerable.Range(0, (int)Seconds * SlapsPerSecond)
            .Select(i => ((double)i / SlapsPerSecond, BladeAccents[i % BladeAccents.Length], Slap(s))));
        var wash = Steady(s.Noise(Seconds), Pass.Low, 1200).Tremolo(SlapsPerSecond, 0.66);
        var engine = Steady(Oscillator.Saw(96, Seconds), Pass.Low, 600);
        var turbine = Steady(s.Noise(Seconds), Pass.Band, 3100, resonance: 25);
        return (slaps.Looped(Seconds).Normalized() + 0.21 * wash + 0.1 * engine + 0.03 * turbine).Saturated(1.5);
    }

    private static Signal Slap(Synth s) => s.Rasp((900, 300, 0.015), 0.014, 1, attack: 0.002) + 0.7 * s.Thump((130, 65, 0.012), 0.02);

    private static Signal Steady(Signal source, Pass pass, double frequency, double resonance = 0.7) =>
        source.Padded(0.1).Filtered(pass, frequency, resonance).Looped(Seconds).Normalized();
}
