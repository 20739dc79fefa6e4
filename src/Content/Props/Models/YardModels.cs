/*
 * Draws street and building site props, each a Model made of its outer size and a callback that
 * shapes it with a MeshKit. PropParts.AddSolid shows the mesh and makes the size a collision box
 * standing on the object's origin, so shapes start at y 0 and the size has to be changed by hand
 * along with them. Parts that repeat are drawn once and turned by Around or reflected by Mirrored.
 * No model here needs another.
 */
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Models;

/// <summary>What stands on building sites, in yards and along streets.</summary>
internal static class YardModels
{
    public static readonly Model Crate = new(0.8f, 0.8f, 0.8f, kit =>
    {
        // The core spans 0.03 to 0.77, so the frame stands 3 cm proud of it.
        kit.Box(new(0, 0.4f, 0), new(0.74f), Paint.Planks(Wood), 0);
        kit.Around(4, _ =>
        {
            kit.Block(new(0.34f, 0, 0.34f), new(0.12f, 0.8f, 0.12f), LightWood, 0.02f);
            // The rails lie at y 0.058 and 0.742. They reach out to 0.397, just short of the
            // posts' 0.4, so that the faces never coincide, and at 0.58 long they run 1 cm into
            // the post at either end.
            foreach (var side in MeshKit.Sides)
                kit.Box(new(0, 0.4f + side * 0.342f, 0.342f), new(0.58f, 0.11f, 0.11f), LightWood, 0);
            using (kit.At(new(0, 0.4f, 0.36f), roll: 45))
                kit.Box(Vector3.Zero, new(0.86f, 0.1f, 0.06f), LightWood, 0);
        });
    });

