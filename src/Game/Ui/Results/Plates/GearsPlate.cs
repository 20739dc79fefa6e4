/*
 * Presents the gears that a level still owes and settles them. Init writes the amount and starts
 * Present, which waits for the plate to come to rest, launches the flying icons, pays through
 * WinDues, holds the plate for a moment and closes it before raising Finished. During the flight
 * the visible count climbs icon by icon towards the real one.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Economy;
using Vantors.Game.State;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results.Plates;

/// <summary>Shows the gears of a live event's level, pays them exactly once, and goes by itself.</summary>
public sealed class GearsPlate : Behaviour
{
    private const float SecondsShown = 1.5f;

    public event Action? Finished;

    public required Label GearsCountText { get; init; }
    public required Animator PlateAnimator { get; init; }
    public required FlyingMoney FlyingGears { get; init; }
    public required Template FlyGearsTemplate { get; init; }

    public void Init(ConsumeHeader_Gears? header)
    {
        GearsCountText.Text = $"+{Var.OwedGears}";
        Object.SetActive(true);
        Present(header).Forget(this);
    }

    /// <summary>
    /// Whole icons can overshoot, so the sum is capped: with 95 shown, 10 per icon and 100 owned,
    /// the next arrival shows 100, not 105.
    /// </summary>
    private void CountArrivedIcon() =>
        GearsAgent.VisualGearsCount = Math.Min(GearsAgent.VisualGearsCount + FlyingGears.MoneyPerSpawn, GearsAgent.GetRealGearsCount());

    private async Task Present(ConsumeHeader_Gears? header)
    {
        await PlateAnimator.Reaches(PopUpStates.Idle, Alive);
        // Both callbacks are set before the flight starts, so that no arrival goes uncounted.
        FlyingGears.ElementDestroyedAction = CountArrivedIcon;
        FlyingGears.AllElementsDestroyed = GearsAgent.ResetVisualGearsCount;
        FlyingGears.FlyTo(header, FlyGearsTemplate, Var.OwedGears);
        WinDues.PayGears();
        await Wait.Seconds(SecondsShown, Alive, Clock.Unscaled);
        PlateAnimator.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN);
        await PlateAnimator.Reaches(ScreenParts.Finished, Alive);
        Object.SetActive(false);
        Finished?.Invoke();
    }
}
