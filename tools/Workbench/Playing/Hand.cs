using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Game.Config;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Ui;

namespace Vantors.Workbench.Playing;

/// <summary>All that the scripted player can do to the game: move the pointer, hold its button, and press keys.</summary>
internal sealed class Hand(IInputDevice device)
{
    /// <summary>Real seconds from one click to the next, at the pace of an eager player.</summary>
    private const float ClickTime = 0.22f;

    private bool _isDown;
    private float _pressedAt;
    private Vector2 _pointer;
    private Vector2 _cursorAtPress;
    private float _sensitivity = 1;

    /// <summary>The screen point at which a shot would go, or is about to when the cursor is dragged.</summary>
    public Vector2 Aim { get; private set; }

    private static Vector2 Middle => Display.Size / 2;

    /// <summary>Learns how far the aim cursor goes with a drag.</summary>
    public void BeginLevel() =>
        _sensitivity = ShootComponentTouchHandlerAim.GetSensitivity(ScreenManager.GetScreenDiagonalSize());

    public void Click(Vector2 point)
    {
        LetGo();
        Aim = point;
        Press(point);
        LetGo();
    }

    public void DoubleClick(Vector2 point)
    {
        Click(point);
        Click(point);
    }

    public void PressEscape()
    {
        LetGo();
        device.PressEscape();
    }

    public void PressKey(Key key)
    {
        LetGo();
        device.PressKey(key);
    }

    public void Type(string text) => device.Type(text);

    /// <summary>Moves toward a screen point, so as to be there in some real seconds. Only a dragged cursor fires on the way.</summary>
    public void SwingTo(Vector2 point, float seconds)
    {
        var next = Vector2.Lerp(Aim, point, Mathx.Clamp01(Time.UnscaledDelta / seconds));
        if (RemoteConfigWrapper.AimAutoshoot)
        {
            DragCursorTo(next);
            return;
        }

        LetGo();
        Aim = next;
        MovePointer(next);
    }

    /// <summary>Keeps firing at a screen point: it clicks again and again, unless the gun fires while the button is held.</summary>
    public void FireAt(Vector2 point, bool isContinuous)
    {
        if (RemoteConfigWrapper.AimAutoshoot)
        {
            DragCursorTo(point);
            return;
        }

        Aim = point;
        if (!_isDown)
        {
            _pressedAt = Time.UnscaledNow;
            Press(point);
        }
        else if (!isContinuous && Time.UnscaledNow >= _pressedAt + ClickTime)
        {
            LetGo();
        }
        else
        {
            MovePointer(point);
        }
    }

    public void LetGo()
    {
        if (_isDown)
            device.Release(_pointer);
        _isDown = false;
    }

    /// <summary>The finger stays down from one target to the next: each new touch would first fire at where the cursor was left.</summary>
    private void DragCursorTo(Vector2 point)
    {
        if (!_isDown)
        {
            _cursorAtPress = LevelServices.AimPoint.Position;
            Aim = _cursorAtPress;
            Press(Middle);
            return;
        }

        Aim = point;
        MovePointer(Middle + (point - _cursorAtPress) / _sensitivity);
    }

    private void Press(Vector2 point)
    {
        _isDown = true;
        _pointer = point;
        device.Press(point);
    }

    private void MovePointer(Vector2 point)
    {
        _pointer = point;
        device.MovePointer(point);
    }
}
