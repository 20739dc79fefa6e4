namespace Vantors.Engine.Drawing.Batching;

/// <summary>The space that a projection shows.</summary>
public readonly struct Frustum(Matrix4x4 worldToClip)
{
    public static readonly Frustum Everywhere = new(default);

    private readonly Matrix4x4 _columns = Matrix4x4.Transpose(worldToClip);

    /// <summary>False only for a box that lies wholly outside, and stays there while it slides by <paramref name="sweep"/>.</summary>
    public bool Touches(in Bounds box, Vector3 sweep = default)
    {
        var (center, extents, way) = (new Vector4(box.Center, 1), new Vector4(box.Extents, 0), new Vector4(sweep, 0));
        bool Reaches(Vector4 plane) =>
            Vector4.Dot(plane, center) + Vector4.Dot(Vector4.Abs(plane), extents) + MathF.Max(Vector4.Dot(plane, way), 0) >= 0;

        var (x, y, z, w) = (_columns.X, _columns.Y, _columns.Z, _columns.W);
        return Reaches(w + x) && Reaches(w - x) && Reaches(w + y) && Reaches(w - y) && Reaches(w + z) && Reaches(w - z);
    }
}
