using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Ui.Events;

namespace Vantors.Game.Ui.Offers;

/// <summary>Tells a player who lacks gears that live events pay them, and leads to the running one or counts down to the next.</summary>
public sealed class NotEnoughGearsScreen : PopupScreen
{
    private bool _isTutorial;

    public required Button CloseButton { get; init; }
    public required Button TutorialButton { get; init; }
    public required Animator Animator { get; init; }
    public required Button PlayEventButton { get; init; }
    public required SceneObject Timer { get; init; }
    public required ClockFace TimerText { get; init; }

    public override UIScreens GetScreenType() => UIScreens.NotEnoughGears;

    public override async Task Show()
    {
        await base.Show();
        RegisterScreenAnimator(Animator);
        CloseButton.Clicked += OnCloseButtonClick;
        TutorialButton.Clicked += OnCloseButtonClick;
        PlayEventButton.Clicked += GoToEvent;
        UpdateEventPart();
        Var.NotEnoughGearsPopupShowsCount++;
        Report(NotEnoughGearsPopupActionType.Show);
    }

    public void SetTutorial()
    {
        _isTutorial = true;
        UpdateEventPart();
    }

    /// <summary>An event may wait already, or begin to while the popup counts down to it.</summary>
    protected override void OnUpdate()
    {
        if (!_isTutorial)
            EventHost.StartWaitingEvent().Forget(this);
        UpdateEventPart();
    }

    private static void Report(NotEnoughGearsPopupActionType action) =>
        LogAnalytics.LogNotEnoughGearsPopup(Var.NotEnoughGearsPopupShowsCount, EventUtils.IsRunningEvent(), action);

    /// <summary>A player who is too new for the events is promised none.</summary>
    private void UpdateEventPart()
    {
        var isRunning = EventUtils.IsRunningEvent();
        var onlyExplains = _isTutorial || (!isRunning && !EventManager.IsPlayerReady);
        TutorialButton.Object.SetActive(onlyExplains);
        PlayEventButton.Object.SetActive(!onlyExplains && isRunning);
        Timer.SetActive(!onlyExplains && !isRunning);
        TimerText.Show(Math.Max(0, EventManager.Instance.GetSecondsUntilNextEvent()));
    }

    private void GoToEvent()
    {
        if (!TrySettle())
            return;

        Var.TrySetEventStartType("not_enough_gears_popup");
        Report(NotEnoughGearsPopupActionType.Play);
        EventPlay.GoToLobby();
    }

    private void OnCloseButtonClick()
    {
        if (!TrySettle())
            return;

        Report(NotEnoughGearsPopupActionType.Skip);
        Close();
    }
}
