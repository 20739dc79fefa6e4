namespace Vantors.Engine.Drawing.Modelling;

/// <summary>The sets of triangles in a mesh, so that each pass draws only what it needs.</summary>
public enum MeshPart
{
    /// <summary>The solid shapes that make the silhouette.</summary>
    Body,

    /// <summary>Solid shapes too small for an outline or a shadow.</summary>
    Details,

    Glass,

    /// <summary>A coarse stand-in for the body, which casts its shadow.</summary>
    Shadow,
}

/// <summary>Vertices and triangles in growing lists. For each triangle, cross(b - a, c - a) points outward.</summary>
public sealed class MeshData
{
    private readonly List<int>[] _indices = [[], [], [], []];

    public List<Vertex> Vertices { get; } = [];

    public List<int> Indices(MeshPart part) => _indices[(int)part];

    public void Clear()
    {
        Vertices.Clear();
        foreach (var indices in _indices)
            indices.Clear();
    }

    /// <summary>The matrix that keeps normals at a right angle to faces which <paramref name="place"/> stretches.</summary>
    internal static Matrix4x4 NormalMatrix(in Matrix4x4 place) =>
        Matrix4x4.Invert(place, out var inverse) ? Matrix4x4.Transpose(inverse) : place;

    internal void Append(MeshData other, in Matrix4x4 place)
    {
        var first = Vertices.Count;
        var normals = NormalMatrix(place);
        foreach (var vertex in other.Vertices)
        {
            var normal = PackedNormal.Of(Vector3.TransformNormal(vertex.Normal.Direction, normals));
            Vertices.Add(vertex with { Position = Vector3.Transform(vertex.Position, place), Normal = normal });
        }

        var (second, third) = place.GetDeterminant() < 0 ? (2, 1) : (1, 2);
        for (var part = 0; part < _indices.Length; part++)
        {
            var source = other._indices[part];
            for (var i = 0; i < source.Count; i += 3)
                _indices[part].AddRange(first + source[i], first + source[i + second], first + source[i + third]);
        }
    }

    internal void TrimExcess()
    {
        Vertices.TrimExcess();
        foreach (var indices in _indices)
            indices.TrimExcess();
    }
}
