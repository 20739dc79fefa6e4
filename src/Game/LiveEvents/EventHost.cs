using Vantors.Game.Analytics;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Events;

namespace Vantors.Game.LiveEvents;

/// <summary>Starts and finishes live events before the player's eyes.</summary>
public static class EventHost
{
    /// <summary>Starts the event that waits, if there is one, and then presents it.</summary>
    public static async Task StartWaitingEvent()
    {
        if (!EventManager.Instance.StartWaitingEvent())
            return;

        var popup = await ScreenManager.Instance.Show<EventPopup>(UIScreens.EventPopup);
        LogAnalytics.LogEventStatus("popup_show");
        await popup.Init(EventPopupState.FirstShow);
    }

    /// <summary>Says that the event's time is over, and finishes it. Of several calls that overlap, only one gets the popup.</summary>
    public static async Task<EventPopup?> FinishWaitingEvent()
    {
        if (!EventManager.Instance.DoesEventWaitToFinish())
            return null;

        var popup = await ScreenManager.Instance.Show<EventPopup>(UIScreens.EventPopup);
        if (popup.IsInited)
            return null;

        popup.Init(EventPopupState.TimeOver).Forget(popup);
        EventManager.Instance.FinishWaitingEvent();
        return popup;
    }
}
