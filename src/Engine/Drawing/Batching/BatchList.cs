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

    /// <summary>The solids that have an outline.</summary>
    Outline,

    /// <summary>From far to near.</summary>
    SeeThrough,
}

/// <summary>Culls and sorts the meshes of a picture, and groups those that can be drawn in one call.</summary>
public sealed class BatchList
{
    /// <summary>A crumb with more copies in the picture is worth a call of its own.</summary>
    private const int MostCrumbCopies = 16;

    private readonly List<Entry> _order = [];
    private readonly List<Batch> _batches = [];
    private readonly Dictionary<Key, int> _leaders = [];
    private readonly List<Instance> _instances = [];
    private readonly List<Vector4> _boneRows = [];
    private readonly List<(Mesh, Matrix4x4)> _crumbs = [];
    private readonly Dictionary<Mesh, int> _copies = [];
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
        _copies.Clear();
        for (var i = 0; i < items.Length; i++)
        {
            if (!Belongs(items[i], pass) || !frustum.Touches(items[i].Bounds) || !list.Frustum.Touches(items[i].Bounds, sweep))
                continue;

            // By the far side, or the ground, which is near everywhere, would be drawn before all that stands on it.
            var farSide = Vector3.Distance(items[i].Bounds.Center, list.View.Eye) + items[i].Bounds.Extents.Length();
            _order.Add(new Entry(Leader: 0, pass == DrawPass.SeeThrough ? -farSide : farSide, i));
            CollectionsMarshal.GetValueRefOrAddDefault(_copies, items[i].Mesh, out _)++;
        }

        _order.Sort();
        _leaders.Clear();
        for (var place = 0; place < _order.Count; place++)
            _order[place] = _order[place] with { Leader = LeaderOf(items[_order[place].Item], place, pass) };

        _order.Sort();
        Gather(items, pass);
    }

    private static bool Belongs(in DrawItem item, DrawPass pass) => pass switch
    {
        DrawPass.Shadow => item is { HasShadows: true, IsSeeThrough: false, Props: not { Dissolve: > 0.5f } },
        DrawPass.Solid => !item.IsSeeThrough,
        DrawPass.Outline => item.HasOutline,
        _ => item.Tint.A > 0 && (item.IsSeeThrough || item.Mesh.HasGlass),
    };

    private int LeaderOf(in DrawItem item, int place, DrawPass pass)
    {
        // The place of a dissolve is told to the GPU for a whole call.
        if (pass != DrawPass.Shadow && item.Props is { Dissolve: > 0 })
            return place;

        var look = pass is DrawPass.Shadow or DrawPass.Outline ? default : Look.Of(item);
        var key = IsJoined(item, pass) ? new Key(Mesh: null, look) : new Key(item.Mesh, look, item.Bones is not null, item.IsMirrored);
        return _leaders.TryAdd(key, place) ? place : _leaders[key];
    }

    /// <summary>A pattern lies in its mesh's own space, and would slide over a joined crumb.</summary>
    private bool IsJoined(in DrawItem item, DrawPass pass) =>
        item.IsCrumb && (pass == DrawPass.Shadow || !item.Mesh.HasPatterns) && _copies[item.Mesh] <= MostCrumbCopies;

    private void Gather(ReadOnlySpan<DrawItem> items, DrawPass pass)
    {
        _instances.Clear();
        _boneRows.Clear();
        _crumbs.Clear();
        _count = 0;
        for (var i = 0; i < _order.Count; i++)
        {
            ref readonly var item = ref items[_order[i].Item];
            if (_count == _batches.Count)
                _batches.Add(new Batch(_instances, _boneRows, _crumbs));
            if (i == 0 || _order[i].Leader != _order[i - 1].Leader)
                _batches[_count++].Begin(item);

            if (IsJoined(item, pass))
                _batches[_count - 1].AddCrumb(item);
            else
                _batches[_count - 1].Add(item);
        }
    }

    /// <param name="Leader">The place, by depth, of the first item that can share a call with this one.</param>
    private readonly record struct Entry(int Leader, float Depth, int Item) : IComparable<Entry>
    {
        public int CompareTo(Entry other) => (Leader, Depth, Item).CompareTo((other.Leader, other.Depth, other.Item));
    }

    /// <summary>What sets copies of a mesh apart, except in their shadows and outlines.</summary>
    private readonly record struct Look(Material Material, bool HasEffects, bool HasShine, bool HasShadows, bool IsSeeThrough)
    {
        public static Look Of(in DrawItem item) =>
            new(item.Material, item.Props is { HasEffects: true }, item.Mesh.HasShine, item.HasShadows, item.IsSeeThrough);
    }

    /// <param name="Mesh">Null for crumbs, which share a call whatever their meshes.</param>
    private readonly record struct Key(Mesh? Mesh, Look Look, bool IsSkinned = false, bool IsMirrored = false)
    {
        public override int GetHashCode() => RuntimeHelpers.GetHashCode(Mesh);
    }
}
