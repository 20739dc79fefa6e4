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
    private Hit? _shot;

    public void Update()
    {
        if (_reloadTimer >= 0)
        {
            _reloadTimer -= Time.UnscaledDelta;
            return;
        }

        _reloadTimer = ShootTimeout;
        _shot = PauseLogic.IsGamePaused ? null : aim();
    }

    public void Fire(ShootLogic shootLogic, DirectShooter shooter)
    {
        if (_shot is not { } hit)
            return;

        _shot = null;
        shootLogic.BotShoot(hit, shooter);
    }
}
