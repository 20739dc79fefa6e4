using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>The time is up: the helicopter banks away, and the camera stays behind to watch the giant celebrate.</summary>
internal static class Retreat
{
    private const float Length = 3;

    public static void AddTo(BossSceneCameras set)
    {
        var scene = set.Object.AddChild("TimeoutTimeline");
        var giant = scene.AddClearStage();
        var camera = giant.AddShot(ELookAtTargetType.BossCameraDanceTarget, CutScenes.Shot(54, Vector3.Zero, new CameraBlend(1.6f)));
        set.TimeoutTimeline = scene.AddCutScene(new Timeline(Length)
            .At(0, () => EventBus.Dispatch(new PathTrackAddAccelerationEvent(Value: 0, Sender: set)))
            .CutTo(camera, 0.8f)
            .Crane(camera, (0, new(-2, 9, 21)), (Length, new(-3, 6.5f, 16)))
            .Fly(set, (start, seconds) => BankAway(start, giant, seconds))
            .Signal(Length, SignalHandler.Type.BossEndGameTimeout));
    }

    /// <summary>It passes the giant on the same side wherever it was looking, or it would cross the face or leave the picture.</summary>
    private static Spot BankAway(Spot start, SceneObject giant, float seconds)
    {
        var lean = Mathx.SmoothStep(seconds);

        // A wide picture has too little sky above the giant, and a tall one too little beside it.
        var (turn, speed, pull) = Display.IsTall
            ? (8, new Vector3(-2, 0.5f, 8), new Vector3(-0.7f, 1, 0))
            : (0, new Vector3(1.5f, -1.5f, 8), new Vector3(-1.9f, 0.3f, 0));
        var level = start with { Rotation = Quaternion.Look((giant.Position - start.Position).Flat) * Quaternion.Yaw(turn) };
        return new Spot(
            level.Carry(speed * seconds * lean + pull * seconds * seconds).Position,
            start.BlendTo(level, lean).Rotation * Quaternion.Euler(14 * lean, -28 * seconds * lean, 24 * lean));
    }
}
