/*
 * Turns each tracking call into an AnalyticsRecord: a kind, then named fields in a fixed order.
 * The private Track hands the record to the backend, which appends it to the analytics file and
 * then calls the Tracked listeners. Nothing here waits for init, so a call made earlier is
 * recorded too.
 */
namespace Vantors.Game.Publisher;

public static partial class Orvane
{
    /// <summary>Hears every analytics record as it is sent.</summary>
    public static event Action<AnalyticsRecord> Tracked
    {
        // The handler is kept by the run's backend and not by this static class, so it must be
        // removed during the same run.
        add => Backend.Tracked += value;
        remove => Backend.Tracked -= value;
    }

    public static void trackApplicationLoaded() => Track("application_loaded");

    public static void trackLevelStarted(string tag, int level, int score, string extra1) =>
        Track("level_started", ("tag", tag), ("level", level), ("score", score), ("extra1", extra1));

    public static void trackLevelCompleted(string tag, int level, int score, string extra1, int number, string extra2) =>
        TrackLevelEnd("level_completed", tag, level, score, extra1, number, extra2);

    public static void trackLevelFailed(string tag, int level, int score, string extra1, int number, string extra2) =>
        TrackLevelEnd("level_failed", tag, level, score, extra1, number, extra2);

    /// <summary>
    /// Shares its kind with the longer overload but has only level and score, so a reader of
    /// "level_failed" must cope with missing tag, extra1, number and extra2.
    /// </summary>
    public static void trackLevelFailed(int level, int score) => Track("level_failed", ("level", level), ("score", score));

    public static void trackChunkStarted(string name, int sequenceNumber, IEnumerable<KeyValuePair<string, object?>> customData) =>
        Track("chunk_started", ("name", name), ("number", sequenceNumber), ("data", customData));

    /// <summary>
    /// The record has no name or number of its own, unlike "chunk_started"; only the custom data
    /// can tell which chunk it was.
    /// </summary>
    public static void trackChunkCompleted(IEnumerable<KeyValuePair<string, object?>> customData) =>
        Track("chunk_completed", ("data", customData));

    public static void trackChunkFailed(IEnumerable<KeyValuePair<string, object?>> customData) =>
        Track("chunk_failed", ("data", customData));

    /// <summary>A named event with its numbers and texts, in their order.</summary>
    public static void trackEvent(string name, params object?[] values) => Track("event", ("name", name), ("values", values));

    /// <summary>
    /// Has the same kind as trackEvent, but the second text becomes a field of its own: ("a", "b",
    /// 3) gives tag "b" and values [3], where trackEvent gives values ["b", 3].
    /// </summary>
    public static void trackTagEvent(string name, string tag, params object?[] values) =>
        Track("event", ("name", name), ("tag", tag), ("values", values));

    public static void trackItem(string item, int ownedItems, SourceType sourceId, IEnumerable<KeyValuePair<string, object?>> customData) =>
        Track("item", ("item", item), ("owned", ownedItems), ("source", sourceId), ("data", customData));

    public static void trackItemLoss(
        string item, int ownedItems, SourceType sourceId, IEnumerable<KeyValuePair<string, object?>> customData) =>
        Track("item_loss", ("item", item), ("owned", ownedItems), ("source", sourceId), ("data", customData));

    public static void trackScreen(string screen) => Track("screen", ("screen", screen));

    public static void trackClick(string screen, string element) => Track("click", ("screen", screen), ("element", element));

    public static void trackHardIncome(int amount, int total, string place) =>
        Track("hard_income", ("amount", amount), ("total", total), ("place", place));

    public static void trackHardOutcome(int amount, int total, string place) =>
        Track("hard_outcome", ("amount", amount), ("total", total), ("place", place));

    /// <summary>
    /// Without an extra, the field is still written, as an empty text.
    /// </summary>
    public static void trackInterstitialOffer(string place, string extra = "") =>
        Track("interstitial_offer", ("place", place), ("extra", extra));

    public static void trackRewardedOffer(string place, string extra = "") => Track("rewarded_offer", ("place", place), ("extra", extra));

    /// <summary>
    /// Keeps the fields of completed and failed levels the same, so that the two kinds can be
    /// compared.
    /// </summary>
    private static void TrackLevelEnd(string kind, string tag, int level, int score, string extra1, int number, string extra2) =>
        Track(kind, ("tag", tag), ("level", level), ("score", score), ("extra1", extra1), ("number", number), ("extra2", extra2));

    /// <summary>
    /// trackClick("shop", "buy") arrives here as kind "click" with the fields screen = "shop" and
    /// element = "buy", in that order.
    /// </summary>
    private static void Track(string kind, params (string Name, object? Value)[] fields) =>
        Backend.Track(new AnalyticsRecord(kind, fields));
}
