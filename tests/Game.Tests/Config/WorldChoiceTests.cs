using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Config;

public sealed class WorldChoiceTests : GameTest
{
    private readonly WorldsSettings _worlds = new();

    [Theory]
    [InlineData(10, 14, "cover_mode_light")]
    [InlineData(10, 15, "cover_mode_default")]
    [InlineData(10, 25, "cover_mode_light")]
    [InlineData(10, 35, "cover_mode_default")]
    [InlineData(0, 25, "cover_mode_default")]
    [InlineData(-10, 25, "cover_mode_default")]
    public void Cover_worlds_take_turns(int period, int level, string expected)
    {
        Settings.cover_world_default = "cover_mode_light";
        Settings.cover_world_sequence = "cover_mode_default,cover_mode_light";
        Settings.cover_world_switch_period = period;

        Assert.Equal(expected, WorldRotation.CoverWorld(level));
    }

    [Theory]
    [InlineData(20, "cottages,10", 0, "20 default, 21 cuba, 40 cuba, 41 winter, 61 default, 81 cuba")]
    [InlineData(0, "", 0, "21 default, 50 default")]
    [InlineData(20, "cuba,0, winter,1", 0, "21 winter, 40 winter, 41 default, 61 winter")]
    [InlineData(20, "cuba,x,winter,5,winter,9,default", 3, "40 cuba, 45 winter, 46 default, 66 cuba")]
    public void Classic_worlds_take_turns_despite_bad_overrides(int period, string overrides, int errors, string expected)
    {
        Settings.world_switch_period = period;
        Settings.world_switch_period_override = overrides;
        var levels = expected.Split(", ").Select(entry => int.Parse(entry.Split(' ')[0]));

        Assert.Equal(expected, string.Join(", ", levels.Select(level => $"{level} {_worlds.GetWorldForLevel(level)}")));
        Assert.Equal(errors, TakeErrors().Count);
    }

    [Fact]
    public void The_rotation_yields_to_cottages_overrides_bonus_levels_and_forcing()
    {
        Settings.main_levels_config = """{"levels_info":[{"type":"Simple","world_id":"listed","bonuslevel":"party"}]}""";
        Settings.bonus_levels = """{"config":[{"id":"party","world":"disco"}]}""";
        Settings.overridden_levels = """{"config":[{"level":34,"type":"simple","chunks":[],"world":"moon"}]}""";
        Finish(RemoteConfigWrapper.CashRemoteConfig());
        Finish(LevelConfigWrapper.Init());
        Var.CottageRandomLevel = 3;

        Assert.Equal(("cuba", "cottages", "moon"), (WorldAt(23), WorldAt(24), WorldAt(34)));
        Assert.Equal(("cuba", "listed"), (WorldAt(24, GameMode.BetweenBuildings), WorldAt(34, GameMode.BossMode)));

        Var.CurrentBonusLevel = "party";
        Var.LastBonusLevelChoiceLevel = 34;
        Assert.Equal(("disco", "cuba"), (WorldAt(34), WorldAt(35)));
        Var.CurrentBonusLevelSkipped = true;
        Assert.Equal("moon", WorldAt(34));

        Data.Preferences.DebugForceWorldId = "forced";
        Assert.Equal("forced", WorldAt(34, GameMode.BossMode));
    }

    [Fact]
    public void Skins_come_from_the_levels_world_unless_overridden()
    {
        Settings.overridden_skins = "winter:snowman";

        Data.LevelState.World = new WorldInfoDestroyBoss { Id = "ruins", EnemySkin = "zombie" };
        Assert.Equal(("zombie", ""), (_worlds.TryGetWorldEnemySkin(), _worlds.TryGetWorldEnemyHeroicSkin()));

        Data.LevelState.World = new WorldInfoAroundTower { Id = "winter", EnemySkin = "guard", EnemyHeroicSkin = "heavy" };
        Assert.Equal(("snowman", "heavy"), (_worlds.TryGetWorldEnemySkin(), _worlds.TryGetWorldEnemyHeroicSkin()));
    }

    private string WorldAt(int level, GameMode mode = GameMode.AroundTower)
    {
        Data.LevelState.LevelNumber = Var.CurrentLevel = level;
        return _worlds.GetCurrentWorldId(mode);
    }
}
