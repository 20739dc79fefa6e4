using Vantors.Engine.Animation;

namespace Vantors.Game.Presentation.Relays;

/// <summary>Sets the trigger "Start" once its state has lasted for the seconds in the parameter "StartDelay".</summary>
public sealed class DelayAnimationBehaviour : AnimatorStateBehaviour
{
    public const string StartTrigger = "Start";
    public const string StartDelay = "StartDelay";

    private float _time;

    public override void OnEnter(Animator animator) => _time = animator.GetFloat(StartDelay);

    public override void OnUpdate(Animator animator)
    {
        _time -= Time.Delta;
        if (_time <= 0)
            animator.SetTrigger(StartTrigger);
    }
}

/// <summary>Keeps the parameter "isEmptyState" true while the animator rests in its state.</summary>
public sealed class EmptyAnimationBehaviour : AnimatorStateBehaviour
{
    public const string IsEmptyState = "isEmptyState";

    public override void OnEnter(Animator animator) => animator.SetBool(IsEmptyState, true);

    public override void OnExit(Animator animator) => animator.SetBool(IsEmptyState, false);
}
