using Vantors.Engine.Drawing;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Fills what the meshes have left empty with the sky.</summary>
internal sealed class SkyPass(Device device, Texture noise)
{
    private Shader? _day;
    private Shader? _night;

    public void Draw(in View view, Sky sky)
    {
        var shader = sky.Night > 0 ? _night ??= new(device, "sky", "STARS") : _day ??= new(device, "sky");
        shader.Use();
        shader.Set("right", view.Right * view.HalfSize.X);
        shader.Set("up", view.Up * view.HalfSize.Y);
        shader.Set("forward", view.Forward);
        shader.Set("noise", noise, unit: 1);
        device.DrawFullQuad();
    }
}
