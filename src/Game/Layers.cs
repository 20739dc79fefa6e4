namespace Vantors.Game;

/// <summary>The collision layers. A hit is routed by the layer of the collider's own object.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int IgnoreRaycast = 2;
    public const int Ui = 5;
    public const int UIAlwaysOn = 11;
    public const int Enemy = 12;
    public const int Hostage = 14;
    public const int Player = 15;
    public const int Explosive = 16;
    public const int Hard = 18; // solid scenery
    public const int Soft = 19; // loose things that shots pass
    public const int HardCustomInteraction = 20; // solid scenery that reacts to shots
    public const int SoftCustomInteraction = 21; // props that react to shots and let them pass
    public const int Shield = 22;
    public const int Debris = 26; // what a boss throws or sends
    public const int DestroyBoss = 27;
}
