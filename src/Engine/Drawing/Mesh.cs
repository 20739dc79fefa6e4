using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Drawing;

/// <summary>
/// A shape that never changes. It is built when it is first needed, so a game without a picture does not pay for it. Make each
/// mesh once, in a static field or through <see cref="Shared"/>: copies of the same mesh are drawn together.
/// </summary>
public sealed class Mesh
{
    private static readonly Dictionary<object, WeakReference<Mesh>> SharedMeshes = [];

    private readonly Action<MeshKit>? _build;
    private readonly Lazy<MeshData>? _data;
    private readonly (Mesh Mesh, Matrix4x4 Place)[] _pieces = [];
    private Dictionary<Mesh, Mesh>? _unions;
    private Summary? _summary;
    private Mesh? _coarse;
    private Mesh? _rough;

    private Mesh(Action<MeshKit> build, Fineness fineness = Fineness.Full)
    {
        _build = build;
        _data = new(() => MeshKit.Run(build, fineness));
    }

    /// <summary>A mesh that only refers to others, and so takes next to no memory.</summary>
    internal Mesh((Mesh, Matrix4x4)[] pieces) => _pieces = pieces;

    public Bounds Bounds => Facts.Bounds;

    /// <summary>The triangles that can be seen.</summary>
    public int TriangleCount => Facts.Triangles;

    public bool HasGlass => (Facts.Finishes & 1 << (int)Finish.Glass) != 0;

    public bool HasPatterns => Facts.Finishes >= 1 << (int)Finish.Tiles;

    public bool HasShine => (Facts.Finishes & (1 << (int)Finish.Gloss | 1 << (int)Finish.Pane | 1 << (int)Finish.Glass)) != 0;

    /// <summary>For each bone, a box in its own space around the vertices that follow it.</summary>
    internal Bounds[] BoneBounds => field ??= MeasureBones();

    private Summary Facts => _summary ??= _data is null ? Summary.Of(_pieces) : Summary.Of(_data.Value);

    /// <summary><paramref name="build"/> runs later, so it must read nothing that changes meanwhile, such as a loop's counter.</summary>
    public static Mesh Build(Action<MeshKit> build) => new(build);

    /// <summary>
    /// The one mesh for a key that says all about its shape, such as <c>("wall", width, height)</c>. It is kept only while something
    /// uses it, or the scenery of every level would stay.
    /// </summary>
    public static Mesh Shared(object key, Action<MeshKit> build)
    {
        lock (SharedMeshes)
        {
            if (!SharedMeshes.TryGetValue(key, out var known) || !known.TryGetTarget(out var mesh))
                SharedMeshes[key] = new(mesh = new Mesh(build));
            return mesh;
        }
    }

    /// <summary>Builds those that were not needed yet, on all cores. One that fails does so again for whoever draws it.</summary>
    public static void BuildAll(IEnumerable<Mesh> meshes)
    {
        var builds = meshes.Distinct().Where(mesh => mesh._summary is null).Select(mesh => Task.Run(() => { _ = mesh.Facts; }));
        Task.WhenAll(builds).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing).GetAwaiter().GetResult();
    }

    /// <summary>The same shape, from as many triangles as the fineness calls for.</summary>
    public Mesh At(Fineness fineness) => fineness switch
    {
        Fineness.Coarse => _coarse ??= Remade(fineness),
        Fineness.Rough => _rough ??= Remade(fineness),
        _ => this,
    };

    /// <summary>Adds this mesh's vertices and triangles to <paramref name="target"/>.</summary>
    public void AppendTo(MeshData target, in Matrix4x4 place)
    {
        if (_data is not null)
            target.Append(_data.Value, place);
        foreach (var piece in _pieces)
            piece.Mesh.AppendTo(target, piece.Place * place);
    }

    /// <summary>Both meshes as one; the same pair always gives the same mesh.</summary>
    internal Mesh UnitedWith(Mesh other)
    {
        _unions ??= [];
        return _unions.TryGetValue(other, out var union)
            ? union
            : _unions[other] = new Mesh([(this, Matrix4x4.Identity), (other, Matrix4x4.Identity)]);
    }

    private Mesh Remade(Fineness fineness) =>
        _build is null ? new Mesh([.. _pieces.Select(piece => (piece.Mesh.At(fineness), piece.Place))]) : new Mesh(_build, fineness);

    private Bounds[] MeasureBones()
    {
        var data = new MeshData();
        AppendTo(data, Matrix4x4.Identity);
        var bounds = Enumerable.Repeat(Bounds.Empty, SkinnedMeshRenderer.MostBones).ToArray();
        foreach (var vertex in data.Vertices)
            bounds[vertex.Bone] = bounds[vertex.Bone].Including(vertex.Position);
        return bounds;
    }

    /// <param name="Finishes">One bit for each <see cref="Finish"/> in use.</param>
    private sealed record Summary(Bounds Bounds, int Triangles, int Finishes)
    {
        public static Summary Of(MeshData data) => new(
            data.Vertices.Aggregate(Bounds.Empty, (bounds, vertex) => bounds.Including(vertex.Position)),
            (data.Indices(MeshPart.Body).Count + data.Indices(MeshPart.Details).Count + data.Indices(MeshPart.Glass).Count) / 3,
            data.Vertices.Aggregate(0, (finishes, vertex) => finishes | 1 << (int)vertex.Finish));

        public static Summary Of((Mesh Mesh, Matrix4x4 Place)[] pieces)
        {
            var (bounds, triangles, finishes) = (Bounds.Empty, 0, 0);
            foreach (var (mesh, place) in pieces.Where(piece => piece.Mesh.TriangleCount > 0))
            {
                bounds = bounds.Including(mesh.Bounds.Transformed(place));
                triangles += mesh.TriangleCount;
                finishes |= mesh.Facts.Finishes;
            }

            return new Summary(bounds, triangles, finishes);
        }
    }
}
