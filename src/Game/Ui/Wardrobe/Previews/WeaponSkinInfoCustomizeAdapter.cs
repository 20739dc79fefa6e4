/*
 * Lets the wardrobe show, sell and equip a gun through the common adapter interface. Three sets of
 * position, rotation and scale serve different displays, and all go through Params, which chooses
 * the setup for a single gun or a pair. The setup puts UI materials on the gun, and masking for
 * lists follows as a separate step.
 */
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>A gun for the screens. One that comes in pairs is shown with its twin.</summary>
public sealed class WeaponSkinInfoCustomizeAdapter(WeaponCustomizationConfig.SkinInfo skinInfo) : ISkinInfoCustomizeAdapter
{
    /// <summary>Beside, above and ahead of the first gun, so that both are seen from every side.</summary>
    private static readonly Vector3 TwinOffset = new(-0.16f, 0.17f, 0.14f);

    /// <summary>
    /// Makes one gun only; the twin of a pair is added later by InitMirrored.
    /// </summary>
    public Task<SceneObject> InstantiateAsync(SceneObject parent) => skinInfo.InstantiatePrefabAsync(parent);

    public SkinInfo3dUiParams Get3dUiParams() => Params(skinInfo.Ui3dPosition, skinInfo.Ui3dRotation, skinInfo.Ui3dScale);

    public SkinInfo3dUiParams Get3dUiParamsSquare() =>
        Params(skinInfo.Ui3dPositionSquare, skinInfo.Ui3dRotationSquare, skinInfo.Ui3dScaleSquare);

    public SkinInfo3dUiParams Get3dUiParamsRotating() =>
        Params(skinInfo.Ui3dPositionRotating, skinInfo.Ui3dRotationRotating, skinInfo.Ui3dScaleRotating);

    /// <summary>Also gives back a gun that was only lent.</summary>
    public void Select()
    {
        // Both ids are set before UpdateWeapon, so the holder is refreshed with the loan ended and
        // the new gun chosen.
        GlobalSettings.BoosterWeaponId = GlobalSettings.NoBoosterWeapon;
        Var.WeaponSkinInfoId = skinInfo.Id;
        AudioManager.Play(Sounds.WeaponChange);
        Data.SceneLinks.WeaponHolder.UpdateWeapon();
    }

    public void SetOwned(SourceType sourceType, string screen) => RewardResolver.SetWeaponOwned(skinInfo.Id, sourceType, screen);

    /// <summary>
    /// Compares with the current gun as GlobalSettings resolves it, not with the id that Select
    /// stores.
    /// </summary>
    public bool IsSelected() => skinInfo.Id == GlobalSettings.GetCurrentWeaponSkinInfo().Id;

    public bool IsOpen() => GlobalSettings.IsWeaponSkinOpen(skinInfo.Id);

    public bool IsAvailableForAds() => false;

    /// <summary>Better guns are the shop's to sell: here the player catches up on those that were passed over.</summary>
    public bool IsAvailableForSoft() =>
        !IsOpen() && skinInfo.GunLevel < GlobalSettings.GetHighestLevelsByGunTypesLookup()[skinInfo.GunType];

    public SkinInfoType GetSkinInfoType() => SkinInfoType.Weapon;

    public string GetAdsZone() => "";

    /// <summary>
    /// Costs are found by the gun's name and not its id, so a renamed gun needs its cost entry
    /// renamed too.
    /// </summary>
    public int GetPrice() => WeaponCostConfigs.Instance.GetCost(skinInfo.Name);

    public int GetGearsPrice() => WeaponCostConfigs.Instance.GetGearsCost(skinInfo.Name);

    public string GetName() => skinInfo.Name;

    /// <summary>
    /// Nothing is awaited here; the finished task only fits the shape that SkinInfo3dUiParams
    /// expects.
    /// </summary>
    private static Task InitUiMaterial(SceneObject gun)
    {
        gun.Require<WeaponData>().EnableUiMaterial();
        return Task.CompletedTask;
    }

    private static Task DoUiMask(SceneObject gun)
    {
        // Searches the children as well, and so reaches the twin, which hangs under the first gun.
        gun.GetAllInChildren<WeaponData>().ForEach(each => each.EnableMasking());
        return Task.CompletedTask;
    }

    private SkinInfo3dUiParams Params(Vector3 position, Quaternion rotation, Vector3 scale) =>
        new(position, rotation, scale, skinInfo.DoubleHanded ? InitMirrored : InitUiMaterial, DoUiMask);

    private async Task InitMirrored(SceneObject gun)
    {
        // As a child of the first gun, the twin follows its pose, and TwinOffset is measured in
        // that gun's space: at a scale of 2, the -0.16 to the side becomes -0.32.
        var twin = await skinInfo.InstantiatePrefabAsync(gun);
        twin.LocalPosition = TwinOffset;
        // InitUiMaterial handles one gun, so each of the pair needs its own call.
        await InitUiMaterial(gun);
        await InitUiMaterial(twin);
    }
}
