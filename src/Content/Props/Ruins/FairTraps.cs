/*
 * Registers four fairground traps for the giant. Glove, cannon and fireworks are TrapGun settings
 * that differ in meshes, height and effects. The mallet launches nothing, so BuildMallet assembles
 * it from GiantTrap's parts: the shot starts the swing, and the end of the swing arms the blow and
 * starts the rebound. The guns and what they launch are modelled pointing along +z, and all four
 * traps stand on the same podium.
 */
using Vantors.Content.Buildings;
using Vantors.Content.Buildings.Town;
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Ruins;

/// <summary>The sideshows that are big enough for a giant: a glove on a spring, a cannon, fireworks and the strong man's mallet.</summary>
internal static class FairTraps
{
    /// <summary>
    /// The mesh and the point of impact in BuildMallet both use this length, so they stay together
    /// when it changes.
    /// </summary>
    private const float Handle = 7.6f;

    private static readonly Mesh Podium = Mesh.Build(kit =>
    {
        kit.Gores(default, Red, 16, new(2, 0), new(1.7f, 1.5f), new(0, 1.5f));
        kit.Torus(Vector3.Up * 1.5f, 1.7f, 0.16f, Gold, 16, 4);
        kit.Drum(Vector3.Up * 1.5f, 0.6f, 1.6f, Gold);
    });

    private static readonly Mesh JackBox = Mesh.Build(kit =>
    {
        kit.Box(Vector3.Back * 0.6f, new(2.6f), Blue, 0.2f);
        kit.Box(Vector3.Forward * 0.6f, new(2.9f, 2.9f, 0.35f), Gold, 0.1f);
        // The quarter turn puts the lettering on the flanks instead of on front and back. At 1.32
        // it stands 2 cm off the side of the box.
        using var middle = kit.At(Vector3.Back * 0.65f, yaw: 90);
        kit.Around(2, _ => kit.Letter("BAM", Vector3.Forward * 1.32f, 0.85f, Cream));
    });

    private static readonly Mesh Glove = Mesh.Build(kit =>
    {
        kit.Disc(Vector3.Back * 0.4f, 0.95f, 0.8f, White);
        kit.Ball(new(0, 0.15f, 1.5f), new Vector3(2.4f, 2.5f, 2.9f), Red, 14, 0.8f);
        kit.Capsule(new(-0.9f, 0.1f, 0.9f), new(-1.25f, -0.45f, 1.8f), 0.55f, Red);
    });

    /// <summary>
    /// Sixty steps of 36 degrees make six turns. The coil is exactly 1 long in z, so a z scale
    /// equals its length in metres.
    /// </summary>
    private static readonly Mesh Spring = Mesh.Build(kit => kit.Pipe(
        [.. Enumerable.Range(0, 61).Select(i => new Vector3(Mathx.Cos(i * 36) * 0.7f, Mathx.Sin(i * 36) * 0.7f, i / 60f))], 0.06f, Gold));

    private static readonly Mesh Cannon = Mesh.Build(kit =>
    {
        kit.Ball(Vector3.Back * 1.2f, 2.7f, Red, 14);
        // The barrel starts at the centre of the ball with the ball's own radius, half of 2.7, so
        // the breech is round without a step. It narrows to 1.05 at the mouth.
        kit.Rod(Vector3.Back * 1.2f, Vector3.Forward * 3, 1.35f, Red, 14, 1.05f);
        kit.Disc(Vector3.Forward * 2.6f, 1.3f, 0.55f, Gold, 14);
        kit.Disc(Vector3.Forward * 1.2f, 1.22f, 0.45f, White, 14);
        kit.Rod(new(0, 1.1f, -1.6f), new(0, 1.9f, -2.1f), 0.09f, Cream);
        kit.Ball(new(0, 2, -2.15f), 0.5f, Ember, 6);
        kit.Mirrored(() =>
        {
            using var wheel = kit.At(new(1.3f, -0.5f, -0.4f), yaw: 90);
            kit.Disc(default, 1.3f, 0.3f, Blue, 14);
            kit.Disc(default, 0.5f, 0.45f, Gold);
        });
    });

    private static readonly Mesh Rack = Mesh.Build(kit =>
    {
        kit.Box(Vector3.Back * 0.7f, new(3.2f, 2.6f, 1.6f), Paint.Planks(Wood), 0.1f);
        using var middle = kit.At(Vector3.Back * 0.7f, yaw: 90);
        kit.Around(2, _ => kit.FlameSign(Vector3.Forward * 1.62f, 1));
    });

    private static readonly Mesh Fireworks = Mesh.Build(kit => kit.Row(3, 1.15f, column =>
    {
        for (var tier = 0; tier < 2; tier++)
        {
            // Rockets are built upward and then pitched forward: the lower tier lies level at 90
            // degrees, the upper at 78 points slightly up. The middle column sits 0.6 ahead of its
            // neighbours.
            using var rocket = kit.At(new(0, tier * 1.4f - 0.6f, column % 2 * 0.6f), pitch: 90 - tier * 12);
            kit.Drum(Vector3.Down * 1.4f, 0.08f, 1.6f, LightWood, 5);
            // Four bands of 0.5 reach 2, where the nose begins.
            kit.Stack(4, 0.5f, band => kit.Drum(default, 0.46f, 0.5f, band % 2 == 0 ? Red : White));
            kit.Drum(Vector3.Up * 2, 0.66f, 1.2f, Assorted(column * 2 + tier), 10, 0.02f);
        }
    }));

