/*
 * Turns a level number into a world id from remote settings. Both rotations count levels from
 * their first switch and give a default world before it. Cover worlds share one period, while each
 * classic world can have its own, parsed once and then kept in the instance.
 */
namespace Vantors.Game.Config.Worlds;

/// <summary>Which world's turn it is at a level, by the remote sequences and periods.</summary>
internal sealed class WorldRotation
{
    /// <summary>How many levels each world of the classic sequence lasts; fixed at the run's first question.</summary>
    private int[]? _periods;

    public static string CoverWorld(int level)
    {
        var sinceFirstSwitch = level - RemoteConfigWrapper.CoverFirstWorldSwitch;
        if (sinceFirstSwitch < 0)
            return RemoteConfigWrapper.CoverWorldDefault;

        var sequence = RemoteLists.Names(RemoteConfigWrapper.CoverWorldSequence);
        var period = RemoteConfigWrapper.CoverWorldSwitchPeriod;
        // With a period of 5 and three names, 17 levels after the switch gives 17 / 5 = 3, and 3 %
        // 3 = 0, the first name again. A period of zero or less stays on the first name.
        return sequence[period <= 0 ? 0 : sinceFirstSwitch / period % sequence.Length];
    }

    public string ClassicWorld(int level)
    {
        var sinceFirstSwitch = level - RemoteConfigWrapper.FirstWorldSwitch;
        if (sinceFirstSwitch < 0 || RemoteConfigWrapper.WorldSequence is not { } sequence)
            return RemoteConfigWrapper.WorldDefault;

        _periods ??= PeriodsOf(sequence);
        var round = _periods.Sum(period => (long)period);
        if (round == 0)
            return RemoteConfigWrapper.WorldDefault;

        var index = 0;
        // Periods 3, 0, 2 make a round of 5; 8 levels on leaves 3, which uses up the first world,
        // passes the zero one and stops at the third.
        for (var left = sinceFirstSwitch % round; left >= _periods[index]; index++)
            left -= _periods[index];

        return sequence[index];
    }

    private static int[] PeriodsOf(IReadOnlyList<string> sequence)
    {
        var overrides = ReadPeriodOverrides(RemoteConfigWrapper.WorldSwitchPeriodOverride);
        return [.. sequence.Select(world => Math.Max(0, overrides.GetValueOrDefault(world, RemoteConfigWrapper.WorldSwitchPeriod)))];
    }

    private static Dictionary<string, int> ReadPeriodOverrides(string text)
    {
        var periods = new Dictionary<string, int>();
        if (text.Length == 0)
            return periods;

        // "a,3,b,5" gives a 3 and b 5. The first entry for a world wins.
        foreach (var pair in text.Trim().Split(',').Chunk(2))
        {
            if (pair is not [var world, var count] || !int.TryParse(count, out var period) || !periods.TryAdd(world, period))
                Log.Error($"\"world_switch_period_override\": \"{string.Join(',', pair)}\" is no new world with a count and is skipped.");
        }

        return periods;
    }
}
