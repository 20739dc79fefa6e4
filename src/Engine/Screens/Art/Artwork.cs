using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens.Art;

/// <summary>A panel or an icon made of layers, bottom first. It is sharp at every size and never changes.</summary>
public sealed class Artwork(params ArtLayer[] layers)
{
    /// <summary>The start of the asset keys of the icons that text can show.</summary>
    public const string IconFolder = "Icons/";

    public IReadOnlyList<ArtLayer> Layers => layers;

    public void Paint(in Brush brush, Area area)
    {
        foreach (var layer in layers)
            layer.Paint(brush, area);
    }
}
