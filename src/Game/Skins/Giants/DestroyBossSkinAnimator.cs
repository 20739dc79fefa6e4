/*
 * Drives the giant's moves through animator triggers and its face through layer weights. Clips
 * send the face events that Init listens for, and game code can call the same methods. Both end in
 * Blend, which keeps one tween and one reached weight for each shape, so eyes and mouth move
 * independently.
 */
using Vantors.Engine.Tweens;
using Vantors.Game.Skins.Animators;

namespace Vantors.Game.Skins.Giants;

/// <summary>Animates a chasing giant. The two shapes of its face are layers of the animator, weighted from 0 to 1.</summary>
public sealed class DestroyBossSkinAnimator : KillableSkinAnimator
{
    private const float BlendDuration = 0.1f;
    /// <summary>
    /// The shape ids index _shapes and, added to FirstShapeLayer, give the layer: mouth 0 is layer
    /// 1, eyes 1 is layer 2. A new shape needs a longer array and a matching layer.
    /// </summary>
    private const int ShapeIdMouth = 0;
    private const int ShapeIdEyes = 1;
    private const int FirstShapeLayer = 1;

    /// <summary>
    /// Reached is the weight at which the last completed blend ended, and Change is the blend still
    /// running, or null.
    /// </summary>
    private readonly (float Reached, Tween? Change)[] _shapes = new (float, Tween?)[2];

    public override void Init()
    {
        Animator.Listen(nameof(BlendshapeEyes), BlendshapeEyes);
        Animator.Listen(nameof(BlendshapeMouth), BlendshapeMouth);
    }

    public override void Stun() => Animator.SetTrigger("Stun");

    public override void SetSpeed(float speed) => Animator.SetFloat("Speed", speed);

    public void Run() => Animator.SetTrigger("Run");

    public void Win() => Animator.SetTrigger("Win");

    public void Sweep(bool isLeft) => Animator.SetTrigger(isLeft ? "SweepLeft" : "Sweep");

    public void SweepUpPrepare() => Animator.SetTrigger("SweepUpPrepare");

    public void SweepUp() => Animator.SetTrigger("SweepUp");

    public void Roar() => Animator.SetTrigger("Roar");

    public void Rage() => Animator.SetTrigger("Rage");

    public void ShieldStun() => Animator.SetTrigger("ShieldStun");

    public void Dance() => Animator.SetTrigger("Dance");

    public void Death() => Animator.SetTrigger("Death");

    /// <summary>1 shuts the eyes.</summary>
    public void BlendshapeEyes(float value) => Blend(ShapeIdEyes, value);

    /// <summary>1 opens the mouth.</summary>
    public void BlendshapeMouth(float value) => Blend(ShapeIdMouth, value);

    private void Blend(int shapeId, float value)
    {
        // Stops the running blend first, so that two tweens do not write the same layer's weight.
        _shapes[shapeId].Change?.Kill();
        // From rest, a value of 1 moves the weight from 0 to 1 in 0.1 and then stores 1 as
        // reached, so a following 0 starts from 1.
        _shapes[shapeId].Change = SetBlendShapeValues(shapeId, _shapes[shapeId].Reached, value, BlendDuration)
            .OnComplete(() => _shapes[shapeId] = (value, null));
    }

    private Tween SetBlendShapeValues(int shapeId, float startValue, float endValue, float duration) =>
        Tween.Value(startValue, endValue, duration, weight => Animator.SetLayerWeight(FirstShapeLayer + shapeId, weight)).BindTo(this);
}
