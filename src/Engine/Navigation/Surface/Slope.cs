namespace Vantors.Engine.Navigation.Surface;

/// <summary>The plane of a floor: a point of it, and how much it rises with each metre along x and z.</summary>
internal readonly record struct Slope(Vector3 Origin, Vector2 Rise)
{
    public float HeightAt(Vector2 point) => Origin.Y + Vector2.Dot(Rise, point - Origin.XZ);

    public Vector3 Lift(Vector2 point) => point.AtHeight(HeightAt(point));

    public float HeightOf(Vector3 point) => point.Y - HeightAt(point.XZ);

    /// <summary>Shortens a line to the stretch that lies between two heights above the plane; false when there is none.</summary>
    public bool Trim(ref Vector3 from, ref Vector3 to, float low, float high)
    {
        var (first, last) = (HeightOf(from), HeightOf(to));
        if (MathF.Max(first, last) < low || MathF.Min(first, last) > high)
            return false;

        if (first != last)
        {
            var perMetre = (to - from) / (last - first);
            from += perMetre * (Math.Clamp(first, low, high) - first);
            to += perMetre * (Math.Clamp(last, low, high) - last);
        }

        return true;
    }

    /// <summary>The ground plan of the part of a block that lies between two heights above the plane.</summary>
    public Outline Footprint(in NavBlock block, float low, float high)
    {
        Span<Vector2> points = stackalloc Vector2[NavBlock.CornerCount * 3];
        var count = 0;
        for (var corner = 0; corner < NavBlock.CornerCount; corner++)
        {
            for (var axis = 1; axis < NavBlock.CornerCount; axis *= 2)
            {
                if ((corner & axis) != 0)
                    continue;

                var (from, to) = (block.Corner(corner), block.Corner(corner | axis));
                if (Trim(ref from, ref to, low, high))
                {
                    points[count++] = from.XZ;
                    points[count++] = to.XZ;
                }
            }
        }

        return Outline.Around(points[..count]);
    }
}
