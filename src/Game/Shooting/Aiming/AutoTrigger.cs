using Vantors.Engine.Collision;
using Vantors.Game.LevelFlow;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Looks for an automatic shot at a steady pace of real time, and holds it until it is fired or the next look is due.</summary>
/// <param name="aim">The hit to fire at, if there is a clear shot.</param>
public sealed class AutoTrigger(Func<Hit?> aim)
{
    private const float ShootTimeout = 0.3f;

    private float _reloadTimer = ShootTimeout;
    private Hit? _shotFakeHit;

    /// <summary>The first enemy on a line, unless a hostage is anywhere on it.</summary>
    public static Hit? ClearShot(Vector3 origin, Vector3 target)
    {
        var ray = new Ray(origin, target - origin);
        var isHostageInLine = Physics.Raycast(ray, out _, float.PositiveInfinity, LayerMaskCustom.Hostage);
        return !isHostageInLine && Physics.Raycast(ray, out var hit, float.PositiveInfinity, LayerMaskCustom.Enemy) ? hit : null;
    }

    public void Update()
    {
        if (_reloadTimer >= 0)
        {
            _reloadTimer -= Time.UnscaledDelta;
            return;
        }

        _reloadTimer = ShootTimeout;
        _shotFakeHit = PauseLogic.IsGamePaused ? null : aim();
    }

    public void Fire(ShootLogic shootLogic, DirectShooter shooter)
    {
        if (_shotFakeHit is not { } hit)
            return;

        _shotFakeHit = null;
        shootLogic.BotShoot(hit, shooter);
    }
}
