using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Text;

namespace Vantors.Engine.Screens.Painting;

/// <summary>A letter or a shape as a small picture of distances to its edge, from which it is drawn sharp at any size.</summary>
public abstract class DistanceField(int width, int height, int spread)
{
    /// <summary>The plain Latin letters, digits and marks, and the shapes of all artwork among the assets.</summary>
    public static IEnumerable<DistanceField> Usual =>
    [
        .. Enumerable.Range('!', '~' - ' ').Select(letter => Font.Shared.GlyphOf((char)letter)),
        .. Run.Options.Assets.KeysOf<Artwork>()
            .SelectMany(key => Asset.Require<Artwork>(key).Layers.OfType<ShapeLayer>())
            .Select(layer => layer.Shape),
    ];

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>How many texels from the edge the distances reach, and so the widest outline.</summary>
    public int Spread { get; } = spread;

    /// <summary>Writes the rows from the top down: 255 deep inside, 0 far outside.</summary>
    public abstract void Bake(Span<byte> texels);

    protected byte Encode(float texelsOutside) => (byte)MathF.Round(Mathx.Clamp01(0.5f - texelsOutside / (2 * Spread)) * 255);
}

/// <summary>Keeps baked distance fields where the painter can read them.</summary>
public interface IFieldAtlas
{
    /// <summary>The texture coordinates of a field (left, top, right, bottom), which is baked when it is first asked for.</summary>
    Vector4 Locate(DistanceField field);
}
