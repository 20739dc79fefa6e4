/*
 * Drives one wardrobe cell through its states. SetState stores the state and UpdateState switches
 * the objects and buttons to match, while UpdateSkinView builds the price and the preview
 * separately. A click on the select button or a watched video goes through Choose, which marks the
 * cell as selected and then tells the listeners. A click on the purchase button only raises its
 * event and leaves payment and state to the listener. SkinInfo has to be set before a preview or
 * the ads state is asked for, as both read it.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Publisher;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Wardrobe.Previews;
using Vantors.Game.Utilities;
using CellState = Vantors.Game.Ui.Wardrobe.CustomizeGridElementState;

namespace Vantors.Game.Ui.Wardrobe;

/// <summary>How a wardrobe's cell shows its skin.</summary>
public enum CustomizeGridElementState
{
    Closed = 0,
    Open = 1,
    Selected = 2,
    Highlighted = 3,
    AvailableForAds = 4,
    AvailableForSoft = 5,
}

/// <summary>One cell of a wardrobe: a skin's preview, with the look and the buttons of its state.</summary>
public sealed class CustomizeGridElement : Behaviour
{
    /// <summary>
    /// Coins and gears as ShowPrice last read them, or (0, 0) before the first call.
    /// </summary>
    private (int Coins, int Gears) _price;

    public event Action<CustomizeGridElement>? Selected;
    public event Action<CustomizeGridElement>? VideoWatchedSuccess;
    public event Action<CustomizeGridElement>? PurchaseAttempted;

    public required SceneObject ClosedState { get; init; }
    public required SceneObject OpenState { get; init; }
    public required SceneObject SelectedState { get; init; }
    public required SceneObject HighlightedState { get; init; }
    public required SceneObject SkinParent { get; init; }
    public required Button SelectButton { get; init; }
    public required SimpleRewardedButtonHandler AdsButton { get; init; }
    public required Button SoftButton { get; init; }

    /// <summary>Each shows the price in coins.</summary>
    public required IReadOnlyList<Label> SoftLabels { get; init; }

    public required Label GearsLabel { get; init; }
    public required Animator Animator { get; init; }
    public required SceneObject OnlyMoneyPlate { get; init; }
    public required SceneObject GearsAndMoneyPlate { get; init; }

    /// <summary>Set by the screen as soon as it has made the cell.</summary>
    public ISkinInfoCustomizeAdapter SkinInfo { get; set; } = null!;

    public CellState State { get; private set; }

    /// <summary>
    /// Tests the price that the cell shows, not a fresh one from SkinInfo.
    /// </summary>
    public bool IsAffordable => NotEnoughResourcesResolver.CanAfford(_price.Coins, _price.Gears);

    /// <summary>
    /// True in four of the six states, including the two in which the skin is still on offer.
    /// </summary>
    private bool ShowsSkin => State is not (CellState.Closed or CellState.Highlighted);

    public void SetState(CellState state)
    {
        State = state;
        UpdateState();
    }

    /// <summary>
    /// Does not check for the Open state, as the gun wardrobe also calls it on a cell that has just
    /// been bought.
    /// </summary>
    public void Select() => Choose(Selected);

    public void Unselect()
    {
        // Without this check a Closed cell or one on offer would turn Open and look owned.
        if (State == CellState.Selected)
            SetState(CellState.Open);
    }

    public void UpdateState()
    {
        // The flags overlap on purpose: in AvailableForSoft the preview, OpenState and SoftButton
        // are on together, while SelectButton cannot be pressed.
        SkinParent.SetActive(ShowsSkin);
        SelectedState.SetActive(State == CellState.Selected);
        OpenState.SetActive(ShowsSkin && State != CellState.Selected);
        ClosedState.SetActive(State == CellState.Closed);
        HighlightedState.SetActive(State == CellState.Highlighted);
        AdsButton.Object.SetActive(State == CellState.AvailableForAds);
        SoftButton.Object.SetActive(State == CellState.AvailableForSoft);
        SelectButton.Interactable = State == CellState.Open;
        // Reported at each call in this state, not only when the state changes.
        if (State == CellState.AvailableForAds)
            LogAnalytics.SlotOnScreen(SkinInfo.GetAdsZone());
    }

    /// <summary>Makes the preview and the price anew. A change of state keeps both.</summary>
    public async Task UpdateSkinView()
    {
        // The old preview goes first, so repeated calls do not stack them. A cell that was filled
        // while Closed stays empty after SetState(Open) until this method runs again.
        SkinParent.RemoveChildren();
        if (!ShowsSkin)
            return;

        // The price comes first, as the button can be pressed while the preview still loads.
        ShowPrice();
        await SkinInfo.BuildPreview(SkinParent);
    }

    public void GoIn() => Animator.SetTrigger(ButtonParameters.OnIn);

    protected override void OnCreate()
    {
        SelectButton.Clicked += Select;
        SoftButton.Clicked += () => PurchaseAttempted?.Invoke(this);

        // Helicopters share the outfits' place; only the report of their offer names another.
        AdsButton.Init(OrvaneApp.AD_VIDEO_CUSTOMIZE_GET_CLOTHES);
        AdsButton.VideoWatched += OnAdsVideoWatched;
    }

    private void OnAdsVideoWatched(bool success)
    {
        // An unsuccessful video leaves the state as it was and tells nobody.
        if (success)
            Choose(VideoWatchedSuccess);
    }

    private void Choose(Action<CustomizeGridElement>? listeners)
    {
        // The state is set before the event, so listeners already find this cell Selected. The
        // listeners are null when nobody has subscribed.
        SetState(CellState.Selected);
        GoIn();
        listeners?.Invoke(this);
    }

    private void ShowPrice()
    {
        // One assignment fills both the field and the locals. A price of (500, 0) shows the plate
        // with money only, and (500, 3) the one with both.
        var (coins, gears) = _price = (SkinInfo.GetPrice(), SkinInfo.GetGearsPrice());
        OnlyMoneyPlate.SetActive(gears == 0);
        GearsAndMoneyPlate.SetActive(gears != 0);
        GearsLabel.Text = gears.ToShortNumberString();
        foreach (var label in SoftLabels)
            label.Text = coins.ToShortNumberString();
    }
}
