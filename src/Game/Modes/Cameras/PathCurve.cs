namespace Vantors.Game.Modes.Cameras;

/// <summary>How one segment of a path is travelled: its seconds, and the share of its length by the share of that time.</summary>
public sealed record PathCurve(AnimationCurve Curve, float Time = 1)
{
    /// <summary>The share of the segment that lies behind after some seconds on it.</summary>
    public float ShareAfter(float seconds) => Curve.Evaluate(Time > 0 ? seconds / Time : 1);
}
