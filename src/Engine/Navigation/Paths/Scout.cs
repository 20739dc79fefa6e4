using System.Runtime.InteropServices;
using Vantors.Engine.Navigation.Surface;

namespace Vantors.Engine.Navigation.Paths;

/// <summary>Looks and moves in straight lines from cell to cell.</summary>
internal sealed class Scout
{
    /// <summary>A point that is further above or below a cell, in metres, is on another level.</summary>
    private const float SameLevel = 0.9f;

    private readonly Stack<Cell> _open = new(64);
    private long _visit;

    /// <summary>
    /// Whether one can walk straight to a point of the surface. A line that cuts into a wall's margin by less than a seam may count as
    /// either, depending on the cell from which it starts.
    /// </summary>
    public bool Sees(Spot from, Vector3 target)
    {
        var (start, end) = (from.Point, target.XZ);
        var direction = (end - start).Normalized;
        for (Begin(from.Cell); _open.TryPop(out var cell);)
        {
            if (Holds(cell, target))
                return true;

            foreach (ref var portal in CollectionsMarshal.AsSpan(cell.Portals))
            {
                if (direction.Cross(portal.Left - start) > -Cell.Seam && direction.Cross(portal.Right - start) < Cell.Seam
                    && portal.Beyond(end) > -Cell.Seam && portal.Beyond(start) < Cell.Seam)
                {
                    Enter(portal.To);
                }
            }
        }

        return false;
    }

    /// <summary>Takes a short step, sliding along whatever wall is in its way.</summary>
    public Spot Slide(Spot from, Vector2 step)
    {
        var (target, middle, reach) = (from.Point + step, from.Point + step / 2, step.Length() / 2 + Cell.Seam);
        var best = from;
        for (Begin(from.Cell); _open.TryPop(out var cell);)
        {
            var spot = cell.Nearest(target);
            if (spot.Point == target)
                return spot;

            if (Vector2.DistanceSquared(spot.Point, target) < Vector2.DistanceSquared(best.Point, target))
                best = spot;

            foreach (ref var portal in CollectionsMarshal.AsSpan(cell.Portals))
            {
                if (Vector2.Distance(portal.Nearest(middle), middle) <= reach)
                    Enter(portal.To);
            }
        }

        return AcrossSeam(from.Cell, target) ?? best;
    }

    /// <summary>A step that ends in the seam between two cells goes on to its far side, or short steps would never get over.</summary>
    private static Spot? AcrossSeam(Cell cell, Vector2 target)
    {
        foreach (ref var portal in CollectionsMarshal.AsSpan(cell.Portals))
        {
            if (portal.Beyond(target) > 0 && portal.To.Nearest(target) is var spot && Vector2.Distance(spot.Point, target) <= Cell.Seam)
                return spot;
        }

        return null;
    }

    private static bool Holds(Cell cell, Vector3 point) =>
        cell.Bounds.Grown(SameLevel).Contains(point)
        && cell.Nearest(point.XZ).Position - point is var miss
        && MathF.Abs(miss.Y) < SameLevel
        && miss.XZ.Length() < Cell.Seam;

    private void Begin(Cell first)
    {
        _visit++;
        _open.Clear();
        Enter(first);
    }

    private void Enter(Cell cell)
    {
        if (cell.Visit == _visit)
            return;

        cell.Visit = _visit;
        _open.Push(cell);
    }
}
