using Vantors.Engine.Screens;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Events;

/// <summary>The lobby's row of dots: one for each level of the wave, and one for its reward.</summary>
public sealed class EventProgress : BaseScreen
{
    public required Label WaveText { get; init; }

    public required IReadOnlyList<EventMenuPoint> Points { get; init; }

    public override UIScreens GetScreenType() => UIScreens.EventProgress;

    public override async Task Show()
    {
        await base.Show();
        WaveText.Text = Orvane.getLocalizedString("wave_number", $"{EventUtils.GetCurrentWave()}", $"{EventUtils.GetCountWaves()}");
        SetupPoints(EventUtils.GetCurrentLevelInWave() - 1, EventUtils.GetCountLevelsInWave());
    }

    /// <summary>Goes back to the level that was just won, and ticks it off after a delay.</summary>
    public void StartWinAnimation(float delay)
    {
        var won = EventUtils.GetPrevLevelInWave() - 1;
        SetupPoints(won, EventUtils.GetPrevCountLevelsInWave());
        this.After(delay, () =>
        {
            Points[won].SetGreenState();
            Points[won].GoIn();
        });
    }

    public void GoCurrentDotIn()
    {
        var current = EventUtils.GetCurrentLevelInWave() - 1;
        SetupPoints(current, EventUtils.GetCountLevelsInWave());
        Points[current].GoIn();
    }

    private void SetupPoints(int levelIndex, int levelCount)
    {
        foreach (var (index, point) in Points.Index())
        {
            point.Object.SetActive(index <= levelCount);
            if (index >= levelCount)
                point.SetRewardState();
            else if (index == levelIndex)
                point.SetYellowState();
            else if (index < levelIndex)
                point.SetGreenState();
            else
                point.SetGrayState();
        }
    }
}
