using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Elements;

/// <summary>Which edge of the safe area a widget keeps to.</summary>
public enum SafeAreaAlign
{
    Top,
    Bottom,
}

/// <summary>Anchors a bar to the top or bottom of the safe area, and above the publisher's banner if there can be one.</summary>
public sealed class AdjustToSafeArea : Behaviour
{
    /// <summary>The banner's height in pixels at 160 dots per inch.</summary>
    private const float OrvaneBannerSize = 100;

    public SafeAreaAlign Align { get; init; }

    public bool CanHaveOrvaneBanner { get; init; }

    /// <summary>A window has no notch: all of it is safe.</summary>
    public static Area GetSafeArea() => new(Vector2.Zero, Display.Size);

    public static float CalculateBannerSizeInPixels() => Display.Dpi / 160 * OrvaneBannerSize;

    protected override void OnStart()
    {
        var safeArea = GetSafeArea();
        var pixels = Align == SafeAreaAlign.Top
            ? safeArea.Max.Y
            : safeArea.Min.Y + (CanHaveOrvaneBanner ? CalculateBannerSizeInPixels() : 0);
        var widget = Object.Require<Widget>();
        widget.Placement = widget.Placement with
        {
            AnchorMin = widget.Placement.AnchorMin with { Y = pixels / Display.Height },
            AnchorMax = widget.Placement.AnchorMax with { Y = pixels / Display.Height },
        };
    }
}
