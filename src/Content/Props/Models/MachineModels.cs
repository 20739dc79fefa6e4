using Vantors.Engine.Drawing;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Models;

/// <summary>Machines, each whole and broken.</summary>
internal static class MachineModels
{
    public static readonly Model AirConditioner = new(1.3f, 1, 0.6f, kit => Cooler(kit, isBroken: false));
    public static readonly Mesh BrokenAirConditioner = Mesh.Build(kit => Cooler(kit, isBroken: true));

    public static readonly Model CashMachine = new(0.9f, 1.8f, 0.75f, kit => Teller(kit, isBroken: false));
    public static readonly Mesh BrokenCashMachine = Mesh.Build(kit => Teller(kit, isBroken: true));

    public static readonly Model VendingMachine = new(1.1f, 1.95f, 0.8f, kit => Vendor(kit, damage: 0));
    public static readonly Mesh CrackedVendingMachine = Mesh.Build(kit => Vendor(kit, damage: 1));
    public static readonly Mesh BrokenVendingMachine = Mesh.Build(kit => Vendor(kit, damage: 2));

    public static readonly Model Transformer = new(1.6f, 1.6f, 1.1f, kit => Coils(kit, Green));
    public static readonly Mesh BrokenTransformer = Mesh.Build(kit =>
    {
        using (kit.At(roll: 4))
        using (kit.Stretched(new(1.05f, 0.8f, 1.05f)))
            Coils(kit, Soot);
        kit.Plate(new(0, 0.6f, 0.55f), 0.5f, 0.36f, Ember);
    });

    public static readonly Model Insulator = new(0.26f, 0.55f, 0.26f, kit =>
    {
        kit.Rod(Vector3.Zero, new(0, 0.55f, 0), 0.04f, Chrome, 6);
        for (var i = 0; i < 3; i++)
            kit.Rod(new(0, 0.06f + i * 0.14f, 0), new(0, 0.16f + i * 0.14f, 0), 0.14f, Orange, 8, 0.07f);
    });

