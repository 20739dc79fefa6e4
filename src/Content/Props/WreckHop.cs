using Vantors.Engine.Tweens;

namespace Vantors.Content.Props;

/// <summary>Throws a wreck's shell up as it appears, to rock in the air and land with a bounce.</summary>
internal sealed class WreckHop : Behaviour
{
    private const float Seconds = 1.15f;

    /// <summary>The share of the time that the first leap takes.</summary>
    private const float Leap = 0.74f;

    private const float Bounce = 0.12f;
    private const float TiltPerMetre = 12;

    public required float Height { get; init; }

    protected override void OnStart()
    {
        var (position, rotation) = (Object.LocalPosition, Object.LocalRotation);
        Tween.Value(0, 1, Seconds, progress =>
        {
            var lift = Height * (progress < Leap ? Arc(progress / Leap) : Bounce * Arc((progress - Leap) / (1 - Leap)));
            var tilt = new Vector3(-Mathx.Cos(progress * 200), 0, 1) * lift * TiltPerMetre;
            Object.SetLocalPose(position + Vector3.Up * lift, rotation * Quaternion.Euler(tilt));
        }).SetEase(Ease.Linear).BindTo(this);
    }

    private static float Arc(float share) => 4 * share * (1 - share);
}
