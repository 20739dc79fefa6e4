using Silk.NET.OpenGL;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Batching;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>Keeps the meshes on the GPU that are being drawn, and frees those that no longer are.</summary>
internal sealed class MeshStore
{
    private const int FramesKept = 120;

    private readonly Device _device;
    private readonly InstanceBuffer<Instance> _instances;
    private readonly StoredMesh _crumbs;
    private readonly Dictionary<Mesh, StoredMesh> _stored = [];
    private readonly MeshData _scratch = new();
    private int _frame;

    public MeshStore(Device device)
    {
        _device = device;
        _instances = new InstanceBuffer<Instance>(device.Gl);
        _crumbs = new StoredMesh(device.Gl, _instances);
    }

    /// <summary>Draws the parts from <paramref name="first"/> to <paramref name="last"/> with the shader that is in use.</summary>
    public void Draw(Batch batch, MeshPart first, MeshPart last)
    {
        var mesh = batch.Crumbs.IsEmpty ? Find(batch.First.Mesh) : Join(batch.Crumbs);
        var triangles = mesh.CountTriangles(first, last);
        if (triangles == 0)
            return;

        _instances.Upload(batch.Instances);
        _device.Gl.FrontFace(batch.IsMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        mesh.Draw(first, triangles, batch.Instances.Length);
        _device.CountDraw(triangles * batch.Instances.Length);
    }

    public void EndFrame()
    {
        _frame++;
        FreeOlderThan(FramesKept);
    }

    /// <summary>Frees all, so that the meshes of two scenes are never held together.</summary>
    public void Clear() => FreeOlderThan(0);

    private void FreeOlderThan(int frames)
    {
        foreach (var (mesh, stored) in _stored)
        {
            if (_frame - stored.LastFrame < frames)
                continue;

            stored.Dispose();
            _stored.Remove(mesh);
        }
    }

    private StoredMesh Find(Mesh mesh)
    {
        if (!_stored.TryGetValue(mesh, out var stored))
        {
            _stored[mesh] = stored = new StoredMesh(_device.Gl, _instances);
            Upload([(mesh, Matrix4x4.Identity)], stored, BufferUsageARB.StaticDraw);
        }

        stored.LastFrame = _frame;
        return stored;
    }

    private StoredMesh Join(ReadOnlySpan<(Mesh, Matrix4x4)> crumbs)
    {
        Upload(crumbs, _crumbs, BufferUsageARB.StreamDraw);
        return _crumbs;
    }

    private void Upload(ReadOnlySpan<(Mesh, Matrix4x4)> pieces, StoredMesh target, BufferUsageARB usage)
    {
        _scratch.Clear();
        foreach (var (mesh, place) in pieces)
            mesh.AppendTo(_scratch, place);
        target.Upload(_scratch, usage);
    }
}
