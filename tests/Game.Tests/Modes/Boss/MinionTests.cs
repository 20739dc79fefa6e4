using System.Text.Json;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds.Boss;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Modes.Boss.Minions.Drone;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Modes.Boss;

public sealed class MinionTests : ArenaTest
{
    private const string Wave = """["Drones", { "wave": { "when": 4.5, "count": 3, "sides": ["left", "right"] } }]""";
    private const string Frog = """["Frog", 9, 3, 4, { "leap": { "when": 4.5, "jumps": 5, "speed": 12 } }]""";

    private static List<DebrisBase> Minions => Scene.FindAll<DebrisBase>();

    [Fact]
    public void A_wave_comes_from_its_sides_in_turn_attacks_one_at_a_time_and_takes_its_container_along()
    {
        PlayArena(children: Wave);
        List<bool> fromLeft = [];
        EventBus.AddListener<BossModeDebrisCreate>(made =>
            fromLeft.Add(Data.SceneLinks.MainCamera.WorldToViewport(made.Debris.GetPosition()).X < 0.5f));

        for (var i = 0; i < 3; i++)
        {
            KeepFighting(() => Minions.Exists(IsAttacking));
            Scratch();
            StepFor(0.8f);
            Assert.Single(Minions, IsAttacking).Die();
        }

        Assert.Equal([true, false, true], fromLeft);
        Assert.Null(Scene.FindFirst<DroneContainer>());

        static bool IsAttacking(DebrisBase minion) => minion is HoveringDrone { State: DroneState.Attacking };
    }

    [Theory]
    [InlineData(Wave, BossModeCompleteReason.Drone)]
    [InlineData("""["HookDrones", { "wave": { "when": 4.5 } }]""", BossModeCompleteReason.Drone)]
    [InlineData(Frog, BossModeCompleteReason.Car)]
    public void A_minion_that_is_let_through_brings_the_helicopter_down(string spawner, BossModeCompleteReason reason)
    {
        PlayArena(children: spawner);

        KeepFighting(() => IsShown(UIScreens.GameOverScreen));

        Assert.Equal(reason, Fight.CompleteReason);
    }

    [Theory]
    [InlineData("""["Drones", { "wave": { "when": 16 } }]""")]
    [InlineData("""["HookDrones", { "wave": { "when": 16, "count": 3 } }]""")]
    [InlineData("""["Frog", 14, 2, 4, { "leap": { "when": 16, "jumps": 18 } }]""")]
    public void In_a_chase_it_plays_the_crash(string spawner)
    {
        PlayStreet(spawner, route: "70");

        StepUntil(() => Data.SceneLinks.Cover!.SceneCameras!.DestroyTimeline.IsPlaying);

        StepToScreen(UIScreens.GameOverScreen);
        Assert.Empty(Minions);
    }

    [Fact]
    public void A_chase_that_goes_on_from_a_checkpoint_meets_no_minions_of_the_way_before_it()
    {
        Var.CurrentCoverCheckpointChunk = Lane;
        Var.CurrentCoverCheckpoint = 1;
        Var.CurrentHostageWaypointIndex = 2;
        Var.CameraPathTime = 7;

        PlayStreet("""["Checkpoint", 24], ["Drones", { "wave": { "when": 12 } }]""", """[60, "behind", 1]""", route: "70");
        StepFor(1);

        Assert.InRange(Chunk.Agent.Object.Position.X, 24, 40);
        Assert.Empty(Minions);
    }

    [Fact]
    public void A_spawner_that_is_switched_off_lets_the_camera_pass()
    {
        PlayArena(children: $"{Wave}, {Frog}");
        Scene.FindAll<MinionSpawnerBase>().ForEach(spawner => spawner.SetIsActive(spawner.MinionType == MinionType.Frog));

        KeepFighting(() => Minions.Count > 0);
        StepFor(0.5f);

        Assert.DoesNotContain(Minions, minion => minion is HoveringDrone);
    }

    [Fact]
    public void The_result_ends_the_minions_and_the_rest_of_their_wave()
    {
        PlayArena(children: $"{Wave}, {Frog}");
        KeepFighting(() => Minions.Count == 2);

        Giant.SetFullDamage(DamageCause.Other);
        StepFor(1.5f);

        Assert.Empty(Minions);
    }

