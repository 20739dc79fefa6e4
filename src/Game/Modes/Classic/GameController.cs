using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Classic;

/// <summary>
/// The play of a classic level. It is won when every enemy of every unfinished chunk is down, and lost when a shot reaches the gunner
/// or a hostage dies. Whichever comes first rules out the other.
/// </summary>
public sealed partial class GameController : IGameController
{
    /// <summary>Seconds of game time from the last kill to the win. The level can still be lost meanwhile.</summary>
    private const float WinDelay = 1.2f;

    /// <summary>Real seconds after which the level bar shows a finished chunk, about when the camera reaches the next.</summary>
    private const float ProgressDelay = 2.3f;

    private readonly Dictionary<PatternController, IEnemy[]> _enemies = [];
    private readonly CancellationTokenSource _playing = new();
    private PatternsUpdateLogic _patternsUpdateLogic = null!;
    private int _lastFinishedPatterns;

    public event Action? GameLose;

    public event Action? GameWin;

    public required int CurrentLevel { get; init; }

    public required GameMode CurrentGameMode { get; init; }

    /// <summary>The level's chunks, from the last that is played to the first.</summary>
    public required IReadOnlyList<PatternController> Patterns { get; init; }

    public required SceneObject CameraParent { get; init; }

    public required GlobalSettings.GameDifficulty Difficulty { get; init; }

    public LevelBar? LevelBar { get; init; }

    public bool IsStarted { get; private set; }

    public bool IsDecided { get; private set; }

    public bool WinSequenceStarted { get; private set; }

    /// <summary>All who are neither armored nor heroic, so that the kills of every family are paid for.</summary>
    public int SimpleEnemiesCount => CountEnemies(family => family is not (HealthType.Armored or HealthType.Heroic));

    public int ArmoredEnemiesCount => CountEnemies(family => family == HealthType.Armored);

    public int BossEnemiesCount => CountEnemies(family => family == HealthType.Heroic);

    public int HostagesCount { get; private set; }

    /// <summary>The chunk in play.</summary>
    public PatternController CurrentPattern => Patterns[GetFirstActivePatternIndex()];

    public Task Start()
    {
        GlobalSettings.DebugChunk = CurrentPattern.GetName();
        GameServices.Init();
        GameServices.CurveProgress.CurrentPattern = CurrentPattern;
        SetupEnemies();
        SetupHostages();
        LogAnalytics.LevelStarted(CurrentLevel, Patterns, Difficulty);
        _patternsUpdateLogic = ModeServicesFabric.GetPatternsUpdateLogic(CurrentGameMode, _enemies, Patterns, CameraParent);
        ZoomCameraAnimator.Create();
        RuntimePerformance.StartGame();
        StartShooting();
        EventBus.AddListener<HostageDownEvent>(OnHostageDown, _playing.Token);

        // Last, so that a start that fails leaves no game to be stepped.
        Data.LevelState.InitGame();
        IsStarted = true;
        return Task.CompletedTask;
    }

    public void Update()
    {
        GameServices.Update();
        UpdateLevelBar();
        if (IsEveryEnemyDown())
            OnLevelCompleted();
        _patternsUpdateLogic.UpdatePatterns(GetFirstActivePatternIndex());
        Shooter.Update();
        RuntimePerformance.UpdateGame();
    }

    public void DeInit()
    {
        _playing.Cancel();
        if (IsStarted)
            _trigger.Stop();
        GameServices.DeInit();
        Data.LevelState.DeInitGame();
        RuntimePerformance.EndGame();
    }

    /// <summary>The index of the chunk in play; -1 before the first has been activated.</summary>
    public int GetFirstActivePatternIndex()
    {
        for (var i = 0; i < Patterns.Count; i++)
        {
            if (!Patterns[i].IsInactivePattern)
                return i;
        }

        return -1;
    }

    /// <summary>Ends the level as won, unless it was lost after the last kill or has been announced.</summary>
    public void AnnounceWin()
    {
        if (IsDecided)
            return;

        IsDecided = true;
        LogAnalytics.ClassicChunkFinished(isComplete: true, isLastChunk: true);
        LogAnalytics.LevelComplete();
        GameWin?.Invoke();
    }

    private static bool TakesPart(IEnemy enemy) => enemy.Object.Get<DifficultyEnemyEnabler>()?.ShouldEnable() != false;

    private int CountEnemies(Predicate<HealthType> isCounted) =>
        _enemies.Values.Sum(enemies => enemies.Count(enemy => isCounted(enemy.HealthType)));

    private void SetupEnemies()
    {
        foreach (var chunk in Patterns)
            _enemies[chunk] = [.. chunk.Object.GetAllInChildren<IEnemy>().Where(TakesPart)];
    }

    private void SetupHostages()
    {
        var hostages = Patterns.SelectMany(chunk => chunk.Object.GetAllInChildren<Hostage>()).ToList();
        if (RemoteConfigWrapper.EnableHostageVanilla)
            HostagesCount = hostages.Count;
        else
            hostages.ForEach(hostage => hostage.Object.SetActive(false));
    }

    private void UpdateLevelBar()
    {
        var finished = 0;
        for (var i = 0; i < Patterns.Count; i++)
            finished += Patterns[i].IsFinished ? 1 : 0;
        if (finished == _lastFinishedPatterns)
            return;

        _lastFinishedPatterns = finished;
        ShowProgress(finished);
    }

    private void ShowProgress(int finished)
    {
        if (finished == Patterns.Count)
            Show();
        else
            Tween.DelayedCall(ProgressDelay, Show, Clock.Unscaled);

        void Show()
        {
            if (LevelBar is { Exists: true })
                LevelBar.SetProgress(_lastFinishedPatterns);
        }
    }

    private bool IsEveryEnemyDown()
    {
        foreach (var (chunk, enemies) in _enemies)
        {
            if (!chunk.IsFinished && Array.Exists(enemies, static enemy => !enemy.IsKilled))
                return false;
        }

        return true;
    }

    private void OnLevelCompleted()
    {
        if (IsDecided || WinSequenceStarted)
            return;

        WinSequenceStarted = true;
        Var.HealthList = [];
        Tween.DelayedCall(WinDelay, () => PauseLogic.WhenResumed(AnnounceWin));
    }

    private void OnHostageDown(HostageDownEvent down)
    {
        GameOver(down.Hostage.Get<Hostage>(), isExplosion: down.DamageCause == DamageCause.Explosion);
        EventBus.Dispatch(new KillCameraFinished(GameOverReason.HostageDown));
    }

    private void GameOver(IKillable? killer, bool isExplosion)
    {
        if (IsDecided)
            return;

        IsDecided = true;
        WinSequenceStarted = false;
        Replay.StopAll();
        SaveHealth();
        Var.IsRestarted = true;
        LogAnalytics.ClassicChunkFinished(isComplete: false, isLastChunk: true, killer, isExplosion);
        LogAnalytics.ClassicLevelFailed(killer, isExplosion);
        GameLose?.Invoke();
    }

    /// <summary>Keeps the wounds of the chunk's armored enemies for a revive.</summary>
    private void SaveHealth() => Var.HealthList =
    [
        .. CurrentPattern.Object.GetAllInChildren<KillableRagdoll>()
            .Where(character => character.HealthType == HealthType.Armored)
            .Select(armored => new PersistentHealth(armored.Object.GetFullPath(), armored.HealthAfterRevive)),
    ];
}
