/*
 * Runs a rating prompt from a row of stars, a rate button and a delayed close button. OnEnable
 * locks the rate button and restarts the countdown, a star click unlocks the button, and OnUpdate
 * reveals the way out. Rating opens the store page whatever the number of stars, and closes the
 * screen shortly after.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Publisher;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Menus;

/// <summary>Asks for a rating. The way out appears only after a while.</summary>
public sealed class StoreRateGameScreen : BaseScreen
{
    private const float SecondsToCloseAfterRating = 0.5f;

    private float _secondUntilShowCloseButton;

    public required Button CloseButton { get; init; }

    public required Button RateButton { get; init; }

    public required RateStarsController RateStars { get; init; }

    public override UIScreens GetScreenType() => UIScreens.StoreRateGameScreen;

    protected override void OnCreate()
    {
        CloseButton.Clicked += Close;
        RateButton.Clicked += OnClickRateButton;
        RateStars.StarClicked += () => RateButton.Interactable = true;
    }

    protected override void OnEnable()
    {
        _secondUntilShowCloseButton = RemoteConfigWrapper.SecondsUntilShowCloseButtonRateGameStore;
        CloseButton.Object.SetActive(false);
        RateButton.Interactable = false;
    }

    protected override void OnStart() => Orvane.showCustomRateAppPopup(0);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Until the time is used up, both the button and closing by back wait. From 2 seconds at
        // 0.5 a frame, the fourth frame reaches 0 and the fifth shows the button.
        if (_secondUntilShowCloseButton > 0)
        {
            _secondUntilShowCloseButton -= Time.UnscaledDelta;
            return;
        }

        CloseButton.Object.SetActive(true);
        CloseOnBack = true;
    }

    private void OnClickRateButton()
    {
        Orvane.OpenStorePage();
        this.After(SecondsToCloseAfterRating, Close);
    }
}
