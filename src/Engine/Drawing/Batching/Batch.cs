using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing.Batching;

/// <summary>One copy of a mesh as the GPU reads it: the matrix as three rows that give x, y and z, and the tint.</summary>
public readonly record struct Instance(Vector4 X, Vector4 Y, Vector4 Z, Color Tint)
{
    public static Instance Of(in Matrix4x4 place, Color tint)
    {
        var rows = Matrix4x4.Transpose(place);
        return new Instance(rows.X, rows.Y, rows.Z, tint);
    }
}

/// <summary>Copies of a mesh that go into one draw call.</summary>
public sealed class Batch
{
    private readonly List<Instance> _instances = [];
    private DrawItem _first;

    /// <summary>Speaks for all copies, but for its place and tint.</summary>
    public ref readonly DrawItem First => ref _first;

    public ReadOnlySpan<Instance> Instances => CollectionsMarshal.AsSpan(_instances);

    public Bounds Bounds { get; private set; }

    internal void Begin(in DrawItem first)
    {
        (_first, Bounds) = (first, Bounds.Empty);
        _instances.Clear();
    }

    internal void Add(in DrawItem item)
    {
        _instances.Add(Instance.Of(item.Place, item.Tint));
        Bounds = Bounds.Including(item.Bounds);
    }
}
