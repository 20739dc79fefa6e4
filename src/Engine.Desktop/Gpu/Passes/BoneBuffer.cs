using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>The bones of all figures in a draw call. They are too many for uniforms, so the shader reads them as texels.</summary>
internal sealed class BoneBuffer
{
    /// <summary>No other texture of this kind exists, so it stays bound for good.</summary>
    private const int Unit = 4;

    private readonly GL _gl;
    private readonly uint _buffer;

    public BoneBuffer(GL gl)
    {
        _gl = gl;
        _buffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.TextureBuffer, _buffer);
        gl.ActiveTexture(TextureUnit.Texture0 + Unit);
        gl.BindTexture(TextureTarget.TextureBuffer, gl.GenTexture());
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, _buffer);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    public void Upload(ReadOnlySpan<Vector4> rows, Shader reader)
    {
        _gl.BindBuffer(BufferTargetARB.TextureBuffer, _buffer);
        _gl.BufferData(BufferTargetARB.TextureBuffer, rows, BufferUsageARB.StreamDraw);
        reader.Set("bones", Unit);
    }
}
