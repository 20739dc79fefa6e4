/*
 * Sets debug options and then looks for their effect in the running fight, not in the menu. Set
 * opens a page, works several controls on it and closes it, after which StartFight gets past the
 * main menu. Where it matters, a test also measures the fight without the option, so that a
 * missing effect cannot pass unnoticed. Switches flip at each press, so setting the same one twice
 * returns it to where it began.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Hud;
using Vantors.Game.Ui.Results;
using static Vantors.Game.LevelType;

namespace Vantors.Game.Tests.Debugging;

/// <summary>What is set in a menu must be felt in the fight that follows.</summary>
public sealed class OptionsInPlayTests : DebugToolsTest
{
    /// <summary>
    /// Counts the enemies that the scene's spawners are set to bring, leaving out the armored ones,
    /// which take no part in the comparison.
    /// </summary>
    private static int Waves => Scene.FindAll<Spawner>().Where(spawner => !spawner.IsArmored).Sum(spawner => spawner.SpawnCount);

    [Fact]
    public void A_chase_follows_its_switches()
    {
        // A lesson would hold the chase until somebody shoots.
        SkipLessons();
        BootTo(CoverMode);
        Set("F1/Motion", ("Kill Counter on/off", ""), ("Immortal Hostage", ""));
        Set("F1/Performance", ("Fixed delta time:", "0.025"));
        StartFight();
        Assert.Equal(0.025f, LevelServices.TimeController.UsualFixedStep);
        // Long enough for the chase to be lost if the hostage could die, as the second half of the
        // test shows within the same limit.
        StepFor(45);
        Assert.Null(Scene.FindFirst<CoverModeKillCounter>());
        Assert.Null(Scene.FindFirst<LoseScreen>());

        // The same two switches are pressed again, which turns both back; now the counter and the
        // lost chase must appear.
        Set("F1/Motion", ("Kill Counter on/off", ""), ("Immortal Hostage", ""));
        StartFight();
        StepUntil(() => Scene.FindFirst<CoverModeKillCounter>() is not null, atMostSeconds: 10);
        StepUntil(() => Scene.FindFirst<LoseScreen>() is not null, atMostSeconds: 45);
    }

    [Theory]
    [InlineData("Enemies X2", 2)]
    [InlineData("Disable Enemy Spawners", 0)]
    public void The_waves_of_a_chase_are_multiplied(string label, int factor)
    {
        BootTo(CoverMode);
        StartFight();
        // Measured before the option is set, as the number to multiply: 6 would have to become 12
        // with factor 2, and 0 with factor 0.
        var usual = Waves;
        Set("F2/Cover", (label, ""));
        StartFight();
        // Without this, a level with no waves would pass for either factor, since zero times
        // anything is zero.
        Assert.True(usual > 0);
        Assert.Equal(usual * factor, Waves);
    }

    [Fact]
    public void Without_the_hud_nothing_lies_over_a_fight()
    {
        BootTo(BossMode);
        Set("F1/Motion", ("HUD on/off", ""));
        StartFight();
        // The health bar must exist before it can be judged. The HUD is hidden by an alpha of 0,
        // not by removing its screens.
        StepUntil(() => Scene.FindFirst<BossModeHP>() is not null);
        Step();
        BaseScreen[] hud = [Scene.FindFirst<LevelBar>()!, Scene.FindFirst<BossModeHP>()!];
        Assert.All(hud, part => Assert.Equal(0, part.Object.Require<AlphaGroup>().Alpha));
    }

    [Fact]
    public void A_giant_is_met_where_and_as_hurt_as_typed()
    {
        BootTo(BossMode);
        // Each number has a switch of its own that puts it to use, so all four rows are worked in
        // one visit to the page.
        Set("F1/Boss Mode",
            ("Use Debug Start Position", ""), ("Level Start Position", "20"), ("Use Debug Start Health", ""), ("Boss Start Health", "77"));
        StartFight();
        Assert.Equal(77, Scene.FindFirst<BossEnemy>()!.CurrentHealth);
        // The camera moves on while the fight starts, so up to four units past the typed 20 are
        // accepted.
        Assert.InRange(Scene.FindFirst<CameraPathTrack>()!.LapPosition, 20, 24);
    }

    [Theory]
    [InlineData(CoverMode)]
    [InlineData(BossMode)]
    [InlineData(DestroyBossMode)]
    public void The_gun_fires_by_itself_when_told_in_the_middle_of_a_fight(LevelType mode)
    {
        BootTo(mode);
        StartFight();
        // Set during the fight, with no StartFight and no shooting by the test afterwards, so a
        // hurt enemy must come from the gun itself.
        Set("F2/Play", ("Autoshoot", ""));
        StepUntil(() => Scene.FindAll<Killable>().Exists(IsHurtEnemy), atMostSeconds: 10);

        // A hurt hostage is no proof, and an enemy not yet initialized is left out because its
        // health cannot be compared yet.
        static bool IsHurtEnemy(Killable it) => it.Object.Layer != Layers.Hostage && it.IsInitialized && it.CurrentHealth < it.MaxHealth;
    }

    /// <summary>
    /// Each case types an extreme value; the last argument names the switch that a field needs
    /// before its value counts.
    /// </summary>
    [Theory]
    [InlineData(CoverMode, "F1/Cover Mode", "Camera Spring", "100")]
    [InlineData(CoverMode, "F1/Cover Mode", "Path update interval (sec):", "0")]
    [InlineData(CoverMode, "F1/Performance", "Fixed delta time:", "0.1")]
    [InlineData(BossMode, "F1/Boss Mode", "Level Start Position", "10000", "Use Debug Start Position")]
    [InlineData(BossMode, "F1/Boss Mode", "Boss Start Health", "1000000", "Use Debug Start Health")]
    [InlineData(CoverMode, "F1/Motion", "Crowd size:", "0", "Huge crowds")]
    [InlineData(Simple, "F1/Motion", "Go to level", "99999")]
    [InlineData(Simple, "F1/Events", "Events time offset", "-100000000")]
    public void The_game_runs_with_the_most_that_a_field_takes(LevelType mode, string path, string label, string text, string? use = null)
    {
        BootTo(mode);
        // With a switch, the field is filled first and the switch pressed second, both before the
        // menu closes.
        Set(path, use is null ? [(label, text)] : [(label, text), (use, "")]);
        StartFight();
        StepFor(6);
        // Catches a player thrown far away by a bad step or spring. A position that is not a
        // number fails too, since NaN sorts below the lower bound.
        Assert.InRange(Data.SceneLinks.Player.Object.Position.Length(), 0, 1000);

        // A second start shows that the extreme value does not keep the game from booting.
        Restart();
        Boot();
    }

    /// <summary>
    /// The page stays open between controls, so the level meets all the changes together when it
    /// closes. A control that shuts the menu would have to come last.
    /// </summary>
    private void Set(string path, params (string Label, string Text)[] controls)
    {
        Open(path);
        foreach (var (label, text) in controls)
            Work(label, text);
        Close();
    }
}
