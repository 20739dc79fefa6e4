using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Economy;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results.Plates;

/// <summary>Shows the gears of a live event's level, pays them exactly once, and goes by itself.</summary>
public sealed class GearsPlate : Behaviour
{
    private const float SecondsShown = 1.5f;

    private int _owedGears;

    public event Action? Finished;

    public required Label GearsCountText { get; init; }
    public required Animator PlateAnimator { get; init; }
    public required FlyingMoney FlyingGears { get; init; }
    public required Template FlyGearsTemplate { get; init; }

    /// <summary>From here on the gears are the player's, whether or not the plate is ever shown.</summary>
    public void Owe(int gears)
    {
        _owedGears = gears;
        GearsCountText.Text = $"+{gears}";
    }

    public void Init(ConsumeHeader_Gears? header)
    {
        Object.SetActive(true);
        Present(header).Forget(this);
    }

    /// <summary>Credits the gears unless that has been done, and lets the header count them.</summary>
    public void Pay()
    {
        Credit();
        GearsAgent.ResetVisualGearsCount();
    }

    private void Credit()
    {
        WinSequence.PayGears(_owedGears);
        _owedGears = 0;
    }

    private void CountArrivedIcon() =>
        GearsAgent.VisualGearsCount = Math.Min(GearsAgent.VisualGearsCount + FlyingGears.MoneyPerSpawn, GearsAgent.GetRealGearsCount());

    private async Task Present(ConsumeHeader_Gears? header)
    {
        await PlateAnimator.Reaches(PopUpStates.Idle, Alive);
        FlyingGears.ElementDestroyedAction = CountArrivedIcon;
        FlyingGears.AllElementsDestroyed = Pay;
        FlyingGears.FlyTo(header, FlyGearsTemplate, _owedGears);
        Credit();
        await Wait.Seconds(SecondsShown, Alive, Clock.Unscaled);
        PlateAnimator.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN);
        await PlateAnimator.Reaches(ScreenParts.Finished, Alive);
        Object.SetActive(false);
        Finished?.Invoke();
    }
}
