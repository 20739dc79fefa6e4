namespace Vantors.Engine.Tweens;

/// <summary>How a tween goes into its next round.</summary>
public enum LoopKind
{
    Restart,

    /// <summary>Every second round runs backward.</summary>
    Yoyo,

    /// <summary>Each round goes on from where the last one ended.</summary>
    Incremental,
}

/// <summary>
/// A change over time. It starts by itself at the next step, reads its starting values only then, and unless told otherwise runs
/// once, in game time, with a quadratic ease-out. When what it is bound to is destroyed, it ends without a word.
/// </summary>
public abstract partial class Tween
{
    /// <summary>The number of rounds of a tween that never ends.</summary>
    public const int Endless = -1;

    /// <summary>Frame lengths that add up to a duration fall short of it by rounding.</summary>
    private const double Tolerance = 1e-5;

    private Ease _ease = Ease.OutQuad;
    private float _delay;
    private int _rounds = 1;
    private LoopKind _loopKind;
    private object? _owner;
    private Action? _onStart;
    private Action? _onComplete;
    private double _elapsed;
    private int _round;
    private bool _isPaused;
    private bool _isKilled;

    private protected Tween(float duration)
    {
        Duration = MathF.Max(0, duration);
        Schedule.Add(this);
    }

    /// <summary>The length of one round in seconds.</summary>
    public float Duration { get; private protected set; }

    /// <summary>True until the tween has completed, was killed, or has lost what it is bound to.</summary>
    public bool IsActive => !IsFinished && !IsDead;

    public bool IsPlaying => IsActive && !_isPaused;

    internal Clock Clock { get; private set; }

    /// <summary>True when a sequence steps this tween.</summary>
    internal bool IsNested { get; set; }

    internal bool IsStarted { get; private set; }

    internal bool IsFinished { get; private set; }

    internal float TotalDuration => _rounds == Endless ? float.PositiveInfinity : _delay + Duration * _rounds;

    private protected bool IsDead => _isKilled || _owner is SceneObject { Exists: false } or Behaviour { Exists: false };

    private static TweenSchedule Schedule => Run.State<TweenSchedule>();

    private bool RunsBackward => _loopKind == LoopKind.Yoyo && _round % 2 == 1;

    public Tween SetEase(Ease ease)
    {
        _ease = ease;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Sets how many rounds are played in all, or <see cref="Endless"/>.</summary>
    public Tween SetLoops(int rounds, LoopKind kind = LoopKind.Restart)
    {
        _rounds = rounds < 0 ? Endless : Math.Max(1, rounds);
        _loopKind = kind;
        return this;
    }

    /// <summary>Chooses the clock. Inside a sequence, the sequence's clock rules.</summary>
    public Tween SetClock(Clock clock)
    {
        Clock = clock;
        return this;
    }

    public Tween BindTo(SceneObject owner)
    {
        _owner = owner;
        return this;
    }

    public Tween BindTo(Behaviour owner)
    {
        _owner = owner;
        return this;
    }

    public Tween OnStart(Action action)
    {
        _onStart += action;
        return this;
    }

    public Tween OnComplete(Action action)
    {
        _onComplete += action;
        return this;
    }

    public Tween Pause()
    {
        _isPaused = true;
        return this;
    }

    /// <summary>Goes on after a <see cref="Pause"/>.</summary>
    public void Play() => _isPaused = false;

    /// <summary>Ends the tween where it stands, and calls nothing.</summary>
    public void Kill()
    {
        _isKilled = true;
        Abandon();
    }

    /// <summary>Jumps to the end and runs the end action, but none of the callbacks inside a sequence.</summary>
    public void Complete()
    {
        if (!IsActive)
            return;

        if (_rounds == Endless)
            _rounds = _round + 1;
        Seek(TotalDuration, silent: true);
        Call(_onComplete);
    }

    internal void Advance(float seconds)
    {
        if (IsPlaying)
            Seek(_elapsed + seconds, silent: false);
    }

    /// <summary>Shows the tween as it is at a time since its creation, or since its place in a sequence.</summary>
    internal void Seek(double elapsed, bool silent)
    {
        _elapsed = elapsed;
        if (IsDead || (!IsStarted && elapsed + Tolerance < _delay))
            return;

        try
        {
            if (!IsStarted)
                Start(silent);
            ShowRounds(Math.Max(0, elapsed - _delay), silent);
        }
        catch (Exception exception)
        {
            Report(exception);
            Kill();
        }
    }

    /// <summary>Makes a nested tween ready to be played again, from the starting values that it has read.</summary>
    internal void Rewind()
    {
        if (!IsStarted || IsDead)
            return;

        IsFinished = false;
        _round = 0;
        Reset();
    }

    internal virtual void KillIfBoundTo(object owner)
    {
        if (_owner == owner)
            Kill();
    }

    /// <summary>Reads the starting values.</summary>
    private protected virtual void Begin() { }

    /// <summary>Shows a share 0..1 of one round, on top of the rounds that have added up before it.</summary>
    private protected abstract void Show(float share, int addedRounds, bool silent);

    private protected virtual void Reset() { }

    private protected virtual void Abandon() { }

    private protected float Eased(float share) => _ease.At(share);

    private void Start(bool silent)
    {
        IsStarted = true;
        if (!silent)
            Call(_onStart);
        Begin();
    }

    private void ShowRounds(double played, bool silent)
    {
        var isOver = _rounds != Endless && played + Tolerance >= (double)Duration * _rounds;
        var round = isOver ? _rounds - 1 : Duration > 0 ? (int)(played / Duration) : 0;
        while (_round < round && !IsDead)
        {
            ShowShare(1, silent);
            _round++;
            if (!RunsBackward)
                Reset();
        }

        _round = round;
        ShowShare(isOver || Duration == 0 ? 1 : (float)(played / Duration - round), silent);

        var completes = isOver && !IsFinished && !IsDead;
        IsFinished |= isOver;
        if (completes && !silent)
            Call(_onComplete);
    }

    private void ShowShare(float share, bool silent)
    {
        if (!IsDead)
            Show(RunsBackward ? 1 - share : share, _loopKind == LoopKind.Incremental ? _round : 0, silent);
    }

    private void Call(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Report(exception);
        }
    }

    private void Report(Exception exception) =>
        Log.Once(LogLevel.Error, $"A tween of {_owner ?? "no object"} failed: {exception.GetType().Name}", exception);
}
