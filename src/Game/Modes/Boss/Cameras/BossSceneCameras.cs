using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;

namespace Vantors.Game.Modes.Boss.Cameras;

/// <summary>The camera set of a boss level, which can be lost in two more ways than a chase.</summary>
public sealed class BossSceneCameras : SceneCameras
{
    public TimelinePlayer TimeoutTimeline { get; set; } = null!;

    public TimelinePlayer BossFinishedPathTimeline { get; set; } = null!;
}
