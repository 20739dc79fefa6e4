using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Moves;

/// <summary>
/// Lets the legs answer for how a standing figure is moved. Carried along, it walks. Turned slowly, it keeps its feet planted and
/// twists at the waist, until it has to step round. Spun round, it jumps, unless it walks.
/// </summary>
internal sealed class Footwork : AnimatorStateBehaviour
{
    /// <summary>How long the steps are and how fast they follow, against a full stride.</summary>
    public const string Walking = "Walking";

    /// <summary>From the hips lagging by <see cref="WidestTwist"/> to the left, at 0, to as far to the right, at 1.</summary>
    public const string Twist = "Twist";

    public const string Step = "Step";
    public const string Jump = "Jump";

    public const float WidestTwist = 30;
    public const float StepSeconds = 0.32f;

    // Slower is a turn on the spot; faster is a ride or a chunk being put in place.
    private const float SlowestWalk = 0.2f;
    private const float FastestWalk = 5;

    /// <summary>The speed at which a full stride does not slip.</summary>
    private const float FullStrideSpeed = 2.1f;

    private const float SecondsToFullStride = 0.15f;

    /// <summary>Degrees a second.</summary>
    private const float SlowestSpin = 170;

    private const float TwistBeforeStep = 18;

    private Vector3 _lastPlace;
    private float? _lastYaw;
    private float _twist;
    private float _stepLeft;

    public override void OnUpdate(Animator animator)
    {
        if (Time.Delta == 0)
            return;

        Turn(animator, isWalking: Walk(animator));
    }

    private bool Walk(Animator animator)
    {
        var place = animator.Object.Position.Flat;
        var speed = Vector3.Distance(place, _lastPlace) / Time.Delta;
        _lastPlace = place;
        var stride = speed is > SlowestWalk and < FastestWalk ? MathF.Min(1, MathF.Sqrt(speed / FullStrideSpeed)) : 0;
        animator.SetFloat(Walking, Mathx.MoveTowards(animator.GetFloat(Walking), stride, Time.Delta / SecondsToFullStride));
        return stride > 0;
    }

    private void Turn(Animator animator, bool isWalking)
    {
        var yaw = animator.Object.Rotation.EulerAngles.Y;
        var turned = Mathx.DeltaAngle(_lastYaw ?? yaw, yaw);
        var isSpun = MathF.Abs(turned) / Time.Delta > SlowestSpin;
        _lastYaw = yaw;
        _twist = Math.Clamp(_twist - turned, -WidestTwist, WidestTwist);
        if (_stepLeft > 0)
        {
            _twist *= 1 - Mathx.Clamp01(Time.Delta / _stepLeft);
            _stepLeft -= Time.Delta;
        }
        else if (isWalking)
        {
            // The next stride goes the new way.
            _twist *= 1 - Mathx.Clamp01(Time.Delta / StepSeconds);
        }
        else if (isSpun || MathF.Abs(_twist) > TwistBeforeStep)
        {
            animator.SetTrigger(isSpun ? Jump : Step);
            _stepLeft = StepSeconds;
        }

        animator.SetFloat(Twist, 0.5f + _twist / (2 * WidestTwist));
    }
}
