using Vantors.Engine.Cameras;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Elements;

/// <summary>Fits the field of view of the camera on its object whenever the window changes its shape.</summary>
public sealed class CameraScaler : Behaviour
{
    private readonly CameraConfig _cameraConfig = Asset.Require<CameraConfig>(CameraConfig.Key);
    private float _currentAspect;

    protected override void OnUpdate()
    {
        if (Mathx.Approximately(Display.Aspect, _currentAspect))
            return;

        _currentAspect = Display.Aspect;
        Object.Require<Camera>().FieldOfView = (PlatformUtils.IsPortraitOrientation(), PlatformUtils.IsTabletResolution()) switch
        {
            (true, true) => Camera.VerticalFieldOfView(_cameraConfig.CameraScaleTablet, _currentAspect),
            (true, false) => Camera.VerticalFieldOfView(_cameraConfig.CameraScaleDefault, _currentAspect),
            (false, true) => _cameraConfig.CameraScaleLandscapeTablet,
            (false, false) => _cameraConfig.CameraScaleLandscapeDefault,
        };
    }
}
