namespace Vantors.Engine.Screens;

/// <summary>
/// Where a widget lies in its parent, in canvas units with y up. The anchors are shares of the parent's rectangle; the widget is as
/// large as their span plus <paramref name="Size"/>, and its <paramref name="Pivot"/> lies <paramref name="Offset"/> from theirs.
/// </summary>
public readonly record struct Placement(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Offset, Vector2 Size)
{
    public static readonly Placement Fill = Inset(0);

    /// <summary>Shrinks or grows the widget with all that is in it.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>A size whose middle lies (x, y) from the parent's middle.</summary>
    public static Placement Center(float width, float height, float x = 0, float y = 0) => Pinned(0.5f, 0.5f, width, height, x, y);

    /// <summary>A size that hangs a margin below the parent's top edge.</summary>
    public static Placement Top(float width, float height, float margin = 0, float x = 0) => Pinned(0.5f, 1, width, height, x, -margin);

    public static Placement Bottom(float width, float height, float margin = 0, float x = 0) => Pinned(0.5f, 0, width, height, x, margin);

    public static Placement Left(float width, float height, float margin = 0, float y = 0) => Pinned(0, 0.5f, width, height, margin, y);

    public static Placement Right(float width, float height, float margin = 0, float y = 0) => Pinned(1, 0.5f, width, height, -margin, y);

    public static Placement TopLeft(float width, float height, float left = 0, float top = 0) => Pinned(0, 1, width, height, left, -top);

    public static Placement TopRight(float width, float height, float right = 0, float top = 0) =>
        Pinned(1, 1, width, height, -right, -top);

    public static Placement BottomLeft(float width, float height, float left = 0, float bottom = 0) =>
        Pinned(0, 0, width, height, left, bottom);

    public static Placement BottomRight(float width, float height, float right = 0, float bottom = 0) =>
        Pinned(1, 0, width, height, -right, bottom);

    /// <summary>The parent's rectangle less a margin all round.</summary>
    public static Placement Inset(float margin) => Inset(margin, margin, margin, margin);

    public static Placement Inset(float left, float top, float right, float bottom) =>
        new(Vector2.Zero, Vector2.One, new Vector2(0.5f), new Vector2(left - right, bottom - top) / 2,
            -new Vector2(left + right, top + bottom));

    /// <summary>A strip as wide as the parent less its side margins, hanging from the top.</summary>
    public static Placement TopStrip(float height, float margin = 0, float sides = 0) =>
        Top(-2 * sides, height, margin) with { AnchorMin = Vector2.UnitY, AnchorMax = Vector2.One };

    public static Placement BottomStrip(float height, float margin = 0, float sides = 0) =>
        Bottom(-2 * sides, height, margin) with { AnchorMin = Vector2.Zero, AnchorMax = Vector2.UnitX };

    public Placement Scaled(float scale) => this with { Scale = scale };

    internal Vector2 SizeIn(Vector2 parent) => Vector2.Max(Vector2.Zero, (AnchorMax - AnchorMin) * parent + Size);

    internal Vector2 CenterIn(Vector2 parent)
    {
        var middle = new Vector2(0.5f);
        return (Vector2.Lerp(AnchorMin, AnchorMax, Pivot) - middle) * parent + Offset + (middle - Pivot) * SizeIn(parent) * Scale;
    }

    private static Placement Pinned(float across, float up, float width, float height, float x, float y)
    {
        var anchor = new Vector2(across, up);
        return new Placement(anchor, anchor, anchor, new Vector2(x, y), new Vector2(width, height));
    }
}
