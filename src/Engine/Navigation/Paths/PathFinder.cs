/*
 * Turns two spots into the positions at which the way bends. Where the scout sees the end from the
 * start, those two are the whole way. Otherwise Search leaves a chain of portals in _corridor,
 * PullTight reads it to add bends to _corners, and Find then drops the bends that can be seen
 * past. Each call refills the same lists, so a finder can answer only one question at a time.
 */
using System.Runtime.InteropServices;
using Vantors.Engine.Navigation.Surface;

namespace Vantors.Engine.Navigation.Paths;

/// <summary>
/// Finds the portals between two spots of an island by A*, and pulls the way through them tight. Each portal is passed once, which
/// bounds the cost, so amid clutter the way may be a few percent longer than it need be.
/// </summary>
internal sealed class PathFinder(Scout scout)
{
    private readonly List<Crossing> _crossings = new(1024);
    private readonly PriorityQueue<int, float> _open = new(1024);
    private readonly List<Crossing> _corridor = new(128);
    private readonly List<Spot> _corners = new(32);
    private long _search;

    public void Find(Spot start, Spot end, List<Vector3> corners)
    {
        _corners.Clear();
        _corners.Add(start);
        if (!scout.Sees(start, end.Position))
        {
            Search(start, end);
            PullTight(end);
        }

        _corners.Add(end);
        corners.Clear();
        for (var i = 0; i < _corners.Count; i = FurthestSeenFrom(i))
            corners.Add(_corners[i].Position);
    }

    /// <summary>
    /// The funnel knows only its corridor, so a bend may still be skipped. If corner 0 sees 2 but
    /// not 3, this returns 2 and corner 1 is dropped. For the last corner it returns the count,
    /// which ends the loop in Find.
    /// </summary>
    private int FurthestSeenFrom(int corner)
    {
        var seen = corner + 1;
        while (seen + 1 < _corners.Count && scout.Sees(_corners[corner], _corners[seen + 1].Position))
            seen++;
        return seen;
    }

    private void Search(Spot start, Spot end)
    {
        // A new number makes the marks of earlier searches stale, so no portal has to be reset.
        _search++;
        _crossings.Clear();
        _open.Clear();
        _corridor.Clear();
        Leave(start.Cell, start.Point, 0, Crossing.None, end.Point);
        while (_open.TryDequeue(out var index, out _))
        {
            var crossing = _crossings[index];
            if (crossing.Portal.To == end.Cell)
            {
                for (; index != Crossing.None; index = _crossings[index].Before)
                    _corridor.Add(_crossings[index]);
                _corridor.Reverse();
                return;
            }

            // Several crossings can queue the same portal; the one with the lowest estimate comes
            // out first, and the rest are dropped here.
            if (crossing.Portal.Search == _search)
                continue;

            crossing.Portal.Search = _search;
            Leave(crossing.Portal.To, crossing.Point, crossing.Distance, index, end.Point);
        }
    }

    private void Leave(Cell cell, Vector2 from, float distance, int before, Vector2 goal)
    {
        for (var i = 0; i < cell.Portals.Count; i++)
        {
            var portal = cell.Portals[i];
            if (portal.Search == _search || (before != Crossing.None && portal.To == _crossings[before].From))
                continue;

            var point = portal.Between(from, goal);
            var crossing = new Crossing(cell, i, point, distance + Vector2.Distance(from, point), before);
            // Metres so far plus the straight line to the goal: 4 behind and 3 ahead queue as 7.
            // The count is the index that the crossing is about to get, so this must precede the
            // Add.
            _open.Enqueue(_crossings.Count, crossing.Distance + Vector2.Distance(point, goal));
            _crossings.Add(crossing);
        }
    }

    /// <summary>Narrows a funnel portal by portal; where one side would cross the other, that one is a corner.</summary>
    private void PullTight(Spot end)
    {
        var apex = _corners[0].Point;
        var (left, right, leftAt, rightAt) = (apex, apex, 0, 0);
        for (var i = 0; i <= _corridor.Count; i++)
        {
            // The end counts as a portal without width, so that a bend just before it is still
            // found.
            var (newLeft, newRight) = i < _corridor.Count ? (_corridor[i].Portal.Left, _corridor[i].Portal.Right) : (end.Point, end.Point);
            var passesLeft = (left - apex).Cross(newRight - apex) > 0 && Vector2.Distance(left, apex) > Cell.Seam;
            var passesRight = (right - apex).Cross(newLeft - apex) < 0 && Vector2.Distance(right, apex) > Cell.Seam;
            if (passesLeft || passesRight)
            {
                apex = passesLeft ? left : right;
                // The scan resumes behind the portal that gave the corner: with leftAt at 3, the
                // loop goes on at 4.
                i = passesLeft ? leftAt : rightAt;
                left = apex;
                right = apex;
                _corners.Add(_corridor[i].From.Nearest(apex));
                continue;
            }

            if ((right - apex).Cross(newRight - apex) >= 0 || Vector2.Distance(right, apex) <= Cell.Seam)
            {
                right = newRight;
                rightAt = i;
            }

            if ((left - apex).Cross(newLeft - apex) <= 0 || Vector2.Distance(left, apex) <= Cell.Seam)
            {
                left = newLeft;
                leftAt = i;
            }
        }
    }

    /// <summary>A way through one portal: where, after how many metres, and after which other crossing.</summary>
    private readonly record struct Crossing(Cell From, int PortalIndex, Vector2 Point, float Distance, int Before)
    {
        public const int None = -1;

        /// <summary>
        /// A reference into the cell's own list, so that the mark set by Search stays there.
        /// </summary>
        public ref Portal Portal => ref CollectionsMarshal.AsSpan(From.Portals)[PortalIndex];
    }
}
