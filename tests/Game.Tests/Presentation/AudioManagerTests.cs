using Vantors.Engine.Sound;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Tests.Presentation;

public sealed class AudioManagerTests : GameTest
{
    public AudioManagerTests() => AudioManager.Create();

    private static AudioConfig Config => AudioManager.Config;

    private static AudioMixer Mixer => Config.MasterMixer;

    [Fact]
    public void Plays_beyond_the_maximum_are_skipped_until_one_has_ended_also_when_muted()
    {
        AddEffect("Shot", countMax: 2);
        AudioManager.EnableSounds(false);
        PlayTimes("Shot", 3);
        Assert.Equal(2, Playing().Count);

        StepFor(1.1f);
        PlayTimes("Shot", 1);
        Assert.Equal(0, Assert.Single(Playing()).Group!.Gain);
        Assert.Equal(3, Scene.FindAll<AudioSource>().Count);
    }

    [Fact]
    public void Every_clip_plays_before_any_repeats_and_an_index_is_held_to_the_last()
    {
        AddEffect("Shot");
        PlayTimes("Shot", 3);
        Assert.Equal(["a", "b", "c"], Playing().Select(source => source.Clip!.Key).Order());

        AudioManager.Stop("Shot");
        AudioManager.Play("Shot", 7);
        Assert.Equal("c", Assert.Single(Playing()).Clip!.Key);
    }

    [Fact]
    public void Requests_during_a_load_share_it_and_a_failed_load_ends_them_all()
    {
        AddEffect("Shot");
        Catalog.Latency = _ => 3;
        PlayTimes("Shot", 2);
        PlayTimes("Missing", 2);
        Step(4);
        PlayTimes("Missing", 1);

        Assert.Equal(2, Playing().Count);
        Assert.Equal(0, Wait.PendingCount);
        Assert.Contains("Missing", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Music_is_replaced_by_other_music_but_not_restarted_by_itself()
    {
        AddEffect("Once", isMusic: true);
        AudioManager.Play(Sounds.MainTheme);
        AudioManager.Play("Once");
        Assert.False(Assert.Single(Playing()).Loop);

        StepFor(0.6f);
        AudioManager.Play("Once");
        StepFor(0.6f);
        Assert.False(AudioManager.MusicIsPlaying);
    }

    [Fact]
    public void The_music_stays_quiet_until_the_last_who_asked_for_it_has_ended()
    {
        using var popup = new CancellationTokenSource();
        using var slowMotion = new CancellationTokenSource();
        AudioManager.LowerMusic(popup.Token);
        AudioManager.LowerMusic(slowMotion.Token);

        foreach (var (ended, level) in new[] { (popup, Config.MusicSoundQuiet), (slowMotion, Config.MusicSoundDefault) })
        {
            ended.Cancel();
            StepFor(1);
            Assert.Equal(level, Mixer.GetFloat(Config.MainThemeTag));
        }
    }

    [Fact]
    public void A_pause_of_the_game_holds_shots_and_rotor_but_not_clicks()
    {
        HelicopterSoundController.Create();
        Time.Scale = 0;
        AudioManager.Play(Sounds.ShotPistol);
        AudioManager.Play(Sounds.ButtonClick);
        StepFor(3);
        Assert.Equal([0, 0], Playing().Select(source => source.Group!.Pitch));

        Time.Scale = 0.2f;
        Step();
        Assert.Equal(0.2f, Mixer.GetFloat(AudioManager.Slowmopitch));
        Assert.InRange(Mixer.GetFloat(HelicopterSoundController.HelicopterPitchTag), 0.45f, 0.7f);
    }

    [Theory]
    [InlineData(0.15f, 0.35f, 0.5f)]
    [InlineData(1, 1, 1)]
    public void A_blast_deepens_with_slow_motion_but_stays_within_hearing(float timeScale, float lowest, float highest)
    {
        Time.Scale = timeScale;
        AudioManager.Play(Sounds.ExplosionMedium);
        Step();
        Assert.InRange(Assert.Single(Playing()).Group!.Pitch, lowest, highest);
    }

    [Fact]
    public void The_rotor_starts_no_louder_than_in_the_menu()
    {
        HelicopterSoundController.Create();
        Assert.Equal(Decibels.ToGain(AudioManager.Config.HelicopterSoundMenu), Assert.Single(Playing()).Group!.Gain);
    }

    [Fact]
    public void A_pause_of_the_application_leaves_only_the_music_and_the_rotor_comes_back_once()
    {
        HelicopterSoundController.Create();
        HelicopterSoundController.Create();
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Transition);
        HelicopterSoundController.SetHelicopterSound((HelicopterSoundVolume)9);
        AudioManager.Play(Sounds.MainTheme);
        AudioManager.Play(Sounds.ExplosionGreat);
        CurrentRun.SetPaused(true);
        Assert.Contains(Sounds.MainTheme, Assert.Single(Playing()).Clip!.Key);

        CurrentRun.SetPaused(false);
        StepFor(0.4f);
        var rotor = Assert.Single(Playing(), source => source.Clip!.Key.Contains(Sounds.HelicopterLoop));
        Assert.Equal(Decibels.ToGain(AudioManager.Config.HelicopterSoundFly), rotor.Group!.Gain);
    }

    private static List<AudioSource> Playing() => Scene.FindAll<AudioSource>().FindAll(source => source.IsPlaying);

    private static void PlayTimes(string name, int times)
    {
        for (var i = 0; i < times; i++)
            AudioManager.Play(name);
    }

    private void AddEffect(string name, int countMax = 0, bool isMusic = false) =>
        Catalog.Add(SoundEffect.KeyOf(name), () => new SoundEffect
        {
            Clips = [.. "abc".Select(key => new AudioClip { Key = $"{key}", Seconds = 1 })],
            Mixer = Mixer.Group("World"),
            CountMax = countMax,
            IsMusic = isMusic,
        });
}
