using SDL;
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using static SDL.SDL3;

namespace Vantors.Engine.Desktop.Pointer;

/// <summary>Turns the window's mouse and touch events into the game's input, which counts pixels from the bottom.</summary>
internal sealed class PointerEvents
{
    /// <summary>The mouse that the library makes up for a finger, and the touch screen that it makes up for a mouse.</summary>
    private const SDL_MouseID FingerAsMouse = (SDL_MouseID)uint.MaxValue;
    private const SDL_TouchID MouseAsFinger = (SDL_TouchID)ulong.MaxValue;

    private Vector2 _mouse;
    private bool _isDown;

    /// <param name="density">Pixels for each of the window's own units.</param>
    public void Handle(in SDL_Event happened, float density)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when happened.motion.which != FingerAsMouse:
                _mouse = FromTop(new Vector2(happened.motion.x, happened.motion.y) * density);
                Controls.Queue.MovePointer(_mouse);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                when happened.button is { Button: SDLButton.SDL_BUTTON_LEFT, which: not FingerAsMouse } button:
                _mouse = FromTop(new Vector2(button.x, button.y) * density);
                SetDown(button.down);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST when _isDown:
                // The release will go to another window.
                _isDown = false;
                Controls.Queue.CancelPress(_mouse);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Controls.Queue.TurnWheel(happened.wheel.y);
                break;
            case var type when PhaseOf(type) is { } phase && IsOnScreen(happened.tfinger):
                var finger = happened.tfinger;
                Controls.Queue.Finger((int)finger.fingerID, phase, FromTop(new Vector2(finger.x, finger.y) * Display.Size));
                break;
        }
    }

    private static Vector2 FromTop(Vector2 point) => point with { Y = Display.Height - point.Y };

    private static TouchPhase? PhaseOf(SDL_EventType type) => type switch
    {
        SDL_EventType.SDL_EVENT_FINGER_DOWN => TouchPhase.Began,
        SDL_EventType.SDL_EVENT_FINGER_MOTION => TouchPhase.Moved,
        SDL_EventType.SDL_EVENT_FINGER_UP => TouchPhase.Ended,
        SDL_EventType.SDL_EVENT_FINGER_CANCELED => TouchPhase.Canceled,
        _ => null,
    };

    /// <summary>A finger on a touchpad is no finger on the picture.</summary>
    private static bool IsOnScreen(in SDL_TouchFingerEvent finger) =>
        finger.touchID != MouseAsFinger && SDL_GetTouchDeviceType(finger.touchID) == SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT;

    private void SetDown(bool isDown)
    {
        if (_isDown == isDown)
            return;

        _isDown = isDown;
        if (isDown)
            Controls.Queue.Press(_mouse);
        else
            Controls.Queue.Release(_mouse);
    }
}
