using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens;

/// <summary>
/// Gives an object on a canvas a rectangle around its origin. The object stays free to be moved, turned and scaled: when the layout
/// changes, it is only shifted by the difference.
/// </summary>
public class Widget : Behaviour
{
    private Placement _placement = Placement.Fill;
    private Placement? _tallPlacement;
    private Vector2 _home;
    private float _homeScale = 1;

    /// <summary>The placement in force for the window's present shape.</summary>
    public Placement Placement
    {
        get => Canvas.IsWide ? _placement : _tallPlacement ?? _placement;
        set => Place(value);
    }

    public Vector2 Size { get; private set; }

    /// <summary>The offset from the anchors, including whatever has moved the object since it was placed.</summary>
    public Vector2 AnchoredPosition
    {
        get => Placement.Offset + Object.LocalPosition.XY - _home;
        set => Object.LocalPosition = new Vector3(_home + value - Placement.Offset, Object.LocalPosition.Z);
    }

    /// <summary>Keeps the pointer from whatever lies beneath, as a button does.</summary>
    public bool BlocksPointer { get; set; }

    /// <summary>Hides and disarms what the children put outside this rectangle.</summary>
    public bool Clips { get; set; }

    /// <summary>The rectangle in the object's own space.</summary>
    public Area LocalArea => Area.Around(Vector2.Zero, Size);

    /// <summary>The rectangle in canvas units from the middle of the window.</summary>
    public Area CanvasArea => LocalArea.Transformed(Object.LocalToWorld);

    /// <summary>The rectangle in pixels from the bottom-left corner.</summary>
    public Area ScreenArea => new(Canvas.ToScreen(CanvasArea.Min), Canvas.ToScreen(CanvasArea.Max));

    /// <summary>Sets the placement, and another for tall windows if they need their own.</summary>
    public void Place(Placement placement, Placement? tall = null)
    {
        _placement = placement;
        _tallPlacement = tall;
        Arrange();
    }

    /// <summary>Lays out this widget and all below it now, which otherwise happens at the end of the frame.</summary>
    public void Arrange()
    {
        if (Object is null)
            return;

        var parent = Object.Parent?.GetInParents<Widget>();
        Fit(parent?.Size ?? Canvas.Extent, Object.Parent?.Get<Layout>() is not null);
        ArrangeBelow(Object, Size);
    }

    public bool ContainsScreenPoint(Vector2 point) =>
        !CanvasArea.IsEmpty && LocalArea.Contains(Object.InverseTransformPoint(new Vector3(Canvas.FromScreen(point), 0)).XY);

    /// <summary>Adds this widget's own look, beneath that of its children.</summary>
    protected internal virtual void Paint(in Brush brush) { }

    protected override void OnEnable() => Arrange();

    internal void MoveHome(Vector2 home)
    {
        if (home == _home)
            return;

        Object.LocalPosition += new Vector3(home - _home, 0);
        _home = home;
    }

    /// <summary>Changes the height while the top edge of a widget that hangs from above stays where it is.</summary>
    internal void SetHeight(float height)
    {
        if (Size.Y == height)
            return;

        _placement = _placement with { Size = _placement.Size with { Y = height } };
        _tallPlacement = _tallPlacement is { } tall ? tall with { Size = tall.Size with { Y = height } } : null;
        Fit(Object.Parent?.GetInParents<Widget>()?.Size ?? Canvas.Extent, Object.Parent?.Get<Layout>() is not null);
    }

    private static void ArrangeBelow(SceneObject parent, Vector2 size)
    {
        var layout = parent.Get<Layout>();
        for (var i = 0; i < parent.Children.Count; i++)
        {
            var child = parent.Children[i];
            if (!child.ActiveSelf || child.Get<IModelStage>() is not null)
                continue;

            var widget = child.Get<Widget>();
            widget?.Fit(size, layout is not null);
            ArrangeBelow(child, widget?.Size ?? size);
        }

        layout?.Arrange();
    }

    private void Fit(Vector2 parentSize, bool isPlacedByLayout)
    {
        var placement = Placement;
        Size = placement.SizeIn(parentSize);
        if (!isPlacedByLayout)
            MoveHome(placement.CenterIn(parentSize));
        if (placement.Scale == _homeScale)
            return;

        Object.LocalScale *= placement.Scale / _homeScale;
        _homeScale = placement.Scale;
    }
}
