using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Endings;

/// <summary>Rains the gun's spent casings through the win cut-scene's close shot.</summary>
public sealed class SpawnBulletShellOnWinAnimation : Behaviour
{
    private ParticleSystem? _bulletShellParticles;

    /// <summary>The rain ends when this camera takes the picture.</summary>
    public required VirtualCamera VirtualCamera { get; init; }

    /// <summary>The rain of a gun that fires one bullet at a time. Its meshes are taken from the gun's own casings.</summary>
    public required Emitter Rain { get; init; }

    public void Init(DirectShooter shooter)
    {
        if (shooter.MainWeapon is { BulletShellPoint: not null, Stats: { BulletShellPrefab: not PoolItemType.None } gun })
            StartRain(gun).Forget(this);
    }

    protected override void OnUpdate()
    {
        if (Data.SceneLinks.Rig?.CameraDirector.Active == VirtualCamera)
            _bulletShellParticles?.Stop();
    }

    private async Task StartRain(WeaponStats gun)
    {
        if (await PoolManager.GetItem(gun.BulletShellPrefab) is not { } casing)
            return;

        var meshes = casing.GetSceneObject().GetInChildren<ParticleSystem>(includeInactive: true)?.Emitters[0].Meshes;
        casing.ReturnToPool();
        if (Exists && meshes is [_, ..])
            _bulletShellParticles = Object.Add(new ParticleSystem(Rain with { Rate = Rain.Rate * gun.BurstCount, Meshes = meshes }));
    }
}
