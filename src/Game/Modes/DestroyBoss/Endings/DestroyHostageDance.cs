using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Presentation.Timelines;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Endings;

/// <summary>The giant is beaten, and the hostage dances where it stands.</summary>
public sealed class DestroyHostageDance : TimelineLogicBase
{
    public required TimelinePlayer Timeline { get; init; }

    /// <summary>It looks at what the level's camera looks at: the giant and the hostage together.</summary>
    public required VirtualCamera Camera { get; init; }

    public required AnimationCurve TimescaleAnimationCurve { get; init; }

    public override void Begin()
    {
        LevelServices.Mode!.TimeManager.StartWinScenario(TimescaleAnimationCurve);
        Data.SceneLinks.Cover!.SceneCameras!.StartTimeline.Object.SetActive(false);
        var chunk = CoverPatternController.Current;
        var hostage = chunk.Agent.Object;
        Camera.LookAt = chunk.LevelCamera.LookAt;

        // In a tall window the level's camera is above the rotor, and a flight would sink through it.
        if (Display.IsTall)
            Camera.BlendIn = CameraBlend.Cut;

        ClearView(hostage.Position, chunk.LevelCamera.Object.Position);
        Timeline.PlayAt(hostage.Position, hostage.Forward);
        Timeline.Once(SignalHandler.Type.CoverEndGame, () =>
        {
            Timeline.Enabled = false;
            Finish();
        });
    }

    /// <summary>The camera comes down on its own side, behind what the giant can no longer kick out of the way.</summary>
    private static void ClearView(Vector3 hostage, Vector3 eye)
    {
        const float Depth = 16, HalfWidth = 4.5f;
        var view = (eye - hostage).Flat.Normalized;
        foreach (var obstacle in Scene.FindAll<RigidbodyLauncher>().Where(obstacle => obstacle.Rigidbodies.Any(IsInTheWay)))
            obstacle.Object.SetActive(false);

        bool IsInTheWay(RigidBody piece)
        {
            var offset = (piece.Object.Position - hostage).Flat;
            var depth = Vector3.Dot(offset, view);
            return depth is > 0 and < Depth && (offset - view * depth).Length() < HalfWidth;
        }
    }
}
