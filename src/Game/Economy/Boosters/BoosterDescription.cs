namespace Vantors.Game.Economy.Boosters;

/// <summary>The kinds of help that can be offered before a level.</summary>
public enum BoosterType
{
    Shield = 0,
    Weapon = 1,
}

/// <summary>How a booster is presented when it is offered.</summary>
public abstract class BoosterDescription
{
    public abstract BoosterType Type { get; }

    /// <summary>The key of an artwork.</summary>
    public string Icon { get; init; } = "";

    /// <summary>The key of a text.</summary>
    public string Name { get; init; } = "";

    /// <summary>What the offer screen shows for this booster.</summary>
    public Template? BuyMenuTemplate { get; init; }
}

/// <summary>One charge of the bubble that catches enemy shots.</summary>
public sealed class ShieldBoosterDescription : BoosterDescription
{
    public const string Key = "Configs/Boosters/BoosterShield.asset";

    public override BoosterType Type => BoosterType.Shield;

    public float ActiveTimeInSeconds { get; init; } = 0.4f;
}

/// <summary>A gun that the player does not own, lent for one level.</summary>
public sealed class WeaponBoosterDescription : BoosterDescription
{
    public const string Key = "Configs/Boosters/BoosterWeapon.asset";

    public override BoosterType Type => BoosterType.Weapon;
}
