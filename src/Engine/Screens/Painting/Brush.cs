namespace Vantors.Engine.Screens.Painting;

/// <summary>Paints in a widget's own space, with the fading, tinting and clipping that its ancestors ask for.</summary>
public readonly record struct Brush(PaintList List, Matrix4x4 Matrix)
{
    /// <summary>Grey things keep a little blue, like all shade in the game.</summary>
    private static readonly Vector3 GreyHue = new(0.86f, 0.9f, 1.06f);

    public Color Tint { get; init; } = Color.White;

    /// <summary>Added to every colour channel.</summary>
    public float Light { get; init; }

    /// <summary>How much of the colour is drained, 0 to 1.</summary>
    public float Grey { get; init; }

    public Area Clip { get; init; } = Area.Everywhere;

    public FillDirection FillDirection { get; init; }

    public float FillAmount { get; init; } = 1;

    public Brush Tinted(Color color) => this with { Tint = Tint * color };

    /// <summary>A brush whose origin lies at a point, turned anticlockwise by some degrees.</summary>
    public Brush At(Vector2 point, float degrees) => this with
    {
        Matrix = Matrix4x4.CreateRotationZ(degrees * Mathx.DegreesToRadians) * Matrix4x4.CreateTranslation(point.X, point.Y, 0) * Matrix,
    };

    public void Box(Area area, in Coat coat, float radius, float blur = 0)
    {
        var look = new Vector4(MathF.Min(radius, MathF.Min(area.Size.X, area.Size.Y) / 2), coat.Outline, blur, 0);
        Add(PatchKind.Box, area, coat, look, area.Max.Y, area.Min.Y);
    }

    public void Glow(Area area, Color color, int rays) =>
        Add(PatchKind.Glow, area, new Coat(color, color), new Vector4(rays, 0, 0, 0), area.Max.Y, area.Min.Y);

    /// <summary>Paints a letter or a shape, with its gradient running between two heights.</summary>
    public void Field(DistanceField field, Area area, in Coat coat, float gradientTop, float gradientBottom)
    {
        var spread = area.Size.Y / field.Height * field.Spread;
        var look = new Vector4(2 * spread, MathF.Min(coat.Outline, spread * 0.85f), 0, 0);
        Add(PatchKind.Field, area, coat, look, gradientTop, gradientBottom, field);
    }

    internal void Model(ModelView view)
    {
        var area = view.LocalArea.Transformed(Matrix);
        if (!area.Within(Clip).IsEmpty)
            List.Add(new ModelSlot(view, List.Patches.Length, area, area.Within(Clip), Tint.A));
    }

    private void Add(PatchKind kind, Area area, in Coat coat, Vector4 look, float top, float bottom, DistanceField? field = null)
    {
        if (area.IsEmpty || Tint.A <= 0)
            return;

        var (center, half) = (area.Center, area.Size / 2);
        List.Add(new Patch(
            new Vector4(Vector3.Transform(new Vector3(center, 0), Matrix), (float)kind),
            Matrix.X with { W = half.X },
            Matrix.Y with { W = half.Y },
            field is null ? default : List.Atlas.Locate(field),
            Shade(coat.Top),
            Shade(coat.Bottom),
            Shade(coat.Line) with { W = Tint.A },
            look,
            new Vector4((float)FillDirection, FillAmount, top - center.Y, bottom - center.Y),
            new Vector4(Clip.Min, Clip.Max.X, Clip.Max.Y)));
    }

    private Vector4 Shade(Color color)
    {
        var rgb = (color * Tint).ToVector().AsVector3();
        var grey = GreyHue * Vector3.Dot(rgb, new Vector3(0.3f, 0.55f, 0.15f));
        return new Vector4(Vector3.Clamp(Vector3.Lerp(rgb, grey, Grey) + new Vector3(Light), Vector3.Zero, Vector3.One), color.A);
    }
}
