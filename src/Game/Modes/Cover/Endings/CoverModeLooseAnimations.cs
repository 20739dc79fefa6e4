using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Presentation.Timelines;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Endings;

/// <summary>The cut-scene of a cover level whose helicopter is shot down: it falls toward the hostage.</summary>
public sealed class CoverModeLooseAnimations : Behaviour
{
    private const float HostageLeadSeconds = 2;

    /// <summary>How far beyond the helicopter the camera stands, seen from where it will fall.</summary>
    private const float CameraStartOffset = 5;

    private const float CameraFinishOffset = 5;

    public event Action? LooseFinished;

    public void StartHelicopterDestroyAnimations()
    {
        Data.SceneLinks.WeaponHolder.SetDefaultPosition();
        var (cameras, from) = (Data.SceneLinks.Cover!.SceneCameras!, Data.SceneLinks.Cover.HelicopterParent!.Position);
        var to = CoverPatternController.Current.Agent.GetPositionOverTime(HostageLeadSeconds);
        var away = (from - to).Normalized;
        Lay(cameras.HelicopterDestroyPath, from, to);
        Lay(cameras.CameraDestroyPath, from + away * CameraStartOffset, from + away * CameraFinishOffset);

        cameras.StartTimeline.Object.SetActive(false);
        cameras.DestroyTimeline.Object.SetActive(true);
        cameras.DestroyTimeline.Once(awaited: null, () => LooseFinished?.Invoke());
        cameras.ReplaceFakeHelicopter();
    }

    private static void Lay(CameraPath path, Vector3 from, Vector3 to) =>
        path.Waypoints = [new(path.Object.InverseTransformPoint(from)), new(path.Object.InverseTransformPoint(to))];
}
