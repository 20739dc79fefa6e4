using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>A picture on the GPU, read with linear filtering.</summary>
public sealed unsafe class Texture : IDisposable
{
    private readonly GL _gl;

    private Texture(Device device, int width, int height, InternalFormat stored, PixelFormat given, ReadOnlySpan<byte> pixels, bool repeats)
    {
        _gl = device.Gl;
        Handle = _gl.GenTexture();
        _gl.BindTexture(TextureTarget.Texture2D, Handle);
        SetParameter(TextureParameterName.TextureMinFilter, GLEnum.Linear);
        SetParameter(TextureParameterName.TextureMagFilter, GLEnum.Linear);
        SetParameter(TextureParameterName.TextureWrapS, repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        SetParameter(TextureParameterName.TextureWrapT, repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        if (given == PixelFormat.DepthComponent)
            SetParameter(TextureParameterName.TextureCompareMode, GLEnum.CompareRefToTexture);

        // Only now, since a driver that is not told otherwise makes room for smaller copies too.
        fixed (byte* first = pixels)
            _gl.TexImage2D(TextureTarget.Texture2D, 0, stored, (uint)width, (uint)height, 0, given, PixelType.UnsignedByte, first);
    }

    internal uint Handle { get; }

    /// <summary>One byte for each pixel, which shaders read as red.</summary>
    public static Texture Grey(Device device, int width, int height, ReadOnlySpan<byte> pixels, bool repeats = false) =>
        new(device, width, height, InternalFormat.R8, PixelFormat.Red, pixels, repeats);

    /// <summary>Four bytes for each pixel, or none for a texture to draw into.</summary>
    public static Texture Rgba(Device device, int width, int height, ReadOnlySpan<byte> pixels = default) =>
        new(device, width, height, InternalFormat.Rgba8, PixelFormat.Rgba, pixels, repeats: false);

    /// <summary>Shaders read it through a shadow sampler.</summary>
    public static Texture Depth(Device device, int width, int height, InternalFormat precision) =>
        new(device, width, height, precision, PixelFormat.DepthComponent, default, repeats: false);

    /// <summary>Replaces a part of a grey texture.</summary>
    public void WriteGrey(PixelRect area, ReadOnlySpan<byte> pixels)
    {
        _gl.BindTexture(TextureTarget.Texture2D, Handle);
        var (width, height) = ((uint)area.Width, (uint)area.Height);
        _gl.TexSubImage2D(TextureTarget.Texture2D, 0, area.X, area.Y, width, height, PixelFormat.Red, PixelType.UnsignedByte, pixels);
    }

    public void Dispose() => _gl.DeleteTexture(Handle);

    private void SetParameter(TextureParameterName name, GLEnum value) => _gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
}
