/*
 * Supplies the spaceport's traps and the scenery rocket that takes off as the giant comes near.
 * The engine, the coil and the moon rocket are settings for TrapGun, whose Build method is handed
 * to the catalog as the builder and does the aiming, firing and hitting. LiftOff has no gun: a
 * feeler near the root starts a mover on a pad farther off. The meshes that a gun turns or
 * stretches are modelled along +z, since TrapGun aims the barrel and Tether scales the leash along
 * that axis.
 */
using Vantors.Content.Buildings.Town;
using Vantors.Content.Buildings.Town.Districts;
using Vantors.Content.Effects;
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Ruins;

/// <summary>What the spaceport turns on a giant: an engine on its test stand, a coil, and at last the moon rocket itself.</summary>
internal static class SpaceTraps
{
    /// <summary>
    /// Public because GiantTraps topples it like a chimney or a water tower.
    /// </summary>
    public static readonly Model Booster = new(3, Spaceport.RocketLength, 3, kit =>
    {
        using (kit.At(Vector3.Back * 1.6f))
            Spaceport.Rocket(kit, Red);
    });

    private static readonly Mesh TestStand = Mesh.Build(kit =>
    {
        kit.Block(default, new(3.4f, 1, 3.4f), Steel, 0.15f);
        kit.Around(4, _ => kit.HazardBand(new(0, 0.5f, 1.7f), 3, 0.6f));
        kit.Lattice(1.4f, 3.6f, Gold);
    });

    private static readonly Mesh Engine = Mesh.Build(kit =>
    {
        // Pitched by 90, what is built upward points along +z, the way the barrel aims. The frame
        // holds to the end of the lambda, so the nozzle's rim at 3 up ends at z = 3, and the load
        // at Muzzle 2.4 waits 0.6 inside it.
        using var lying = kit.At(pitch: 90);
        kit.Capsule(Vector3.Down * 1.8f, Vector3.Down * 0.2f, 1.2f, Red, 14);
        kit.Drum(Vector3.Down * 1.3f, 1.25f, 0.6f, White, 14);
        kit.Lathe(Chrome, 14, new(0.6f, 0.7f), new(1.2f, 1.6f), new(1.65f, 3), new(1.65f, 3), new(0, 2));
        kit.Torus(Vector3.Up * 3, 1.65f, 0.16f, Ember, 14, 4);
        kit.Around(4, _ => kit.Pipe([new(0, -0.6f, 1.1f), new(0, 0.3f, 1.55f), new(0, 1.5f, 1.1f)], 0.16f, Gold));
    });

    /// <summary>
    /// Roughly one metre long in z, because Tether sets the z scale to the distance in metres.
    /// BuildLiftOff uses the same mesh with its own scale.
    /// </summary>
    private static readonly Mesh Jet = MeshShapes.Shadowless(kit =>
    {
        HullSection[] tongue = [new(0.2f, 0, 0.4f, 0.4f), new(0.45f, 0, 1.2f, 0.9f), new(0.8f, 0, 1.3f, 1.7f), new(1.1f, 0, 0, 0)];
        kit.Hull(tongue, 10, 1, (ring, side) => ring == 0 || side % 3 == 0 ? Lit : Ember);
    });

    private static readonly Mesh Coil = Mesh.Build(kit =>
    {
        kit.Ball(Vector3.Back * 0.9f, 2.7f, Red, 14);
        kit.Mirrored(() =>
        {
            using var side = kit.At(new(1.35f, 0, -0.9f), yaw: 90);
            kit.Bolt(default, 1.6f, Lit);
        });
        using var lying = kit.At(pitch: 90);
        kit.Drum(default, 0.45f, 3.2f, White, 10, 0.2f);
        // The rings sit at 0.8, 1.55 and 2.3 along the barrel, with radii of 1.35, 1.05 and 0.75,
        // so they narrow toward the tip at 3.2. The load waits just beyond that, at 3.4.
        kit.Stack(3, 0.75f, ring => kit.Torus(Vector3.Up * 0.8f, 1.35f - ring * 0.3f, 0.2f, ring % 2 == 0 ? Screen : Gold, 14));
    });

    private static readonly Mesh Lightning = MeshShapes.Shadowless(kit =>
    {
        for (var fork = 0; fork < 3; fork++)
        {
            // Here i runs from 2 to 8, which puts the kinks from 0.25 to 1 along the bolt. The
            // sideways offset changes sign with i and grows with it: -0.3 at 2, +0.45 at 3, -1.2
            // at 8.
            HullSection[] kinks = [.. Enumerable.Range(2, 7).Select(i => new HullSection(i / 8f, (i % 2 - 0.5f) * i * 0.3f, 0.16f, 0.22f))];
            using (kit.At(roll: fork * 110))
                kit.Hull(kinks, 4, 1, (_, _) => fork == 0 ? Lit : Screen);
        }
    });

    private static readonly Mesh MoonRocket = Mesh.Build(kit =>
    {
        using (kit.At(Vector3.Back * 7.2f, pitch: 90, scale: 0.95f))
            Spaceport.Rocket(kit, Red);
    });

    private static readonly Mesh Cradle = Mesh.Build(kit => kit.Box(new(0, -1.3f, -0.6f), new(1.4f, 0.6f, 6), Gold, 0.12f));

