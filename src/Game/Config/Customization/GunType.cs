namespace Vantors.Game.Config.Customization;

/// <summary>The family of a gun. The names also appear in analytics and in remote tables.</summary>
public enum GunType
{
    Pistol = 0,
    Automate = 1,
    Shotgun = 2,
    Smg = 3,
    Laser = 4,
    Rocket = 5,
    Grenade = 6,
    Crossbow = 7,
    Minigun = 8,
    Special = 100,
}

/// <summary>How the gunner holds a gun in a level.</summary>
public enum GunHandleType
{
    Pistol = 0,
    Rifle = 1,
    Rocket = 2,
    Minigun = 3,
}

/// <summary>How the gunner holds a gun in the menus.</summary>
public enum GunHandleInMenu
{
    GunUp = 0,
    Rifle = 1,
    Minigun = 3,
}
