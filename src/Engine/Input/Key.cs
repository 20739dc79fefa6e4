namespace Vantors.Engine.Input;

/// <summary>The keys that write no letter. Escape is not among them: it is the back key, and has its own listeners.</summary>
public enum Key
{
    F1,
    F2,
    Enter,
    Tab,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
}
