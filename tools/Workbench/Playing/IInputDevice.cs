using Vantors.Engine.Input;

namespace Vantors.Workbench.Playing;

/// <summary>The mouse and keyboard of the scripted player. Points are pixels from the window's bottom-left corner.</summary>
public interface IInputDevice
{
    void MovePointer(Vector2 point);

    void Press(Vector2 point);

    void Release(Vector2 point);

    void PressEscape();

    void PressKey(Key key);

    /// <summary>A field must have had the keyboard for a frame.</summary>
    void Type(string text);
}

/// <summary>Puts its events where a window would, so it needs none.</summary>
internal sealed class QueuedInput : IInputDevice
{
    public void MovePointer(Vector2 point) => Controls.Queue.MovePointer(point);

    public void Press(Vector2 point) => Controls.Queue.Press(point);

    public void Release(Vector2 point) => Controls.Queue.Release(point);

    public void PressEscape() => Controls.Queue.PressBack();

    public void PressKey(Key key) => Controls.Queue.PressKey(key);

    public void Type(string text) => Controls.Queue.Type(text);
}
