using Vantors.Game.Config;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Minions.Frog;

/// <summary>A giant's frog. Its aim strays a little.</summary>
public sealed class MinionFrogBoss : MinionFrogBase
{
    protected override bool IsMarksActiveOnAttack => true;

    protected override AttackPath CalculatePositions(float speed, float angleVertical, float angleHorizontal)
    {
        var forecast = LevelServices.Boss!.PredictionService;
        var aim = Interception.Of(forecast.HelicopterOverTime, SpawnerBehaviour!.HelicopterParent.Position, Object.Position, speed);
        aim = aim with { End = aim.End + Rand.InsideUnitSphere * RemoteConfigWrapper.MinionFrogAimScatter };
        var arrival = AttackPath.Bend(aim.ArrivalFrom(forecast.TargetGroupOverTime(aim.FlyTime)), angleHorizontal, Vector3.Right);
        return new(Object.Position, AttackPath.Bend(aim.Heading, angleVertical, Vector3.Up), aim.End, arrival, aim.FlyTime);
    }
}
