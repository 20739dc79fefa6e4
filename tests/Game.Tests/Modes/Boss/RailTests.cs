using Vantors.Content.ChunkSources;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.ChunkElements.Plowing;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Boss;

public sealed class RailTests : ArenaTest
{
    private static BossAbilityController Abilities => Giant.Object.GetInChildren<BossAbilityController>()!;

    private static float AngleToCamera => Giant.Object.Forward.AngleTo((Arena.LevelCamera.Object.Position - Giant.Object.Position).Flat);

    [Theory]
    [InlineData("")]
    [InlineData(ShortWalk)]
    public void Rail_and_giant_stand_until_the_last_hold_is_gone_and_a_hold_within_one_frame_leaves_no_trace(string arena)
    {
        PlayArena(arena);
        var (other, speed) = (new object(), Track.CurrSpeed);
        Hold(this);
        Release(this);
        StepFor(0.3f);
        Assert.Equal(speed, Track.CurrSpeed);

        Hold(this);
        Hold(other);
        Release(this);
        StepFor(0.3f);
        var held = (Track.LapPosition, Giant.Object.Position);
        StepFor(1);
        Assert.Equal(held, (Track.LapPosition, Giant.Object.Position));
        Assert.Equal(Track.Dolly.PathPosition, Track.EvaluatePositionOverTime(2));

        Release(other);
        StepFor(0.3f);
        var foreseen = LevelServices.Boss!.PredictionService.HelicopterOverTime(1);
        StepFor(1);
        Near.Equal(foreseen, Arena.LevelCamera.Object.Position, within: 0.2f);
        Assert.Equal(Arena.IsBossMoving, Vector3.Distance(held.Position, Giant.Object.Position) > 1);
    }

    [Fact]
    public void The_times_of_a_walk_and_of_a_ride_tell_where_they_will_be()
    {
        PlayArena(ShortWalk);
        StepFor(1);
        var walk = Giant.Object.GetInParents<BossPathCurved>()!;
        var now = walk.StartMoveOffsetTime + walk.GetTimeByPositoin(walk.GetPathPosition());
        var foreseen = walk.GetPositionOverTime(2);
        Near.Equal(foreseen, walk.GetPositionAtTime(now + 2), within: 0.05f);
        Assert.Equal(5, Track.GetPositionByTime(Track.GetTimeByPosition(5)), 0.05f);

        StepFor(2);
        Assert.Equal(0, (foreseen - Giant.Object.Position).Flat.Length(), 0.2f);
    }

    [Fact]
    public void A_giant_that_has_sped_up_keeps_that_speed_through_a_hold_and_ploughs_what_is_in_its_way()
    {
        PlayArena("""
            "route": [60], "speed": 1, "camera": { "bearing": [[0, 20], [60, 80]] }, "along": [["PlowCottage", 12]],
            "acts": [[5, "Accelerate"]]
            """);
        var cart = Giant.Object.GetInParents<PathCart>()!;
        StepFor(2);
        Assert.Equal(2, cart.Speed);

        Hold(this);
        StepFor(0.5f);
        Release(this);
        StepFor(0.5f);
        Assert.Equal(2, cart.Speed);
        KeepFighting(until: () => !Arena.Object.GetInChildren<ActivatedByPlowParent>()!.FullObject.ActiveSelf, atMostSeconds: 3);
    }

    [Fact]
    public void A_turn_ends_facing_the_helicopter_at_the_next_act_even_across_the_end_of_the_lap()
    {
        PlayArena(""" "camera": { "lap": 20 }, "acts": [[2, "Bellow"], [6, "Rotate"], [9, "IdleShort"], [17, "Rotate"]] """);

        KeepFighting(until: () => Abilities.CurrAbility is BossAbility_Idle);
        Assert.InRange(AngleToCamera, 0, 3);
        Assert.False(Giant.GetSkinAnimator()!.Animator.GetBool("IsRotating"));

        KeepFighting(until: () => Abilities.CurrAbility is BossAbility_Roar);
        Assert.InRange(AngleToCamera, 0, 3);
        Assert.InRange(Track.Dolly.PathPosition / Track.Path.Length, 1.09f, 1.11f);
    }

    [Fact]
    public void A_developer_s_start_skips_the_acts_before_it_and_scenery_comes_and_goes_at_its_marks()
    {
        Data.Preferences.DebugUseBossStartDolly = true;
        Data.Preferences.DebugBossModeStartDolly = 30;
        PlayArena(""" "acts": [[5, "Idle"]] """, """["Glimpse", { "from": 18, "to": 20, "children": [["Car", 9, 0, 0]] }]""");
        var car = Arena.Object.GetInChildren<BossModeVisibilityController>()!.Object.Children[0];
        Assert.Equal((null, false), (Abilities.CurrAbility, car.ActiveSelf));

        KeepFighting(until: () => car.ActiveSelf, atMostSeconds: 3);
        KeepFighting(until: () => !car.ActiveSelf, atMostSeconds: 2.1f);
    }

    [Theory]
    [InlineData(0.5f, 0.25f)]
    [InlineData(3, 2)]
    [InlineData(5, 2.5f)]
    [InlineData(99, 3)]
    public void A_timed_journey_is_where_its_segments_say_after_however_long_a_frame(float seconds, float position)
    {
        var even = AnimationCurve.Linear((0, 0), (1, 1));
        var journey = new PathCurveTrack { Curves = [new(even, 2), new(even, 1), new(even, 4)], CurrentTime = seconds };

        Assert.Equal((position, MathF.Min(seconds, 7)), (journey.NativePosition, journey.GetTimeByPosition(position)));
    }

    [Theory]
    [InlineData(""" "acts": [[60, "Bellow"]] """, "", "expected seconds from 0.25 to 59.75")]
    [InlineData(""" "acts": [[6, "Barrel"]] """, "", "is nothing that a giant can do")]
    [InlineData(""" "camera": { "radius": 40 } """, "", "keeps within 26 m")]
    [InlineData("", """["BlastLesson", { "when": 6 }]""", "has no explosive to point at")]
    public void A_source_that_the_game_could_not_play_is_refused(string arena, string children, string complaint) =>
        Assert.Contains(complaint, Assert.Throws<SourceException>(() => UseArena(arena, children)).Message);
}
