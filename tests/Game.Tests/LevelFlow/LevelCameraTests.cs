using Vantors.Engine.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Tests.LevelFlow;

public sealed class LevelCameraTests : LevelTest
{
    private static float Progress => GameServices.CurveProgress.PatternPercent;

    [Theory]
    [InlineData("default", "guard", 0)]
    [InlineData("default", "guard_left", 0)]
    [InlineData("default", "guard_right", 0.05f)]
    [InlineData("street", "block", 0)]
    [InlineData("cottages", "house", 0)]
    public void TheCameraEntersEveryChunkAtItsStartAndThenMovesOn(string world, string chunk, float laterEntry)
    {
        Play(world, chunk, chunk);
        Step();
        Assert.InRange(Progress, 0, 0.02f);
        StepFor(1);
        Assert.InRange(Progress, 0.06f, 0.2f);

        ClearChunkAndFlyOn();
        Assert.InRange(Progress, laterEntry - 0.001f, laterEntry + 0.02f);
        Assert.False(Game.Patterns[0].IsInactivePattern);
    }

    [Fact]
    public void AChunkClearedOnTheWayToItIsPassedBy()
    {
        Play("default", "guard", "guard_left", "guard_right");
        ClearChunk();
        StepFor(2);
        ClearChunkAndFlyOn();

        Assert.Equal(0, Pivot.Position.Y, 0.001f);
        Assert.Equal(0.05f, Progress, 0.01f);
    }

    [Fact]
    public void AStreetsBuildingThatIsNotClearedGetsAnotherPass()
    {
        Play("street", "block");
        Data.SceneLinks.Player.Object.SetActive(false);

        StepUntil(() => Progress >= 1);
        StepUntil(() => Progress is > 0 and < 0.1f);

        Assert.False(Game.CurrentPattern.IsFinished);
    }

    [Theory]
    [InlineData("default", "guard")]
    [InlineData("cottages", "house")]
    public void InEveryShapeOfWindowTheGunnerIsInViewAndClearOfTheFloorInPlay(string world, string chunk)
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
            Assert.True(head.X < left.X - 0.03f || head.Y < left.Y - 0.1f, $"{width}x{height}: {head} {left}");
            Assert.True(left.X > 0 && right.X < 1 && left.Y is > 0.3f and < 0.7f, $"{width}x{height}: {left} {right}");

            Vector3 FloorCorner(float side) =>
                camera.WorldToViewport(Game.CurrentPattern.Object.Position + Pivot.Rotation * new Vector3(side, 0, -3));
        }
    }
}
