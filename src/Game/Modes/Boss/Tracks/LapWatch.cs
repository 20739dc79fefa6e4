namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Tells which marks on the rail the camera has just passed. The step from one lap into the next passes none.</summary>
public sealed class LapWatch(CameraPathTrack track)
{
    private float _from = track.LapPosition;
    private float _to = track.LapPosition;

    /// <summary>Once a frame, after the track has moved.</summary>
    public void Update()
    {
        _from = _to;
        _to = track.LapPosition;
    }

    /// <param name="mark">In metres. It counts round again past the rail's end, and back from there if it is negative.</param>
    public bool HasPassed(float mark) => Mathx.Repeat(mark, track.Path.Length) is var onLap && _from < onLap && onLap <= _to;
}
