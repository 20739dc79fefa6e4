/*
 * Registers three kinds of breakable road and the dust that goes with them. Build gives each
 * length an unbroken look, a hidden broken one and a collider, and hands them to FloorDestroy with
 * the twelve slabs. A Surface holds all that differs between the kinds: paints, crookedness of the
 * cracks, bed and markings. Slabs get their corners from one common grid, so the cracks between
 * neighbours match. The top of the road is at y 0.
 */
using Vantors.Content.Buildings;
using Vantors.Content.Buildings.Town;
using Vantors.Content.Effects;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.Modes.DestroyBoss.Floors;

namespace Vantors.Content.Props.Ruins;

/// <summary>The road that a giant treads in: lengths to be laid in a row, which crack into slabs and fall.</summary>
internal static class BreakingFloors
{
    /// <summary>
    /// The full key, registered as it stands and without the "Props/" that AddProp puts before a
    /// name.
    /// </summary>
    public const string DustKey = "Effects/FloorDust";

    private const int Along = 2;
    private const int Across = 6;
    private const float Slab = 2;
    private const float Thickness = 0.7f;

    /// <summary>The share of its size that a slab keeps between the cracks.</summary>
    private const float Fit = 0.93f;

    /// <summary>It stands high, so that the giant's feet are in it.</summary>
    private const float FloodLevel = -0.42f;

    /// <summary>In degrees.</summary>
    private const float Tilt = 3;

    /// <summary>
    /// Comes to 4 by 0.7 by 12 m. Static fields are set in the order they are written, so this has
    /// to stay above the beds, and the beds above the surfaces that use them; otherwise they would
    /// be built from zeros or null.
    /// </summary>
    private static readonly Vector3 Size = new(Along * Slab, Thickness, Across * Slab);
    private static readonly Mesh Sea = Flooded(0x1890E0, 0xC8F4FF);
    private static readonly Mesh Coolant = Flooded(Paint.Glow(0x20D8A0), Paint.Glow(0xC0FFD8));

    /// <summary>
    /// The stripe is 2 m long on a length of 4 m, so lengths laid in a row show an even dashed
    /// line.
    /// </summary>
    private static readonly Surface Asphalt = new(Grounds.Tar, Core: 0xC88850, Stray: 1, Sea, kit =>
        kit.Patch(default, Size.X / 2, 0.22f, BuildingPaints.Cream));

    /// <summary>
    /// The half turn reverses the row on the second edge, so comparing i with side brings the same
    /// colour to the same x on both edges.
    /// </summary>
    private static readonly Surface Pier = new(Paint.Planks(0xD09C60), Core: 0x9A5C34, Stray: 0.5f, Mesh.Build(Stumps), kit =>
        kit.Around(2, side => kit.Row(2, 2, i => kit.Patch(Vector3.Forward * 5.6f, 2, 0.5f, i == side ? 0x3C86E8 : 0xFFF4E0))));

