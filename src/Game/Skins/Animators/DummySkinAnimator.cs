namespace Vantors.Game.Skins.Animators;

/// <summary>Lets a shooting dummy rock when it is hit.</summary>
public sealed class DummySkinAnimator : BaseSkinAnimator
{
    public void Stun() => Animator.SetTrigger("Hit");
}
