using Vantors.Engine.Drawing;

namespace Vantors.Content.Effects;

/// <summary>The solid things that effects throw about, each about one unit large.</summary>
internal static class EffectMeshes
{
    private const int Gold = 0xFFC42E;

    public static readonly Mesh Casing = Mesh.Build(kit =>
    {
        kit.Rod(new(0, 0, -0.5f), new(0, 0, 0.5f), 0.2f, Paint.Gloss(Gold), sides: 6);
        kit.Rod(new(0, 0, -0.55f), new(0, 0, -0.42f), 0.25f, Paint.Gloss(0xE09018), sides: 6);
    });

    public static readonly Mesh Coin = Mesh.Build(kit =>
    {
        kit.Rod(new(0, 0, -0.07f), new(0, 0, 0.07f), 0.5f, Paint.Gloss(Gold), sides: 10);
        kit.Rod(new(0, 0, -0.1f), new(0, 0, 0.1f), 0.33f, Paint.Glow(0xFFE070), sides: 10);
    });

    public static readonly Mesh Nut =
        Mesh.Build(kit => kit.Torus(Vector3.Zero, 0.36f, 0.17f, Paint.Gloss(0xB8C4DC), sides: 6, tubeSides: 4));

    public static Mesh Chip(int color) =>
        Mesh.Shared(("effect chip", color), kit => kit.Box(Vector3.Zero, new(1, 0.5f, 0.7f), color, bevel: 0.1f, taper: 0.7f));

    public static Mesh Gob(int color) =>
        Mesh.Shared(("effect gob", color), kit => kit.Ball(Vector3.Zero, new Vector3(0.85f, 1.15f, 0.85f), Paint.Gloss(color), 6));

    public static Mesh Splinter(int color) =>
        Mesh.Shared(("effect splinter", color), kit => kit.Box(Vector3.Zero, new(0.26f, 1, 0.1f), color, bevel: 0.02f, taper: 0.5f));
}