    public static readonly Model CardboardBox = new(0.7f, 0.55f, 0.6f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.7f, 0.55f, 0.6f), 0xDCA868, 0.025f);
        // The tape tops out at 0.557 and is 0.612 deep, a few millimetres more than the box, so it
        // shows on the top and down both ends.
        kit.Block(new(0, 0.36f, 0), new(0.13f, 0.197f, 0.612f), Cream, 0);
        kit.Around(2, _ => kit.Plate(new(0.2f, 0.16f, 0.29f), 0.18f, 0.14f, Teal));
    });

    public static readonly Model Pallet = new(1.2f, 0.5f, 1, kit =>
    {
        for (var layer = 0; layer < 3; layer++)
        {
            // A layer is 0.165 high, 0.12 of runner and 0.045 of board, so three make 0.495. The
            // placement ends with each pass, which keeps the turns from adding up.
            using var place = kit.At(new(0, layer * 0.165f, 0), yaw: Scatter.Wobble(layer) * 9);
            for (var i = -1; i <= 1; i++)
                kit.Block(new(0, 0, i * 0.43f), new(1.16f, 0.12f, 0.11f), Wood, 0);
            for (var i = -2; i <= 2; i++)
                kit.Block(new(i * 0.25f, 0.12f, 0), new(0.19f, 0.045f, 1), LightWood, 0);
        }
    });

    public static readonly Model GarbageBag = new(0.7f, 0.75f, 0.7f, kit =>
    {
        var film = Paint.Gloss(0x3C5C78);
        kit.Ball(new(0, 0.28f, 0), new Vector3(0.72f, 0.6f, 0.64f), film, 8, 0.8f);
        kit.Ball(new(0.12f, 0.4f, 0.1f), 0.42f, film, 6);
        // The neck widens from 0.05 to 0.14 and is about 0.076 at y 0.61, where the tie of radius
        // 0.07 grips it.
        kit.Rod(new(0, 0.54f, 0), new(0.04f, 0.78f, 0), 0.05f, film, 6, 0.14f);
        kit.Torus(new(0, 0.61f, 0), 0.07f, 0.025f, Gold, 6, 4);
    });

    public static readonly Model TrashCan = new(0.6f, 0.95f, 0.6f, kit =>
    {
        kit.Rod(Vector3.Zero, new(0, 0.78f, 0), 0.26f, Green, 12, 0.31f);
        // The ribs follow the slope of the wall: at y 0.1 the wall's radius is 0.266 and a rib
        // reaches 0.275. New radii for the can need new ribs.
        kit.Around(8, _ => kit.Beam(new(0, 0.1f, 0.255f), new(0, 0.68f, 0.295f), 0.04f, Green.Darker(0.25f), 0));
        kit.Lathe(Green.Lighter(0.25f), 12, new(0, 0.76f), new(0.34f, 0.76f), new(0.34f, 0.82f), new(0.2f, 0.9f), new(0, 0.92f));
        kit.Box(new(0, 0.94f, 0), new(0.2f, 0.05f, 0.06f), Steel, 0);
    });

    public static readonly Model TrafficCone = new(0.46f, 0.72f, 0.46f, kit =>
    {
        kit.Block(Vector3.Zero, new(0.46f, 0.06f, 0.46f), Orange, 0.02f);
        kit.Rod(new(0, 0.04f, 0), new(0, 0.72f, 0), 0.18f, Orange, 10, 0.05f);
        // The cone's radius is about 0.127 at y 0.32 and 0.096 at 0.48, so the band lies 1 cm
        // outside it. It has the same 10 sides, or the cone's edges would poke through.
        kit.Lathe(White, 10, new(0.138f, 0.32f), new(0.106f, 0.48f));
    });

    public static readonly Model Bench = new(1.7f, 0.9f, 0.6f, kit =>
    {
        kit.Mirrored(() =>
        {
            kit.Pipe([new(0.7f, 0, 0.26f), new(0.7f, 0.4f, 0.22f), new(0.7f, 0.4f, -0.2f), new(0.7f, 0.9f, -0.3f)], 0.045f, Teal);
            kit.Beam(new(0.7f, 0, -0.28f), new(0.7f, 0.4f, -0.18f), 0.07f, Teal, 0);
        });
        for (var i = 0; i < 3; i++)
            kit.Box(new(0, 0.46f, 0.2f - i * 0.17f), new(1.7f, 0.06f, 0.14f), LightWood, 0.02f);
        // The second board sits 0.19 higher and 0.04 farther back, which matches the lean of the
        // pipe behind it, 0.1 back over 0.5 of height.
        for (var i = 0; i < 2; i++)
            kit.Box(new(0, 0.64f + i * 0.19f, -0.2f - i * 0.04f), new(1.7f, 0.15f, 0.06f), LightWood, 0.02f);
    });

    public static readonly Model Bush = new(1.3f, 1, 1, kit =>
    {
        kit.Ball(new(-0.25f, 0.4f, 0), new Vector3(0.9f, 0.85f, 0.95f), Leaf, 7);
        kit.Ball(new(0.3f, 0.35f, 0.05f), 0.75f, Leaf, 7);
        kit.Ball(new(0.05f, 0.68f, 0), 0.68f, YoungLeaf, 7);
        // Seven is odd, so the colours do not quite alternate: flowers 6 and 0 are neighbours and
        // both pink.
        kit.Around(7, i => kit.Ball(new(0, 0.55f + Scatter.Wobble(i) * 0.12f, 0.46f), 0.13f, i % 2 == 0 ? Pink : Cream, 5));
    });

    public static readonly Model Barricade = new(1.3f, 1.25f, 0.4f, kit =>
    {
        kit.Mirrored(() => kit.Block(new(0.48f, 0, 0), new(0.14f, 0.3f, 0.5f), Steel, taper: 0.5f));
        kit.Block(new(0, 0.1f, 0), new(1.3f, 1.15f, 0.12f), Paint.Gloss(0x6C84B8), 0.05f);
        kit.Around(2, _ =>
        {
            kit.HazardBand(new(0, 1.02f, 0.055f), 1.18f, 0.22f);
            kit.Grille(new(0, 0.52f, 0.055f), 1.05f, 0.6f, 3, Paint.Gloss(0x52689C));
        });
    });

    public static readonly Model Hydrant = new(0.44f, 0.9f, 0.44f, kit =>
    {
        kit.Lathe(Gold, 10, new(0, 0), new(0.22f, 0), new(0.22f, 0.08f), new(0.15f, 0.1f), new(0.15f, 0.62f), new(0.2f, 0.63f));
        // This profile begins at the point where the gold one ends, (0.2, 0.63); move both
        // together or a gap opens.
        kit.Lathe(Blue, 10, new(0.2f, 0.63f), new(0.2f, 0.69f), new(0.15f, 0.72f), new(0.1f, 0.83f), new(0, 0.86f));
        kit.Rod(new(0, 0.84f, 0), new(0, 0.92f, 0), 0.04f, Chrome, 6);
        kit.Rod(new(-0.26f, 0.48f, 0), new(0.26f, 0.48f, 0), 0.07f, Blue);
        kit.Rod(new(0, 0.4f, 0), new(0, 0.4f, 0.24f), 0.09f, Chrome);
    });

    public static readonly Model Plank = new(2.6f, 0.1f, 0.42f, kit => kit.Block(Vector3.Zero, new(2.6f, 0.1f, 0.42f), LightWood, 0.025f));

    /// <summary>One end of a scaffold, 2 m high.</summary>
    public static readonly Model Trestle = new(0.12f, 2, 1.3f, kit =>
    {
        kit.Around(2, _ =>
        {
            kit.Rod(new(0, 0, 0.62f), new(0, 2, 0.62f), 0.055f, Orange, 6);
            kit.Block(new(0, 0, 0.62f), new(0.22f, 0.05f, 0.22f), Steel, 0);
        });
        // The rungs sit at 0.49 to 1.96, the highest just under the top of the posts.
        for (var rung = 1; rung <= 4; rung++)
            kit.Rod(new(0, rung * 0.49f, -0.62f), new(0, rung * 0.49f, 0.62f), 0.04f, Chrome, 6);
    });

    public static readonly Model Billboard = new(2.6f, 3.1f, 0.24f, kit =>
    {
        kit.Mirrored(() => kit.Block(new(0.9f, 0, 0), new(0.16f, 1.3f, 0.16f), Steel));
        kit.Mirrored(() => kit.Block(new(0.9f, 0.25f, 0), new(0.26f, 0.4f, 0.26f), Red));
        kit.Block(new(0, 1.2f, 0), new(2.6f, 1.9f, 0.2f), White, 0.07f);
        kit.Around(2, _ =>
        {
            kit.Plate(new(0, 2.15f, 0.095f), 2.36f, 1.66f, Teal);
            // The origin moves to the middle of the board, 1.2 plus half of 1.9, so the picture is
            // laid out around zero. The move ends with the callback, before the other face is
            // drawn.
            using var poster = kit.At(new Vector3(0, 2.15f, 0.11f));
            kit.Prism([new(0.62f, -0.7f), new(0.9f, 0.05f), new(0.34f, 0.05f)], 0.04f, LightWood, 0);
            kit.Ball(new(0.62f, 0.16f, 0), new Vector3(0.66f, 0.5f, 0.12f), Pink);
            kit.Ball(new(0.62f, 0.48f, 0), new Vector3(0.5f, 0.42f, 0.16f), Cream);
            kit.Plate(new(-0.45f, 0.4f, 0), 1.1f, 0.28f, Gold);
            kit.Grille(new(-0.55f, -0.25f, 0), 0.9f, 0.7f, 3, Cream);
        });
    });
}
