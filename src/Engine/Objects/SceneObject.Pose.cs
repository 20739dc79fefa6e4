namespace Vantors.Engine.Objects;

public sealed partial class SceneObject
{
    private Matrix4x4 _localToWorld;
    private Quaternion _rotation;
    private Vector3 _worldScale;
    private bool _isWorldPoseStale = true;

    public Vector3 LocalPosition
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    } = Quaternion.Identity;

    public Vector3 LocalScale
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    } = Vector3.One;

    public Vector3 LocalEulerAngles
    {
        get => LocalRotation.EulerAngles;
        set => LocalRotation = Quaternion.Euler(value);
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent?.InverseTransformPoint(value) ?? value;
    }

    public Quaternion Rotation
    {
        get => WithWorldPose()._rotation;
        set => LocalRotation = Quaternion.Normalize(Parent is null ? value : Parent.Rotation.Inverted * value);
    }

    public Vector3 EulerAngles
    {
        get => Rotation.EulerAngles;
        set => Rotation = Quaternion.Euler(value);
    }

    /// <summary>The product of the local scales from the top down.</summary>
    public Vector3 WorldScale => WithWorldPose()._worldScale;

    public ref readonly Matrix4x4 LocalToWorld => ref WithWorldPose()._localToWorld;

    public Vector3 Right => Rotation * Vector3.Right;

    public Vector3 Up => Rotation * Vector3.Up;

    public Vector3 Forward
    {
        get => Rotation * Vector3.Forward;
        set => Rotation = Quaternion.Look(value);
    }

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void SetLocalPose(Vector3 position, Quaternion rotation)
    {
        LocalPosition = position;
        LocalRotation = rotation;
    }

    public void LookAt(Vector3 point) => Forward = point - Position;

    /// <summary>Turns the object about its own axes.</summary>
    public void Rotate(Vector3 eulerAngles) => LocalRotation = Quaternion.Normalize(LocalRotation * Quaternion.Euler(eulerAngles));

    public Vector3 TransformPoint(Vector3 localPoint) => Vector3.Transform(localPoint, LocalToWorld);

    /// <summary>A world point in this object's own space; zero when the object is scaled to nothing.</summary>
    public Vector3 InverseTransformPoint(Vector3 worldPoint) =>
        Matrix4x4.Invert(LocalToWorld, out var worldToLocal) ? Vector3.Transform(worldPoint, worldToLocal) : Vector3.Zero;

    public Vector3 TransformDirection(Vector3 localDirection) => Rotation * localDirection;

    public Vector3 InverseTransformDirection(Vector3 worldDirection) => Rotation.Inverted * worldDirection;

    private void SetWorldPose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        SetPose(position, rotation);
        var parentScale = Parent?.WorldScale ?? Vector3.One;
        if (!Vector3.EqualsAny(parentScale, Vector3.Zero))
            LocalScale = scale / parentScale;
    }

    private void MarkMoved()
    {
        // Below a stale object everything is stale already.
        if (_isWorldPoseStale)
            return;

        _isWorldPoseStale = true;
        foreach (var child in _children)
            child.MarkMoved();
        ReportMove();
    }

    private void ReportMove()
    {
        foreach (var behaviour in _behaviours)
            behaviour.OnMoved();
    }

    private SceneObject WithWorldPose()
    {
        if (!_isWorldPoseStale)
            return this;

        var local = Matrix4x4.CreateFromQuaternion(LocalRotation);
        local.X *= LocalScale.X;
        local.Y *= LocalScale.Y;
        local.Z *= LocalScale.Z;
        local.Translation = LocalPosition;

        var parent = Parent?.WithWorldPose();
        _localToWorld = parent is null ? local : local * parent._localToWorld;
        _rotation = parent is null ? LocalRotation : parent._rotation * LocalRotation;
        _worldScale = parent is null ? LocalScale : parent._worldScale * LocalScale;
        _isWorldPoseStale = false;
        return this;
    }
}
