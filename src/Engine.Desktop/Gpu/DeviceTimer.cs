using Silk.NET.OpenGL;

namespace Vantors.Engine.Desktop.Gpu;

/// <summary>
/// Measures how long the device itself works on a part of the picture. It never waits for an answer, so it leaves out the frames that
/// are drawn before the last answer has come.
/// </summary>
internal sealed class DeviceTimer(GL gl)
{
    private readonly uint _query = gl.GenQuery();
    private bool _isRunning;
    private bool _isAwaited;

    /// <summary>The latest answer, or null before the first.</summary>
    public float? Seconds { get; private set; }

    public void Start()
    {
        if (_isAwaited && !TakeAnswer())
            return;

        gl.BeginQuery(QueryTarget.TimeElapsed, _query);
        _isRunning = true;
    }

    public void Stop()
    {
        if (!_isRunning)
            return;

        gl.EndQuery(QueryTarget.TimeElapsed);
        _isRunning = false;
        _isAwaited = true;
    }

    private bool TakeAnswer()
    {
        gl.GetQueryObject(_query, QueryObjectParameterName.ResultAvailable, out int isThere);
        if (isThere == 0)
            return false;

        gl.GetQueryObject(_query, QueryObjectParameterName.Result, out ulong nanoseconds);
        Seconds = nanoseconds / 1e9f;
        _isAwaited = false;
        return true;
    }
}
