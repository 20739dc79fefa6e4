using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using Vantors.Engine.Drawing.Batching;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Vertices and triangles on the GPU.</summary>
internal sealed unsafe class StoredMesh : IDisposable
{
    private const int PartCount = (int)MeshPart.Shadow + 1;

    private readonly GL _gl;
    private readonly uint _vertexArray;
    private readonly uint _vertices;
    private readonly uint _indices;

    /// <summary>Where the indices of each part begin, and where the last ends.</summary>
    private readonly int[] _starts = new int[PartCount + 1];

    public StoredMesh(GL gl, InstanceBuffer<Instance> instances)
    {
        _gl = gl;
        _vertexArray = gl.GenVertexArray();
        _vertices = gl.GenBuffer();
        _indices = gl.GenBuffer();
        gl.BindVertexArray(_vertexArray);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        SetAttribute(0, 3, VertexAttribPointerType.Float, offset: 0);
        SetAttribute(1, 4, VertexAttribPointerType.Int2101010Rev, offset: 12, isNormalized: true);
        SetAttribute(2, 4, VertexAttribPointerType.UnsignedByte, offset: 16);
        SetAttribute(3, 4, VertexAttribPointerType.Byte, offset: 20);
        instances.Attach(4);
    }

    /// <summary>The number of the picture that showed it last.</summary>
    public int LastFrame { get; set; }

    public void Upload(MeshData data, BufferUsageARB usage)
    {
        for (var part = 0; part < PartCount; part++)
            _starts[part + 1] = _starts[part] + data.Indices((MeshPart)part).Count;

        _gl.BindVertexArray(_vertexArray);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        _gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(data.Vertices), usage);
        _gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(_starts[^1] * sizeof(int)), null, usage);
        for (var part = 0; part < PartCount; part++)
        {
            var indices = CollectionsMarshal.AsSpan(data.Indices((MeshPart)part));
            _gl.BufferSubData<int>(BufferTargetARB.ElementArrayBuffer, _starts[part] * sizeof(int), indices);
        }
    }

    public int CountTriangles(MeshPart first, MeshPart last) => (_starts[(int)last + 1] - _starts[(int)first]) / 3;

    public void Draw(MeshPart first, int triangles, int copies)
    {
        var start = (void*)(_starts[(int)first] * sizeof(int));
        _gl.BindVertexArray(_vertexArray);
        _gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)triangles * 3, DrawElementsType.UnsignedInt, start, (uint)copies);
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(_vertexArray);
        _gl.DeleteBuffers([_vertices, _indices]);
    }

    private void SetAttribute(uint location, int size, VertexAttribPointerType type, int offset, bool isNormalized = false)
    {
        _gl.VertexAttribPointer(location, size, type, isNormalized, (uint)sizeof(Vertex), (void*)offset);
        _gl.EnableVertexAttribArray(location);
    }
}
