using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>
/// Any number of quads in one call. The shader sees each record as <c>vec4</c> attributes from location 0 on, and takes the corner
/// from <c>quadCorner()</c>.
/// </summary>
public sealed class QuadBatch<T> where T : unmanaged
{
    private readonly Device _device;
    private readonly InstanceBuffer<T> _buffer;
    private readonly List<T> _quads = [];
    private readonly uint _vertexArray;

    public QuadBatch(Device device)
    {
        _device = device;
        _buffer = new InstanceBuffer<T>(device.Gl);
        _vertexArray = device.Gl.GenVertexArray();
        device.Gl.BindVertexArray(_vertexArray);
        _buffer.Attach(0);
    }

    public void Add(in T quad) => _quads.Add(quad);

    /// <summary>Draws what was added with the shader that is in use, and forgets it.</summary>
    public void Flush()
    {
        if (_quads.Count == 0)
            return;

        _buffer.Upload(CollectionsMarshal.AsSpan(_quads));
        _device.Gl.BindVertexArray(_vertexArray);
        _device.Gl.DrawArraysInstanced(PrimitiveType.Triangles, 0, 6, (uint)_quads.Count);
        _device.CountDraw(2 * _quads.Count);
        _quads.Clear();
    }
}
