using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Answers whether a touch asks for a shot, and at which screen point: here, right under the finger.</summary>
public class ShootComponentTouchHandler
{
    private readonly DirectShooter _shooter;
    private readonly ShootLogic _shootLogic;
    private bool _isKillCamera;

    public ShootComponentTouchHandler(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
    {
        (GameController, _shooter, _shootLogic) = (gameController, shooter, shootLogic);
        EventBus.AddListener<KillCameraAnimationStarted>(OnKillCameraStarted, Scene.Alive);
        EventBus.AddListener<KillCameraAnimationFinished>(OnKillCameraFinished, Scene.Alive);
    }

    protected IGameController GameController { get; }

    public virtual bool ShootClick(Vector2 position, out Vector2 shootPosition)
    {
        shootPosition = position;
        return !PauseLogic.IsGamePaused;
    }

    public virtual bool ShootHold(Vector2 position, out Vector2 shootPosition)
    {
        shootPosition = position;
        if (PauseLogic.IsGamePaused || GameController.WinSequenceStarted || _isKillCamera)
            return false;

        _shootLogic.RotateWeapon(position, _shooter);
        return true;
    }

    public void ShootEnd() => _shooter.EndShoot();

    public void DeInit()
    {
        EventBus.RemoveListener<KillCameraAnimationStarted>(OnKillCameraStarted);
        EventBus.RemoveListener<KillCameraAnimationFinished>(OnKillCameraFinished);
    }

    private void OnKillCameraStarted(KillCameraAnimationStarted _) => _isKillCamera = true;

    private void OnKillCameraFinished(KillCameraAnimationFinished _) => _isKillCamera = false;
}
