namespace Vantors.Content.Weapons.Models;

/// <summary>The paints of the player's guns. They are bright, so that a gun stands out against gunner and helicopter.</summary>
internal static class Enamels
{
    public const int Red = 0xF0403C;
    public const int Orange = 0xFF8A24;
    public const int Yellow = 0xFFCE2E;
    public const int Lime = 0x8CDC38;
    public const int Green = 0x4CA848;
    public const int Teal = 0x22C4B0;
    public const int Azure = 0x48B8FF;
    public const int Blue = 0x3868E8;
    public const int Violet = 0x9452F0;
    public const int Pink = 0xFF68B0;
    public const int Snow = 0xF4F4FC;
    public const int Sand = 0xE4C488;
    public const int Slate = 0x5C6484;
    public const int Night = 0x34344E;
    public const int Silver = 0xC8D0E4;
    public const int Brass = 0xFFC23A;
    public const int Walnut = 0xB8662E;

    // The light of beams and energy cells.
    public const int RayRed = 0xFF4060;
    public const int RayBlue = 0x38C8FF;
    public const int RayGreen = 0x58F060;
    public const int RayViolet = 0xC060FF;
    public const int Ember = 0xFF9020;

    public static readonly Paint Steel = Paint.Gloss(Silver);
    public static readonly Paint Gold = Paint.Gloss(Brass);
    public static readonly Paint Iron = Paint.Gloss(Slate);
    public static readonly Paint Dark = Night;
    public static readonly Paint Ink = 0x181626;
    public static readonly Paint Wood = Walnut;
}
