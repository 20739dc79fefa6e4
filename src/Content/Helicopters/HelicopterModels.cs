/*
 * Puts each livery of the three lists into the catalog as a template and two materials, under
 * paths made from its name. The template's callback sets the hull's mesh on the root, then mounts
 * the main and the tail rotor through one shared method. The materials are the ones that the
 * livery caches, so a template and its catalog entries use the same objects.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.Utilities;

namespace Vantors.Content.Helicopters;

/// <summary>The templates and materials of the helicopter skins.</summary>
public static class HelicopterModels
{
    /// <summary>
    /// Pitched by 90 so that the hub's axis runs along the mount's z, the way the rotor's sprite
    /// faces.
    /// </summary>
    private static readonly Mesh Hub = MeshShapes.Shadowless(kit =>
    {
        using var upright = kit.At(pitch: 90);
        kit.Rod(new(0, -0.3f, 0), Vector3.Zero, 0.08f, Airframe.Chrome);
        kit.Ball(new(0, 0.03f, 0), new(0.46f, 0.24f, 0.46f), Livery.Trim);
        kit.Around(4, _ => kit.Box(new(0, 0, 0.4f), new(0.13f, 0.05f, 0.5f), Airframe.Steel, bevel: 0));
    });

    public static void Register(AssetCatalog catalog)
    {
        foreach (var livery in WorkLiveries.All.Concat(FancyLiveries.All).Concat(EventLiveries.All))
        {
            catalog.AddTemplate($"Helicopters/{livery.Name}.prefab", root => Assemble(root, livery));
            catalog.Add($"Helicopters/{livery.Name}.mat", () => livery.Material);
            catalog.Add($"Helicopters/{livery.Name} rotor.mat", () => livery.RotorMaterial);
        }
    }

    private static void Assemble(SceneObject root, Livery livery)
    {
        root.AddMesh(livery.Mesh, livery.Material);
        AddRotor(root.AddChild("Rotor", new(0, 2.45f, -0.1f), new(-90, 0, 0)), livery, diameter: 6.2f);
        var tail = root.AddChild("TailRotor", new(0.2f, 1.85f, -4.68f), new(0, 90, 0));
        // The scale shrinks sprite and hub together: a diameter of 3 times 0.45 leaves a rotor
        // 1.35 across.
        tail.LocalScale = new Vector3(0.45f);
        AddRotor(tail, livery, diameter: 3);
    }

    // Solid blades would flicker across the view, so all but their roots are a sprite that lets it through.
    private static void AddRotor(SceneObject mount, Livery livery, float diameter)
    {
        var blur = Color.Hex(0x2A2C54, LowProfile.UsualOpacity);
        mount.Add(new SpriteRenderer { Shape = SpriteShape.Rotor, Size = new(diameter), Color = blur, SeedSpeed = 14 });
        var hub = mount.AddChild("Hub");
        hub.AddMesh(Hub, livery.RotorMaterial).HasShadows = false;
        hub.Add(new Rotator { Speed = 800 });
    }
}
