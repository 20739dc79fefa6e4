/*
 * Forces a level or world through the debug menu and checks which mode results when an event, a
 * bonus level or another forced choice also has a say. Most tests boot, call Choose, and read the
 * mode from the level state once the level is shown again. Forced values stay in force between
 * calls within a test, so the order of the choices is part of what is tested.
 */
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.State;

namespace Vantors.Game.Tests.Debugging;

/// <summary>A forced level meets everything else that chooses a level's mode, and scene and mode must still agree.</summary>
public sealed class ForcedLevelTests : DebugToolsTest
{
    [Theory]
    [InlineData("F1/Motion", "Cover Level", "cover_plain_01")]
    [InlineData("F1/Boss Mode", "Boss Level", "boss_plain_01")]
    public void A_live_event_keeps_its_own_mode(string path, string label, string chunk)
    {
        // The configuration is loaded before the event starts because BootTo with a number does
        // not load it.
        LoadConfiguration();
        TestEvent.Start("reef");
        BootTo(4);
        Choose(path, label, chunk);

        // The event level is entered after the forcing, so the forced chunk is already set when
        // the mode is decided.
        LevelSceneLoader.EnterEventLevel(LevelType.Simple);
        AwaitLevel();

        Assert.True(EventUtils.IsActiveCurrentEvent() && Data.LevelState.Mode.IsClassic);
    }

    [Fact]
    public void A_boss_event_keeps_its_own_mode_until_a_jump_leaves_it()
    {
        LoadConfiguration();
        // The start index is raised by one to give the number BootTo takes: index 6 would boot
        // level 7.
        BootTo(Data.Configs.BossEventConfig.GetStartLevelIndex() + 1);
        // Set after booting and before the menu closes, so that the choice below meets an event
        // already under way.
        Data.Session.IsBossEventStarted = true;
        Choose("F1/Motion", "Cover Level", "cover_plain_01");
        Assert.Equal(GameMode.BossMode, Data.LevelState.Mode);

        // The cover level chosen above is still forced. The event had been overruling it, so
        // leaving the event by a jump lets it through.
        Choose("F2/Level", "Go to level", "4");
        Assert.Equal(GameMode.Cover, Data.LevelState.Mode);
    }

    [Fact]
    public void A_forced_world_of_another_mode_does_not_take_an_arena_its_own()
    {
        BootTo(4);
        // The world is forced first and stays set, so the arena chosen next has to win against it.
        Choose("F1/Motion", "World", "cottages");
        Choose("F1/Boss Mode", "Boss Level", "boss_plain_01");
        Assert.Equal(GameMode.BossMode, Data.LevelState.Mode);
    }

    [Fact]
    public void A_tower_takes_any_forced_world_that_towers_stand_in()
    {
        BootTo(4);
        Choose("F1/Motion", "World", "winter");
        Assert.Equal("winter", Data.LevelState.World?.Id);
    }

    [Theory]
    [InlineData(LevelType.Simple)]
    [InlineData(LevelType.CoverMode)]
    [InlineData(LevelType.BossMode)]
    public void Any_level_can_be_turned_into_a_chase_with_a_giant(LevelType listed)
    {
        BootTo(listed);
        Choose("F1/Destroy Boss Mode", "Enable Destroy Mode", "");
        StartFight();
        Assert.Equal(GameMode.DestroyBossMode, Data.LevelState.Mode);
        // The mode alone is not enough: the giant must also come from the chase's own skins, even
        // when the listed level was a boss level with another giant.
        Assert.Contains(UniversalBossLogic.GetBossIdByLevel(), Data.Configs.DestroyBossModeConfig.SkinNames);
    }

    [Fact]
    public void A_forced_arena_does_not_take_a_chasing_giant()
    {
        // The listed level brings a chasing giant, and the arena must still end up with a boss
        // that its pattern controller has initialized.
        BootTo(LevelType.DestroyBossMode);
        Choose("F1/Boss Mode", "Boss Level", "boss_plain_01");
        Assert.True(BossPatternController.Current.Boss.IsInitialized);
    }

    [Fact]
    public void A_forced_chase_does_not_take_the_world_of_a_bonus_level()
    {
        LoadConfiguration();
        // Looks through levels 2 to 61 for a listed bonus level that names a world; without a
        // world there would be nothing for the forced chase to take by mistake.
        var level = Enumerable.Range(2, 60).First(level => BonusLevelsConfigWrapper.GetListedBonusLevel(level) is { World: [_, ..] });
        BootTo(level);
        // These two values record the bonus level as chosen at this very level, so that it is in
        // play when the chunk is forced.
        Var.CurrentBonusLevel = BonusLevelsConfigWrapper.GetListedBonusLevel(level)!.Id;
        Var.LastBonusLevelChoiceLevel = level;
        Choose("F1/Motion", "Cover Level", "cover_plain_01");
        Assert.Equal(GameMode.Cover, Data.LevelState.Mode);
    }

    /// <summary>
    /// Close waits for the level, so a caller can check its state straight away. Text is ignored by
    /// buttons and switches, which is why an empty one will do for them.
    /// </summary>
    private void Choose(string path, string label, string text)
    {
        Open(path);
        Work(label, text);
        Close();
    }
}
