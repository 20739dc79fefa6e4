using Vantors.Engine.Screens;
using Vantors.Game.LiveEvents;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Events;

/// <summary>On the main menu: the running event with the way into its lobby, or else the next one.</summary>
public sealed class EventBanner : Behaviour
{
    private const string EventType = "banner";
    private const float FadeSeconds = 1;

    public required Button ButtonShow { get; init; }
    public required SceneObject TutorialHand { get; init; }
    public required Image IconCursor { get; init; }
    public required EventBannerData CurrentEventData { get; init; }
    public required EventBannerData NextEventBannerData { get; init; }

    public void Init()
    {
        var isRunning = EventUtils.IsRunningEvent();
        var next = EventManager.IsPlayerReady && !isRunning ? EventManager.Instance.GetNextEventData() : null;

        Object.SetActive(isRunning || next is not null);
        CurrentEventData.Object.SetActive(isRunning);
        NextEventBannerData.Object.SetActive(next is not null);
        if (next is not null)
            NextEventBannerData.Initilize(EventUtils.GetFutureEventType(next));
        if (!isRunning)
            return;

        CurrentEventData.Initilize(EventUtils.GetCurrentEventType());
        InitTutorial();
    }

    protected override void OnCreate() => ButtonShow.Clicked += GoToEventScreen;

    private void InitTutorial()
    {
        TutorialHand.SetActive(!Var.EventScreenShown);
        IconCursor.SetArtwork(EventUtils.GetEventTypeConfig().GetSpriteCursor(EventUtils.GetCurrentEventType()));
    }

    private void GoToEventScreen()
    {
        Var.TrySetEventStartType(EventType);
        BootFailure.Guard(SceneLoader.LoadWithFade(EventUtils.LobbyScene, FadeSeconds)).Forget();
    }
}
