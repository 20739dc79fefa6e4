using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>An area of a <see cref="Surface"/>, from its bottom-left corner.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height)
{
    /// <summary>The share of this area that lies within another; its size is negative if there is none.</summary>
    public PixelRect Within(PixelRect other)
    {
        var (left, bottom) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        var (right, top) = (Math.Min(X + Width, other.X + other.Width), Math.Min(Y + Height, other.Y + other.Height));
        return new PixelRect(left, bottom, right - left, top - bottom);
    }
}

/// <summary>Something to draw into, with a depth buffer: the window, or textures.</summary>
public sealed class Surface : IDisposable
{
    private readonly Device _device;
    private readonly uint _framebuffer;

    private Surface(Device device, int width, int height)
    {
        _device = device;
        Area = new PixelRect(0, 0, width, height);
    }

    private Surface(Device device, int width, int height, Texture? color) : this(device, width, height)
    {
        // The sun's view has no perspective, so 16 bits tell millimetres apart all through a shadow map.
        var (gl, precision) = (device.Gl, color is null ? InternalFormat.DepthComponent16 : InternalFormat.DepthComponent24);
        Color = color;
        Depth = Texture.Depth(device, width, height, precision);
        _framebuffer = gl.GenFramebuffer();
        Bind();
        Attach(FramebufferAttachment.DepthAttachment, Depth);
        Attach(FramebufferAttachment.ColorAttachment0, color);
        if (color is null)
        {
            gl.DrawBuffer(DrawBufferMode.None);
            gl.ReadBuffer(ReadBufferMode.None);
        }

        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics driver cannot draw into a picture of {width}x{height}.");
    }

    public PixelRect Area { get; }

    public int Width => Area.Width;

    public int Height => Area.Height;

    internal Texture? Color { get; }

    internal Texture? Depth { get; }

    public static Surface OfWindow(Device device, int width, int height) => new(device, width, height);

    public static Surface Offscreen(Device device, int width, int height) =>
        new(device, width, height, Texture.Rgba(device, width, height));

    /// <summary>Directs drawing to all of this surface.</summary>
    public void Bind()
    {
        _device.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        _device.SetViewport(Area);
    }

    /// <summary>Binds the surface and fills it.</summary>
    public void Clear(Color color)
    {
        Bind();
        _device.Gl.ClearColor(color.R, color.G, color.B, color.A);
        _device.Gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }

    /// <summary>The window must be read before it is presented.</summary>
    public Picture Read()
    {
        var bottomUp = new Picture(Width, Height);
        Bind();
        _device.Gl.ReadPixels<byte>(0, 0, (uint)Width, (uint)Height, PixelFormat.Rgb, PixelType.UnsignedByte, bottomUp.Pixels);
        return bottomUp.Flipped();
    }

    public void Dispose()
    {
        _device.Gl.DeleteFramebuffer(_framebuffer);
        Color?.Dispose();
        Depth?.Dispose();
    }

    internal static Surface DepthOnly(Device device, int size) => new(device, size, size, color: null);

    private void Attach(FramebufferAttachment place, Texture? texture) =>
        _device.Gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, place, TextureTarget.Texture2D, texture?.Handle ?? 0, 0);
}
