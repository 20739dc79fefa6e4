using Vantors.Game.Modes.Cameras;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>A journey along a path, with a time and a curve for each segment. Positions are in the path's native units.</summary>
public sealed class PathCurveTrack
{
    public IReadOnlyList<PathCurve> Curves { get; set; } = [];

    /// <summary>The seconds on the way, without those of a hold.</summary>
    public float CurrentTime { get; set; }

    public float NativePosition => GetPositionByTime(CurrentTime);

    public void Update() => CurrentTime += Time.Delta;

    public float EvaluatePositionOverTime(float seconds) => GetPositionByTime(CurrentTime + seconds);

    /// <summary>Within a segment it takes the pace to be even, whatever the curve.</summary>
    public float GetTimeByPosition(float position)
    {
        var time = 0f;
        for (var i = 0; i < Curves.Count; i++)
            time += Curves[i].Time * Mathx.Clamp01(position - i);
        return time;
    }

    /// <summary>Past the journey's end it is the end.</summary>
    public float GetPositionByTime(float time)
    {
        for (var i = 0; i < Curves.Count; time -= Curves[i++].Time)
        {
            if (time <= Curves[i].Time || i == Curves.Count - 1)
                return i + Curves[i].ShareAfter(MathF.Min(time, Curves[i].Time));
        }

        return 0;
    }
}
