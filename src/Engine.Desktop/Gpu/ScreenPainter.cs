/*
 * Draws flat canvases, either placed in the world or laid out on the screen. Each pass has the
 * paint list collect patches and sends them through Draw, which batches them under one shader and
 * one atlas. Screens go out as runs of patches, with the scene renderer drawing a 3D model between
 * two runs. Draw sets no depth state itself, so that is up to its callers.
 */
using Silk.NET.OpenGL;
using Vantors.Engine.Cameras;
using Vantors.Engine.Desktop.Gpu.Passes;
using Vantors.Engine.Drawing;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>Paints the canvases: all panels, letters and icons in one call, broken only where a 3D model lies between them.</summary>
internal sealed class ScreenPainter
{
    private readonly Device _device;
    private readonly SceneRenderer _scene;
    private readonly Shader _shader;
    private readonly QuadBatch<Patch> _quads;
    private readonly FieldAtlas _atlas;
    private readonly PaintList _list;

    public ScreenPainter(Device device, SceneRenderer scene)
    {
        (_device, _scene) = (device, scene);
        _shader = new Shader(device, "screen");
        _quads = new QuadBatch<Patch>(device);
        _atlas = new FieldAtlas(device);
        _list = new PaintList(_atlas);
    }

    public void WarmUp()
    {
        foreach (var field in DistanceField.Usual)
            _atlas.Locate(field);
    }

    /// <summary>Adds the canvases in the world to the bound surface, whose depth buffer still holds the world.</summary>
    public void PaintWorld(Camera camera)
    {
        var worldToClip = View.Of(camera).WorldToClip;
        _list.CollectWorld(camera, alwaysOnTop: false);
        _device.Gl.Enable(EnableCap.DepthTest);
        // Patches are hidden by the world but leave no depth behind, so among themselves the later
        // one covers the earlier.
        _device.Gl.DepthMask(false);
        Draw(_list.Patches, worldToClip);
        _device.ResetState();

        // The first set is already flushed, so the same list can be collected into again.
        _list.CollectWorld(camera, alwaysOnTop: true);
        Draw(_list.Patches, worldToClip);
    }

    public void PaintScreens(Surface target)
    {
        // Canvas points count from the centre, so half the extent lands on 1, the edge of clip
        // space.
        var canvasToClip = Matrix4x4.CreateScale(new Vector3(new Vector2(2) / Canvas.Extent, 0));
        var painted = 0;
        _atlas.MakeRoom();
        _list.CollectScreens();
        target.Bind();
        foreach (ref readonly var slot in _list.Models)
        {
            // PatchesBefore counts from the start of the list: with slots at 4 and 7 of 10
            // patches, the runs are 0 to 4, 4 to 7 and 7 to 10. Two models in a row give an empty
            // run, which Draw skips.
            Draw(_list.Patches[painted..slot.PatchesBefore], canvasToClip);
            painted = slot.PatchesBefore;
            DrawModel(slot, target);
        }

        Draw(_list.Patches[painted..], canvasToClip);
    }

    private static PixelRect PixelsOf(Area area, Surface target)
    {
        var size = new Vector2(target.Width, target.Height);
        // Moves the origin from the centre to the bottom-left corner: on a target 1000 pixels
        // wide, a quarter of the extent left of centre becomes -250 + 500 = 250.
        var min = Vector2.Round(area.Min / Canvas.Extent * size + size / 2);
        var extent = Vector2.Round(area.Size / Canvas.Extent * size);
        return new PixelRect((int)min.X, (int)min.Y, (int)extent.X, (int)extent.Y);
    }

    private void DrawModel(in ModelSlot slot, Surface target)
    {
        // Solid things cannot fade with their screen, so they shrink away instead.
        var area = Area.Around(slot.Area.Center, slot.Area.Size * slot.Alpha);
        if (slot.View.Frame(area.Size.X / area.Size.Y) is { } view)
            _scene.DrawObject(slot.View.Stage, view, target, PixelsOf(area, target), PixelsOf(slot.Clip, target));
    }

    private void Draw(ReadOnlySpan<Patch> patches, in Matrix4x4 toClip)
    {
        if (patches.IsEmpty)
            return;

        foreach (ref readonly var patch in patches)
            _quads.Add(patch);
        _shader.Use();
        _shader.Set("toClip", toClip);
        _shader.Set("atlas", _atlas.Texture, unit: 2);
        _quads.Flush();
    }
}
