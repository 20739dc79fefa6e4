using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Vantors.Engine.Sound;
using static SDL.SDL3;

namespace Vantors.Engine.Desktop.Speakers;

/// <summary>Plays the present run's sound on the system's default device, which asks for samples on a thread of its own.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private readonly SoundRenderer _renderer = SoundRenderer.Connected ?? new SoundRenderer();
    private readonly float[] _block = new float[SoundRenderer.BlockLength];
    private GCHandle<SoundDevice> _self;
    private SDL_AudioStream* _stream;
    private volatile Exception? _failure;

    private SoundDevice() => _self = new GCHandle<SoundDevice>(this);

    /// <summary>Holds every sound where it is.</summary>
    public bool IsPaused
    {
        get;
        set
        {
            if (field != value)
                _ = value ? SDL_PauseAudioStreamDevice(_stream) : SDL_ResumeAudioStreamDevice(_stream);
            field = value;
        }
    }

    /// <summary>Gives null on a machine without a device; the game then plays on in silence.</summary>
    public static SoundDevice? Connect()
    {
        var device = new SoundDevice();
        if (device.TryOpen())
        {
            SoundRenderer.Connected = device._renderer;
            return device;
        }

        Log.Info($"No sound device could be opened ({SDL_GetError()}), so the game is silent.");
        device.Dispose();
        return null;
    }

    public void Dispose()
    {
        // Destroying the stream waits for a callback that is under way.
        if (_stream is not null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
        _self.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SoundRenderer.Connected = null;
        if (_failure is not null)
            Log.Error("Mixing the sound failed, so the game was silent at times.", _failure);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnSamplesWanted(IntPtr self, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        var device = GCHandle<SoundDevice>.FromIntPtr(self).Target;
        try
        {
            device.Feed(stream, wantedBytes);
        }
        catch (Exception exception)
        {
            // An exception that left this callback would end the process, and the log belongs to the main thread.
            device._failure ??= exception;
        }
    }

    private bool TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return false;

        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 1, freq = Waveform.SampleRate };
        var self = GCHandle<SoundDevice>.ToIntPtr(_self);
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &OnSamplesWanted, self);
        return _stream is not null && SDL_ResumeAudioStreamDevice(_stream);
    }

    private void Feed(SDL_AudioStream* stream, int wantedBytes)
    {
        const int BlockBytes = SoundRenderer.BlockLength * sizeof(float);
        fixed (float* samples = _block)
        {
            for (var fed = 0; fed < wantedBytes; fed += BlockBytes)
            {
                _renderer.Render(_block);
                SDL_PutAudioStreamData(stream, (IntPtr)samples, BlockBytes);
            }
        }
    }
}
