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
    public void Fill(DrawList list, DrawPass pass) => Fill(list, pass, new Frustum(list.View.WorldToClip), Vector3.Zero);

    /// <summary>Takes what lies in the sun's view, if a shadow as long as <paramref name="longestShadow"/> could be seen.</summary>
    public void FillWithCasters(DrawList list, in Frustum sunView, Vector3 longestShadow) =>
        Fill(list, DrawPass.Shadow, sunView, longestShadow);

    private void Fill(DrawList list, DrawPass pass, in Frustum frustum, Vector3 sweep)
    {
        var items = list.Items;
        var view = new Frustum(list.View.WorldToClip);
        _order.Clear();
        for (var i = 0; i < items.Length; i++)
        {
            if (!Belongs(items[i], pass) || !frustum.Touches(items[i].Bounds) || !view.Touches(items[i].Bounds, sweep))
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
            BatchFor(items[(int)entry]).Add(items[(int)entry]);
    }

    private static bool Belongs(in DrawItem item, DrawPass pass) => pass switch
    {
        DrawPass.Shadow => item is { HasShadows: true, IsSeeThrough: false, Props: not { Dissolve: > 0.5f } },
        DrawPass.Solid => !item.IsSeeThrough,
        _ => item.Tint.A > 0 && (item.IsSeeThrough || item.Mesh.HasGlass),
    };

    private Batch BatchFor(in DrawItem item)
    {
        // Bones and the place of a dissolve are told to the GPU for a whole call.
        if (item.Bones is not null || item.Props is { Dissolve: > 0 })
            return Begin(item);

        var effects = item.Props is { HasEffects: true } ? item.Props : null;
        var key = new Key(item.Mesh, item.Material, effects, item.HasShadows, item.IsMirrored, item.IsSeeThrough);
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

    private readonly record struct Key(
        Mesh Mesh, Material Material, MaterialProps? Effects, bool HasShadows, bool IsMirrored, bool IsSeeThrough)
    {
        public override int GetHashCode() => RuntimeHelpers.GetHashCode(Mesh);
    }
}
