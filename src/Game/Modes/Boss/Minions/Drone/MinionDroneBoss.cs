using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>A giant's drone. It aims anew whenever the rail changes its speed, and every second while the giant walks.</summary>
public sealed class MinionDroneBoss : MinionDroneBase
{
    private const float DefaultPredictTime = 1;
    private const float LedShare = 0.45f;

    /// <summary>The curve ends this far in front of the camera's rail.</summary>
    private const float EndGap = 1.5f;

    protected override float? PredictTime => IsFullPathPrediction ? FlyTime : DefaultPredictTime;

    private static bool IsFullPathPrediction => !BossPatternController.Current.IsBossMoving;

    protected override AttackPath CalculatePositions()
    {
        var (forecast, start) = (LevelServices.Boss!.PredictionService, Object.Position);
        var toHelicopter = HelicopterParent.Position - start;
        var directTime = toHelicopter.Length() / AttackMovementSpeed;
        var ahead = forecast.HelicopterOverTime(IsFullPathPrediction ? directTime : DefaultPredictTime);
        var flyTime = float.Lerp(directTime, Vector3.Distance(ahead, start) / AttackMovementSpeed, LedShare);
        var outward = (ahead - forecast.TargetGroupOverTime(flyTime)).Normalized;
        var pull = AttackMovementSpeed * flyTime / 2;
        var arrival = AttackPath.BendArrival(outward * pull, AttackVerticleAngle, AttackHorizontalAngle);
        return new(start, toHelicopter.Normalized * pull, ahead - outward * EndGap, arrival, flyTime);
    }
}
