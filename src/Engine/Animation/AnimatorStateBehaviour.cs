namespace Vantors.Engine.Animation;

/// <summary>Logic that belongs to a state. Every animator has its own instance.</summary>
public abstract class AnimatorStateBehaviour
{
    public virtual void OnEnter(Animator animator) { }

    public virtual void OnUpdate(Animator animator) { }

    public virtual void OnExit(Animator animator) { }
}
