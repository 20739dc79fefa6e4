using Vantors.Engine.Collision;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using static Vantors.Game.LayerMaskCustom;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Turns a point on the screen into a shot at what the player meant: two rings of rays around it forgive a near miss.</summary>
public class ShootLogic(Vector4 shootScreenRect, float shootScreenRadius)
{
    /// <summary>How far off anything can be shot.</summary>
    protected const float FarReach = 60;

    private const float NearReach = 40;
    private const int RaysPerRing = 8;
    private const float FakeShotReach = 5;

    /// <summary>A shot into the sky is aimed this far beyond the tower's axis.</summary>
    private const float BeyondAxis = 3;

    private static readonly int[] AssistedTargets = [Enemy | Explosive];

    private readonly ScreenRect _shootScreenRect = new(shootScreenRect);
    private readonly Vector2[] _offsets = [.. Ring(shootScreenRadius, 0), .. Ring(shootScreenRadius / 2, 22.5f)];

    /// <summary>Fires, unless the point is off limits, a replay is running, or the player is first warned of a hostage.</summary>
    public void ShootPositionWithShooter(Vector2 position, DirectShooter shooter)
    {
        if (!CheckShootRect(position) || !CheckShootLimitations() || IsHostageTutorial(position))
            return;

        var far = GetShootMaxPoint(position);
        var isFound = CheckApproxShoot(position, far.Distance, out var approx);
        Shoot(isFound ? approx : far, approx, shooter);
    }

    /// <summary>Fires at a hit that was chosen without the screen.</summary>
    public void BotShoot(Hit hitInfo, DirectShooter shooter)
    {
        if (CheckShootLimitations())
            Shoot(hitInfo, hitInfo, shooter);
    }

    /// <summary>Fires for show, past every gate and unannounced.</summary>
    public static void FakeShoot(Vector3 direction, DirectShooter shooter)
    {
        var hit = new Hit { Point = Data.SceneLinks.Player.Object.Position + direction * FakeShotReach, Distance = FakeShotReach };
        shooter.Shoot(hit, hit);
    }

    public void RotateWeapon(Vector2 position, DirectShooter shooter) => shooter.UpdateWeaponRotation(FindScenery(RayThrough(position)));

    public bool CheckShootRect(Vector2 position) => _shootScreenRect.Contains(position);

    /// <summary>The scenery under a point. Its distance is that of the farthest scenery around, so that an edge hides no target.</summary>
    public Hit GetShootMaxPoint(Vector2 screenPosition)
    {
        var ray = RayThrough(screenPosition);
        var far = FindScenery(ray);
        if (far.IsEmpty)
            return far;

        foreach (var offset in _offsets)
        {
            if (Physics.Raycast(Bend(ray, offset), out var hit, NearReach, HardAll, Triggers.Ignore))
                far.Distance = MathF.Max(far.Distance, hit.Distance);
        }

        return far;
    }

    /// <summary>Finds a target in plain view at or near a point. Without one, the hit may be a hidden target under the point.</summary>
    public bool CheckApproxShoot(Vector2 screenPosition, float distance, out Hit hitInfo)
    {
        var ray = RayThrough(screenPosition);
        hitInfo = FindTargetOn(ray, distance);
        if (!hitInfo.IsEmpty && !IsHidden(ray, hitInfo))
            return true;

        if (!CheckApproxLayersWithOffsets(ray, distance, out var near, GetLayerMasksForApproxCheck()))
            return false;

        hitInfo = near;
        return true;
    }

    /// <summary>Where a shot really goes that is meant for a hit; a mode with fast targets leads them.</summary>
    protected virtual Hit AddShootCorrection(Hit hitInfo, DirectShooter shooter) => hitInfo;

    /// <summary>Where a shot goes that meets no scenery.</summary>
    protected virtual Hit DefaultRaycastHit(Ray ray)
    {
        var eye = Data.SceneLinks.MainCameraTransform.Position;
        var distance = eye.Flat.Length() + BeyondAxis;
        return new Hit { Point = eye + ray.Direction * distance, Distance = distance };
    }

