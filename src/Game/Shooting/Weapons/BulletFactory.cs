using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>Fetches a gun's projectile from the pool.</summary>
internal static class BulletFactory
{
    /// <summary>The projectile, standing just before the muzzle; none if the pool has none or the gun has gone meanwhile.</summary>
    public static async ValueTask<BulletController?> CreateBullet(WeaponData weapon, float shootPointOffset)
    {
        if (await PoolManager.GetItem(weapon.Stats.BulletPrefab) is not { } item)
            return null;

        if (!weapon.Exists)
        {
            item.ReturnToPool();
            return null;
        }

        item.GetSceneObject().Position = weapon.ShootPoint.Position + weapon.ShootPoint.Forward * shootPointOffset;
        item.PrepareSpawn();
        return item.GetSceneObject().Require<BulletController>();
    }
}
