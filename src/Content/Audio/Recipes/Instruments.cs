using Vantors.Engine.Sound.Synthesis;

namespace Vantors.Content.Audio.Recipes;

/// <summary>The band that plays the themes and the jingles. Notes are MIDI numbers.</summary>
internal static class Instruments
{
    public static Signal Kick(Synth s) => (s.Thump((160, 50, 0.025), 0.07) + 0.25 * s.Rasp(3000, 0.004)).Saturated(2);

    public static Signal Snare(Synth s) => (s.Rasp(2800, 0.05, resonance: 0.5) + 0.6 * s.Thump((260, 185, 0.02), 0.035)).Saturated(2);

    public static Signal Hat(Synth s) => s.Hiss(7000, 0.015);

    public static Signal Cymbal(Synth s) => s.Hiss(5000, 0.35);

    public static Signal Bass(int note, double seconds) =>
        Oscillator.Saw(Oscillator.FrequencyOf(note), seconds).Filtered(Pass.Low, (1400, 250, 0.06)).Held(attack: 0.004);

    public static Signal Pad(int note, double seconds) =>
        Oscillator.WideSaw(Oscillator.FrequencyOf(note), seconds).Filtered(Pass.Low, 1500).Held(attack: 0.05);

    public static Signal Pluck(int note) =>
        Oscillator.WideSaw(Oscillator.FrequencyOf(note), 0.4).Filtered(Pass.Low, (5000, 700, 0.05), resonance: 1.5).Struck(0.06, 0.002);

    public static Signal Brass(int note, double seconds)
    {
        var frequency = Oscillator.FrequencyOf(note);
        return Oscillator.WideSaw(frequency, seconds).Filtered(Pass.Low, (8 * frequency, 3 * frequency, 0.12)).Held(attack: 0.012);
    }
}
