using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Publisher;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Menus;

namespace Vantors.Workbench.Playing;

/// <summary>Finds its way through the screens by their real buttons. Which offers it takes, and what it looks at, follows from its seed.</summary>
internal sealed class ScreenWalker(Hand hand, Random random, PlaySettings settings)
{
    private const float ThinkingTime = 0.6f;
    private const float MonkeyThinkingTime = 0.08f;

    /// <summary>How many wild presses a monkey makes on a screen before it remembers what it came for.</summary>
    private const int WildPresses = 25;

    private const int ChoicesInAWardrobe = 2;

    private readonly Dictionary<Behaviour, Visit> _visits = [];
    private readonly HashSet<string> _seenWardrobes = [];
    private float _nextMoveAt;

    /// <summary>A player who is only there to test one gun, or to stand still, takes nothing.</summary>
    private bool IsCurious => settings is { Gun: null, Temper: not Temper.Idle };

    public void BeginScene() => _visits.Clear();

    public void Walk()
    {
        if (Time.UnscaledNow < _nextMoveAt)
            return;

        _nextMoveAt = Time.UnscaledNow + ThinkingTime;
        var buttons = ScreenPointer.PressableButtons().FindAll(button => button.Button.Object.GetInParents<LevelBar>() is null);
        if (Scene.FindFirst<RewardedCard>() is { } card)
            Watch(card, buttons);
        else if (buttons is [.., var topmost] && topmost.Button.Object.GetInParents<BaseScreen>() is { } screen)
            Handle(screen, buttons.FindAll(button => button.Button.Object.IsAtOrBelow(screen.Object)));
        else if (Scene.FindFirst<TutorialMessage>() is { } message && VisitTo(message).Moves++ % 3 == 2)
            hand.Click(Canvas.ToScreen(message.TutorialPositionAnchor.Position.XY));
    }

    private static bool IsRewarded(PressableButton button) => button.Button.Object.GetInParents<SimpleRewardedButtonHandler>() is not null;

    private static bool IsNamed(PressableButton button, string name) => button.Button.Object.Name.StartsWith(name, StringComparison.Ordinal);

    private Visit VisitTo(Behaviour screen) =>
        _visits.TryGetValue(screen, out var visit) ? visit : _visits[screen] = new Visit(IsCurious && random.Next(2) == 0);

    /// <summary>Most cards are watched to their end.</summary>
    private void Watch(RewardedCard card, List<PressableButton> buttons)
    {
        if (!GoesWild(VisitTo(card), presses: 2) && VisitTo(card).Moves++ == 1 && random.Next(5) == 0 && buttons is [.., var close])
            hand.Click(close.Point);
    }

    private void Handle(BaseScreen screen, List<PressableButton> buttons)
    {
        var visit = VisitTo(screen);
        if (screen is not PauseScreen && GoesWild(visit, WildPresses))
            return;

        switch (screen.GetScreenType())
        {
            case UIScreens.MainMenu:
                Press(visit, NextWardrobe((MainMenu)screen, visit, buttons) ?? Named(buttons, "Start"));
                break;
            case UIScreens.GameOverScreen:
                Press(visit, Named(buttons, "Restart"));
                break;
            case UIScreens.GunsScreen or UIScreens.CharactersScreen or UIScreens.HelicopterCustomiseScreen when visit.Moves < ChoicesInAWardrobe:
                Press(visit, buttons[random.Next(buttons.Count)]);
                break;
            case UIScreens.LevelCompleteScreen or UIScreens.BuyBoosterScreen or UIScreens.BonusLevelScreen or UIScreens.GearsTutorialScreen:
                Press(visit, Weigh(visit, buttons));
                break;
            default:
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

    /// <summary>Each wardrobe is visited when it first opens, and now and then afterwards.</summary>
    private PressableButton? NextWardrobe(MainMenu menu, Visit visit, List<PressableButton> buttons)
    {
        Button[] doors = [menu.GunsButton.Button, menu.LookButton.Button, menu.GarageButton.Button];
        return First(buttons, button => IsCurious && doors.Contains(button.Button) && !visit.Pressed.Contains(button.Button)
            && (_seenWardrobes.Add(button.Button.Object.Name) || random.Next(8) == 0));
    }

    /// <summary>Tries to buy what is on sale, takes the offers if so minded, and then goes on.</summary>
    private PressableButton? Weigh(Visit visit, List<PressableButton> buttons)
    {
        var untried = buttons.FindAll(button => !visit.Pressed.Contains(button.Button));
        return First(untried, button => IsCurious && IsNamed(button, "Buy"))
            ?? First(untried, button => visit.TakesOffers && IsRewarded(button))
            ?? First(untried, button => !IsRewarded(button) && !IsNamed(button, "Buy"))
            ?? First(buttons, button => !IsRewarded(button) && !IsNamed(button, "Buy"));
    }

    private static PressableButton? Named(List<PressableButton> buttons, string name) => First(buttons, button => IsNamed(button, name));

    private static PressableButton? First(List<PressableButton> buttons, Predicate<PressableButton> wanted) =>
        buttons.FindIndex(wanted) is >= 0 and var index ? buttons[index] : null;

    private void Press(Visit visit, PressableButton? button)
    {
        if (button is not var (pressed, point))
            return;

        visit.Moves++;
        visit.Pressed.Add(pressed);
        hand.Click(point);
    }

    private sealed record Visit(bool TakesOffers)
    {
        public HashSet<Button> Pressed { get; } = [];

        public int Moves { get; set; }

        public int WildPresses { get; set; }
    }
}
