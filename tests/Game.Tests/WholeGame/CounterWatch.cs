/*
 * Compares the number in each currency header with the balance in Var, on every eighth frame while
 * a level is shown. Frame rebuilds _counts from the headers it finds, and Follow carries over
 * since when a mismatch has stood unchanged. One that outlasts its allowance goes into Faults.
 */
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Finds the currency headers that show another number than the wallet holds, and do nothing about it.</summary>
internal sealed class CounterWatch : IWatch
{
    private const int FramesApart = 8;

    /// <summary>Real seconds. The number of what was spent must be on its way down, and what was won may fly to its header first.</summary>
    private const float LongestRest = 0.4f;
    private const float LongestFlight = 2;

    private Dictionary<Behaviour, Count> _counts = [];

    public HashSet<string> Faults { get; } = [];

    public void Frame(Run run, Action step)
    {
        step();
        if (!GameBoot.IsLevelShown || Time.FrameCount % FramesApart != 0)
            return;

        var screens = ScreenManager.Instance.ScreensParent;
        // Follow runs for all headers before the assignment, so it still reads the counts of the
        // last look. Headers that are gone drop out.
        _counts = screens.GetAllInChildren<ConsumeHeader_Base>().Cast<Behaviour>()
            .Concat(screens.GetAllInChildren<ConsumeHeader_Energy>())
            .ToDictionary(header => header, Follow);
    }

    private static (string Text, int Balance) Read(Behaviour header) => header switch
    {
        ConsumeHeader_Money money => (money.ValueText.Text, Var.Coins),
        ConsumeHeader_Gears gears => (gears.ValueText.Text, Var.Gears),
        ConsumeHeader_Shield shields => (shields.ValueText.Text, Var.ShieldBoosterCount),
        ConsumeHeader_Energy energy => (energy.EnergyCounter.Text, Var.EnergyCount),
        _ => throw new ArgumentException($"{header} is no header."),
    };

    private Count Follow(Behaviour header)
    {
        var (text, balance) = Read(header);
        // Only digits are kept, so "1,250" reads as 1250. A text without any makes Parse throw.
        var shown = int.Parse(string.Concat(text.Where(char.IsDigit)));
        // Any movement restarts the clock: a header that goes from 120 to 110 on its way to 100 is
        // at work.
        if (shown == balance || !_counts.TryGetValue(header, out var last) || (last.Shown, last.Balance) != (shown, balance))
            return new Count(shown, balance, Time.UnscaledNow);

        if (Time.UnscaledNow - last.Since <= (shown > balance ? LongestRest : LongestFlight))
            return last;

        Faults.Add($"Level {Var.CurrentLevel}: {header} shows {shown} instead of {balance}.");
        // The time since an infinite start is negative infinity, so the same mismatch is reported
        // once.
        return last with { Since = float.PositiveInfinity };
    }

    private readonly record struct Count(int Shown, int Balance, float Since);
}
