/*
 * Exercises what Var and Data.Preferences keep between runs: comma-separated id lists, the
 * generation seed, tutorial bits, debug overrides, the health list in its own file and the saved
 * difficulty. Tests write through the properties, or plant raw text and bytes to imitate a damaged
 * save, and read the result back. Restart stands for the next run, so what is read after it has
 * come from storage and not from memory.
 */
using Vantors.Engine.Storage;
using Vantors.Game.Presentation;
using Vantors.Game.State;

namespace Vantors.Game.Tests.State;

public sealed class VarTests : GameTest
{
    private string HealthPath => Path.Combine(DataFolder, "healthList.txt");

    [Fact]
    public void Owned_lists_hold_an_id_once_and_skip_lists_every_time()
    {
        // With nothing saved the weapons are null but the helicopters an empty list, and callers
        // have to expect that difference.
        Assert.Null(Var.GetOwnedWeapons());
        Assert.Empty(Var.GetOwnedHelicopters());

        (string Key, Action<int> Add, string Stored)[] lists =
        [
            ("ownedWeapons", Var.SetOwnedWeapon, "5,3"),
            ("OwnedIapWeapons", Var.AddOwnedIapWeapon, "5,3"),
            ("ownedCharacters", Var.SetOwnedCharacter, "5,3"),
            ("ownedHelicopters", Var.SetOwnedHelicopters, "5,3"),
            ("skipCharacters", Var.SetSkipCharacter, "5,3,5"),
            ("SkipHelicopters", Var.SetSkipHelicopter, "5,3,5"),
            ("luckyChestConsumedLevels", Var.ConsumeLuckyChestLevel, "5,3,5"),
        ];
        foreach (var (key, add, stored) in lists)
        {
            // Adding 5, 3 and 5 again leaves "5,3" in a list of owned things and "5,3,5" in one
            // that counts every call; the order of adding is kept.
            Array.ForEach([5, 3, 5], add);
            Assert.Equal(stored, SavedValues.GetString(key));
        }

        // One removal takes out both fives of "5,3,5".
        Var.RemoveSkipCharacter(5);
        Assert.Equal([3], Var.GetSkipCharacters());
        SavedValues.SetString("RestartRandomSequence", ",2,,3,");
        Assert.Equal([2, 3], Var.RestartRandomSequence);
    }

    [Fact]
    public void A_debug_restart_keeps_the_seed_once()
    {
        var first = Var.GetGenerationSeed();
        Assert.Equal(DateTimeExtension.GetTimestamp("2026-01-05 12:00:00"), first);
        // The seed is the clock in whole seconds, so after 1.5 seconds a fresh one would be first
        // + 1. The debug restart hands out the old seed for one call, and the next call returns to
        // the clock.
        StepFor(1.5f);

        Var.SetDebugRestarted();

        Assert.Equal(first, Var.GetGenerationSeed());
        Assert.Equal(first + 1, Var.GetGenerationSeed());
    }

    [Fact]
    public void Each_tutorial_has_its_own_bit()
    {
        Var.CompleteTutorial(TutorialType.CoverModeObstacle);
        Var.CompleteTutorial(TutorialType.KillEnemy);
        Var.ResetTutorial(TutorialType.KillEnemy);

        // 1024 is the single bit 10. KillEnemy's bit was set and cleared again without touching
        // it.
        Assert.Equal(1024, SavedValues.GetInt("CompleteTutorials"));
        Assert.True(Var.IsTutorialComplete(TutorialType.CoverModeObstacle));
    }

    [Fact]
    public void Debug_overrides_outlive_a_run_only_with_their_keep_flag()
    {
        var before = Data.Preferences;
        before.EnemyCustomSkin = before.HostageCustomSkin = before.SecondaryHostageCustomSkin = before.BossCustomSkin = "Yeti";
        before.DebugCoverLevelIndex = before.DestroyBoss.DebugLevelIndex = 4;
        // DebugSaveEnemyCustomSkin is the one keep flag set. The enemy's and the boss's skin are
        // expected to survive, while the hostage skins fall back to empty and the level indexes to
        // -1.
        before.DebugDisableSpawners = before.DebugSaveEnemyCustomSkin = true;

        Restart();

        var after = Data.Preferences;
        Assert.Equal(("Yeti", "Yeti"), (after.EnemyCustomSkin, after.BossCustomSkin));
        Assert.Equal(("", ""), (after.HostageCustomSkin, after.SecondaryHostageCustomSkin));
        Assert.Equal((-1, -1, false), (after.DebugCoverLevelIndex, after.DestroyBoss.DebugLevelIndex, after.DebugDisableSpawners));
    }