    private static readonly Mesh Mallet = Mesh.Build(kit =>
    {
        // The origin is the pivot about which BuildMallet swings it, so the handle has to start
        // here.
        kit.Ball(default, 1.5f, Blue);
        kit.Stack(6, Handle / 6, band => kit.Drum(default, 0.32f, Handle / 6, band % 2 == 0 ? White : Gold));
        using var head = kit.At(Vector3.Up * Handle);
        kit.Rod(Vector3.Back * 1.9f, Vector3.Forward * 1.9f, 1.4f, Red, 14);
        kit.Around(2, _ => kit.Rod(Vector3.Forward * 1.3f, Vector3.Forward * 2.1f, 1.55f, Cream, 14));
    });

    public static void Register(AssetCatalog catalog)
    {
        // Build itself is handed over as the template's builder, so whatever is built from it
        // reads this one set of values.
        catalog.AddProp("GloveTrap", new TrapGun("glove", Podium, Height: 4, JackBox, Muzzle: 1.6f, Glove)
        {
            Damage = GiantTrap.FairDamage,
            Report = Sounds.ShotCrossbow,
            Burst = PoolItemType.DustLow,
            Sparkle = [Flash(FlameYellow, 3, 0.2f), Twinkles(18, 0.8f, 3.5f, FlameYellow)],
            Leash = Spring,
        }.Build);
        catalog.AddProp("CannonTrap", new TrapGun("cannon", Podium, Height: 3.6f, Cannon, Muzzle: 2.8f, Mesh.Build(CannonBall))
        {
            Damage = GiantTrap.FairDamage,
            Flash = PoolItemType.BarrelExplosion,
            Burst = PoolItemType.DustTrap,
            Shards = Soot,
        }.Build);
        catalog.AddProp("FireworksTrap", new TrapGun("fireworks", Podium, Height: 3.8f, Rack, Muzzle: 0.3f, Fireworks)
        {
            Damage = GiantTrap.FairDamage,
            FlightSeconds = 0.35f,
            Flash = PoolItemType.BarrelSmallExplosion,
            Burst = PoolItemType.NonLetalExplosionBig,
            Sparkle = [Sparks(160, 0.22f, 34, 1.5f, PartyColors), Twinkles(50, 0.7f, 6, PartyColors)],
        }.Build);
        catalog.AddProp("MalletTrap", BuildMallet);
    }

    /// <summary>
    /// At 1.9 across it fits the cannon's mouth, which is 2.1 wide.
    /// </summary>
    private static void CannonBall(MeshKit kit) => kit.Ball(default, 1.9f, Steel, 12);

    /// <summary>It leans back, comes down on the giant's head and bounces off.</summary>
    private static void BuildMallet(SceneObject root)
    {
        var trap = new GiantTrap(root, "mallet", new(1.4f, 2.3f, 4.9f), GiantTrap.FairDamage);
        var stand = root.AddChild("Stand", new(0.5f, 0, 7.2f)).OnLayer(Layers.Soft);
        stand.AddMesh(Podium);
        stand.AddBox(new(3, 1, 3));
        // A yaw of 200 degrees faces it back across the path and a little toward -x, where the
        // giant comes from. Its height hides the top of the podium's post, at 3.1, inside the
        // mallet's ball.
        var mount = stand.AddChild("Mount", Vector3.Up * 2.6f, Vector3.Up * 200);
        // Only the mount is aimed, and level, so the swing of its child stays in an upright plane.
        // Aiming stops with the shot, and the mallet falls the way it last faced.
        trap.AddAim(mount, isLevel: true);
        var mallet = mount.AddLook("Mallet", Mallet);
        mallet.LocalEulerAngles = Vector3.Left * 22;
        // Swings 74 degrees, from 22 back to 52 forward, where the head is about 6 m out and 4.7 m
        // above the pivot. The curve has covered only a quarter at half time, so the mallet speeds
        // up into the blow.
        var swing = trap.AddSwing(mallet, Vector3.Right * 52, seconds: 0.3f, AnimationCurve.Smooth((0, 0), (0.5f, 0.25f), (1, 1)));

        var face = new Vector3(0, Handle, 2);
        // Rest has no turn of its own, so the mallet returns upright. The curve's 1.15 carries it
        // about 8 degrees past that before it settles.
        var (_, rebound) = mallet.AddMove(mount.AddChild("Rest"), seconds: 0.9f, AnimationCurve.Smooth((0, 0), (0.5f, 1.15f), (1, 1)));
        // The end of the swing only arms the sphere, which is fixed to the root and not to the
        // mallet. Crash and damage follow when the giant is felt in it.
        swing.Finished += trap.AddBlow(root, new(-1, 4.5f, 1), 5.5f, mallet.AddCrash(PoolItemType.DustTrap, Sounds.DoorCrash, face));
        swing.Finished += rebound;
    }
}
