using Vantors.Engine.Storage;
using Vantors.Game.Presentation;
using Vantors.Game.State;

namespace Vantors.Game.Tests.State;

public sealed class VarTests : GameTest
{
    private string HealthPath => Path.Combine(DataFolder, "healthList.txt");

    [Fact]
    public void OwnedListsHoldAnIdOnceAndSkipListsEveryTime()
    {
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
            Array.ForEach([5, 3, 5], add);
            Assert.Equal(stored, SavedValues.GetString(key));
        }

        Var.RemoveSkipCharacter(5);
        Assert.Equal([3], Var.GetSkipCharacters());
        SavedValues.SetString("RestartRandomSequence", ",2,,3,");
        Assert.Equal([2, 3], Var.RestartRandomSequence);
    }

    [Fact]
    public void ADebugRestartKeepsTheSeedOnce()
    {
        var first = Var.GetGenerationSeed();
        Assert.Equal(DateTimeExtension.GetTimestamp("2026-01-05 12:00:00"), first);
        StepFor(1.5f);

        Var.SetDebugRestarted();

        Assert.Equal(first, Var.GetGenerationSeed());
        Assert.Equal(first + 1, Var.GetGenerationSeed());
    }

    [Fact]
    public void EachTutorialHasItsOwnBit()
    {
        Var.CompleteTutorial(TutorialType.CoverModeObstacle);
        Var.CompleteTutorial(TutorialType.KillEnemy);
        Var.ResetTutorial(TutorialType.KillEnemy);

        Assert.Equal(1024, SavedValues.GetInt("CompleteTutorials"));
        Assert.True(Var.IsTutorialComplete(TutorialType.CoverModeObstacle));
    }

    [Fact]
    public void DebugOverridesOutliveARunOnlyWithTheirKeepFlag()
    {
        var before = Data.Preferences;
        before.EnemyCustomSkin = before.HostageCustomSkin = before.SecondaryHostageCustomSkin = before.BossCustomSkin = "Yeti";
        before.DebugCoverLevelIndex = before.DestroyBoss.DebugLevelIndex = 4;
        before.DebugDisableSpawners = before.DebugSaveEnemyCustomSkin = true;

        Restart();

        var after = Data.Preferences;
        Assert.Equal(("Yeti", "Yeti"), (after.EnemyCustomSkin, after.BossCustomSkin));
        Assert.Equal(("", ""), (after.HostageCustomSkin, after.SecondaryHostageCustomSkin));
        Assert.Equal((-1, -1, false), (after.DebugCoverLevelIndex, after.DestroyBoss.DebugLevelIndex, after.DebugDisableSpawners));
    }

    [Fact]
    public void TheLastHealthListIsReadInTheNextRun()
    {
        Assert.Null(Var.HealthList);
        Var.HealthList = [new("tower/a", 10), new("tower/b", 20)];
        Var.HealthList = [new("c", 7)];

        Restart();

        Assert.Equal([new PersistentHealth("c", 7)], Var.HealthList);
    }

    [Theory]
    [InlineData(new byte[] { 1 })]
    [InlineData(new byte[] { 255, 255, 255, 255, 1, 0, 0, 0 })]
    [InlineData(new byte[] { 1, 0, 0, 0, 1, 0, 0, 0, 255, 255, 255, 255, 255 })]
    public void AMalformedHealthFileReadsAsNone(byte[] contents)
    {
        Var.HealthListSaved = true;
        File.WriteAllBytes(HealthPath, contents);

        Assert.Null(Var.HealthList);
        Assert.Null(Var.HealthList);
        Assert.Contains("healthList.txt", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void AHealthListThatCannotBeWrittenLastsForTheRunOnly()
    {
        Var.HealthList = [new("old", 1)];
        Directory.CreateDirectory(HealthPath + ".new");

        Var.HealthList = [new("new", 2)];

        Assert.Contains("Error on save health: ", Assert.Single(TakeErrors()));
        Assert.Equal("new", Assert.Single(Var.HealthList).Path);
        Restart();
        Assert.Null(Var.HealthList);
    }

    [Fact]
    public void WhatPlayReadsEveryFrameAllocatesNothing() => Assert.Equal(0, SteadyAllocation(() => _ = (
        Var.CurrentLevel, Var.SoundEnabled, Var.CurrentBonusLevel, Data.Preferences.BossEvent.IsCompleted, Data.Configs.HitConfig,
        GlobalSettings.HudEnabled, GlobalSettings.GetHelicopterSpeed(), GlobalSettings.CanInstantiateBlood())));
}
