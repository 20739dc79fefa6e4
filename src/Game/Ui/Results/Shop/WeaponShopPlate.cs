/*
 * Hands guns to slots in order, records what is bought and reports each purchase to the shop.
 * DeInit undoes Init for every slot, including those that received no gun.
 */
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.Ui.Results.Shop;

/// <summary>A row of the shop's slots, which remembers what was bought from them.</summary>
public sealed class WeaponShopPlate : Behaviour
{
    /// <summary>
    /// Not cleared by Init, so purchases add up across refills.
    /// </summary>
    private readonly List<Weapon> _weaponsObtained = [];

    public event Action? WeaponObtained;

    public IReadOnlyList<WeaponShopSlot> Slots { get; init; } = [];
    public IReadOnlyList<Weapon> WeaponsObtained => _weaponsObtained;

    public void Init(IEnumerable<Weapon> skins)
    {
        // Zip stops at the shorter side: three guns on two slots fill two.
        foreach (var (slot, skin) in Slots.Zip(skins))
        {
            slot.OnSkinBought += OnSkinBought;
            slot.Init(skin).Forget(slot);
        }
    }

    public void DeInit()
    {
        foreach (var slot in Slots)
        {
            slot.OnSkinBought -= OnSkinBought;
            slot.DeInit();
        }
    }

    private void OnSkinBought(Weapon skin)
    {
        // Recorded first, so a listener already finds the gun in WeaponsObtained.
        _weaponsObtained.Add(skin);
        WeaponObtained?.Invoke();
    }
}
