using Vantors.Engine.Drawing;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Draws all sprites of a picture in one call.</summary>
internal sealed class SpritePass(Device device, Texture noise)
{
    private readonly Shader _shader = new(device, "sprite");
    private readonly QuadBatch<Quad> _quads = new(device);

    public void Draw(SpriteList sprites)
    {
        for (var i = 0; i < sprites.Count; i++)
        {
            ref readonly var sprite = ref sprites[i];
            _quads.Add(new Quad(
                new(sprite.Center, (float)sprite.Shape), new(sprite.Right, sprite.Seed), new(sprite.Up, 0), new(sprite.Flare, 0),
                sprite.Color, sprite.EndColor ?? sprite.Color));
        }

        _shader.Use();
        _shader.Set("noise", noise, unit: 1);
        _quads.Flush();
    }

    private readonly record struct Quad(
        Vector4 Center, Vector4 Right, Vector4 Up, Vector4 Flare, Color Color, Color EndColor);
}
