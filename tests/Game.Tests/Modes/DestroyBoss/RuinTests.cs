/*
 * Checks what breaks around the giant: the street that falls under it, the traps that hurt it and
 * the things that it kicks. Traps are set off by dispatching ShouldExplodeEvent for the explosive
 * behind Fuse, in place of a real shot, and the damage is read as the health lost. Tests of the
 * falling street lay the Breaking row, either over the base class's pavement or, through
 * PlayOnBreakingRoad, with nothing below. What the giant has passed must end up hidden or at rest.
 */
using Vantors.Content;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.DestroyBoss.Floors;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant.States;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Modes.DestroyBoss;

public sealed class RuinTests : GiantChaseTest
{
    private const string Breaking = """{ "row": "BreakingAsphalt", "yaw": 0, "from": 0, "to": 60, "up": 0.05 }""";

    private static readonly string[] Traps =
        ["TankerTrap", "WreckingBallTrap", "ChimneyTrap", "WaterTowerTrap", "GloveTrap", "MalletTrap", "CoilTrap", "MoonRocketTrap"];

    /// <summary>
    /// Looked up at each read, and it finds the first listener in the scene, so the trap tests put
    /// just one trap on the street.
    /// </summary>
    private static SceneObject Fuse => Scene.FindFirst<ExplosionListener>()!.Explosive.Object;

    [Theory]
    [InlineData("0.7")]
    [InlineData("0")]
    public void The_street_falls_under_the_giant_in_dust_with_what_lies_on_it_and_its_edges_stay(string longestDelay)
    {
        // The delay is changed in the text of the shipped config. Replace does nothing when the
        // text is not found, so the test checks the value in Config after the start. The asset has
        // to be replaced before PlayChase boots the game.
        var tuning = File.ReadAllText(Path.Combine(GameContent.Root, DestroyBossModeConfig.Key))
            .Replace("RandomTime\": 0.7", $"RandomTime\": {longestDelay}");
        ReplaceAsset(DestroyBossModeConfig.Key, () => DataFile.Read<DestroyBossModeConfig>(tuning));
        PlayChase($"""{Breaking}, ["SinkingCone", 10]""", waves: """[20, [14, 1], 1, { "speed": [0.1, 0.1] }]""");
        Assert.Equal($"{Config.FloorPartFallWaitRandomTime}", longestDelay);
        StepUntil(() => Chunk.ReachLogic.Enemies is [{ Enemy.IsAlive: true }]);
        var (cone, chaser) = (Chunk.Object.GetInChildren<FloorObject>()!.Object, Chunk.ReachLogic.Enemies[0].Enemy);
        // The chaser is killed so that its body lies on the street and has to go down with it.
        chaser.SetFullDamage(DamageCause.Other);

        StepUntil(() => Giant.Object.Position.X > 26);
        var floors = Chunk.Object.GetAllInChildren<FloorDestroy>();
        var parts = floors.Where(floor => floor.BasePoint.X < 12).SelectMany(floor => floor.Parts).ToLookup(part => part.ActiveSelf);
        // Of the 36 parts before 12, the 24 in the middle have fallen and are switched off. The 12
        // at the edges, more than 4 m from the centre line, still stand above the ground.
        Assert.Equal((24, 12), (parts[false].Count(), parts[true].Count(part => part.Position.Y > 0 && MathF.Abs(part.Position.Z) > 4)));
        // With the giant just past 26, the floor has lost its colliders up to 33, some 7 m ahead
        // of it, and is still solid beyond.
        Assert.All(floors, floor => Assert.Equal(floor.BasePoint.X > 33, floor.Collider.Enabled));
        Assert.Equal((false, false), (cone.ActiveSelf, chaser.Object is { Exists: true, ActiveSelf: true }));

        var dust = Scene.Roots.Single(root => root.Name.StartsWith("FloorDust", StringComparison.Ordinal)).Require<ParticleSystem>();
        Assert.True(dust.RateScale > 0.5f && Vector3.Distance(dust.Object.Position, Giant.Object.Position) < 2);
        SpringTrap(9999);
        StepFor(4);
        Assert.Equal(0, dust.RateScale);
        // After the giant's death no part may be left hanging below the road: those that had begun
        // to fall must finish and be switched off.
        Assert.DoesNotContain(floors.SelectMany(floor => floor.Parts), part => part is { ActiveSelf: true, Position.Y: < 0 });
    }

