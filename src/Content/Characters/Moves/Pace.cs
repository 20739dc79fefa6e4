using Vantors.Engine.Animation;

namespace Vantors.Content.Characters.Moves;

/// <summary>
/// Ties a run to the ground. Its clips are timed in metres, and are played at the speed at which the figure is moved; below a jog
/// the steps get shorter instead of slower, down to running on the spot.
/// </summary>
internal sealed class Pace : AnimatorStateBehaviour
{
    public const string Speed = "Pace";

    /// <summary>The speed as a share of a jog; up to 1 that is the length of the steps.</summary>
    public const string Stride = "Stride";

    public const string IsStill = "Still";

    /// <summary>Anything faster is a figure being put in place.</summary>
    public const float FastestRun = 15;

    private const float Jog = 2.6f;
    private const float Crawl = 0.4f;
    private const float SecondsToAdapt = 0.08f;

    private Vector3 _lastPlace;
    private float _speed;

    public override void OnEnter(Animator animator)
    {
        _lastPlace = animator.Object.Position.Flat;
        _speed = animator.GetFloat(Stride) * Jog;
    }

    public override void OnUpdate(Animator animator)
    {
        if (Time.Delta == 0)
            return;

        var place = animator.Object.Position.Flat;
        var speed = Vector3.Distance(place, _lastPlace) / Time.Delta;
        _lastPlace = place;
        if (speed < FastestRun)
            _speed = float.Lerp(_speed, speed / animator.Object.WorldScale.Z, Mathx.Clamp01(Time.Delta / SecondsToAdapt));

        animator.SetFloat(Speed, MathF.Max(_speed, Jog));
        animator.SetFloat(Stride, _speed / Jog);
        animator.SetBool(IsStill, _speed < Crawl);
    }
}
