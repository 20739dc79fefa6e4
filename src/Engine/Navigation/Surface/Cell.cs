using System.Runtime.CompilerServices;

namespace Vantors.Engine.Navigation.Surface;

/// <summary>A patch of the surface with the ways out of it. Within it, every straight line is free.</summary>
internal sealed class Cell
{
    /// <summary>How far apart, in metres, two edges may lie and still be the same.</summary>
    public const float Seam = 0.01f;

    private Outline _outline;

    public ref readonly Outline Outline => ref _outline;

    public Slope Slope { get; private set; }

    public Bounds Bounds { get; private set; }

    public List<Portal> Portals { get; } = new(8);

    /// <summary>Cells have the same number when one can walk from one to the other.</summary>
    public int Island { get; set; }

    /// <summary>The number of the last look around that came by.</summary>
    public long Visit { get; set; }

    public void Become(in Patch patch)
    {
        _outline = patch.Outline;
        Slope = patch.Slope;
        Bounds = Bounds.Empty;
        for (var i = 0; i < _outline.Count; i++)
            Bounds = Bounds.Including(Slope.Lift(_outline[i]));
    }

    public Spot Nearest(Vector2 point) => new(this, Slope.Lift(_outline.Nearest(point)));

    /// <summary>Opens a portal wherever an edge runs along one of another cell, no more than a step above or below it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // the first bake is over before the compiler would come round to it
    public void LinkTo(Cell other, float step)
    {
        if (other == this || !Bounds.Overlaps(Bounds.Around(other.Bounds.Center, other.Bounds.Extents + new Vector3(Seam, step, Seam))))
            return;

        for (var edge = 0; edge < _outline.Count; edge++)
        {
            var (start, along) = (_outline[edge], _outline.After(edge) - _outline[edge]);
            var length = along.Length();
            along /= length;
            for (var i = 0; i < other._outline.Count; i++)
            {
                // The other's edge runs the opposite way.
                var (near, far) = (other._outline.After(i) - start, other._outline[i] - start);
                var (first, last) = (Vector2.Dot(near, along), Vector2.Dot(far, along));
                var (from, to) = (MathF.Max(first, 0), MathF.Min(last, length));
                if (to - from < Seam / 2)
                    continue;

                var (gap, widening) = (along.Cross(near), along.Cross(far - near) / (last - first));
                if (MathF.Abs(gap + widening * (from - first)) > Seam || MathF.Abs(gap + widening * (to - first)) > Seam)
                    continue;

                var (right, left) = (Slope.Lift(start + along * from), Slope.Lift(start + along * to));
                if (other.Slope.Trim(ref right, ref left, -step, step))
                    Portals.Add(new Portal(other, edge, left.XZ, right.XZ, along));
            }
        }
    }
}
