using Vantors.Game.Services;

namespace Vantors.Game.Modes.SlowMotion;

/// <summary>What a time manager is doing with the time scale.</summary>
public abstract class BaseTimeManagerState
{
    protected static TimeController Arbiter => LevelServices.TimeController;

    /// <summary>How far the camera narrows its view, from 0 to 1.</summary>
    public virtual float GetTimescalePercentForCamera() => 0;

    public abstract void Update();

    public virtual void Stop() { }
}

/// <summary>Time runs as it will, until there is a resolver.</summary>
public sealed class IdleTimeManagerState(BaseTimeManager manager, ResolversContainer resolvers) : BaseTimeManagerState
{
    public override void Update()
    {
        if (!resolvers.IsEmpty)
            manager.SetState(new MixedTimeManagerState(manager, resolvers));
    }
}

/// <summary>The slowest resolver rules, until none is left.</summary>
public sealed class MixedTimeManagerState(BaseTimeManager manager, ResolversContainer resolvers) : BaseTimeManagerState
{
    private int? _token;

    public override float GetTimescalePercentForCamera() => Mathx.Clamp01(1 - resolvers.LowestTimescaleForCamera);

    public override void Update()
    {
        if (resolvers.IsEmpty)
            manager.SetState(new IdleTimeManagerState(manager, resolvers));
        else if (_token is { } token)
            Arbiter.UpdateRequest(token, resolvers.LowestTimescale);
        else
            _token = Arbiter.AddRequest(resolvers.LowestTimescale, TimeController.Priority.CoverModeTimeManager);
    }

    public override void Stop()
    {
        if (_token is { } token)
            Arbiter.RemoveRequest(token);
    }
}

/// <summary>The end of the level rules over every other slow motion. Its request stays until the scene ends.</summary>
public abstract class EndgameTimeManagerState(float initialTimescale) : BaseTimeManagerState
{
    private readonly int _token = Arbiter.AddRequest(initialTimescale, TimeController.Priority.CoverEndgameScenario);

    public override void Stop() => Request(1);

    protected void Request(float timescale) => Arbiter.UpdateRequest(_token, timescale);
}

/// <summary>The hostage is lost: time goes evenly from the pace that it had to a steady slow motion.</summary>
public sealed class FailedTimeManagerState(BaseTimeManager manager) : EndgameTimeManagerState(Time.Scale)
{
    private readonly float _initialTimescale = Time.Scale;
    private float _timePassed;

    public override void Update()
    {
        _timePassed += Time.UnscaledDelta;
        Request(Mathx.Lerp(_initialTimescale, manager.FailTimeScale, Mathx.Clamp01(_timePassed / manager.TimeScaleChangeTimeFail)));
        if (_timePassed >= manager.TimeScaleChangeTimeFail)
            manager.Stop();
    }
}

/// <summary>The level is won: time follows a curve over game seconds, so it lingers where the curve is low.</summary>
public sealed class WinTimeManagerState(AnimationCurve winAnimationCurve) : EndgameTimeManagerState(1)
{
    private float _winTimePassed;

    public override void Update() => Request(winAnimationCurve.Evaluate(_winTimePassed += Time.Delta));
}
