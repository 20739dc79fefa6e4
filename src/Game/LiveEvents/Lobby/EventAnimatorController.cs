using Vantors.Engine.Animation;
using Vantors.Game.Services;

namespace Vantors.Game.LiveEvents.Lobby;

/// <summary>The lobby's helicopter has reached the step that it was flying to.</summary>
public sealed record EventAnimationFinished : GameEvent;

/// <summary>Moves the lobby's helicopter from step to step. Each path is a state whose clip has an event at every step.</summary>
public sealed class EventAnimatorController : Behaviour
{
    public const string StepEvent = "Step";

    private int? _stepIndex;

    public required Animator Animator { get; init; }

    public required float SecondsPerStep { get; init; }

    public int PathIndex { get; private set; }

    public static string StateOf(int path) => $"Path{path}";

    public void JumpTo(int path, int step)
    {
        PathIndex = path;
        _stepIndex = null;
        Animator.Speed = 0;
        GoToTargetStep(step);
    }

    /// <summary>Flies in from the step before.</summary>
    public void FlightTo(int path, int step)
    {
        PathIndex = path;
        _stepIndex = step;
        Animator.Speed = 1;
        GoToTargetStep(step - 1);
    }

    public void FlightToOnSamePath(int step) => FlightTo(PathIndex, step);

    protected override void OnCreate() => Animator.Listen(StepEvent, step => OnAnimationEvent((int)step));

    private void GoToTargetStep(int step) => Animator.Play(StateOf(PathIndex), fromSecond: step * SecondsPerStep);

    private void OnAnimationEvent(int id)
    {
        if (id != _stepIndex)
            return;

        _stepIndex = null;
        Animator.Speed = 0;
        EventBus.Dispatch(new EventAnimationFinished());
    }
}
