using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>A lesson of a boss level has put its message up.</summary>
public sealed record BossModeShootTutorialStarted : GameEvent;

/// <summary>A lesson of a boss level.</summary>
public abstract class BaseBossModeShootTutorialLogic : BaseShootTutorialLogic
{
    protected BossPatternController Pattern => field ??= Tutorial.Object.GetInParents<BossPatternController>()!;

    protected T? NearestToCamera<T>(IEnumerable<T> candidates) where T : Behaviour =>
        Nearest(candidates, Pattern.LevelCamera.Object.Position);

    protected sealed override void Announce() => EventBus.Dispatch(new BossModeShootTutorialStarted());
}
