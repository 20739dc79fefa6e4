namespace Vantors.Engine.Cameras;

/// <summary>How the picture goes from one virtual camera to another, in game time.</summary>
public readonly record struct CameraBlend(float Seconds, Ease Ease = Ease.InOutSine)
{
    public static CameraBlend Cut => default;
}
