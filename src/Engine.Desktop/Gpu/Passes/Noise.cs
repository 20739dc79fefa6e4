namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Four octaves of value noise that tile, for wisps in the sky and the edges of smoke.</summary>
internal static class Noise
{
    private const int Size = 256;
    private const int FinestCells = 64;

    public static Texture Create(Device device)
    {
        var lattice = new byte[FinestCells * FinestCells];
        new Random(3).NextBytes(lattice);

        var pixels = new byte[Size * Size];
        for (var i = 0; i < pixels.Length; i++)
        {
            var sum = 0f;
            for (var cells = 8; cells <= FinestCells; cells *= 2)
                sum += Sample(lattice, new Vector2(i % Size, i / Size) * cells / Size, cells) * 8 / cells;
            pixels[i] = (byte)(sum / 1.875f);
        }

        return Texture.Grey(device, Size, Size, pixels, repeats: true);
    }

    private static float Sample(byte[] lattice, Vector2 point, int cells)
    {
        float At(int right, int up) => lattice[((int)point.X + right) % cells + ((int)point.Y + up) % cells * FinestCells];
        var (x, y) = (Mathx.SmoothStep(point.X % 1), Mathx.SmoothStep(point.Y % 1));
        return float.Lerp(float.Lerp(At(0, 0), At(1, 0), x), float.Lerp(At(0, 1), At(1, 1), x), y);
    }
}
