using Vantors.Engine.Drawing;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Fills what the meshes have left empty with the sky.</summary>
internal sealed class SkyPass(Device device, Texture noise)
{
    private readonly Shader _day = new(device, "sky");
    private readonly Shader _night = new(device, "sky", "STARS");

    public void Draw(in View view, Sky sky)
    {
        var shader = sky.Night > 0 ? _night : _day;
        shader.Use();
        shader.Set("right", view.Right * view.HalfSize.X);
        shader.Set("up", view.Up * view.HalfSize.Y);
        shader.Set("forward", view.Forward);
        shader.Set("noise", noise, unit: 1);
        device.DrawFullQuad();
    }
}