    [Theory]
    [InlineData("", """["Drones", { "wave": { "when": 8.5 } }]""")]
    [InlineData(""" "acts": [[4.5, "AimRight"], [6.8, "ThrowCar"]] """, "")]
    [InlineData(ShortWalk, """["Drones", { "wave": { "when": 8 } }]""")]
    public void Nothing_flies_on_into_the_cut_scene_of_a_loss_to_spend_a_shield(string arena, string children)
    {
        PlayArena(arena, children);
        Var.ShieldBoosterCount = 3;
        KeepFighting(() => Minions.Exists(threat => threat.IsInitialized));

        if (Arena.IsBossMoving)
            EventBus.Dispatch(new BossModeFinishedPath());
        else
            EventBus.Dispatch(new BossDamageTimeOutEvent());
        Step(2);
        Assert.Empty(Minions);

        StepToScreen(UIScreens.GameOverScreen);
        Assert.Equal(3, Var.ShieldBoosterCount);
    }

    [Fact]
    public void A_frog_that_is_shot_as_it_turns_never_holds_the_rail()
    {
        PlayArena(children: Frog);
        KeepFighting(() => Minions.Count == 1);
        var (frog, seated) = (Minions[0], Minions[0].Object.Rotation);
        KeepFighting(() => frog.Object.Rotation != seated);

        frog.Die();
        StepFor(1);

        Assert.Equal(Track.Speed, Track.CurrSpeed);
    }

    [Fact]
    public void A_frog_holds_the_rail_breaks_the_glass_in_its_way_and_slows_time_when_it_is_close()
    {
        PlayArena(children: """
            ["WindowPane", 9, 4.5, 2.5], ["Frog", 10, 4, 0, { "leap": { "when": 4.5, "jumps": 5 } }]
            """);
        KeepFighting(() => Minions is [{ IsInitialized: true }]);
        StepFor(0.3f);
        var held = Track.LapPosition;

        KeepFighting(() => Time.Scale < 0.5f);
        Assert.Equal(held, Track.LapPosition);
        Assert.Contains(Scene.FindAll<GlassDestroyer>(), pane => pane.IsBroken);

        Minions[0].Die();
        StepFor(2);
        Assert.True(Track.LapPosition > held);
        Assert.Null(Scene.FindFirst<MinionAbsorption>());
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void Only_a_reusable_spawner_brings_a_frog_in_the_second_lap(bool again, int frogs)
    {
        var leap = JsonSerializer.Serialize(new { when = 5, jumps = 6, again });
        PlayArena(""" "camera": { "lap": 12 } """, $$"""["Frog", 9, 0, 0, { "leap": {{leap}} }]""");
        var (made, end) = (0, Time.Now + 16);
        EventBus.AddListener<BossModeDebrisCreate>(frog =>
        {
            made++;
            frog.Debris.ShieldCollision();
        });

        KeepFighting(() => Time.Now > end);

        Assert.Equal(frogs, made);
    }

    [Fact]
    public void Records_have_their_sizes_and_a_second_payload_replaces_the_first()
    {
        var (drones, frogs) = (new MinionDroneExtension(), new MinionFrogExtension());
        drones.Records.Add(new(
            MinionType.Drone, 0, 1, new(2, 3, 4), new(5, 6), new(7, 8), new(9, 10), new(11, 12), 13, 14, [ViewportSide.Top]));
        frogs.Records.Add(new(MinionType.Frog, 0, 1, true, 2, 3, 4, 5));

        foreach (var (kind, size) in new (IChunkSaveExtension, int)[] { (drones, 70), (frogs, 27) })
        {
            var bytes = BytesOf(kind);
            kind.LoadData(new ChunkReader(bytes) { ObjectCount = 1 });

            Assert.Equal(sizeof(int) + size, bytes.Length);
            Assert.Equal(bytes, BytesOf(kind));
        }

        static byte[] BytesOf(IChunkSaveExtension kind)
        {
            var stream = new MemoryStream();
            kind.SaveData(new ChunkWriter(stream, []));
            return stream.ToArray();
        }
    }
}
