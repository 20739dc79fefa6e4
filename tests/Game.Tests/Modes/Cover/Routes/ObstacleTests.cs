using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.ChunkElements.Plowing;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Tests.Modes.Cover.Routes;

public sealed class ObstacleTests : RouteTest
{
    private const string Followers = """["HostageSpot", 3, 0, 2], ["HostageSpot", 8, 0, -2]""";
    private const string Bridge = """{ "pave": "Asphalt", "gaps": [[20, 28]] }, ["Drawbridge", 24]""";

    public static TheoryData<string, string> Obstacles => new()
    {
        { "44", Bridge },
        { """20, { "lift": 5 }, 20""", Road },
        { """20, { "lift": -4 }, 20""", Road },
    };

    [Theory]
    [MemberData(nameof(Obstacles))]
    public void Everybody_waits_for_the_button_under_a_swaying_camera_and_then_runs_to_the_finish(string route, string along)
    {
        var states = Record<RunnerBlockedStateChanged>();
        var chunk = Start(route, $"{along}, {Followers}");
        var obstacle = chunk.Object.GetInChildren<ObstacleLogicBase>()!;

        StepFor(10);
        Assert.All(Hostages(chunk), hostage => Assert.InRange(hostage.Object.Position.X, 14, 20));
        Assert.Equal(3, states.Count(news => news.State == BlockedState.Blocked));
        Assert.NotEqual(Vector3.Zero, chunk.CameraPathAnimator.Dolly.PathOffset);

        obstacle.Button.Activate();
        obstacle.Button.Activate();

        AllArrive(chunk);
        Assert.Equal(Vector3.Zero, chunk.CameraPathAnimator.Dolly.PathOffset);
    }

    [Theory]
    [MemberData(nameof(Obstacles))]
    public void A_button_pressed_before_the_others_have_joined_holds_nobody_and_leaves_nobody_behind(string route, string along)
    {
        var states = Record<RunnerBlockedStateChanged>();
        var chunk = Start(route, $"{along}, {Followers}");

        chunk.Object.GetInChildren<ObstacleLogicBase>()!.Button.Activate();

        AllArrive(chunk);
        Assert.DoesNotContain(states, news => news.State == BlockedState.Blocked);
    }

    [Fact]
    public void A_bridge_that_flips_can_be_sprung_only_when_the_last_hostage_is_over()
    {
        var chunk = Start("54", $$"""{ "pave": "Asphalt", "gaps": [[20, 28]] }, ["FlipBridge", 24], {{Followers}}""");
        chunk.ReachLogic.AddAgent(chunk.Agent);

        StepUntil(() => chunk.Object.GetInChildren<HitHandler>() is not null);

        Assert.Equal(3, chunk.ReachLogic.Agents.Count);
        Assert.All(Hostages(chunk), hostage => Assert.InRange(hostage.Object.Position.X, 28, 50));
        chunk.Object.GetInChildren<HitHandler>()!.Shoot(0, default, default);
        AllArrive(chunk);
    }

    [Fact]
    public void A_lift_waits_for_one_who_is_still_on_the_way_and_lets_the_main_hostage_out_first()
    {
        var chunk = Start("""20, { "lift": 5 }, 20""", $$"""{{Road}}, ["HostageSpot", 3, 0, 2, { "speed": 2, "keeps": 1 }]""");
        var lift = chunk.Object.GetInChildren<ObstacleLogicElevator>()!;
        StepUntil(() => lift.IsHolding);

        lift.Button.Activate();
        StepFor(lift.EnterTime + 0.5f);
        Assert.Equal(0, lift.StartElevatorTransform.Position.Y);

        var states = Record<RunnerBlockedStateChanged>();
        AllArrive(chunk);
        Assert.Equal(Hostages(chunk), states.Where(news => news.State == BlockedState.Run).Select(news => news.Runner));
    }

    [Theory]
    [InlineData(17.5f)]
    [InlineData(19.3f)]
    public void One_who_waits_right_beside_a_lift_rides_along(float spot)
    {
        var chunk = Start("""20, { "lift": 5 }, 20""", $"""{Road}, ["HostageSpot", {spot}, 0, 3]""");
        var lift = chunk.Object.GetInChildren<ObstacleLogicElevator>()!;
        StepUntil(() => lift.IsHolding);
        StepFor(2);

        lift.Button.Activate();

        AllArrive(chunk);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hostage_who_is_lost_on_the_way_into_or_out_of_a_lift_stays_where_it_fell(bool isBoarding)
    {
        var chunk = Start("""20, { "lift": 5 }, 20""", Road);
        var lift = chunk.Object.GetInChildren<ObstacleLogicElevator>()!;
        StepUntil(() => lift.IsHolding);
        lift.Button.Activate();
        StepFor(isBoarding ? lift.EnterTime / 2 : lift.EnterTime + lift.ElevateTime + lift.ExitTime / 2);

        chunk.Agent.StopRunning();
        var place = chunk.Agent.Object.Position;
        StepFor(8);

        Near.Equal(place, chunk.Agent.Object.Position, within: 0.2f);
    }

    [Fact]
    public void The_plow_flattens_what_the_hostage_has_passed_and_glass_is_breakable_only_near_it()
    {
        var chunk = Start("40", $"""{Road}, "Plow", ["PlowFence", 5, 0, 3], ["PlowFence", 22, 0, 3], ["VerticalGlass", 24, 0, 3]""");
        var glass = chunk.Object.GetInChildren<GlassDestroyer>()!;
        StepFor(1);
        glass.Shoot(50, default, Vector3.Forward);
        Assert.False(glass.IsBroken);

        StepUntil(() => chunk.Agent.Object.Position.X > 18);
        glass.Shoot(50, default, Vector3.Forward);

        Assert.True(glass.IsBroken);
        Assert.Equal([false, true], chunk.Object.GetAllInChildren<ActivatedByPlowParent>().Select(fence => fence.FullObject.ActiveSelf));
        Assert.All(chunk.Object.GetAllInChildren<ActivatedByPlowChild>(), board => Assert.False(board.Rigidbody.IsKinematic));
    }

    private static List<AgentRunnerController> Hostages(CoverPatternController chunk) => [chunk.Agent, .. chunk.SecondaryHostages];

    private void AllArrive(CoverPatternController chunk)
    {
        StepUntil(() => Hostages(chunk).TrueForAll(hostage => hostage.Object.Position.X > 36), atMostSeconds: 25);
        Assert.All(Hostages(chunk), hostage => Assert.Equal(chunk.Finish.Object.Position.Y, hostage.Object.Position.Y, 0.1f));
        Assert.DoesNotContain(Hostages(chunk), hostage => hostage.Hostage.IsKilled);
    }
}
