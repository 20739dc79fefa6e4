using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Turns the player's touches into requests for shots, under the pointer or at the aim cursor, as the settings say.</summary>
public sealed class TouchTrigger
{
    private readonly TouchController _touches = LevelServices.TouchController;
    private readonly ShootComponentTouchHandler _touchHandler;

    public TouchTrigger(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
    {
        _touchHandler = RemoteConfigWrapper.AimAutoshoot
            ? new ShootComponentTouchHandlerAim(gameController, shooter, shootLogic)
            : new ShootComponentTouchHandler(gameController, shooter, shootLogic);

        _touches.OnTouchBegin += OnShootClick;
        _touches.OnTouchHoldEnd += OnShootEnd;
        if (GlobalSettings.HoldShoot || shooter.IsContinuousShooting || RemoteConfigWrapper.AimAutoshoot)
            _touches.OnTouch += OnShootHold;
    }

    public event Action? Tapped;

    /// <summary>Tells the screen point to shoot at.</summary>
    public event Action<Vector2>? ShotAsked;

    /// <summary>A press that began on a button means no shot, wherever the aim cursor stands and the finger goes.</summary>
    private static bool IsOnButton => ScreenPointer.Pressed is not null;

    /// <summary>The release of a touch is still heard afterwards, because nothing else ends a beam.</summary>
    public void Stop()
    {
        _touches.OnTouchBegin -= OnShootClick;
        _touches.OnTouch -= OnShootHold;
        _touchHandler.DeInit();
    }

    private void OnShootClick(Vector2 position)
    {
        Tapped?.Invoke();
        if (!IsOnButton && _touchHandler.ShootClick(position, out var point))
            ShotAsked?.Invoke(point);
    }

    private void OnShootHold(Vector2 position)
    {
        if (!IsOnButton && _touchHandler.ShootHold(position, out var point))
            ShotAsked?.Invoke(point);
    }

    private void OnShootEnd(Vector2 _) => _touchHandler.ShootEnd();
}
