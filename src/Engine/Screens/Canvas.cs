using Vantors.Engine.Cameras;

namespace Vantors.Engine.Screens;

/// <summary>
/// The root of widgets that cover the window. Its object stays at the origin, so the world position of anything on any canvas is in
/// canvas units from the middle of the window. To outlive a scene, let its object survive the scene change.
/// </summary>
public sealed class Canvas : Widget
{
    public const float Height = 1280;

    /// <summary>The column that every screen fits. A window narrower than 9:16 gets a canvas that is higher instead of narrower.</summary>
    public const float LeastWidth = 720;

    /// <summary>From this width on there is room for two columns side by side.</summary>
    public const float WideWidth = 1600;

    /// <summary>The size of the window in canvas units.</summary>
    public static Vector2 Extent => Display.Size / PixelsPerUnit;

    public static float PixelsPerUnit => MathF.Min(Display.Height / Height, Display.Width / LeastWidth);

    public static bool IsWide => Display.Aspect >= WideWidth / Height;

    /// <summary>Canvases with higher numbers lie on top.</summary>
    public int SortOrder { get; init; }

    /// <summary>The running canvases, bottom first.</summary>
    internal static List<Canvas> Running => Run.State<List<Canvas>>();

    protected internal override int Order => int.MaxValue;

    /// <summary>A point of the canvas in pixels from the bottom-left corner.</summary>
    public static Vector2 ToScreen(Vector2 canvasPoint) => canvasPoint * PixelsPerUnit + Display.Size / 2;

    public static Vector2 FromScreen(Vector2 screenPoint) => (screenPoint - Display.Size / 2) / PixelsPerUnit;

    protected override void OnEnable()
    {
        Running.Insert(Running.FindLastIndex(other => other.SortOrder <= SortOrder) + 1, this);
        Arrange();
    }

    protected override void OnLateUpdate() => Arrange();

    protected override void OnDisable() => Running.Remove(this);
}
