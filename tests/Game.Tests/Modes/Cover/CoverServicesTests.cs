/*
 * Holds cover services to what happens in play: foreseen places are compared with those reached, a
 * lift's times and points with the leg computed from them, and the crowd switches with the size of
 * the first wave. The switches are written before Play, so that the level starts with them.
 */
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Prediction;
using Vantors.Game.Services;
using Vantors.Game.Skins.Animators;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class CoverServicesTests : CoverLevelTest
{
    [Fact]
    public void Helicopter_and_hostage_come_to_where_they_were_foreseen()
    {
        Play();
        StepFor(3);
        var (prediction, rail) = (LevelServices.Cover!.PredictionService, Chunk.CameraPathAnimator.Dolly.Path!);
        // Both look 2 seconds ahead, so they must be taken before those 2 seconds are stepped.
        var (helicopter, hostage) = (prediction.HelicopterOverTime(2), prediction.HostageOverTime(2));

        StepFor(2);

        Near.Equal(helicopter, Chunk.LevelCamera.Object.Position, within: 0.3f);
        Near.Equal(hostage, Chunk.Agent.Object.Position, within: 0.3f);
        // A time far past the end of the ride gives the rail's last point, not one beyond it.
        Near.Equal(rail.PositionAt(rail.MaxPos), prediction.HelicopterOverTime(1000), within: 0.01f);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    [InlineData(3, false)]
    public void A_lift_takes_its_leg_of_a_foreseen_route_if_there_is_one(int pathPoint, bool isRidden)
    {
        Boot();
        var lift = Asset.Require<Template>("Gadgets/RoadLift")
            .Instantiate(Chunk.Object.AddChild("Aside", new(0, 0, 30))).Require<ObstacleLogicElevator>();
        lift.HostagePathPoint = pathPoint;
        lift.EnterTime = 1;
        lift.ElevateTime = 2;
        lift.ExitTime = 1;
        lift.StartElevatorTransform.Position = new(12, 0, 0);
        lift.StopElevatorTransform.Position = new(12, 6, 0);
        lift.EndHostageTransform.Position = new(14, 6, 0);

        var legs = CoverPredictionService.CalculateNavMeshPath(Vector3.Zero, [new(10, 0, 0), new(20, 0, 0)]);

        Assert.Equal(Chunk.Agent.NavMeshAgent.Speed, legs[0].GetPositionOverTime(1).X, tolerance: 0.1f);
        // Of these 2 seconds, 1 goes on entering and 1 on the 2-second rise, so the height is half
        // of 6.
        Assert.Equal(isRidden ? 3 : 0, legs[1].GetPositionOverTime(2).Y, tolerance: 0.1f);
        Assert.Equal(isRidden ? 14 : 20, legs[1].GetPositionOverTime(100).X, tolerance: 0.1f);
        // A ridden leg goes by the lift's start, stop and end points and finishes at 14, short of
        // the 20 asked for.
        Assert.Equal(isRidden ? [10, 12, 12, 14] : [10, 20], legs[1].GetWaypoints().Select(point => MathF.Round(point.X)));
    }

    [Theory]
    [InlineData(true, 15)]
    [InlineData(false, 4)]
    public void The_crowd_switches_swell_the_waves(bool isHuge, int firstWave)
    {
        GlobalSettings.HugeCrowds = isHuge;
        GlobalSettings.EnemiesSpawnCountX2 = true;
        GlobalSettings.CrowdSize = 31;
        Play();

        StepUntil(() => Var.CurrentCoverCheckpoint == 1);

        Assert.Equal(firstWave, Chasers.Count);
        Assert.Equal(isHuge, Chasers[0].Object.Get<AnimatorDistanceController>() is not null);
        // No assertion follows this kill; the last second only has to run without an exception.
        Chasers[0].Enemy.SetFullDamage(DamageCause.Other);
        StepFor(1);
    }
}
