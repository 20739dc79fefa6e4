/*
 * Shows the ownable helicopters in one grid without tabs. Show waits for the base class and then
 * hands Fill the whole sorted list, already wrapped in adapters.
 */
using Vantors.Game.Config;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Wardrobe;

/// <summary>The wardrobe of helicopters.</summary>
public sealed class HelicopterCustomiseScreen : WardrobeScreen
{
    /// <summary>It leads the grid whatever the remote order says.</summary>
    private const int FirstHelicopterId = 1;

    protected override string AnalyticsName => "helicopter_customize_screen";

    protected override string CameraInTrigger => SceneLinks.IsWidePicture ? RigParameters.HelicopterIn43 : RigParameters.HelicopterIn;

    protected override string CameraOutTrigger => RigParameters.HelicopterOut;

    public override UIScreens GetScreenType() => UIScreens.HelicopterCustomiseScreen;

    public override async Task Show()
    {
        await base.Show();
        InitContent();
    }

    /// <summary>
    /// The helicopter with id 1 ranks -1 and the others take their rank from PositionIn. Equal
    /// ranks keep the order of the config, as the sort is stable.
    /// </summary>
    private void InitContent() => Fill(SkinInfoCustomizeAdaptersHelper.Adapt(
        from skin in GlobalSettings.GetOwnableHelicopterInfos()
        orderby skin.Id == FirstHelicopterId ? -1 : PositionIn(RemoteConfigWrapper.HelicopterSkinsOrder, skin.Id)
        select skin));
}
