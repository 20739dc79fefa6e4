using Vantors.Content.Buildings;
using Vantors.Content.Buildings.Town;
using Vantors.Content.Effects;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.Modes.DestroyBoss.Floors;

namespace Vantors.Content.Props.Ruins;

/// <summary>The road that a giant treads in: lengths to be laid in a row, which crack into slabs over floodwater.</summary>
internal static class BreakingFloors
{
    public const string DustKey = "Effects/FloorDust";

    private const int Along = 2;
    private const int Across = 6;
    private const float Slab = 2;
    private const float Thickness = 0.7f;

    /// <summary>The share of its size that a slab keeps between the cracks.</summary>
    private const float Fit = 0.93f;

    private static readonly Vector3 Size = new(Along * Slab, Thickness, Across * Slab);
    private static readonly Paint Earth = 0xC88850;
    private static readonly Mesh Flood =
        MeshShapes.Shadowless(kit => kit.Patch(Vector3.Down * 0.55f, Size.X, Size.Z, 0x20B8F0));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("BreakingAsphalt", root => Build(root, Grounds.Tar, line: BuildingPaints.Cream));
        catalog.AddTemplate(DustKey, root => root.Add(new ParticleSystem(Dust()) { RateScale = 0 }));
    }

    /// <summary>It stays low and falls behind, so that it never comes between the helicopter and the hostage.</summary>
    private static Emitter[] Dust()
    {
        Emitter[] layers =
        [
            EffectLayers.Haze(46, 0.9f, 0.7f, 1.2f, 0xF4E4D0, 0xD8C8C8).Rising(70),
            EffectLayers.Chips(26, 0.6f, 9, Grounds.Tar, 0xC88850).Rising(40),
            EffectLayers.Drops(50, 0.2f, 9, 0.9f, 0x90DCFF, 0xE8FAFF).Rising(35),
        ];
        return [.. layers.Select(layer => layer.Lasting(float.PositiveInfinity) with { Area = new(3.2f, 0, 1), Pull = 0 })];
    }

    private static void Build(SceneObject root, Paint top, Paint line)
    {
        var whole = root.AddLook("Whole", Mesh.Shared(("road", top), kit =>
        {
            kit.Patch(default, Size.X, Size.Z, top);
            kit.Patch(Vector3.Up * 0.02f, Size.X / 2, 0.22f, line);
        }));
        var broken = root.AddLook("Broken", Flood).Hidden();
        root.Add(new FloorDestroy
        {
            Collider = AddGround(root, Size),
            SolidObject = whole,
            PartsObject = broken,
            Parts = [.. Enumerable.Range(0, Along * Across).Select(index => AddSlab(broken, index % Along, index / Along, top))],
        });
    }

    private static BoxCollider AddGround(SceneObject ground, Vector3 size)
    {
        (ground.Layer, ground.Tag) = (Layers.Hard, Tags.Floor);
        return ground.Add(new BoxCollider { Size = size, Center = Vector3.Down * size.Y / 2 });
    }

    private static SceneObject AddSlab(SceneObject broken, int x, int z, Paint top)
    {
        var (index, middle) = (z * Along + x, new Vector3((x + 0.5f) * Slab - Size.X / 2, 0, (z + 0.5f) * Slab - Size.Z / 2));
        var slab = broken.AddChild("Slab", middle, new Vector3(Scatter.Wobble(index), 0, Scatter.Wobble(index, 1)) * 3);
        Vector3[] outline = [Corner(x, z), Corner(x, z + 1), Corner(x + 1, z + 1), Corner(x + 1, z)];
        slab.AddMesh(Mesh.Shared(("slab", index, top), kit => SlabModel(kit, [.. outline.Select(corner => (corner - middle) * Fit)], top)));
        AddGround(slab, new(Slab, Thickness, Slab));
        return slab;
    }

    /// <summary>Corners stray from the grid, but never out of the length, and alike at both its ends.</summary>
    private static Vector3 Corner(int x, int z) => new(
        x * Slab - Size.X / 2 + (x % Along == 0 ? 0 : Scatter.Wobble(z, 2) * 0.9f),
        0,
        z * Slab - Size.Z / 2 + (z % Across == 0 ? 0 : Scatter.Wobble(z * Along + x % Along, 3) * 0.7f));

    private static void SlabModel(MeshKit kit, Vector3[] outline, Paint top)
    {
        Vector3[] foot = [.. outline.Select(corner => corner * 0.8f + Vector3.Down * Thickness)];
        kit.Face(Vector3.Up, top, outline);
        kit.Face(Vector3.Down, Earth.Darker(0.2f), foot);
        for (var (from, to) = (outline.Length - 1, 0); to < outline.Length; from = to++)
            kit.Face(outline[from] + outline[to], Earth, outline[from], outline[to], foot[to], foot[from]);
    }
}
