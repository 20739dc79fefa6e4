using System.Runtime.InteropServices;
using Jitter2.Collision;

namespace Vantors.Engine.Collision.Queries;

/// <summary>
/// Every enabled collider, in one tree of boxes for each layer, so that a look for the floor does not wade through the crowd on it.
/// A move only leaves a note; the next query measures what has moved.
/// </summary>
internal sealed class ColliderSet
{
    private readonly DynamicTree?[] _trees = new DynamicTree?[32];
    private readonly List<ColliderProxy> _stale = [];
    private readonly List<ColliderProxy> _moved = [];
    private readonly List<Collider> _found = [];
    private readonly List<Hit> _hits = [];
    private readonly Stack<int> _branches = [];
    private int _usedLayers;
    private int _lastId;

    /// <summary>Makes the trees of these layers now. Each is a quarter of a megabyte, too much for the frame of a first spawn.</summary>
    public void Prepare(int layers)
    {
        for (; layers != 0; layers &= layers - 1)
            TreeOf(BitOperations.TrailingZeroCount(layers));
    }

    public void Add(Collider collider)
    {
        if (collider.Proxy is null)
        {
            collider.Id = ++_lastId;
            collider.Proxy = new ColliderProxy(collider);
        }

        MarkMoved(collider);
    }

    public void Remove(Collider collider)
    {
        if (collider.Proxy is not { IsInTree: true } proxy)
            return;

        proxy.IsInTree = false;
        _trees[proxy.Layer]!.RemoveProxy(proxy);
    }

    public void MarkMoved(Collider collider)
    {
        if (collider.Proxy is not { IsStale: false } proxy)
            return;

        proxy.IsStale = true;
        _stale.Add(proxy);
    }

    /// <summary>Fills a list with the colliders that have moved since the last call.</summary>
    public void TakeMoved(List<Collider> moved)
    {
        Refresh();
        moved.Clear();
        foreach (var proxy in _moved)
        {
            proxy.HasMoved = false;
            if (proxy.IsInTree)
                moved.Add(proxy.Collider);
        }

        _moved.Clear();
    }

    public bool CastNearest(in Cast cast, QueryFilter filter, out Hit hit)
    {
        var hits = Trace(cast, filter, nearestOnly: true);
        hit = hits.IsEmpty ? default : hits[0];
        return !hits.IsEmpty;
    }

    public int CastAll(in Cast cast, QueryFilter filter, Span<Hit> hits) => Physics.Fill(hits, Trace(cast, filter, nearestOnly: false));

    /// <summary>The colliders that touch a shape, oldest first. The next query overwrites them.</summary>
    public ReadOnlySpan<Collider> Overlapping(in Solid solid, QueryFilter filter)
    {
        var near = Near(solid.Bounds, filter);
        var count = 0;
        foreach (var collider in near)
        {
            if (solid.Overlaps(collider.Proxy!.Solid))
                near[count++] = collider;
        }

        return near[..count];
    }

    /// <summary>The colliders whose boxes touch a box, oldest first. The next query overwrites them.</summary>
    public Span<Collider> Near(Bounds box, QueryFilter filter)
    {
        _found.Clear();
        for (var layers = LayersFor(filter); layers != 0;)
            Gather(BeginWalk(ref layers), box, filter);

        _found.Sort(static (a, b) => a.Id - b.Id);
        return CollectionsMarshal.AsSpan(_found);
    }

    private void Gather(ReadOnlySpan<DynamicTree.Node> nodes, in Bounds box, QueryFilter filter)
    {
        while (_branches.TryPop(out var index))
        {
            ref readonly var node = ref nodes[index];
            if (box.Overlaps(new Bounds(node.ExpandedBox.Min, node.ExpandedBox.Max))
                && Descend(node) is { } proxy && box.Overlaps(proxy.Bounds) && filter.Admits(proxy.Collider))
            {
                _found.Add(proxy.Collider);
            }
        }
    }

    private ReadOnlySpan<Hit> Trace(in Cast cast, QueryFilter filter, bool nearestOnly)
    {
        _hits.Clear();
        if (!(cast.Length > 0))
            return [];

        var within = cast.Length;
        for (var layers = LayersFor(filter); layers != 0;)
            Follow(BeginWalk(ref layers), cast, filter, nearestOnly, ref within);

        _hits.Sort(static (a, b) => a.Distance == b.Distance ? a.Collider!.Id - b.Collider!.Id : a.Distance.CompareTo(b.Distance));
        return CollectionsMarshal.AsSpan(_hits);
    }

    private void Follow(ReadOnlySpan<DynamicTree.Node> nodes, in Cast cast, QueryFilter filter, bool nearestOnly, ref float within)
    {
        while (_branches.TryPop(out var index))
        {
            ref readonly var node = ref nodes[index];
            if (!cast.Passes(node.ExpandedBox.Min, node.ExpandedBox.Max, within)
                || Descend(node) is not { } proxy || !filter.Admits(proxy.Collider) || !cast.Meets(proxy.Solid, out var hit))
            {
                continue;
            }

            _hits.Add(hit with { Collider = proxy.Collider });
            if (nearestOnly)
                within = MathF.Min(within, hit.Distance);
        }
    }

    private int LayersFor(QueryFilter filter)
    {
        Refresh();
        return filter.Mask & _usedLayers;
    }

    /// <summary>Takes the lowest of the layers, and puts its tree's root on the walk.</summary>
    private ReadOnlySpan<DynamicTree.Node> BeginWalk(ref int layers)
    {
        var tree = _trees[BitOperations.TrailingZeroCount(layers)]!;
        layers &= layers - 1;
        if (tree.Root != DynamicTree.NullNode)
            _branches.Push(tree.Root);
        return tree.Nodes;
    }

    /// <summary>Gives a leaf's collider, or puts a branch's children on the walk.</summary>
    private ColliderProxy? Descend(in DynamicTree.Node node)
    {
        if (node.IsLeaf)
            return (ColliderProxy?)node.Proxy;

        _branches.Push(node.Left);
        _branches.Push(node.Right);
        return null;
    }

    private void Refresh()
    {
        foreach (var proxy in _stale)
        {
            proxy.IsStale = false;
            if (proxy.Collider.IsRunning)
                Place(proxy);
        }

        _stale.Clear();
    }

    private DynamicTree TreeOf(int layer) => _trees[layer] ??= new DynamicTree(static (_, _) => false);

    private void Place(ColliderProxy proxy)
    {
        var hasLeftItsRoom = proxy.Measure();
        var layer = proxy.Collider.Object.Layer;
        if (proxy.Layer != layer)
            Remove(proxy.Collider);

        var tree = TreeOf(layer);
        proxy.Layer = layer;
        _usedLayers |= 1 << layer;
        if (!proxy.IsInTree)
            tree.AddProxy(proxy, active: false);
        else if (hasLeftItsRoom)
            tree.Update(proxy);

        if (!proxy.HasMoved)
            _moved.Add(proxy);
        proxy.IsInTree = true;
        proxy.HasMoved = true;
    }
}
