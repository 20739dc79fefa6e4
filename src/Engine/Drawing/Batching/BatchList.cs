using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing.Batching;

/// <summary>Which meshes of a picture a <see cref="BatchList"/> takes, and in which order.</summary>
public enum DrawPass
{
    /// <summary>What casts a shadow.</summary>
    Shadow,

    /// <summary>From near to far, so that hidden pixels are not shaded.</summary>
    Solid,

    /// <summary>From far to near.</summary>
    SeeThrough,
}

/// <summary>Culls and sorts the meshes of a picture, and groups those that can be drawn in one call.</summary>
public sealed class BatchList
{
    private readonly List<long> _order = [];
    private readonly List<Batch> _batches = [];
    private readonly Dictionary<Key, Batch> _open = [];
    private int _count;

    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(_batches)[.._count];

    /// <summary>Takes what the list's view shows.</summary>
    public void Fill(DrawList list, DrawPass pass) => Fill(list, pass, list.Frustum, Vector3.Zero);

    /// <summary>Takes what lies in the sun's view, if a shadow as long as <paramref name="longestShadow"/> could be seen.</summary>
    public void FillWithCasters(DrawList list, in Frustum sunView, Vector3 longestShadow) =>
        Fill(list, DrawPass.Shadow, sunView, longestShadow);

    private void Fill(DrawList list, DrawPass pass, in Frustum frustum, Vector3 sweep)
    {
        var items = list.Items;
        _order.Clear();
        for (var i = 0; i < items.Length; i++)
        {
            if (!Belongs(items[i], pass) || !frustum.Touches(items[i].Bounds) || !list.Frustum.Touches(items[i].Bounds, sweep))
                continue;

            // By the far side, or the ground, which is near everywhere, would be drawn before all that stands on it.
            var farSide = Vector3.Distance(items[i].Bounds.Center, list.View.Eye) + items[i].Bounds.Extents.Length();
            _order.Add((long)BitConverter.SingleToInt32Bits(farSide) << 32 | (uint)i);
        }

        _order.Sort();
        if (pass == DrawPass.SeeThrough)
            _order.Reverse();

        _open.Clear();
        _count = 0;
        foreach (var entry in _order)
            BatchFor(items[(int)entry], pass).Add(items[(int)entry]);
    }

    private static bool Belongs(in DrawItem item, DrawPass pass) => pass switch
    {
        DrawPass.Shadow => item is { HasShadows: true, IsSeeThrough: false, Props: not { Dissolve: > 0.5f } },
        DrawPass.Solid => !item.IsSeeThrough,
        _ => item.Tint.A > 0 && (item.IsSeeThrough || item.Mesh.HasGlass),
    };

    private Batch BatchFor(in DrawItem item, DrawPass pass)
    {
        // The place of a dissolve is told to the GPU for a whole call.
        if (pass != DrawPass.Shadow && item.Props is { Dissolve: > 0 })
            return Begin(item);

        var key = new Key(item.Mesh, IsSkinned: item.Bones is not null, item.IsMirrored, pass == DrawPass.Shadow ? default : Look.Of(item));
        return CollectionsMarshal.GetValueRefOrAddDefault(_open, key, out _) ??= Begin(item);
    }

    private Batch Begin(in DrawItem item)
    {
        if (_count == _batches.Count)
            _batches.Add(new Batch());

        var batch = _batches[_count++];
        batch.Begin(item);
        return batch;
    }

    /// <summary>What sets copies of a mesh apart, except in their shadows.</summary>
    private readonly record struct Look(Material Material, MaterialProps? Effects, bool HasShadows, bool IsSeeThrough)
    {
        public static Look Of(in DrawItem item) =>
            new(item.Material, item.Props is { HasEffects: true } ? item.Props : null, item.HasShadows, item.IsSeeThrough);
    }

    private readonly record struct Key(Mesh Mesh, bool IsSkinned, bool IsMirrored, Look Look)
    {
        public override int GetHashCode() => RuntimeHelpers.GetHashCode(Mesh);
    }
}