    /// <summary>What a near miss is forgiven for. A later mask counts only where the earlier ones find nothing.</summary>
    protected virtual ReadOnlySpan<int> GetLayerMasksForApproxCheck() => AssistedTargets;

    private static bool CheckShootLimitations() => !Replay.IsShown;

    /// <summary>The first shot ever that is aimed at a hostage gives a warning instead.</summary>
    private static bool IsHostageTutorial(Vector2 position)
    {
        if (Var.IsTutorialComplete(TutorialType.Hostage))
            return false;

        var ray = RayThrough(position);
        if (!Physics.Raycast(ray, out var wall, NearReach, HardAll, Triggers.Ignore)
            || !Physics.Raycast(ray, out _, wall.Distance, Hostage))
        {
            return false;
        }

        GameHintCollector.ShowHint(GameHintType.Hostage, Vector3.Zero);
        Var.CompleteTutorial(TutorialType.Hostage);
        return true;
    }

    /// <summary>Scenery that reacts to shots counts only while it is solid: a wall that was blown open leaves a trigger behind.</summary>
    internal static Hit FindTargetOn(Ray ray, float distance)
    {
        var reach = Physics.Raycast(ray, out var target, distance, Enemy | Explosive | Debris) ? target.Distance : distance;
        return Physics.Raycast(ray, out var prop, reach, HardCustomInteraction, Triggers.Ignore) ? prop : target;
    }

    /// <summary>Solid scenery that reacts to shots does not hide itself.</summary>
    internal static bool IsHidden(Ray ray, Hit target) =>
        Physics.Raycast(ray, out var wall, target.Distance, HardAll, Triggers.Ignore) && wall.Collider != target.Collider;

    private static Ray RayThrough(Vector2 position) => Data.SceneLinks.MainCamera.ScreenRay(position);

    private static Ray Bend(Ray ray, Vector2 offset) =>
        new(ray.Origin, ray.Direction + offset.X * Vector3.Cross(ray.Direction, Vector3.Up) + offset.Y * Vector3.Up);

    private static IEnumerable<Vector2> Ring(float radius, float firstAngle) => Enumerable.Range(0, RaysPerRing)
        .Select(index => firstAngle + index * 360f / RaysPerRing)
        .Select(angle => new Vector2(Mathx.Cos(angle), Mathx.Sin(angle)) * radius);

    private void Shoot(Hit target, Hit approx, DirectShooter shooter)
    {
        var hit = AddShootCorrection(target, shooter);
        EventBus.Dispatch(new PlayerFiredEvent(hit, approx));
        shooter.Shoot(hit, approx);
    }

    private Hit FindScenery(Ray ray) =>
        Physics.Raycast(ray, out var hit, FarReach, HardAll, Triggers.Ignore) ? hit : DefaultRaycastHit(ray);

    /// <summary>The first mask that has anything in sight decides.</summary>
    private bool CheckApproxLayersWithOffsets(Ray ray, float distance, out Hit hitInfo, ReadOnlySpan<int> layerMasks)
    {
        hitInfo = default;
        for (var i = 0; i < layerMasks.Length && hitInfo.IsEmpty; i++)
            hitInfo = FindNearestAround(ray, distance, layerMasks[i]);
        return !hitInfo.IsEmpty;
    }

    private Hit FindNearestAround(Ray centre, float distance, int mask)
    {
        Hit nearest = default;
        foreach (var offset in _offsets)
        {
            var ray = Bend(centre, offset);
            if (!Physics.Raycast(ray, out var hit, distance, mask))
                continue;

            if ((nearest.IsEmpty || hit.Distance < nearest.Distance) && !IsHidden(ray, hit))
                nearest = hit;
        }

        return nearest;
    }
}
