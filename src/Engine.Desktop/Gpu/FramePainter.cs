using System.Diagnostics;
using Silk.NET.OpenGL;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>Paints all that the player sees in a frame: the world from the main camera, then the screens, with smooth edges.</summary>
public sealed class FramePainter
{
    /// <summary>Above this, pixels are so small that drawing four for each is a waste.</summary>
    private const int MostSupersampledPixels = 2560 * 1440;

    /// <summary>Shown where there is nothing else.</summary>
    internal static readonly Color Backdrop = Color.Hex(0x1B1F3B);

    private readonly Device _device;
    private readonly SceneRenderer _scene;
    private readonly ScreenPainter _screens;
    private readonly DeviceTimer _worldTimer;
    private Shader? _average;
    private Shader? _blurEdges;
    private Shader? _enlarge;
    private Surface? _draft;

    public FramePainter(Device device)
    {
        _device = device;
        _scene = new SceneRenderer(device);
        _screens = new ScreenPainter(device, _scene);
        _worldTimer = new DeviceTimer(device.Gl);
        Quality = device.IsSoftware ? Quality.Plain : Quality.High;
    }

    public Quality Quality { get; set; }

    /// <summary>What the device took to draw the world in one of the last frames, or null if that is not known yet.</summary>
    public float? WorldSeconds => _worldTimer.Seconds;

    /// <summary>How long the last picture waited for its target, as a window without a free buffer keeps it waiting.</summary>
    public float SecondsAwaited { get; private set; }

    /// <summary>Of the frame that was painted last.</summary>
    public DrawStatistics Statistics => _device.Statistics;

    public void Paint(Surface target)
    {
        if (Graphics.WantsWarmUp)
            WarmUp();

        _device.Statistics = default;
        if (Quality.Supersamples && CanDouble(target))
        {
            var draft = Draft(target.Width * 2, target.Height * 2);
            PaintWorld(draft);
            _screens.PaintScreens(draft);
            Resolve(draft, _average ??= new Shader(_device, "resolve"), target);
        }
        else
        {
            var draft = Draft(Scaled(target.Width), Scaled(target.Height));
            PaintWorld(draft);
            Resolve(draft, EdgeShader(), target);
            _screens.PaintScreens(target);
        }

        _scene.EndFrame();
    }

    /// <summary>Returns when the driver has done all that it was told. Only a stopwatch needs this.</summary>
    public void AwaitPicture() => _device.Gl.Finish();

    /// <summary>Paints the present frame into memory, at the size of the display.</summary>
    public Picture TakePicture() => TakePicture(Display.Width, Display.Height);

    /// <summary>Paints the present frame into memory, at another size of the display's shape.</summary>
    public Picture TakePicture(int width, int height)
    {
        using var target = Surface.Offscreen(_device, width, height);
        Paint(target);
        return target.Read();
    }

    private void WarmUp()
    {
        Graphics.WantsWarmUp = false;
        _screens.WarmUp();
        using var scrap = Surface.Offscreen(_device, 1, 1);
        if (Camera.Main is { } camera)
            _scene.WarmUp(View.Of(camera), scrap, Quality);
        _device.ReleaseCompiler();

        // Building meshes leaves tens of megabytes of garbage, which a fight would keep to its end.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    private bool CanDouble(Surface target) =>
        target.Width * target.Height <= MostSupersampledPixels && Math.Max(target.Width, target.Height) * 2 <= _device.LargestTexture;

    private int Scaled(int length) => Math.Max((int)(length * Quality.WorldScale), 1);

    private Shader EdgeShader() => Quality.WorldScale < 1
        ? _enlarge ??= new Shader(_device, "resolve", "EDGES", "STRETCH")
        : _blurEdges ??= new Shader(_device, "resolve", "EDGES");

    private void PaintWorld(Surface target)
    {
        if (Camera.Main is not { } camera)
        {
            target.Clear(Backdrop);
            return;
        }

        _worldTimer.Start();
        _scene.DrawWorld(View.Of(camera), target, Quality);
        _worldTimer.Stop();
        _screens.PaintWorld(camera);
    }

    private Surface Draft(int width, int height)
    {
        if (_draft?.Width == width && _draft.Height == height)
            return _draft;

        _draft?.Dispose();
        return _draft = Surface.Offscreen(_device, width, height);
    }

    private void Resolve(Surface draft, Shader shader, Surface target)
    {
        // Should the target keep this waiting, the device can work on the draft meanwhile.
        _device.Gl.Flush();
        var start = Stopwatch.GetTimestamp();
        target.Bind();
        _device.Gl.Disable(EnableCap.Blend);
        shader.Use();
        shader.Set("draft", draft.Color!, unit: 1);
        _device.DrawFullQuad();
        SecondsAwaited = (float)Stopwatch.GetElapsedTime(start).TotalSeconds;
        _device.ResetState();
    }
}
