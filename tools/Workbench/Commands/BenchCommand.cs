using System.CommandLine;
using Vantors.Engine.Desktop.Window;
using Vantors.Workbench.Measuring;

namespace Vantors.Workbench.Commands;

internal sealed class BenchCommand : Command
{
    private readonly Option<bool> _window = new("--window") { Description = "Also draws the fight in a window, and measures that." };
    private readonly Option<int?> _level = new("--level") { Description = "Measures this level instead.", HelpName = "N" };
    private readonly Option<int?> _crowd = new("--crowd") { Description = "Measures navigation alone, with N agents.", HelpName = "N" };
    private readonly SizeOption _size = new();

    public BenchCommand() : base("bench", "Measures the busiest shipped level, and prints the figures as one JSON object.")
    {
        this.AddOptions(_window, _level.AtLeast(1), _crowd.AtLeast(1), _size, FieldHelp<BenchReport>.Option);
        SetAction(Measure);
    }

    private int Measure(ParseResult given)
    {
        try
        {
            var (isDrawn, size) = (given.GetValue(_window), given.GetValue(_size));
            if (given.GetValue(_crowd) is { } agents)
                JsonLines.Print(CrowdBench.Measure(agents));
            else
                JsonLines.Print(Bench.Measure(given.GetValue(_level), () => isDrawn ? OpenWindow(size) : null));
            return 0;
        }
        catch (Exception exception) when (exception is WindowException or InvalidOperationException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static GameWindow OpenWindow((int Width, int Height) size)
    {
        var window = GameWindow.Open("Vantors, measured", size);
        window.WaitsForScreen = false;
        return window;
    }
}
