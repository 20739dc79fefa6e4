using System.Runtime.InteropServices;

namespace Vantors.Engine.Sound;

/// <summary>The samples of a clip (mono, 48 kHz, 16 bit) and their form as a WAV file.</summary>
public sealed class Waveform(short[] samples)
{
    public const int SampleRate = 48000;

    private const int HeaderLength = 44;

    /// <summary>Never changed, so that the device's thread may read them.</summary>
    public ReadOnlySpan<short> Samples => samples;

    /// <summary>Reads a file that <see cref="ToWav"/> wrote; no other kind of WAV file is understood.</summary>
    public static Waveform FromWav(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderLength || !file.StartsWith(Header(file.Length - HeaderLength)))
            throw new InvalidDataException("It is not a whole WAV file of one channel, 48 kHz and 16 bits.");

        return new Waveform(MemoryMarshal.Cast<byte, short>(file[HeaderLength..]).ToArray());
    }

    public byte[] ToWav() => [.. Header(samples.Length * sizeof(short)), .. MemoryMarshal.AsBytes(Samples)];

    private static byte[] Header(int dataLength)
    {
        const short Pcm = 1, Channels = 1, BytesPerSample = sizeof(short), BitsPerSample = 16;
        const int FormatLength = 16;

        var header = new byte[HeaderLength];
        using var writer = new BinaryWriter(new MemoryStream(header));
        writer.Write("RIFF"u8);
        writer.Write(HeaderLength - 8 + dataLength);
        writer.Write("WAVEfmt "u8);
        writer.Write(FormatLength);
        writer.Write(Pcm);
        writer.Write(Channels);
        writer.Write(SampleRate);
        writer.Write(SampleRate * BytesPerSample);
        writer.Write(BytesPerSample);
        writer.Write(BitsPerSample);
        writer.Write("data"u8);
        writer.Write(dataLength);
        return header;
    }
}
