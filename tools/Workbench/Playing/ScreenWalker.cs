using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Offers;
using Vantors.Game.Ui.Results;
using Vantors.Game.Ui.Wardrobe;

namespace Vantors.Workbench.Playing;

/// <summary>Finds its way through the screens by their real buttons. What it takes, declines and looks at follows from its seed.</summary>
internal sealed class ScreenWalker(Hand hand, Random random, PlaySettings settings)
{
    private const float ThinkingTime = 0.6f;
    private const float MonkeyThinkingTime = 0.08f;

    /// <summary>How long a brisk player takes to read a new button and press it.</summary>
    private const float ReadingTime = 1;

    /// <summary>How many wild presses a monkey makes on a screen before it remembers what it came for.</summary>
    private const int WildPresses = 60;
    private const int WildPressesOnACard = 2;
    private const int ChoicesInAWardrobe = 3;

    private readonly Dictionary<Behaviour, Visit> _visits = [];
    private readonly HashSet<string> _seenWardrobes = [];
    private readonly Dictionary<Button, float> _appearedAt = [];
    private float _nextMoveAt;

    /// <summary>It has met a screen that it does not know.</summary>
    public bool IsAtALoss { get; private set; }

    public bool JoinsEvents { get; set; } = settings.JoinsEvents;

    /// <summary>A player who is only there to test one gun, to stand still or to play on takes nothing.</summary>
    private bool IsCurious => settings is { Gun: null, Temper: Temper.Keen or Temper.Monkey };

    /// <summary>A player who watches no cards stays away from a live event until he has shot enough energy for a level.</summary>
    private bool PlaysLiveEvent => JoinsEvents && (settings.WatchesCards || Var.EnergyCount >= RemoteConfigWrapper.EventLevelEnergyCost);

    public void BeginScene() => _visits.Clear();

    public void Walk()
    {
        if ((settings.Temper == Temper.Brisk && !HasReadAllButtons()) || Time.UnscaledNow < _nextMoveAt)
            return;

        _nextMoveAt = Time.UnscaledNow + ThinkingTime;
        if (Scene.FindAll<BaseScreen>().Find(shown => KnownScreens.ApproachTo(shown) is null) is { } stranger)
        {
            Log.Error($"The scripted player does not know the screen {stranger.GetScreenType()}.");
            IsAtALoss = true;
            return;
        }

        var buttons = ScreenPointer.PressableButtons().FindAll(button => !IsIn<LevelBar>(button));
        if (Scene.FindFirst<RewardedCard>() is { } card)
            Watch(card, buttons);
        else if (buttons is [.., var topmost] && topmost.Button.Object.GetInParents<BaseScreen>() is { } screen)
            Handle(screen, buttons.FindAll(button => button.Button.Object.IsAtOrBelow(screen.Object)));
        else if (Scene.FindAll<BaseScreen>().Find(shown => shown is WinScreen or LoseScreen or OfferScreen) is { } busy)
            GoesWild(VisitTo(busy), WildPresses);
        else if (Scene.FindFirst<TutorialMessage>() is { } message && VisitTo(message).Moves++ % 3 == 2)
            hand.Click(Canvas.ToScreen(message.TutorialPositionAnchor.Position.XY));
    }

    private bool HasReadAllButtons()
    {
        var buttons = ScreenPointer.PressableButtons().ConvertAll(button => button.Button);
        foreach (var gone in _appearedAt.Keys.Except(buttons).ToList())
            _appearedAt.Remove(gone);
        buttons.ForEach(button => _appearedAt.TryAdd(button, Time.UnscaledNow));
        return _appearedAt.Values.All(appearedAt => Time.UnscaledNow >= appearedAt + ReadingTime);
    }

    private static bool IsIn<T>(PressableButton button) where T : Behaviour => button.Button.Object.GetInParents<T>() is not null;

    private static bool IsRewarded(PressableButton button) => IsIn<SimpleRewardedButtonHandler>(button);

    private static bool IsNamed(PressableButton button, string name) =>
        button.Button.Object.Name.StartsWith(name, StringComparison.Ordinal);

    private static PressableButton? First(List<PressableButton> buttons, Predicate<PressableButton> wanted) =>
        buttons.FindIndex(wanted) is >= 0 and var index ? buttons[index] : null;

    private static PressableButton? Named(List<PressableButton> buttons, string? name) =>
        First(buttons, button => button.Button.Object.Name == name);

    private Visit VisitTo(Behaviour screen) => _visits.TryGetValue(screen, out var visit) ? visit : _visits[screen] = new Visit();

    /// <summary>Most cards are watched to their end.</summary>
    private void Watch(RewardedCard card, List<PressableButton> buttons)
    {
        var visit = VisitTo(card);
        if (!GoesWild(visit, WildPressesOnACard) && visit.Moves++ == 1 && random.Next(5) == 0 && buttons is [.., var close])
            hand.Click(close.Point);
    }

