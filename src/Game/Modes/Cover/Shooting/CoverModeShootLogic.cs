using Vantors.Engine.Collision;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Shooting;

/// <summary>Aims at a street from above: it leads runners by the shot's flight, and prefers a barrel to a runner beside it.</summary>
public sealed class CoverModeShootLogic(ShootModeConfig config) : ShootLogic(config.CoverModeScreenShootRect, config.ScreenShootRadius)
{
    private const float SkyReach = 30;

    private static readonly int[] AssistedTargets = [LayerMaskCustom.Explosive, LayerMaskCustom.Enemy];

    private static Vector3 Eye => Data.SceneLinks.MainCameraTransform.Position;

    protected override Hit AddShootCorrection(Hit hitInfo, DirectShooter shooter)
    {
        if (hitInfo.Collider?.Object.GetInParents<RunnerController>() is not { } runner)
            return hitInfo;

        // The gunner sits metres nearer to the street than the camera does.
        var flightTime = Vector3.Distance(shooter.MainWeapon.ShootPoint.Position, hitInfo.Point) / shooter.GetBulletSpeed();
        var ahead = hitInfo.Point + runner.NavMeshAgent.Velocity * flightTime;
        return new Hit { Point = ahead, Distance = Vector3.Distance(Eye, ahead) };
    }

    protected override Hit DefaultRaycastHit(Ray ray) => new() { Point = Eye + ray.Direction * SkyReach, Distance = SkyReach };

    protected override ReadOnlySpan<int> GetLayerMasksForApproxCheck() => AssistedTargets;
}
