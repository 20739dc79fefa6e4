namespace Vantors.Content.Screens.Kit;

/// <summary>Numbers that look random but are the same in every frame, and take nothing from the game's own generator.</summary>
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
}
