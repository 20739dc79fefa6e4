/*
 * Builds the guns as meshes of boxes and rods and says where their shots leave the barrel. Each
 * gun hands Make a callback with its own shapes; Make sets the common grip first, runs the
 * callback on the same kit, and puts the muzzle at the barrel's height and the given length. The
 * guns are made once, when the class is initialised, and shared from then on.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Characters.Tailoring.Dyes;

namespace Vantors.Content.Characters;

/// <summary>A gun whose origin is its grip and whose barrel points along +z.</summary>
public sealed record EnemyGun(string Name, Mesh Mesh, Vector3 Muzzle)
{
    /// <summary>
    /// Worked out once, at construction. A copy made by "with" under another Name would keep the
    /// old key.
    /// </summary>
    public string Key { get; } = $"Characters/Guns/{Name}.prefab";
}

/// <summary>What enemies shoot with: plain, dark guns with a touch of red.</summary>
public static class EnemyGuns
{
    private const float BarrelHeight = 0.11f;

    public static EnemyGun Pistol { get; } = Make("Pistol", length: 0.38f, kit =>
    {
        kit.Box(new(0, BarrelHeight, 0.13f), new(0.08f, 0.095f, 0.4f), Silver, 0.022f);
        kit.Box(new(0, 0.055f, 0.11f), new(0.068f, 0.05f, 0.32f), Dark, 0.012f);
        kit.Box(new(0, 0.168f, 0.29f), new(0.022f, 0.03f, 0.035f), Red, 0.006f);
        Tube(kit, 0.3f, 0.38f, 0.026f, Ink);
    });

    /// <summary>Short enough for one hand and long enough for two, so it suits every pose.</summary>
    public static EnemyGun Carbine { get; } = Make("Carbine", length: 0.56f, kit =>
    {
        kit.Box(new(0, 0.105f, 0.07f), new(0.09f, 0.125f, 0.36f), Silver, 0.025f);
        kit.Box(new(0, 0.095f, 0.31f), new(0.1f, 0.11f, 0.18f), Leather, 0.03f);
        kit.Box(new(0, 0.18f, 0.02f), new(0.04f, 0.04f, 0.12f), Dark, 0.01f);
        using (kit.At(new(0, -0.04f, 0.16f), pitch: -14))
            kit.Box(Vector3.Zero, new(0.055f, 0.21f, 0.085f), Dark, 0.015f);
        Tube(kit, 0.38f, 0.5f, 0.025f, Plate);
        // Starts at 0.48, before the thinner tube ends at 0.5, so no gap shows between them.
        Tube(kit, 0.48f, 0.56f, 0.04f, Dark);
    });

    public static EnemyGun Shotgun { get; } = Make("Shotgun", length: 0.72f, kit =>
    {
        kit.Box(new(0, 0.1f, 0.05f), new(0.11f, 0.13f, 0.28f), Silver, 0.025f);
        kit.Box(new(0, 0.06f, 0.3f), new(0.12f, 0.08f, 0.24f), Tan, 0.03f);
        using (kit.At(new(0, 0.065f, -0.2f), pitch: -12))
            kit.Box(Vector3.Zero, new(0.075f, 0.15f, 0.26f), Tan, 0.03f);
        // The rods lie 0.034 to each side with a radius of 0.037, so the two barrels merge
        // slightly in the middle.
        kit.Mirrored(() => kit.Rod(new(0.034f, 0.12f, 0.15f), new(0.034f, 0.12f, 0.72f), 0.037f, Silver));
    });

    public static EnemyGun Minigun { get; } = Make("Minigun", length: 0.86f, kit =>
    {
        Tube(kit, -0.12f, 0.32f, 0.125f, Plate);
        Tube(kit, 0.04f, 0.14f, 0.135f, Paint.Gloss(Red));
        Tube(kit, 0.5f, 0.55f, 0.108f, Gold);
        Tube(kit, 0.75f, 0.81f, 0.108f, Gold);
        kit.Box(new(0, -0.08f, 0.2f), new(0.17f, 0.18f, 0.2f), Olive);
        // The pitch lays the kit's y axis along the barrel: rods from y 0.3 to 0.86 run forward to
        // z 0.86, the gun's length. They begin inside the body, which ends at 0.32, and the gold
        // bands enclose them, as 0.066 + 0.027 is less than 0.108.
        using (kit.At(new(0, BarrelHeight, 0), pitch: 90))
            kit.Around(6, _ => kit.Rod(new(0, 0.3f, 0.066f), new(0, 0.86f, 0.066f), 0.027f, Silver, 6));
    });

    public static IEnumerable<EnemyGun> All => [Pistol, Carbine, Shotgun, Minigun];

    /// <summary>
    /// Nothing checks length against the shapes, so it has to be changed together with the far end
    /// of the barrel.
    /// </summary>
    private static EnemyGun Make(string name, float length, Action<MeshKit> build) => new(name, Mesh.Build(kit =>
    {
        // The tilt ends with this block, so it doesn't reach the shapes that the callback adds.
        using (kit.At(new(0, -0.01f, -0.01f), pitch: 15))
            kit.Box(Vector3.Zero, new(0.06f, 0.2f, 0.085f), Ink, 0.02f);
        build(kit);
    }), new Vector3(0, BarrelHeight, length));

    private static void Tube(MeshKit kit, float from, float to, float radius, Paint paint) =>
        kit.Rod(new(0, BarrelHeight, from), new(0, BarrelHeight, to), radius, paint, 10);
}
