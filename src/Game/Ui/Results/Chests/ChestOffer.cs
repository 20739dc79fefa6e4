/*
 * Runs a row of chests from their entrance to the player's leaving. Init obtains the reward logic,
 * wires each slot and lets the chests come in one after another. OpenChest credits the prize at
 * once and queues only its showing, because one opening animation runs at a time; the animation's
 * event then calls Reveal, which shows the prize and starts the next chest in the queue. Finish,
 * or the destruction of the object, empties the queue and lands what is still owed to the headers.
 * Listeners must be attached before Init, which can raise Paid and Finished itself.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Storage;
using Vantors.Game.Analytics;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results.Chests;

/// <summary>
/// A row of chests that open one at a time: the first for free, the others for a video. What a chest holds is paid and saved when it is
/// chosen, however the game ends while it opens.
/// </summary>
public class ChestOffer : Behaviour
{
    private const float ChestAppearDelay = 0.2f;

    /// <summary>
    /// Indices are only ever added. The count decides between free and video buttons, and when the
    /// player may leave.
    /// </summary>
    private readonly HashSet<int> _selectedChests = [];
    /// <summary>
    /// The front entry is the chest whose animation is running; those behind it are paid but wait
    /// their turn.
    /// </summary>
    private readonly Queue<Opening> _openings = [];
    private WinScreen _parentScreen = null!;
    private ConsumeHeaders _headers;
    private IChestRewardLogic _rewardLogic = null!;
    /// <summary>
    /// Set by Finish, by destruction and by a failed Init; from then on OpenChest and Finish do
    /// nothing.
    /// </summary>
    private bool _isFinished;

    public event Action? Finished;

    /// <summary>The player has what the chosen chests hold.</summary>
    public event Action? Paid;

    public required Animator ScreenAnimator { get; init; }
    public required IReadOnlyList<ChestSlot> Chests { get; init; }

    /// <summary>For each slot, the chest that stands in it. Each carries a <see cref="ChestAnimationEventsListener"/>.</summary>
    public IReadOnlyList<Animator> ChestAnimators { get; set; } = [];

    public required ButtonNoThanks ContinueButton { get; init; }

    /// <summary>Names the best prize: an amount with its currency, or the kind of skin.</summary>
    public required Label BestOfferIcon { get; init; }

    public required Template FlyMoney { get; init; }
    public required Template FlyGears { get; init; }
    public required Template FlyShield { get; init; }

    /// <summary>A chosen chest has yet to show what it held.</summary>
    public bool IsOpening => _openings.Count > 0;

    /// <summary>Chests with one of the sets of a table.</summary>
    public void Init(WinScreen screen, ConsumeHeaders headers, string rewardsConfigJson) =>
        Init(screen, headers, () => new ChestRewardLogic(rewardsConfigJson));

    /// <summary>Chests that hand out a boss event's rewards in order.</summary>
    public void Init(WinScreen screen, ConsumeHeaders headers, BossEventChestGroup rewards) =>
        Init(screen, headers, () => new BossEventChestRewardLogic(rewards));

    public void OpenChest(int chestIndex)
    {
        // Add returns false for a chest already chosen, so a second click or video cannot draw a
        // second prize from it.
        if (_isFinished || !_selectedChests.Add(chestIndex))
            return;

        // Must come before UpdateButtons: in a row of one chest, the first choice is also the
        // last, and the small "no thanks" set here has to give way to the big "continue" set
        // there.
        if (_selectedChests.Count == 1)
            AllowLeaving();
        UpdateButtons();
        _openings.Enqueue(TakePrize(chestIndex));
        // A count of 1 means nothing else was opening. If chest 2 is chosen while chest 0 still
        // opens, the count is 2, and Reveal(0) starts chest 2 later.
        if (_openings.Count == 1)
            StartOpening(chestIndex);
        else
            Log.Info($"Open chest is already running. waiting... {chestIndex}");
    }

    public void Finish()
    {
        if (_isFinished)
            return;

        // Ends the offer before anyone is told, so a second call from the button or the back key
        // stops at the check above.
        SkipOpenings();
        Deinit();
        // The closing animation still plays, and the chests must not take clicks meanwhile.
        Object.GetOrAdd<AlphaGroup>().TakesPointer = false;
        ScreenAnimator.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN);
        Finished?.Invoke();
    }

    protected virtual string GetChestsAdsPlacement() => OrvaneApp.AD_VIDEO_WINSCREEN_CHEST;

    protected virtual void PlayBestRewardEffects(int chestIndex) { }

    /// <summary>
    /// Covers a screen torn down without Finish: the headers still get their amounts, but Finished
    /// is not raised.
    /// </summary>
    protected override void OnDestroy() => SkipOpenings();

    /// <summary>
    /// The logic comes as a factory so that an exception from its constructor, such as on an
    /// unusable table, is caught below like one from choosing the set.
    /// </summary>
    private void Init(WinScreen screen, ConsumeHeaders headers, Func<IChestRewardLogic> readRewards)
    {
        _parentScreen = screen;
        _headers = headers;
        try
        {
            _rewardLogic = readRewards();
            _rewardLogic.SelectCurrentRewardSet();
        }
        catch (Exception exception)
        {
            Log.Error("The chest table cannot be used, so the chests are left out.", exception);
            // Keeps Finish from reaching Deinit, which needs a reward logic that was never made.
            // Both events are still raised, so whoever waits for the chests can go on.
            _isFinished = true;
            Object.SetActive(false);
            Paid?.Invoke();
            Finished?.Invoke();
            return;
        }

        BestOfferIcon.Text = DescribeBestReward();
        foreach (var (index, chest) in Chests.Index())
            Wire(chest, index);
        ShowChests().Forget(this);
    }

    private void Deinit()
    {
        _rewardLogic.ResetCurrentRewardSet();
        _parentScreen.OnBackButtonPressed -= Finish;
        ContinueButton.Object.SetActive(false);
    }

    /// <summary>
    /// The best reward is asked for only while one is left; a type without an arm of its own gets
    /// the surprise text.
    /// </summary>
    private string DescribeBestReward() => (_rewardLogic.IsBestRewardLeft ? _rewardLogic.GetBestRewardType() : "") switch
    {
        RewardTypes.Money => $"<sprite name=coin>{_rewardLogic.GetBestRewardAmount()}",
        RewardTypes.Gears => $"<sprite name=gear>{_rewardLogic.GetBestRewardAmount()}",
        RewardTypes.Shields => $"<sprite name=shield>{_rewardLogic.GetBestRewardAmount()}",
        RewardTypes.Character => LocalisedString.GetLocalisedString("winscreen_best_character"),
        RewardTypes.Gun => LocalisedString.GetLocalisedString("winscreen_best_gun"),
        RewardTypes.Helicopter => LocalisedString.GetLocalisedString("winscreen_best_helicopter"),
        _ => LocalisedString.GetLocalisedString("winscreen_best_surprise"),
    };

    private void Wire(ChestSlot chest, int index)
    {
        // ChestAnimators must be set before Init and hold an entry for each slot, since both lists
        // are read by the same index.
        ChestAnimators[index].Object.Require<ChestAnimationEventsListener>().OnShowReward += () => Reveal(index);
        chest.OpenFreeButton.Clicked += () => OpenChest(index);
        chest.RewardedButton.Init(GetChestsAdsPlacement());
        chest.RewardedButton.VideoWatched += success =>
        {
            if (success)
                OpenChest(index);
        };
    }

    private async Task ShowChests()
    {
        // The first chest comes once the screen's own animation has settled, the next ones 0.2
        // real seconds apart: at 0, 0.2 and 0.4 for a row of three. The player may open the first
        // before the last has come.
        await ScreenAnimator.Reaches(PopUpStates.Idle, WhileActive);
        foreach (var chest in ChestAnimators)
        {
            chest.Object.SetActive(true);
            UpdateButtons();
            await Wait.Seconds(ChestAppearDelay, WhileActive, Clock.Unscaled);
        }
    }

    /// <summary>A chest gets its button when it comes.</summary>
    private void UpdateButtons()
    {
        foreach (var (index, chest) in Chests.Index())
        {
            var isOpened = _selectedChests.Contains(index);
            // A chest that has not come in yet gets no button. One that arrives after the first
            // choice gets the video button straight away.
            var canBeOpened = !isOpened && ChestAnimators[index].Object.ActiveSelf;
            chest.OpenFreeButton.Object.SetActive(canBeOpened && _selectedChests.Count == 0);
            chest.RewardedButton.Object.SetActive(canBeOpened && _selectedChests.Count > 0);
            chest.CompleteMark.SetActive(isOpened);
        }

        // With nothing left to open, the way out is no longer a refusal, so its text and size
        // change.
        if (_selectedChests.Count < Chests.Count)
            return;

        ContinueButton.Text = LocalisedString.GetLocalisedString("continue");
        ContinueButton.SetBig();
    }

    /// <summary>
    /// Called for the first chosen chest only, so Finish is attached once to the back key and once
    /// to the button. Until then neither leads out through this offer.
    /// </summary>
    private void AllowLeaving()
    {
        LogAnalytics.SlotOnScreen(GetChestsAdsPlacement());
        _parentScreen.OnBackButtonPressed += Finish;
        ContinueButton.Object.SetActive(true);
        ContinueButton.SetSmall();
        ContinueButton.SetTextToNoThanks();
        ContinueButton.Button.Clicked += Finish;
    }

    private Opening TakePrize(int chestIndex)
    {
        var prize = ChestPrize.Draw(_rewardLogic);
        // The credit has to come before the flush, or the save would lack the prize. Paid is
        // raised before the opening is queued, so IsOpening does not count this chest yet.
        prize.Credit(_rewardLogic);
        Paid?.Invoke();
        SavedValues.Flush();
        return new Opening(chestIndex, prize, _headers.DeliveryOf(prize));
    }

    private void StartOpening(int chestIndex)
    {
        Log.Info($"OpenChest {chestIndex}");
        ChestAnimators[chestIndex].Object.SetActive(true);
        ChestAnimators[chestIndex].SetTrigger(ChestAnimationEventsListener.OpenTrigger);
        AudioManager.Play(Sounds.OpenChest);
    }

    private void Reveal(int chestIndex)
    {
        // Ignores an event from a chest that is not at the front, a repeated one, and one that
        // comes after SkipOpenings has emptied the queue.
        if (!_openings.TryPeek(out var opening) || opening.Chest != chestIndex)
            return;

        _openings.Dequeue();
        var (chest, prize) = (Chests[chestIndex], opening.Prize);
        chest.BackOrange.SetActive(true);
        if (prize.IsBest)
            PlayBestRewardEffects(chestIndex);
        // Money, gears and shields have a delivery and fly to their header. A skin has none and is
        // previewed only if it is the best reward.
        if (opening.Delivery is { } delivery)
        {
            chest.ShowAmount(prize.Type, prize.Value);
            delivery.Fly(chest.Flight, IconOf(prize));
        }
        else if (prize.IsBest)
        {
            chest.InitRewardPreview(prize.Type, prize.Value).Forget(this);
        }

        if (_openings.TryPeek(out var next))
            StartOpening(next.Chest);
    }

    /// <summary>
    /// Asked only for prizes with a delivery, so what remains after money and gears is shields.
    /// </summary>
    private Template IconOf(ChestPrize prize) => prize.Type switch
    {
        RewardTypes.Money => FlyMoney,
        RewardTypes.Gears => FlyGears,
        _ => FlyShield,
    };

    /// <summary>The headers count at once what the player leaves in closed chests.</summary>
    private void SkipOpenings()
    {
        // Set before the queue is emptied, so no chest can be chosen while the amounts land.
        // Deliveries already flying have left the queue and land by themselves.
        _isFinished = true;
        while (_openings.TryDequeue(out var opening))
            opening.Delivery?.Land();
    }

    /// <param name="Delivery">Null for a skin.</param>
    private sealed record Opening(int Chest, ChestPrize Prize, Delivery? Delivery);
}