    private void Handle(BaseScreen screen, List<PressableButton> buttons)
    {
        // The wardrobes come first even for a monkey, as almost any press on the menu starts the level.
        var visit = VisitTo(screen);
        var door = screen is MainMenu menu ? NextWardrobe(menu, visit, buttons) : null;
        if (door is null && screen is not PauseScreen && GoesWild(visit, WildPresses))
            return;

        switch (KnownScreens.ApproachTo(screen))
        {
            case Approach.Start:
                Press(visit, door ?? OfferedEvent(buttons) ?? First(buttons, button => IsNamed(button, "Start")));
                break;
            case Approach.Retry:
                var stays = Var.IsEventPlayActive ? PlaysLiveEvent : JoinsEvents;
                Press(visit, Named(buttons, stays ? null : "ToTheCity") ?? Named(buttons, "Restart"));
                break;
            case Approach.Join when WayOfEvent(screen, buttons) is { } way:
                Press(visit, way);
                break;
            case Approach.Browse when visit.Moves < ChoicesInAWardrobe && Browse((WardrobeScreen)screen, visit, buttons) is { } choice:
                Press(visit, choice);
                break;
            case Approach.Weigh:
                Press(visit, Weigh(visit, buttons));
                break;
            case Approach.Browse or Approach.Escape or Approach.Join:
                hand.PressEscape();
                break;
        }
    }

    private bool GoesWild(Visit visit, int presses)
    {
        if (settings.Temper != Temper.Monkey || visit.WildPresses++ >= presses)
            return false;

        _nextMoveAt = Time.UnscaledNow + MonkeyThinkingTime * random.Next(1, 5);
        var buttons = ScreenPointer.PressableButtons();
        var roll = random.Next(6);
        if (roll == 0)
            hand.PressEscape();
        else if (roll < 4 || buttons.Count == 0)
            hand.Click(new Vector2(random.NextSingle(), random.NextSingle()) * Display.Size);
        else
            hand.DoubleClick(buttons[random.Next(buttons.Count)].Point);
        return true;
    }

    /// <summary>The boss event's fight goes first, as it does not wait long.</summary>
    private PressableButton? OfferedEvent(List<PressableButton> buttons) => !JoinsEvents ? null
        : First(buttons, button => button.Button.Object.GetInParents<BossEventBanner>() is { IsReady: true })
        ?? First(buttons, button => PlaysLiveEvent && IsIn<EventBanner>(button));

    private PressableButton? WayOfEvent(BaseScreen screen, List<PressableButton> buttons) => Named(buttons, screen switch
    {
        EventMainMenu => PlaysLiveEvent ? "Play" : "Back",
        NotEnoughEnergyScreen when PlaysLiveEvent => "FreeEnergy",
        BossEventPopup when JoinsEvents => "Fight",
        EventPopup when JoinsEvents => "Continue",
        _ => null,
    });

    /// <summary>Each wardrobe is visited when it first opens, and now and then afterwards.</summary>
    private PressableButton? NextWardrobe(MainMenu menu, Visit visit, List<PressableButton> buttons)
    {
        Button[] doors = [menu.GunsButton.Button, menu.LookButton.Button, menu.GarageButton.Button];
        return First(buttons, button => IsCurious && doors.Contains(button.Button) && !visit.Pressed.Contains(button.Button)
            && (_seenWardrobes.Add(button.Button.Object.Name) || random.Next(8) == 0));
    }

    /// <summary>Buys, takes or tries on something in view, or turns to another tab.</summary>
    private PressableButton? Browse(WardrobeScreen wardrobe, Visit visit, List<PressableButton> buttons)
    {
        var others = buttons.FindAll(button => button.Button != wardrobe.CloseButton && !IsNamed(button, "Buy") && !IsRewarded(button));
        return Acquire(visit, buttons) ?? (others.Count > 0 ? others[random.Next(others.Count)] : null);
    }

    /// <summary>Takes what it wants of a screen, and then goes on.</summary>
    private PressableButton? Weigh(Visit visit, List<PressableButton> buttons)
    {
        var waysOn = buttons.FindAll(button => !IsRewarded(button) && !IsNamed(button, "Buy"));
        return Acquire(visit, buttons) ?? First(waysOn, button => !visit.Pressed.Contains(button.Button)) ?? First(waysOn, _ => true);
    }

    /// <summary>Half of the videos are wanted, and all that is on sale. A refused purchase is tried again with a fuller purse.</summary>
    private PressableButton? Acquire(Visit visit, List<PressableButton> buttons)
    {
        var purse = Var.Coins + Var.Gears;
        if (purse > visit.Purse)
            visit.TriedPurchases.Clear();
        visit.Purse = purse;
        return First(buttons, button => IsCurious && IsRewarded(button) && !visit.Declined.Contains(button.Button) && WantsVideo(button))
            ?? First(buttons, button => IsCurious && IsNamed(button, "Buy") && visit.TriedPurchases.Add(button.Button));

        bool WantsVideo(PressableButton button) => (settings.WatchesCards && random.Next(2) == 0) || !visit.Declined.Add(button.Button);
    }

    private void Press(Visit visit, PressableButton? button)
    {
        if (button is not var (pressed, point))
            return;

        visit.Moves++;
        visit.Pressed.Add(pressed);
        hand.Click(point);
    }

    private sealed class Visit
    {
        public HashSet<Button> Pressed { get; } = [];

        public HashSet<Button> Declined { get; } = [];

        /// <summary>The purchases that were tried with the present purse.</summary>
        public HashSet<Button> TriedPurchases { get; } = [];

        public int Purse { get; set; }

        public int Moves { get; set; }

        public int WildPresses { get; set; }
    }
}
