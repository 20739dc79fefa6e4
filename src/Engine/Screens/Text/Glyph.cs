using System.Buffers;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens.Text;

/// <summary>One letter of the font. It is given by its box in fine pixels, several of which make a texel of its field.</summary>
internal sealed class Glyph(int index, float advance, int left, int top, int fineWidth, int fineHeight)
    : DistanceField(fineWidth / Fineness + 2 * Margin + 1, fineHeight / Fineness + 2 * Margin + 1, Margin)
{
    public const int FinePerLine = TexelsPerLine * Fineness;

    private const int TexelsPerLine = 80;
    private const int Fineness = 5;
    private const int Margin = 11;
    private const int FineMargin = Margin * Fineness;

    public int Index => index;

    public float Advance => advance;

    public bool IsBlank => fineWidth == 0;

    /// <summary>Where the field lies for a pen on the baseline.</summary>
    public Area AreaAt(Vector2 pen, float size)
    {
        var corner = pen + new Vector2(left - FineMargin, top + FineMargin) * size / FinePerLine;
        var extent = new Vector2(Width, Height) * size / TexelsPerLine;
        return new Area(corner with { Y = corner.Y - extent.Y }, corner with { X = corner.X + extent.X });
    }

    // An exact distance transform in two sweeps: first down each column, then along the row of each texel.
    public override void Bake(Span<byte> texels)
    {
        var (stride, count) = (Width * Fineness, Width * Height * Fineness * Fineness);
        var scratch = ArrayPool<byte>.Shared.Rent(2 * count);
        var coverage = scratch.AsSpan(0, count);
        var vertical = scratch.AsSpan(count, count);
        coverage.Clear();
        Font.Shared.Rasterise(index, coverage[(FineMargin * stride + FineMargin)..], fineWidth, fineHeight, stride);
        MeasureColumns(coverage, vertical, stride);

        for (var i = 0; i < Width * Height; i++)
        {
            var row = (i / Width * Fineness + Fineness / 2) * stride;
            var fine = DistanceInRow(coverage.Slice(row, stride), vertical.Slice(row, stride), i % Width * Fineness + Fineness / 2);
            texels[i] = Encode(fine / Fineness);
        }

        ArrayPool<byte>.Shared.Return(scratch);
    }

    private static bool Differ(byte a, byte b) => (a ^ b) > 127;

    /// <summary>For each pixel, how far up or down the nearest pixel on the other side of the edge is.</summary>
    private static void MeasureColumns(ReadOnlySpan<byte> coverage, Span<byte> vertical, int stride)
    {
        vertical.Fill(FineMargin + 1);
        for (var i = stride; i < vertical.Length; i++)
            vertical[i] = (byte)(Differ(coverage[i], coverage[i - stride]) ? 1 : Math.Min(vertical[i], vertical[i - stride] + 1));
        for (var i = vertical.Length - stride - 1; i >= 0; i--)
            vertical[i] = (byte)(Differ(coverage[i], coverage[i + stride]) ? 1 : Math.Min(vertical[i], vertical[i + stride] + 1));
    }

    private static float DistanceInRow(ReadOnlySpan<byte> coverage, ReadOnlySpan<byte> vertical, int column)
    {
        int reach = vertical[column], best = reach * reach;
        for (var x = Math.Max(column - reach, 0); x <= Math.Min(column + reach, coverage.Length - 1); x++)
            best = Math.Min(best, (x - column) * (x - column) + (Differ(coverage[x], coverage[column]) ? 0 : vertical[x] * vertical[x]));
        return (MathF.Sqrt(best) - 0.5f) * (coverage[column] > 127 ? -1 : 1);
    }
}
