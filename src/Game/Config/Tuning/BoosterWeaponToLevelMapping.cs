using Vantors.Game.Config.Customization;

namespace Vantors.Game.Config.Tuning;

/// <summary>The guns that the weapon booster lends on certain levels.</summary>
public sealed class BoosterWeaponToLevelMapping
{
    public IReadOnlyList<WeaponIdToLevelMapping> Mappings { get; init; } = [];
}

/// <summary>The gun of this id is lent on this level.</summary>
public sealed record WeaponIdToLevelMapping(int Id, int Level);

/// <summary>A type of gun that is offered to try from a level on.</summary>
public sealed record TryGunSequenceElement(GunType GunType, int StartLevel);
