namespace Vantors.Engine.Input;

/// <summary>What the player's hands do in this frame. Points are pixels from the bottom-left corner.</summary>
public static class Controls
{
    /// <summary>Where the pointer is: the mouse, or the first finger on a touch screen.</summary>
    public static Vector2 Pointer => Queue.Pointer;

    /// <summary>The pointer went down in this frame.</summary>
    public static bool Pressed => Queue.Held && !Queue.WasHeld;

    /// <summary>The pointer is down; also true in the frame of the press.</summary>
    public static bool Held => Queue.Held;

    /// <summary>The pointer came up in this frame.</summary>
    public static bool Released => !Queue.Held && Queue.WasHeld;

    /// <summary>Notches that the wheel was turned in this frame; positive is away from the player.</summary>
    public static float Wheel => Queue.Wheel;

    /// <summary>The key that went down, or repeated, in this frame.</summary>
    public static Key? Key => Queue.Key;

    /// <summary>What was typed in this frame, before its key. A window hears letters only while a field has the keyboard.</summary>
    public static string Typed => Queue.Typed;

    /// <summary>The fingers on a touch screen, oldest first. A finger that has lifted is listed one last time.</summary>
    public static ReadOnlySpan<Touch> Touches => Queue.Touches;

    /// <summary>Where a window or a script puts what the player does.</summary>
    public static InputQueue Queue => Run.State<InputQueue>();
}
