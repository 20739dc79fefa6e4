using Vantors.Game.LevelFlow;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>The shooting of a mode that owns its gun. A shot that is asked for waits until the mode lets the player shoot.</summary>
public abstract class BaseShootComponent
{
    protected BaseShootComponent(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
    {
        (GameController, Shooter, ShootLogic) = (gameController, shooter, shootLogic);
        EventBus.AddListener<ShootRequestEvent>(OnShootRequest, Scene.Alive);
    }

    public DirectShooter Shooter { get; }

    protected IGameController GameController { get; }

    protected ShootLogic ShootLogic { get; }

    /// <summary>The screen point of the shot that waits, if one does.</summary>
    protected Vector2? PendingShot { get; set; }

    protected bool IsStopped { get; private set; }

    protected bool MayShoot => !IsStopped && GameController.CanShoot && GameController.IsStarted;

    public virtual void Update()
    {
        if (!IsStopped)
            Shooter.Update();
    }

    public virtual void LateUpdate()
    {
        if (!MayShoot || PendingShot is not { } point)
            return;

        PendingShot = null;
        ShootLogic.ShootPositionWithShooter(point, Shooter);
    }

    public virtual void EndGame() => IsStopped = true;

    public void DeInit()
    {
        EndGame();
        EventBus.RemoveListener<ShootRequestEvent>(OnShootRequest);
    }

    private void OnShootRequest(ShootRequestEvent request) => ShootLogic.BotShoot(request.HitInfo, Shooter);
}
