using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds;

/// <summary>Copies of a mesh whose poses follow from the time alone: traffic, boats, balloons, the sails of a mill.</summary>
internal sealed class Procession : Behaviour, IDrawable
{
    private static readonly MaterialProps[] Tints =
        [.. ((int[])[0xFFC531, 0x4A9CF5, 0xFFFFFF, 0x3CD0B0, 0xFF9AC8, 0xA888F5]).Select(rgb =>
            new MaterialProps { Tint = Color.Hex(rgb) })];

    public delegate Matrix4x4 Route(int index, float seconds);

    public required Mesh Mesh { get; init; }

    public required int Count { get; init; }

    public required Route PoseAt { get; init; }

    /// <summary>Gives each copy another colour.</summary>
    public bool IsTinted { get; init; }

    public static Matrix4x4 Pose(Vector3 position, float yaw = 0, float roll = 0) =>
        Matrix4x4.CreateFromQuaternion(Quaternion.Euler(0, yaw, roll)) with { Translation = position };

    /// <summary>On a circle, heading toward growing bearings.</summary>
    public static Matrix4x4 Circling(Vector3 center, float radius, float bearing) =>
        Pose(center + Landscape.Polar(bearing, radius), bearing + 90);

    /// <summary>The step of a template that adds a single moving mesh, given its pose at each time.</summary>
    public static Action<SceneObject> OfOne(Mesh mesh, Func<float, Matrix4x4> poseAt) =>
        root => root.Add(new Procession { Mesh = mesh, Count = 1, PoseAt = (_, seconds) => poseAt(seconds) });

    public void Draw(DrawList list)
    {
        for (var i = 0; i < Count; i++)
        {
            var tint = IsTinted ? Tints[i % Tints.Length] : null;
            list.AddMesh(Mesh, Material.Plain, PoseAt(i, Time.Now) * Object.LocalToWorld, tint, hasShadows: false);
        }
    }
}
