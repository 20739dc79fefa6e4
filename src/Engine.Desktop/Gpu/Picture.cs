using StbImageWriteSharp;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>Pixels in memory: red, green and blue, row by row from the top.</summary>
public sealed class Picture(int width, int height)
{
    private const int BytesPerPixel = 3;

    public int Width { get; } = width;

    public int Height { get; } = height;

    public byte[] Pixels { get; } = new byte[width * height * BytesPerPixel];

    /// <summary>Copies a smaller picture into this one, by its top-left corner.</summary>
    public void Paste(Picture other, int left, int top)
    {
        for (var y = 0; y < other.Height; y++)
            other.Row(y).CopyTo(Row(top + y)[(left * BytesPerPixel)..]);
    }

    /// <summary>Writes a PNG file, and makes its folder if need be.</summary>
    public void Save(string path)
    {
        new FileInfo(path).Directory?.Create();
        using var file = File.Create(path);
        new ImageWriter().WritePng(Pixels, Width, Height, ColorComponents.RedGreenBlue, file);
    }

    internal Picture Flipped()
    {
        var flipped = new Picture(Width, Height);
        for (var y = 0; y < Height; y++)
            Row(y).CopyTo(flipped.Row(Height - 1 - y));
        return flipped;
    }

    private Span<byte> Row(int y) => Pixels.AsSpan(y * Width * BytesPerPixel, Width * BytesPerPixel);
}
