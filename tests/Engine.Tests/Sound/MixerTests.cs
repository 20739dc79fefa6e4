/*
 * Measures the path from a playing AudioSource through two nested mixer groups to rendered
 * samples, with a one-second 400 Hz sine at half amplitude, so that loudness and pitch can be read
 * from the output. Tests that need samples connect the renderer before they start a source;
 * without it a source runs on stepped time alone. A mixer value set during playback needs a Step
 * before Render can show it.
 */
using Vantors.Engine.Sound;

namespace Vantors.Engine.Tests.Sound;

public sealed class MixerTests : RunTest
{
    private const float Amplitude = 0.5f;
    private const int Frequency = 400;

    private readonly AudioMixer _mixer = new();
    private readonly SoundRenderer _renderer = new();
    private readonly float[] _tenthOfSecond = new float[38 * SoundRenderer.BlockLength];
    private int _loads;

    public MixerTests()
    {
        _mixer.AddGroup("Shots", _mixer.AddGroup("All", volume: "AllVolume", pitch: "AllPitch"), "ShotVolume", "ShotPitch");
        Catalog.Add("sine", () =>
        {
            _loads++;
            return new Waveform([.. Enumerable.Range(0, Waveform.SampleRate).Select(SineAt)]);
        });
    }

    /// <summary>
    /// Pitch 0 holds the source for 5 seconds; 1.9 s at pitch 0.5 then use up 0.95 s of the
    /// one-second clip, and 0.2 s more pass its end at 1.05 s.
    /// </summary>
    [Fact]
    public void Without_a_device_a_source_lasts_as_long_as_its_pitch_says_and_loads_nothing()
    {
        var source = Play();
        _mixer.SetFloat("AllPitch", 0);
        StepFor(5);
        _mixer.SetFloat("AllPitch", 0.5f);
        StepFor(1.9f);
        Assert.True(source.IsPlaying);

        StepFor(0.2f);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, _loads);
    }

    [Fact]
    public void A_fade_goes_on_in_a_pause_and_the_newest_order_wins()
    {
        Time.Scale = 0;
        _mixer.FadeFloat("AllVolume", -20, seconds: 1);
        StepFor(0.5f);
        Assert.Equal(-15, _mixer.GetFloat("AllVolume"), tolerance: 0.4);

        // This falls in the middle of the fade. The next second runs past the fade's end, so an
        // exact -3 shows that the fade no longer writes.
        _mixer.SetFloat("AllVolume", -3);
        StepFor(1);
        Assert.Equal(-3, _mixer.GetFloat("AllVolume"));
    }

    /// <summary>
    /// In the second row -6 and -6 make -12 dB, a gain of about 0.25, and 0.5 * 0.5 slows the sine
    /// to 100 Hz, which is 10 periods in a tenth of a second.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 1, 1, 1)]
    [InlineData(-6, -6, 0.5, 0.5, 0.25, 0.25)]
    [InlineData(-80, 0, 1, 1, 0, 0)]
    [InlineData(0, 0, 0, 1, 0, 0)]
    public void Decibels_add_and_pitches_multiply(float outerVolume, float volume, float outerPitch, float pitch, float gain, float speed)
    {
        SoundRenderer.Connected = _renderer;
        Play();
        Render();
        _mixer.SetFloat("AllVolume", outerVolume);
        _mixer.SetFloat("ShotVolume", volume);
        _mixer.SetFloat("AllPitch", outerPitch);
        _mixer.SetFloat("ShotPitch", pitch);
        Step();
        Render();

        var heard = Render();
        Assert.Equal(Amplitude * gain, heard.Max(MathF.Abs), tolerance: 0.005);
        // A rise from below zero to zero or above happens once per period; the tolerance covers
        // periods cut at the buffer's ends.
        Assert.Equal(Frequency * speed / 10, heard.Zip(heard.Skip(1)).Count(pair => pair is ( < 0, >= 0)), tolerance: 1.5);
    }

    [Fact]
    public void Many_loops_neither_clip_nor_allocate_and_stop_without_a_click()
    {
        SoundRenderer.Connected = _renderer;
        var sources = Enumerable.Range(0, 32).Select(_ => Play(loop: true)).ToList();
        // Fifteen tenths of a second take the one-second loops past their seam.
        for (var i = 0; i < 15; i++)
            Assert.InRange(Render().Max(MathF.Abs), 0.8f, 0.8901f);
        Assert.Equal(0, SteadyAllocation(() => Render()));

        // A source has one voice, however often it is started.
        sources.ForEach(source => source.Play());
        sources.ForEach(source => source.Stop());
        // Render returns the same array each time, so the fade must be measured before the next
        // call overwrites it.
        var fading = Render();
        Assert.InRange(fading.Zip(fading.Skip(1)).Max(pair => MathF.Abs(pair.First - pair.Second)), 0.01f, 0.06f);
        Assert.All(Render(), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void A_wav_file_that_is_cut_short_is_refused()
    {
        var file = new Waveform([1, -2, 3]).ToWav();
        Assert.Equal([1, -2, 3], Waveform.FromWav(file).Samples.ToArray());
        Assert.Throws<InvalidDataException>(() => Waveform.FromWav(file.AsSpan(..^2)));
    }

    private static short SineAt(int i) => (short)(Amplitude * short.MaxValue * Math.Sin(Math.Tau * Frequency * i / Waveform.SampleRate));

    private AudioSource Play(bool loop = false)
    {
        var clip = new AudioClip { Key = "sine", Seconds = 1 };
        var source = new SceneObject("Speaker").Add(new AudioSource { Clip = clip, Group = _mixer.Group("Shots"), Loop = loop });
        source.Play();
        return source;
    }

    private float[] Render()
    {
        _renderer.Render(_tenthOfSecond);
        return _tenthOfSecond;
    }
}
