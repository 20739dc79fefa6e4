namespace Vantors.Engine.Animation;

/// <summary>
/// Values for the animator's own object (the empty path) and for objects below it, such as "Hips/Chest". What a pose leaves out
/// is taken from the controller's rest pose. Each call adds to this pose and returns it.
/// </summary>
public sealed class Pose
{
    internal Dictionary<Channel, Vector4> Values { get; } = [];

    /// <summary>A local position and rotation for a node such as a camera holder.</summary>
    public static Pose Node(Vector3 position, Vector3 eulerAngles = default, string path = "") =>
        new Pose().Position(position, path).Rotation(Quaternion.Euler(eulerAngles), path);

    public Pose Position(Vector3 localPosition, string path = "") => Set(path, Property.Position, localPosition.AsVector4());

    /// <summary>A shift from the place that the object has been given by others, such as a layout.</summary>
    public Pose Offset(Vector3 shift, string path = "") => Set(path, Property.Offset, shift.AsVector4());

    public Pose Offset(float x, float y, string path = "") => Offset(new Vector3(x, y, 0), path);

    public Pose Rotation(Quaternion localRotation, string path = "") => Set(path, Property.Rotation, localRotation.AsVector4());

    public Pose Scale(Vector3 localScale, string path = "") => Set(path, Property.Scale, localScale.AsVector4());

    public Pose Scale(float localScale, string path = "") => Scale(new Vector3(localScale), path);

    /// <summary>The opacity of the object's last <see cref="IFadeable"/>.</summary>
    public Pose Alpha(float alpha, string path = "") => Set(path, Property.Alpha, new Vector4(alpha));

    internal Vector4 ValueOf(Channel channel, Pose? rest = null) =>
        Values.TryGetValue(channel, out var value) ? value : rest?.ValueOf(channel) ?? channel.Neutral;

    private Pose Set(string path, Property property, Vector4 value)
    {
        Values[new Channel(path, property)] = value;
        return this;
    }
}
