using System.Runtime.CompilerServices;

namespace Vantors.Engine.Drawing.Modelling;

/// <summary>A cross-section of a hull: where it lies along z, the height of its centre, and half its width and height.</summary>
public readonly record struct HullSection(float Z, float Y, float HalfWidth, float HalfHeight);

// Shapes that are a skin over rings of points.
public sealed partial class MeshKit
{
    /// <summary>A pole keeps this radius so that it has a normal; its vertices are then rounded together.</summary>
    private const float PoleRadius = 1e-4f;

    /// <summary>An ellipsoid at <paramref name="roundness"/> 1, a cushion near 0.6.</summary>
    [OverloadResolutionPriority(1)]
    public void Ball(Vector3 center, Vector3 size, Paint paint, int sides = 10, float roundness = 1)
    {
        sides = SidesOf(sides, MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / 2, fewest: roundness < 1 ? 8 : 6);
        var rings = sides / 2 + (Fineness == Fineness.Full ? 2 : 1);
        Skin(rings, sides, (_, _) => paint, (ring, angle) =>
        {
            var lift = (ring / (rings - 1f) - 0.5f) * 180;
            var around = Squircle(angle, roundness) * MathF.Max(Squircle(lift, roundness).X, 1e-3f);
            return center + new Vector3(around.Y, Squircle(lift, roundness).Y, around.X) * size / 2;
        });
    }

    public void Ball(Vector3 center, float diameter, Paint paint, int sides = 10) => Ball(center, new Vector3(diameter), paint, sides);

    /// <summary>Turns a profile of (radius, height) points about y, from the bottom up. A repeated point makes a crease.</summary>
    public void Lathe(Paint paint, int sides, params Vector2[] profile) =>
        Skin(profile.Length, SidesOf(sides, profile.Max(point => point.X)), (_, _) => paint, (ring, angle) =>
            new Vector3(Mathx.Sin(angle), 0, Mathx.Cos(angle)) * MathF.Max(profile[ring].X, PoleRadius) + Vector3.Up * profile[ring].Y);

    /// <summary>A cylinder with bevelled ends, or a cone when <paramref name="endRadius"/> is given.</summary>
    public void Rod(Vector3 from, Vector3 to, float radius, Paint paint, int sides = 8, float? endRadius = null)
    {
        var (length, end) = (Vector3.Distance(from, to), endRadius ?? radius);
        var bevel = BevelOf(MathF.Min(radius * 0.25f, length * 0.3f));

        // A bevel too fine to be seen becomes a crease, which saves half the triangles.
        if (bevel < 0.012f)
            bevel = 0;

        Vector2[] wall = [new(radius - bevel, 0), new(radius, bevel), new(end, length - bevel), new(end - bevel, length)];
        using (Along(from, to - from))
            Lathe(paint, sides, [Vector2.Zero, .. wall, new(0, length)]);
    }

    /// <summary>A rod with a half ball beyond each end.</summary>
    public void Capsule(Vector3 from, Vector3 to, float radius, Paint paint, int sides = 10, float? endRadius = null)
    {
        var (top, end) = (new Vector2(0, Vector3.Distance(from, to)), endRadius ?? radius);
        var arc = Enumerable.Sequence(0, 90, step: Fineness switch { Fineness.Full => 30, Fineness.Coarse => 45, _ => 90 });
        using (Along(from, to - from))
            Lathe(paint, sides, [.. arc.Select(a => Squircle(a - 90, 1) * radius), .. arc.Select(a => Squircle(a, 1) * end + top)]);
    }

    /// <summary>A ring that lies flat: tyres, hoops, collars.</summary>
    public void Torus(Vector3 center, float radius, float tubeRadius, Paint paint, int sides = 14, int tubeSides = 6)
    {
        tubeSides = SidesOf(tubeSides, tubeRadius, fewest: 4);
        var profile = Enumerable.Range(0, tubeSides + 1)
            .Select(i => Squircle(180 + i * 360f / tubeSides, 1) * tubeRadius + new Vector2(radius, 0));
        using (At(center))
            Lathe(paint, sides, [.. profile]);
    }

