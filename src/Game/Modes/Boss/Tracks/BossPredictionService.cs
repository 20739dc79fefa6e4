namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Tells minions where the helicopter will be, and what it looks at.</summary>
public sealed class BossPredictionService
{
    private static CameraPathTrack Track => BossPatternController.Current.LevelCameraPathTrack;

    public Vector3 HelicopterOverTime(float seconds) => Track.Path.PositionAt(Track.EvaluatePositionOverTime(seconds), Track.Dolly.Units);

    public Quaternion HelicopterRotationOverTime(float seconds) =>
        Track.Path.RotationAt(Track.Dolly.PathPosition + Track.CurrSpeed * seconds, Track.Dolly.Units);

    /// <summary>The giant is taken to stay where it is.</summary>
    public Vector3 TargetGroupOverTime(float seconds) => BossPatternController.Current.LevelCamera.LookAt!.Position;
}
