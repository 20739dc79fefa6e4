using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Keeps the camera's pivot, and with it the helicopter, moving at a steady speed.</summary>
public abstract class CameraTransformManager(SceneObject cameraTransform)
{
    private const float BonusLevelTopSpeed = 35;

    /// <summary>In degrees of a lap per second.</summary>
    public float MoveSpeed { get; set; } = 20;

    protected SceneObject CameraTransform { get; } = cameraTransform;

    public void Update()
    {
        if (Data.LevelState.LevelStartAnimation)
            UpdateAfterStart();
        else
            UpdateBeforeStart();
    }

    public void UpdateMoveSpeed(bool isBonusLevel) =>
        MoveSpeed = MathF.Min(GlobalSettings.GetHelicopterSpeed(), isBonusLevel ? BonusLevelTopSpeed : float.MaxValue);

    /// <summary>How fast the pivot carries an object along, in metres a second.</summary>
    public abstract float GetLinearSpeed(SceneObject target);

    /// <summary>Where the pivot will have carried an object after some game time.</summary>
    public virtual Vector3 GetPositionAfter(SceneObject target, float seconds) =>
        target.Position + CameraTransform.Right * (GetLinearSpeed(target) * seconds);

    protected virtual void UpdateBeforeStart() { }

    protected virtual void UpdateAfterStart() { }
}
