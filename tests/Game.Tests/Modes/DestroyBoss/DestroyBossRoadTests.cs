/*
 * Plays whole destroy-boss levels and checks how they end, what a new try keeps and which chunk a
 * level is built from. Most tests start a chase through the base class, hurt the giant with
 * SpringTrap or strike the hostage with a sweep, then step until the result shows. Hits land at
 * once, but the fight settles its result only as time steps, so the order of hits and steps
 * matters. The checkpoint tests share LoseAfterCheckpoint, the boss event tests share
 * EnterBossEvent.
 */
using Vantors.Content.ChunkSources;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Giant.States;
using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;
using Vantors.Game.Tests.WholeGame;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Modes.DestroyBoss;

public sealed class DestroyBossRoadTests : GiantChaseTest
{
    /// <summary>
    /// When the hostage reaches the checkpoint at 30, the giant is 11 to 14 m behind, at 16 to 19.
    /// It has then passed the roar at 2 and still has the one at 24 ahead.
    /// </summary>
    private const string Checkpointed = """["Roar", 2], ["Checkpoint", 30], ["Roar", 24]""";

    [Theory]
    [InlineData(CompleteReason.BossDeath)]
    [InlineData(CompleteReason.FinishReached)]
    public void The_giants_death_ends_in_a_dance_and_the_finish_in_a_leap(CompleteReason reason)
    {
        var isKilled = reason == CompleteReason.BossDeath;
        PlayChase(length: 30);
        Assert.True(IsShown(UIScreens.DestroyBossHP));
        if (isKilled)
        {
            SpringTrap(9999);
            SpringTrap(1);
            // Death clears the state at once, while the win reason is still unset because no time
            // has passed. The second hit, on a dead giant, must change neither.
            Assert.Equal((null, null), (State, Fight.WinReason));
        }

        StepToScreen(UIScreens.LevelCompleteScreen);
        var isAboard = Chunk.Agent.Object.IsAtOrBelow(Data.SceneLinks.Cover!.SceneCameras!.Helicopter);
        Assert.Equal((reason, isKilled, !isKilled), (Fight.WinReason, Data.DestroyBoss!.BossKilled, isAboard));
        Assert.True(Data.SceneLinks.MainCamera.Sees(Chunk.Agent.Hostage.Center));
        Assert.Equal((2, false), (Var.CurrentLevel, IsShown(UIScreens.DestroyBossHP)));

        var result = Shown<WinScreen>();
        // The killed giant counts as the one enemy on the money plate; a finish with the giant
        // alive shows 0.
        Assert.Equal((isKilled, isKilled ? "1" : "0"), (result.Header.HeaderBoss.ActiveSelf, result.MoneyPlate.EnemiesText.Text));
    }

    [Fact]
    public void In_a_window_that_has_been_made_tall_the_camera_does_not_sink_through_the_rotor_to_the_dance()
    {
        PlayChase();
        Display.Resize(720, 1280);
        StepFor(1);
        var rotor = DrawnScenery.Helicopter.GetInChildren<SpriteRenderer>()!.Object;
        // The tall window has to lift the camera above the rotor first, or the check after the
        // kill would prove nothing.
        Assert.True(View.Object.Position.Y > rotor.Position.Y);

        SpringTrap(9999);
        StepFor(0.1f);

        Assert.True(View.Object.Position.Y < rotor.Position.Y);
    }

    /// <summary>
    /// Within one frame a strike beats a kill in either order. A single step between them lets the
    /// kill settle as a win, and a finish that comes first also holds against a later strike.
    /// </summary>
    [Theory]
    [InlineData("kill strike", false)]
    [InlineData("strike kill", false)]
    [InlineData("kill step strike", true)]
    [InlineData("kill finish", true)]
    [InlineData("finish kill strike", true)]
    public void Ends_that_come_together_give_one_result(string ends, bool isWon)
    {
        PlayChase();
        List<bool> results = [];
        Fight.GameWin += () => results.Add(true);
        Fight.GameLose += () => results.Add(false);
        var acts = new Dictionary<string, Action>
        {
            ["kill"] = () => SpringTrap(9999),
            ["strike"] = () => SweepSphereService.Sweep(Chunk.Agent.Hostage, Vector3.Right),
            ["finish"] = () => EventBus.Dispatch(new AgentReachedFinish(Chunk.Agent.Object)),
            ["step"] = () => Step(),
        };
        // The acts run in the same frame unless "step" stands between them.
        Array.ForEach(ends.Split(' '), end => acts[end]());

        StepFor(10);
        // Comparing the whole list also catches a second result, for example a loss reported after
        // the win.
        Assert.Equal([isWon], results);
        Assert.Equal((isWon, !isWon), (IsShown(UIScreens.LevelCompleteScreen), IsShown(UIScreens.GameOverScreen)));
    }

