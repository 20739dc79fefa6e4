/*
 * Edits one line of text by keystrokes, while the text, caret and selection themselves live in
 * Line. ScreenKeyboard calls OnFocus, OnText and OnKey. Typed letters pass through Insert, which
 * checks the result with Accepts, and deletions go straight to Change. Change shows the new text
 * and then raises Changed; setting Text or moving the caret calls Line.Show alone and raises
 * nothing.
 */
using System.Text.RegularExpressions;
using Vantors.Engine.Input;

namespace Vantors.Engine.Screens.Fields;

/// <summary>What an <see cref="InputField"/> lets be typed.</summary>
public enum ContentType
{
    Standard,
    IntegerNumber,

    /// <summary>With a point, whichever of point and comma is typed.</summary>
    DecimalNumber,
}

/// <summary>One line of text to edit. Taking the keyboard selects all of it, so that typing replaces it; Enter and Escape let go.</summary>
public sealed partial class InputField : Field, IBackKeyListener
{
    private const int MostLetters = 200;

    /// <summary>The player has changed the text, by a single keystroke.</summary>
    public event Action<string>? Changed;

    /// <summary>The field has let go of the keyboard.</summary>
    public event Action<string>? EditEnded;

    public required TextLine Line { get; init; }

    public ContentType ContentType { get; set; }

    /// <summary>Setting it puts the caret at the end, and tells nobody.</summary>
    public string Text
    {
        get => Line.Text;
        set => Line.Show(value, value.Length);
    }

    BackKeyRank? IBackKeyListener.BackRank => IsFocused ? BackKeyRank.Widget : null;

    /// <summary>
    /// The text is checked at each typed letter, so unfinished numbers must match too: "" and "-"
    /// pass, and whoever parses Text has to expect them.
    /// </summary>
    [GeneratedRegex("^-?[0-9]*$")]
    private static partial Regex Integer { get; }

    [GeneratedRegex(@"^-?[0-9]*\.?[0-9]*$")]
    private static partial Regex Decimal { get; }

    void IBackKeyListener.OnBackKey() => ScreenKeyboard.Focus(null);

    public override void Click()
    {
        if (IsFocused)
            Line.Show(Text, Line.CaretAt(Controls.Pointer));
        else if (Interactable)
            ScreenKeyboard.Focus(this);
        base.Click();
    }

    internal override void OnFocus(bool isFocused)
    {
        base.OnFocus(isFocused);
        // Must be set before Show, which reads it to decide whether the text may slide. On letting
        // go, the text thus returns to its start.
        Line.IsEdited = isFocused;
        Line.Show(Text, Text.Length, selectsAll: isFocused);
        if (!isFocused)
            EditEnded?.Invoke(Text);
    }

    internal override void OnText(string text)
    {
        foreach (var letter in text.Where(letter => !char.IsControl(letter) && !char.IsSurrogate(letter)))
        {
            // Asked again for each letter, since a listener to Changed may move the keyboard away;
            // the remaining letters are then dropped.
            if (IsFocused)
                Insert(ContentType == ContentType.DecimalNumber && letter == ',' ? '.' : letter);
        }
    }

    internal override void OnKey(Key key)
    {
        var caret = Line.Caret;
        // The order of the cases matters. With all of "abc" selected, Left and Right miss their
        // own case and fall to those of Home and End, so the caret lands at 0 or 3.
        switch (key)
        {
            case Key.Enter:
                ScreenKeyboard.Focus(null);
                break;
            case Key.Backspace or Key.Delete when Line.IsAllSelected:
                Change("", 0);
                break;
            case Key.Backspace when caret > 0:
                Change(Text.Remove(caret - 1, 1), caret - 1);
                break;
            case Key.Delete when caret < Text.Length:
                Change(Text.Remove(caret, 1), caret);
                break;
            case Key.Left or Key.Right when !Line.IsAllSelected:
                Line.Show(Text, caret + (key == Key.Left ? -1 : 1));
                break;
            case Key.Home or Key.Left:
                Line.Show(Text, 0);
                break;
            case Key.End or Key.Right:
                Line.Show(Text, Text.Length);
                break;
            default:
                base.OnKey(key);
                break;
        }
    }

    private void Insert(char letter)
    {
        // Tests the whole text as it would become, not the letter: in an integer field holding
        // "12", "-" passes at caret 0 but fails at caret 1 as "1-2". A rejected letter leaves the
        // selection as it was.
        var (kept, caret) = Line.IsAllSelected ? ("", 0) : (Text, Line.Caret);
        if (kept.Insert(caret, $"{letter}") is { Length: <= MostLetters } text && Accepts(text))
            Change(text, caret + 1);
    }

    private bool Accepts(string text) => ContentType switch
    {
        ContentType.IntegerNumber => Integer.IsMatch(text),
        ContentType.DecimalNumber => Decimal.IsMatch(text),
        _ => true,
    };

    private void Change(string text, int caret)
    {
        // Typing "5" over a selected "5" drops the selection but raises nothing.
        var before = Text;
        Line.Show(text, caret);
        if (text != before)
            Changed?.Invoke(text);
    }
}
