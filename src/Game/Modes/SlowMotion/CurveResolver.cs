namespace Vantors.Game.Modes.SlowMotion;

/// <summary>Plays a curve of time scales over real seconds: for a blast, a shield, or a giant's blow.</summary>
public sealed class CurveResolver(AnimationCurve curve) : ITimescaleResolver
{
    private float _timePassed;

    public bool IsCompleted => _timePassed >= curve.EndTime;

    public float Resolve() => curve.Evaluate(_timePassed);

    public void Update() => _timePassed += Time.UnscaledDelta;
}
