using System.Text.Json;
using Vantors.Content.Audio;
using Vantors.Content.Audio.Recipes;
using Vantors.Engine.Sound;
using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.ContentBuild;

/// <summary>Turns every sound recipe into its clips and the sound effect asset that lists them.</summary>
internal static class SoundStep
{
    private static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    public static int Run(string outputFolder)
    {
        Directory.CreateDirectory(Path.Combine(outputFolder, "SoundEffects", "Clips"));
        Parallel.ForEach(SoundRecipe.All, recipe => Write(recipe, outputFolder));
        return 0;
    }

    private static void Write(SoundRecipe recipe, string outputFolder)
    {
        var synth = new Synth(SeedOf(recipe.Name));
        var takes = Enumerable.Range(1, recipe.Takes)
            .Select(take => (Key: $"SoundEffects/Clips/{recipe.Name}-{take}.wav", Waveform: Record(recipe, synth)))
            .ToList();
        foreach (var (key, waveform) in takes)
            File.WriteAllBytes(Path.Combine(outputFolder, key), waveform.ToWav());

        var loudness = takes.Average(take => Mastering.Loudness(take.Waveform, recipe.IsLooped));
        var effect = new
        {
            _volume = MathF.Min(1, Decibels.ToGain(recipe.Loudness - loudness)),
            _clips = takes.Select(take => new { _key = take.Key, _seconds = (float)take.Waveform.Samples.Length / Waveform.SampleRate }),
            _mixer = MasterMixer.KeyOf(recipe.Bus),
            _isMusic = recipe.Bus == SoundBus.Theme,
            _isLooped = recipe.IsLooped,
            _countMax = recipe.CountMax,
        };
        File.WriteAllText(Path.Combine(outputFolder, SoundEffect.KeyOf(recipe.Name)), JsonSerializer.Serialize(effect, Indented));
    }

    private static Waveform Record(SoundRecipe recipe, Synth synth) =>
        recipe.IsLooped ? Mastering.Loop(recipe.Make(synth)) : Mastering.OneShot(recipe.Make(synth));

    /// <summary>Unlike a string's hash code, the same in every process.</summary>
    private static int SeedOf(string name) => name.Aggregate(0, (seed, letter) => unchecked(seed * 31 + letter));
}
