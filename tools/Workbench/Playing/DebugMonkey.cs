using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Startup;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Results;

namespace Vantors.Workbench.Playing;

/// <summary>Opens each debug menu once in an attempt, before or after the fight, and presses and types at random in it.</summary>
internal sealed class DebugMonkey(Hand hand, Random random)
{
    private const int MovesInAMenu = 40;
    private const float ThinkingTime = 0.25f;

    /// <summary>Without a chunk's name it would only earn the error that it deserves.</summary>
    private const string Shunned = "Test Chunk By Name";

    private static readonly string[] Texts = ["0", "-4", "3", "17", "0.03", "99999999999", "f80", "no"];
    private static readonly Key[] Keys = [Key.Tab, Key.Down, Key.Up, Key.Backspace];

    private Queue<Key> _unopened = [];
    private float _nextMoveAt;
    private int _movesLeft;

    public void BeginAttempt() => _unopened = new([Key.F1, Key.F2]);

    /// <summary>True while the hand is the monkey's.</summary>
    public bool Meddle()
    {
        if (Time.UnscaledNow < _nextMoveAt)
            return true;

        if (Scene.FindFirst<BaseDebugMenu>() is not null)
            Move();
        else if (_unopened.Count > 0 && IsBetweenLevels() && random.Next(40) == 0)
            Open(_unopened.Dequeue());
        else
            return false;

        _nextMoveAt = Time.UnscaledNow + ThinkingTime;
        return true;
    }

    private static bool IsBetweenLevels() =>
        GameBoot.IsLevelShown && Scene.FindAll<BaseScreen>().Exists(screen => screen is MainMenu or WinScreen or LoseScreen);

    private void Open(Key key)
    {
        hand.PressKey(key);
        _movesLeft = MovesInAMenu;
    }

    private void Move()
    {
        var buttons = ScreenPointer.PressableButtons()
            .FindAll(button => button.Button.Object.Name != "Close" && button.Button.Object.Parent?.Name != Shunned);
        if (_movesLeft-- <= 0 || buttons.Count == 0)
            hand.PressEscape();
        else if (ScreenKeyboard.Focused is InputField && random.Next(3) > 0)
            hand.Type(Texts[random.Next(Texts.Length)]);
        else if (random.Next(6) == 0)
            hand.PressKey(Keys[random.Next(Keys.Length)]);
        else
            hand.Click(buttons[random.Next(buttons.Count)].Point);
    }
}
