using Vantors.Game.Modes.Cameras;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>Narrows the view for a lesson, or widens it again, in real time.</summary>
public sealed class TutorialFovUpdater(float initialFoV, float minFoV, bool zoomsIn) : ICameraFovUpdater
{
    public const float ZOOM_TIME = 1;

    private float _timePassed;

    public float UpdateCameraFov()
    {
        _timePassed += Time.UnscaledDelta;
        var progress = Mathx.Clamp01(_timePassed / ZOOM_TIME);
        return Mathx.Lerp(initialFoV, minFoV, Ease.InOutQuad.At(zoomsIn ? progress : 1 - progress));
    }
}
