using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>The shooting of a mode that owns its gun. A shot that is asked for waits until the mode lets the player shoot.</summary>
public abstract class BaseShootComponent
{
    private bool _stopped;

    protected BaseShootComponent(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
    {
        (GameController, Shooter, ShootLogic) = (gameController, shooter, shootLogic);
        GlobalEventDispatcher.Instance.AddListener<ShootRequestEvent>(OnShootRequest);
    }

    protected IGameController GameController { get; }

    protected DirectShooter Shooter { get; }

    protected ShootLogic ShootLogic { get; }

    /// <summary>The screen point of the shot that waits, if one does.</summary>
    protected Vector2? PendingShot { get; set; }

    public virtual void Update()
    {
        if (!_stopped)
            Shooter.Update();
    }

    public virtual void LateUpdate()
    {
        if (_stopped || PendingShot is not { } point || !GameController.CanShoot || !GameController.IsStarted)
            return;

        PendingShot = null;
        PerformShoot(point);
    }

    public virtual void DeInit()
    {
        _stopped = true;
        GlobalEventDispatcher.Instance.RemoveListener<ShootRequestEvent>(OnShootRequest);
    }

    protected virtual void PerformShoot(Vector2 point) => ShootLogic.ShootPositionWithShooter(point, Shooter);

    private void OnShootRequest(ShootRequestEvent request) => ShootLogic.BotShoot(request.HitInfo, Shooter);
}
