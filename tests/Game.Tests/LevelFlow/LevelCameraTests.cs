/*
 * Steps through play and measures the camera: how far it is along the current chunk's path, how
 * fast it turns, and where the gunner and the floor appear in the picture. Pivot carries the
 * movement around the level, while View is the eye whose smoothness is compared with it. Most
 * values are checked against ranges, since they depend on where a frame happens to fall.
 */
using Vantors.Engine.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.Tests.LevelFlow;

public sealed class LevelCameraTests : LevelTest
{
    /// <summary>
    /// Read anew on each use, so the conditions given to StepUntil see the current frame.
    /// </summary>
    private static float Progress => GameServices.CurveProgress.PatternPercent;

    /// <summary>
    /// Only guard_right is entered part of the way along its path. Its 0.05 allows 0.049 to 0.07 on
    /// arrival; the others must arrive within 0.02 of the start.
    /// </summary>
    [Theory]
    [InlineData("default", "guard", 0)]
    [InlineData("default", "guard_left", 0)]
    [InlineData("default", "guard_right", 0.05f)]
    [InlineData("street", "block", 0)]
    [InlineData("cottages", "house", 0)]
    public void The_camera_enters_every_chunk_at_its_start_and_then_moves_on(string world, string chunk, float laterEntry)
    {
        Play(world, chunk, chunk);
        Step();
        Assert.InRange(Progress, 0, 0.02f);
        StepFor(1);
        Assert.InRange(Progress, 0.06f, 0.2f);

        ClearChunkAndFlyOn();
        Assert.InRange(Progress, laterEntry - 0.001f, laterEntry + 0.02f);
        // Index 0 is the second of the two chunks, as play runs from the highest index down.
        Assert.False(Game.Patterns[0].IsInactivePattern);
    }

    [Theory]
    [InlineData(0, 130)]
    [InlineData(6, 60)]
    [InlineData(11, 240)]
    public void The_swoop_never_turns_back_however_long_the_menu_has_circled(float secondsInMenu, float mostDegreesPerSecond)
    {
        UseLevels("default", "guard");
        Boot();
        StepFor(secondsInMenu);
        Press(Shown<MainMenu>().StartButton);

        while (!Data.LevelState.GameStarted)
        {
            var before = Pivot.EulerAngles.Y;
            Step();
            // The new yaw goes in first and the old one second, so the lower bound of 0 allows
            // turning in one direction only. At 130 degrees per second, a step of 0.02 seconds may
            // turn by 2.6 degrees at most.
            Assert.InRange(Mathx.DeltaAngle(Pivot.EulerAngles.Y, before) / Time.Delta, 0, mostDegreesPerSecond);
        }
    }

    [Fact]
    public void A_chunk_cleared_on_the_way_to_it_is_passed_by()
    {
        Play("default", "guard", "guard_left", "guard_right");
        // The first clear sends the camera towards guard_left, and the second comes while it is
        // still under way. It must end at height 0, at guard_right's own entry of 0.05.
        ClearChunk();
        StepFor(2);
        ClearChunkAndFlyOn();

        Assert.Equal(0, Pivot.Position.Y, 0.001f);
        Assert.Equal(0.05f, Progress, 0.01f);
    }

    [Theory]
    [InlineData("default", "guard", "guard_left")]
    [InlineData("cottages", "house", "house")]
    public void On_the_way_to_a_chunk_the_eye_gains_speed_gently_and_the_gunner_keeps_his_place(string world, params string[] chunks)
    {
        Play(world, chunks);
        var (eye, gunner) = (View.Object, Data.SceneLinks.Player.Object);
        var (pivotTurns, eyeTurns, places) = (new List<float>(), new List<float>(), new List<Vector3>());
        ClearChunk();
        StepUntil(() => GameServices.CurveProgress.InTransition, atMostSeconds: 1);
        // Frames in transition do not count, so the loop covers the whole flight and 60 frames
        // after it, where a late jerk would show.
        for (var after = 0; after < 60; after += GameServices.CurveProgress.InTransition ? 0 : 1)
        {
            var (pivotYaw, eyeYaw) = (Pivot.EulerAngles.Y, eye.EulerAngles.Y);
            Step();
            // Divided by unscaled time, so slow motion does not make the turns look gentler than
            // they are on screen.
            pivotTurns.Add(Mathx.DeltaAngle(pivotYaw, Pivot.EulerAngles.Y) / Time.UnscaledDelta);
            eyeTurns.Add(Mathx.DeltaAngle(eyeYaw, eye.EulerAngles.Y) / Time.UnscaledDelta);
            // The gunner's position is taken in the eye's own space, so it stays put while both
            // turn together.
            places.Add(eye.InverseTransformPoint(gunner.Position));
        }

        Assert.InRange(HardestPush(eyeTurns), 0, HardestPush(pivotTurns) / 6);
        Assert.InRange(places.Max(place => Vector3.Distance(place, places[^1])), 0, 0.5f);

        // Finds the greatest gain in speed between two neighbouring frames. Speeds of 0, 30, 50
        // and 20 give 30, 20 and -30, so 30; slowing down never counts. Against a pivot of 30 the
        // eye may reach 5.
        static float HardestPush(List<float> turns) => turns.Zip(turns.Skip(1), (before, now) => MathF.Abs(now) - MathF.Abs(before)).Max();
    }

    [Fact]
    public void A_streets_building_that_is_not_cleared_gets_another_pass()
    {
        Play("street", "block");
        Data.SceneLinks.Player.Object.SetActive(false);

        // Both waits are needed in this order: the second condition alone would already be met
        // near the start of the first pass.
        StepUntil(() => Progress >= 1);
        StepUntil(() => Progress is > 0 and < 0.1f);

        Assert.False(Game.CurrentPattern.IsFinished);
    }

    [Theory]
    [InlineData("default", "guard")]
    [InlineData("cottages", "house")]
    public void In_every_shape_of_window_the_gunner_is_in_view_and_clear_of_the_floor_in_play(string world, string chunk)
    {
        Play(world, chunk);
        foreach (var (width, height) in new[] { (1280, 720), (720, 1280), (2560, 1080), (900, 900), (768, 1024) })
        {
            Display.Resize(width, height);
            Step(2);

            var camera = Data.SceneLinks.MainCamera;
            var head = camera.WorldToViewport(Data.SceneLinks.Player.Head.Position);
            var (left, right) = (FloorCorner(-4), FloorCorner(4));
            Assert.True(camera.Sees(Data.SceneLinks.Player.Head.Position), $"{width}x{height}: {head}");
            // The head must be left of the floor's left corner by 0.03 or lower than it by 0.1.
            // Either is enough, since narrow and wide windows leave room on different sides.
            Assert.True(head.X < left.X - 0.03f || head.Y < left.Y - 0.1f, $"{width}x{height}: {head} {left}");
            Assert.True(left.X > 0 && right.X < 1 && left.Y is > 0.3f and < 0.7f, $"{width}x{height}: {left} {right}");

            // The offset is turned with the pivot, so the corners at -4 and 4 stay left and right
            // in the picture from whichever side the camera looks.
            Vector3 FloorCorner(float side) =>
                camera.WorldToViewport(Game.CurrentPattern.Object.Position + Pivot.Rotation * new Vector3(side, 0, -3));
        }
    }
}
