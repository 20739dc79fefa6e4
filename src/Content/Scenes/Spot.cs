using Vantors.Engine.Animation;

namespace Vantors.Content.Scenes;

/// <summary>A pose in the pivot's space, where the level's axis is at the origin and the camera looks at it along +z.</summary>
internal readonly record struct Spot(Vector3 Position, Quaternion Rotation)
{
    public Spot(Vector3 position, Vector3 eulerAngles) : this(position, Quaternion.Euler(eulerAngles)) { }

    /// <summary>A spot that is given in this one's own space.</summary>
    public Spot Carry(Vector3 position, Vector3 eulerAngles = default) =>
        new(Position + Rotation * position, Rotation * Quaternion.Euler(eulerAngles));

    public Pose ToPose(string path = "") => AddTo(new Pose(), path);

    public Pose AddTo(Pose pose, string path) => pose.Position(Position, path).Rotation(Rotation, path);
}
