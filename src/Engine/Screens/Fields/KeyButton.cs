using Vantors.Engine.Input;

namespace Vantors.Engine.Screens.Fields;

/// <summary>A button that Tab and the arrows reach, and that Enter presses.</summary>
public class KeyButton : Field
{
    internal override void OnText(string text) { }

    internal override void OnKey(Key key)
    {
        if (key == Key.Enter)
            Click();
        else
            base.OnKey(key);
    }
}
