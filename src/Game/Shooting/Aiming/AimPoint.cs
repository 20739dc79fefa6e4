using Vantors.Engine.Cameras;
using Vantors.Game.State;

namespace Vantors.Game.Shooting.Aiming;

/// <summary>Where the cursor that the player drags is drawn, and where shots go with it.</summary>
public sealed class AimPoint
{
    /// <summary>Of the window, so that the cursor keeps its place when that changes. Null until it is dragged.</summary>
    private Vector2? _shares;

    /// <summary>In pixels from the bottom-left corner.</summary>
    public Vector2 Position
    {
        get => (_shares ?? Start) * Display.Size;
        set => _shares = value / Display.Size;
    }

    private static Vector2 Start => Var.CurrentLevel == 1 ? Data.Configs.ShootModeConfig.FirstLevelCursorPosition : new Vector2(0.5f);
}
