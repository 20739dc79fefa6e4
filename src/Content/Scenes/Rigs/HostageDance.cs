using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.DestroyBoss.Endings;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The camera comes down in front of the dancing hostage, with the fallen giant behind it, and stays there.</summary>
internal static class HostageDance
{
    private const float Length = 3;

    public static DestroyHostageDance AddTo(SceneObject root)
    {
        var scene = root.AddChild("DanceTimeline");
        var camera = scene.AddChild("Camera").AddCloseUp(
            CutScenes.Shot(50, Vector3.Up * 1.5f, new CameraBlend(1.4f)),
            swing: AnimationCurve.Smooth((0, 0), (4, 26), (20, 40)),
            distance: AnimationCurve.Smooth((0, 7), (3, 4.6f), (20, 6)),
            height: AnimationCurve.Smooth((0, 2.6f), (3, 1.3f)));
        camera.LookAt = scene;
        return root.Add(new DestroyHostageDance
        {
            Timeline = scene.AddCutScene(new Timeline(Length).Signal(Length, SignalHandler.Type.CoverEndGame)),
            TimescaleAnimationCurve = AnimationCurve.Smooth((0, 1), (0.15f, 0.5f), (0.7f, 0.5f), (1.2f, 1)),
        });
    }
}
