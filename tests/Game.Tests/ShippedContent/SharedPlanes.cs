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

    /// <summary>
    /// The corners of each mesh, three to a face. Its own faces are held against each other only where it is first met.
    /// </summary>
    private readonly Dictionary<Mesh, Vertex[]> _known = [];

    /// <param name="isSeenFromAbove">Leaves out what faces the ground.</param>
    public List<string> Find(IEnumerable<MeshRenderer> renderers, bool isSeenFromAbove)
    {
        var parts = renderers.Select(PartOf).ToList();
        var faults =
            from overlap in parts.SelectMany(part => part.FacesNear(parts))
                .GroupBy(face => Vector3.Round(face.Normal * 40))
                .SelectMany(OverlapsAmong)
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

    private static Vertex[] CornersOf(Mesh mesh)
    {
        var data = new MeshData();
        mesh.AppendTo(data, Matrix4x4.Identity);
        return [.. data.Indices(MeshPart.Body).Concat(data.Indices(MeshPart.Details)).Select(index => data.Vertices[index])];
    }

    private Part PartOf(MeshRenderer renderer)
    {
        var mesh = renderer.Mesh!;
        var isNew = !_known.ContainsKey(mesh);
        if (isNew)
            _known[mesh] = CornersOf(mesh);
        return new Part(renderer, _known[mesh], isNew);
    }

    private sealed class Part
    {
        private readonly Bounds _bounds;

        public Part(MeshRenderer renderer, Vertex[] corners, bool isNew)
        {
            _bounds = renderer.Bounds.Grown(Apart);
            Name = renderer.Object.Name;
            IsNew = isNew;
            Surroundings = renderer.Bounds.Grown(Gap);
            Corners = corners;
            Faces = new Face[corners.Length / 3];
            for (var i = 0; i < Faces.Length; i++)
                Faces[i] = new Face(this, 3 * i, renderer.Object.LocalToWorld);
        }

        public string Name { get; }

        public bool IsNew { get; }

        public Bounds Surroundings { get; }

        public Vertex[] Corners { get; }

        public Face[] Faces { get; }

        /// <summary>Those that can share a plane with another face.</summary>
        public IEnumerable<Face> FacesNear(List<Part> parts)
        {
            var neighbours = parts.FindAll(part => part != this && part._bounds.Overlaps(_bounds));
            return Faces.Where(face => IsNew || neighbours.Exists(part => part._bounds.Overlaps(face.Bounds)));
        }
    }

    private sealed class Face
    {
        private readonly Part _part;
        private readonly int _first;
        private readonly Vector3 _a;
        private readonly Vector3 _b;
        private readonly Vector3 _c;

        public Face(Part part, int first, in Matrix4x4 place)
        {
            _part = part;
            _first = first;
            _a = Vector3.Transform(part.Corners[first].Position, place);
            _b = Vector3.Transform(part.Corners[first + 1].Position, place);
            _c = Vector3.Transform(part.Corners[first + 2].Position, place);
            Normal = Vector3.Cross(_b - _a, _c - _a).Normalized;
            Offset = Vector3.Dot(Normal, _a);
            Bounds = Bounds.Empty.Including(_a).Including(_b).Including(_c).Grown(Apart);
        }

        public Bounds Bounds { get; }

        public Vector3 Normal { get; }

        public float Offset { get; }

        public Vector3 this[int corner] => (corner % 3) switch { 0 => _a, 1 => _b, _ => _c };

        public bool CanMeet(Face other) => Bounds.Overlaps(other.Bounds) && (_part != other._part || _part.IsNew);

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
            var corners = _part.Corners.AsSpan(_first, 3);
            var tone = (corners[0].Tone * shares.X + corners[1].Tone * shares.Y + corners[2].Tone * shares.Z) / sbyte.MaxValue;
            var paint = corners[0];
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
