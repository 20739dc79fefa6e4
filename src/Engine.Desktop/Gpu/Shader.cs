/*
 * Builds a GPU program from embedded shader text and sets its uniforms. The constructor compiles
 * the same text twice, once for each stage, links the result and throws with the driver's log if a
 * step fails. After that, callers run Use and then the Set methods, which write to whichever
 * program is in use and look up locations through a cache.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>A linked program. Both stages stand in one file of the Shaders folder, after "common.glsl".</summary>
public sealed unsafe class Shader
{
    private readonly GL _gl;
    private readonly uint _program;
    private readonly Dictionary<string, int> _locations = [];

    public Shader(Device device, string name, params IEnumerable<string> defines)
    {
        _gl = device.Gl;
        _program = _gl.CreateProgram();
        // The defines come first so that the common text can test them too. The #line directive
        // restarts the count, so that the driver's messages number lines within the shader's own
        // file; it must begin a line, so "common.glsl" has to end with a line break.
        var source = string.Concat(defines.Select(define => $"#define {define}\n")) + Read("common") + "#line 1\n" + Read(name);
        // Only this stage sees VERTEX, which is how one file holds both.
        var vertexStage = Attach(name, ShaderType.VertexShader, "#define VERTEX\n" + source);
        var pixelStage = Attach(name, ShaderType.FragmentShader, source);
        _gl.LinkProgram(_program);

        // The driver keeps its parsed form of a stage for as long as that is attached.
        _gl.DetachShader(_program, vertexStage);
        _gl.DetachShader(_program, pixelStage);
        if (_gl.GetProgram(_program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"The shader \"{name}\" does not link: {_gl.GetProgramInfoLog(_program)}");

        // A program without the block reports uint.MaxValue and is left alone. The others read
        // from the binding point that SettingBuffer fills, so one upload serves them all.
        if (_gl.GetUniformBlockIndex(_program, "Setting") is var block and not uint.MaxValue)
            _gl.UniformBlockBinding(_program, block, SettingBuffer.Binding);
    }

    /// <summary>Must come before its values are set.</summary>
    public void Use() => _gl.UseProgram(_program);

    public void Set(string name, int value) => _gl.Uniform1(Find(name), value);

    public void Set(string name, float value) => _gl.Uniform1(Find(name), value);

    public void Set(string name, Vector3 value) => _gl.Uniform3(Find(name), value);

    public void Set(string name, Vector4 value) => _gl.Uniform4(Find(name), value);

    /// <summary>The shader uses it as <c>matrix * vector</c>.</summary>
    public void Set(string name, Matrix4x4 value) => _gl.UniformMatrix4(Find(name), 1, false, (float*)&value);

    /// <summary>
    /// The count is in vectors, not floats: three vectors pass 3 along with 12 floats.
    /// </summary>
    public void Set(string name, ReadOnlySpan<Vector4> values) =>
        _gl.Uniform4(Find(name), (uint)values.Length, MemoryMarshal.Cast<Vector4, float>(values));

    /// <summary>Gives a sampler its texture. Unit 0 is kept for making textures.</summary>
    public void Set(string name, Texture texture, int unit)
    {
        _gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
        // Without this, the next texture made or written would take this one's place on its unit.
        _gl.ActiveTexture(TextureUnit.Texture0);
        Set(name, unit);
    }

    private static string Read(string name)
    {
        using var reader = new StreamReader(typeof(Shader).Assembly.GetManifestResourceStream(name + ".glsl")
            ?? throw new InvalidOperationException($"There is no shader \"{name}\"."));
        return reader.ReadToEnd();
    }

    private uint Attach(string name, ShaderType type, string source)
    {
        var stage = _gl.CreateShader(type);
        _gl.ShaderSource(stage, "#version 330 core\n" + source);
        _gl.CompileShader(stage);
        if (_gl.GetShader(stage, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"The shader \"{name}\" does not compile: {_gl.GetShaderInfoLog(stage)}");

        _gl.AttachShader(_program, stage);
        // An attached stage is only marked for deletion, so the handle stays valid until the
        // constructor detaches it.
        _gl.DeleteShader(stage);
        return stage;
    }

    /// <summary>
    /// Locations are fixed once the program is linked. An unknown name gives -1, which is cached
    /// too, and the driver ignores values set there.
    /// </summary>
    private int Find(string name) =>
        _locations.TryGetValue(name, out var location) ? location : _locations[name] = _gl.GetUniformLocation(_program, name);
}
