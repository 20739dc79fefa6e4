/*
 * Turns a gun skin's handling type into the animator trigger for the matching pose, with a
 * separate choice for the menu.
 */
using Vantors.Game.Config.Customization;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Animators;

/// <summary>Poses the gunner with the gun: showing it off, aiming it, or holding it in the menu.</summary>
public sealed class PlayerSkinAnimator : BaseSkinAnimator
{
    private const string Stay = "Stay";

    public void UpdateGunPose(WeaponCustomizationConfig.SkinInfo skinInfo, bool isShow)
    {
        // The two-handed arm comes first and so overrides the handle type: a double-handed rifle
        // aims with "Aim3", not "Aim2".
        var (show, aim) = skinInfo.GunHandleType switch
        {
            _ when skinInfo.DoubleHanded => ("Show3", "Aim3"),
            GunHandleType.Rifle => ("Show2", "Aim2"),
            GunHandleType.Rocket => ("Show2", "Aim4"),
            GunHandleType.Minigun => ("Stay_minigun", "Aim_minigun"),
            _ => ("Show1", "Aim1"),
        };
        // Clears a "Stay" that InitGunPose set and that is still pending, so it cannot pull the
        // gunner out of the new pose.
        Animator.ResetTrigger(Stay);
        Animator.SetTrigger(isShow ? show : aim);
    }

    public void InitGunPose() => Animator.SetTrigger(GlobalSettings.GetCurrentWeaponSkinInfo().GunHandleInMenu switch
    {
        GunHandleInMenu.Minigun => "Stay_minigun",
        GunHandleInMenu.Rifle => "Show2",
        _ => Stay,
    });
}
