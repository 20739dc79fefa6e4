using Vantors.Engine.Drawing;
using Vantors.Game.Config;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>Sits on the root of a gun, the player's or an enemy's: how it shoots, and what is seen when it does.</summary>
public class WeaponData : Behaviour
{
    private int _shootPointIndex;

    /// <summary>The muzzles, which are used in turn. Each points along its +z.</summary>
    public required IReadOnlyList<SceneObject> ShootPoints { get; init; }

    public required WeaponStats Stats { get; init; }

    /// <summary>Where cartridge cases fly out; none for a gun without them.</summary>
    public SceneObject? BulletShellPoint { get; init; }

    public SceneObject ShootPoint => ShootPoints[_shootPointIndex];

    public float BulletSpeed => Mode.IsChase ? CoverModeBulletSpeed : Stats.BulletSpeed;

    public float BurstRate => Mode.IsChase ? CoverModeBurstRate : Stats.BurstRate;

    public float Dispersion => Mode.IsChase ? CoverModeDispersion : Stats.Dispersion;

    /// <summary>The shortest time between two bursts.</summary>
    public float ShootRate => Mode.IsChase ? CoverModeShootRate : Mode == GameMode.BossMode ? BossModeAimShootRate : VanillaAimShootRate;

    private static GameMode Mode => Data.LevelState.Mode;

    private float CoverModeBulletSpeed =>
        Stats.BulletSpeed * (Stats.BulletSpeedModifier ?? RemoteConfigWrapper.CoverModeBulletSpeedModifier);

    private float CoverModeBurstRate => Stats.BurstRate * (Stats.BurstRateModifier ?? RemoteConfigWrapper.CoverModeBurstRateModifier);

    private float CoverModeDispersion => Stats.Dispersion * (Stats.DispersionModifier ?? RemoteConfigWrapper.CoverModeDispersionModifier);

    private float CoverModeShootRate => Stats.ShootRate * (Stats.ShootRateModifier ?? RemoteConfigWrapper.CoverModeShootRateModifier);

    private float VanillaAimShootRate => Stats.ShootRate * WithAimCursor(RemoteConfigWrapper.AimAutoShootRateModifierVanilla);

    private float BossModeAimShootRate => Stats.ShootRate * WithAimCursor(RemoteConfigWrapper.AimAutoShootRateModifierBossMode);

    private float ShakeFactor =>
        Mode == GameMode.Cover ? Stats.ShakeStrengthModifier ?? RemoteConfigWrapper.CoverModeShakeStrengthModifier : 1;

    /// <summary>Adds the scatter to a direction; the result is a little longer or shorter.</summary>
    public Vector3 Scatter(Vector3 direction)
    {
        var draws = Stats.IsNormalDistribution ? Math.Max(1, Stats.NormalDistributionN) : 1;
        for (var i = 0; i < draws; i++)
            direction += Rand.InsideUnitSphere * (Dispersion / draws);
        return direction;
    }

    /// <summary>Moves on to the next muzzle.</summary>
    public void Shoot() => _shootPointIndex = (_shootPointIndex + 1) % ShootPoints.Count;

    public virtual void ShootEffects()
    {
        SpawnMuzzleEffect().Forget(this);
        if (BulletShellPoint is not null)
            PoolManager.SpawnObject(Stats.BulletShellPrefab, BulletShellPoint).Forget(this);
        if (Stats.ShakeStrength > 0)
            Data.SceneLinks.MainCameraHolder.GetOrAdd<CameraKick>().Kick(Stats, ShakeFactor);
    }

    /// <summary>For a scrolling list. The list clips what it shows by itself, so no other material is needed.</summary>
    public void EnableMasking() => EnableUiMaterial();

    public void EnableUiMaterial() => Object.GetAllInChildren<MeshRenderer>().ForEach(part => part.Material = Material.Figure);

    /// <summary>The aim cursor, which fires by itself, is slower than a finger.</summary>
    private static float WithAimCursor(float factor) => RemoteConfigWrapper.AimAutoshoot ? factor : 1;

    private async Task SpawnMuzzleEffect() => (await PoolManager.SpawnObject(Stats.ShootEffect, ShootPoint))?.LocalScale = Vector3.One;
}
