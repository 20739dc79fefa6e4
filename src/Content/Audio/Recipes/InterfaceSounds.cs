using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>Clicks, coins, rewards, and the jingles at the end of a level.</summary>
internal static class InterfaceSounds
{
    public static IEnumerable<SoundRecipe> All => Recipes.Select(recipe => recipe with { Bus = SoundBus.Interface });

    private static SoundRecipe[] Recipes =>
    [
        new(Sounds.ButtonClick, -27, Click),
        new(Sounds.MoneyChanged, -23, Coin) { Takes = 2 },
        new(Sounds.WeaponChange, -21, Reload),
        new(Sounds.OutfitChanged, -23, s => Swish(s) + 0.6 * Click(s).After(0.16)),
        new(Sounds.OutfitUnlock, -18, s => (Chimes(s, 0.07, 72, 76, 79, 84, 88, 91) + 0.3 * Swish(s) + 0.3 * Glitter(s)).InRoom(1.2, 0.5)),
        new(Sounds.OpenChest, -18, OpenChest),
        new(Sounds.EnergyFlightAndCounter, -22, s => (0.6 * Swish(s) + Chimes(s, 0.06, 79, 81, 84, 86, 88, 91, 93, 96)).InRoom(0.6, 0.4)),
        new(Sounds.EventWaveEnd, -18, s => Fanfare(0.12, [62, 67], [55, 67, 71, 74], hold: 0.6).InRoom(1, 0.5)),
        new(Sounds.GameWin, -16, Win) { CountMax = 1 },
        new(Sounds.GameOver, -18, s => Fanfare(0.32, [58, 57, 56], [43, 50, 55], hold: 1.2).InRoom(1.2, 0.5)) { CountMax = 1 },
    ];

    private static Signal Click(Synth s) =>
        s.Ring(1100, 0.008, Timbre.Wood) + 0.5 * s.Rasp(4000, 0.002) + 0.5 * s.Thump((500, 300, 0.01), 0.012);

    private static Signal Coin(Synth s) =>
        (0.7 * s.Ring(1976, 0.04, Timbre.Bell) + s.Ring(2637, 0.1, Timbre.Bell).After(0.07) + 0.3 * s.Hiss(6000, 0.003)).InRoom(0.4, 0.3);

    private static Signal Reload(Synth s)
    {
        Signal Clack(double pitch) => s.Ring(pitch, 0.014, Timbre.Metal) + 0.7 * s.Rasp(3000, 0.006) + 0.4 * s.Thump(pitch / 5, 0.015);

        return (0.7 * Clack(800) + 0.3 * s.Rasp((1500, 3500, 0.08), 0.03, 3, attack: 0.05) + Clack(1150).After(0.15)).InRoom(0.3, 0.25);
    }

    private static Signal Swish(Synth s) => s.Noise(0.25).Filtered(Pass.Band, (600, 5000, 0.2), resonance: 1.5).Held(attack: 0.12);

    private static Signal Glitter(Synth s) => s.Scatter(30, 0.9, () => s.Ring(s.Between(3000, 7000), 0.03, Timbre.Glass));

    private static Signal Chimes(Synth s, double beat, params int[] notes) =>
        Signal.Sum(notes.Select((note, i) => s.Ring(Oscillator.FrequencyOf(note), 0.14, Timbre.Bell).After(i * beat))).Normalized();

    private static Signal OpenChest(Synth s)
    {
        var creak = Oscillator.Saw((45, 110, 0.2), 0.3).Filtered(Pass.Band, (700, 1300, 0.2), resonance: 6).Held(attack: 0.05);
        var treasure = Chimes(s, 0.06, 79, 84, 88, 91) + 0.5 * Glitter(s);
        return (0.7 * DestructionSounds.Splinter(s) + 0.5 * creak.After(0.05) + treasure.After(0.3)).InRoom(0.9, 0.4);
    }

    private static Signal Win(Synth s)
    {
        var crash = 0.6 * Instruments.Kick(s) + 0.25 * s.Hiss(6000, 0.3);
        return (Fanfare(0.13, [67, 72, 76], [48, 64, 67, 72, 79], hold: 1.1) + crash.After(0.39)).InRoom(1.2, 0.5);
    }

    /// <summary>A run of single brass notes into a held chord.</summary>
    private static Signal Fanfare(double beat, int[] run, int[] chord, double hold) =>
        0.6 * Signal.Sum(run.Select((note, i) => Instruments.Brass(note, 1.1 * beat).After(i * beat)))
        + Signal.Sum(chord.Select(note => Instruments.Brass(note, hold))).Normalized().After(run.Length * beat);
}
