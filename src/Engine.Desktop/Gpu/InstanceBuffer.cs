using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>One record for each copy in a draw call, which the shader sees as consecutive <c>vec4</c> attributes.</summary>
internal sealed unsafe class InstanceBuffer<T>(GL gl) where T : unmanaged
{
    private readonly uint _buffer = gl.GenBuffer();

    /// <summary>Feeds the vertex array that is bound.</summary>
    public void Attach(uint firstLocation)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        for (uint i = 0; i < sizeof(T) / sizeof(Vector4); i++)
        {
            var offset = i * sizeof(Vector4);
            gl.VertexAttribPointer(firstLocation + i, 4, VertexAttribPointerType.Float, false, (uint)sizeof(T), (void*)offset);
            gl.VertexAttribDivisor(firstLocation + i, 1);
            gl.EnableVertexAttribArray(firstLocation + i);
        }
    }

    public void Upload(ReadOnlySpan<T> records)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, records, BufferUsageARB.StreamDraw);
    }
}
