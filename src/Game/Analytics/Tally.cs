namespace Vantors.Game.Analytics;

/// <summary>What is counted while a level is played.</summary>
internal enum Deed
{
    Tnt,
    ShieldLost,
    Shot,
    Miss,
    Tap,
    DoubleKill,
    TripleKill,
    Rampage,
    Headshot,
}

/// <summary>How often each <see cref="Deed"/> was done within a level or a chunk.</summary>
internal sealed class Tally
{
    private readonly int[] _counts = new int[Enum.GetValues<Deed>().Length];

    public int this[Deed deed] => _counts[(int)deed];

    public void Add(Deed deed) => _counts[(int)deed]++;

    public void Reset() => Array.Clear(_counts);
}