    [Fact]
    public void The_last_health_list_is_read_in_the_next_run()
    {
        Assert.Null(Var.HealthList);
        Var.HealthList = [new("tower/a", 10), new("tower/b", 20)];
        // The second assignment replaces the first list, which must not show up in the next run.
        Var.HealthList = [new("c", 7)];

        Restart();

        Assert.Equal([new PersistentHealth("c", 7)], Var.HealthList);
    }

    [Theory]
    [InlineData(new byte[] { 1 })]
    [InlineData(new byte[] { 255, 255, 255, 255, 1, 0, 0, 0 })]
    [InlineData(new byte[] { 1, 0, 0, 0, 1, 0, 0, 0, 255, 255, 255, 255, 255 })]
    public void A_malformed_health_file_reads_as_none(byte[] contents)
    {
        Var.HealthListSaved = true;
        File.WriteAllBytes(HealthPath, contents);

        // The second read must give null again without logging again, as Single below allows one
        // error for both.
        Assert.Null(Var.HealthList);
        Assert.Null(Var.HealthList);
        Assert.Contains("healthList.txt", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_health_list_that_cannot_be_written_lasts_for_the_run_only()
    {
        Var.HealthList = [new("old", 1)];
        // A directory in the place of the ".new" file makes the write fail. The list then lives in
        // memory only, and the next run finds none, not even the older list that had been written
        // before.
        Directory.CreateDirectory(HealthPath + ".new");

        Var.HealthList = [new("new", 2)];

        Assert.Contains("Error on save health: ", Assert.Single(TakeErrors()));
        Assert.Equal("new", Assert.Single(Var.HealthList).Path);
        Restart();
        Assert.Null(Var.HealthList);
    }

    /// <summary>
    /// These values are read during play, so their getters must not build strings, parse lists or
    /// box. The tuple is a value type and adds no allocation of its own.
    /// </summary>
    [Fact]
    public void What_play_reads_every_frame_allocates_nothing() => Assert.Equal(0, SteadyAllocation(() => _ = (
        Var.CurrentLevel, Var.SoundEnabled, Var.CurrentBonusLevel, Data.Preferences.BossEvent.IsCompleted, Data.Configs.HitConfig,
        GlobalSettings.HudEnabled, GlobalSettings.GetHelicopterSpeed(), GlobalSettings.CanInstantiateBlood())));

    [Fact]
    public void Junk_in_a_saved_list_is_skipped()
    {
        // 99999999999 does not fit an int and is dropped like "x" and the empty item. The good ids
        // keep their order, and the new one goes to the end.
        SavedValues.SetString("ownedWeapons", "19,x,,99999999999,4");
        // 77 is a number but no LevelType, so it is dropped along with the word.
        SavedValues.SetString("StageStructure", "0,banana,77,2");

        Var.SetOwnedWeapon(5);

        Assert.Equal([19, 4, 5], Var.GetOwnedWeapons()!);
        Assert.Equal([LevelType.Simple, LevelType.Boss], Var.StageStructure);
    }

    /// <summary>
    /// Finite values are held between 30 and 50: -3 reads as 30, 1e20 as 50, and 43 stays. NaN,
    /// which a clamp would let through, reads as 36.
    /// </summary>
    [Theory]
    [InlineData(float.NaN, 36)]
    [InlineData(-3, 30)]
    [InlineData(1e20f, 50)]
    [InlineData(43, 43)]
    public void A_saved_difficulty_reads_as_a_speed_that_can_be_flown(float saved, float read)
    {
        Var.GameDifficultyValue = Var.EventGameDifficultyValue = saved;

        Assert.Equal((read, read), (Var.GameDifficultyValue, Var.EventGameDifficultyValue));
    }
}
