/*
 * Makes the meshes of flying shots, each centred near the origin with its front towards +z. Shapes
 * with one fixed look are static fields built once, while Grenade and Rocket build a new mesh at
 * each call, so callers should keep the result. Arrow serves both bolts. The projectile templates
 * scale these meshes up, and some guns also show one as their load, so a change of size here is
 * seen in both places.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.MeshShapes;
using static Vantors.Content.Weapons.Models.Enamels;

namespace Vantors.Content.Weapons.Models;

/// <summary>The things that guns fire, flying along +z.</summary>
internal static class Missiles
{
    /// <summary>What a paint ball may be filled with.</summary>
    public static readonly int[] BallColors = [Pink, Yellow, Lime, Orange, Violet, Azure];

    public static readonly Mesh Slug = Shadowless(kit =>
    {
        kit.Rod(new(0, 0, -0.07f), new(0, 0, 0.02f), 0.032f, Gold);
        kit.Ball(new(0, 0, 0.02f), new Vector3(0.06f, 0.06f, 0.14f), Paint.Gloss(Orange), 8);
    });

    /// <summary>White, to be tinted.</summary>
    public static readonly Mesh PaintBall = Shadowless(kit => kit.Ball(Vector3.Zero, 0.26f, Paint.Gloss(0xFFFFFF)));

    public static readonly Mesh EnemyShot =
        Shadowless(kit => kit.Ball(Vector3.Zero, new Vector3(0.17f, 0.17f, 0.26f), Paint.Glow(0xFFE8C0)));

    public static readonly Mesh Bolt = Arrow(Sand, Steel, Red, thickness: 0.014f);
    public static readonly Mesh FireBolt = Arrow(Red, Paint.Glow(Ember), Paint.Glow(Yellow), thickness: 0.017f);

    public static readonly Mesh Nail = Shadowless(kit =>
    {
        kit.Rod(new(0, 0, -0.2f), new(0, 0, 0.16f), 0.014f, Steel, 6);
        kit.Rod(new(0, 0, 0.16f), new(0, 0, 0.26f), 0.014f, Steel, 6, 0.001f);
        kit.Rod(new(0, 0, -0.22f), new(0, 0, -0.2f), 0.045f, Steel);
    });

    public static readonly Mesh Stake = Shadowless(kit =>
    {
        kit.Rod(new(0, 0, -0.28f), new(0, 0, 0.18f), 0.036f, Wood, 6);
        kit.Rod(new(0, 0, 0.18f), new(0, 0, 0.38f), 0.042f, Steel, 6, 0.002f);
        kit.Rod(new(0, 0, -0.24f), new(0, 0, -0.18f), 0.042f, Red, 6);
    });

    public static readonly Mesh Buckler = Mesh.Build(kit =>
    {
        // The profile is turned about the y axis, so the disc lies flat, with its domed side up.
        // At radius 0.13 the dome is about 0.031 high, which leaves the studs, centred at 0.032,
        // half sunk.
        kit.Lathe(Paint.Gloss(Orange), 16, new(0, 0), new(0.18f, 0), new(0.18f, 0.015f), new(0.1f, 0.04f), new(0, 0.05f));
        kit.Torus(new(0, 0.01f, 0), 0.18f, 0.02f, Steel, 16);
        kit.Ball(new(0, 0.045f, 0), new Vector3(0.11f, 0.07f, 0.11f), Gold);
        kit.Around(6, _ => kit.Ball(new(0, 0.032f, 0.13f), 0.03f, Snow, 6));
    });

    /// <summary>
    /// Ball sizes are full widths and rod radii are half widths: the shell reaches 0.12, so the
    /// band's 0.126 stands out by 0.006.
    /// </summary>
    public static Mesh Grenade(Paint shell, Paint band) => Shadowless(kit =>
    {
        kit.Ball(Vector3.Zero, new Vector3(0.24f, 0.24f, 0.3f), shell);
        kit.Rod(new(0, 0, -0.05f), new(0, 0, 0), 0.126f, band, 10);
    });

    /// <summary>
    /// The hull widens from 0.07 to 0.1 just where the nose starts at 0.1, so the joint is smooth.
    /// Colours come as plain ints because the nose colour is used twice, glossed on the tip and as
    /// it is on the fins.
    /// </summary>
    public static Mesh Rocket(int nose, int hull) => Shadowless(kit =>
    {
        kit.Rod(new(0, 0, -0.3f), new(0, 0, 0.12f), 0.07f, Paint.Gloss(hull), 10, 0.1f);
        kit.Rod(new(0, 0, 0.12f), new(0, 0, 0.38f), 0.1f, Paint.Gloss(nose), 10, 0.01f);
        using (kit.At(pitch: 90))
            kit.Around(4, _ => kit.Prism([new(0.05f, -0.08f), new(0.2f, -0.28f), new(0.2f, -0.38f), new(0.05f, -0.3f)], 0.025f, nose, 0));
    });

    private static Mesh Arrow(Paint shaft, Paint head, Paint feathers, float thickness) => Shadowless(kit =>
    {
        kit.Rod(new(0, 0, -0.28f), new(0, 0, 0.26f), thickness, shaft, 6);
        kit.Rod(new(0, 0, 0.24f), new(0, 0, 0.38f), 0.04f, head, 4, 0.002f);
        // Outlines are drawn in x and y; the pitch of 90 turns y into z, so negative y lies
        // towards the tail. The vanes start at x 0, inside the shaft, and so leave no gap.
        using (kit.At(pitch: 90))
            kit.Around(4, _ => kit.Prism([new(0, -0.1f), new(0.055f, -0.18f), new(0.055f, -0.29f), new(0, -0.25f)], 0.008f, feathers, 0));
    });
}
