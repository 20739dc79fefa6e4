using Vantors.Game.Config;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Shoots at a cursor that each touch drags on from where the last one left it.</summary>
public sealed class ShootComponentTouchHandlerAim : ShootComponentTouchHandler
{
    private readonly AimPoint _cursor = LevelServices.AimPoint;
    private readonly ScreenRect _aimAutoShootRect = new(Data.Configs.ShootModeConfig.AimAutoShootRect);
    private readonly float _cursorSpeedMultiplier = GetSensitivity(ScreenManager.GetScreenDiagonalSize());
    private Vector2 _initialCursorPosition;
    private Vector2? _initialTouchPosition;

    public ShootComponentTouchHandlerAim(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
        : base(gameController, shooter, shootLogic)
    {
        gameController.GameWin += HideCursor;
        gameController.GameLose += HideCursor;
    }

    /// <param name="screenSize">The diagonal, in inches.</param>
    public static float GetSensitivity(float screenSize)
    {
        try
        {
            return DataFile.Read<AimSensitivitySettings>(RemoteConfigWrapper.AimSensitivitySettings).MultiplierFor(screenSize);
        }
        catch (DataException exception)
        {
            Log.Error($"The setting \"aim_sensitivity_settings\" is ignored: {exception.Message}");
            return 1;
        }
    }

    public override bool ShootClick(Vector2 position, out Vector2 shootPosition)
    {
        BeginDrag(position);
        return base.ShootClick(_cursor.Position, out shootPosition);
    }

    public override bool ShootHold(Vector2 position, out Vector2 shootPosition)
    {
        // Whoever has touched the screen before the fight began drags the cursor from here on.
        var start = _initialTouchPosition ?? BeginDrag(position);
        _cursor.Position = PositionCorrection(_initialCursorPosition, (position - start) * _cursorSpeedMultiplier);
        EventBus.Dispatch(new AimCursorPositionChanged(_cursor.Position));
        return base.ShootHold(_cursor.Position, out shootPosition);
    }

    private Vector2 BeginDrag(Vector2 touch)
    {
        _initialTouchPosition = touch;
        _initialCursorPosition = _cursor.Position;
        return touch;
    }

    private Vector2 PositionCorrection(Vector2 position, Vector2 delta) => _aimAutoShootRect.Clamp(position + delta);

    private void HideCursor()
    {
        GameController.GameWin -= HideCursor;
        GameController.GameLose -= HideCursor;
        AimScreens.HideAimCursor();
    }
}
