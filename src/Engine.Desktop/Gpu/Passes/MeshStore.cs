using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Batching;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Keeps the meshes on the GPU that are being drawn, and frees those that no longer are.</summary>
internal sealed unsafe class MeshStore(Device device)
{
    private const int FramesKept = 120;
    private const int PartCount = (int)MeshPart.Shadow + 1;

    private readonly GL _gl = device.Gl;
    private readonly Dictionary<Mesh, Stored> _stored = [];
    private readonly InstanceBuffer<Instance> _instances = new(device.Gl);
    private readonly MeshData _scratch = new();
    private int _frame;

    /// <summary>Draws the parts from <paramref name="first"/> to <paramref name="last"/> with the shader that is in use.</summary>
    public void Draw(Batch batch, MeshPart first, MeshPart last)
    {
        if (!_stored.TryGetValue(batch.First.Mesh, out var mesh))
            _stored[batch.First.Mesh] = mesh = Upload(batch.First.Mesh);

        mesh.LastFrame = _frame;
        var start = mesh.Starts[(int)first];
        var count = mesh.Starts[(int)last + 1] - start;
        if (count == 0)
            return;

        _instances.Upload(batch.Instances);
        _gl.BindVertexArray(mesh.VertexArray);
        _gl.FrontFace(batch.First.IsMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        _gl.DrawElementsInstanced(
            PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(start * sizeof(int)), (uint)batch.Instances.Length);
        device.CountDraw(count / 3 * batch.Instances.Length);
    }

    public void EndFrame()
    {
        _frame++;
        foreach (var (mesh, stored) in _stored)
        {
            if (_frame - stored.LastFrame < FramesKept)
                continue;

            _gl.DeleteVertexArray(stored.VertexArray);
            _gl.DeleteBuffers([stored.Vertices, stored.Indices]);
            _stored.Remove(mesh);
        }
    }

    private Stored Upload(Mesh mesh)
    {
        _scratch.Clear();
        mesh.AppendTo(_scratch, Matrix4x4.Identity);
        var stored = new Stored(_gl.GenVertexArray(), _gl.GenBuffer(), _gl.GenBuffer());
        _gl.BindVertexArray(stored.VertexArray);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, stored.Vertices);
        _gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_scratch.Vertices), BufferUsageARB.StaticDraw);
        SetAttribute(0, 3, VertexAttribPointerType.Float, offset: 0);
        SetAttribute(1, 3, VertexAttribPointerType.Float, offset: 12);
        SetAttribute(2, 4, VertexAttribPointerType.UnsignedByte, offset: 24);
        SetAttribute(3, 4, VertexAttribPointerType.Byte, offset: 28);
        _instances.Attach(4);
        UploadIndices(stored);
        return stored;
    }

    private void UploadIndices(Stored stored)
    {
        for (var part = 0; part < PartCount; part++)
            stored.Starts[part + 1] = stored.Starts[part] + _scratch.Indices((MeshPart)part).Count;

        _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, stored.Indices);
        _gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(stored.Starts[^1] * sizeof(int)), null, BufferUsageARB.StaticDraw);
        for (var part = 0; part < PartCount; part++)
        {
            var indices = CollectionsMarshal.AsSpan(_scratch.Indices((MeshPart)part));
            _gl.BufferSubData<int>(BufferTargetARB.ElementArrayBuffer, stored.Starts[part] * sizeof(int), indices);
        }
    }

    private void SetAttribute(uint location, int size, VertexAttribPointerType type, int offset)
    {
        _gl.VertexAttribPointer(location, size, type, false, (uint)sizeof(Vertex), (void*)offset);
        _gl.EnableVertexAttribArray(location);
    }

    private sealed class Stored(uint vertexArray, uint vertices, uint indices)
    {
        public uint VertexArray => vertexArray;

        public uint Vertices => vertices;

        public uint Indices => indices;

        /// <summary>Where the indices of each part begin, and where the last ends.</summary>
        public int[] Starts { get; } = new int[PartCount + 1];

        public int LastFrame { get; set; }
    }
}