    [Fact]
    public void A_giant_that_has_caught_the_hostage_dances_on_through_a_trap_and_a_rage()
    {
        PlayChase();
        // The sweep catches the hostage and starts the dance, which neither the hit nor the rage
        // below may break off.
        SweepSphereService.Sweep(Chunk.Agent.Hostage, Vector3.Right);

        SpringTrap(1);
        Giant.StartRage();

        Assert.IsType<DestroyBossDanceState>(State);
    }

    [Fact]
    public void A_shield_that_kills_the_giant_wins_the_level()
    {
        PlayChase();
        // This leaves the giant one point of health, so the damage that comes with the shield stun
        // is enough to kill it.
        SpringTrap(Giant.Enemy.CurrentHealth - 1);

        Giant.SetShieldStun();
        StepFor(0.1f);

        Assert.Equal((null, CompleteReason.BossDeath), (State, Fight.WinReason));
    }

    [Fact]
    public void The_boss_events_fight_reports_its_start_and_the_health_that_the_players_gun_has_earned_the_giant()
    {
        UseGiantStreet();
        Settings.boss_levels_config = $$"""
            { "boss_levels_info": [
              { "type": "DestroyBossMode", "boss_id": "DestroyBoss", "level": "{{Lane}}", "world_id": "destroy_boss_world_default" }] }
            """;
        Data.Session.IsBossEventStarted = true;
        // The gun is chosen and the analytics are tapped before Boot, because the giant's health
        // depends on the gun and the start of the fight is reported on the way to the first shot.
        Var.WeaponSkinInfoId = 43;
        var analytics = new AnalyticsTap();

        Boot();
        StepToFire();
        SpringTrap(99999);
        StepFor(0.1f);

        Assert.Single(analytics.Lines, line => line.Contains("boss_start"));
        Assert.Contains(analytics.Lines, line => line.Contains($"\"boss_health\":{Giant.Enemy.MaxHealth},"));
    }

    [Fact]
    public void The_record_of_a_win_names_the_trap_that_killed_the_giant()
    {
        PlayChase();
        var analytics = new AnalyticsTap();

        SpringTrap(9999);
        StepFor(0.1f);

        // "trap" is the name that SpringTrap passes with its damage, so the record has to carry
        // both through to the win.
        Assert.Contains(analytics.Lines, line => line.Contains("trap,9999;"));
    }

    [Fact]
    public void A_new_try_has_the_giant_in_its_place_as_hurt_as_it_was_with_its_bar_and_only_the_abilities_ahead()
    {
        LoseAfterCheckpoint();
        // Another gun for the second try changes the giant's maximum health. What is kept is
        // therefore checked as a share, 0.75, and not as points.
        Var.WeaponSkinInfoId = 43;
        Retry();
        List<float> roars = [];
        EventBus.AddListener<DestroyBossPathAbilityStartedEvent>(roar => roars.Add(roar.Ability.Object.Position.X));
        StepFor(0.5f);
        Assert.InRange(Gap, 11, 14);
        Assert.True(IsShown(UIScreens.DestroyBossHP));
        Assert.True(Giant.Enemy.MaxHealth > 999);
        Assert.Equal(0.75f, Giant.Enemy.HealthShare, 0.01f);

        StepFor(3);
        // The giant restarts at 16 to 19 and covers about 14 m in the 3.5 s stepped, enough to
        // pass 24. The roar at 2 lies behind it and must stay silent.
        Assert.Equal([24], roars);
    }

    [Fact]
    public void After_a_checkpoint_it_stands_before_the_menus_camera_until_the_chase_goes_on()
    {
        LoseAfterCheckpoint();
        LevelSceneLoader.LoadCurrentLevel();
        StepToNextScene();
        StepFor(1);
        // Coming back through the menu, the giant waits at the start of its rail, in the camera's
        // view. Only the start of the chase moves it to its saved distance behind the hostage.
        Assert.Equal((0, true), (Giant.PathController.PathPosition, Data.SceneLinks.MainCamera.Sees(Giant.Enemy.Center)));

        StartFromMenu();
        Assert.InRange(Gap, 11, 14);
    }

