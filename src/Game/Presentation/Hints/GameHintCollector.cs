/*
 * Turns the game's hint reports into banners and analytics records. ShowHint hands a report to the
 * living collector, where Route sorts it by kind and by whether Data.Cover is set; kills and
 * explosions pass through chains that count close events. Most praise shares GlobalHint, with a
 * flag and a queue that its finish event empties one by one, while floating banners are copies of
 * a template. OnCreate must run first, since it registers the collector and subscribes to that
 * event.
 */
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Tweens;
using Vantors.Game.Analytics;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;
using Vantors.Game.Ui;
using HintType = Vantors.Game.Presentation.Hints.GameHint.HintType;

namespace Vantors.Game.Presentation.Hints;

/// <summary>Decides which banner an event of the level deserves, and shows it.</summary>
public sealed class GameHintCollector : Behaviour
{
    private const float FloatingLifetime = 10;

    /// <summary>
    /// LookOf indexes this by kind, and a missing entry would throw. SingleKill needs none because
    /// it shows a face instead.
    /// </summary>
    private static readonly Dictionary<HintType, string> TextKeys = new()
    {
        [HintType.HeadShot] = "hint_headshot",
        [HintType.Rampage] = "hint_rampage",
        [HintType.DoubleKill] = "hint_doublekill",
        [HintType.TripleKill] = "hint_triplekill",
        [HintType.KillingSpree] = "hint_killingspree",
        [HintType.Checkpoint] = "hint_checkpoint",
        [HintType.HostageTutorial] = "tutorial_hostage",
        [HintType.CoverSuperkill] = "hint_superkill",
        [HintType.CoverExterminator] = "hint_exterminator",
        [HintType.CoverDeathAngel] = "hint_deathangel",
        [HintType.CoverBuildingKill] = "hint_kill_building",
        [HintType.CoverLoaderKill] = "hint_kill_loader",
        [HintType.CoverTrapKill] = "hint_kill_trap",
        [HintType.CoverBridgeKill] = "hint_kill_bridge",
    };

    private readonly Queue<HintType> _waitingGlobalHints = [];
    private readonly List<GameHint> _shownHints = [];
    /// <summary>
    /// Chain is a mutable struct, so these fields must not become readonly: Extend would then count
    /// on a copy and always answer 1.
    /// </summary>
    private Chain _kills;
    private Chain _explosions;
    private bool _globalHintAnimationInProgress;

    /// <summary>The longest gap between two kills of a chain, in game time.</summary>
    public required float DoubleKillDelay { get; init; }

    public required float RampageDelay { get; init; }

    /// <summary>How many characters the blasts of one chain must reach for a rampage.</summary>
    public required int RampageCount { get; init; }

    public float DelayBeforeSmile { get; init; } = 0.5f;

    /// <summary>A banner that floats over a point of the world.</summary>
    public required Template HintTemplate { get; init; }

    public required SceneObject SingeHintRoot { get; init; }

    public required GameHint GlobalHint { get; init; }

    public required GameHint CheckpointHint { get; init; }

    public required Func<HintType, TextStyle> StyleOf { get; init; }

    public required IReadOnlyList<Artwork> SmileFaces { get; init; }

    private ILevelController? Level => field ??= Scene.FindFirst<ILevelController>();

    private static GameHintCollector? Instance => Run.State<Slot>().Instance is { Exists: true } instance ? instance : null;

    public static void ShowHint(GameHintType hintType, Vector3 worldPosition)
    {
        if (!GlobalSettings.HintsDisabled)
            Instance?.Route(hintType, worldPosition);
    }

    /// <summary>
    /// FindAll builds a list of its own, so each banner can leave _shownHints through
    /// OnHintDestroyed while the loop runs.
    /// </summary>
    public static void DestroyHintsByType(HintType type) =>
        Instance?._shownHints.FindAll(hint => hint.CurrentType == type).ForEach(hint => hint.DestroyHint());

    /// <summary>
    /// This banner is separate from GlobalHint, so it neither waits for that one nor marks it busy,
    /// and it shows even when the game is decided.
    /// </summary>
    public void ShowCheckpointHint() => CheckpointHint.Show(HintType.Checkpoint, LookOf(HintType.Checkpoint));

    public void ShowHostageHint() => ShowGlobal(HintType.HostageTutorial);

    protected override void OnCreate()
    {
        Run.State<Slot>().Instance = this;
        GlobalHint.HintAnimationFinished += _ => OnGlobalHintAnimationFinished();
    }

