using Vantors.Engine.Input;

namespace Vantors.Engine.Screens.Fields;

/// <summary>A button that takes the keyboard when it is clicked or reached by Tab, and keeps it until a press elsewhere.</summary>
public abstract class Field : Button
{
    private protected Field() => Reacts = false;

    /// <summary>Shown exactly while the field has the keyboard.</summary>
    public SceneObject? FocusMark { get; init; }

    public bool IsFocused => ScreenKeyboard.Focused == this;

    /// <summary>Whether a press on an object leaves the keyboard with this field.</summary>
    internal virtual bool Owns(SceneObject? pressed) => pressed == Object;

    internal virtual void OnFocus(bool isFocused) => FocusMark?.SetActive(isFocused);

    internal abstract void OnText(string text);

    internal virtual void OnKey(Key key)
    {
        if (key is Key.Up or Key.Down)
            ScreenKeyboard.MoveFocus(key == Key.Up ? -1 : 1);
    }

    protected override void OnCreate() => FocusMark?.SetActive(false);

    protected override void OnDisable()
    {
        base.OnDisable();
        if (IsFocused)
            ScreenKeyboard.Focus(null);
    }
}
