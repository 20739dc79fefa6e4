using Vantors.Engine.Cameras;
using Vantors.Game.Config;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelFlow;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Shoots at a cursor that each touch drags on from where the last one left it.</summary>
public sealed class ShootComponentTouchHandlerAim : ShootComponentTouchHandler
{
    private readonly ScreenRect _aimAutoShootRect = new(Data.Configs.ShootModeConfig.AimAutoShootRect);
    private readonly float _cursorSpeedMultiplier = GetSensitivity(ScreenManager.GetScreenDiagonalSize());
    private Vector2 _cursorPosition = InitialCursorPosition;
    private Vector2 _initialCursorPosition;
    private Vector2? _initialTouchPosition;

    public ShootComponentTouchHandlerAim(IGameController gameController, DirectShooter shooter, ShootLogic shootLogic)
        : base(gameController, shooter, shootLogic)
    {
        gameController.GameWin += HideCursor;
        gameController.GameLose += HideCursor;
    }

    /// <summary>Where the cursor stands when a level begins.</summary>
    public static Vector2 InitialCursorPosition =>
        Display.Size * (Var.CurrentLevel == 1 ? Data.Configs.ShootModeConfig.FirstLevelCursorPosition : new Vector2(0.5f));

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
        return base.ShootClick(_cursorPosition, out shootPosition);
    }

    public override bool ShootHold(Vector2 position, out Vector2 shootPosition)
    {
        // Whoever has touched the screen before the fight began drags the cursor from here on.
        var start = _initialTouchPosition ?? BeginDrag(position);
        _cursorPosition = PositionCorrection(_initialCursorPosition, (position - start) * _cursorSpeedMultiplier);
        EventBus.Dispatch(new AimCursorPositionChanged(_cursorPosition));
        return base.ShootHold(_cursorPosition, out shootPosition);
    }

    private Vector2 BeginDrag(Vector2 touch)
    {
        _initialTouchPosition = touch;
        _initialCursorPosition = _cursorPosition;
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
