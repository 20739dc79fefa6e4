using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>When the first hostage passes, switches the level camera's leading of its target on or off.</summary>
public sealed class CameraDumpActivator : Behaviour
{
    public required ObstacleTrigger ObstacleTrigger { get; init; }

    public bool Activate { get; init; }

    protected override void OnStart() => ObstacleTrigger.Activated += OnPassed;

    protected override void OnDestroy() => ObstacleTrigger.Activated -= OnPassed;

    private void OnPassed(RunnerController _)
    {
        ObstacleTrigger.Activated -= OnPassed;
        EventBus.Dispatch(new CameraDumpActivationEvent(Activate));
    }
}
