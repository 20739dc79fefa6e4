namespace Vantors.Content;

/// <summary>Numbers that look random but are the same in every frame and run, and take nothing from the game's own generator.</summary>
internal static class Scatter
{
    /// <summary>A number within 0..1 for one trait of one piece.</summary>
    public static float Of(int piece, int trait)
    {
        var bits = (uint)piece * 0x9E3779B1 + (uint)trait * 0x85EBCA77 + 0x51ED27;
        bits = (bits ^ bits >> 15) * 0x2C1B3C6D;
        bits = (bits ^ bits >> 12) * 0x297A2D39;
        return (bits >> 8) / (float)(1 << 24);
    }

    /// <summary>A number within -1..1, for shapes that should not look ruled.</summary>
    public static float Wobble(int piece, int trait = 0) => MathF.Sin(piece * 12.9898f + trait * 78.233f + 1) * 437.585f % 1;

    /// <summary>A <see cref="Wobble"/> folded into 0..1.</summary>
    public static float Share(int piece) => Mathx.Repeat(Wobble(piece), 1);
}
