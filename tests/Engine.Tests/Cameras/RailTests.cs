/*
 * Checks camera paths and the cart that rides them: positions given in three units, paths with too
 * few or coinciding points, tangents and roll, and even speed round a loop. Rail builds a
 * SmoothPath from bare points, while the tangent test builds a CameraPath whose waypoints carry
 * their own roll and tangent.
 */
using Vantors.Engine.Cameras.Rails;

namespace Vantors.Engine.Tests.Cameras;

public sealed class RailTests : RunTest
{
    /// <summary>
    /// The points lie at 0, 2 and 10 along X. Native 1.5 is halfway between the second and third,
    /// so 6; normalised 0.1 is a tenth of the length of 10, so 1; 7 and -3 lie past the ends and
    /// are held there.
    /// </summary>
    [Theory]
    [InlineData(1.5f, PathUnits.Native, 6)]
    [InlineData(6, PathUnits.Distance, 6)]
    [InlineData(0.1f, PathUnits.Normalised, 1)]
    [InlineData(7, PathUnits.Native, 10)]
    [InlineData(-3, PathUnits.Distance, 0)]
    public void A_position_counts_in_its_units_and_holds_at_the_ends(float position, PathUnits units, float x)
    {
        var path = Rail(Vector3.Zero, new(2, 0, 0), new(10, 0, 0));
        // Waypoints are local to the path's object, so raising it by 1 must show up as Y 1 in the
        // result.
        path.Object.Position = Vector3.Up;
        Near.Equal(new Vector3(x, 1, 0), path.PositionAt(position, units), within: 0.01f);
        Near.Equal(Vector3.Right, path.RotationAt(position, units) * Vector3.Forward, within: 0.01f);
    }

    [Fact]
    public void A_path_is_measured_anew_and_may_be_empty_or_a_single_point()
    {
        var path = Rail();
        Near.Equal(Vector3.Zero, path.PositionAt(3, PathUnits.Distance), within: 0.01f);
        // Two equal points make a path of length 0, where a normalised position has no distance to
        // be a share of.
        path.Waypoints = [new(Vector3.Up), new(Vector3.Up)];
        Near.Equal(Vector3.Up, path.PositionAt(0.5f, PathUnits.Normalised), within: 0.01f);
        path.Waypoints = [new(Vector3.Zero), new(Vector3.Up * 4)];
        Assert.Equal(4, path.Length, 0.01f);
    }

    [Fact]
    public void A_plain_path_follows_its_own_tangents_and_rolls()
    {
        var path = new SceneObject("Path").Add(new CameraPath
        {
            Waypoints = [new(Vector3.Zero, 0, Vector3.Right * 4), new(Vector3.Forward * 9, 40, Vector3.Left * 4)],
        });
        // Both tangents put their curve handle at X 4, as the end's tangent counts reversed on its
        // incoming side. The middle of the cubic is then (3 * 4 + 3 * 4) / 8 = 3.
        Near.Equal(new Vector3(3, 0, 4.5f), path.PositionAt(0.5f), within: 0.01f);
        Assert.Equal(20, path.RotationAt(0.5f).EulerAngles.Z, 0.1f);
    }

    [Fact]
    public void A_cart_goes_round_a_loop_at_an_even_speed_facing_ahead()
    {
        var path = Rail(Vector3.Zero, new(10, 0, 0), new(12, 0, 3), new(0, 0, 10));
        path.Looped = true;
        var cart = new SceneObject("Cart").Add(new PathCart { Path = path, Speed = 6 });
        Step();
        // One and a half laps, so the seam of the loop is crossed and the cart's position must
        // wrap to half the length.
        for (var frame = 0; frame < path.Length / 6 * 60 * 1.5f; frame++)
        {
            var before = cart.Object.Position;
            Step();
            var stride = cart.Object.Position - before;
            // Speed 6 at 60 frames a second is 0.1 a frame, in tight bends as on long stretches.
            Assert.Equal(0.1f, stride.Length(), 0.005f);
            Assert.True(stride.AngleTo(cart.Object.Forward) < 5);
        }

        Assert.Equal(path.Length / 2, cart.Position, 0.3f);
    }

    private static SmoothPath Rail(params Vector3[] points) =>
        new SceneObject("Rail").Add(new SmoothPath { Waypoints = [.. points.Select(point => new Waypoint(point))] });
}
