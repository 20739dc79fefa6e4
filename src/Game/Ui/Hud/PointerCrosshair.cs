using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Hud;

/// <summary>Takes the place of the system's pointer wherever a click would be a shot.</summary>
public sealed class PointerCrosshair : Behaviour
{
    public required SceneObject Cursor { get; init; }

    protected override void OnLateUpdate()
    {
        var isAiming = !RemoteConfigWrapper.AimAutoshoot && Data.LevelState.GameStarted && ScreenPointer.Hovered is null;
        Display.HidesPointer = isAiming;
        Cursor.SetActive(isAiming && !Replay.IsShown && GlobalSettings.HudEnabled);
        Cursor.Position = new Vector3(Canvas.FromScreen(Controls.Pointer), 0);
    }

    protected override void OnDisable() => Display.HidesPointer = false;
}
