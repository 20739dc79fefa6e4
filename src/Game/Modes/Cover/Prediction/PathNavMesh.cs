using Vantors.Engine.Navigation;

namespace Vantors.Game.Modes.Cover.Prediction;

/// <summary>A leg that is run on foot, at an even pace, by the shortest way. Where there is no way it takes no time.</summary>
public sealed class PathNavMesh : PathBase
{
    private readonly NavPath _path = new();
    private readonly float _speed;
    private readonly Vector3 _start;

    public PathNavMesh(float speed, Vector3 start, Vector3 end)
    {
        (_speed, _start) = (speed, start);
        NavMesh.CalculatePath(start, end, _path);
    }

    public override float Duration => _speed > 0 ? _path.Length / _speed : 0;

    public override Vector3[] GetWaypoints() => [.. _path.Corners];

    public override Vector3 GetPositionOverTime(float time)
    {
        var (corners, left) = (_path.Corners, _speed * time);
        for (var i = 1; i < corners.Count; i++)
        {
            var length = Vector3.Distance(corners[i - 1], corners[i]);
            if (left <= length)
                return OnSurface(Vector3.Lerp(corners[i - 1], corners[i], Mathx.InverseLerp(0, length, left)));
            left -= length;
        }

        return corners.Count > 0 ? corners[^1] : _start;
    }

    private static Vector3 OnSurface(Vector3 point) => NavMesh.SamplePosition(point, float.MaxValue, out var ground) ? ground : point;
}
