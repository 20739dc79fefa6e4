using Vantors.Engine.Cameras.Rails;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Moves the level camera by a time for each segment of its rail, which keeps it in step with a giant that walks.</summary>
public sealed class CameraPathCurveTrack : CameraPathTrack
{
    /// <summary>It moves nothing: any less than this tells that the track is held.</summary>
    private const float NominalSpeed = 2;

    public PathCurveTrack PathCurves { get; } = new();

    public bool IsMoving => IsDollyMoving && Speed <= CurrSpeed;

    public override float GetTimeByPosition(float position) =>
        PathCurves.GetTimeByPosition(position < Path.Length ? Path.Convert(position, PathUnits.Distance, PathUnits.Native) : Path.MaxPos);

    public override float GetPositionByTime(float time) => DistanceOf(PathCurves.GetPositionByTime(time));

    public override float EvaluatePositionOverTime(float seconds) =>
        IsMoving ? DistanceOf(PathCurves.EvaluatePositionOverTime(seconds)) : Dolly.PathPosition;

    protected override void OnCreate()
    {
        SetSpeed(NominalSpeed);
        base.OnCreate();
    }

    protected override void JumpTo(float position)
    {
        PathCurves.CurrentTime = GetTimeByPosition(position);
        base.JumpTo(position);
    }

    protected override void Advance()
    {
        if (!IsMoving)
            return;

        PathCurves.Update();
        Dolly.PathPosition = DistanceOf(PathCurves.NativePosition);
    }

    private float DistanceOf(float native) => Path.Convert(native, PathUnits.Native, PathUnits.Distance);
}
