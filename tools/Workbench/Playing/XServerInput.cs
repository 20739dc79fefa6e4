using System.ComponentModel;
using System.Diagnostics;
using Vantors.Engine.Cameras;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Input;

namespace Vantors.Workbench.Playing;

/// <summary>
/// Works the X server's own mouse and keyboard through xdotool, so that the game hears of them only from its window. Each call
/// returns once the server has the event: however slow the machine is, no frame goes by meanwhile.
/// </summary>
internal sealed class XServerInput : IInputDevice
{
    private readonly string _window = Send($"search --onlyvisible --pid {Environment.ProcessId}").Trim();

    public XServerInput() => Send($"windowfocus {_window}");

    public void MovePointer(Vector2 point) => Send(MoveTo(point));

    public void Press(Vector2 point) => Send($"{MoveTo(point)} mousedown 1");

    public void Release(Vector2 point) => Send($"{MoveTo(point)} mouseup 1");

    public void PressEscape() => Send("key Escape");

    public void PressKey(Key key) => Send($"key {key switch { Key.Enter => "Return", Key.Backspace => "BackSpace", _ => $"{key}" }}");

    public void Type(string text) => Send(["type", "--", text]);

    private static string Send(string commands) => Send(commands.Split(' '));

    private static string Send(string[] words)
    {
        try
        {
            using var tool = Process.Start(new ProcessStartInfo("xdotool", words) { RedirectStandardOutput = true })!;
            var answer = tool.StandardOutput.ReadToEnd();
            tool.WaitForExit();
            return tool.ExitCode == 0 ? answer : throw new WindowException($"\"xdotool {string.Join(' ', words)}\" has failed.");
        }
        catch (Win32Exception)
        {
            throw new WindowException("xdotool is needed, but was not found.");
        }
    }

    private string MoveTo(Vector2 point)
    {
        var fromTop = Vector2.Clamp(point with { Y = Display.Height - point.Y }, Vector2.Zero, Display.Size - Vector2.One);
        return $"mousemove --window {_window} {fromTop.X:F0} {fromTop.Y:F0}";
    }
}
