/*
 * Builds the street traps that a shot sets off against a giant, and registers them with the
 * catalog by name. A builder first makes a GiantTrap on the root, then lays out its scene objects,
 * and last chains what should happen onto trap.Shot or onto the end of a swing. Rubble, crashes
 * and bursts are made while the prop is built and stay hidden or idle, so the chained actions only
 * have to switch them on. Places are in the root's space, with the road around z = 0 and the
 * trap's bulk at about Kerb.
 */
using Vantors.Content.Buildings.Town;
using Vantors.Content.Props.Models;
using Vantors.Content.Props.SetPieces;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Ruins;

/// <summary>What the town has ready for a giant: a tanker, a wrecking ball, and tall things to drop on it.</summary>
internal static class GiantTraps
{
    /// <summary>
    /// Register stores the template under this key and BuildToppler requires it by the same key, so
    /// both must keep using the constant.
    /// </summary>
    private const string BlastKey = "Gadgets/TrapBlast";
    private const float Kerb = 6.2f;
    private const float JibHeight = 12;
    /// <summary>
    /// From the hook to the middle of the ball. The cable stops 1.3 short of it, at 6.3, which is
    /// 0.2 inside the top of a ball 3 m across, so no gap shows.
    /// </summary>
    private const float Chain = 7.6f;

    /// <summary>
    /// The mast stands at z = 7.8, and the jib is 11 long about a middle 3.2 nearer the road, so it
    /// runs from z = 10.1 to z = -0.9. It has to pass z = 0, because BuildWreckingBall hangs the
    /// hook there.
    /// </summary>
    private static readonly Mesh Crane = Mesh.Build(kit =>
    {
        using var mast = kit.At(Vector3.Forward * (Kerb + 1.6f));
        kit.Block(default, new(2.6f, 0.9f, 2.6f), Steel, 0.12f);
        kit.Lattice(1.3f, JibHeight, Gold);
        kit.Block(new(0, JibHeight - 2.6f, -0.9f), new(1.7f, 1.6f, 1.4f), Red, 0.2f);
        kit.Box(new(0, JibHeight + 0.4f, -3.2f), new(0.8f, 0.8f, 11), Gold, 0.1f);
        kit.Box(new(0, JibHeight - 0.2f, 1.7f), new(1.5f, 1.6f, 1.4f), Steel, 0.12f);
    });

    private static readonly Mesh Cable = Mesh.Build(kit =>
    {
        kit.Rod(Vector3.Zero, Vector3.Down * (Chain - 1.3f), 0.11f, Steel, 6);
        kit.Drum(Vector3.Down * (Chain - 1.3f), 0.45f, 0.6f, Steel);
    });

