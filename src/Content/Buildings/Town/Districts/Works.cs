using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town.Districts;

/// <summary>The machines and raw frames of a building site, and the bones of a bridge.</summary>
internal static class Works
{
    public static Piece[] Pieces { get; } =
    [
        new("Carcass", Carcass, Solid.Hard(Vector3.Back * 4.5f, new(12, 6.6f, 7))),
        new("Digger", Digger, Solid.Hard(default, new(3.4f, 2.6f, 2.6f))),
        new("SiteHut", SiteHut, Solid.Hard(Vector3.Back * 1.4f, new(6, 2.7f, 2.8f))),
        new("PipeStack", PipeStack, Solid.Soft(3, 1.4f, 3)),
        new("SandHeap", SandHeap, Solid.Soft(2.6f, 1, 2.6f)),
        new("DumpTruck", DumpTruck, Solid.Hard(default, new(5.4f, 2.4f, 2.4f))),
        new("MixerTruck", MixerTruck, Solid.Hard(default, new(5.4f, 2.4f, 2.4f))),
        new("RoadRoller", RoadRoller, Solid.Soft(3.6f, 1.6f, 2)),
        new("SiteToilets", SiteToilets, Solid.Hard(default, new(3.9f, 2.3f, 1.2f))),
        new("CableDrums", CableDrums, Solid.Soft(3.2f, 1.4f, 1.6f)),
        new("RoadBlocks", RoadBlocks, Solid.Soft(Edgings.Length, 0.7f, 0.5f)),
        new("PaintCans", PaintCans),
        new("PaintSpill", PaintSpill),
        new("Trench", Trench),
        new("TyreMarks", TyreMarks),
        new("BridgePylon", BridgePylon),
    ];

    /// <summary>A cab on tracks, which heads along +x.</summary>
    public static void Crawler(MeshKit kit)
    {
        kit.Around(2, _ =>
        {
            kit.Block(Vector3.Forward, new(3.4f, 0.8f, 0.65f), Steel, 0.3f);
            kit.Row(4, 0.75f, _ => kit.Disc(new(0, 0.4f, 1.3f), 0.24f, 0.06f, Silver, 8));
        });
        kit.Block(new(-0.3f, 0.85f, 0), new(3, 0.9f, 2.3f), Paint.Gloss(Gold), 0.16f);
        kit.Block(new(0.3f, 1.7f, -0.45f), new(1.4f, 1, 1.2f), Paint.Pane(House.WindowGlass), 0.1f, 0.88f);
        kit.Block(new(0.3f, 2.65f, -0.45f), new(1.45f, 0.16f, 1.25f), Gold, 0.07f);
        kit.Drum(new(-1.2f, 1.7f, 0.6f), 0.1f, 0.8f, Steel, 6);
    }

    private static void Digger(MeshKit kit)
    {
        Crawler(kit);
        kit.Beam(new(0.6f, 1.5f, 0.6f), new(2.6f, 3.8f, 0.6f), 0.45f, Gold, 0.08f);
        kit.Beam(new(2.5f, 3.9f, 0.6f), new(4.2f, 1.4f, 0.6f), 0.36f, Gold, 0.08f);
        using (kit.At(new Vector3(4, 0.4f, 0.6f)))
            kit.Prism([new(-0.8f, 0), new(0.3f, 0), new(0.7f, 0.6f), new(0.3f, 1.2f)], 1.1f, Steel, 0.06f);
    }

    private static void Lorry(MeshKit kit, Paint cab)
    {
        kit.Axles(2.3f, 0.55f, Gold, -1.9f, -0.7f, 1.8f);
        kit.Block(Vector3.Up * 0.55f, new(5.2f, 0.4f, 1.9f), Steel);
        kit.Block(new(1.85f, 0.8f, 0), new(1.7f, 0.9f, 2.2f), Paint.Gloss(cab), 0.16f);
        kit.Block(new(1.75f, 1.65f, 0), new(1.4f, 0.75f, 2), Paint.Pane(House.WindowGlass), 0.1f, 0.9f);
        kit.Block(new(1.75f, 2.35f, 0), new(1.45f, 0.18f, 2), cab, 0.08f);
        kit.Ball(new(1.75f, 2.6f, 0), 0.35f, Paint.Glow(Gold), 6);
        foreach (var side in MeshKit.Sides)
            kit.Ball(new(2.68f, 1.2f, side * 0.7f), 0.38f, Paint.Glow(Lamplight), 6);
    }

