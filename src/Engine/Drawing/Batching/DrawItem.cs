namespace Vantors.Engine.Drawing.Batching;

/// <summary>One mesh in a <see cref="DrawList"/>.</summary>
public readonly record struct DrawItem(Mesh Mesh, Material Material, Matrix4x4 Place, MaterialProps? Props, bool HasShadows, Bounds Bounds)
{
    private const int CrumbTriangles = 150;
    private const float CrumbRadius = 2;

    /// <summary>Null for a rigid mesh.</summary>
    public SceneObject?[]? Bones { get; init; }

    /// <summary>Is applied after the bones. It only scales and shifts: the size, and then the shift.</summary>
    public (float Size, Vector3 Shift) BoneWarp { get; init; } = (1, Vector3.Zero);

    public bool HasOutline => Material.IsFigure && !IsSeeThrough && Props is not ({ Dissolve: > 0 } or { Pallor: >= 1 });

    public Color Tint => Props?.Tint ?? Material.Tint;

    public bool IsSeeThrough => Tint.A < 1;

    /// <summary>A mirrored mesh shows its triangles the other way round.</summary>
    public bool IsMirrored => Place.GetDeterminant() < 0;

    /// <summary>A brick, a splinter or the limb of a tin frog: so small that placing its vertices costs less than a call.</summary>
    internal bool IsCrumb => this is { Bones: null, Props: null, IsSeeThrough: false }
        && Mesh is { TriangleCount: <= CrumbTriangles, HasGlass: false } && Bounds.Extents.Length() <= CrumbRadius;

    internal DrawItem Warped(in Matrix4x4 warp) => this with
    {
        Place = Place * warp,
        Bounds = Bounds.Transformed(warp),
        BoneWarp = (BoneWarp.Size * warp.M11, Vector3.Transform(BoneWarp.Shift, warp)),
    };
}

/// <summary>One point light in a <see cref="DrawList"/>.</summary>
public readonly record struct DrawLamp(Vector3 Position, float Reach, Light Light)
{
    public Bounds Bounds => Bounds.Around(Position, new Vector3(Reach));
}
