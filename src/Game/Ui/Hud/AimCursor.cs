using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Aiming;

namespace Vantors.Game.Ui.Hud;

/// <summary>Draws the aim point that the player drags when the gun fires by itself.</summary>
public sealed class AimCursor : BaseScreen
{
    /// <summary>In shares of the window, so that it keeps its place when the window changes.</summary>
    private Vector2 _point;

    public required SceneObject Cursor { get; init; }

    public override UIScreens GetScreenType() => UIScreens.AimCursor;

    public override Task Show()
    {
        _point = ShootComponentTouchHandlerAim.InitialCursorPosition / Display.Size;

        EventBus.AddListener<AimCursorPositionChanged>(moved => _point = moved.Position / Display.Size, Alive);
        EventBus.AddListener<KillCameraAnimationStarted>(_ => Cursor.SetActive(false), Alive);
        EventBus.AddListener<KillCameraAnimationFinished>(_ => Cursor.SetActive(true), Alive);
        return base.Show();
    }

    protected override void OnLateUpdate() => Cursor.Position = new Vector3(Canvas.FromScreen(_point * Display.Size), 0);
}
