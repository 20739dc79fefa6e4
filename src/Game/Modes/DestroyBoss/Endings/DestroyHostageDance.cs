using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cover;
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
        Timeline.PlayAt(hostage.Position, hostage.Forward);
        Timeline.Once(SignalHandler.Type.CoverEndGame, () =>
        {
            Timeline.Enabled = false;
            Finish();
        });
    }
}
