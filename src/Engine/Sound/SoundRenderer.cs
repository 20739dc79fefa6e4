using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Vantors.Engine.Sound;

/// <summary>
/// Mixes what the run's sources play into one stream of samples. The sources queue their orders on the main thread, and the device
/// calls <see cref="Render"/> on its own, so that a slow frame leaves no gap in the sound.
/// </summary>
public sealed class SoundRenderer
{
    /// <summary>Samples are rendered in whole blocks of this length.</summary>
    public const int BlockLength = 128;

    private readonly ConcurrentQueue<Order> _orders = [];
    private readonly List<Voice> _voices = new(capacity: 128);
    private readonly Limiter _limiter = new(BlockLength);
    private int _lastVoice;

    /// <summary>The renderer that hears the present run. Without one, nothing is mixed and no samples are loaded.</summary>
    public static SoundRenderer? Connected
    {
        get => Run.State<Socket>().Renderer;
        set => Run.State<Socket>().Renderer = value;
    }

    /// <summary>Fills the buffer, whose length is a multiple of <see cref="BlockLength"/>, with the next mono samples.</summary>
    public void Render(Span<float> buffer)
    {
        while (_orders.TryDequeue(out var order))
            Obey(order);

        buffer.Clear();
        for (var start = 0; start < buffer.Length; start += BlockLength)
        {
            var block = buffer.Slice(start, BlockLength);
            foreach (ref var voice in CollectionsMarshal.AsSpan(_voices))
                voice.MixInto(block);
            _limiter.Exchange(block);
        }

        _voices.RemoveAll(static voice => voice.IsOver);
    }

    internal int Start(Waveform waveform, bool loops, Tone tone)
    {
        _orders.Enqueue(new Order(++_lastVoice, tone, waveform, loops));
        return _lastVoice;
    }

    internal void Change(int voice, Tone tone) => _orders.Enqueue(new Order(voice, tone));

    internal void Stop(int voice) => _orders.Enqueue(new Order(voice, Tone: null));

    private void Obey(Order order)
    {
        if (order is { Waveform: { } waveform, Tone: { } tone })
        {
            _voices.Add(new Voice(order.Voice, waveform, order.Loops, tone));
            return;
        }

        foreach (ref var voice in CollectionsMarshal.AsSpan(_voices))
        {
            if (voice.Id == order.Voice)
            {
                voice.Target = order.Tone ?? voice.Target;
                voice.IsStopping = order.Tone is null;
            }
        }
    }

    /// <summary>With a waveform it starts a voice, with a tone alone it changes one, with neither it stops one.</summary>
    private readonly record struct Order(int Voice, Tone? Tone, Waveform? Waveform = null, bool Loops = false);

    private sealed class Socket
    {
        public SoundRenderer? Renderer { get; set; }
    }
}