    [Theory]
    [MemberData(nameof(Shots))]
    public void A_trap_hits_once_whenever_its_bullseye_is_shot_and_spares_the_hostage(string trap, float giantAt)
    {
        PlayChase($"""["{trap}", 16]""");
        Assert.False(Fuse.ActiveSelf);
        // Shoots once the bullseye shows and the giant is past the given place: 9 m before the
        // trap, or level with it.
        StepUntil(() => Fuse.ActiveSelf && Giant.Object.Position.X > 16 + giantAt, 6);
        EventBus.Dispatch(new ShouldExplodeEvent(Fuse.Require<Explosive>()));
        // Null covers a hit that kills, since a dead giant has no state.
        StepUntil(() => State is DestroyBossDamageState or null, 2);

        // The long wait leaves time for a second hit, which would show as more damage than the
        // trap's own.
        StepFor(6);
        Assert.Equal((DamageOf(trap), true), (Giant.Enemy.MaxHealth - Giant.Enemy.CurrentHealth, Chunk.Agent.Hostage.IsAlive));
    }

    [Theory]
    [MemberData(nameof(LastShots))]
    public void A_trap_hits_also_when_a_shot_arrives_just_as_its_bullseye_disappears(string trap, int framesPerSecond)
    {
        PlayChase($"""["{trap}", 16]""");
        StepUntil(() => Fuse.ActiveSelf, 6);
        StepUntil(() => !Fuse.ActiveSelf, 6);

        // It was hit in its last frame.
        Fuse.SetActive(true);
        EventBus.Dispatch(new ShouldExplodeEvent(Fuse.Require<Explosive>()));
        // Steps with a fixed frame length for 3 s, 90 frames or 180, because a hit in the
        // bullseye's last frame could depend on the frame rate.
        for (var frame = 0; frame < 3 * framesPerSecond; frame++)
            CurrentRun.Step(1f / framesPerSecond);

        Assert.Equal((DamageOf(trap), true), (Giant.Enemy.MaxHealth - Giant.Enemy.CurrentHealth, Chunk.Agent.Hostage.IsAlive));
    }

    /// <summary>
    /// Pairs the traps with both places, 16 cases in all.
    /// </summary>
    public static MatrixTheoryData<string, float> Shots() => new(Traps, [-9, 0]);

    public static MatrixTheoryData<string, int> LastShots() => new(Traps, [30, 60]);

    [Fact]
    public void The_wrecking_ball_takes_a_chaser_below_it_along()
    {
        List<DamageCause> kills = [];
        // The chaser is placed at the trap and moves at only 0.1 m/s, so it is still there when
        // the ball swings.
        PlayChase("""["WreckingBallTrap", 16]""", waves: """[20, [16, 0], 1, { "speed": [0.1, 0.1], "steady": true }]""");
        EventBus.AddListener<EnemyDownEvent>(down => kills.Add(down.DamageCause));
        StepUntil(() => Fuse.ActiveSelf, 6);
        EventBus.Dispatch(new ShouldExplodeEvent(Fuse.Require<Explosive>()));

        StepFor(2);
        Assert.Equal([DamageCause.Trap], kills);
    }

    [Fact]
    public void Two_traps_at_once_hurt_as_one_by_the_settings_multiple()
    {
        Settings.destroy_boss_trap_damage_multiplier = 0.25f;
        PlayChase();
        // 43 * 0.25 is 10.75, which counts as 11. The touch on the hostage must not use the
        // damager up, and the second touch on the giant must add nothing.
        var damager = Chunk.Object.Add(new DestroyBossDamager { Damage = 43, TrapName = "test" });
        damager.SetDamage(Chunk.Agent.Hostage.Skin.Body.FullCollider, default, Vector3.Left);
        damager.SetDamage(Giant.Enemy.Skin.Body.HeadCollider, default, Vector3.Left);
        damager.SetDamage(Giant.Enemy.Skin.Body.HeadCollider, default, Vector3.Left);

        Assert.Equal(11, Giant.Enemy.MaxHealth - Giant.Enemy.CurrentHealth);
    }

