using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>
/// Gives a software renderer its work in portions, so that its threads fill pixels while ours places vertices. It keeps some hundred
/// bytes for each triangle that waits, so we never get more than a few portions ahead.
/// </summary>
internal sealed class Backlog(GL gl)
{
    private const int PortionTriangles = 12_000;
    private const int MostPortions = 2;
    private const ulong PatienceNanoseconds = 1_000_000_000;

    private readonly Queue<nint> _portions = [];
    private int _triangles;

    public void Add(int triangles)
    {
        _triangles += triangles;
        if (_triangles < PortionTriangles)
            return;

        _triangles = 0;
        _portions.Enqueue(gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None));
        gl.Flush();
        if (_portions.Count <= MostPortions)
            return;

        var oldest = _portions.Dequeue();
        gl.ClientWaitSync(oldest, 0u, PatienceNanoseconds);
        gl.DeleteSync(oldest);
    }
}
