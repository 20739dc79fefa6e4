using Silk.NET.OpenGL;
using Vantors.Engine.Desktop.Gpu.Passes;
using Vantors.Engine.Drawing;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>Draws things in space: shadow map, solids, outlines, sky, see-through meshes, sprites.</summary>
public sealed class SceneRenderer
{
    /// <summary>As a share of the picture's height: 1.6 pixels of 720.</summary>
    private const float OutlineWidth = 1.6f / 720;

    private readonly Device _device;
    private readonly DrawList _list = new();
    private readonly SettingBuffer _setting;
    private readonly ShadowMap _shadows;
    private readonly MeshPasses _meshes;
    private readonly SkyPass _sky;
    private readonly SpritePass _sprites;

    public SceneRenderer(Device device)
    {
        var noise = Noise.Create(device);
        _device = device;
        _setting = new SettingBuffer(device.Gl);
        _shadows = new ShadowMap(device);
        _meshes = new MeshPasses(device, _shadows);
        _sky = new SkyPass(device, noise);
        _sprites = new SpritePass(device, noise);
    }

    /// <summary>Fills a surface with the world.</summary>
    public void DrawWorld(in View view, Surface target, Quality quality)
    {
        _list.CollectWorld(view);
        DrawListed(target, quality);
    }

    /// <summary>Draws all that the scene may come to show, to no purpose but that its meshes and shaders then exist.</summary>
    public void WarmUp(in View view, Surface scrap, Quality quality)
    {
        _meshes.ForgetMeshes();
        _list.CollectEverything(view);
        DrawListed(scrap, quality);
        BeginSolids();
        _meshes.RehearseEffects(_list);
        _device.ResetState();
    }

    /// <summary>
    /// Draws an object and all below it over what an area of a surface shows already, in daylight from behind the viewer's shoulder.
    /// Afterwards the whole surface is bound again and nothing is clipped.
    /// </summary>
    public void DrawObject(SceneObject root, in View view, Surface target, PixelRect area, PixelRect? clip = null)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return;

        _list.Collect(root, view);
        _shadows.Skip();
        _setting.Upload(view, Sky.Day, view.Rotation * Sky.Day.ToSun, Fog.None, _shadows);
        target.Bind();
        _device.SetViewport(area);
        _device.SetClip(area.Within(clip ?? area));
        _device.Gl.Clear(ClearBufferMask.DepthBufferBit);
        BeginSolids();
        _meshes.DrawSolids(_list, 2 * view.HalfSize.Y * OutlineWidth * target.Height / area.Height);
        DrawSeeThrough();
        target.Bind();
    }

    internal void EndFrame() => _meshes.EndFrame();

    private void DrawListed(Surface target, Quality quality)
    {
        if (quality.CoarseFarFigures)
            _list.CoarsenFarFigures();

        var (view, sky, radius) = (_list.View, Atmosphere.Sky, Atmosphere.ShadowRadius);
        _shadows.Begin(sky.ToSun, view.Eye + view.Forward * radius * 0.8f, radius, quality.ShadowSize, quality.SoftShadows);
        _setting.Upload(view, sky, sky.ToSun, Atmosphere.Fog, _shadows);
        BeginSolids();
        _meshes.DrawShadows(_list);

        target.Clear(sky.Horizon);
        _meshes.DrawSolids(_list, 2 * view.HalfSize.Y * OutlineWidth);
        _device.Gl.Disable(EnableCap.CullFace);
        _sky.Draw(view, sky);
        DrawSeeThrough();
    }

    private void BeginSolids()
    {
        _device.Gl.Enable(EnableCap.DepthTest);
        _device.Gl.Enable(EnableCap.CullFace);
        _device.Gl.Disable(EnableCap.Blend);
    }

    private void DrawSeeThrough()
    {
        _device.Gl.DepthMask(false);
        _device.Gl.Enable(EnableCap.Blend);
        _device.Gl.Enable(EnableCap.CullFace);
        _meshes.DrawSeeThrough(_list);
        _device.Gl.Disable(EnableCap.CullFace);
        _sprites.Draw(_list.Sprites);
        _device.ResetState();
    }
}
