/*
 * Gives the player three ways out of an energy shortage: a video for energy, a return to the
 * regular levels, or simply closing. Show connects the buttons and fills the texts before the base
 * class shows the popup. Closing and leaving both go through TrySettle, so that only one of them
 * is carried out. The video pays first and then closes the popup in the usual way.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Offers;

/// <summary>Offers a player who cannot pay for an event level some energy for a video, or the way back to the regular levels.</summary>
public sealed class NotEnoughEnergyScreen : PopupScreen
{
    private const string SphereSign = "<sprite name=sphere>";
    private const string EnergySign = "<sprite index=1>";

    public required Button CloseButton { get; init; }

    public required Button PlayRegularLevelsButton { get; init; }

    public required SimpleRewardedButtonHandler FreeEnergyButton { get; init; }

    public required Label FreeEnergyText { get; init; }

    public required Label DescriptionText { get; init; }

    public required Label HeaderText { get; init; }

    public required Animator Animator { get; init; }

    public override UIScreens GetScreenType() => UIScreens.EventNoEnergy;

    public override Task Show()
    {
        RegisterScreenAnimator(Animator);
        CloseButton.Clicked += Close;
        PlayRegularLevelsButton.Clicked += GoToRegularLevels;
        FreeEnergyButton.Init(OrvaneApp.AD_VIDEO_ENERGY);
        FreeEnergyButton.VideoWatched += OnEnergyVideoWatched;
        // A count of 5 shows the energy sign followed by "+5".
        FreeEnergyText.Text = $"{EnergySign}+{RemoteConfigWrapper.EventFreeEnergyCount}";
        DescriptionText.Text = Orvane.getLocalizedString("event_how_to_earn_energy", SphereSign, EnergySign);
        HeaderText.Text = Orvane.getLocalizedString("not_enough_energy", EnergySign);
        return base.Show();
    }

    public override void Close()
    {
        // A further call after the popup is settled does nothing.
        if (TrySettle())
            base.Close();
    }

    private void OnEnergyVideoWatched(bool success)
    {
        // A video that failed, or that ends after the popup was settled, pays nothing.
        if (!success || IsSettled)
            return;

        Var.EventRewardedWatched++;
        EnergyAgent.ChangeRealEnergyCount(RemoteConfigWrapper.EventFreeEnergyCount, EnergyAgent.EnergyChangeSource.NoEnergyAds);
        Close();
    }

    private void GoToRegularLevels()
    {
        if (!TrySettle())
            return;

        // The event is reset before the level type is read and the level loaded, so that both
        // steps work without it.
        EventUtils.ResetEvent();

        // Only a classic level uses the request up; it would wait behind any other for the next classic one.
        var type = LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel);
        GlobalSettings.StartImmediately = LevelSceneLoader.SceneOf(type) == LevelSceneLoader.GameplayScene;
        LevelSceneLoader.LoadCurrentLevel();
    }
}
