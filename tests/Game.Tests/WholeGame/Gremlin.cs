using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Meddles with a play in fits: it clicks, presses Escape, and resizes, minimises and leaves the window, at any frame.</summary>
internal sealed class Gremlin(int seed) : IOnlooker
{
    /// <summary>Frames, on average, from one fit to the next. In between, the player can get on.</summary>
    private const int Calm = 60;
    private const int LongestFit = 24;

    private static readonly (int Width, int Height)[] OddSizes = [(1, 1), (64, 900), (2400, 90), (720, 1280), (800, 600), (3840, 2160)];

    private readonly Random _random = new(seed);
    private int _fitFramesLeft;

    public void Frame(Run run, Action step)
    {
        if (_fitFramesLeft == 0 && _random.Next(Calm) == 0)
            _fitFramesLeft = _random.Next(2, LongestFit);

        if (_fitFramesLeft > 0 && --_fitFramesLeft == 0)
            PutBack(run);
        else if (_fitFramesLeft > 0)
            Meddle(run);

        step();
    }

    private static void PutBack(Run run)
    {
        run.SetPaused(false);
        run.SetFocused(true);
        Display.Resize(Run.Options.Size.Width, Run.Options.Size.Height);
    }

    private void Meddle(Run run)
    {
        switch (_random.Next(24))
        {
            case 0:
                Controls.Queue.PressBack();
                break;
            case 1:
                run.SetFocused(_random.Next(2) == 0);
                break;
            case 2:
                run.SetPaused(_random.Next(2) == 0);
                break;
            case 3:
                var (width, height) = OddSizes[_random.Next(OddSizes.Length)];
                Display.Resize(width, height);
                break;
            case 4:
                Controls.Queue.Press(Anywhere());
                break;
            case 5:
                Controls.Queue.Release(Anywhere());
                break;
            case 6 or 7:
                Controls.Queue.Click(Anywhere());
                break;
            case 8 when ScreenPointer.PressableButtons() is [_, ..] buttons:
                var point = buttons[_random.Next(buttons.Count)].Point;
                for (var clicks = _random.Next(1, 4); clicks > 0; clicks--)
                    Controls.Queue.Click(point);
                break;
        }
    }

    /// <summary>A held button is still followed a little way outside the window.</summary>
    private Vector2 Anywhere() => (new Vector2(_random.NextSingle(), _random.NextSingle()) * 1.1f - new Vector2(0.05f)) * Display.Size;
}