    /// <summary>A pipe with open ends along a path: rails, hoses, handles.</summary>
    public void Pipe(Vector3[] path, float radius, Paint paint, int sides = 6)
    {
        sides = SidesOf(sides, radius, fewest: 4);
        var turns = new Quaternion[path.Length];
        for (var i = 0; i < path.Length; i++)
        {
            var heading = (path[Math.Min(i + 1, path.Length - 1)] - path[i]).Normalized + (path[i] - path[Math.Max(i - 1, 0)]).Normalized;
            turns[i] = i == 0 ? Quaternion.Look(heading) : Quaternion.FromTo(turns[i - 1] * Vector3.Forward, heading) * turns[i - 1];
        }

        Skin(path.Length, sides, (_, _) => paint, (ring, angle) => path[ring] + turns[ring] * new Vector3(Squircle(angle, 1) * radius, 0));
    }

    /// <summary>
    /// A body through sections in rising z. <paramref name="paintAt"/> is asked for each panel, by the section behind it and by its
    /// number around the hull (from +x, upward); null leaves a hole. With <paramref name="inside"/> it is seen from within.
    /// </summary>
    public void Hull(HullSection[] sections, int sides, float roundness, Func<int, int, Paint?> paintAt, bool inside = false) =>
        Skin(sections.Length, sides, paintAt, inside: inside, pointAt: (ring, angle) =>
        {
            var (z, y, halfWidth, halfHeight) = sections[ring];
            var half = Vector2.Max(new Vector2(halfWidth, halfHeight), new Vector2(PoleRadius));
            return new Vector3(Squircle(angle, roundness) * half + new Vector2(0, y), z);
        });

    /// <summary>The point of the unit circle at an angle, pushed toward a square as the roundness falls.</summary>
    private static Vector2 Squircle(float angle, float roundness)
    {
        float Bent(float value) => MathF.Abs(value) < 1e-5f ? 0 : MathF.CopySign(MathF.Pow(MathF.Abs(value), roundness), value);
        return new Vector2(Bent(Mathx.Cos(angle)), Bent(Mathx.Sin(angle)));
    }

    private void Skin(int rings, int sides, Func<int, int, Paint?> paintAt, Func<int, float, Vector3> pointAt, bool inside = false)
    {
        var points = new Vector3[rings * sides];
        for (var i = 0; i < points.Length; i++)
            points[i] = pointAt(i / sides, i % sides * 360f / sides);

        var size = points.Aggregate(Vector3.Max) - points.Aggregate(Vector3.Min);
        var latest = new (Paint? Paint, int Vertex)[points.Length];
        int Index(int ring, int side) => Math.Clamp(ring, 0, rings - 1) * sides + (side + sides) % sides;
        int Corner(int ring, int side, Paint paint)
        {
            ref var known = ref latest[Index(ring, side)];
            if (known.Paint == paint)
                return known.Vertex;

            var around = (points[Index(ring, side + 1)] - points[Index(ring, side - 1)]) * (inside ? -1e3f : 1e3f);
            var along = (points[Index(ring + 1, side)] - points[Index(ring - 1, side)]) * 1e3f;
            var position = Vector3.Round(points[Index(ring, side)] * 2000) / 2000;
            known = (paint, AddVertex(position, Vector3.Cross(around, along).Normalized, paint));
            return known.Vertex;
        }

        void AddPanel(MeshPart part, int ring, int side, int width, Paint paint) => AddQuad(
            part, Corner(ring, side, paint), Corner(ring, side + width, paint),
            Corner(ring + 1, side + width, paint), Corner(ring + 1, side, paint));

        var shadowStep = sides >= 10 ? 2 : 1;
        for (var i = 0; i < points.Length - sides; i++)
        {
            var (ring, side) = Math.DivRem(i, sides);
            if (paintAt(ring, side) is not { } paint)
                continue;

            var part = PartOf(size, paint);
            AddPanel(part, ring, side, 1, paint);
            if (NeedsShadow(part) && side % shadowStep == 0)
                AddPanel(MeshPart.Shadow, ring, side, Math.Min(shadowStep, sides - side), paint);
        }
    }
}
