using Vantors.Engine.Sound;
using Vantors.Engine.Sound.Synthesis;

namespace Vantors.Content.Audio.Recipes;

/// <summary>
/// A loop of music in a natural minor key: bars of sixteen steps, two bars to a chord, whose second half drives harder than its first.
/// </summary>
/// <param name="Root">The MIDI note of the key, where the bass plays it.</param>
/// <param name="Chords">The scale degree of each chord, from 0 for the key's own; negative ones lie below it.</param>
/// <param name="Melody">
/// One text to a bar, repeated as needed, one letter to a step: a digit starts that degree above the chord, "-" holds it, "." rests.
/// </param>
internal sealed record Tune(int BeatsPerMinute, int Root, int[] Chords, string[] Melody)
{
    private const int StepsPerBar = 16;
    private const int StepsPerChord = 2 * StepsPerBar;
    private const int LowestPadNote = 55;

    private static readonly int[] MinorScale = [0, 2, 3, 5, 7, 8, 10];
    private static readonly int[] Triad = [0, 2, 4];

    /// <summary>Bars before the melody enters.</summary>
    public int IntroBars { get; init; }

    private int Steps => Chords.Length * StepsPerChord;

    /// <summary>A whole number of samples, so that the beat does not drift against the loop.</summary>
    private double StepSeconds => (double)Signal.LengthOf(15.0 / BeatsPerMinute) / Signal.Rate;

    public Signal Play(Synth s)
    {
        var dry = Level(0, Kicks(s)) + Level(-16, Hats(s)) + Level(-2, Ducked(BassLine()));
        var lead = Level(-2, Lead());
        var wet = Level(-5, Snares(s)) + Level(-20, Cymbals(s)) + Level(-6, Ducked(Pads())) + Level(-11, Arpeggio())
            + lead + 0.25 * lead.After(3 * StepSeconds);
        return (dry + wet.InRoom(1.2, 0.5)).Looped(Steps * StepSeconds).Saturated(1.5);
    }

    private static Signal Level(float decibels, Signal track) => Decibels.ToGain(decibels) / track.Rms * track;

    private bool IsDriving(int step) => step >= Steps / 2;

    private bool IsRoll(int step) => step % (Steps / 2) >= Steps / 2 - 6;

    private Signal Kicks(Synth s) =>
        Drum(Instruments.Kick(s), step => (IsDriving(step) ? step % 4 == 0 : step % StepsPerBar is 0 or 6 or 8) ? 1 : 0);

    private Signal Snares(Synth s) => Drum(Instruments.Snare(s), step => step % 8 == 4 ? 1 : IsRoll(step) ? step % 8 / 9.0 : 0);

    private Signal Hats(Synth s) => Drum(Instruments.Hat(s), step => step % 4 == 2 ? 1 : step % 2 == 0 || IsDriving(step) ? 0.5 : 0);

    private Signal Cymbals(Synth s) => Drum(Instruments.Cymbal(s), step => step % (Steps / 2) == 0 ? 1 : 0);

    private Signal BassLine() => Notes(
        EveryStep(2).Select(step => (step, NoteAt(step, 0) + (step % 8 == 6 ? 12 : 0), 2)),
        Instruments.Bass);

    private Signal Pads() => Notes(
        EveryStep(StepsPerChord).SelectMany(step => Triad.Select(degree => (step, PadNote(step, degree), StepsPerChord + 4))),
        Instruments.Pad);

    private Signal Arpeggio() => Notes(
        EveryStep(1).Where(step => IsDriving(step) || step % 2 == 0).Select(step => (step, PadNote(step, Triad[step % 8 % 3]) + 12, 1)),
        (note, _) => Instruments.Pluck(note));

    private Signal Lead()
    {
        var score = string.Concat(Enumerable.Range(0, Steps / StepsPerBar).Select(bar => Melody[bar % Melody.Length]));
        var starts = EveryStep(1).Where(step => step >= IntroBars * StepsPerBar && char.IsDigit(score[step]));
        int LengthAt(int step) => 1 + score.Skip(step + 1).TakeWhile(letter => letter == '-').Count();
        return Notes(starts.Select(step => (step, NoteAt(step, score[step] - '0') + 24, LengthAt(step))), Instruments.Brass);
    }

    private IEnumerable<int> EveryStep(int stride) => Enumerable.Range(0, Steps / stride).Select(index => index * stride);

    private int NoteAt(int step, int degreeAboveChord)
    {
        var degree = Chords[step / StepsPerChord] + degreeAboveChord;
        return Root + 12 * (int)Math.Floor(degree / 7.0) + MinorScale[(degree + 7) % 7];
    }

    private int PadNote(int step, int degree) => LowestPadNote + (NoteAt(step, degree) - LowestPadNote + 48) % 12;

    private Signal Drum(Signal hit, Func<int, double> gainAt) =>
        Signal.Arrange(EveryStep(1).Where(step => gainAt(step) > 0).Select(step => (step * StepSeconds, gainAt(step), hit)))
        + new Signal(new float[Signal.LengthOf(Steps * StepSeconds)]);

    private Signal Notes(IEnumerable<(int Step, int Note, int Steps)> notes, Func<int, double, Signal> instrument) =>
        Signal.Arrange(notes.GroupBy(note => (note.Note, note.Steps)).SelectMany(alike =>
        {
            var sound = instrument(alike.Key.Note, alike.Key.Steps * StepSeconds);
            return alike.Select(note => (note.Step * StepSeconds, 1.0, sound));
        }));

    /// <summary>Halves a track on every beat and lets it swell back, which leaves room for the kick.</summary>
    private Signal Ducked(Signal track)
    {
        var beat = 4 * StepSeconds;
        return track.Map((sample, time) => sample * (1 - 0.5 * Math.Min(1, time % beat / 0.004) * Math.Exp(-(time % beat) / 0.08)));
    }
}
