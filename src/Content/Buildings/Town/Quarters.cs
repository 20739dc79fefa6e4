using Vantors.Content.Worlds.Backdrops;
using Vantors.Content.Worlds.Events;
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town;

/// <summary>What fills the land behind a route's first row: much ground for few triangles. A block is 16 square, behind z = 0.</summary>
internal static class Quarters
{
    private const int Frosted = 0xD4E6FA;

    private static readonly Paint[] Walls = [WallA, WallD, Plaster, WallB, 0xFFC8A0, WallC, 0xFFC4D8];

    public static Piece[] Pieces { get; } =
    [
        Quarter("BackHouses", kit => Block(kit, seed: 0, storeys: 2, Trees.Green), kit => Block(kit, seed: 0, storeys: 2, Trees.SnowyFir)),
        Quarter("BackLanes", kit => Block(kit, seed: 5, storeys: 1, Trees.Blossom), kit => Block(kit, seed: 5, storeys: 1, Trees.SnowyFir)),
        new("BackTowers", Towers),
        Quarter("Grove", kit => Wood(kit, Trees.Green, Trees.Lime, Trees.Blossom), kit => Wood(kit, Trees.SnowyFir)),
        new("PalmGrove", kit => Wood(kit, Trees.Palm, Trees.Palm, Trees.Bush)) { Extras = RealmDressing.Block },
        Single("PlaneTree", kit => Tree(kit, 0x58C048), kit => Tree(kit, Frosted), Solid.Soft(0.5f, 2, 0.5f)),
        Single("BlossomTree", kit => Tree(kit, 0xFFA8CC), kit => Tree(kit, Frosted), Solid.Soft(0.5f, 2, 0.5f)),
        new("PalmTree", kit => kit.Add(Trees.Palm)) { Extras = RealmDressing.Tree },
        Single("Cypress", kit => kit.Add(Trees.Poplar), kit => kit.Add(Trees.SnowyFir)),
        new("Shrubs", Shrubs) { Extras = RealmDressing.Furniture },
        new("Rocks", Rocks),
    ];

    private static Piece Quarter(string name, Action<MeshKit> build, Action<MeshKit> buildInWinter) =>
        new(name, build) { Extras = block => Dress(block, RealmDressing.Block, name, buildInWinter) };

    private static Piece Single(string name, Action<MeshKit> build, Action<MeshKit> buildInWinter, params Solid[] solids) =>
        new(name, build, solids) { Extras = tree => Dress(tree, RealmDressing.Tree, name, buildInWinter) };

    private static void Dress(SceneObject piece, Action<SceneObject> forEvents, string name, Action<MeshKit> buildInWinter)
    {
        forEvents(piece);
        Trimming.Frost(piece, name, buildInWinter);
    }

    private static void Lots(MeshKit kit, Action<int> build)
    {
        using var middle = kit.At(Vector3.Back * 8);
        kit.Around(4, i =>
        {
            using (kit.At(new Vector3(4, 0, 4)))
                build(i);
        });
    }

    private static void Block(MeshKit kit, int seed, int storeys, Mesh tree) => Lots(kit, i =>
    {
        if (i == storeys)
        {
            kit.Add(tree);
            return;
        }

        var size = new Vector3(6.2f, 0.6f + (storeys + i % 2) * 2.8f, 7);
        FarHouses.Gabled(kit, size, Walls[(seed + i) % Walls.Length], i == 3 ? HouseRoofs.Slate : Roofing, House.WindowGlass);
    });

    private static void Towers(MeshKit kit)
    {
        using (kit.At(Vector3.Back * 8))
            FarHouses.Highrise(kit, new(12, 15, 12), WallB, style: 1);
    }

    private static void Wood(MeshKit kit, params Mesh[] trees) => Lots(kit, lot => kit.Row(2, 4, i =>
    {
        var seed = lot * 2 + i;
        using (kit.At(new(0, 0, Scatter.Wobble(seed) * 3), yaw: seed * 70, scale: 0.9f + Scatter.Of(seed, 1) * 0.6f))
            kit.Add(trees[seed % trees.Length]);
    }));

    private static void Tree(MeshKit kit, Paint leaves)
    {
        kit.Spot(Vector3.Up * 0.04f, 0.8f, Foliage.Darker(0.1f), 10);
        kit.Drum(default, 0.26f, 2.4f, Walnut, 6, 0.16f);
        kit.Ball(Vector3.Up * 3.5f, new Vector3(2.7f, 2.4f, 2.7f), leaves.Lighter(0.12f), 8);
        kit.Around(3, i => kit.Ball(new(0, 2.7f + i * 0.15f, 0.9f), new Vector3(1.9f, 1.5f, 1.9f), leaves.Darker(i * 0.05f), 6));
    }

    private static void Shrubs(MeshKit kit) => kit.Around(3, i =>
    {
        var size = 1.5f - i * 0.3f;
        kit.Ball(new(0, size * 0.25f, 0.6f), new Vector3(size, size * 0.8f, size), Foliage.Lighter(i * 0.12f), 6);
        kit.Spot(new(0.1f, size * 0.66f, 0.6f), 0.12f, Assorted(i + 1), 5);
    });

    private static void Rocks(MeshKit kit) => kit.Around(3, i =>
    {
        using var tumbled = kit.At(new(0, 0, 0.9f), yaw: i * 50, roll: 8 + i * 6);
        kit.Box(default, new Vector3(2.2f, 2, 1.8f) * (1 - i * 0.24f), ((Paint)0xB0A8C8).Lighter(i * 0.1f), 0.35f, 0.7f);
    });
}
