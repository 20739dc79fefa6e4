using Vantors.Content.Buildings;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Presentation.Scenery;

namespace Vantors.Content.Worlds;

/// <summary>
/// The plan of a backdrop. What is placed in it is merged into one mesh for each slice of the compass, so that a picture draws only
/// the few slices that it looks at. A plan is the same in every run.
/// </summary>
internal sealed class Landscape(int seed)
{
    /// <summary>Things that follow each other by this many degrees spread evenly, and never line up.</summary>
    public const float GoldenAngle = 137.5f;

    private const float HorizonStart = 210;
    private const int Slices = 12;
    private const int HorizonSlices = 6;
    private const int ShoreCorners = 72;

    private readonly Random _random = new(seed);
    private readonly Dictionary<int, List<Action<MeshKit>>> _slices = [];
    private readonly List<Action<MeshKit>> _stage = [];
    private readonly List<Action<SceneObject>> _extras = [];

    /// <summary>The stage is built of the tower's own stone, and takes the world's colours with it.</summary>
    public bool StageWearsPalette { get; init; }

    private Mesh[] SliceMeshes => field ??= [.. _slices.Values.Select(Merge)];

    private Mesh StageMesh => field ??= Merge(_stage);

    /// <summary>The point at a bearing in degrees, from +z toward +x.</summary>
    public static Vector3 Polar(float bearing, float distance, float height = 0) =>
        new(Mathx.Sin(bearing) * distance, height, Mathx.Cos(bearing) * distance);

    public float Between(float least, float most) => least + (most - least) * _random.NextSingle();

    public bool Chance(float share) => _random.NextSingle() < share;

    public T AnyOf<T>(params ReadOnlySpan<T> choices) => choices[_random.Next(choices.Length)];

    /// <summary>Places something that has no shadows.</summary>
    public void Put(Vector3 place, Action<MeshKit> model, float yaw = 0, float scale = 1)
    {
        var turns = Mathx.Repeat(Mathx.Atan2(place.X, place.Z) / 360, 1) % 1;
        var slice = place.Length() < HorizonStart ? (int)(turns * Slices) : Slices + (int)(turns * HorizonSlices);
        _slices.TryAdd(slice, []);
        _slices[slice].Add(kit =>
        {
            kit.CastsShadow = false;
            using (kit.At(place, yaw, scale: scale))
                model(kit);
        });
    }

    /// <summary>Places something that is turned and sized by chance, such as a tree.</summary>
    public void Plant(Vector3 place, Mesh mesh, float least = 0.9f, float most = 1.5f) =>
        Put(place, kit => kit.Add(mesh), Between(0, 360), Between(least, most));

    /// <summary>Adds to the ground near the level, on which its shadows fall. Bodies lie on its solids, or on the floor.</summary>
    public void Stage(Action<MeshKit> model, params IEnumerable<Solid> solids)
    {
        _stage.Add(model);
        foreach (var solid in solids)
            With(solid.AddTo);
    }

    /// <summary>Level ground between two outlines, each given as a distance for every bearing.</summary>
    public void Band(Func<float, float> inner, Func<float, float> outer, float height, Paint paint)
    {
        for (var i = 0; i < ShoreCorners; i++)
        {
            var (from, to) = (i * 360f / ShoreCorners, (i + 1) * 360f / ShoreCorners);
            Field(height, paint, Polar(from, outer(from)), Polar(to, outer(to)), Polar(to, inner(to)), Polar(from, inner(from)));
        }
    }

    /// <summary>Level ground within four corners.</summary>
    public void Field(float height, Paint paint, params Vector3[] corners)
    {
        var middle = (corners[0] + corners[2]) / 2;
        Put(middle with { Y = height }, kit => kit.Face(Vector3.Up, paint, [.. corners.Select(corner => corner - middle)]));
    }

    /// <summary>Ground for falling things to land on; <paramref name="top"/> is the middle of its surface.</summary>
    public void Floor(Vector3 top, float width, float depth) => With(root =>
    {
        var floor = root.AddChild("Floor", top);
        floor.Layer = Layers.Hard;
        floor.Tag = Tags.Floor;
        floor.Add(new BoxCollider { Center = Vector3.Down * 2, Size = new(width, 4, depth) });
    });

    /// <summary>Adds copies of a mesh that are always on the move.</summary>
    public void Moving(Mesh mesh, int count, Procession.Route route, bool isTinted = false) =>
        With(root => root.Add(new Procession { Mesh = mesh, Count = count, PoseAt = route, IsTinted = isTinted }));

    public void With(Action<SceneObject> extra) => _extras.Add(extra);

    public void BuildInto(SceneObject root)
    {
        var stage = root.AddChild("Stage").AddMesh(StageMesh).Object;
        if (StageWearsPalette)
            stage.Add<WorldPaletteChanger>();
        foreach (var mesh in SliceMeshes)
            root.AddChild("Slice").AddMesh(mesh).HasShadows = false;
        foreach (var extra in _extras)
            extra(root);
    }

    private static Mesh Merge(List<Action<MeshKit>> models) => Mesh.Build(kit => models.ForEach(model => model(kit)));
}
