namespace Vantors.Engine.Cameras.Rails;

/// <summary>Drives its object along a path, facing the way that the path runs.</summary>
public sealed class PathCart : Behaviour
{
    public CameraPath? Path { get; set; }

    /// <summary>Setting it moves the object at once. It stays within the path's ends.</summary>
    public float Position
    {
        get;
        set
        {
            field = Path?.Standardise(value, Units) ?? value;
            Place();
        }
    }

    /// <summary>In <see cref="Units"/> per second of game time.</summary>
    public float Speed { get; set; }

    public PathUnits Units { get; set; } = PathUnits.Distance;

    /// <summary>Puts the object where the cart stands, without waiting for its next step.</summary>
    public void Place()
    {
        if (IsRunning && Path is { Exists: true } path)
            Object.SetPose(path.PositionAt(Position, Units), path.RotationAt(Position, Units));
    }

    protected override void OnUpdate() => Position += Speed * Time.Delta;
}
