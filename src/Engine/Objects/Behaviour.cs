namespace Vantors.Engine.Objects;

/// <summary>A piece of logic on a <see cref="SceneObject"/>. An exception in a callback is logged once and stops nothing else.</summary>
public abstract class Behaviour
{
    private CancellationTokenSource? _alive;
    private CancellationTokenSource? _whileActive;
    private bool _isCreated;
    private bool _isDestroyed;
    private bool _isRemoved;

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>A behaviour that is switched off gets no start and no updates.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            if (_isCreated)
                Refresh();
        }
    } = true;

    /// <summary>True between <see cref="OnEnable"/> and <see cref="OnDisable"/>.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>False from the moment that the behaviour or its object is told to go.</summary>
    public bool Exists => !_isDestroyed && Object.Exists;

    /// <summary>Owns the waits that end when this behaviour is destroyed.</summary>
    public CancellationToken Alive => Exists ? (_alive ??= new()).Token : new CancellationToken(canceled: true);

    /// <summary>Owns the waits that end when the object is deactivated or destroyed.</summary>
    public CancellationToken WhileActive =>
        Exists && Object.ActiveInScene ? (_whileActive ??= new()).Token : new CancellationToken(canceled: true);

    /// <summary>Lower numbers are called first within each step of the frame.</summary>
    protected internal virtual int Order => 0;

    internal bool IsStarted { get; private set; }

    /// <summary>One bit for each <see cref="Phase"/> whose list holds this behaviour.</summary>
    internal int ListedPhases { get; set; }

    /// <summary>Removes this behaviour alone, at the end of the frame.</summary>
    public void Destroy()
    {
        if (!Exists)
            return;

        _isDestroyed = true;
        Run.State<SceneGraph>().RemoveLater(this);
        EndWaits();
    }

    public override string ToString() => $"{GetType().Name} on \"{Object.Path}\"";

    /// <summary>Called once, as soon as the object is active.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    /// <summary>Called once before the first update, after everything that was built with this behaviour has been created.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnPhysicsStep() { }

    protected virtual void OnUpdate() { }

    /// <summary>Called between the updates and the late updates, for whatever writes poses.</summary>
    protected virtual void OnAnimate() { }

    protected virtual void OnLateUpdate() { }

    protected virtual void OnDisable() { }

    /// <summary>Called for every behaviour that was created, also at the end of its scene.</summary>
    protected virtual void OnDestroy() { }

    protected virtual void OnAppPause(bool paused) { }

    protected virtual void OnAppFocus(bool focused) { }

    /// <summary>Called when the run ends, while its last scene still stands whole.</summary>
    protected virtual void OnAppQuit() { }

    /// <summary>
    /// Called when the object or an ancestor is moved, turned or scaled, but not again until the world pose has been read;
    /// and when the object is put on a layer. Only take a note: the move may be incomplete.
    /// </summary>
    internal virtual void OnMoved() { }

    /// <summary>Sends the callbacks that follow from a change of the object's activity or of <see cref="Enabled"/>.</summary>
    internal void Refresh()
    {
        if (!Object.ActiveInScene)
            EndActiveWaits();

        if (!_isCreated && Object.ActiveInScene && Exists)
        {
            _isCreated = true;
            Guard(nameof(OnCreate), static self => self.OnCreate());
        }

        // What has been told to go runs until the end of the frame, but is not enabled anew.
        var shouldRun = _isCreated && !_isRemoved && Enabled && Object.ActiveInScene && (IsRunning || Exists);
        if (shouldRun == IsRunning)
            return;

        IsRunning = shouldRun;
        if (shouldRun)
        {
            Run.State<BehaviourSchedule>().Enlist(this);
            Guard(nameof(OnEnable), static self => self.OnEnable());
        }
        else
        {
            Guard(nameof(OnDisable), static self => self.OnDisable());
        }
    }

    internal void StartOnce()
    {
        if (IsStarted || !IsRunning || !Exists)
            return;

        IsStarted = true;
        Guard(nameof(OnStart), static self => self.OnStart());
    }

    internal void Call(Phase phase) => Guard(BehaviourSchedule.CallbackOf(phase), phase switch
    {
        Phase.PhysicsStep => static self => self.OnPhysicsStep(),
        Phase.Update => static self => self.OnUpdate(),
        Phase.Animate => static self => self.OnAnimate(),
        _ => static self => self.OnLateUpdate(),
    });

    internal void NotifyAppPause(bool paused) => Guard(nameof(OnAppPause), self => self.OnAppPause(paused));

    internal void NotifyAppFocus(bool focused) => Guard(nameof(OnAppFocus), self => self.OnAppFocus(focused));

    internal void NotifyAppQuit() => Guard(nameof(OnAppQuit), static self => self.OnAppQuit());

    internal void EndWaits()
    {
        _alive?.Cancel();
        EndActiveWaits();
    }

    internal void FinishDestruction()
    {
        if (_isRemoved)
            return;

        _isRemoved = true;
        Refresh();
        if (_isCreated)
            Guard(nameof(OnDestroy), static self => self.OnDestroy());

        // The end of a neighbour's wait may have led here before this one's turn came.
        EndWaits();
    }

    /// <summary>Logs what went wrong in a callback; the same fault of the same object is logged only once.</summary>
    internal void Report(string callback, Exception exception) =>
        Log.Once(LogLevel.Error, $"{callback} of {this} failed: {exception.GetType().Name}", exception);

    private void EndActiveWaits()
    {
        var source = _whileActive;
        _whileActive = null;
        source?.Cancel();
    }

    private void Guard(string name, Action<Behaviour> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception exception)
        {
            Report(name, exception);
        }
    }
}
