/*
 * Holds what the game remembers about a live event: its id, progress, streaks, rewards and random
 * choices. All of it is saved through the shared group Saved except IsEventPlayActive, which lives
 * in the run's state and decides which difficulty ActiveDifficultyValue returns. Each setter
 * touches only its own value, so storing another RunningEventId leaves the counters of the
 * previous event in place.
 */
using Vantors.Engine.Storage;

namespace Vantors.Game.State;

// The state of the timed live events.
public static partial class Var
{
    /// <summary>
    /// Doubles as the fallback of the two event ids, so a player with nothing stored reads the same
    /// as one for whom it was written.
    /// </summary>
    public const string NoEventRunningId = "NO_EVENT_RUNNING";
    public const string StartTypeNotSet = "not_set";

    private const string EmptyRewardSlots = "-1,-1,-1";

    /// <summary>A live-event level is being played. Not saved.</summary>
    public static bool IsEventPlayActive { get => Run.State<EventLevel>().IsPlayed; set => Run.State<EventLevel>().IsPlayed = value; }

    public static string RunningEventId { get => Saved.Text(NoEventRunningId); set => Saved.Set(value); }
    public static string LastStartedEventId { get => Saved.Text(NoEventRunningId); set => Saved.Set(value); }
    public static int LastStartedEventFinishTime { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventNumber { get => Saved.Int(); set => Saved.Set(value); }

    /// <summary>How the player first entered the current event.</summary>
    public static string EventStartType { get => Saved.Text(StartTypeNotSet); set => Saved.Set(value); }

    public static int EventInitialLeftTimeMinutes { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventLoggingStep { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventRewardedWatched { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventInapps { get => Saved.Int(); set => Saved.Set(value); }

    public static bool EventScreenShown { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }
    public static bool EventWaveStarted { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }
    /// <summary>
    /// The key lacks the "s" of the property's name, so both accessors must pass it.
    /// </summary>
    public static int EventWaveRewardsGot { get => Saved.Int(0, "EventWaveRewardGot"); set => Saved.Set(value, "EventWaveRewardGot"); }
    /// <summary>
    /// Also feeds LevelsPlayed: on level 10 with 3 event levels won, that gives 13.
    /// </summary>
    public static int TotalEventLevelsWon { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventWinStreak { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventLoseStreak { get => Saved.Int(); set => Saved.Set(value); }

    public static int EventPathIndex { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventMiddleRandomIndex { get => Saved.Int(); set => Saved.Set(value); }
    public static int EventRoofRandomIndex { get => Saved.Int(); set => Saved.Set(value); }
    public static string LastEventPatterns { get => Saved.Text(); set => Saved.Set(value); }

    /// <summary>Until one is stored, every read draws a new seed.</summary>
    public static int EventRandomSeed
    {
        // Asks for the key itself because any number, even 0 or -1, could be a stored seed. The
        // drawn number is not saved; a caller that needs it again must assign it.
        get => SavedValues.Has(nameof(EventRandomSeed)) ? Saved.Int() : Rand.Range(0, int.MaxValue);
        set => Saved.Set(value);
    }

    /// <summary>Skin ids; -1 is an empty slot.</summary>
    public static int[] CurrentEventSkinRewards { get => Saved.Ints(EmptyRewardSlots); set => Saved.SetList(value); }

    /// <summary>
    /// Each read parses a new array, so changing an element saves nothing until the array is
    /// assigned back.
    /// </summary>
    public static int[] InitialEventSkinRewards { get => Saved.Ints(EmptyRewardSlots); set => Saved.SetList(value); }
    public static int EventRewardsIndex { get => Saved.Int(); set => Saved.Set(value); }

    public static int NeonCityEventLevelOld { get => Saved.Int(0, "NeonCityEventLevel"); set => Saved.Set(value, "NeonCityEventLevel"); }
    public static bool NeonCityEventWinAnimationPlayed { get => Saved.Bool(OnWhen.NonZero); set => Saved.Set(value); }

    public static void TrySetEventStartType(string type)
    {
        // The first type wins; later calls do nothing until EventStartType is set back to
        // StartTypeNotSet.
        if (EventStartType == StartTypeNotSet)
            EventStartType = type;
    }

    private sealed class EventLevel
    {
        /// <summary>
        /// Starts false, so normal play is assumed until a caller sets IsEventPlayActive.
        /// </summary>
        public bool IsPlayed { get; set; }
    }
}
