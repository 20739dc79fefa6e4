using Vantors.Game.Characters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Cover.Runners;

public sealed class SpawnerTests : ChaseTest
{
    private static readonly Vector3 FarDoor = new(-25, 0, -25);

    [Fact]
    public void Waves_begin_when_the_hostage_passes_and_end_with_the_run()
    {
        var spawns = Record<EnemySpawnedEvent>();
        AddSpawner(new Spawner { SpawnEnemiesCount = 2, SpawnPeriodSeconds = 1 }, FarDoor);
        StepFor(1);
        Assert.Empty(spawns);

        StartRun();
        StepFor(3);
        Runner.Hostage.SetFullDamage(DamageCause.Trap);
        StepFor(2);
        Assert.Equal(6, spawns.Count);
    }

    [Theory]
    [InlineData(10, new[] { 4, 5 })]
    [InlineData(5, new[] { 3, 4 })]
    [InlineData(1, new[] { 0 })]
    public void The_strong_ones_come_at_their_turn_or_else_last(int waves, int[] strong)
    {
        var spawns = Record<EnemySpawnedEvent>();
        CoverDifficultyData.StrongEnemiesUnlocked = true;
        AddSpawner(new Spawner { SpawnCount = waves, SpawnPeriodSeconds = 0.1f, StrongEnemiesCount = 2 }, FarDoor);
        StartRun();
        StepFor(2);

        Assert.Equal(strong, Enumerable.Range(0, waves).Where(i => spawns[i].Enemy.Enemy.HealthType == HealthType.CoverModeStrong));
    }

    [Fact]
    public void An_event_sends_strong_ones_only_to_a_player_who_has_come_far_enough()
    {
        Settings.start_level_use_difficulty_event_cover = 30;
        Var.IsEventPlayActive = true;
        var spawner = new Spawner { SpawnCount = 2, StrongEnemiesCount = 2 };

        Var.CurrentLevel = 29;
        Assert.False(spawner.ShouldSpawnStrongEnemy(number: 0));
        Var.CurrentLevel = 30;
        Assert.True(spawner.ShouldSpawnStrongEnemy(number: 0));
    }

    [Theory]
    [InlineData("Armored, ArmoredExplosive", 3, true, HealthType.CoverModeArmoredExplosive)]
    [InlineData("Armored, ArmoredExplosive", 4, true, HealthType.CoverModeArmored)]
    [InlineData("Armored, ArmoredExplosive", 3, false, HealthType.CoverModeArmored)]
    [InlineData("", 3, true, HealthType.CoverModeArmored)]
    public void The_armored_kind_goes_round_by_level_and_is_the_plain_one_where_there_is_no_other(
        string pool, int level, bool hasExplosive, HealthType expected)
    {
        var spawns = Record<EnemySpawnedEvent>();
        Settings.armored_skin_pool = pool;
        Var.CurrentCoverLevel = level;
        var explosive = hasExplosive ? Asset.Require<Template>("Runners/ArmoredExplosive") : null;
        var plain = Asset.Require<Template>("Runners/Armored");
        AddSpawner(new SpawnerArmored { EnemyTemplate = plain, EnemyExplosiveTemplate = explosive }, FarDoor);
        StartRun();
        StepUntil(() => spawns.Count > 0);

        Assert.Equal((expected, true), (spawns[0].Enemy.Enemy.HealthType, spawns[0].Enemy.IgnoreDifficultySettings));
    }

    [Theory]
    [InlineData(30, 4, 8)]
    [InlineData(31, 4, 5)]
    [InlineData(51, 4, 3)]
    [InlineData(51, 1, 2)]
    public void A_slow_machine_gets_smaller_waves_while_the_street_is_crowded(int alive, int waveSize, int spawned)
    {
        GlobalSettings.PerformanceTurnOff = true;
        for (var i = 0; i < alive; i++)
            Chaser(new(-20 + i % 8, 0, -20 + i / 8));
        var spawns = Record<EnemySpawnedEvent>();
        AddSpawner(new Spawner { SpawnCount = 2, SpawnEnemiesCount = waveSize, SpawnPeriodSeconds = 0.1f }, FarDoor);
        StartRun();
        StepFor(2);

        Assert.Equal(spawned, spawns.Count);
    }

    [Fact]
    public void A_huge_crowd_shares_one_path_to_the_finish()
    {
        var spawns = Record<EnemySpawnedEvent>();
        GlobalSettings.HugeCrowds = true;
        AddSpawner(new Spawner { SpawnCount = 1, SpawnEnemiesCount = 3 }, FarDoor).Object.Add<SpawnerPath>();
        StartRun();
        StepFor(2);

        Assert.Equal([Route[^1], Route[^1], Route[^1]], spawns.Select(spawn => spawn.Enemy.NavMeshAgent.Destination));
    }
}
