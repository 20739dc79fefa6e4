namespace Vantors.Engine.Sound;

/// <summary>
/// Plays one clip at a time, without a place in the world. It keeps its own count of how far the clip has come, so it behaves the
/// same with and without a device.
/// </summary>
public sealed class AudioSource : Behaviour
{
    /// <summary>A longer clip is music. It takes megabytes, and is kept only while it plays.</summary>
    private const float LongestKeptSeconds = 10;

    private float _secondsLeft;
    private int? _voice;
    private Tone _sentTone;

    public AudioClip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    public MixerGroup? Group { get; set; }

    /// <summary>Stays true while the pitch holds the sound at a standstill.</summary>
    public bool IsPlaying { get; private set; }

    private Tone Tone => new(Volume * (Group?.Gain ?? 1), Group?.Pitch ?? 1);

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null)
            return;

        _secondsLeft = Clip.Seconds;
        _sentTone = Tone;
        _voice = SoundRenderer.Connected?.Start(Asset.Require<Waveform>(Clip.Key), Loop, _sentTone);
        IsPlaying = true;
        if (Clip.Seconds > LongestKeptSeconds)
            Asset.Release(Clip.Key);
    }

    public void Stop()
    {
        if (_voice is { } voice)
            SoundRenderer.Connected?.Stop(voice);
        IsPlaying = false;
        _voice = null;
    }

    protected override void OnLateUpdate()
    {
        if (!IsPlaying)
            return;

        if (_voice is { } voice && Tone != _sentTone)
            SoundRenderer.Connected?.Change(voice, _sentTone = Tone);

        // The device lags a little behind, so a voice that ends by itself is let go and not cut off.
        _secondsLeft -= Time.UnscaledDelta * (Group?.Pitch ?? 1);
        if (!Loop && _secondsLeft <= 0)
        {
            IsPlaying = false;
            _voice = null;
        }
    }

    protected override void OnDisable() => Stop();
}