    private static readonly Mesh Ball = Mesh.Build(kit =>
    {
        kit.Ball(Vector3.Zero, 3, Red, 16);
        kit.Torus(Vector3.Zero, 1.45f, 0.16f, Cream, 16);
    });

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(BlastKey, root => root.Add(ExplosiveProps.Great.ToExplosive()));
        catalog.AddProp("TankerTrap", BuildTanker);
        catalog.AddProp("WreckingBallTrap", BuildWreckingBall);
        // The three topplers differ only in look, effect, rubble colour and damage; their layout
        // and timing are shared in BuildToppler.
        catalog.AddProp("ChimneyTrap", root =>
            BuildToppler(root, "chimney", Topplers.Chimney, PoolItemType.DebrisPices, Red, GiantTrap.StreetDamage));
        catalog.AddProp("WaterTowerTrap", root =>
            BuildToppler(root, "water_tower", Topplers.WaterTower, PoolItemType.WatterTowerExplosionEffect, Wood, GiantTrap.StreetDamage));
        catalog.AddProp("BoosterTrap", root =>
            BuildToppler(root, "booster", SpaceTraps.Booster, PoolItemType.C4Explosion, Red, GiantTrap.SpaceportDamage));
    }

    /// <summary>The tanker goes up, and its fuel bursts across the road.</summary>
    private static void BuildTanker(SceneObject root)
    {
        var (model, place) = (ExplosiveModels.Tanker, new Vector3(0, 0, Kerb - 1));
        var trap = new GiantTrap(root, "tanker", place + new Vector3(1, 3.9f, -0.4f), GiantTrap.StreetDamage, leeway: 1);
        var tanker = root.AddChild("Tanker", place).OnLayer(Layers.Soft);
        // Takes the look and the collider away together and leaves the object itself active.
        var whole = tanker.Add(new ComponentGroup { ToDisable = [tanker.AddMesh(model.Mesh), tanker.AddBox(model.Size)] });
        // The first burst is in the tanker at z = 5.2, the next at z = 1.5 and the last at z = -1,
        // so together they make a line from the kerb over the road.
        Vector3[] bursts = [place + Vector3.Up * 1.5f, new(-1, 2.5f, 1.5f), new(-3, 1.2f, -1)];
        var fuel = root.Add(new ExplosionExplode
        {
            Explosives = [.. bursts.Select(burst => root.AddChild("Fuel", burst).Hidden().Add(ExplosiveProps.Great.ToExplosive()))],
        });

        var scrap = root.AddRubble(place + Vector3.Up, Red, count: 5);
        // The cast gives the first operand a delegate type, without which method groups can't be
        // added. The actions run from left to right, so the tanker is gone before its fuel
        // explodes.
        trap.Shot += (Action)whole.Disable + fuel.Explode + trap.AddBlow(root, new(-1, 3, 1), 5.5f, scrap);
    }

    /// <summary>The ball waits high over the pavement, and bursts on the giant's chest.</summary>
    private static void BuildWreckingBall(SceneObject root)
    {
        var trap = new GiantTrap(root, "wrecking_ball", new(0.6f, 2.4f, Kerb - 0.9f), GiantTrap.StreetDamage);
        root.AddMesh(Crane);
        root.AddChild("Base", Vector3.Forward * (Kerb + 1.6f)).OnLayer(Layers.Soft).AddBox(new(2.6f, 0.9f, 2.6f));
        // The yaw of 40 is on the hook, so the pendulum can turn about its own x axis alone and
        // still swing in a plane slanted to the road.
        var pendulum = root.AddChild("Hook", Vector3.Up * JibHeight, Vector3.Up * 40).AddLook("Pendulum", Cable);
        // Raised by 52 degrees, the ball's middle is at 12 - 7.6 * cos 52, about 7.3 m; hanging
        // straight it comes down to 4.4 m.
        pendulum.LocalEulerAngles = Vector3.Left * 52;
        // Read as shares of the way from -52 degrees to 0, values above 1 lie past the bottom:
        // 1.75 is +39 degrees, 0.5 is -26, 1.3 is about +16 and 0.85 about -8. The swing so dies
        // down over its 4 seconds and ends at rest on 1.
        var swings = AnimationCurve.EaseInOut((0, 0), (0.2f, 1.75f), (0.4f, 0.5f), (0.6f, 1.3f), (0.8f, 0.85f), (1, 1));
        var swing = trap.AddSwing(pendulum, toAngles: Vector3.Zero, seconds: 4, swings);

        var ball = pendulum.AddChild("Ball", Vector3.Down * Chain);
        // Only the ball's mesh is switched off, because the object must go on swinging with the
        // sphere and damager added below. The rubble hangs on the root, at a fixed place that
        // doesn't swing along.
        var burst = ball.Add(new ComponentGroup { ToDisable = [ball.AddMesh(Ball)] }).Disable
            + ball.AddCrash(PoolItemType.DustTrap, Sounds.DestructBuildingMiddle, Vector3.Zero)
            + root.AddRubble(new(1, 4.5f, 2), Red, count: 6);
        trap.Shot += trap.AddBlow(ball, Vector3.Zero, 2, burst);

        // At the bottom of its swing it takes the chasers along.
        var skim = ball.Add(new DetectSphere { Radius = 3.2f, LayerMask = LayerMaskCustom.Enemy, Enabled = false });
        var damager = ball.Add(new CharacterDamager { KillingObjectType = KillingObjectType.Trap, Damage = 60, Impulse = 220 });
        skim.Triggered += damager.SetDamage;
        trap.Shot += () => skim.Enabled = true;
        swing.Finished += () => skim.Enabled = false;
    }

    private static void BuildToppler(SceneObject root, string name, Model model, PoolItemType effect, Paint rubble, int damage)
    {
        var trap = new GiantTrap(root, name, new(1.4f, 2.2f, Kerb - 1.4f), damage, lag: 1);
        root.AddChild("Base", new(1, 0, Kerb + 1.4f)).OnLayer(Layers.Soft).AddBox(new(3, 0.6f, 3));
        // With a yaw of 200 the tower's own forward points back over the road and a little to -x.
        // Tipping it about its x axis therefore brings the top down toward the place in top, seen
        // from the mount at (1, 0, 6.2).
        var tower = root.AddChild("Mount", new(1, 0, Kerb), Vector3.Up * 200).AddLook("Tower", model.Mesh);
        // Half the time covers a quarter of the angle, 13 of 52 degrees, so the fall gathers
        // speed.
        var fall = trap.AddSwing(tower, Vector3.Right * 52, seconds: 0.55f, AnimationCurve.Smooth((0, 0), (0.5f, 0.25f), (1, 1)));

        var top = new Vector3(-1, 4.5f, 1);
        var impact = root.AddChild("Impact", top).Hidden();
        var shattered = root.Add(new SceneObjectGroup { ToEnable = [impact], ToDisable = [tower] });
        // Both calls are needed: Enable shows the impact and Disable hides the tower. Showing the
        // impact is also what raises SwitchedOn below, so the blow lands when the fall ends and
        // not at the shot.
        fall.Finished += (Action)shattered.Enable + shattered.Disable;
        var blast = root.AddChild("Blast", new(0.5f, 1, Kerb - 1))
            .Add(new ExplosionSpawner { Explosive = Asset.Require<Template>(BlastKey) });
        // The effect plays at the top and halfway down to the mount, at (0, 2.25, 3.6), to cover
        // the length of the fallen tower. These places are in the root's space, which is why the
        // mount's local position can be averaged with top.
        impact.Add<EnabledAction>().SwitchedOn += trap.AddBlow(root, top, 5, root.AddRubble(top, rubble, count: 7))
            + root.AddCrash(effect, Sounds.DestructBuildingLong, top, (top + tower.Parent!.LocalPosition) / 2)
            + root.AddCrash(PoolItemType.DustTrap, Sounds.DestructBuildingShort, top)
            + blast.Spawn;
    }
}
