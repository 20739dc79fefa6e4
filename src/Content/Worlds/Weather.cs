using Vantors.Engine.Drawing;

namespace Vantors.Content.Worlds;

/// <summary>What falls from a world's sky.</summary>
internal static class Weather
{
    public static void Snow(SceneObject root) => root.Add<Flurry>();

    public static void Rain(SceneObject root) => root.Add(
        new Flurry { Shape = SpriteShape.Ribbon, Color = Color.Hex(0xE0F0FF, 0.5f), Size = 0.016f, Length = 0.7f, Sinking = 13 });

    public static void Leaves(SceneObject root) =>
        root.Add(new Flurry { Shape = SpriteShape.Shard, Color = Color.Hex(0xFFA830), Size = 0.07f, Sinking = 0.7f });
}
