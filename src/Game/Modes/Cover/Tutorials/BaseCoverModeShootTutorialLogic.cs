using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.Services;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>A lesson of a chase has put its message up.</summary>
public sealed record CoverModeShootTutorialStarted : GameEvent;

/// <summary>A lesson of a chase, which points at the nearest thing of one kind.</summary>
public abstract class BaseCoverModeShootTutorialLogic<TTarget>(TutorialMessage.Align messageAlign = TutorialMessage.Align.Center)
    : BaseShootTutorialLogic(messageAlign) where TTarget : Behaviour
{
    /// <summary>Null before the start, and when the chunk has nothing of the kind.</summary>
    protected TTarget? Target { get; private set; }

    protected CoverPatternController Pattern => field ??= Tutorial.Object.GetInParents<CoverPatternController>()!;

    protected virtual IEnumerable<TTarget> Candidates => Pattern.Object.GetAllInChildren<TTarget>(includeInactive: true);

    /// <summary>The target is the candidate nearest to this.</summary>
    protected abstract SceneObject Reference { get; }

    public sealed override Task StartTutorial()
    {
        Target = Nearest(Candidates, Reference.Position);
        if (Target is not null)
            OnTargetChosen(Target);
        return base.StartTutorial();
    }

    protected virtual void OnTargetChosen(TTarget target) { }

    protected override SceneObject? GetTutorialTarget() => Target?.Object;

    protected sealed override void Announce() => EventBus.Dispatch(new CoverModeShootTutorialStarted());
}
