/*
 * Plays a shot sound chosen from the gun's skin, then a haptic pulse if the remote settings allow
 * it.
 */
using Vantors.Engine.Input;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>What the player hears and feels of a volley.</summary>
internal static class ShotFeedback
{
    public static void Play(WeaponCustomizationConfig.SkinInfo gun, bool isShotgun)
    {
        // The skin's own sound wins, and the gun type decides only when that name is empty. The
        // pulse below follows the caller's isShotgun, not GunType.
        AudioManager.Play(gun.ShotSound.Length > 0 ? gun.ShotSound : SoundOf(gun.GunType));
        if (RemoteConfigWrapper.ShotsHapticEnabled)
            Haptics.Pulse(isShotgun ? 0.7f : 0.6f, isShotgun ? 0 : 0.2f);
    }

    /// <summary>
    /// Types without an arm get the pistol sound.
    /// </summary>
    private static string SoundOf(GunType type) => type switch
    {
        GunType.Automate or GunType.Smg => Sounds.ShotAuto,
        GunType.Shotgun => Sounds.ShotShotgun,
        GunType.Laser => Sounds.ShotLaser,
        GunType.Rocket or GunType.Special => Sounds.ShotRPG,
        GunType.Grenade => Sounds.ShotGrenade,
        GunType.Crossbow => Sounds.ShotCrossbow,
        _ => Sounds.ShotPistol,
    };
}