    public static void Register(AssetCatalog catalog)
    {
        // A leash makes the load come back after the hit, and a Whirl above 0 keeps that leash
        // hidden except while the gun fires. At 900 degrees a second the flame turns two and a
        // half times a second.
        catalog.AddProp("EngineTrap", new TrapGun("engine", TestStand, Height: 4.2f, Engine, Muzzle: 2.4f, Glowing(1.6f, Ember))
        {
            Damage = GiantTrap.SpaceportDamage,
            Flash = PoolItemType.BarrelSmallExplosion,
            Burst = PoolItemType.BarrelExplosion,
            Leash = Jet,
            Whirl = 900,
        }.Build);
        // The flight takes about half of TrapGun's default 0.25 seconds, and the bolt whirls
        // nearly twelve times a second.
        catalog.AddProp("CoilTrap", new TrapGun("coil", TestStand, Height: 4.6f, Coil, Muzzle: 3.4f, Glowing(1.2f, Screen))
        {
            Damage = GiantTrap.SpaceportDamage,
            FlightSeconds = 0.12f,
            Report = Sounds.ShotLaser,
            Flash = PoolItemType.TransformatorDestroyFx,
            Burst = PoolItemType.TransformatorDestroyFx,
            Sparkle = [EffectLayers.Sparks(60, 0.16f, 24, 0.7f, EffectLayers.Electric), EffectLayers.Ring(EffectLayers.Electric, 5, 0.5f)],
            Leash = Lightning,
            Whirl = 4300,
        }.Build);
        // Without a leash the rocket doesn't return: the load is hidden when it hits, and Shards
        // makes it burst into red pieces. The ring stays at the impact, while the firework layers
        // are moved away and delayed.
        catalog.AddProp("MoonRocketTrap", new TrapGun("moon_rocket", TestStand, Height: 4.9f, Cradle, Muzzle: 2.6f, MoonRocket)
        {
            Damage = 1000,
            FlightSeconds = 0.4f,
            Flash = PoolItemType.C4Explosion,
            Burst = PoolItemType.BarrelExplosionBigFxCoverMode,
            Sparkle = [EffectLayers.Ring(EffectLayers.FlameYellow, 12, 0.7f), .. Fireworks.Show(rockets: 36).Select(BehindTheGiant)],
            Shards = Red,
        }.Build);
        catalog.AddProp("LiftOff", BuildLiftOff);
    }

    /// <summary>The game ends in fireworks, where the victory's camera looks.</summary>
    private static Emitter BehindTheGiant(Emitter layer) =>
        layer with { Offset = Quaternion.Yaw(-65) * (layer.Offset * 1.3f + new Vector3(0, 9, 26)), Delay = layer.Delay + 1 };

    private static Mesh Glowing(float diameter, Paint paint) => MeshShapes.Shadowless(kit => kit.Ball(default, diameter, paint));

    /// <summary>A rocket 15 m to the far side, which gets away just before the giant is there.</summary>
    private static void BuildLiftOff(SceneObject root)
    {
        var pad = root.AddChild("Pad", Vector3.Forward * 15);
        var rocket = pad.AddLook("Rocket", Mesh.Shared(nameof(BuildLiftOff), kit => Spaceport.Rocket(kit, Blue)));
        // A child of the rocket, so it climbs with it and vanishes with it.
        var exhaust = rocket.AddChild("Exhaust").Hidden();
        // The pitch of 90 turns the flame's +z downward, and the z scale of 6 then draws it out
        // below the rocket.
        exhaust.AddChild("Flame", Vector3.Up * 1.6f, Vector3.Right * 90).AddMesh(Jet).Object.LocalScale = new(0.7f, 0.7f, 6);
        Emitter[] layers =
        [
            EffectLayers.Flames(40, 1.3f, 1.6f, 0.5f, heat: 1.2f, endHeat: 0.5f).Aimed(Vector3.Down, 12),
            EffectLayers.Puffs(12, 1.6f, 2.5f, 2, EffectLayers.Plaster).Aimed(Vector3.Down, 85),
        ];
        // Endless layers can't run out before the 7 second climb is over; hiding the rocket ends
        // them.
        exhaust.Add(new ParticleSystem([.. layers.Select(layer => layer.Lasting(float.PositiveInfinity))]));

        // A slow start: after 2.1 seconds the rocket has risen 6% of 70 m, about 4 m, and after
        // 3.85 seconds 14 m.
        var rise = AnimationCurve.Smooth((0, 0), (0.3f, 0.06f), (0.55f, 0.2f), (1, 1));
        var (climb, start) = rocket.AddMove(pad.AddChild("Orbit", Vector3.Up * 70), seconds: 7, rise);
        // The two halves are used at different times: Enable lights the exhaust at the start, and
        // Disable hides the rocket at the top of its climb.
        var flight = pad.Add(new SceneObjectGroup { ToEnable = [exhaust], ToDisable = [rocket] });
        climb.Finished += flight.Disable;
        // The feeler is by the root while the pad is 15 m away, so it's the giant's arrival here
        // that launches the rocket there. AddFeeler switches itself off at the first touch, so the
        // launch happens once.
        root.AddFeeler(new(-3, 3, 0), 2, start + flight.Enable + pad.AddCrash(PoolItemType.DustTrap, Sounds.ShotRPG, Vector3.Up));
    }
}
