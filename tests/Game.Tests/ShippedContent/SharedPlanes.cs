using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>
/// Finds surfaces of two colours in one plane. Which of them is drawn changes from pixel to pixel whenever the camera moves.
/// </summary>
internal sealed class SharedPlanes
{
    /// <summary>From 70 m away, the depth buffer tells no nearer surfaces apart.</summary>
    private const float Apart = 0.001f;

    /// <summary>What is thinner is hardly a pixel wide.</summary>
    private const float LeastWidth = 0.02f;

    /// <summary>In square metres, for all that two things of two colours share.</summary>
    private const float LeastArea = 0.1f;

    private const float LeastContrast = 0.05f;

    /// <summary>No camera comes into a narrower gap.</summary>
    private const float Gap = 1;

    /// <summary>Lower ceilings are above no one's eyes.</summary>
    private const float EyeHeight = 2.6f;

    /// <summary>Away from a face that looks up. A single line may slip through the edge between two others.</summary>
    private static readonly Vector3[] Ways = [new(0.03f, 1, 0.05f), new(-0.11f, 1, 0.07f)];

    /// <summary>The faces of a mesh are held against each other only where it is first met.</summary>
    private readonly HashSet<Mesh> _known = [];

    /// <param name="isSeenFromAbove">Leaves out what faces the ground.</param>
    public List<string> Find(IEnumerable<MeshRenderer> renderers, bool isSeenFromAbove)
    {
        var parts = renderers.Select(renderer => new Part(renderer, isNew: _known.Add(renderer.Mesh!))).ToList();
        var faults =
            from overlap in parts.SelectMany(part => part.Faces).GroupBy(face => Vector3.Round(face.Normal * 40)).SelectMany(OverlapsAmong)
            where overlap.Normal.Y > -0.9f || !(isSeenFromAbove || overlap.Middle.Y < EyeHeight)
            group overlap by overlap.Pair into shared
            where shared.Sum(overlap => overlap.Area) > LeastArea
            let exposed = shared.Where(overlap => IsExposed(overlap, parts)).ToList()
            let area = exposed.Sum(overlap => overlap.Area)
            where area > LeastArea
            select $"{shared.Key} share {area:0.00} square metres of a plane, as at {exposed[0].Middle}";
        return [.. faults];
    }

    private static IEnumerable<Overlap> OverlapsAmong(IEnumerable<Face> parallel)
    {
        var faces = parallel.OrderBy(face => face.Offset).ToArray();
        for (var i = 0; i < faces.Length; i++)
        {
            for (var next = i + 1; next < faces.Length && faces[next].Offset - faces[i].Offset < Apart; next++)
            {
                if (faces[i].CanMeet(faces[next]) && Overlap.Of(faces[i], faces[next]) is { } overlap)
                    yield return overlap;
            }
        }
    }

    /// <summary>It lies in no solid, and there is room before it for a camera.</summary>
    private static bool IsExposed(Overlap overlap, List<Part> parts)
    {
        var tilt = Quaternion.FromTo(Vector3.Up, overlap.Normal);
        var point = overlap.Middle + overlap.Normal * Apart * 1.5f;
        var around = parts.FindAll(part => part.Surroundings.Contains(point));
        return Array.TrueForAll(Ways, way => IsFree(CrossingsOn(point, (tilt * way).Normalized, around)));
    }

    private static bool IsFree(List<(float Distance, int Side)> crossings) =>
        !IsWithinSolid(crossings) && (crossings.Count == 0 || crossings[0].Distance > Gap);

    /// <summary>A line out of a solid leaves one more than it has entered.</summary>
    private static bool IsWithinSolid(List<(float Distance, int Side)> crossings)
    {
        var depth = 0;
        return crossings.Exists(crossing => (depth += crossing.Side) > 0);
    }

    /// <summary>In their order; the side is 1 where the line leaves a solid, and -1 where it enters one.</summary>
    private static List<(float Distance, int Side)> CrossingsOn(Vector3 from, Vector3 way, List<Part> parts)
    {
        var crossings = new List<(float, int)>();
        foreach (var face in parts.SelectMany(part => part.Faces))
        {
            if (face.DistanceOn(from, way) is { } distance)
                crossings.Add((distance, Math.Sign(Vector3.Dot(face.Normal, way))));
        }

        crossings.Sort();
        return crossings;
    }

    private sealed class Part
    {
        public Part(MeshRenderer renderer, bool isNew)
        {
            var data = new MeshData();
            renderer.Mesh!.AppendTo(data, renderer.Object.LocalToWorld);
            var indices = data.Indices(MeshPart.Body).Concat(data.Indices(MeshPart.Details));
            Faces = [.. indices.Select(index => data.Vertices[index]).Chunk(3).Select(corners => new Face(corners, this))];
            Name = renderer.Object.Name;
            IsNew = isNew;
            Surroundings = renderer.Bounds.Grown(Gap);
        }

