using Vantors.Game.Characters.Enemies;
using Vantors.Game.Config;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation;

/// <summary>A stretch of the camera's path that passes in slow motion while its enemies live. One segment runs at a time.</summary>
public sealed class PathSegment : Behaviour
{
    /// <summary>The ease back to normal time starts here, however slow time was.</summary>
    private const float RestoreStartTimescale = 0.2f;

    private PatternController? _pattern;
    private bool _startRequested;
    private bool _lastInSegment;
    private float? _currentRestoreTime;
    private int? _timescaleToken;

    /// <summary>Ends with the slow motion.</summary>
    private CancellationTokenSource? _slowMotion;

    /// <summary>In chunk progress. A start at or above the end means that the stretch crosses the chunk's 0.</summary>
    public float SegmentStart { get; set; }

    public float SegmentEnd { get; set; }

    /// <summary>The time scale by the progress through the stretch.</summary>
    public required AnimationCurve TimeCurve { get; set; }

    /// <summary>Enemies that belong to it without standing below it.</summary>
    public IReadOnlyList<Enemy> LinkedEnemies { get; set; } = [];

    /// <summary>The game seconds of the ease back to normal time.</summary>
    public float RestoreTime { get; set; } = 0.1f;

    public List<Enemy> Enemies => field ??= [.. Object.GetAllInChildren<Enemy>().Union(LinkedEnemies)];

    public float RealStart => SegmentStart < SegmentEnd ? SegmentStart : SegmentStart - 1;

    public float SegmentLength => SegmentEnd - RealStart;

    private static PathSegment? Running { get => Run.State<Slot>().Running; set => Run.State<Slot>().Running = value; }

    private bool IsOnCurrentChunk => GameServices.CurveProgress.CurrentPattern == _pattern;

    private float Position => GameServices.CurveProgress.PatternPercent is var percent && RealStart < 0 && RealStart <= percent - 1
        ? percent - 1
        : percent;

    /// <summary>Takes away the enemies that the difficulty does not call for, and answers how many they were.</summary>
    public int SegmentPatternStarted()
    {
        var unwanted = Enemies.FindAll(enemy => enemy.Object.Get<DifficultyEnemyEnabler>()?.ShouldEnable() == false);
        unwanted.ForEach(enemy => enemy.DeactivateByDifficulty());
        return Enemies.RemoveAll(unwanted.Contains);
    }

    protected override void OnStart() => _pattern = Object.GetInParents<PatternController>();

    protected override void OnUpdate()
    {
        if (!Data.LevelState.GameStarted || !GameServices.IsActive)
        {
            // What follows the game must not be left in slow motion.
            Withdraw();
            return;
        }

        EaseBack();
        if (Running == this && !IsOnCurrentChunk)
            Finish();

        var isInside = IsOnCurrentChunk && RealStart <= Position && Position < SegmentEnd;
        _startRequested |= isInside && !_lastInSegment;
        _lastInSegment = isInside;
        if (_startRequested && Running is null)
            Start();

        if (Running != this)
            return;

        if (!isInside || Enemies.TrueForAll(static enemy => enemy.IsKilled))
            Finish();
        else
            Request(SlowedScale());
    }

    protected override void OnDestroy()
    {
        if (Running == this)
            Running = null;
        _slowMotion?.Cancel();
        Withdraw();
    }

    private float SlowedScale()
    {
        var scale = Mathx.Clamp01(TimeCurve.Evaluate((Position - RealStart) / SegmentLength));
        return RemoteConfigWrapper.ChangeDifficultyByDecelerationOn
            ? scale + (1 - scale) * GlobalSettings.GetCurrentDecelerationCoefficient()
            : scale;
    }

    private void Start()
    {
        _startRequested = false;
        Running = this;
        ZoomCameraAnimator.SetZoom(1);
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Game);
        _slowMotion = new CancellationTokenSource();
        AudioManager.LowerMusic(_slowMotion.Token);
    }

    private void Finish()
    {
        Running = null;
        ZoomCameraAnimator.SetZoom(0);
        HelicopterSoundController.SetHelicopterSound(HelicopterSoundVolume.Transition);
        _slowMotion?.Cancel();
        if (Time.Scale < 1)
            _currentRestoreTime = 0;
        else
            Withdraw();
    }

    private void EaseBack()
    {
        if (_currentRestoreTime + Time.Delta is not { } time)
            return;

        _currentRestoreTime = time;
        if (Running is not null || time >= RestoreTime)
            Withdraw();
        else
            Request(Mathx.Lerp(RestoreStartTimescale, 1, time / RestoreTime));
    }

    private void Request(float scale)
    {
        if (_timescaleToken is { } token)
            LevelServices.TimeController.TryUpdateRequest(token, scale);
        else
            _timescaleToken = LevelServices.TimeController.AddRequest(scale, TimeController.Priority.Default);
    }

    private void Withdraw()
    {
        if (_timescaleToken is { } token && LevelServices.IsActive)
            LevelServices.TimeController.RemoveRequest(token);
        _timescaleToken = null;
        _currentRestoreTime = null;
    }

    private sealed class Slot
    {
        public PathSegment? Running { get; set; }
    }
}
