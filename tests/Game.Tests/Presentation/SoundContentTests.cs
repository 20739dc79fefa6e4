/*
 * Checks the sound assets themselves by reading their samples. One test goes through the names in
 * Sounds and examines length, peak, offset and edges of each clip. The other measures how the
 * energy of a sound spreads over pitch, by way of EnergyBySemitone and the recursive Fourier.
 */
using Vantors.Engine.Sound;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Tests.Presentation;

public sealed class SoundContentTests : GameTest
{
    private const float FullScale = short.MaxValue;

    [Fact]
    public void Every_named_sound_has_clean_clips()
    {
        // The names come from the public fields by reflection, so a sound added to Sounds is
        // checked without a change here.
        Assert.All(typeof(Sounds).GetFields().Select(field => field.Name), name =>
        {
            var effect = Asset.Require<SoundEffect>(SoundEffect.KeyOf(name));
            Assert.InRange(effect.Volume, 0.1f, 0.99f);
            Assert.NotNull(effect.Mixer);
            Assert.NotEmpty(effect.Clips);
            Assert.All(effect.Clips, clip => AssertClean(clip, effect.IsLooped));
        });
    }

    [Theory]
    [InlineData(Sounds.ShotPistol, 0.2)]
    [InlineData(Sounds.ShotAuto, 0.2)]
    [InlineData(Sounds.ExplosionMedium, 0.2)]
    [InlineData(Sounds.Glass, 0.3)]
    [InlineData(Sounds.EnemyDeath, 0.55)]
    [InlineData(Sounds.ButtonClick, 0.55)]
    [InlineData(Sounds.MoneyChanged, 0.55)]
    public void Frequent_sounds_are_no_beeps(string name, double largestShare)
    {
        var energies = EnergyBySemitone(SamplesOf(Asset.Require<SoundEffect>(SoundEffect.KeyOf(name)).Clips[0]));
        // A pure tone puts nearly all its energy into one semitone, a share near 1, while noise
        // spreads it over many.
        Assert.InRange(energies.Max() / energies.Sum(), 0, largestShare);
    }

    private static short[] SamplesOf(AudioClip clip) => Asset.Require<Waveform>(clip.Key).Samples.ToArray();

    private static void AssertClean(AudioClip clip, bool isLoop)
    {
        var samples = SamplesOf(clip);
        Assert.Equal(clip.Seconds, (float)samples.Length / Waveform.SampleRate, tolerance: 1e-4);
        // Negating a short gives an int, so even a lowest sample of -32768 does not overflow.
        Assert.Equal(0.89, Math.Max(samples.Max(), -samples.Min()) / FullScale, tolerance: 0.001);
        // A mean away from zero is a constant offset, which uses up headroom and can click at
        // start and stop.
        Assert.Equal(0, samples.Average(sample => sample / FullScale), tolerance: 0.002);
        if (!isLoop)
        {
            // A clip that is played once starts and ends on silence, because a jump from or to
            // another level is heard as a click.
            Assert.Equal((0, 0), (samples[0], samples[^1]));
            return;
        }

        // The step across the seam is no larger than those of the 10 ms around it.
        short[] before = samples[^240..], after = samples[..240];
        var steps = before.Zip(before.Skip(1)).Concat(after.Zip(after.Skip(1))).Select(pair => Math.Abs(pair.First - pair.Second));
        Assert.InRange(Math.Abs(samples[0] - samples[^1]), 0, steps.Max());
    }

    /// <summary>The spectrum of the first 0.7 seconds, gathered by pitch.</summary>
    private static List<double> EnergyBySemitone(short[] samples)
    {
        // Fourier halves its input down to single values, so the length must be a power of two.
        // Shorter clips are filled up with zeros.
        const int Length = 1 << 15;
        var spectrum = Fourier([.. Enumerable.Range(0, Length).Select(i => new Complex(samples.ElementAtOrDefault(i), 0))]);
        // Bin 0 is left out because it has no logarithm, and the upper half because it mirrors the
        // lower for real input. Bins 100 and 102 give 79.7 and 80.1 and so share group 80.
        return [.. Enumerable.Range(1, Length / 2)
            .GroupBy(bin => Math.Round(12 * Math.Log2(bin)))
            .Select(bins => bins.Sum(bin => Math.Pow(spectrum[bin].Magnitude, 2)))];
    }

    /// <summary>
    /// Transforms the even and odd samples separately, turns the odd results by their phase and
    /// joins both as sums and differences: [3, 1] gives [4, 2]. With an odd length above 1, Zip
    /// would silently drop a value.
    /// </summary>
    private static Complex[] Fourier(Complex[] wave)
    {
        if (wave.Length == 1)
            return wave;

        var even = Fourier([.. wave.Where((_, i) => i % 2 == 0)]);
        var odd = Fourier([.. wave.Where((_, i) => i % 2 == 1)])
            .Select((value, i) => value * Complex.FromPolarCoordinates(1, -Math.Tau * i / wave.Length))
            .ToArray();
        return [.. even.Zip(odd, Complex.Add), .. even.Zip(odd, Complex.Subtract)];
    }
}
