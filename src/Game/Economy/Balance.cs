namespace Vantors.Game.Economy;

internal static class Balance
{
    /// <summary>What a wallet holds after a change: never less than nothing, and a full one stays full.</summary>
    public static int After(int balance, int delta) => (int)Math.Clamp((long)balance + delta, 0, int.MaxValue);
}
