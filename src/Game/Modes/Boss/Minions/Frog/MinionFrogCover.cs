using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Minions.Frog;

/// <summary>The frog of a chase. The vertical angle bends both ends of its leap.</summary>
public sealed class MinionFrogCover : MinionFrogBase
{
    /// <summary>What it aims at, in the helicopter's axes.</summary>
    public Vector3 TargetOffset { get; init; }

    protected override bool IsMarksActiveOnAttack => false;

    protected override AttackPath CalculatePositions(float speed, float angleVertical, float angleHorizontal)
    {
        var (forecast, helicopter) = (LevelServices.Cover!.PredictionService, SpawnerBehaviour!.HelicopterParent);
        var aim = Interception.Of(forecast.HelicopterOverTime, helicopter.Position, Object.Position, speed);
        aim = aim with { End = aim.End + helicopter.Rotation * TargetOffset };
        var arrival = AttackPath.BendArrival(aim.ArrivalFrom(forecast.HostageOverTime(aim.FlyTime)), angleVertical, angleHorizontal);
        return new(Object.Position, AttackPath.Bend(aim.Heading, angleVertical, Vector3.Up), aim.End, arrival, aim.FlyTime);
    }
}
