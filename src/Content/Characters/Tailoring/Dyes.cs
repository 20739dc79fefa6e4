namespace Vantors.Content.Characters.Tailoring;

/// <summary>The paints that many looks share.</summary>
internal static class Dyes
{
    /// <summary>Says "shoot this": only enemies wear much of it.</summary>
    public static readonly Paint Red = 0xF0302E;

    public static readonly Paint Wine = 0xA81C34;
    public static readonly Paint Ink = 0x1B1F3B;
    public static readonly Paint Dark = 0x2A2C44;
    public static readonly Paint Slate = 0x434468;
    public static readonly Paint White = 0xF8FAFF;
    public static readonly Paint Cream = 0xFFF4E0;
    public static readonly Paint Sand = 0xF0D09A;
    public static readonly Paint Leather = 0x7A4528;
    public static readonly Paint Tan = 0xC98548;
    public static readonly Paint Blue = 0x1F86F0;
    public static readonly Paint Navy = 0x2C4C96;
    public static readonly Paint Denim = 0x3F6FC4;
    public static readonly Paint Teal = 0x14B8B0;
    public static readonly Paint Green = 0x2FC86E;
    public static readonly Paint Olive = 0x6C9140;
    public static readonly Paint Yellow = 0xFFCF26;
    public static readonly Paint Orange = 0xFF8A1E;
    public static readonly Paint Pink = 0xFF6FB0;
    public static readonly Paint Purple = 0x7A48E0;

    public static readonly Paint Gold = Paint.Gloss(0xFFC531);
    public static readonly Paint Silver = Paint.Gloss(0xC4D0EA);
    public static readonly Paint Plate = Paint.Gloss(0x4A5272);
    public static readonly Paint Amber = Paint.Glow(0xFFB020);
    public static readonly Paint Neon = Paint.Glow(0x48E8FF);

    public static readonly Paint FairSkin = 0xFFC9A2;
    public static readonly Paint WarmSkin = 0xF2AE80;
    public static readonly Paint BrownSkin = 0xC9854F;
    public static readonly Paint DeepSkin = 0x96593A;

    public static readonly Paint DarkHair = 0x3A2218;
    public static readonly Paint BrownHair = 0x7C4420;
    public static readonly Paint GingerHair = 0xE8701E;
    public static readonly Paint BlondHair = 0xF7B92F;
}
