using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds;

/// <summary>What falls from a world's sky.</summary>
internal static class Weather
{
    public static void Snow(SceneObject root) => root.Add<Flurry>();

    public static void Rain(SceneObject root) => root.Add(
        new Flurry { Shape = SpriteShape.Ribbon, Colors = [Color.Hex(0xE0F0FF, 0.5f)], Size = 0.016f, Length = 0.7f, Sinking = 13 });

    public static void Leaves(SceneObject root) => root.Add(new Flurry
    {
        Shape = SpriteShape.Disc,
        Colors = [Color.Hex(0xFFA830), Color.Hex(0xF07828), Color.Hex(0xE8C840)],
        Size = 0.09f,
        Sinking = 0.7f,
        Tumbling = 0.5f,
    });
}
