/*
 * Checks how a CameraDirector drives the real camera from the virtual cameras of a scene: which
 * one is live, how one gives way to another, and how a composer or a target group frames the
 * target. The constructor builds one camera, one target and one director that cuts between shots.
 * Each test adds shots with At, steps frames, then reads the camera's X or the target's place on
 * screen. Shots stand at different X values, so X alone tells which shot is live or how far a
 * blend has come.
 */
using Vantors.Engine.Cameras;

namespace Vantors.Engine.Tests.Cameras;

public sealed class DirectorTests : RunTest
{
    private readonly Camera _camera;
    private readonly SceneObject _target;
    private readonly CameraDirector _director;

    public DirectorTests()
    {
        _camera = new SceneObject("Camera").Add<Camera>();
        _target = new SceneObject("Target") { Position = new(3, -8, 12) };
        _director = _camera.Object.Add(new CameraDirector { Camera = _camera, DefaultBlend = CameraBlend.Cut });
    }

    private float X => _camera.Object.Position.X;

    private Vector2 TargetOnScreen => _camera.WorldToViewport(_target.Position).XY;

    [Fact]
    public void The_highest_and_then_the_latest_camera_is_live_and_without_any_the_picture_rests()
    {
        VirtualCamera[] cameras = [At(1, new() { Priority = 20, NearClip = 2 }), At(2, new()), At(3, new() { NearClip = 3 })];
        // The elements run from left to right, each on the scene the last one left. Priority 20
        // wins first (1); once it is gone the other two tie and the later one wins (3), then the
        // remaining one (2). With none left the camera is back at 0 and does not stay at 2.
        Assert.Equal([1, 3, 2, 0], [Shown(), Shown(cameras[0]), Shown(cameras[2]), Shown(cameras[1])]);
        Assert.Equal(Camera.UsualNearClip, _camera.NearClip);

        float Shown(VirtualCamera? destroyed = null)
        {
            destroyed?.Object.Destroy();
            Step();
            return X;
        }
    }

    [Fact]
    public void A_blend_keeps_its_subject_in_view_and_one_that_is_cut_short_goes_on_without_a_jump()
    {
        _director.DefaultBlend = new CameraBlend(1, Ease.Linear);
        At(-40, new() { LookAt = _target, Composer = new(), FieldOfView = 20 });
        Step();
        var other = At(20, new() { LookAt = _target, Composer = new(), FieldOfView = 40 });
        Step(30);
        // Thirty frames are half of the one-second blend: halfway from -40 to 20 is -10, and
        // halfway from 20 to 40 degrees is 30.
        Assert.Equal(-10, X, 0.1f);
        Assert.Equal(30, _camera.FieldOfView, 0.1f);
        Assert.True(Vector2.Distance(new(0.5f), TargetOnScreen) < 0.001f);

        other.Enabled = false;
        Step();
        // The way back starts from the blended picture: 30 units in 60 frames is 0.5 a frame, so
        // -10 becomes -10.5.
        Assert.Equal(-10.5f, X, 0.1f);
        Step(60);
        Assert.Equal(-40, X);
    }

    [Fact]
    public void A_manual_director_moves_only_when_told_and_makes_no_garbage()
    {
        _director.IsManual = true;
        At(0, new() { Follow = _target, FollowOffset = Vector3.Back * 5, LookAt = _target, Composer = new() });
        Step();
        // Following the target would have put X at 3, so 0 shows that the frame left the camera
        // alone.
        Assert.Equal(0, X);
        Assert.Equal(0, SteadyAllocation(_director.ManualUpdate));
        Assert.Equal(_target.Position + Vector3.Back * 5, _camera.Object.Position);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void A_composer_ignores_its_dead_zone_never_loses_its_soft_zone_and_comes_back(int width, int height)
    {
        Display.Resize(width, height);
        // The zones are full widths centred on the screen point: across, the dead zone spans 0.65
        // to 0.75 and the soft zone 0.5 to 0.9. So 0.74 causes no turn, 0.1 is brought to the soft
        // edge at 0.5 within one frame, and three seconds later the target has eased to the dead
        // edge at 0.65.
        var composer = new Composer { ScreenPoint = new(0.7f, 0.3f), DeadZone = new(0.1f), SoftZone = new(0.4f) };
        At(0, new() { LookAt = _target, Composer = composer, FieldOfView = 40 });
        Step();
        Assert.True(Vector2.Distance(composer.ScreenPoint, TargetOnScreen) < 0.001f);
        Assert.Equal(0, _camera.Object.Right.Y, 0.001f);

        var before = _camera.Object.Rotation;
        MoveTargetTo(0.74f);
        Assert.True(before.AngleTo(_camera.Object.Rotation) < 0.05f);
        MoveTargetTo(0.1f);
        Assert.Equal(0.5f, TargetOnScreen.X, 0.001f);
        StepFor(3);
        Assert.Equal(0.65f, TargetOnScreen.X, 0.001f);
    }

    [Fact]
    public void A_target_group_is_drawn_toward_a_member_as_its_weight_grows()
    {
        var (group, piece) = (new SceneObject("Group").Add<CameraTargetGroup>(), new SceneObject("Piece") { Position = new(13, 0, 0) });
        group.Add(_target, weight: 1, radius: 1);
        group.Add(piece, weight: 0, radius: 1);
        Assert.Equal(3, MiddleAt(0));
        Assert.InRange(MiddleAt(0.1f), 3.1f, 4);
        Assert.Equal(8, MiddleAt(1));
        piece.Destroy();
        // MiddleAt still sets a weight for the destroyed piece, which must neither fail nor pull
        // the group.
        Assert.Equal(3, MiddleAt(1));

        float MiddleAt(float weight)
        {
            group[piece] = weight;
            Step();
            return group.Object.Position.X;
        }
    }

    private static VirtualCamera At(float x, VirtualCamera camera) => new SceneObject("Shot") { Position = Vector3.Right * x }.Add(camera);

    /// <summary>
    /// Takes x as a fraction of the screen width and scales it to pixels. The height stays at the
    /// composer's own 0.3, so the composer has only a sideways error to correct.
    /// </summary>
    private void MoveTargetTo(float x)
    {
        _target.Position = _camera.ScreenToWorld(new Vector2(x, 0.3f) * Display.Size, 14);
        Step();
    }
}