    [Fact]
    public void What_the_giant_kicks_flies_and_then_lies_frozen_or_is_gone()
    {
        PlayChase("""["KickedBlueCar", 12, 0, -3, 180], ["KickedWall", 12, 0, 3.4], { "pave": "Lawn", "side": [8, 60] }""");
        var car = Scene.FindFirst<RigidbodyDeactivator>()!.Target;
        // The car is left out because the two end differently: it is switched off, while the
        // wall's blocks stay and are frozen.
        var blocks = Chunk.Object.GetAllInChildren<RigidbodySleep>().ConvertAll(piece => piece.Target).FindAll(body => body != car);
        // Flying means that the car is more than 3 m up and that physics has hold of the blocks,
        // which are no longer kinematic.
        StepUntil(() => car.Object.Position.Y > 3 && blocks.TrueForAll(block => !block.IsKinematic), 5);

        StepUntil(() => !car.Object.ActiveSelf && blocks.TrueForAll(block => block.IsKinematic), 12);
    }

    [Fact]
    public void What_lies_on_the_road_before_the_giant_falls_with_it()
    {
        PlayOnBreakingRoad("""["KickedWall", 12, 0, 0, 90]""");
        var blocks = Chunk.Object.GetAllInChildren<RigidbodySleep>().ConvertAll(piece => piece.Target);
        // Triggers the wall by hand with the giant's collider, so that its blocks lie loose on the
        // road long before the giant arrives. They must rest there, between 0 and 2, and not drop
        // through.
        Chunk.Object.GetInChildren<DetectSphere>()!.OnTriggered(Giant.Enemy.Skin.Body.FullCollider, default, default);
        StepFor(4);
        Assert.All(blocks, block => Assert.InRange(block.Object.Position.Y, 0, 2));

        // It kicks some of them on before it.
        StepUntil(() => Giant.Object.Position.X > 40);
        Assert.DoesNotContain(blocks, block => block.Object.ActiveSelf && block.Object.Position.X < 34);
    }

    [Fact]
    public void What_a_dead_giant_cannot_kick_away_any_more_leaves_the_view_of_the_hostages_dance()
    {
        PlayChase("""["KickedWall", 23, 0, -3.4, 180], ["KickedWall", 23, 0, 3.4]""");
        var walls = Chunk.Object.GetAllInChildren<RigidbodyLauncher>().ConvertAll(wall => wall.Object);

        SpringTrap(9999);
        StepToScreen(UIScreens.LevelCompleteScreen);

        // Sorted by Z, the wall at -3.4 comes first: that one is hidden, while the one at 3.4
        // stays.
        Assert.Equal([false, true], walls.OrderBy(wall => wall.Position.Z).Select(wall => wall.ActiveSelf));
    }

    [Fact]
    public void A_hostage_behind_a_shield_keeps_its_footing_on_the_breaking_street()
    {
        PlayOnBreakingRoad("""["RagePoint", 6]""", shields: 1);

        StepTo<DestroyBossShieldStunState>();
        StepTo<DestroyBossIdleState>();
    }

    /// <summary>There is nothing below it.</summary>
    private void PlayOnBreakingRoad(string mark, int shields = 0)
    {
        // The asphalt ends at 0, so beyond it only the breaking row carries anything; the street
        // of UseGiantStreet would catch what falls.
        UseChunk($$"""
            { "kind": "destroyBoss", "route": [56], "speed": 4, "rage": 1, "along": [
              { "pave": "Asphalt", "to": 0 }, {{Breaking}}, {{mark}}] }
            """);
        ListGiantLevels(Lane);
        Boot();
        Var.ShieldBoosterCount = shields;
        // This stops at the start of the level without StepToFire, so Fight is not set for tests
        // that begin here.
        StartFromMenu();
    }

    /// <summary>
    /// The damage expected from each trap, kept here by hand. The tanker, wrecking ball, chimney
    /// and water tower share the default of 80, and so would a new name in Traps until it gets a
    /// line of its own.
    /// </summary>
    private static int DamageOf(string trap) => trap switch
    {
        "GloveTrap" or "MalletTrap" => 120,
        "CoilTrap" => 55,
        "MoonRocketTrap" => 1000,
        _ => 80,
    };
}
