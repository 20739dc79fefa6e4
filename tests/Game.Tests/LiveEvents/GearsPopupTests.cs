using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Offers;

namespace Vantors.Game.Tests.LiveEvents;

public sealed class GearsPopupTests : LevelTest
{
    [Fact]
    public void It_counts_down_to_the_next_event_and_then_leads_to_its_lobby()
    {
        UseLevels("default", "guard");
        Boot();
        Settings.event_min_level = 1;
        var popup = Finish(ScreenManager.Instance.Show<NotEnoughGearsScreen>(UIScreens.NotEnoughGears));
        StepFor(2);
        Assert.StartsWith("11:59:", popup.TimerText.Label.Text);
        Assert.Equal((true, false), (popup.Timer.ActiveSelf, popup.PlayEventButton.IsRunning));

        Data.Preferences.Debug.EventTimeOffset = 12 * (int)TimeSpan.SecondsPerHour;
        StepToScreen(UIScreens.EventPopup, atMostSeconds: 2);
        Press(Shown<EventPopup>().ButtonClose);
        Press(popup.PlayEventButton);
        StepToScreen(UIScreens.EventMain);

        Assert.Equal((true, "not_enough_gears_popup"), (EventUtils.IsRunningEvent(), Var.EventStartType));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_starts_an_event_that_waits_already_unless_it_only_explains(bool isTutorial)
    {
        UseLevels("default", "guard");
        Boot();
        Data.Preferences.Debug.EventTimeOffset = 12 * (int)TimeSpan.SecondsPerHour;
        StepFor(2);
        Settings.event_min_level = 1;

        Finish(Open());
        StepFor(2);

        Assert.Equal((!isTutorial, !isTutorial), (EventUtils.IsRunningEvent(), IsShown(UIScreens.EventPopup)));

        async Task Open()
        {
            var popup = await ScreenManager.Instance.Show<NotEnoughGearsScreen>(UIScreens.NotEnoughGears);
            if (isTutorial)
                popup.SetTutorial();
        }
    }
}