    /// <summary>
    /// The hostage restarts at 30 on a route of 60, so 44 lies ahead of it, while 9999 and -50 are
    /// off the rail. NaN compares false with any bound.
    /// </summary>
    [Theory]
    [InlineData(44)]
    [InlineData(9999)]
    [InlineData(-50)]
    [InlineData(float.NaN)]
    public void A_saved_place_at_or_past_the_hostage_or_off_the_rail_leaves_a_new_try_winnable(float saved)
    {
        LoseAfterCheckpoint();
        // The value is overwritten after the loss has been reached and before Retry loads the
        // scene that reads it.
        Data.Preferences.DestroyBoss.CheckPointBossPosition = saved;
        Retry();

        StepUntil(() => !Fight.IsStarted);
        Assert.Equal(CompleteReason.FinishReached, Fight.WinReason);
    }

    [Theory]
    [InlineData]
    [InlineData("nowhere")]
    public void A_level_without_its_chunk_falls_back_to_one_of_the_modes_own(params string[] chunks)
    {
        UseGiantStreet();
        ListGiantLevels(chunks);
        Boot();

        Assert.NotNull(Giant);
        // With no chunk listed, the name in the report is empty; the chunk that was built instead
        // is named at its end.
        var report = $"OverriddenLevelsConfig; chunk with name {string.Concat(chunks)} does not exist. Falling back to {Chunk.GetName()}.";
        Assert.Contains(report, Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_boss_event_builds_its_own_fight_in_the_place_of_a_tower_and_begins_at_once()
    {
        EnterBossEvent(Lane);

        Assert.Equal(Lane, Chunk.GetName());
    }

    [Fact]
    public void A_boss_event_without_its_chunk_falls_back_under_its_own_name()
    {
        EnterBossEvent("nowhere");

        Assert.Contains("BossEventConfig; chunk with name nowhere does not exist.", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void The_debug_list_overrules_the_main_list()
    {
        UseGiantStreet();
        // The street's own list holds only Lane, so another chunk name shows that the debug index
        // was taken.
        Data.Preferences.DestroyBoss.DebugLevelIndex = 1;
        Boot();

        Assert.Equal("destroy_funfair_01", Chunk.GetName());
    }

    [Fact]
    public void The_test_player_shoots_the_barrel_that_it_passes_and_moves_on()
    {
        UseGiantStreet("""["Barrel", 24, 0, 3.6]""", length: 36);
        GameBoot.Start(BotInitializationController.SceneKey);
        StepUntil(() => Data.LevelState.GameStarted);
        // The barrel is fetched before the next scene loads, so that its state can still be read
        // afterwards.
        var barrel = Chunk.Object.GetInChildren<Explosive>()!;

        // Nothing is pressed here: the bot itself has to win and leave the result screen.
        StepToNextScene();
        Assert.Equal((true, 2), (barrel.IsDestroyed, Var.CurrentLevel));
    }

    /// <summary>
    /// The source is refused while it is compiled, so the game need not boot.
    /// </summary>
    [Fact]
    public void A_route_with_a_lift_is_refused() =>
        Assert.Contains("a giant takes no lift", Assert.Throws<SourceException>(() => UseChunk("""
            { "kind": "destroyBoss", "route": [20, { "lift": 4 }, 20], "along": [{ "pave": "Asphalt" }] }
            """)).Message);

    private void EnterBossEvent(string chunk)
    {
        UseGiantStreet();
        // UseGiantStreet is needed for the Lane chunk, but it also lists giant levels. This call
        // replaces that list, so that a giant can only come from the boss event.
        UseLevels("default", "guard");
        Settings.boss_levels_config = $$"""
            { "boss_levels_info": [
              { "type": "DestroyBossMode", "level": "{{chunk}}", "world_id": "destroy_boss_world_default", "boss_id": "DestroyBoss" }
            ] }
            """;
        Boot();
        LevelServices.BossEventConfigWrapper.Enter();
        LevelSceneLoader.LoadCurrentLevel();
        StepToNextScene();
        // The chase has to begin within 3 s without StartFromMenu, unlike in a level of the main
        // list.
        StepUntil(() => Giant.IsChasing, 3);
    }

    /// <summary>
    /// Takes a quarter of the giant's health before the checkpoint and another quarter after it,
    /// then kills the hostage. A new try must bring back only the first loss, so the giant returns
    /// with 0.75 of its health.
    /// </summary>
    private void LoseAfterCheckpoint()
    {
        PlayChase(Checkpointed, length: 60);
        Giant.Enemy.SetDamage(Giant.Enemy.MaxHealth / 4, DamageCause.Shot);
        StepUntil(() => Var.CurrentCoverCheckpoint == 1);
        Giant.Enemy.SetDamage(Giant.Enemy.MaxHealth / 4, DamageCause.Shot);
        Chunk.Agent.Hostage.SetFullDamage(DamageCause.Other);
    }
}
