/*
 * Checks rays, casts and overlaps against shapes whose right answer can be worked out by hand, and
 * that a change to a collider counts in the next query without a step in between. Most tests look
 * from the origin along +z through the shared ray Ahead. They place boxes or one turned shape on
 * that line and compare distances, points and the colliders found.
 */
using Vantors.Engine.Collision;

namespace Vantors.Engine.Tests.Collision;

public sealed class QueryTests : CollisionTest
{
    private static readonly Ray Ahead = new(Vector3.Zero, Vector3.Forward);

    /// <summary>
    /// Depth is how far the shape, at scale 2, reaches from its centre toward the ray. The box
    /// turned by 45 degrees shows an edge at 1.4142, the standing capsule its radius of 0.2 * 2,
    /// and the lying one, turned to point along the ray, half its length. The cases at 400 check
    /// that accuracy holds far away.
    /// </summary>
    [Theory]
    [InlineData("box", 5, 1.4142f)]
    [InlineData("sphere", 5, 1)]
    [InlineData("sphere", 400, 1)]
    [InlineData("standing capsule", 400, 0.4f)]
    [InlineData("lying capsule", 5, 2)]
    public void Casts_meet_the_surface_of_a_turned_and_scaled_shape(string shape, float distance, float depth)
    {
        var target = new SceneObject(shape) { Position = Vector3.Forward * distance, LocalScale = new Vector3(2) };
        target.EulerAngles = new Vector3(0, shape == "box" ? 45 : 90, 0);
        target.Add<Collider>(shape switch
        {
            "box" => new BoxCollider(),
            "sphere" => new SphereCollider(),
            _ => new CapsuleCollider { Radius = 0.2f, Axis = shape == "lying capsule" ? Vector3.Right : Vector3.Up },
        });

        Assert.True(Physics.Raycast(Ahead, out var ray, float.PositiveInfinity));
        Assert.True(Physics.SphereCast(Ahead, 0.3f, out var sphere, 1000));
        Assert.True(Physics.BoxCast(Ahead, new Vector3(0.25f), Quaternion.Identity, out var box, 1000));

        Near.Equal(Vector3.Forward * (distance - depth), ray.Point);
        // A cast's distance is how far its centre travels, so it ends short of the surface by the
        // sphere's radius or the box's half size. The hit point still lies on the surface.
        Assert.Equal(distance - depth - 0.3f, sphere.Distance, 0.005f);
        Assert.Equal(distance - depth - 0.25f, box.Distance, 0.005f);
        Assert.Equal(distance - depth, sphere.Point.Z, 0.005f);
        // On the turned box's edge either face may give the normal, with a Z of about -0.707,
        // hence the limit of -0.7.
        Assert.All([ray, sphere, box], hit => Assert.True(hit.Normal.Z < -0.7f));
        Assert.False(Physics.Raycast(Ahead, out _, distance - depth - 0.01f));
        Assert.False(Physics.SphereCast(new Ray(Vector3.Right * 2, Vector3.Forward), 0.3f, out _, 1000));
    }

    [Fact]
    public void A_change_of_layer_counts_for_the_very_next_query()
    {
        var box = Box(Vector3.Zero, layer: 3).Object;
        Assert.True(Physics.CheckSphere(Vector3.Zero, 1, 1 << 3));

        // Layer 31 is the sign bit of an int, so its mask is negative and a test for masks above 0
        // would lose it.
        box.Layer = 31;

        Assert.False(Physics.CheckSphere(Vector3.Zero, 1, 1 << 3));
        Assert.True(Physics.CheckSphere(Vector3.Zero, 1, 1 << 31));
    }

    [Fact]
    public void A_small_buffer_gets_the_nearest_hits_in_order_and_what_the_ray_starts_in_is_left_out()
    {
        foreach (var z in new[] { 9, 0, 3, 12, 6, -3 })
            Box(Vector3.Forward * z);
        var hits = new Hit[3];

        Assert.Equal(3, Physics.RaycastAll(Ahead, hits, 100));
        // Each near face is half a unit before its centre. The box at 0 holds the ray's start and
        // is left out, the one at -3 lies behind, and the one at 12 is the farthest and finds no
        // room in the buffer.
        Assert.Equal([2.5f, 5.5f, 8.5f], hits.Select(hit => MathF.Round(hit.Distance, 3)));
        // Unlike the ray, a sphere cast does report the box it starts in, at distance 0.
        Assert.True(Physics.SphereCast(Ahead, 0.1f, out var overlapped, 100));
        Assert.Equal(0, overlapped.Distance);
        Assert.False(Physics.Raycast(new Ray(Vector3.Back, Vector3.Zero), out _, 100));
    }

    [Theory]
    [InlineData("move")]
    [InlineData("shrink")]
    [InlineData("layer")]
    [InlineData("disable")]
    [InlineData("deactivate")]
    [InlineData("destroy")]
    [InlineData("trigger")]
    public void A_change_counts_for_the_very_next_query(string change)
    {
        var parent = new SceneObject("parent");
        // The box is off centre, covering X from -0.2 to 0.8, so the ray at 0 hits it. Shrunk to
        // 0.2 it covers 0.2 to 0.4 and the ray passes by.
        var box = Box(new Vector3(0.3f, 0, 5), layer: 18);
        box.Object.SetParent(parent, keepWorldPose: true);
        Assert.True(Physics.Raycast(Ahead, out _, 10, 1 << 18, Triggers.Ignore));

        Action act = change switch
        {
            "move" => () => parent.Position = Vector3.Up * 30,
            "shrink" => () => box.Size = new Vector3(0.2f),
            "layer" => () => box.Object.Layer = 19,
            "disable" => () => box.Enabled = false,
            "deactivate" => () => parent.SetActive(false),
            "destroy" => parent.Destroy,
            _ => () => box.IsTrigger = true,
        };
        act();

        Assert.False(Physics.Raycast(Ahead, out _, 10, 1 << 18, Triggers.Ignore));
        // Moved, shrunk, relayered or made a trigger, the box can still be found where it now is.
        // Disabled, deactivated or destroyed, it must be gone from every query.
        Assert.Equal(change is "move" or "shrink" or "layer" or "trigger", Physics.CheckSphere(box.Bounds.Center, 0.01f));
    }

    [Fact]
    public void Overlaps_test_the_shapes_and_not_their_bounds()
    {
        var plank = Box(Vector3.Zero, new Vector3(10, 0.2f, 0.2f));
        plank.Object.EulerAngles = new Vector3(0, 45, 0);
        var found = new Collider[4];

        // The turned plank runs through (2, 0, -2), but its bounds reach about 3.6 along both X
        // and Z and so hold (2, 0, 2) as well. A test of bounds alone would report a hit here.
        Assert.Equal(0, Physics.OverlapSphere(new Vector3(2, 0, 2), 1, found));
        Assert.False(Physics.CheckBox(new Vector3(2, 0, 2), Vector3.One, Quaternion.Identity));
        Assert.Equal(1, Physics.OverlapBox(new Vector3(2, 0, -2), new Vector3(0.2f), Quaternion.Identity, found));
        Assert.Same(plank, found[0]);
        Near.Equal(new Vector3(2, 0.1f, -2), plank.ClosestPoint(new Vector3(2, 5, -2)));
    }
}
