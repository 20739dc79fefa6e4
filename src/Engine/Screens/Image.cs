using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens;

/// <summary>The way in which an <see cref="Image"/> appears as its fill amount grows.</summary>
public enum FillDirection
{
    Rightward,
    Upward,

    /// <summary>Like a clock's hand, from the top.</summary>
    Clockwise,
}

/// <summary>Shows a panel or an icon, whole or filled up to a share.</summary>
public sealed class Image : Graphic
{
    public Artwork? Artwork { get; set; }

    /// <summary>How much is shown, 0 to 1.</summary>
    public float FillAmount
    {
        get;
        set => field = Mathx.Clamp01(value);
    } = 1;

    public FillDirection FillDirection { get; set; }

    /// <summary>Shows the artwork of an asset key, or nothing for no key.</summary>
    public void SetArtwork(string? key) => Artwork = string.IsNullOrEmpty(key) ? null : Asset.Require<Artwork>(key);

    protected internal override void Paint(in Brush brush)
    {
        if (FillAmount > 0)
            Artwork?.Paint(brush.Tinted(Color) with { FillDirection = FillDirection, FillAmount = FillAmount }, LocalArea);
    }
}
