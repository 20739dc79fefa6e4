/*
 * Passes the window's keyboard events on to the game's input queue. Typed characters arrive as
 * text events, while Escape and a fixed set of editing and function keys arrive as key presses;
 * other keys are dropped here. Text events depend on ListenForText having switched them on.
 */
using SDL;
using Vantors.Engine.Input;
using static SDL.SDL3;

namespace Vantors.Engine.Desktop.Keyboard;

/// <summary>Turns the window's key and text events into the game's input.</summary>
internal static unsafe class KeyEvents
{
    /// <summary>Text is asked for only while it is wanted, as the system may answer with a keyboard on the screen.</summary>
    public static void ListenForText(SDL_Window* window, bool listens)
    {
        // The system is called only when the state changes, so asking again for the same state
        // costs little.
        if (listens != SDL_TextInputActive(window))
            _ = listens ? SDL_StartTextInput(window) : SDL_StopTextInput(window);
    }

    public static void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Controls.Queue.Type(happened.text.GetText() ?? "");
                break;
            // Holding Escape goes back once. Its repeats fall through to the next case, where
            // KeyOf gives null, and so do nothing.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when happened.key.key == SDL_Keycode.SDLK_ESCAPE && !happened.key.repeat:
                Controls.Queue.PressBack();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(happened.key.key) is { } key && (!happened.key.repeat || Repeats(key)):
                Controls.Queue.PressKey(key);
                break;
        }
    }

    /// <summary>
    /// Held down, Left keeps moving, but Enter counts once until it is pressed anew.
    /// </summary>
    private static bool Repeats(Key key) => key is not (Key.F1 or Key.F2 or Key.Enter);

    private static Key? KeyOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_F1 => Key.F1,
        SDL_Keycode.SDLK_F2 => Key.F2,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        _ => null,
    };
}
