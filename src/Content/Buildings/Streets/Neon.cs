using Vantors.Engine.Drawing;

namespace Vantors.Content.Buildings.Streets;

/// <summary>Words of glowing tubes on a dark board, which hangs on a wall by the middle of its lower edge.</summary>
internal static class Neon
{
    private const float Pitch = 0.78f;
    private const float BoardHeight = 1.3f;

    private static readonly Vector2 Cell = new(0.125f, 0.14f);

    /// <summary>The strokes of each letter. A stroke lists its points as two digits each: x from 0 to 4 and y from 0 to 6.</summary>
    private static readonly Dictionary<char, string> Strokes = new()
    {
        ['A'] = "002640 1232",
        ['B'] = "00063645443342413000 0333",
        ['C'] = "4536160501103041",
        ['D'] = "00062644422000",
        ['E'] = "46060040 0333",
        ['G'] = "45361605011030414323",
        ['H'] = "0006 4046 0343",
        ['I'] = "2026 1030 1636",
        ['K'] = "0006 460340",
        ['L'] = "060040",
        ['M'] = "0006234640",
        ['N'] = "00064046",
        ['O'] = "100105163645413010",
        ['R'] = "00063645443303 2340",
        ['S'] = "453616050413334241301001",
        ['T'] = "0646 2026",
        ['U'] = "060110304146",
    };

    public static Piece[] Pieces { get; } =
    [
        Sign("Noodles", 0xFF5CD0),
        Sign("Cakes", 0x50E8F0),
        Sign("Garage", 0x70F080),
        Sign("Cinema", 0x50D0FF),
        Sign("Market", 0xFFC040),
        Sign("Bank", 0xFFD850),
        Sign("Hotel", 0xFF80B8),
        Sign("Bus", 0x60F0C8),
        Sign("Disco", 0xD070FF),
    ];

    /// <summary>Soft light around something that shines.</summary>
    public static void AddHalo(SceneObject piece, Vector3 center, Vector2 size, int color) => piece.AddChild("Halo", center)
        .Add(new SpriteRenderer { Shape = SpriteShape.Glow, Size = size, Color = Color.Hex(color, 0.5f), FacesCamera = true, Pull = 0.8f });

    private static Piece Sign(string word, int color) => new($"{word}Sign", kit => Write(kit, word.ToUpperInvariant(), color))
    {
        Extras = root => AddHalo(root, new(0, BoardHeight / 2, 0.3f), new(word.Length * Pitch + 3.5f, 3.2f), color),
    };

    private static void Write(MeshKit kit, string word, Paint color)
    {
        kit.Block(new(0, 0, 0.1f), new(word.Length * Pitch + 0.5f, BoardHeight, 0.2f), 0x2C2468, 0.09f);
        kit.CastsShadow = false;

        // Seen from +z, the reader's right is -x.
        using var readable = kit.Stretched(new(-1, 1, 1));
        kit.Row(word.Length, Pitch, i =>
        {
            foreach (var stroke in Strokes[word[i]].Split(' '))
            {
                Vector3[] path =
                    [.. stroke.Chunk(2).Select(point => new Vector3(new Vector2(point[0] - '2', point[1] - '3') * Cell, 0.27f))];
                using (kit.At(Vector3.Up * BoardHeight / 2))
                    kit.Pipe(path, 0.075f, Paint.Glow(color.Lighter(0.15f)));
            }
        });
    }
}
