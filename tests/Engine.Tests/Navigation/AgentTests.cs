using Vantors.Engine.Navigation;

namespace Vantors.Engine.Tests.Navigation;

public sealed class AgentTests : NavigationTest
{
    public AgentTests() =>
        Lay(Floor(20, 0, 40, 10), Wall(10, -2, 2, 8), Ramp(At(40, 0), At(50, 0, 3), width: 4), Floor(53, 0, 6, 6, top: 3));

    [Fact]
    public void An_agent_runs_its_corners_and_rests_at_the_end()
    {
        var agent = Agent(At(2, 0));
        agent.Destination = At(53, 0, 3.5f);
        Assert.Equal(At(53, 0, 3.5f), agent.Destination);

        StepUntil(() =>
        {
            Assert.Contains(agent.SteeringTarget, agent.Path.Corners);
            Assert.True(NavMesh.SamplePosition(agent.Object.Position, 0.01f, out _));
            return agent.RemainingDistance < agent.StoppingDistance;
        }, atMostSeconds: 13.8f);
        StepFor(1);

        Near.Equal(At(53, 0, 3), agent.Object.Position, agent.StoppingDistance);
        Near.Equal(Vector3.Right, agent.Object.Forward, 0.1f);
        Assert.Equal((true, Vector3.Zero), (agent.HasPath, agent.Velocity));
    }

    [Fact]
    public void A_path_is_joined_ahead_and_kept_through_a_halt()
    {
        var agent = Agent(At(20, 1));
        agent.SetPath(PathBetween(At(2, 0), At(30, 0)));
        Assert.Equal(At(30, 0), agent.SteeringTarget);

        agent.IsStopped = true;
        StepFor(1);
        Near.Equal(At(20, 1), agent.Object.Position);

        agent.IsStopped = false;
        StepUntil(() => agent.RemainingDistance < agent.StoppingDistance, atMostSeconds: 3);
    }

    [Fact]
    public void Switched_off_it_lets_go_and_switched_on_it_steps_onto_the_surface()
    {
        var agent = Agent(At(2, 0));
        agent.Destination = At(30, 0);
        Step(10);

        agent.Enabled = false;
        agent.Object.Position = At(20, 6, 1);
        Step(10);
        Assert.Equal((At(20, 6, 1), false, false), (agent.Object.Position, agent.HasPath, agent.IsOnNavMesh));
        Assert.Equal(Vector3.Zero, agent.Velocity);

        agent.Enabled = true;
        Near.Equal(At(20, 4.65f), agent.Object.Position, 0.01f);
    }

    [Fact]
    public void An_agent_goes_round_an_obstacle_that_appears_on_its_path()
    {
        var agent = Agent(At(15, 0));
        agent.Destination = At(35, 0);
        StepFor(1);
        new SceneObject("car") { Position = At(25, 0) }.Add(new NavObstacle { Size = new Vector3(1, 2, 6) });

        StepUntil(() => agent.Object.Position.X > 25, atMostSeconds: 3);
        Assert.True(MathF.Abs(agent.Object.Position.Z) > 3.3f);
    }

    [Theory]
    [InlineData(50, AvoidanceQuality.High, true, true)]
    [InlineData(10, AvoidanceQuality.High, false, true)]
    [InlineData(10, AvoidanceQuality.None, false, false)]
    public void Two_who_meet_head_on_give_way_by_priority(int priority, AvoidanceQuality othersQuality, bool swerves, bool keepApart)
    {
        var (agent, other) = (Agent(At(15, 0)), Agent(At(35, 0)));
        agent.AvoidancePriority = priority;
        other.AvoidanceQuality = othersQuality;
        agent.Destination = other.Object.Position;
        other.Destination = agent.Object.Position;

        var (nearest, widest) = (float.MaxValue, 0f);
        StepUntil(() =>
        {
            nearest = MathF.Min(nearest, Vector3.Distance(agent.Object.Position, other.Object.Position));
            widest = MathF.Max(widest, MathF.Abs(agent.Object.Position.Z));
            return agent.RemainingDistance + other.RemainingDistance < 1;
        }, atMostSeconds: 6.5f);

        Assert.Equal((swerves, keepApart), (widest > 0.1f, nearest > 0.75f));
    }

    [Fact]
    public void A_crowd_from_one_door_fans_out_passes_a_narrow_and_makes_no_garbage()
    {
        var crowd = Enumerable.Range(0, 30).Select(_ => Agent(At(3, 0))).ToList();
        crowd.ForEach(agent => agent.Destination = At(38, 0));
        StepFor(2);

        var garbage = GC.GetAllocatedBytesForCurrentThread();
        crowd[0].Destination = At(38, 1);
        StepFor(6);
        Assert.Equal(garbage, GC.GetAllocatedBytesForCurrentThread());

        var places = crowd.ConvertAll(agent => agent.Object.Position);
        Assert.All(places, place => Assert.True(place.X > 12));
        Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < 0.75f));
    }

    [Fact]
    public void Runners_in_single_file_fan_out_behind_their_leader()
    {
        var file = Enumerable.Range(0, 4).Select(i => Agent(At(19 - 2 * i, 0))).ToList();
        file.ForEach(agent => agent.Destination = At(53, 0, 3));
        StepFor(2.5f);

        var sides = file.ConvertAll(agent => agent.Object.Position.Z);
        Assert.Equal(0, sides[0], 0.01f);
        Assert.All(sides.Zip(sides.Skip(1)), pair => Assert.InRange(MathF.Abs(pair.First - pair.Second), 0.4f, 3));
    }

    private static NavAgent Agent(Vector3 position) =>
        new SceneObject("agent") { Position = position }.Add(new NavAgent { Speed = 4, StoppingDistance = 0.3f });
}
