using Vantors.Game.LevelFlow;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Circles a tower or a cottage, also behind the menu.</summary>
public sealed class CameraRotation : CameraTransformManager
{
    private bool _isCameraRotationEnabled = true;

    public CameraRotation(SceneObject cameraTransform) : base(cameraTransform) =>
        EventBus.AddListener<CameraRotationEnableEvent>(order => _isCameraRotationEnabled = order.IsEnabled, Scene.Alive);

    public override float GetLinearSpeed(SceneObject target) =>
        Vector3.Distance(CameraTransform.Position, target.Position) * MoveSpeed * Mathx.DegreesToRadians;

    public override Vector3 GetPositionAfter(SceneObject target, float seconds) =>
        CameraTransform.Position + Quaternion.Yaw(-MoveSpeed * seconds) * (target.Position - CameraTransform.Position);

    protected override void UpdateBeforeStart() => UpdateAfterStart();

    protected override void UpdateAfterStart()
    {
        if (_isCameraRotationEnabled && CameraTransform.Exists)
            CameraTransform.Rotate(Vector3.Down * (MoveSpeed * Time.Delta));
    }
}

/// <summary>Flies along a street once the level has been started.</summary>
public sealed class CameraMovement(SceneObject cameraTransform) : CameraTransformManager(cameraTransform)
{
    /// <summary>The difficulty's speeds are made for circling. At this rate a building takes about as long to pass as a lap.</summary>
    private const float MetresPerDegree = 0.04f;

    private float MetresPerSecond => MoveSpeed * MetresPerDegree;

    public override float GetLinearSpeed(SceneObject target) => MetresPerSecond;

    protected override void UpdateAfterStart() => CameraTransform.Position += CameraTransform.Right * (MetresPerSecond * Time.Delta);
}

/// <summary>Leaves the camera to the rails of a mode that has its own.</summary>
public sealed class CameraDefault(SceneObject cameraTransform) : CameraTransformManager(cameraTransform)
{
    public override float GetLinearSpeed(SceneObject target) => 0;
}
