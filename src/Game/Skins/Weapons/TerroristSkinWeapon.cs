using Vantors.Game.Characters;
using Vantors.Game.Skins.Choice;

namespace Vantors.Game.Skins.Weapons;

/// <summary>Puts an enemy's gun in its hand and fires it at the player's head, a single shot or a burst.</summary>
public class TerroristSkinWeapon : BaseSkinWeapon
{
    private readonly List<SceneObject> _guns = [];

    /// <summary>The sockets in the hands, the right one first.</summary>
    public required IReadOnlyList<SceneObject> WeaponParents { get; init; }

    public Template? WeaponPrefab { get; set; }

    public IEnemy? Owner { get; private set; }

    protected bool IsDoubleHanded { get; set; }

    public override void Spawn(IEnemy? owner)
    {
        Owner = owner;
        if (WeaponPrefab is not null)
            _guns.AddRange(WeaponParents.Take(IsDoubleHanded ? 2 : 1).Select(hand => WeaponPrefab.Instantiate(hand)));
    }

    public override void Show(bool show) => _guns.ForEach(gun => gun.SetActive(show));

    // PENDING(shooting): hold the guns as WeaponData; Shoot, BurstShoot and SpawnBullet of the enemy's shot (6.116)
    public override void Shoot() { }
}

/// <summary>The weapon of a heroic record, in one hand or in both.</summary>
public class HeroicSkinWeapon : TerroristSkinWeapon
{
    public override Task Init()
    {
        var record = HeroicSkins.Find(GetSkinName());
        (WeaponPrefab, IsDoubleHanded) = (record.WeaponPrefab, record.IsDoubleHanded);
        return Task.CompletedTask;
    }

    protected virtual string GetSkinName() => HeroicSkins.ClassicName;
}

/// <summary>The weapon of the armored chaser's record.</summary>
public sealed class HeroicCoverSkinWeapon : HeroicSkinWeapon
{
    protected override string GetSkinName() => HeroicSkins.CoverName;
}
