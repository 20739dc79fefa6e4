using Vantors.Engine.Drawing;

namespace Vantors.Content.Buildings.Streets;

/// <summary>Words of glowing tubes on a dark board, which hangs on a wall by the middle of its lower edge.</summary>
internal static class Neon
{
    private const float BoardHeight = 1.3f;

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
        .Add(new SpriteRenderer { Shape = SpriteShape.Glow, Size = size, Color = Color.Hex(color, 0.7f), FacesCamera = true, Pull = 0.8f });

    /// <summary>Light that lies on the ground.</summary>
    public static void AddPool(SceneObject piece, Vector3 center, Vector2 size, int color) => piece.AddChild("Pool", center, new(90, 0, 0))
        .Add(new SpriteRenderer { Shape = SpriteShape.Glow, Size = size, Color = Color.Hex(color, 0.4f) });

    private static Piece Sign(string word, int color) => new($"{word}Sign", kit => Write(kit, word.ToUpperInvariant(), color))
    {
        Extras = root => AddHalo(root, new(0, BoardHeight / 2, 0.3f), new(word.Length * SignWriting.Pitch + 3.5f, 3.2f), color),
    };

    private static void Write(MeshKit kit, string word, Paint color)
    {
        kit.Block(new(0, 0, 0.1f), new(word.Length * SignWriting.Pitch + 0.5f, BoardHeight, 0.2f), 0x2C2468, 0.09f);
        kit.CastsShadow = false;
        using (kit.At(new Vector3(0, BoardHeight / 2, 0.27f)))
            kit.Trace(word, path => kit.Pipe(path, 0.09f, Paint.Glow(color.Lighter(0.4f))));
    }
}