        public string Name { get; }

        public bool IsNew { get; }

        public Bounds Surroundings { get; }

        public Face[] Faces { get; }
    }

    private sealed class Face
    {
        private readonly Bounds _bounds;
        private readonly Vertex[] _corners;
        private readonly Part _part;

        public Face(Vertex[] corners, Part part)
        {
            _corners = corners;
            _part = part;
            Normal = Vector3.Cross(this[1] - this[0], this[2] - this[0]).Normalized;
            Offset = Vector3.Dot(Normal, this[0]);
            _bounds = Bounds.Empty.Including(this[0]).Including(this[1]).Including(this[2]).Grown(Apart);
        }

        public Vector3 Normal { get; }

        public float Offset { get; }

        public Vector3 this[int corner] => _corners[corner % 3].Position;

        public bool CanMeet(Face other) => _bounds.Overlaps(other._bounds) && (_part != other._part || _part.IsNew);

        /// <summary>How far a line goes until it crosses this face, if it does.</summary>
        public float? DistanceOn(Vector3 from, Vector3 way)
        {
            var distance = (Offset - Vector3.Dot(Normal, from)) / Vector3.Dot(Normal, way);
            return distance is > 0 and < 1e4f && Vector3.GreaterThanOrEqualAll(SharesAt(from + way * distance), Vector3.Zero)
                ? distance
                : null;
        }

        public Look LookAt(Vector3 point)
        {
            var shares = SharesAt(point);
            var tone = (_corners[0].Tone * shares.X + _corners[1].Tone * shares.Y + _corners[2].Tone * shares.Z) / sbyte.MaxValue;
            var paint = _corners[0];
            var color = new Vector3(paint.Red, paint.Green, paint.Blue) / byte.MaxValue;
            return new Look(_part.Name, paint.Finish, Vector3.Lerp(color, tone < 0 ? Vector3.Zero : Vector3.One, MathF.Abs(tone)));
        }

        /// <summary>What is left of a convex shape in this face's plane within its edges.</summary>
        public List<Vector3> Clip(List<Vector3> shape)
        {
            for (var edge = 0; edge < 3; edge++)
                shape = Cut(shape, this[edge], Vector3.Cross(Normal, this[edge + 1] - this[edge]));
            return shape;
        }

        private static List<Vector3> Cut(List<Vector3> shape, Vector3 start, Vector3 inward)
        {
            var kept = new List<Vector3>();
            for (var i = 0; i < shape.Count; i++)
            {
                var (here, next) = (shape[i], shape[(i + 1) % shape.Count]);
                var (depth, nextDepth) = (Vector3.Dot(inward, here - start), Vector3.Dot(inward, next - start));
                if (depth >= 0)
                    kept.Add(here);
                if (depth >= 0 != nextDepth >= 0)
                    kept.Add(Vector3.Lerp(here, next, depth / (depth - nextDepth)));
            }

            return kept;
        }

        /// <summary>How much each corner counts at a point of the plane. All are above 0 within the face.</summary>
        private Vector3 SharesAt(Vector3 point)
        {
            var shares = new Vector3(AreaTo(1), AreaTo(2), AreaTo(0));
            return shares / Vector3.Sum(shares);

            float AreaTo(int edge) => Vector3.Dot(Vector3.Cross(this[edge + 1] - this[edge], point - this[edge]), Normal);
        }
    }

    private readonly record struct Look(string Owner, Finish Finish, Vector3 Color);

    private sealed record Overlap(string Pair, Vector3 Middle, Vector3 Normal, float Area)
    {
        /// <summary>Null if they look alike there, or if next to nothing overlaps.</summary>
        public static Overlap? Of(Face one, Face other)
        {
            var shape = other.Clip([one[0], one[1], one[2]]);
            if (shape.Count < 3)
                return null;

            var middle = shape.Aggregate(Vector3.Zero, (sum, corner) => sum + corner) / shape.Count;
            var area = Enumerable.Range(2, shape.Count - 2)
                .Sum(i => Vector3.Cross(shape[i - 1] - shape[0], shape[i] - shape[0]).Length()) / 2;
            var length = shape.Max(corner => Vector3.Distance(corner, middle));
            var (first, second) = (one.LookAt(middle), other.LookAt(middle));
            var isAlike = first.Finish == second.Finish && Vector3.Distance(first.Color, second.Color) < LeastContrast;
            return isAlike || area < length * LeastWidth || MathF.Abs(Vector3.Dot(one.Normal, middle - other[0])) > Apart
                ? null
                : new Overlap($"{first.Owner} and {second.Owner}", middle, one.Normal, area);
        }
    }
}
