using Vantors.Engine.Collision;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Something that knows its own flight, so that a shot can be sent to meet it.</summary>
public interface IPredictedTarget
{
    Vector3 GetPredictedPositionAfter(float seconds);
}

/// <summary>Aims from a camera on a rail, where there is no tower to give a shot its depth, and leads what moves fast.</summary>
public abstract class ModeShootLogic(ShootModeConfig config) : ShootLogic(config.CoverModeScreenShootRect, config.ScreenShootRadius)
{
    /// <summary>A shot that meets nothing goes this far.</summary>
    private const float SkyDepth = 30;

    private static Vector3 Eye => Data.SceneLinks.MainCameraTransform.Position;

    /// <summary>Where what was hit will be in some seconds; null for what needs no lead.</summary>
    protected virtual Vector3? Predict(Hit hit, float seconds) => hit.Object?.Get<IPredictedTarget>()?.GetPredictedPositionAfter(seconds);

    protected sealed override Hit AddShootCorrection(Hit hitInfo, DirectShooter shooter)
    {
        // The gunner sits metres nearer to the target than the camera does.
        var flightTime = Vector3.Distance(shooter.MainWeapon.ShootPoint.Position, hitInfo.Point) / shooter.GetBulletSpeed();
        return Predict(hitInfo, flightTime) is { } ahead ? new Hit { Point = ahead, Distance = Vector3.Distance(Eye, ahead) } : hitInfo;
    }

    /// <summary>The sky hides no target, so its distance is the whole reach.</summary>
    protected sealed override Hit DefaultRaycastHit(Ray ray) => new() { Point = Eye + ray.Direction * SkyDepth, Distance = FarReach };
}
