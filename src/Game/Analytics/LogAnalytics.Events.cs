/*
 * Sends the events that stand outside the level and chunk records, such as downloads, items,
 * clicks, shop results, live event steps and second tries. Calls go straight to the publisher,
 * some with a log line beside them. Two paths reach beyond their arguments: a restart or revive
 * reads the chunk that LevelReport saved on failure, and LogEventStatus sends and resets the
 * counters that Var gathers between steps.
 */
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Analytics;

/// <summary>What the player did with the popup that says that gears are lacking.</summary>
public enum NotEnoughGearsPopupActionType
{
    /// <summary>
    /// LogNotEnoughGearsPopup sends the name in lower case and not the number, so renaming a member
    /// changes the record.
    /// </summary>
    Show = 1,
    Play = 2,
    Skip = 3,
}

// The named events. Their names, the order of their values and their keys are the contract with the publisher.
public static partial class LogAnalytics
{
    public static void ApplicationLoaded() => Orvane.trackApplicationLoaded();

    public static void LevelDownloadStarted(string chunkName)
    {
        Orvane.trackTagEvent("download_started", chunkName, 0, 0, "", "");
        Log.Info($"LogAnalitics.LevelDownloadStarted tag:{chunkName}");
    }

    public static void LevelDownloadCompleted(string chunkName, float loadDuration)
    {
        // The record takes whole seconds, so 2.9 is sent as 2; the log line keeps the fraction.
        Orvane.trackTagEvent("download_completed", chunkName, (int)MathF.Floor(loadDuration), 0, "", "");
        Log.Info($"LogAnalitics.LevelDownloadCompleted tag:{chunkName} param1: {loadDuration}");
    }

    /// <summary>Rewarded buttons with these places have become visible.</summary>
    public static void SlotOnScreen(params IEnumerable<string> slots)
    {
        // Each slot gives a record of its own, and an empty sequence gives none.
        foreach (var slot in slots)
            Orvane.trackRewardedOffer(slot);
    }

    public static void ItemObtained(string name, string type, SourceType sourceType, int count, string screen) =>
        Orvane.trackItem(name, count, sourceType, ItemData(type, screen));

    public static void ItemSkipped(string name, string type, SourceType sourceType, int count, string screen) =>
        Orvane.trackItemLoss(name, count, sourceType, ItemData(type, screen));

    public static void Screen(string name) => Orvane.trackScreen(name);

    public static void LogClick(string screen, string element)
    {
        Log.Info($"trackClick {screen} {element}");
        Orvane.trackClick(screen, element);
    }

    /// <summary>
    /// Call this after the level has failed and before the next one starts, since StartLevel clears
    /// the saved chunk.
    /// </summary>
    public static void LogRestart(GameOverReason reason) => TrackSecondTry("level_restart", reason);

    public static void LogRevive(GameOverReason reason) => TrackSecondTry("level_revive", reason);

    public static void LogPerformance(bool isHigh, string moment) => Orvane.trackEvent("performance_config", isHigh ? 1 : 0, moment, "");

    public static void LogShopResult(int shopId, IReadOnlyList<Weapon> offeredWeapons, IReadOnlyList<Weapon> obtainedWeapons)
    {
        // Made once, so that the record and the log line show the same text.
        var result = ShopResultAnalyticsData.Of(offeredWeapons, obtainedWeapons).ToJson();
        Orvane.trackEvent("shop_result", shopId, result, "");
        Log.Info($"ShopResult {shopId} {result}");
    }

    public static void LogPushPopupShown() => Orvane.trackEvent("push_popup_shown");

    public static void LogWorldChange(string newWorld, string prevWorld)
    {
        Log.Info($"LogWorldChange {newWorld} {prevWorld}");
        Orvane.trackEvent("world_change", newWorld, prevWorld);
    }

    /// <summary>A step of the running live event, with the videos and purchases since the step before.</summary>
    public static void LogEventStatus(string stepName)
    {
        // Without a running event nothing is sent, and the step and its counters stay as they are.
        if (!EventUtils.IsRunningEvent())
        {
            Log.Error("Trying to log event, while no running event");
            return;
        }

        // Taken before the reset below, or the videos and purchases would be sent as 0.
        var status = EventStatus().ToJson();
        // Raised before sending: a stored step of 2 goes out as 3.
        Var.EventLoggingStep++;
        Var.EventRewardedWatched = 0;
        Var.EventInapps = 0;
        Orvane.trackEvent("event_status", Var.EventLoggingStep, Var.EventNumber, stepName, status);
    }

    public static void LogNotEnoughGearsPopup(int showsCount, bool isEventActive, NotEnoughGearsPopupActionType type) =>
        Orvane.trackEvent("offer_popup", showsCount, isEventActive ? 1 : 0, AnalyticsTexts.LowerCase(type));

    /// <summary>Tells the publisher of a state that the game did not expect. The origin is a fixed text, the details are free.</summary>
    public static void ReportError(string origin, string details) => Orvane.trackEvent("engine_exception_custom", origin, details);

    /// <summary>
    /// The key "source" holds the screen; the SourceType goes to the publisher as a separate
    /// argument.
    /// </summary>
    private static Payload ItemData(string type, string screen) => new() { ["type"] = type, ["source"] = screen };

    /// <summary>
    /// The duration is sent in hours, 5400 seconds as 1.5, and the cast to float keeps the
    /// fraction. Running and active are separate checks, so a running event that is not active is
    /// sent with wave 0.
    /// </summary>
    private static Payload EventStatus() => new()
    {
        ["eventId"] = EventUtils.GetCurrentEventType(),
        ["start_type"] = Var.EventStartType,
        ["event_time"] = (float)EventUtils.GetCurrentEventData().DurationInSeconds / TimeSpan.SecondsPerHour,
        ["start_time"] = Var.EventInitialLeftTimeMinutes,
        ["wave"] = EventUtils.IsActiveCurrentEvent() ? EventUtils.GetCurrentWave() : 0,
        ["level"] = EventUtils.GetTotalLevelIndex(),
        ["reward"] = string.Join(',', Var.CurrentEventSkinRewards),
        ["ad_rewarded"] = Var.EventRewardedWatched,
        ["inapp"] = Var.EventInapps,
        ["energy"] = Var.EnergyCount,
        ["gears"] = Var.Gears,
    };

    private static void TrackSecondTry(string name, GameOverReason reason)
    {
        // If no failure was saved, this is an empty name with the number -1. The flag sent beside
        // it is 1 only for HostageDown.
        var chunk = Report.FailedChunk;
        Orvane.trackEvent(name, chunk.Number, reason == GameOverReason.HostageDown ? 1 : 0, chunk.Name, AnalyticsTexts.GunName);
    }
}
