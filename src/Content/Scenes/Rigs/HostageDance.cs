/*
 * Adds the dance's camera and timeline below the root, and returns the component on the root that
 * holds both. The timeline moves nothing and only signals the end, while a CloseUp moves the
 * camera by its own clock.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.DestroyBoss.Endings;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The camera comes down in front of the dancing hostage, with the giant falling behind it, and stays there.</summary>
internal static class HostageDance
{
    private const float Length = 4.6f;

    public static DestroyHostageDance AddTo(SceneObject root)
    {
        var scene = root.AddChild("DanceTimeline");
        var stand = scene.AddChild("Camera");
        // It circles DanceTimeline, the camera's parent, and looks past that at its target. Swing
        // and distance have keys up to 20 seconds, so the picture still drifts after the signal at
        // 4.6.
        stand.Add(new CloseUp
        {
            CirclesParent = true,
            Swing = AnimationCurve.Smooth((0, 0), (4, -8), (20, 14)),
            Distance = AnimationCurve.Smooth((0, 11), (2.4f, 10), (5, 8.5f), (20, 9)),
            Height = AnimationCurve.Smooth((0, 2.6f), (2.4f, 2.6f), (5, 2.8f)),
        });
        return root.Add(new DestroyHostageDance
        {
            Camera = stand.Add(CutScenes.Shot(52, Vector3.Up * 3.2f, new CameraBlend(1))),
            Timeline = scene.AddCutScene(new Timeline(Length).Signal(Length, SignalHandler.Type.CoverEndGame)),
            TimescaleAnimationCurve = AnimationCurve.Smooth((0, 1), (0.15f, 0.5f), (0.7f, 0.5f), (1.2f, 1)),
        });
    }
}
