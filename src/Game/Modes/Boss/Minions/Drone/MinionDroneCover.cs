using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>The drone of a chase, which comes from the side of the hostage.</summary>
public sealed class MinionDroneCover : MinionDroneBase
{
    protected override AttackPath CalculatePositions()
    {
        var forecast = LevelServices.Cover!.PredictionService;
        var aim = Interception.Of(forecast.HelicopterOverTime, HelicopterParent.Position, Object.Position, AttackMovementSpeed, FlyTime);
        var arrival = aim.ArrivalFrom(forecast.HostageOverTime(aim.FlyTime));
        arrival = AttackPath.BendArrival(arrival, AttackVerticleAngle, AttackHorizontalAngle);
        return new(Object.Position, aim.Heading, aim.End, arrival, aim.FlyTime);
    }
}