    private static void DumpTruck(MeshKit kit)
    {
        Lorry(kit, Blue);
        using var tipped = kit.At(new(-0.9f, 1.2f, 0), roll: 10);
        kit.Block(default, new(3, 1.2f, 2), Paint.Stripes(Gold), 0.1f, 1.18f);
        kit.Ball(Vector3.Up * 1.2f, new Vector3(3.1f, 1.3f, 2), 0xFFD888, 8);
    }

    private static void MixerTruck(MeshKit kit)
    {
        Lorry(kit, Lime);
        using var lying = kit.At(new(0.9f, 1.7f, 0), roll: 76);
        kit.Gores(default, Blue, 12, new(0, 0), new(0.8f, 0.1f), new(1.15f, 1), new(1.1f, 2), new(0.5f, 3.4f), new(0, 3.4f));
    }

    private static void RoadRoller(MeshKit kit)
    {
        kit.Disc(new(1.1f, 0.7f, -0.95f), 0.7f, 1.9f, Paint.Gloss(Silver), 14);
        kit.Axles(1.9f, 0.7f, Gold, -1.1f);
        kit.Block(new(-0.3f, 0.6f, 0), new(2.2f, 1, 1.3f), Paint.Gloss(Trim), 0.16f);
        kit.Block(new(1, 1.37f, 0), new(1, 0.25f, 2.1f), Trim, 0.08f);
        kit.Legs(new(-0.7f, 1.6f, 0), new(1.1f, 1, 1.1f), 0.09f, Steel);
        kit.Block(new(-0.7f, 2.6f, 0), new(1.5f, 0.16f, 1.5f), Gold, 0.07f);
    }

    private static void SiteToilets(MeshKit kit) => kit.Row(3, 1.3f, i =>
    {
        kit.Block(default, new(1.15f, 2.1f, 1.15f), Assorted(i * 3), 0.08f);
        kit.Block(Vector3.Up * 2.1f, new(1.25f, 0.25f, 1.25f), White, 0.08f, 0.7f);
        kit.Upright(new(0, 1, 0.59f), 0.8f, 1.8f, Assorted(i * 3).Lighter(0.4f));
        kit.Disc(new(0, 1.55f, 0.59f), 0.14f, 0.03f, Ink, 8);
    });

    private static void CableDrums(MeshKit kit) => kit.Row(2, 1.7f, i =>
    {
        using var drum = kit.At(yaw: i * 35, scale: 1 - i * 0.2f);
        kit.Disc(new(0, 0.85f, -0.5f), 0.65f, 1, Paint.Gloss(i == 0 ? Violet : Lime));
        kit.Around(2, _ =>
        {
            kit.Disc(new(0, 0.85f, 0.5f), 0.85f, 0.12f, Paint.Planks(Wood));
            kit.Disc(new(0, 0.85f, 0.5f), 0.18f, 0.15f, Steel, 6);
        });
    });

    private static void RoadBlocks(MeshKit kit) => kit.Row(2, 2, i =>
    {
        kit.Slab(default, new(1.9f, 0.22f, 0.6f), i == 0 ? Gold : White);
        kit.Slab(Vector3.Up * 0.22f, new(1.85f, 0.5f, 0.36f), i == 0 ? Gold : White, 0.9f);
    });

    private static void PaintCans(MeshKit kit) => kit.Around(4, i =>
    {
        var foot = Vector3.Forward * (0.45f + i % 2 * 0.25f);
        kit.Drum(foot, 0.32f, 0.6f, White, 8);
        kit.Drum(foot + Vector3.Up * 0.18f, 0.33f, 0.26f, Assorted(i), 8);
        kit.Spot(foot + Vector3.Up * 0.61f, 0.27f, Paint.Gloss(Assorted(i)), 8);
    });

    private static void PaintSpill(MeshKit kit) => kit.Row(3, 2.1f, pool =>
    {
        using var middle = kit.At(new(0, 0.05f + pool * 0.005f, Scatter.Wobble(pool) * 1.4f), yaw: pool * 50, scale: 1 - pool * 0.15f);
        var paint = Paint.Gloss(InTurn(pool, Cyan, Gold, Violet));
        kit.Spot(default, 0.8f, paint);
        kit.Around(7, i => kit.Spot(Vector3.Forward * (0.7f + i % 3 * 0.35f), 0.4f - i % 3 * 0.13f, paint, 8));
    });

