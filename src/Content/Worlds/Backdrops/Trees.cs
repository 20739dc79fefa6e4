/*
 * Builds low-polygon plants as shadowless meshes, mostly by turning outlines of radius and height
 * around an upright axis. The static fields are built once and shared, while Shrub and Leafy make
 * a new mesh on each call, so callers wanting another colour should keep the result.
 */
using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>Trees of a few dozen triangles, about five high.</summary>
internal static class Trees
{
    public const int Snow = 0xF4F9FF;

    private const int Bark = 0x8A5A3A;

    public static readonly Mesh Green = Leafy(0x50C048);
    public static readonly Mesh Lime = Leafy(0x8CD846);
    public static readonly Mesh Blossom = Leafy(0xFFA8CC);
    public static readonly Mesh Amber = Leafy(0xFFB83C);
    public static readonly Mesh Fir = Conifer(0x249C64, 0x3CB870);
    public static readonly Mesh SnowyFir = Conifer(0x1F9C78, Snow);
    public static readonly Mesh Bush = Shrub(0x48B850);

    public static readonly Mesh Poplar = MeshShapes.Shadowless(kit =>
        kit.Lathe(0x3CAC58, 6, new(0.2f, 0), new(0.25f, 0.6f), new(1.05f, 1.6f), new(0.85f, 4), new(0, 6.5f)));

    public static readonly Mesh Palm = MeshShapes.Shadowless(kit =>
    {
        // The trunk ends at this point and the fronds start from it, so moving it keeps the two
        // joined.
        Vector3 crown = new(0.9f, 5.4f, 0);
        kit.Pipe([Vector3.Zero, new(0.15f, 2, 0), new(0.5f, 4, 0), crown], 0.19f, 0xC08C58, 4);
        using (kit.At(crown))
            kit.Around(7, i => Frond(kit, i % 2 == 0 ? 0x2CB454 : 0x68D44C, lift: 0.5f + i % 3 * 0.25f));
    });

    public static Mesh Shrub(Paint leaves) => MeshShapes.Shadowless(kit =>
        kit.Lathe(leaves, 7, new(0.6f, 0), new(0.8f, 0.35f), new(0.55f, 0.8f), new(0, 0.95f)));

    public static Mesh Leafy(Paint leaves) => MeshShapes.Shadowless(kit =>
    {
        kit.Lathe(Bark, 4, new(0.32f, 0), new(0.2f, 2));
        // The crown starts at 1.5, below the trunk's top at 2, so no gap shows between them.
        kit.Lathe(leaves, 8, new(0, 1.5f), new(1.35f, 1.9f), new(1.75f, 2.9f), new(1.25f, 4), new(0, 4.5f));
        using (kit.At(new(0.75f, 3.3f, 0.3f), roll: -20))
            kit.Lathe(leaves.Lighter(0.2f), 6, new(0.8f, 0), new(1.05f, 0.6f), new(0.7f, 1.3f), new(0, 1.55f));
    });

    private static Mesh Conifer(Paint needles, Paint tips) => MeshShapes.Shadowless(kit =>
    {
        kit.Lathe(Bark, 3, new(0.28f, 0), new(0.24f, 1));
        kit.Stack(3, 1.25f, tier =>
        {
            // Tiers shrink to 1, 0.78 and 0.56 of full size, and the 25 degree turns keep their
            // edges from lining up.
            using var shrunk = kit.At(Vector3.Up * 0.8f, yaw: tier * 25, scale: 1 - tier * 0.22f);
            kit.Lathe(needles, 7, new(1.7f, 0), new(1.15f, 0.75f));
            // The tips start at 0.68, just under the needles' top at 0.75, and slightly wider, so
            // they overhang like a cap.
            kit.Lathe(tips, 7, new(1.25f, 0.68f), new(0, 2.3f));
        });
    });

    private static void Frond(MeshKit kit, Paint paint, float lift)
    {
        Vector3 ridge = new(0, lift, 1.3f), tip = new(0, lift - 1.3f, 2.9f);
        foreach (var side in MeshKit.Sides)
        {
            Vector3 edge = new(side * 0.55f, lift - 0.3f, 1.4f);
            foreach (var end in (Vector3[])[Vector3.Zero, tip])
            {
                // Each triangle is laid twice, facing up and down, so that a frond shows from
                // below as well.
                kit.Face(Vector3.Up, paint, end, edge, ridge);
                kit.Face(Vector3.Down, paint, end, edge, ridge);
            }
        }
    }
}
