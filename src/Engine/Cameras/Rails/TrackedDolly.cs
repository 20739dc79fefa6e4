namespace Vantors.Engine.Cameras.Rails;

/// <summary>Holds a <see cref="VirtualCamera"/> on a path. It stands wherever it is put; moving it is up to the game.</summary>
public sealed class TrackedDolly
{
    public CameraPath? Path { get; set; }

    /// <summary>Kept as it is given, also past the path's end.</summary>
    public float PathPosition { get; set; }

    public PathUnits Units { get; set; }

    /// <summary>A shift from the path: x to its right, y up, z along it.</summary>
    public Vector3 PathOffset { get; set; }

    internal void Carry(SceneObject camera)
    {
        if (Path is not { Exists: true } path)
            return;

        var shift = PathOffset == Vector3.Zero ? Vector3.Zero : path.RotationAt(PathPosition, Units) * PathOffset;
        camera.Position = path.PositionAt(PathPosition, Units) + shift;
    }
}
