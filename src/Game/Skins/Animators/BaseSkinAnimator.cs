using Vantors.Engine.Animation;

namespace Vantors.Game.Skins.Animators;

/// <summary>Turns what a character does into the parameters of its skin's animator.</summary>
public class BaseSkinAnimator : Behaviour
{
    public required Animator Animator { get; init; }

    public virtual void Init() { }

    public void Enable(bool isEnable) => Animator.Enabled = isEnable;

    public void Rebind() => Animator.Rebind();
}

/// <summary>The animator part of a character that can be stunned.</summary>
public class KillableSkinAnimator : BaseSkinAnimator
{
    public virtual void Stun() { }

    public virtual void SetSpeed(float speed) { }
}
