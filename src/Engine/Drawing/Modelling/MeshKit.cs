using System.Runtime.CompilerServices;

namespace Vantors.Engine.Drawing.Modelling;

/// <summary>Builds a <see cref="Mesh"/> from bevelled boxes, balls, rods and turned shapes, placed in a stack of frames.</summary>
public sealed partial class MeshKit
{
    /// <summary>A shape that is smaller than this in every direction has neither outline nor shadow.</summary>
    private const float DetailSize = 0.13f;

    private readonly MeshData _data = new();
    private Matrix4x4 _frame = Matrix4x4.Identity;
    private Matrix4x4 _normalFrame = Matrix4x4.Identity;

    private MeshKit(Fineness fineness) => Fineness = fineness;

    /// <summary>For whatever stands on both sides: <c>foreach (var side in MeshKit.Sides)</c>.</summary>
    public static IReadOnlyList<float> Sides { get; } = [-1, 1];

    /// <summary>The entry of <see cref="SkinnedMeshRenderer.Bones"/> that the next shapes follow. They are modelled in its space.</summary>
    public int Bone
    {
        get;
        set => field = value is >= 0 and < SkinnedMeshRenderer.MostBones
            ? value
            : throw new ArgumentOutOfRangeException(nameof(value), value, $"A mesh has at most {SkinnedMeshRenderer.MostBones} bones.");
    }

    /// <summary>How far the foot of each box leans toward the shade, which grounds it without any baked light.</summary>
    public float FootShade { get; set; } = 0.16f;

    /// <summary>Switch it off for shapes whose shadow nobody would miss, such as furniture against a wall.</summary>
    public bool CastsShadow { get; set; } = true;

    /// <summary>The kit's round shapes follow it by themselves; a hull is as fine as it is asked to be.</summary>
    public Fineness Fineness { get; }

    /// <summary>How far the surface may stray from the true one.</summary>
    private float Tolerance => Fineness switch { Fineness.Full => 0, Fineness.Coarse => 0.012f, _ => 0.03f };

    /// <summary>Moves, turns (degrees) and scales the shapes that follow: <c>using (kit.At(...)) { ... }</c>.</summary>
    [OverloadResolutionPriority(1)] // so that a bare new(x, y, z) is a position
    public Scope At(Vector3 position = default, float yaw = 0, float pitch = 0, float roll = 0, float scale = 1) =>
        At(Matrix4x4.CreateScale(scale) * Placement(position, Quaternion.Euler(pitch, yaw, roll)));

    public Scope Stretched(Vector3 scale) => At(Matrix4x4.CreateScale(scale));

    /// <summary>A frame whose y axis points along <paramref name="up"/>.</summary>
    public Scope Along(Vector3 position, Vector3 up) => At(Placement(position, Quaternion.FromTo(Vector3.Up, up)));

    public Scope At(in Matrix4x4 place)
    {
        var scope = new Scope(this, _frame);
        SetFrame(place * _frame);
        return scope;
    }

    /// <summary>Builds something as it is given, and once more mirrored from right to left.</summary>
    public void Mirrored(Action build)
    {
        build();
        using (Stretched(new Vector3(-1, 1, 1)))
            build();
    }

    /// <summary>Builds something several times, evenly turned about the y axis.</summary>
    public void Around(int count, Action<int> build)
    {
        for (var i = 0; i < count; i++)
        {
            using (At(yaw: i * 360f / count))
                build(i);
        }
    }

    /// <summary>Adds a copy of a finished mesh, which then follows the present bone.</summary>
    public void Add(Mesh mesh)
    {
        var first = _data.Vertices.Count;
        mesh.At(Fineness).AppendTo(_data, _frame);
        for (var i = first; i < _data.Vertices.Count; i++)
            _data.Vertices[i] = _data.Vertices[i] with { Bone = (sbyte)Bone };
    }

    internal static MeshData Run(Action<MeshKit> build, Fineness fineness)
    {
        var kit = new MeshKit(fineness);
        build(kit);
        kit._data.TrimExcess();
        return kit._data;
    }

    private static Matrix4x4 Placement(Vector3 position, Quaternion rotation) =>
        Matrix4x4.CreateFromQuaternion(rotation) with { Translation = position };

    private void SetFrame(in Matrix4x4 frame)
    {
        _frame = frame;
        _normalFrame = MeshData.NormalMatrix(frame);
    }

    private MeshPart PartOf(Vector3 size, Paint paint)
    {
        if (paint.Finish == Finish.Glass)
            return MeshPart.Glass;

        var scaled = Vector3.Abs(size) * new Vector3(_frame.X.Length(), _frame.Y.Length(), _frame.Z.Length());
        return Vector3.LessThanAll(scaled, new Vector3(DetailSize)) ? MeshPart.Details : MeshPart.Body;
    }

    private float BevelOf(float wanted) => wanted < 2.5f * Tolerance ? 0 : wanted;

    private int SidesOf(int wanted, float radius, int fewest = 6)
    {
        if (Fineness == Fineness.Full)
            return wanted;

        var enough = 2 * (int)MathF.Round(MathF.PI * MathF.Sqrt(radius / Tolerance / 8));
        return Math.Min(wanted, Math.Max(Fineness == Fineness.Rough ? fewest - 2 : fewest, Math.Max(enough, 4)));
    }

    private bool NeedsShadow(MeshPart part) => CastsShadow && part == MeshPart.Body;

    private int AddVertex(Vector3 position, Vector3 normal, Paint paint)
    {
        var placedNormal = Vector3.TransformNormal(normal, _normalFrame);
        _data.Vertices.Add(new Vertex(Vector3.Transform(position, _frame), placedNormal, paint, Bone));
        return _data.Vertices.Count - 1;
    }

    private void AddQuad(MeshPart part, int a, int b, int c, int d)
    {
        AddTriangle(part, a, b, c);
        AddTriangle(part, a, c, d);
    }

    // The normals decide the winding, so no shape and no mirrored frame can get it wrong.
    private void AddTriangle(MeshPart part, int a, int b, int c)
    {
        var (first, second, third) = (_data.Vertices[a], _data.Vertices[b], _data.Vertices[c]);
        var face = Vector3.Cross(second.Position - first.Position, third.Position - first.Position);
        if (face.LengthSquared() < 1e-16f)
            return;

        var isOutward = Vector3.Dot(face, first.Normal.Direction + second.Normal.Direction + third.Normal.Direction) > 0;
        _data.Indices(part).AddRange(a, isOutward ? b : c, isOutward ? c : b);
    }

    /// <summary>Ends a frame.</summary>
    public readonly struct Scope(MeshKit kit, Matrix4x4 outer) : IDisposable
    {
        public void Dispose() => kit.SetFrame(outer);
    }
}
