using Vantors.Engine.Animation;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>A raised bridge, which comes down when its button is pressed.</summary>
public sealed class ObstacleLogicBridge : ObstacleLogicBase
{
    public const string StartTrigger = "Start";

    /// <summary>Stands in for the lowered deck while the walkable surface is made.</summary>
    public required SceneObject HiddenObject { get; init; }

    public required Animator BridgeAnimator { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        HiddenObject.SetActive(false);
    }

    protected override void FinishLogic()
    {
        Blockers.ForEach(FreeSingleBlocker);
        BridgeAnimator.SetTrigger(StartTrigger);
    }

    private static void FreeSingleBlocker(RunBlocker blocker)
    {
        blocker.Announce(BlockedState.Run);
        blocker.Destroy();
    }
}
