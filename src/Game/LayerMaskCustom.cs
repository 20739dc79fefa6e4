/*
 * Turns layer numbers into one-bit masks and joins them into the groups that queries filter by;
 * LayerRules builds its collision table from the same masks.
 */
namespace Vantors.Game;

/// <summary>Masks over the <see cref="Layers"/>, for queries.</summary>
public static class LayerMaskCustom
{
    /// <summary>
    /// The layer number is the bit position: Enemy, layer 12, becomes 1 &lt;&lt; 12 = 4096.
    /// </summary>
    public const int Default = 1 << Layers.Default;
    public const int Ui = 1 << Layers.Ui;
    public const int UIAlwaysOn = 1 << Layers.UIAlwaysOn;
    public const int Enemy = 1 << Layers.Enemy;
    public const int Hostage = 1 << Layers.Hostage;
    public const int Player = 1 << Layers.Player;
    public const int Explosive = 1 << Layers.Explosive;
    public const int Hard = 1 << Layers.Hard;
    public const int Soft = 1 << Layers.Soft;
    public const int HardCustomInteraction = 1 << Layers.HardCustomInteraction;
    public const int SoftCustomInteraction = 1 << Layers.SoftCustomInteraction;
    public const int Shield = 1 << Layers.Shield;
    public const int Debris = 1 << Layers.Debris;
    public const int DestroyBoss = 1 << Layers.DestroyBoss;

    public const int SmallCharacter = Enemy | Hostage;
    /// <summary>
    /// LayerRules counts these among its limbs, so a layer added here also starts to collide with
    /// scenery and loose props.
    /// </summary>
    public const int Character = SmallCharacter | DestroyBoss;
    public const int HardAll = Hard | HardCustomInteraction;
    /// <summary>
    /// Plain Soft is left out here and joins only in Support.
    /// </summary>
    public const int CoverModeFloor = HardAll | SoftCustomInteraction;

    /// <summary>Everything that a character can stand on.</summary>
    public const int Support = Default | Soft | CoverModeFloor;
}
