namespace Vantors.Game.Config.Tuning;

/// <summary>The field of view in degrees: horizontal on portrait screens, vertical on landscape ones.</summary>
public sealed class CameraConfig
{
    public const string Key = "Configs/CameraSettings.asset";

    public float CameraScaleDefault { get; init; } = 37;

    public float CameraScaleTablet { get; init; } = 45;

    public float CameraScaleLandscapeDefault { get; init; } = 34;

    public float CameraScaleLandscapeTablet { get; init; } = 34;
}
