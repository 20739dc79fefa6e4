/*
 * Compares the overlaps found in this Report with those of the last one: a pair only in the old
 * list exits, a new one enters, one in both stays. Consider merely queues a collider, which can
 * become a watcher at the next Report. Both pair lists must stay in Pair order, because membership
 * is tested by binary search.
 */
namespace Vantors.Engine.Collision.Queries;

/// <summary>Tells each <see cref="ITriggerListener"/> what comes, stays and goes. Triggers that nobody listens to cost nothing.</summary>
internal sealed class TriggerWatch
{
    private readonly List<Collider> _newcomers = [];
    private readonly List<Collider> _watchers = [];
    private List<Pair> _before = [];
    private List<Pair> _now = [];

    public void Consider(Collider collider) => _newcomers.Add(collider);

    public void Report()
    {
        UpdateWatchers();
        (_before, _now) = (_now, _before);
        _now.Clear();
        // Watchers are sorted by id and Near yields its colliders by id, so the list comes out in
        // Pair order without a sort. No listener is told until the search is over, as a query of
        // its own would overwrite Near's result.
        foreach (var watcher in _watchers)
            FindPairs(watcher);

        foreach (var pair in _before)
        {
            if (_now.BinarySearch(pair) < 0)
                ReportExit(pair);
        }

        var kept = 0;
        for (var i = 0; i < _now.Count; i++)
        {
            // An earlier listener of this step may have switched either off. What was never said to enter does not exit.
            var (pair, isNew) = (_now[i], _before.BinarySearch(_now[i]) < 0);
            // A known pair that was switched off is kept without a call, so the next Report misses
            // it and sends the exit. Since kept never passes i, packing in place loses nothing and
            // keeps the order.
            if (pair.IsOn || !isNew)
                _now[kept++] = pair;
            if (pair.IsOn)
                ReportInside(pair, isNew);
        }

        _now.RemoveRange(kept, _now.Count - kept);
    }

    private static void ReportExit(Pair pair) =>
        Listeners.Tell<ITriggerListener, Collider>(pair.Watcher, pair.Other, static (listener, other) => listener.OnTriggerExit(other));

    private static void ReportInside(Pair pair, bool isNew) =>
        Listeners.Tell<ITriggerListener, Collider>(pair.Watcher, pair.Other, isNew
            ? static (listener, other) => listener.OnTriggerEnter(other)
            : static (listener, other) => listener.OnTriggerStay(other));

    private void UpdateWatchers()
    {
        // Dropping a watcher leaves its old pairs without a match, which brings their exits.
        _watchers.RemoveAll(static watcher => !watcher.IsRunning);
        if (_newcomers.Count == 0)
            return;

        foreach (var collider in _newcomers)
        {
            if (collider.IsRunning && Listeners.Exist<ITriggerListener>(collider) && !_watchers.Contains(collider))
                _watchers.Add(collider);
        }

        _newcomers.Clear();
        _watchers.Sort(static (a, b) => a.Id - b.Id);
    }

    private void FindPairs(Collider watcher)
    {
        var body = watcher.AttachedBody;
        var solid = watcher.Measure();
        foreach (var other in Run.State<ColliderSet>().Near(solid.Bounds, new QueryFilter(watcher.TriggerMask, Triggers.Include)))
        {
            if ((watcher.IsTrigger || other.IsTrigger) && other.Object != watcher.Object && (body is null || other.AttachedBody != body)
                && solid.Overlaps(other.Proxy!.Solid))
            {
                _now.Add(new Pair(watcher, other));
            }
        }
    }

    private readonly record struct Pair(Collider Watcher, Collider Other) : IComparable<Pair>
    {
        public bool IsOn => Watcher.IsRunning && Other is { IsRunning: true, Exists: true };

        public int CompareTo(Pair pair) => Watcher == pair.Watcher ? Other.Id - pair.Other.Id : Watcher.Id - pair.Watcher.Id;
    }
}
