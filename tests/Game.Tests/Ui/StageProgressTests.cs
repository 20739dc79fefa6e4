using Vantors.Content.Screens.Kit;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Map;

namespace Vantors.Game.Tests.Ui;

public sealed class StageProgressTests : GameTest
{
    [Theory]
    [InlineData(23, true, 2)]
    [InlineData(23, false, 2)]
    [InlineData(11, false, 10)]
    [InlineData(1, true, 0)]
    public void The_levels_before_the_next_one_end_up_ticked_off(int level, bool fromMainScreen, int ticked)
    {
        LoadConfiguration();
        SceneObject.Build("Screens", parent: null, root => root.AddScreenCanvas());
        Var.CurrentLevel = level;
        LevelProgressScreen.ShowProgress(fromMainScreen);
        StepFor(1);
        Assert.True(LevelProgressScreen.IsShowed);
        Assert.Equal(
            Enumerable.Range(0, 10).Select(index => index < ticked),
            Scene.FindAll<MainMenuMapPoint>().Select(point => point.Color == MainMenuMapPoint.PointColor.Green));

        EventBus.Dispatch(new BoosterScreenShownEvent());
        StepFor(1);
        Assert.False(IsShown(UIScreens.LevelProgress));
    }
}
