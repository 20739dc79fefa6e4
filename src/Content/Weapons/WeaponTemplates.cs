using Vantors.Content.Weapons.Models;
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Content.Weapons;

/// <summary>Registers the player's guns, all projectiles and the shield bubble.</summary>
public static class WeaponTemplates
{
    private const string LoadPath = "Load";

    private static readonly Vector3 EjectionPort = new(0.05f, 0.14f, 0.1f);
    private static readonly AnimatorController Reloading = MakeReloading();

    public static void Register(AssetCatalog catalog)
    {
        foreach (var (name, model, stats) in Arsenal.Guns)
            catalog.AddTemplate($"Weapons/{name}.prefab", root => Build(root, model, stats));
        ProjectileTemplates.Register(catalog);
        catalog.AddTemplate(ShieldBooster.TemplateKey, ShieldBubble.Build);
        catalog.AddTemplate("Effects/ShieldDecor", ShieldBubble.BuildDecor);
    }

    private static void Build(SceneObject root, GunModel model, WeaponStats stats)
    {
        root.AddMesh(model.Mesh, Material.Figure);
        SceneObject[] muzzles = [root.AddChild("Muzzle", model.Muzzle)];
        if (model.Load is not var (mesh, place))
        {
            root.Add(new WeaponData { ShootPoints = muzzles, Stats = stats, BulletShellPoint = root.AddChild("Shells", EjectionPort) });
            return;
        }

        var load = root.AddChild(LoadPath, place);
        load.AddMesh(mesh, Material.Figure);
        if (stats.BulletPrefab == PoolItemType.BulletCat)
        {
            root.Add(new WeaponDataCat { ShootPoints = muzzles, Stats = stats, CatObject = load, CatTimeout = stats.ShootRate });
            return;
        }

        var animator = root.Add(new Animator { Controller = Reloading });
        root.Add(new WeaponDataCrossbow { ShootPoints = muzzles, Stats = stats, Animator = animator });
    }

    private static AnimatorController MakeReloading()
    {
        var (loaded, empty) = (new Pose().Scale(1, LoadPath), new Pose().Scale(0, LoadPath));
        var moves = new AnimatorController("Crossbow");
        moves.Base.State("Loaded", loaded);
        moves.Base.Triggered(WeaponDataCrossbow.ShootTrigger, new Clip(empty).Hold(0.12f).To(loaded, 0.15f, Ease.OutBack));
        return moves;
    }
}
