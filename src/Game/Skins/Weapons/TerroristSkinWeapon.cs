using Vantors.Game.Characters;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Weapons;

/// <summary>Puts an enemy's gun in its hand and fires it at the player's head, a single shot or a burst.</summary>
public class TerroristSkinWeapon : BaseSkinWeapon
{
    private readonly List<WeaponData> _guns = [];

    /// <summary>The sockets in the hands, the right one first.</summary>
    public required IReadOnlyList<SceneObject> WeaponParents { get; init; }

    public Template? WeaponPrefab { get; set; }

    public IEnemy? Owner { get; private set; }

    protected bool IsDoubleHanded { get; set; }

    public override void Spawn(IEnemy? owner)
    {
        Owner = owner;
        if (WeaponPrefab is not null)
            _guns.AddRange(WeaponParents.Take(IsDoubleHanded ? 2 : 1).Select(hand => WeaponPrefab.Instantiate(hand).Require<WeaponData>()));
    }

    public override void Show(bool show) => _guns.ForEach(gun => gun.Object.SetActive(show));

    public override void Shoot()
    {
        foreach (var gun in _guns)
        {
            gun.ShootEffects();
            SpawnBullet(gun).Forget(this);
        }

        if (_guns is [{ Stats: { BurstCount: > 1 } stats }, ..])
            BurstShoot(stats).Forget(this);
    }

    /// <summary>A burst that has begun is fired to its end, even by a dead hand.</summary>
    private async Task BurstShoot(WeaponStats stats)
    {
        for (var shot = 1; shot < stats.BurstCount; shot++)
        {
            await Wait.Seconds(stats.BurstRate, Alive);
            foreach (var gun in _guns)
                SpawnBullet(gun).Forget(this);
        }
    }

    private async Task SpawnBullet(WeaponData gun)
    {
        if (await PoolManager.SpawnObject(gun.Stats.BulletPrefab, gun.ShootPoint.Position, gun.ShootPoint.Rotation) is not { } bullet)
            return;

        var (speed, head) = (Data.Configs.ShootModeConfig.BallSpeed, Data.SceneLinks.Player.Head);
        await bullet.Require<EnemyBulletController>().Init(speed, head, Owner, gun.Dispersion, gun.Stats.BulletImpulse);
        AudioManager.Play(Sounds.EnemyShot);
        gun.Shoot();
    }
}

/// <summary>The weapon of a heroic record, in one hand or in both.</summary>
public class HeroicSkinWeapon : TerroristSkinWeapon
{
    public override Task Init()
    {
        var record = HeroicSkins.Find(GetSkinName());
        WeaponPrefab = record.WeaponPrefab;
        IsDoubleHanded = record.IsDoubleHanded;
        return Task.CompletedTask;
    }

    protected virtual string GetSkinName() => HeroicSkins.ClassicName;
}

/// <summary>The weapon of the armored chaser's record.</summary>
public sealed class HeroicCoverSkinWeapon : HeroicSkinWeapon
{
    protected override string GetSkinName() => HeroicSkins.CoverName;
}