    /// <summary>A length of ditch with its pipes, and a plank across.</summary>
    private static void Trench(MeshKit kit)
    {
        kit.Patch(Vector3.Up * 0.03f, Edgings.Length, 1.7f, Walnut);
        foreach (var side in MeshKit.Sides)
        {
            kit.Rod(new(-2, 0.05f, side * 0.35f), new(2, 0.05f, side * 0.35f), 0.24f, Paint.Gloss(side < 0 ? Blue : Lime), 6);
            kit.Slab(Vector3.Forward * side * 0.9f, new(Edgings.Length, 0.2f, 0.14f), Wood);
        }

        kit.Slab(new(1, 0.28f, 0), new(0.6f, 0.07f, 2.2f), Wood);
    }

    private static void Carcass(MeshKit kit)
    {
        using var middle = kit.At(Vector3.Back * 4);
        kit.Stack(3, 3.2f, storey =>
        {
            kit.Block(default, new(11.8f, 0.3f, 8), Silver);
            kit.Row(4, 3.7f, _ => kit.Around(2, _ => kit.Slab(new(0, 0.3f, 3.6f), new(0.4f, storey == 2 ? 1.5f : 2.9f, 0.4f), Orange)));
            if (storey == 2)
                return;

            kit.Slab(Vector3.Back * 0.5f, new(11, 3.2f, 6), Paint.Bricks(Masonry));
            kit.Row(3, 3.7f, i => kit.Upright(new(0, 1.5f, 2.52f), 1.8f, i == 1 ? 2.4f : 1.4f, Navy));
            kit.Bar(new(storey * 7.4f - 5.5f, 0.3f, 3.6f), new(storey * 7.4f - 1.9f, 3.2f, 3.6f), 0.18f, Orange);
        });
        kit.Slab(new(-3.7f, 3.6f, 3.9f), new(3.4f, 2.6f, 0.06f), Paint.Tiles(Trim));
    }

    private static void SiteHut(MeshKit kit)
    {
        kit.Block(Vector3.Back * 1.4f, new(5.8f, 2.6f, 2.8f), Paint.Stripes(Gold), 0.08f);
        kit.Block(new(0, 2.6f, -1.4f), new(6, 0.18f, 3), White, 0.07f);
        kit.Upright(new(0, 1.1f, 0.02f), 1.1f, 2.1f, Blue);
        kit.Row(2, 3.6f, _ => House.Window(kit, Vector3.Up * 1.5f));
    }

    private static void PipeStack(MeshKit kit) => kit.Stack(2, 0.85f, layer => kit.Row(3 - layer, 1, _ =>
    {
        kit.Disc(new(0, 0.5f, -1.5f), 0.5f, 3, Cyan);
        kit.Disc(new(0, 0.5f, -1.52f), 0.37f, 3.04f, Navy, 8);
    }));

    private static void SandHeap(MeshKit kit)
    {
        kit.Lathe(0xFFD888, 9, new(2, 0), new(1.2f, 0.6f), new(0.4f, 1.3f), new(0, 1.4f));
        kit.Bar(new(0.6f, 0.8f, 0.3f), new(1, 2.1f, 0.5f), 0.08f, Walnut);
    }

    private static void TyreMarks(MeshKit kit) => kit.Row(10, 0.4f, _ =>
        kit.Around(2, _ => kit.Patch(new(0, 0.03f, 0.9f), 0.2f, 0.5f, ((Paint)Grounds.Soil).Darker(0.16f))));

    /// <summary>It stands at the edge of a deck that lies at its origin, and carries 14 of it either way along x.</summary>
    private static void BridgePylon(MeshKit kit)
    {
        kit.Block(Vector3.Down * 16, new(2, 27, 1.5f), White, 0.15f, 0.5f);
        kit.Ball(Vector3.Up * 11.3f, 0.9f, Paint.Gloss(Gold), 8);
        for (var stay = 1; stay <= 4; stay++)
            kit.Mirrored(() => kit.Bar(Vector3.Up * (6.5f + stay), Vector3.Right * 3.5f * stay, 0.1f, Trim));
    }
}
