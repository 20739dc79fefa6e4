/*
 * Runs one act at a time: calling and dancing both turn the hostage to the camera first, and a new
 * act kills the one before. Falling ends them for good by handing the body from the animator to
 * the ragdoll.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Tweens;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Endings;

/// <summary>One of those who wait on the roof. Shots cannot harm it: it only calls, dances or falls.</summary>
public sealed class BossModeHostage : Behaviour
{
    public const string StartWaving = nameof(StartWaving);
    public const string StartDance = nameof(StartDance);

    private const float RotationTime = 0.5f;
    private const float TimeToDisableBalloons = 5;
    private const float TossSpeed = 8;

    private Tween? _act;

    public required Animator Animator { get; init; }

    public required SceneObject HelpBalloon { get; init; }

    public required Ragdoll Ragdoll { get; init; }

    public void ActivateHostage() => TurnAnd(() => Wave(true));

    public void StartDanceAnimation() => TurnAnd(() =>
    {
        Wave(false);
        Animator.SetBool(StartDance, true);
    });

    public void EnableRagdoll()
    {
        // A sequence left running could still turn the body or show the balloon again after the
        // fall.
        _act?.Kill();
        HelpBalloon.SetActive(false);
        Animator.Enabled = false;
        Ragdoll.Fall();
        // Upwards at 8, plus a random sideways push of at most 8 / 2 = 4.
        Ragdoll.SetVelocity(Vector3.Up * TossSpeed + Rand.OnUnitSphere.Flat * TossSpeed / 2);
    }

    protected override void OnCreate() => HelpBalloon.SetActive(false);

    private void TurnAnd(Action act)
    {
        // Flattened, so the hostage turns without tilting towards a higher camera.
        var toCamera = Quaternion.Look((Data.SceneLinks.MainCameraTransform.Position - Object.Position).Flat);
        _act?.Kill();
        // The act begins after the turn of 0.5 seconds, and waving ends 5 seconds later.
        _act = Tween.Sequence()
            .Append(Tween.Rotate(Object, toCamera, RotationTime).OnComplete(act))
            .Append(Tween.DelayedCall(TimeToDisableBalloons, () => Wave(false)))
            .BindTo(this);
    }

    private void Wave(bool isWaving)
    {
        Animator.SetBool(StartWaving, isWaving);
        HelpBalloon.SetActive(isWaving);
    }
}
