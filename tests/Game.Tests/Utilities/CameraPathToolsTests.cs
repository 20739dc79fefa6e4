using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Utilities;

namespace Vantors.Game.Tests.Utilities;

public sealed class CameraPathToolsTests : RunTest
{
    private static SmoothPath Rail => new SceneObject("Rail") { Position = Vector3.Up }
        .Add(new SmoothPath { Waypoints = [new(Vector3.Zero), new(Vector3.Right * 4), new(Vector3.Right * 10)] });

    [Fact]
    public void A_measurement_goes_on_from_the_last()
    {
        var (rail, steps) = (Rail, 0);
        var first = CameraPathTools.CalculatePathLength(rail, rail.Waypoints[1], 0, ref steps);
        Assert.Equal(4, first, 0.01f);
        Assert.Equal(7.1f, CameraPathTools.CalculatePathLength(rail, new Vector3(7.1f, 1, 0), first, ref steps), 0.01f);
    }

    [Theory]
    [InlineData(false, 0.5f, 0, 1)]
    [InlineData(false, 9, 2, 2)]
    [InlineData(true, 2.5f, 2, 0)]
    [InlineData(true, 2.99999f, 0, 0)]
    public void A_position_lies_between_two_waypoints(bool isLooped, float position, int before, int after)
    {
        var rail = Rail;
        rail.Looped = isLooped;
        CameraPathTools.GetBoundingIndices(rail, position, out var a, out var b);
        Assert.Equal((before, after), (a, b));
    }
}
