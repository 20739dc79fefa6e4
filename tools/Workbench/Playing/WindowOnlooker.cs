using System.Diagnostics;
using Vantors.Engine.Desktop.Window;

namespace Vantors.Workbench.Playing;

/// <summary>Shows each frame in a window, and lets none go by faster than it would in real play.</summary>
internal sealed class WindowOnlooker(GameWindow window, TimeSpan frameLength) : IOnlooker
{
    public void Frame(Run run, Action step)
    {
        var start = Stopwatch.GetTimestamp();
        window.ReadEvents(run);
        if (window.IsClosed)
            Run.Quit();

        step();
        window.Show();
        if (frameLength - Stopwatch.GetElapsedTime(start) is { Ticks: > 0 } left)
            Thread.Sleep(left);
    }
}
