using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Economy;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Offers;

/// <summary>Tells a player who lacks gears where they are earned.</summary>
public sealed class NotEnoughGearsScreen : PopupScreen
{
    public required Button CloseButton { get; init; }
    public required Button TutorialButton { get; init; }
    public required Animator Animator { get; init; }

    /// <summary>How many gears the player has. The tutorial's button takes its place.</summary>
    public required Label BalanceText { get; init; }

    public override UIScreens GetScreenType() => UIScreens.NotEnoughGears;

    public override async Task Show()
    {
        await base.Show();
        RegisterScreenAnimator(Animator);
        CloseButton.Clicked += OnCloseButtonClick;
        TutorialButton.Clicked += OnCloseButtonClick;
        TutorialButton.Object.SetActive(false);
        BalanceText.Text = $"{GearsAgent.GetRealGearsCount()}";
        Var.NotEnoughGearsPopupShowsCount++;
        Report(NotEnoughGearsPopupActionType.Show);
    }

    public void SetTutorial()
    {
        BalanceText.Object.Parent?.SetActive(false);
        TutorialButton.Object.SetActive(true);
    }

    private static void Report(NotEnoughGearsPopupActionType action) =>
        LogAnalytics.LogNotEnoughGearsPopup(Var.NotEnoughGearsPopupShowsCount, EventUtils.IsRunningEvent(), action);

    private void OnCloseButtonClick()
    {
        if (!TrySettle())
            return;

        Report(NotEnoughGearsPopupActionType.Skip);
        Close();
    }
}
