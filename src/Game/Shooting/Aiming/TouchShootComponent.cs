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

    /// <summary>For a component that also fires by itself.</summary>
    protected AutoTrigger? AutoTrigger { get; init; }

    public override void Update()
    {
        base.Update();
        if (!IsStopped)
            AutoTrigger?.Update();
    }

    public override void LateUpdate()
    {
        base.LateUpdate();
        if (MayShoot)
            AutoTrigger?.Fire(ShootLogic, Shooter);
    }

    public override void EndGame()
    {
        base.EndGame();
        _trigger.Stop();
        Shooter.EndShoot();
    }
}
