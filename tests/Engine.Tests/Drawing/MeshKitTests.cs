using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Tests.Drawing;

public sealed class MeshKitTests
{
    private const int Red = 0xFF0000;

    private static readonly Mesh Cube = Mesh.Build(kit => kit.Box(Vector3.Zero, Vector3.One, Red, bevel: 0));

    private static readonly Dictionary<string, (Action<MeshKit> Build, float Volume)> Shapes = new()
    {
        ["box"] = (kit => kit.Box(Vector3.One, new(1, 2, 3), Red), 6),
        ["tapered block"] = (kit => kit.Block(Vector3.One, new(2, 3, 2), Red, bevel: 0, taper: 0.5f), 7),
        ["beam"] = (kit => kit.Beam(Vector3.Zero, new(0, 4, 0), 0.5f, Red), 1),
        ["concave prism"] = (kit => kit.Prism([new(0, 0), new(0, 2), new(1, 2), new(1, 1), new(2, 1), new(2, 0)], 1, Red), 3),
        ["ball"] = (kit => kit.Ball(Vector3.One, 2, Red, sides: 32), 4.19f),
        ["rod"] = (kit => kit.Rod(Vector3.Zero, new(0, -10, 0), 0.5f, Red, sides: 32), 7.85f),
        ["cone"] = (kit => kit.Rod(Vector3.Zero, new(30, 0, 0), 1, Red, sides: 32, endRadius: 0), 31.4f),
        ["capsule"] = (kit => kit.Capsule(Vector3.Zero, new(0, 0, 4), 1, Red, sides: 32), 16.76f),
        ["torus"] = (kit => kit.Torus(Vector3.Zero, 2, 0.5f, Red, sides: 32, tubeSides: 24), 9.87f),
        ["copy"] = (kit => kit.Add(Cube), 1),
    };

    public static TheoryData<string> ShapeNames => [.. Shapes.Keys];

    [Theory]
    [MemberData(nameof(ShapeNames))]
    public void A_shape_is_closed_and_faces_outward_also_when_mirrored(string name)
    {
        var (build, volume) = Shapes[name];
        var data = DataOf(kit =>
        {
            // Far from the origin, any hole or flipped triangle upsets the signed volume.
            using (kit.At(new(9, 7, 5), yaw: 30))
                kit.Mirrored(() => build(kit));
        });

        Assert.InRange(Volume(data, MeshPart.Body) / 2, volume * 0.95f, volume * 1.02f);
        Assert.InRange(Volume(data, MeshPart.Shadow) / 2, volume * 0.9f, volume * 1.02f);
        Assert.All(data.Indices(MeshPart.Body), index => Assert.Equal(1, data.Vertices[index].Normal.Direction.Length(), 0.002f));
    }

    [Fact]
    public void Glass_and_small_details_are_kept_apart_and_cast_no_shadow()
    {
        var data = DataOf(kit =>
        {
            kit.Box(Vector3.Zero, Vector3.One, Paint.Glass(Red), bevel: 0);
            using (kit.At(scale: 0.1f))
                kit.Box(Vector3.Zero, Vector3.One, Red);
        });

        Assert.Equal([0, 44, 12, 0], Enum.GetValues<MeshPart>().Select(part => data.Indices(part).Count / 3));
    }

    private static MeshData DataOf(Action<MeshKit> build)
    {
        var data = new MeshData();
        Mesh.Build(build).AppendTo(data, Matrix4x4.Identity);
        return data;
    }

    private static float Volume(MeshData data, MeshPart part) => data.Indices(part)
        .Select(index => data.Vertices[index].Position)
        .Chunk(3)
        .Sum(corners => Vector3.Dot(corners[0], Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0])) / 6);
}
