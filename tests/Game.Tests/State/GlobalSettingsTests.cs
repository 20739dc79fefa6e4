/*
 * Checks the rules GlobalSettings builds on top of saved values and remote settings: which gun
 * comes next or is lent for a try, how hard the game plays, whether blood is drawn, and which
 * switches outlive a run. Each test writes its input through Settings, Var or Data.Preferences and
 * then asks GlobalSettings for the result. The gun tests rely on the table installed by the
 * constructor, where the last digit of an id is the gun's level.
 */
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.State;
using Difficulty = Vantors.Game.State.GlobalSettings.GameDifficulty;

namespace Vantors.Game.Tests.State;

public sealed class GlobalSettingsTests : GameTest
{
    public GlobalSettingsTests() => TestArsenal.Install();

    /// <summary>
    /// From owned pistol 11 two steps lead to 13. With 23 and 13 both owned at level 3, zero steps
    /// give premium 23, and one step from 23 stays premium with 24. Past the top the two lines
    /// differ: 24 leads back to 11, while 14 leads to nothing.
    /// </summary>
    [Theory]
    [InlineData(new int[0], 1, 11)]
    [InlineData(new[] { 11 }, 2, 13)]
    [InlineData(new[] { 23, 13, 11 }, 0, 23)]
    [InlineData(new[] { 23 }, 1, 24)]
    [InlineData(new[] { 24 }, 1, 11)]
    [InlineData(new[] { 14 }, 1, null)]
    public void Guns_are_climbed_from_the_players_best(int[] owned, int steps, int? expected)
    {
        Array.ForEach(owned, Var.SetOwnedWeapon);

        Assert.Equal(expected, GlobalSettings.GetGunByTypeNLevelsMoreThanBestPlayers(GunType.Pistol, steps)?.Id);
    }

    /// <summary>
    /// With a first level of 17 and a period of 10, level 27 is one period on and gives the rocket,
    /// 37 the smg, and 47 wraps round to the pistol. Level 5 lies below the minimum but is mapped
    /// to gun 12, so the mapping wins.
    /// </summary>
    [Theory]
    [InlineData(20, null)]
    [InlineData(26, 14)]
    [InlineData(27, 32)]
    [InlineData(37, 41)]
    [InlineData(47, 14)]
    [InlineData(5, 12)]
    public void The_gun_to_try_follows_the_sequence_unless_the_level_is_mapped(int level, int? expected)
    {
        Settings.try_gun_sequence = "pistol:26, rocket : 26,smg:26";
        Settings.try_gun_min_level = 17;
        Settings.try_gun_period = 10;
        Settings.booster_weapon_to_level_mapping = """{ "mappings": [{ "id": 12, "level": 5 }] }""";

        Assert.Equal(expected, GlobalSettings.GetBoosterWeaponSkinInfoByLevel(level)?.Id);
    }

    [Fact]
    public void Bad_remote_gun_lists_are_logged_and_passed_over()
    {
        // "Pistol" fails on its capital letter and "smg" on its missing number, which leaves the
        // rocket entry to supply gun 32.
        Settings.try_gun_sequence = "Pistol:1,smg,rocket:1";
        Settings.booster_weapon_to_level_mapping = "no json";

        Assert.False(GlobalSettings.IsWeaponBoosterLevel(5));
        Assert.Equal(32, GlobalSettings.GetBoosterWeaponSkinInfoByLevel(5)?.Id);
        // Collection accepts exactly these three errors in this order, so a second report of the
        // broken mapping would fail the test.
        Assert.Collection(
            TakeErrors(),
            error => Assert.Contains("booster_weapon_to_level_mapping", error),
            error => Assert.Contains("Unknown weapon type: Pistol", error),
            error => Assert.Contains("try_gun_sequence", error));
    }

    /// <summary>
    /// Both thresholds belong to the harder or easier class they name: 14 is still Easy and 26
    /// already Hard. The deceleration is the value's place between the two speeds times 0.5, so 14
    /// gives (14 - 10) / 20 * 0.5 = 0.1, and values outside 10 to 30 count as the nearer end. Level
    /// 1 is Tutorial whatever the value.
    /// </summary>
    [Theory]
    [InlineData(1, 30, Difficulty.Tutorial, 0.5f)]
    [InlineData(5, 5, Difficulty.Easy, 0)]
    [InlineData(5, 14, Difficulty.Easy, 0.1f)]
    [InlineData(5, 20, Difficulty.Normal, 0.25f)]
    [InlineData(5, 26, Difficulty.Hard, 0.4f)]
    [InlineData(5, 99, Difficulty.Hard, 0.5f)]
    public void The_difficulty_value_gives_a_class_and_a_deceleration(int level, float value, Difficulty expected, float deceleration)
    {
        Settings.adaptive_difficulty_start_level = 5;
        Settings.easy_mode_threshold = 14;
        Settings.hard_mode_threshold = 26;
        Settings.movement_speed_min = 10;
        Settings.movement_speed_max = 30;
        Settings.difficulty_max_deceleration_coefficient = 0.5f;
        Var.CurrentLevel = level;
        Var.GameDifficultyValue = value;

        Assert.Equal(expected, GlobalSettings.GetGameDifficulty());
        Assert.Equal(deceleration, GlobalSettings.GetCurrentDecelerationCoefficient(), 1e-5);

        // Equal speeds leave a range of zero, where a plain division would give NaN instead of 0.
        Settings.movement_speed_min = Settings.movement_speed_max = value;
        Assert.Equal(0, GlobalSettings.GetCurrentDecelerationCoefficient());
    }

    [Fact]
    public void A_bloodless_bonus_level_hides_blood_only_where_it_was_accepted()
    {
        Finish(RemoteConfigWrapper.CashRemoteConfig());
        Settings.bonus_levels = """{ "config": [{ "id": "paint", "blood": false }] }""";
        AcceptBonusLevel("paint");
        Assert.False(GlobalSettings.CanInstantiateBlood());

        // Each action breaks one condition of the bloodless level with true and restores it with
        // false, so every condition is tried with the others intact.
        Action<bool>[] elsewhere =
        [
            isSo => Var.CurrentBonusLevelSkipped = isSo,
            isSo => Var.LastBonusLevelChoiceLevel = isSo ? 0 : Var.CurrentLevel,
            isSo => Data.Session.IsBossEventStarted = isSo,
            isSo => Var.IsEventPlayActive = isSo,
        ];
        foreach (var set in elsewhere)
        {
            set(true);
            Assert.True(GlobalSettings.CanInstantiateBlood());
            set(false);
        }

        // An active event already lifts the bonus level's ban, so the false below can come from
        // the player's switch alone.
        Var.IsEventPlayActive = true;
        GlobalSettings.BloodEnabled = false;
        Assert.False(GlobalSettings.CanInstantiateBlood());
    }

    [Fact]
    public void A_kept_blood_colour_is_in_force_after_a_restart()
    {
        Data.Preferences.DebugBossBloodColor = "00FF0080";
        Data.Preferences.DebugSaveBossBloodColor = true;
        Restart();
        Assert.Equal("00FF0080", GlobalSettings.BossBloodColor.ToHex());
    }

    [Fact]
    public void Switches_last_for_one_run()
    {
        GlobalSettings.HudEnabled = false;
        GlobalSettings.BoosterWeaponId = 3;
        Assert.Equal((false, true, 3), (GlobalSettings.HudEnabled, GlobalSettings.ShowLevelBar, GlobalSettings.BoosterWeaponId));

        Restart();

        Assert.Equal((true, -1), (GlobalSettings.HudEnabled, GlobalSettings.BoosterWeaponId));
    }
}
