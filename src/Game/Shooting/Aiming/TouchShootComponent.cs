using Vantors.Game.LevelFlow;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>A mode's shooting by touch.</summary>
public abstract class TouchShootComponent : BaseShootComponent
{
    private readonly TouchTrigger _trigger;

    protected TouchShootComponent(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
        : base(gameController, shooter, shootLogic)
    {
        _trigger = new TouchTrigger(gameController, shooter, shootLogic);
        _trigger.ShotAsked += point => PendingShot = point;
    }

    public override void EndGame()
    {
        base.EndGame();
        _trigger.Stop();
        Shooter.EndShoot();
    }
}
