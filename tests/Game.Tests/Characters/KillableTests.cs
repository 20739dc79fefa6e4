/*
 * Exercises the life of a killable character: activation, damage, death, saved health and the
 * health bar, for enemies and hostages alike. InPlay gives a character that has finished its
 * activation, while Place followed by Activate lets a test step in before or during it. Results
 * are read from the character itself and from the events that Record collects off the bus, so a
 * recorder has to exist before the shot. Tests about interrupted loading slow the asset catalog
 * down through Catalog.Latency and step past the delay.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Tests.Characters;

public sealed class KillableTests : CharacterTest
{
    /// <summary>
    /// The shot of 3 becomes 3 * 1.5 = 4.5 and is cut to 4 for the health and the bus event, while
    /// the character's own Damaged event still carries 3.
    /// </summary>
    [Fact]
    public void A_head_shot_is_multiplied_and_truncated_for_the_health_and_the_bus_but_not_for_the_own_event()
    {
        Settings.cover_headshot_damage_modifier = 1.5f;
        var (enemy, hits, reported) = (InPlay("EnemyHeroic"), Record<EnemyDamagedEvent>(), 0);
        enemy.Damaged += (_, damage) => reported = damage;

        enemy.Shoot(Hit(enemy, 3, inTheHead: true));

        Assert.Equal((enemy.MaxHealth - 4, 4, 3), (enemy.CurrentHealth, Assert.Single(hits).Damage, reported));
        // A second heroic enemy starts with the health the first one has left, so the wound
        // carries over from one to the next.
        Assert.Equal(enemy.CurrentHealth, InPlay("EnemyHeroic").CurrentHealth);
    }

    [Fact]
    public void A_killed_enemy_is_reported_once_and_thrown_along_the_shot_onto_the_floor()
    {
        var (enemy, kills) = (InPlay("Enemy"), Record<EnemyDownEvent>());

        enemy.Shoot(Hit(enemy, 1));
        enemy.Shoot(Hit(enemy, 1));
        StepFor(3);

        Assert.Single(kills);
        Assert.True(enemy.Skin.Body.BodyTransform.Position is { Z: > 1, Y: > 0 and < 0.6f }, $"{enemy.Skin.Body.BodyTransform.Position}");
    }

    [Fact]
    public void An_enemy_dies_when_its_floor_goes_unless_it_flies()
    {
        var (walker, flyer, kills) = (InPlay("Enemy"), InPlay("EnemyFlying"), Record<EnemyDownEvent>());
        // The empty list after three steps shows that both enemies stay alive while there is a
        // floor, so the later death must come from its removal.
        Step(3);
        Assert.Empty(kills);

        Floor.SetActive(false);
        Step();
        Assert.Equal((walker.Object, DamageCause.Fall, true), (Assert.Single(kills).EnemyObj, kills[0].DamageCause, flyer.IsAlive));
    }

    /// <summary>
    /// A listed -1 leaves the health open, so the 12 from outside is taken; a listed 5 wins over
    /// it.
    /// </summary>
    [Theory]
    [InlineData(-1, 12)]
    [InlineData(5, 5)]
    public void An_armored_chaser_takes_a_health_from_outside_only_where_the_table_leaves_it_open(int listed, int health)
    {
        Data.Configs.HealthConfig.GetHealthData(HealthType.CoverModeArmored).HealthByLevel[0] = listed;
        var chaser = new SceneObject("Chaser").Add(new CoverEnemy { HealthType = HealthType.CoverModeArmored });
        Finish(chaser.Activate());

        chaser.SetExternalHealth(12);

        Assert.Equal((health, health), (chaser.MaxHealth, chaser.CurrentHealth));
    }

    [Fact]
    public void An_armored_enemy_finds_its_saved_health_by_its_path()
    {
        // The enemy is placed but not yet activated, because the saved list needs its full path
        // and has to be filled before activation looks it up. The entry for "elsewhere" would show
        // up as health 1 if the path were ignored.
        var enemy = Place("EnemyArmored");
        Var.HealthList = [new PersistentHealth("elsewhere", 1), new PersistentHealth(enemy.Object.GetFullPath(), 2)];
        Finish(enemy.Activate());

        Assert.Equal(2, enemy.CurrentHealth);
    }

    /// <summary>
    /// With 4 - 1 = 3 left, 3 is kept. With nothing left the enemy gets a minimum that grows with
    /// its full health: 3 out of 30, and 1 out of 4.
    /// </summary>
    [Theory]
    [InlineData(4, 1, 3)]
    [InlineData(4, 4, 1)]
    [InlineData(30, 30, 3)]
    public void A_revive_brings_an_enemy_back_wounded_but_never_without_health(int full, int damage, int revived)
    {
        Data.Configs.HealthConfig.GetHealthData(HealthType.Armored).HealthByLevel[0] = full;
        var enemy = InPlay("EnemyArmored");

        enemy.SetDamage(damage, DamageCause.Other);

        Assert.Equal(revived, enemy.HealthAfterRevive);
    }

    [Fact]
    public void Activation_ends_without_effect_after_a_failed_start_or_an_early_death()
    {
        var (broken, removed) = (Place("Enemy"), Place("Enemy"));
        // A value outside the enum makes this start fail, which accounts for the single logged
        // error; the task must still complete, or Finish could not end normally.
        broken.HealthType = (HealthType)99;
        var activations = Task.WhenAll(broken.Activate(), removed.Activate());
        // The death falls between the start of the activation and its end, so the activation has
        // to notice it and not bring the enemy back to life.
        removed.Annihilate(withPoints: false, DamageCause.Other);
        Finish(activations);

        Assert.Equal((false, false, true), (broken.IsAlive, removed.IsAlive, removed.IsKilled));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_health_bar_that_arrives_after_the_death_or_unwanted_goes_straight_back()
    {
        // Only the health bars are slow, so both enemies are in play before their bars arrive. Ten
        // steps then outlast the delay of 5.
        Catalog.Latency = key => key.EndsWith("HealthBar") ? 5 : 0;
        InPlay("EnemyArmored").SetFullDamage(DamageCause.Other);
        InPlay("EnemyArmored").SetIsHealthBar(false);
        Step(10);
        Assert.Empty(Scene.FindAll<HealthBar>());

        // The counter-check: an enemy left alone does show its bar, so the empty result above is
        // not caused by bars that fail to load.
        InPlay("EnemyArmored");
        Assert.Single(Scene.FindAll<HealthBar>());
    }

    [Fact]
    public void A_shielded_hostage_takes_nothing_and_an_unshielded_one_goes_down()
    {
        var (hostage, losses, shielded) = (InPlay("Hostage"), Record<HostageDownEvent>(), Record<HostageShieldActivatorEvent>());
        // The listener grants the shield only until the first shield event has been recorded, so
        // the same hostage is shielded at the first shot and bare at the second.
        EventBus.AddListener<BeforeHostageDownEvent>(question => question.IsShieldActivated = shielded.Count == 0);

        hostage.Shoot(Hit(hostage, 1));
        Assert.Equal((true, 1), (hostage.IsAlive, shielded.Count));
        hostage.Shoot(Hit(hostage, 1));
        Assert.Single(losses);
    }

    [Fact]
    public void A_hostage_without_a_health_source_is_reported_and_not_waited_for()
    {
        var hostage = new SceneObject("Hostage").Add<Hostage>();
        Finish(hostage.Activate());
        Assert.Contains(nameof(HealthTypeSourceBase), Assert.Single(TakeErrors()).ToString());
        Assert.Equal((false, 0), (hostage.IsAlive, Wait.PendingCount));
    }

    /// <summary>
    /// The count is taken before the hostage exists, and one step lets its activation begin.
    /// Destroying it then leaves a load of 5 steps under way, and the ten steps afterwards let that
    /// load come back to a hostage that is gone.
    /// </summary>
    [Fact]
    public void A_hostage_destroyed_while_its_skin_loads_leaves_no_listener_or_wait()
    {
        var listeners = EventBus.ListenerCount;
        Catalog.Latency = _ => 5;
        var hostage = Place("Hostage");
        hostage.Activate().Forget();
        Step();

        hostage.Object.Destroy();
        Step(10);
        Assert.Equal((listeners, 0), (EventBus.ListenerCount, Wait.PendingCount));
    }
}