    public static readonly Model FuseBox = new(0.7f, 1.6f, 0.35f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.16f, 0.8f, 0.16f), Steel);
        kit.Block(new(0, 0.7f, 0), new(0.7f, 0.9f, 0.34f), Red, 0.06f);
        kit.Around(2, _ => kit.Plate(new(0, 1.15f, 0.165f), 0.46f, 0.62f, Gold));
        kit.Around(2, _ => kit.Bolt(new(0, 1.15f, 0.18f), 0.5f, Ink));
        kit.Pipe([new(0.2f, 0.72f, 0), new(0.3f, 0.2f, 0.15f), new(0.1f, 0.05f, 0.5f), new(-0.2f, 0.05f, 0.9f)], 0.04f, Ink);
    });

    public static readonly Mesh Puddle = MeshShapes.Shadowless(kit =>
    {
        kit.Ball(Vector3.Zero, new Vector3(2.4f, 0.04f, 1.7f), Paint.Pane(0x58B8F0), 14);
        kit.Around(5, i => kit.Ball(new(0, 0, 0.75f), new Vector3(1 + Scatter.Wobble(i) * 0.3f, 0.035f, 0.9f), Paint.Pane(0x58B8F0)));
    });

    /// <summary>Arcs that leap out of a puddle.</summary>
    public static readonly Mesh Arcs = Mesh.Build(kit => kit.Around(7, i =>
        kit.Bolt(new(0, 0.5f, 0.7f + Scatter.Wobble(i) * 0.3f), 1 + Scatter.Wobble(i, 2) * 0.3f, i % 2 == 0 ? Screen : Lit)));

    public static readonly Mesh SolarStand = Mesh.Build(kit => kit.Mirrored(() =>
    {
        kit.Block(new(0.7f, 0, 0), new(0.2f, 0.1f, 1.2f), Stone);
        kit.Beam(new(0.7f, 0, -0.45f), new(0.7f, 0.98f, -0.45f), 0.07f, Chrome, 0);
        kit.Beam(new(0.7f, 0, 0.45f), new(0.7f, 0.36f, 0.45f), 0.07f, Chrome, 0);
        kit.Beam(new(0.7f, 0.3f, 0.55f), new(0.7f, 1.06f, -0.55f), 0.07f, Chrome, 0);
    }));

    /// <summary>About its middle, facing +z.</summary>
    public static readonly Mesh SolarCell = Mesh.Build(kit =>
    {
        kit.Box(Vector3.Zero, new(0.5f, 0.48f, 0.05f), White, 0);
        kit.Plate(new(0, 0, 0.015f), 0.45f, 0.43f, Paint.Pane(0x2450C8));
    });

    public static readonly Model Pump = new(0.8f, 1.7f, 0.55f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.8f, 1.7f, 0.55f), Red, 0.1f);
        kit.Around(2, _ =>
        {
            kit.Plate(new(0, 1.28f, 0.27f), 0.6f, 0.5f, Cream);
            kit.Grille(new(0, 1.28f, 0.28f), 0.42f, 0.4f, 2, Ink);
            kit.FlameSign(new(0, 0.55f, 0.275f), 0.36f);
        });
        kit.Pipe([new(0.38f, 1.4f, 0), new(0.56f, 1.1f, 0), new(0.6f, 0.4f, 0), new(0.48f, 0.4f, 0.1f), new(0.44f, 1, 0.1f)], 0.04f, Ink);
    });

    public static readonly Mesh Forecourt = Mesh.Build(kit =>
    {
        kit.Block(Vector3.Zero, new(4.4f, 0.2f, 1.3f), Stone, 0.08f);
        kit.Around(2, _ => kit.HazardBand(new(0, 0.09f, 0.645f), 4.1f, 0.13f));
    });

    public static readonly Mesh Station = Mesh.Build(kit =>
    {
        kit.Mirrored(() => kit.Block(new(1.85f, 0.2f, 0), new(0.3f, 3, 0.3f), White));
        kit.Block(new(0, 3.1f, 0), new(5, 0.5f, 3), White, 0.12f);
        kit.Block(new(0, 3.26f, 0), new(5.06f, 0.2f, 3.06f), Teal, 0.06f);
        kit.Around(2, _ => kit.FlameSign(new(0, 3.38f, 1.55f), 0.6f));
        foreach (var side in MeshKit.Sides)
        {
            using var place = kit.At(new Vector3(side * 0.75f, 0.2f, 0));
            kit.Add(Pump.Mesh);
        }
    });

    public static readonly Mesh BurntStation = Mesh.Build(kit =>
    {
        kit.Beam(new(-1.85f, 0.2f, 0), new(-2, 2.7f, 0), 0.3f, Soot);
        kit.Beam(new(1.85f, 0.2f, 0), new(2.1f, 1, 0.1f), 0.3f, Soot);
        using (kit.At(new(0, 1.95f, 0), pitch: -8, roll: -23))
        {
            kit.Box(Vector3.Zero, new(5, 0.45f, 2.8f), Soot, 0.12f);
            kit.Box(Vector3.Zero, new(5.06f, 0.16f, 2.86f), Rust, 0.05f);
        }

        kit.Mirrored(() =>
        {
            kit.Block(new(0.75f, 0.2f, 0), new(0.8f, 0.5f, 0.55f), Soot, 0.08f, 1.2f);
            kit.Ball(new(0.75f, 0.72f, 0), new Vector3(0.6f, 0.2f, 0.4f), Ember, 6);
        });
    });

    private static void Cooler(MeshKit kit, bool isBroken)
    {
        kit.Mirrored(() => kit.Block(new(0.45f, 0, 0), new(0.14f, 0.12f, 0.6f), Steel, 0));
        using var body = kit.At(roll: isBroken ? -5 : 0);
        kit.Block(new(0, 0.1f, 0), new(1.3f, 0.9f, 0.56f), isBroken ? Chrome.Darker(0.35f) : White, 0.07f);
        kit.Grille(new(-0.43f, 0.55f, 0.275f), 0.24f, 0.66f, 6, isBroken ? Soot : Teal);
        kit.Rod(new(0.2f, 0.55f, 0.2f), new(0.2f, 0.55f, 0.29f), 0.36f, isBroken ? Ink : Steel, 14);
        using var fan = kit.At(isBroken ? new(0.25f, 0.3f, 0.42f) : new(0.2f, 0.55f, 0.3f), pitch: isBroken ? 125 : 90);
        kit.Torus(Vector3.Zero, 0.35f, 0.03f, Chrome, 14, 4);
        kit.Around(isBroken ? 2 : 5, _ => kit.Ball(new(0.03f, 0, 0.17f), new Vector3(0.17f, 0.03f, 0.3f), Chrome, 6));
    }

    private static void Teller(MeshKit kit, bool isBroken)
    {
        kit.Block(Vector3.Zero, new(0.9f, 1.8f, 0.62f), isBroken ? Blue.Darker(0.3f) : Blue, 0.07f);
        kit.Box(new(0, 1.62f, 0.28f), new(0.8f, 0.24f, 0.14f), Gold);
        kit.Plate(new(0, 1.62f, 0.345f), 0.3f, 0.14f, Green);
        kit.Plate(new(0, 1.22f, 0.305f), 0.68f, 0.46f, Steel);
        kit.Plate(new(0, 1.22f, 0.315f), 0.54f, 0.34f, isBroken ? Ink : Screen);
        kit.Box(new(0, 0.9f, 0.36f), new(0.76f, 0.1f, 0.26f), Chrome);
        kit.Plate(new(0, 0.45f, 0.305f), 0.66f, 0.6f, isBroken ? Ink : Blue.Lighter(0.3f));
        for (var i = 0; i < (isBroken ? 8 : 0); i++)
        {
            var place = new Vector3(Scatter.Wobble(i) * 0.22f, 0.2f + i * 0.06f, 0.33f);
            using var bundle = kit.At(place, yaw: Scatter.Wobble(i, 1) * 50, pitch: Scatter.Wobble(i, 2) * 30);
            kit.Box(Vector3.Zero, new(0.16f, 0.05f, 0.32f), YoungLeaf, 0);
        }
    }

    private static void Vendor(MeshKit kit, int damage)
    {
        kit.Block(Vector3.Zero, new(1.1f, 1.95f, 0.76f), Violet.Darker(damage * 0.18f), 0.08f);
        kit.Plate(new(0.13f, 1.18f, 0.375f), 0.68f, 1.25f, damage == 0 ? Paint.Glow(0xD0F0FF) : Ink);
        kit.Plate(new(0.13f, 0.3f, 0.375f), 0.68f, 0.22f, Ink);
        kit.Grille(new(-0.37f, 1.3f, 0.375f), 0.16f, 0.7f, 4, damage == 2 ? Soot : Gold);
        for (var i = 0; i < 12; i++)
        {
            var shelved = new Vector3(i % 3 * 0.21f - 0.08f, 0.62f + i / 3 * 0.3f, 0.38f);
            var spilt = new Vector3(Scatter.Wobble(i) * 0.7f, 0.07f, 0.8f + Scatter.Wobble(i, 1) * 0.3f);
            var isSpilt = i < damage * 6;
            using var can = kit.At(isSpilt ? spilt : shelved, yaw: i * 67, pitch: isSpilt ? 90 : 0);
            kit.Rod(Vector3.Zero, new(0, 0.2f, 0), 0.07f, Assorted(i + i / 3), 6);
        }
    }

    private static void Coils(MeshKit kit, Paint paint)
    {
        kit.Block(Vector3.Zero, new(1.6f, 0.16f, 1.1f), Stone);
        kit.Block(new(0, 0.16f, 0), new(1.15f, 1.35f, 0.95f), paint, 0.07f);
        kit.Block(new(0, 1.48f, 0), new(1.3f, 0.12f, 1.05f), paint.Lighter(0.2f));
        kit.Around(2, _ =>
        {
            for (var fin = -2; fin <= 2; fin++)
                kit.Block(new(0.66f, 0.35f, fin * 0.17f), new(0.24f, 0.95f, 0.07f), paint.Darker(0.2f), 0);
            kit.Plate(new(0, 0.95f, 0.47f), 0.6f, 0.66f, paint == Soot ? Rust : Red);
            kit.Bolt(new(0, 0.95f, 0.48f), 0.52f, paint == Soot ? Ink : Gold);
        });
    }
}
