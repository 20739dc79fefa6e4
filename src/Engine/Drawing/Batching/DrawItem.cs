namespace Vantors.Engine.Drawing.Batching;

/// <summary>One mesh in a <see cref="DrawList"/>.</summary>
public readonly record struct DrawItem(Mesh Mesh, Material Material, Matrix4x4 Place, MaterialProps? Props, bool HasShadows, Bounds Bounds)
{
    /// <summary>Null for a rigid mesh.</summary>
    public SceneObject?[]? Bones { get; init; }

    public Color Tint => Props?.Tint ?? Material.Tint;

    public bool IsSeeThrough => Tint.A < 1;

    /// <summary>A mirrored mesh shows its triangles the other way round.</summary>
    public bool IsMirrored => Place.GetDeterminant() < 0;
}

/// <summary>One point light in a <see cref="DrawList"/>.</summary>
public readonly record struct DrawLamp(Vector3 Position, float Reach, Light Light)
{
    public Bounds Bounds => Bounds.Around(Position, new Vector3(Reach));
}
