/*
 * Checks how path segments slow time and zoom the view while pattern progress lies inside their
 * stretch. A test first calls StartAtFullSlowdown to get a running fight, then hangs segments on
 * the current pattern with AddSegment. That helper also steps four frames, so Time.Scale can be
 * read straight after it.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Presentation;

public sealed class PathSegmentTests : FightTest
{
    /// <summary>
    /// A start above the end wraps round: for 0.9 to 0.1, progress 0.95 and 0.05 lie inside and 0.3
    /// outside.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0.3f, 0.2f, true)]
    [InlineData(0.1f, 0.3f, 0.35f, false)]
    [InlineData(0.9f, 0.1f, 0.05f, true)]
    [InlineData(0.9f, 0.1f, 0.95f, true)]
    [InlineData(0.9f, 0.1f, 0.3f, false)]
    public void Time_is_slow_only_inside_the_stretch(float start, float end, float progress, bool isSlow)
    {
        StartAtFullSlowdown();
        // Progress is pinned to one value and must be registered before AddSegment steps the
        // frames that depend on it.
        var fixedProgress = new FixedProgress(progress) { CurrentPattern = Game.CurrentPattern };
        Guard.Enabled = Armored.Enabled = false;
        GameServices.Init(fixedProgress);
        AddSegment(start, end);
        Assert.Equal(isSlow ? 0.4f : 1, Time.Scale, 0.001f);
    }

    [Fact]
    public void The_view_zooms_in_until_the_last_enemy_falls_and_a_waiting_segment_follows()
    {
        StartAtFullSlowdown();
        AddSegment(0, 0.9f);
        // This segment overlaps the first but is linked to the other enemy, so it has to wait. The
        // scale stays 0.4 until Guard dies and then becomes 0.7, with one request left in the time
        // controller.
        AddSegment(0, 0.9f, Armored, scale: 0.7f);
        StepFor(1.5f);
        Assert.Equal((0.4f, 1), (Time.Scale, Data.SceneLinks.MainCameraAnimator!.GetFloat(RigParameters.Blend)));

        Guard.SetFullDamage(DamageCause.Other);
        Step(5);
        Assert.Equal((0.7f, 1), (Time.Scale, LevelServices.TimeController.RequestCount));

        // Armored is still alive here, so it is the end of the game that must release the second
        // slowdown.
        Data.LevelState.DeInitGame();
        Step(2);
        Assert.True(IsAtFullSpeed);
    }

    [Fact]
    public void A_segment_that_is_destroyed_while_it_runs_leaves_time_to_the_next()
    {
        StartAtFullSlowdown();
        // AddSegment has already run four frames, so the segment is destroyed while it holds time.
        // A leftover request would make the count 2.
        AddSegment(0, 0.9f).Object.Destroy();
        AddSegment(0, 0.9f, scale: 0.7f);
        Assert.Equal((0.7f, 1), (Time.Scale, LevelServices.TimeController.RequestCount));
    }

    [Fact]
    public void A_segment_whose_enemies_the_difficulty_takes_away_does_not_slow_time()
    {
        StartAtFullSlowdown();
        // Guard is switched off by its own component and not killed, so the segment's linked enemy
        // is inactive without having died.
        Guard.Object.GetOrAdd<DifficultyEnemyEnabler>().EnableOnNormal = false;
        Assert.Equal(1, AddSegment(0, 0.9f).SegmentPatternStarted());
        StepFor(0.5f);
        Assert.True(IsAtFullSpeed && !Guard.Object.ActiveSelf);
    }

    private void StartAtFullSlowdown()
    {
        StartFight();
        // With this setting at 0, the expected scales are the plain curve values, 0.4 and 0.7.
        Settings.change_difficulty_by_deceleration_on = 0;
    }

    private PathSegment AddSegment(float start, float end, Enemy? enemy = null, float scale = 0.4f)
    {
        var segment = Game.CurrentPattern.Object.AddChild("Segment").Add(new PathSegment
        {
            SegmentStart = start,
            SegmentEnd = end,
            TimeCurve = AnimationCurve.Constant(scale),
            LinkedEnemies = [enemy ?? Guard],
        });
        Step(4);
        return segment;
    }

    private sealed class FixedProgress(float percent) : CurveProgress
    {
        protected override float GetPatternPercent() => percent;
    }
}
