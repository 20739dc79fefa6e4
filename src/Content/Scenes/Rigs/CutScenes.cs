using Vantors.Content.Effects;
using Vantors.Content.Helicopters;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing.Effects;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>The steps of which cut-scenes are made.</summary>
internal static class CutScenes
{
    /// <summary>Where a helicopter burns, in its own space.</summary>
    public static readonly Vector3 Engine = Vector3.Up * 1.8f;

    /// <summary>Makes an object a cut-scene, which waits until the game switches it on.</summary>
    public static TimelinePlayer AddCutScene(this SceneObject scene, Timeline timeline)
    {
        scene.Hidden().Add<SignalHandler>();
        return scene.Add(new TimelinePlayer { Timeline = timeline });
    }

    /// <summary>What goes with a falling helicopter: it trails smoke, and after some seconds takes its place as a wreck.</summary>
    public static SceneObject AddWreck(this SceneObject scene, SceneCameras set, float seconds)
    {
        var crash = scene.AddChild("Crash");
        HelicopterWreck.AddTo(crash, set.Helicopter, seconds);
        crash.AddChild("Smoke", Engine).Add(new ParticleSystem(ExplosionEffects.EngineFire));
        return crash;
    }

    /// <summary>A cut-scene's camera that keeps its target at one place in the picture.</summary>
    public static VirtualCamera Shot(float fieldOfView, Vector3 targetOffset, CameraBlend blendIn, CameraBlend? blendOut = null) => new()
    {
        Priority = CameraPriority.CutScene,
        FieldOfView = fieldOfView,
        Composer = new Composer { TargetOffset = targetOffset },
        BlendIn = blendIn,
        BlendOut = blendOut,
    };

    public static VirtualCamera AddCloseUp(
        this SceneObject stand,
        VirtualCamera camera,
        AnimationCurve swing,
        AnimationCurve distance,
        AnimationCurve height,
        bool dodges = false)
    {
        stand.Add(new CloseUp { Swing = swing, Distance = distance, Height = height, Dodges = dodges });
        return stand.Add(camera);
    }
}
