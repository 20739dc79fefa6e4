using Vantors.Engine.Cameras;

namespace Vantors.Engine.Tests.Maths;

public sealed class SpaceTests : RunTest
{
    [Theory]
    [InlineData(0, 90, 0)]
    [InlineData(30, 200, 75)]
    [InlineData(300, 10, 350)]
    [InlineData(90, 40, 0)]
    public void Euler_angles_apply_about_z_then_x_then_y_and_read_back(float x, float y, float z)
    {
        var rotation = Quaternion.Euler(x, y, z);

        Near.Equal(Quaternion.Yaw(y) * Quaternion.AngleAxis(x, Vector3.Right) * Quaternion.AngleAxis(z, Vector3.Forward), rotation);
        Near.Equal(new Vector3(x, y, z), rotation.EulerAngles, within: 0.05f);
        Near.Equal(rotation, Quaternion.Look(rotation * Vector3.Forward, rotation * Vector3.Up));
    }

    [Fact]
    public void Zero_and_opposite_vectors_make_no_NaN()
    {
        Assert.Equal(Vector3.Zero, Vector3.Zero.Normalized);
        Assert.Equal(Quaternion.Identity, Quaternion.Look(Vector3.Zero));
        Near.Equal(Vector3.Up, Quaternion.Look(Vector3.Up) * Vector3.Forward);
        Near.Equal(Vector3.Back, Vector3.Forward.TurnTowards(Vector3.Back, 500));
    }

    [Fact]
    public void The_camera_shows_plus_x_on_the_right_and_its_rays_lead_back_to_the_point()
    {
        var camera = new SceneObject("camera") { Position = new(0, 1, -10) }.Add<Camera>();
        var point = new Vector3(2, 3, 0);
        var onScreen = camera.WorldToScreen(point);
        var ray = camera.ScreenRay(onScreen.XY);

        Assert.True(onScreen is { X: > 640, Y: > 360, Z: 10 });
        Near.Equal(point, ray.PointAt(Vector3.Distance(ray.Origin, point)));
    }
}
