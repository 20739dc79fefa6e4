namespace Vantors.Game.Debugging.Rows;

/// <summary>The templates that the debug tools are put together from. A control hides the parts that its option has no use for.</summary>
public sealed class DebugItemsConfig
{
    public const string Key = "Configs/DebugItemsConfig";

    public required Template OverlayTemplate { get; init; }
    public required Template MainTemplate { get; init; }
    public required Template TabMenuTemplate { get; init; }
    public required Template MotionCamerasTemplate { get; init; }
    public required Template PageTemplate { get; init; }
    public required Template LabelTemplate { get; init; }
    public required Template ButtonTemplate { get; init; }
    public required Template CheckboxTemplate { get; init; }
    public required Template InputTemplate { get; init; }
    public required Template DropdownTemplate { get; init; }

    public static DebugItemsConfig Instance => Asset.Require<DebugItemsConfig>(Key);
}
