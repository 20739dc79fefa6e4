namespace Vantors.Engine.Screens;

/// <summary>Tells what the pointer does on its object's widget, and keeps it from what lies beneath.</summary>
public class PointerTrigger : Behaviour
{
    public event Action? Down;

    /// <summary>The press that began here has ended, wherever the pointer is by now.</summary>
    public event Action? Up;

    /// <summary>The pointer went down and came up here, and dragged nothing in between.</summary>
    public event Action? Clicked;

    public bool IsHovered => ScreenPointer.Hovered == Object;

    public bool IsPressed => ScreenPointer.Pressed == Object;

    public void RemoveAllClickListeners() => Clicked = null;

    /// <summary>Does what a click does.</summary>
    public virtual void Click() => Clicked?.Invoke();

    internal void NotifyDown() => Down?.Invoke();

    internal void NotifyUp() => Up?.Invoke();
}