    private void Route(GameHintType hintType, Vector3 position)
    {
        // Head shots and hostages count with or without a cover. A plain kill, explosion or
        // checkpoint with one, or a cover kind without one, matches no case and does nothing.
        switch (hintType, IsCover: Data.Cover is not null)
        {
            case (GameHintType.HeadShot, _):
                if (!GlobalSettings.UseSmileHints)
                    ShowFloating(HintType.HeadShot, position);
                LogAnalytics.LogHeadshot();
                break;
            case (GameHintType.Hostage, _):
                ShowHostageHint();
                break;
            case (GameHintType.Kill, IsCover: false):
                UpdateKill(position);
                break;
            case (GameHintType.Explode, IsCover: false):
                UpdateExplosion();
                break;
            case (GameHintType.Checkpoint, IsCover: false):
                ShowCheckpointHint();
                break;
            case ( >= GameHintType.CoverSuperkill, IsCover: true):
                // The enums number these kinds differently, CoverSuperkill being 5 in one and 8 in
                // the other, so the name carries over and must be the same in both.
                ShowGlobal(Enum.Parse<HintType>(hintType.ToString()), canWait: true);
                break;
        }
    }

    private void UpdateKill(Vector3 position)
    {
        // The delay runs in real time, so slow motion does not stretch it. ShowFloating makes its
        // own checks when the delay ends.
        if (GlobalSettings.UseSmileHints && !KillEnemyCameraAnimator.IsAnimation)
            Tween.DelayedCall(DelayBeforeSmile, () => ShowFloating(HintType.SingleKill, position), Clock.Unscaled).BindTo(this);

        // The gap runs from the latest kill, not the first: with a delay of 1, kills at 10, 10.8
        // and 11.6 give 1, 2 and 3. From the fourth on, each shows KillingSpree again.
        switch (_kills.Extend(DoubleKillDelay))
        {
            case 2:
                Praise(HintType.DoubleKill);
                LogAnalytics.LogDoubleKill();
                break;
            case 3:
                Praise(HintType.TripleKill);
                LogAnalytics.LogTrippleKill();
                break;
            case >= 4:
                Praise(HintType.KillingSpree);
                break;
        }
    }

    private void UpdateExplosion()
    {
        // Equality lets a chain earn one rampage: with a count of 3, the third event passes and
        // the fourth does not, until a longer gap starts anew.
        if (_explosions.Extend(RampageDelay) != RampageCount)
            return;

        Praise(HintType.Rampage);
        LogAnalytics.LogRampage();
    }

    private void Praise(HintType type)
    {
        if (!GlobalSettings.UseSmileHints)
            ShowGlobal(type);
    }

    private void ShowGlobal(HintType type, bool canWait = false)
    {
        if (Level?.Game is { IsDecided: true })
            return;

        Log.Info($"ShowHint: {type} {_globalHintAnimationInProgress}");
        if (_globalHintAnimationInProgress && canWait)
        {
            _waitingGlobalHints.Enqueue(type);
            return;
        }

        Log.Info($"Show global hint: {type} {Time.Now}");
        GlobalHint.Show(type, LookOf(type));
        _globalHintAnimationInProgress = true;
    }

    private void OnGlobalHintAnimationFinished()
    {
        Log.Info("OnGlobalHintAnimationFinished");
        // Cleared before the next banner, which sets it again; in the other order the flag would
        // be false while that banner plays.
        _globalHintAnimationInProgress = false;
        if (_waitingGlobalHints.TryDequeue(out var next))
            ShowGlobal(next);
    }

    private void ShowFloating(HintType type, Vector3 position)
    {
        if (KillCameraAnimator.IsAnimation || Level?.Game is { IsDecided: true })
            return;

        var hint = HintTemplate.Instantiate(SingeHintRoot).Require<GameHint>();
        // Only the face keeps following its point of the world; a head shot's words are placed
        // once.
        hint.Show(type, LookOf(type), FloatingLifetime, preserveWorldPosition: type == HintType.SingleKill, position);
        hint.OnHintDestroyed += gone => _shownHints.Remove(gone);
        _shownHints.Add(hint);
    }

    private HintLook LookOf(HintType type) => type == HintType.SingleKill
        ? new HintLook("", StyleOf(type), Rand.Pick(SmileFaces))
        : new HintLook(LocalisedString.GetLocalisedString(TextKeys[type]).ToUpperInvariant(), StyleOf(type));

    /// <summary>Counts events that follow each other closely in game time.</summary>
    private struct Chain
    {
        private float _lastTime;
        private int _count;

        public int Extend(float longestGap)
        {
            // A new chain, with time and count at 0, gives 1 on either branch. A gap equal to the
            // limit still extends the chain.
            _count = Time.Now - _lastTime > longestGap ? 1 : _count + 1;
            _lastTime = Time.Now;
            return _count;
        }
    }

    private sealed class Slot
    {
        public GameHintCollector? Instance { get; set; }
    }
}