    private static readonly Surface Plating = new(Paint.Tiles(0x6C88B0), Core: 0x39415C, Stray: 0, Coolant, kit =>
    {
        kit.Around(2, _ => kit.Patch(Vector3.Forward * 5.4f, Size.X, 0.3f, BuildingPaints.Gold));
        // Two mirrored halves form an arrow that points toward +x, the way the giant walks.
        foreach (var side in MeshKit.Sides)
            kit.Face(Vector3.Up, BuildingPaints.Cream, new(0.7f, 0, 0), new(-0.3f, 0, side), new(-0.8f, 0, side), new(0.2f, 0, 0));
    });

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("BreakingAsphalt", root => Build(root, Asphalt));
        catalog.AddProp("BreakingPier", root => Build(root, Pier));
        catalog.AddProp("BreakingPlating", root => Build(root, Plating));
        // It starts with a rate scale of zero, so it gives off nothing until its user raises that.
        catalog.AddTemplate(DustKey, root => root.Add(new ParticleSystem(Dust()) { RateScale = 0 }));
    }

    /// <summary>It stays low and falls behind, so that it never comes between the helicopter and the hostage.</summary>
    private static Emitter[] Dust()
    {
        Emitter[] layers =
        [
            EffectLayers.Haze(24, 0.9f, 0.7f, 1.2f, 0xF4E4D0, 0xD8C8C8).Rising(70),
            EffectLayers.Chips(26, 0.6f, 9, Grounds.Tar, 0xC88850).Rising(40),
            EffectLayers.Drops(50, 0.2f, 9, 0.9f, 0x90DCFF, 0xE8FAFF).Rising(35),
        ];
        // The wake is joined on after the other layers have been given their wide area, so it
        // keeps this small one. The last step, for endless emission without pull, covers both.
        var cloud = EffectLayers.Puffs(15, 1.25f, 0.9f, 1.5f, 0xF4E4D0, 0xE0CCBC) with { Area = new(0.5f, 0, 0.8f), Gravity = -5 };
        var wake = MeshKit.Sides.Select(side => cloud.Aimed(new(side, 1, 0), 40) with { Offset = new(side * 3.3f, 0, -0.6f) });
        return [.. layers.Select(layer => layer with { Area = new(3.2f, 0, 1) }).Concat(wake)
            .Select(layer => layer.Lasting(float.PositiveInfinity) with { Pull = 0 })];
    }

    private static Mesh Flooded(Paint flood, Paint foam) => MeshShapes.Shadowless(kit =>
    {
        // The foam lies 2 cm above the flood, as surfaces at one height would flicker.
        kit.Patch(Vector3.Up * FloodLevel, Size.X, Size.Z, flood);
        for (var i = 0; i < 3; i++)
            kit.Patch(new(1.3f * (i - 1), FloodLevel + 0.02f, Scatter.Wobble(i, 4) * 2.6f), 0.3f, 1.8f - i * 0.4f, foam);
    });

    /// <summary>What is left of a pier.</summary>
    private static void Stumps(MeshKit kit)
    {
        // Reads Sea while Pier is being initialised, so Sea has to be set before it.
        kit.Add(Sea);
        kit.Around(2, _ =>
        {
            kit.Spot(new(0, FloodLevel + 0.03f, 2.4f), 0.6f, 0xC8F4FF);
            // It ends at y -0.06, below the surface of the road, so it stays out of sight until
            // that is gone.
            kit.Drum(new(0, FloodLevel, 2.4f), 0.3f, 0.36f, BuildingPaints.Walnut, 6);
        });
    }

    private static void Build(SceneObject root, Surface surface)
    {
        var whole = root.AddLook("Whole", Mesh.Shared(("road", surface), kit =>
        {
            kit.Patch(default, Size.X, Size.Z, surface.Top);
            using (kit.At(Vector3.Up * 0.02f))
                surface.Markings(kit);
        }));
        var broken = root.AddLook("Broken", surface.Bed).Hidden();
        // Slabs are numbered along x first: index 7 gives x 1 and z 3, from which AddSlab works
        // out the same 7 again.
        root.Add(new FloorDestroy
        {
            Collider = AddGround(root, Size),
            SolidObject = whole,
            PartsObject = broken,
            Parts = [.. Enumerable.Range(0, Along * Across).Select(index => AddSlab(broken, index % Along, index / Along, surface))],
        });
    }

    private static BoxCollider AddGround(SceneObject ground, Vector3 size)
    {
        // The box hangs below the origin, so its top is level with the surface at y 0.
        ground.Layer = Layers.Hard;
        ground.Tag = Tags.Floor;
        return ground.Add(new BoxCollider { Size = size, Center = Vector3.Down * size.Y / 2 });
    }

    private static SceneObject AddSlab(SceneObject broken, int x, int z, Surface surface)
    {
        // For x 1 and z 3 the middle is (1, 0, 1).
        var (index, middle) = (z * Along + x, new Vector3((x + 0.5f) * Slab - Size.X / 2, 0, (z + 0.5f) * Slab - Size.Z / 2));
        var slab = broken.AddChild("Slab", middle, new Vector3(Scatter.Wobble(index), 0, Scatter.Wobble(index, 1)) * Tilt);
        Vector3[] corners = [Corner(x, z, surface), Corner(x, z + 1, surface), Corner(x + 1, z + 1, surface), Corner(x + 1, z, surface)];
        // Taken relative to the middle, so that the slab shrinks and tilts about its own centre.
        // At 0.93 of 2 m, straight slabs leave cracks of 14 cm.
        Vector3[] outline = [.. corners.Select(corner => (corner - middle) * Fit)];
        // Crooked slabs differ, so each index has its own mesh. Without stray all twelve outlines
        // are equal and share the one under 0.
        slab.AddMesh(Mesh.Shared(("slab", surface.Stray > 0 ? index : 0, surface), kit => SlabModel(kit, outline, surface)));

        // No tilted edge may catch what stands on the road and is to be kicked away.
        AddGround(slab, new(Slab, Thickness, Slab)).Center += Vector3.Down * Slab * Mathx.Sin(Tilt);
        return slab;
    }

    /// <summary>Corners stray from the grid, but never out of the length, and alike at both its ends.</summary>
    private static Vector3 Corner(int x, int z, Surface surface) => new(
        x * Slab - Size.X / 2 + (x % Along == 0 ? 0 : Scatter.Wobble(z, 2) * 0.9f * surface.Stray),
        0,
        z * Slab - Size.Z / 2 + (z % Across == 0 ? 0 : Scatter.Wobble(z * Along + x % Along, 3) * 0.7f * surface.Stray));

    private static void SlabModel(MeshKit kit, Vector3[] outline, Surface surface)
    {
        Vector3[] foot = [.. outline.Select(corner => corner * 0.8f + Vector3.Down * Thickness)];
        kit.Face(Vector3.Up, surface.Top, outline);
        kit.Face(Vector3.Down, surface.Core.Darker(0.2f), foot);
        // Goes round the edges starting with the closing one: 3-0, 0-1, 1-2, 2-3. The sum of two
        // corners serves as the outward direction, which works only because the outline is centred
        // on zero.
        for (var (from, to) = (outline.Length - 1, 0); to < outline.Length; from = to++)
            kit.Face(outline[from] + outline[to], surface.Core, outline[from], outline[to], foot[to], foot[from]);
    }

    /// <param name="Stray">How crooked its cracks are, from 0 to 1.</param>
    /// <param name="Bed">What shows where it has fallen.</param>
    private sealed record Surface(Paint Top, Paint Core, float Stray, Mesh Bed, Action<MeshKit> Markings);
}
