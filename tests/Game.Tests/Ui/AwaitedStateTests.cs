/*
 * Opens each screen in the shipped prefab mapping and proves that the animator states and clip
 * events its elements wait for do arrive, and that the screen then closes. WaitsOf lists the waits
 * of an element, IsReached starts one and steps frames until it comes or LongestWait runs out.
 * Misses are collected and asserted at the end, so one run reports them all.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Game.LiveEvents;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Results;
using Vantors.Game.Ui.Results.Chests;
using Vantors.Game.Ui.Results.Plates;
using Vantors.Game.Ui.Results.Prizes;
using Vantors.Game.Ui.Results.Shop;

namespace Vantors.Game.Tests.Ui;

/// <summary>Screens wait for their animators without a time limit, so a state that never comes would leave the player stuck.</summary>
public sealed class AwaitedStateTests : GameTest
{
    /// <summary>
    /// Measured in seconds of stepped frames.
    /// </summary>
    private const float LongestWait = 3;

    /// <summary>
    /// At a scale of 0 the game is paused, and the states must come all the same.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Every_state_that_a_shipped_screen_waits_for_is_reached(float timeScale)
    {
        Boot();
        StartShippedEvent();
        var (missed, waiters) = (new List<string>(), new HashSet<Type>());
        foreach (var entry in Asset.Require<UIPrefabMapping>(UIPrefabMapping.Key).Mapping)
        {
            var screen = Finish(ScreenManager.Instance.Show(entry.Type));
            // Set after the screen is shown, and again for each screen, so that it overrides any
            // scale left by opening it.
            Time.Scale = timeScale;
            Check(screen.Object);
            screen.Object.SetActive(true);
            screen.Close();
            if (!Comes(() => !screen.Exists))
                missed.Add($"{screen} does not close");
        }

        // The notice and the hints are no entries of the mapping, so they are checked on their
        // own.
        Check(OfferButtons.Notice.Instantiate(ScreenManager.Instance.ScreensParent));
        Check(Scene.FindFirst<GameHintCollector>()!.Object);
        Assert.Empty(missed);
        // Guards against passing with nothing checked. Types are recorded as the exact runtime
        // type, so a subclass of one of these three would not count for it.
        Assert.Superset(new HashSet<Type> { typeof(MoneyPlate), typeof(BaseLoseScreenHeader), typeof(GameHint) }, waiters);

        void Check(SceneObject root)
        {
            foreach (var element in root.GetAllInChildren<Behaviour>(includeInactive: true))
            {
                foreach (var wait in WaitsOf(element))
                {
                    waiters.Add(element.GetType());
                    if (!IsReached(wait))
                        missed.Add($"{element} waits in vain for {wait.State}");
                }
            }
        }
    }

    /// <summary>Some screens open only during one. The main menu would add its popup.</summary>
    private static void StartShippedEvent()
    {
        ScreenManager.Instance.TryGetScreen(UIScreens.MainMenu)!.Deactivate();
        Settings.event_min_level = 0;
        // Moves the event clock by a day, which has to happen before the events are updated for a
        // start to find one waiting.
        Data.Preferences.Debug.EventTimeOffset = (int)TimeSpan.SecondsPerDay;
        EventManager.Instance.UpdateEventsState();
        EventManager.Instance.StartWaitingEvent();
    }

    /// <summary>
    /// Has to mirror what the elements really await: an element that begins to wait on an animator
    /// is checked only once it has a case here. Waits without a start action expect the state to
    /// come by itself.
    /// </summary>
    private static IEnumerable<Awaited> WaitsOf(Behaviour element) => element switch
    {
        MoneyPlate plate => [new(plate.PlateAnimator, PopUpStates.Idle)],
        GearsPlate plate => [new(plate.PlateAnimator, PopUpStates.Idle), Leaving(plate.PlateAnimator)],
        RewardPlateSoft plate =>
            [new(plate.MoneyPlateAnimator, RewardPlateSoft.IncreaseFinished, animator => animator.Play(RewardPlateSoft.Increase))],
        Progress progress =>
            [new(progress.RewardPanel, PopUpStates.Idle), Leaving(progress.OutfitBar.Animator), Leaving(progress.HelicopterBar.Animator)],
        WeaponShopSlot slot => [new(slot.PlateAnimator, PopUpStates.Idle)],
        ChestOffer chests => [new(chests.ScreenAnimator, PopUpStates.Idle)],
        ChestAnimationEventsListener chest =>
        [
            new(chest.Object.Require<Animator>(), nameof(chest.ShowRewardEvent),
                animator => animator.SetTrigger(ChestAnimationEventsListener.OpenTrigger)),
        ],
        GearsTutorialScreen tutorial =>
            [new(tutorial.Animator, "OnAnimationEvent", animator => animator.SetTrigger(GearsTutorialScreen.OutTrigger))],
        BaseLoseScreenHeader header => [new(header.Animator, PopUpStates.Idle)],
        FlyText notice => [new(notice.Animator, ScreenParts.Finished)],
        GameHint hint => ((string[])[GameHint.ShowTrigger, GameHint.Show2Trigger, GameHint.ShowHostageTrigger])
            .Select(trigger => new Awaited(hint.Animator, GameHint.FinishedState, animator => animator.SetTrigger(trigger))),
        _ => [],
    };

    private static Awaited Leaving(Animator animator) =>
        new(animator, ScreenParts.Finished, leaving => leaving.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN));

    /// <summary>
    /// Switches on the element and all its parents first, since elements are also collected from
    /// inactive branches.
    /// </summary>
    private bool IsReached(Awaited wait)
    {
        for (var part = wait.Animator.Object; part is not null; part = part.Parent)
            part.SetActive(true);

        var isRaised = false;
        // Listening starts before the action so that an event raised in the very first frame is
        // not missed.
        wait.Animator.Listen(wait.State, _ => isRaised = true);
        wait.Start?.Invoke(wait.Animator);
        // The three waits of a hint share one animator and one final state. Without these frames
        // the second would pass at once, as the animator would still stand where the first had
        // left it.
        Step(2);
        return Comes(() => isRaised || wait.Animator.IsInState(wait.State));
    }

    private bool Comes(Func<bool> condition)
    {
        // Counts frames by FrameLength and not by game time, so the loop also ends while the game
        // is paused.
        for (var waited = 0f; waited < LongestWait && !condition(); waited += FrameLength)
            Step();
        // Asked once more because the last step may have fulfilled it.
        return condition();
    }

    /// <summary>A state or clip event, and what the element does before it begins to wait.</summary>
    private sealed record Awaited(Animator Animator, string State, Action<Animator>? Start = null);
}
