namespace Vantors.Game.Services;

/// <summary>
/// Arbitrates the time scale. Every slow motion and pause is a request; the highest priority drives the scale, and the physics
/// step shrinks with it.
/// </summary>
public sealed class TimeController
{
    private const float DefaultSmoothing = 1;

    private readonly float _defaultTimeScale = Time.Scale;
    private readonly float _defaultFixedDeltaTime = Time.FixedStep;
    private readonly SortedList<int, TimeScaleChangeRequest> _requests = [];
    private TimeScaleChangeRequest? _current;
    private float _currentSmoothing = DefaultSmoothing;
    private int _nextToken = 1;

    public enum Priority
    {
        None = 0,
        Default = 10,
        BombExplosion = 100,
        CoverModeTimeManager = 500,
        LastEnemyOnChunkKilled = 1000,
        TutorialPause = 2000,
        KillCamera = 3000,
        CoverEndgameScenario = 4000,
        GamePause = 10000,
    }

    public int RequestCount => _requests.Count;

    /// <summary>The physics step while time runs at its usual pace.</summary>
    public float UsualFixedStep => _defaultFixedDeltaTime;

    /// <summary>Places a request and answers its token. The smoothing is the scale's largest change in a sixtieth of a second.</summary>
    public int AddRequest(float timeScale, Priority priority, float? smoothing = null)
    {
        var request = new TimeScaleChangeRequest(_nextToken++, priority) { TimeScale = timeScale, Smoothing = smoothing };
        _requests.Add(request.Token, request);
        if (_current is null || priority > _current.Priority)
            _current = request;
        return request.Token;
    }

    public void UpdateRequest(int token, float timeScale, float? smoothing = null)
    {
        if (!TryUpdateRequest(token, timeScale, smoothing))
            Log.Error("Try to update key that doesn't exist");
    }

    /// <summary>For a request that the end of the level may have cleared meanwhile.</summary>
    public bool TryUpdateRequest(int token, float timeScale, float? smoothing = null)
    {
        if (!_requests.TryGetValue(token, out var request))
            return false;

        request.TimeScale = timeScale;
        request.Smoothing = smoothing ?? request.Smoothing;
        return true;
    }

    public void RemoveRequest(int token)
    {
        _requests.Remove(token);
        if (_current?.Token != token)
            return;

        _current = _requests.Values.Where(request => request.Priority > Priority.None).MaxBy(request => request.Priority);
        if (_current is null)
            RestoreDefaults();
    }

    public float GetRequestTimeScale(int token) => _requests[token].TimeScale;

    public void Update()
    {
        _currentSmoothing = _current?.Smoothing ?? _currentSmoothing;
        StepToward(_current?.TimeScale ?? _defaultTimeScale);

        // A request without smoothing is approached at the pace of the last smoothed one, and only then is that pace forgotten.
        if (_current is { Smoothing: null } && Mathx.Approximately(Time.Scale, _current.TimeScale))
            _currentSmoothing = DefaultSmoothing;
    }

    /// <summary>Takes a step out of turn, so that a request made in this frame counts from the next one.</summary>
    public void ForceUpdate() => Update();

    public void Clear()
    {
        RestoreDefaults();
        _requests.Clear();
        _current = null;
    }

    public void DeInit() => Clear();

    private void StepToward(float target)
    {
        // Without smoothing, a change applies at once, however short the frame is.
        var largestStep = _currentSmoothing < DefaultSmoothing ? _currentSmoothing * Time.Sixtieths : DefaultSmoothing;
        var scale = Mathx.MoveTowards(Time.Scale, target, largestStep);
        Time.Scale = Mathx.Approximately(target, 0) ? 0 : scale;
        Time.FixedStep = scale * _defaultFixedDeltaTime;
    }

    private void RestoreDefaults()
    {
        Time.Scale = _defaultTimeScale;
        Time.FixedStep = _defaultFixedDeltaTime;
    }

    private sealed class TimeScaleChangeRequest(int token, Priority priority)
    {
        public int Token { get; } = token;

        public Priority Priority { get; } = priority;

        public float TimeScale { get; set; }

        public float? Smoothing { get; set; }
    }
}
