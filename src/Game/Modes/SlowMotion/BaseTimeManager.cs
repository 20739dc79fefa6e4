using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.SlowMotion;

/// <summary>Slows a chase or a giant's fight down at its dramatic moments, and steers time through its win or loss.</summary>
public abstract class BaseTimeManager : Behaviour
{
    private CancellationTokenSource? _initialized;
    private BaseTimeManagerState? _state;
    private bool _running;

    /// <summary>The time scale after the hostage is lost.</summary>
    public float FailTimeScale { get; init; } = 0.6f;

    /// <summary>Real seconds in which a warning's slow motion sets in.</summary>
    public float TimeScaleChangeTimeIn { get; init; } = 0.6f;

    /// <summary>Real seconds in which it lets go.</summary>
    public float TimeScaleChangeTimeOut { get; init; } = 1;

    /// <summary>Real seconds in which time reaches <see cref="FailTimeScale"/>.</summary>
    public float TimeScaleChangeTimeFail { get; init; } = 0.5f;

    /// <summary>The time scale over the game seconds of the win.</summary>
    public AnimationCurve WinAnimationCurve { get; init; } = AnimationCurve.Constant(1);

    /// <summary>Null until the level's intro has played.</summary>
    public ResolversContainer? Resolvers { get; private set; }

    /// <summary>How far the camera narrows its view, from 0 to 1.</summary>
    public float ScalePercent => _initialized is null ? 0 : _state?.GetTimescalePercentForCamera() ?? 0;

    public void Init() => _initialized = new CancellationTokenSource();

    public void StartRunning()
    {
        if (_initialized is not { Token: var owner })
            return;

        Resolvers = new ResolversContainer(this, owner);
        EventBus.AddListener<EnemyReachedAgentEvent>(_ => OnHostageLost(), owner);
        EventBus.AddListener<HostageDownEvent>(_ => OnHostageLost(), owner);

        // The level may have been won before its intro had ended.
        _state ??= new IdleTimeManagerState(this, Resolvers);
        _running = true;
    }

    public void Stop() => _running = false;

    public void DeInit()
    {
        _initialized?.Cancel();
        _initialized = null;
        Resolvers = null;
    }

    public void SetState(BaseTimeManagerState state)
    {
        _state?.Stop();
        _state = state;
    }

    public void StartWinScenario(AnimationCurve? curve = null) => SetState(new WinTimeManagerState(curve ?? WinAnimationCurve));

    protected override void OnUpdate()
    {
        if (!_running || Resolvers is null)
            return;

        Resolvers.Update();
        _state?.Update();
    }

    private void OnHostageLost()
    {
        if (_state is not EndgameTimeManagerState)
            SetState(new FailedTimeManagerState(this));
    }
}

/// <summary>The time manager of cover and destroy-boss levels.</summary>
public sealed class CoverModeTimeManager : BaseTimeManager;

/// <summary>The time manager of boss levels.</summary>
public sealed class BossModeTimeManager : BaseTimeManager;
