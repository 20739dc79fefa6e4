/*
 * Checks baked surfaces, paths, sampling, obstacles and block gathering on small streets whose
 * distances can be worked out by hand. Most tests lay blocks, ask for a path and compare its
 * status, corners or length. The two cluttered tests draw their walls from a seeded Random, so a
 * failure comes back on the next run. The numbers rest on the default settings, under which the
 * surface keeps about 0.4 from walls and 0.35 from the floor's outer edge.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;

namespace Vantors.Engine.Tests.Navigation;

public sealed class SurfaceTests : NavigationTest
{
    [Fact]
    public void A_path_is_straight_over_seams_and_bends_only_at_walls()
    {
        // The first two floors end at x 20 and begin at 20.06, with a step of 0.2 between them;
        // the third overlaps the second, 0.01 higher. The wall covers z -6 to 2, which leaves a
        // way round on the positive side alone.
        Lay(Floor(10, 0, 20, 10), Floor(30.06f, 0, 20, 10, top: 0.2f), Floor(45, 0, 20, 10, top: 0.21f), Wall(10, -2, 2, 8));

        // Both ends lie beyond the wall, so two corners, start and end, mean that no seam added a
        // bend.
        Assert.Equal(2, PathBetween(At(13, -4), At(54, 4)).Corners.Count);

        var around = PathBetween(At(5, 0), At(15, 0));
        Assert.Equal(NavPathStatus.Complete, around.Status);
        Assert.All(around.Corners.Skip(1).SkipLast(1), corner => Assert.InRange(corner.Z, 2.1f, 2.45f));
        // Hugging the bare wall would give 2 * sqrt(4² + 2²) + 2 = 10.94. Keeping 0.4 away from it
        // brings the length to about 11.3.
        Assert.InRange(around.Length, 11.3f, 11.5f);
    }

    [Theory]
    [InlineData(1.0f, NavPathStatus.Complete)]
    [InlineData(0.7f, NavPathStatus.Partial)]
    public void A_gap_must_be_wider_than_an_agent(float gap, NavPathStatus status)
    {
        // The walls' inner faces stand at z plus and minus gap / 2. With 0.4 kept free on both
        // sides, a gap of 1.0 leaves a strip 0.2 wide and one of 0.7 leaves nothing.
        Lay(Floor(0, 0, 20, 10), Wall(0, 3 + gap / 2, 1, 6), Wall(0, -3 - gap / 2, 1, 6));

        Assert.Equal(status, PathBetween(At(-5, 3), At(5, 3)).Status);
    }

    [Fact]
    public void Levels_are_joined_by_ramps_and_stairs_alone()
    {
        // Nine steps rise by 0.3 each, from x -3.7 to -1.3. The last one ends at x -1.15 and
        // height 2.7, just where the landing at height 3 begins.
        var stairs = Enumerable.Range(1, 9).Select(i => Floor(-4 + 0.3f * i, -12, 0.3f, 3, top: 0.3f * i));
        Lay([
            Floor(0, 0, 60, 30), Floor(10, 0, 10, 6, top: 4), Ramp(At(-5, 0), At(5, 0, 4), width: 4),
            Floor(0.85f, -12, 4, 3, top: 3), .. stairs, Floor(20, 10, 4, 4, top: 6),
        ]);

        // This way leads straight on beneath the deck at height 4, which must not block the ground
        // below it.
        Assert.Equal(2, PathBetween(At(10, -6), At(10, 6)).Corners.Count);
        Assert.Equal(NavPathStatus.Complete, PathBetween(At(10, 0), At(1, -12, 3)).Status);

        var up = PathBetween(At(10, 0), At(10, 0, 4));
        // The goal is right above the start, yet the path has to go back to the foot of the ramp
        // at x -5.
        Assert.Contains(up.Corners, corner => corner.X < -4);
        Near.Equal(At(10, 0, 4), up.Corners[^1]);

        // Nothing leads up to the roof at height 6, so the path ends on the ground below it. The
        // last goal is 70 beyond the floor's edge and yields no corners at all.
        var toRoof = PathBetween(At(0, 10), At(20, 10, 6));
        Assert.Equal(NavPathStatus.Partial, toRoof.Status);
        Near.Equal(At(20, 10), toRoof.Corners[^1]);
        Assert.Empty(PathBetween(At(0, 10), At(100, 10)).Corners);
    }

    [Fact]
    public void Sampling_finds_the_nearest_point_within_its_reach()
    {
        Assert.False(NavMesh.SamplePosition(At(0, 0), 1, out _));
        Lay(Floor(0, 0, 20, 10), Floor(0, 0, 4, 4, top: 3));

        // The floor ends at x 10, exactly 2 away, but its walkable part ends at 9.65, which is
        // 2.35 away and out of reach.
        Assert.False(NavMesh.SamplePosition(At(12, 0), 2, out _));
        Assert.True(NavMesh.SamplePosition(At(500, 0), float.PositiveInfinity, out var edge));
        Near.Equal(At(9.65f, 0), edge, 0.01f);
        // From height 2 the ground is 2 away and the platform 1 away, so the upper level wins.
        Assert.True(NavMesh.SamplePosition(At(0, 0, 2), 2, out var above));
        Near.Equal(At(0, 0, 3), above);
    }

    [Fact]
    public void An_obstacle_blocks_where_it_stands_while_it_is_on()
    {
        Lay(Floor(0, 0, 40, 4));
        // At 5 deep the obstacle covers the whole width of the 4 wide floor, leaving no way past.
        var obstacle = new SceneObject("car").Add(new NavObstacle { Size = new Vector3(1, 2, 5) });
        Assert.Equal(NavPathStatus.Partial, PathBetween(At(-5, 0), At(5, 0)).Status);

        obstacle.Object.Position = At(12, 0);
        // The move is looked at after a step, whereas switching the obstacle off further down must
        // show in the very next path.
        Step();
        Assert.Equal(NavPathStatus.Complete, PathBetween(At(-5, 0), At(5, 0)).Status);
        // The path stops at 12 - 0.5 - 0.4 = 11.1: the obstacle's centre, less half its size, less
        // the distance kept from it.
        Near.Equal(At(11.1f, 0), PathBetween(At(-5, 0), At(15, 0)).Corners[^1], 0.01f);

        obstacle.Enabled = false;
        Assert.Equal(NavPathStatus.Complete, PathBetween(At(-5, 0), At(15, 0)).Status);
    }

    [Fact]
    public void A_surface_that_comes_back_has_no_hole_where_an_obstacle_went_meanwhile()
    {
        Lay(Floor(0, 0, 40, 4));
        var (surface, obstacle) = (Scene.FindFirst<NavSurface>()!, new SceneObject("car").Add(new NavObstacle { Size = new(1, 2, 5) }));
        Assert.Equal(NavPathStatus.Partial, PathBetween(At(-5, 0), At(5, 0)).Status);

        // The right-hand assignment runs first, so the obstacle goes off just before the surface,
        // with no step or path request between the two.
        surface.Enabled = obstacle.Enabled = false;
        Assert.Equal(NavPathStatus.Invalid, PathBetween(At(-5, 0), At(5, 0)).Status);

        surface.Enabled = true;
        Assert.Equal(NavPathStatus.Complete, PathBetween(At(-5, 0), At(5, 0)).Status);
    }

    [Fact]
    public void Only_what_stands_still_is_gathered()
    {
        var root = new SceneObject("chunk");
        // Gathering has to work on a chunk that is not active, so the boxes are added after it is
        // switched off.
        root.SetActive(false);
        BoxCollider Box(float x) => root.AddChild("box", At(x, 0)).Add<BoxCollider>();
        Box(0).Object.Tag = "Floor";
        Box(1);
        Box(2).IsTrigger = true;
        Box(3).Object.Add<RigidBody>();
        Box(4).Object.Add<NavIgnore>();
        // A mask of 1 has just bit 0 set, so a box on layer 3 is passed over.
        Box(5).Object.Layer = 3;
        root.AddChild("bridge", At(6, 0)).Add<NavFloor>();

        var blocks = NavBlock.Gather(root, Settings with { LayerMask = 1 });

        // The box tagged Floor and the collider-less NavFloor count as floor, the plain box as a
        // wall. The trigger, the rigid body, the ignored box and the one on another layer are
        // missing.
        Assert.Equal([(0, true), (1, false), (6, true)], blocks.Select(block => (block.Center.X, block.IsFloor)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(37)]
    public void No_leg_along_a_cluttered_street_leaves_the_surface_by_more_than_a_seam(float yaw)
    {
        var (random, turn) = (new Random(7), Quaternion.Yaw(yaw));
        Vector3 Anywhere() => At(random.NextSingle() * 100, random.NextSingle() * 12 - 6);
        // The product leaves about half of the walls unturned and gives the others 0 to 179
        // degrees. The query is lazy and draws random numbers as it runs, so it must be enumerated
        // just once, as Lay does.
        var walls = Enumerable.Range(0, 40).Select(_ => Anywhere()).Select(at => Wall(at.X, at.Z, 3, 1, random.Next(2) * random.Next(180)));
        // Centres and rotations are turned together, so the 37 degree case is the same kind of
        // street laid askew to the axes.
        Lay([.. walls.Append(Floor(50, 0, 100, 12)).Select(it => it with { Center = turn * it.Center, Rotation = turn * it.Rotation })]);

        var legs = Enumerable.Range(0, 100).Select(_ => PathBetween(turn * Anywhere(), turn * Anywhere()).Corners)
            .SelectMany(corners => corners.Zip(corners.Skip(1))).ToList();

        // Without enough legs the check below would pass while testing next to nothing.
        Assert.True(legs.Count > 200);
        Assert.All(legs.SelectMany(leg => Enumerable.Range(0, 100).Select(i => Vector3.Lerp(leg.First, leg.Second, i / 100f))),
            step => Assert.True(NavMesh.SamplePosition(step, 0.011f, out _)));
    }

    /// <summary>Holds the surface against plain geometry, and paths against every detour over a corner of another path.</summary>
    [Fact]
    public void A_cluttered_square_has_no_false_holes_or_long_detours()
    {
        var random = new Random(3);
        Vector3 Anywhere() => At(200 + random.NextSingle() * 40, random.NextSingle() * 40);
        // ToArray fixes the walls. Room goes through them for each point, and a lazy query would
        // draw new ones every time.
        var walls = Enumerable.Range(0, 40).Select(_ => Anywhere()).Select(at => Wall(at.X, at.Z, 4, 1, random.Next(180))).ToArray();
        // The points keep 5 away from the big floor's edges, so walls alone decide what is
        // walkable. The turned floor lies at the same height and must leave no holes along its
        // outline.
        Lay([Floor(220, 20, 50, 50), Floor(215, 20, 20, 9) with { Rotation = Quaternion.Yaw(31) }, .. walls]);
        // Gives the distance to the nearest wall: the point is brought into the wall's own frame,
        // half the size is taken off and negative parts become 0. A point 0.9 from the centre
        // across a wall 1 thick gets 0.9 - 0.5 = 0.4; one inside gets 0.
        float Room(Vector3 point) => walls.Min(wall =>
            Vector3.Max(Vector3.Abs(wall.Rotation.Inverted * (point - wall.Center)) - wall.Size / 2, Vector3.Zero).Length());

        // Points between 0.38 and 0.45 from a wall are left out, since they lie too near the 0.4
        // limit to be judged exactly.
        var points = Enumerable.Range(0, 2000).Select(_ => Anywhere()).Where(point => Room(point) is < 0.38f or > 0.45f).ToList();
        Assert.All(points, point => Assert.Equal(Room(point) > 0.4f, NavMesh.SamplePosition(point, 0.01f, out _)));

        var paths = points.Where(point => Room(point) > 0.4f).Take(200).Chunk(2).Select(ends => PathBetween(ends[0], ends[1])).ToList();
        var detours = paths.SelectMany(path => path.Corners).Take(150).ToList();
        Assert.All(paths.Where(path => path.Status == NavPathStatus.Complete), path =>
        {
            var steps = path.Corners.Zip(path.Corners.Skip(1))
                .SelectMany(leg => Enumerable.Range(0, 50).Select(i => Vector3.Lerp(leg.First, leg.Second, i / 50f)));
            Assert.True(steps.Min(Room) > 0.37f);
            // The second half needs no check of its own: if the start reaches both via and the
            // end, via reaches the end as well.
            var shortest = detours.Select(via => (There: PathBetween(path.Corners[0], via), On: PathBetween(via, path.Corners[^1])))
                .Where(detour => detour.There.Status == NavPathStatus.Complete)
                .Min(detour => detour.There.Length + detour.On.Length);
            Assert.InRange(path.Length, 0, shortest * 1.04f);
        });
    }
}
